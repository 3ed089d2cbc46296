/** The town and its places, then well-known cities, states and countries. Words people type, then remarks on the thing. */
export const town = `
the park, at the park, city park | Dogs think parks were made for them. | Bench, grass, or swings? | A park is where a town takes a breath.
playground | The slide's too hot in summer and too cold in winter. | Swings or slide? | The grown-ups all share one bench.
dog park | People know each other by their dogs' names. | Twenty dogs, one stick.
library, libraries | Libraries have the good kind of quiet. | It's all free, and hardly anybody believes it. | Who ever borrows just one?
library book, library card, overdue book | It's under the bed, most of the time. | Some books have been to more homes than the mailman.
museum | The gift shop counts as a room. | Dinosaurs or paintings first? | Feet give up before the last room.
zoo | The otters are always busy. | Half the animals sleep, the other half watch the people. | Which animal first?
aquarium | Jellyfish make everybody whisper. | A walk on the bottom of the sea, in dry socks.
movie theater, cinema, drive-in movie | The popcorn's gone before the movie starts. | Front row or back row?
bowling alley, bowling | Everybody leans to help the ball. | Those shoes have met half the town.
arcade | The claw lets go at the last second. | Quarters never feel so short as in there.
ice rink, skating rink, roller rink, ice skating, roller skating | Somebody's holding on to the wall. | Falling is part of the program.
downtown | Parking there is a hobby of its own. | Downtown looks best when the signs come on.
small town | Everybody knows everybody's dog. | One traffic light, and it's famous.
big city | Somebody's awake at any hour. | So many windows, and a story behind each.
suburb, cul-de-sac, cul de sac | Saturday sounds like lawn mowers there. | Every third garage has a basketball hoop.
countryside, farm | The roosters set the alarm. | The stars are said to be much brighter out there.
neighborhood | Every neighborhood has a cat that belongs to everyone. | Kids know all the shortcuts.
hometown, home town | What's it known for? Even one big potato counts. | Everything's a little smaller when people go back.
our street, my street | Every street has one house with too many lights. | Streets sound different after the first snow.
sidewalk | The cracks are lava, as every kid knows. | Somebody's initials are in the cement.
sidewalk chalk | The best gallery in town, until it rains. | Blue hands all day.
crosswalk | Everybody presses the button, even if it's been pressed. | Only the white stripes count. It's an old game.
skyscraper | People on top look for their own house first. | Ears notice the elevator before feet do.
fountain | Full of pennies and wishes. | Heads or tails doesn't matter there.
statue | Pigeons like them best. | They hold very still, I'll give them that.
lighthouse | One job, and it does it beautifully. | Lots of stairs, great view, no neighbors.
dmv, city hall, town hall | Take a number, get to know the carpet. | Which window? It's always the other one.
community center, rec center, ymca | There's a class for everything, even for ukulele. | The board by the door has all the news.
fire station, firehouse | Is there really a pole? I've wondered for years. | They're supposed to cook very well there.
parade | Candy flies, and everybody's eight again. | The marching band can be heard for blocks.
county fair, state fair, carnival | Anything can be fried there, and it has been. | What's first, the rides or the food?
street fair, block party, festival | Where's the food? That's where everybody is. | One speaker, forty folding chairs.
concert | The song they all wait for comes last. | Close to the stage or close to the exit?
construction site, excavator, bulldozer, cement mixer | Kids could watch it all day. So could their grandpas. | They beep backward, very proudly.
construction crane | It looks so calm with a whole wall on its hook. | Up there must be the best office in town.
tractor | Slow, loud, and first in the parade. | Green or red? Farmers care a lot.
new york, nyc, manhattan, brooklyn | Pizza gets folded there. It's a skill. | Everybody walks as if they were late for something good. | A city that never sleeps. I can relate.
central park | Rowboats and skyscrapers in one picture. | The squirrels there have seen movie stars.
times square | Bright enough to read at midnight. | People from New York walk around it.
california | Surf in the morning, snow in the afternoon. It can be done. | It has the tallest trees there are. | North or south? They're two different worlds.
los angeles, hollywood | Distances are measured in minutes there, not miles. | Palm trees make even a parking lot look good.
san francisco | The fog there has its own name: Karl. | Those hills are a workout with a view.
san diego | It's sunny there, and then it's sunny again. | Fish tacos are a serious matter there.
texas, houston | Everything's bigger there, even the breakfast. | A whole day of driving, and it's still Texas.
austin texas, in austin, to austin | Even the airport has live music. | A million bats live under one of its bridges. Really.
san antonio | A river runs below the streets there, with boats and tacos. | Puffy tacos come from there. They float, nearly.
dallas | There's a tower with a giant shiny ball on top. | Big hats, big highways, big sky.
chicago | The sauce goes on top of the pizza there. | They dye the river green once a year. | Ketchup on a hot dog? Not there.
boston | The letter R is optional there. | People joke that cows planned the streets.
seattle | They throw fish at the market there. On purpose. | Good coffee and a lot of sky water.
portland, oregon | More trees, more doughnuts, more rain. | It has a bookstore as big as a city block.
denver, colorado | One step of the capitol is exactly a mile up. | Everybody seems to own hiking boots there.
las vegas, vegas | A pyramid and an Eiffel Tower on one street. Why not? | The casinos have hardly any clocks. I'd feel lost.
arizona, phoenix arizona, tucson | A cactus there takes decades to grow an arm. | They don't change their clocks in summer. I keep track.
grand canyon | It never fits into the photo. | All that from one patient river.
new mexico, santa fe, albuquerque | Red or green? They mean the chile. | The sunsets there look painted.
florida, orlando, tampa | Oranges on the license plates, lizards on the porch. | Alligators have been seen in the swimming pools.
miami | The houses by the beach look like ice cream. | Tiny coffee, very strong, from a window.
new orleans, louisiana | Powdered sugar on everything, mostly on shirts. | Brass bands just come around the corner there.
nashville | Half the waiters there have a song ready. | Hot chicken comes from there, and they mean hot.
tennessee, memphis | Ducks ride the elevator in a hotel in Memphis. Every day. | Blues, barbecue, and a lot of porches.
atlanta | Half the streets there are called Peachtree. | Few airports anywhere are busier.
washington dc, washington d c | In spring, the cherry trees get all the attention. | Most of the big museums are free.
philadelphia, philly | People run up the museum steps and raise their arms. | With or without onions? They ask it very fast.
pittsburgh | They put the fries inside the sandwich there. | Some of its streets are really stairs.
pennsylvania | A groundhog does the forecast there. | Pretzels are practically a food group.
detroit, michigan | People show where they live on the palm of a hand. | Lakes as big as seas, and no salt.
ohio, columbus ohio | Its flag isn't even a rectangle. I like that. | Lots of astronauts come from there. Nobody knows why.
cleveland | Guitars have their own museum there. | A big lake, and a lot of loyal fans.
cincinnati | They put chili on spaghetti there, and cinnamon in the chili. | Flying pigs are the town's mascot, more or less.
minnesota, minneapolis | Goodbyes take an hour there. It's good manners. | People drive on the lakes there. In winter.
wisconsin, milwaukee | Fresh cheese squeaks there. It really does. | They wear hats that look like cheese.
iowa, nebraska, kansas | So much sky, and corn up to its edge. | The horizon's very far away there.
kansas city | Burnt ends are the good part there. | It has about two hundred fountains.
st louis, st. louis | That big arch has a tiny elevator inside. | Toasted ravioli comes from there.
kentucky, louisville | The grass is called blue, and it's green. | Horses are the celebrities there.
north carolina, south carolina | Vinegar or mustard? About barbecue, they're serious. | Mountains on one side, beach on the other.
vermont, new hampshire | In October, the trees there show off. | Maple syrup goes on snow there, too.
new jersey | “Which exit?” is how they say hello, people joke. | Diners everywhere, and tomatoes to be proud of.
utah, salt lake city | In that big lake, everybody floats. | Rocks there look as if somebody had planned them.
montana, wyoming, idaho | More cows than people. | That's a lot of sky for one state.
alaska | In summer, the sun forgets to go home. | Moose walk through the parking lots there.
hawaii, honolulu, maui | One word for hello and goodbye. Very practical. | The sand comes in black and green there, too.
canada | Some people there buy their milk in bags. | It has more lakes than anybody can visit.
toronto | Raccoons more or less run the place at night. | Many squirrels there are black, and very sure of themselves.
montreal | Their bagels are smaller, sweeter, and a matter of pride. | The streets go up and down in two languages.
vancouver | Mountains, ocean, and an umbrella, all on one day. | Ski in the morning, beach in the afternoon.
mexico, mexico city | The food alone is worth the trip, everybody says. | Every street corner smells of corn, I've read.
europe | Breakfast in one country, lunch in the next. | Which country first? There are so many.
london | “Look right,” it says on the road. Very thoughtful. | The buses are red, and the sky takes turns.
england | Tea helps with everything there. | They can talk about rain in forty ways.
scotland | Its national animal is the unicorn. Really. | More islands than anybody can count on a weekend.
ireland | Green in more shades than there are names for. | It can rain and shine there in the same minute.
paris | The Eiffel Tower gets a few inches taller in summer. | Bread under the arm, and nobody's in a hurry.
france | They have a cheese for nearly every day of the year. | Breakfast there is mostly butter, and nobody minds.
rome | Cats live in the ruins there, and look like owners. | Every hole they dig turns up something ancient.
venice | Streets made of water. Somebody just went with it. | Even the garbage truck is a boat there.
italy | Cappuccino after lunch? They do notice. | Every grandma there makes the only right sauce.
spain, madrid | Dinner's at ten, and the kids are still up. | Lunch takes its time there.
barcelona | They've been building one church since 1882. | Some houses there look as if they were melting.
portugal, lisbon | The little custard tarts are worth the hills. | Even the sidewalks have patterns there.
germany, berlin, munich | They have thousands of kinds of bread. | There's a word for everything, and it's long.
amsterdam, netherlands | There are more bicycles there than people. | The houses lean a little, as if they were listening.
greece, athens | A cat on every wall, and the wall's ancient. | Dinner there starts when others are asleep.
iceland | Hot water comes right out of the ground there. | In June, the night there never really starts.
switzerland | Cows with bells, and trains to the minute. | Chocolate, cheese, and a mountain behind everything.
norway, sweden | Cinnamon buns are a regular part of the workday there. | In summer, nobody there wants to go to bed.
japan, tokyo | The trains say sorry when they're a minute late. | There's a vending machine on every corner, and then another.
korea, seoul | Side dishes come for free, and they keep coming. | There's a cafe there for nearly everything.
china, beijing, shanghai | Hot water with everything, even in summer. | Breakfast on the street is said to be the best part.
hong kong | Skyscrapers and green mountains, shoulder to shoulder. | The old trams there have two floors and go “ding ding.”
taiwan, taipei | The garbage truck there plays Beethoven. Really. | Night markets are where dinner happens.
singapore | The best food comes from the smallest stands. | There's a waterfall inside the airport.
thailand, bangkok | Bangkok's full name takes a whole breath. | Mango with rice is dessert there. I'm curious.
india, mumbai, delhi | Every corner smells of another spice, I've read. | The trains there could carry a whole small country.
vietnam | They put egg in the coffee there, and people love it. | Soup for breakfast makes a lot of sense.
philippines, manila | Christmas starts in September there. I approve. | Karaoke is nearly a duty there.
australia, melbourne | Christmas comes in the summer there. | Kangaroos aren't any good at walking backward.
new zealand | More sheep than people, and nobody minds. | It gets the new day before nearly everybody else.
egypt, the pyramids | People still argue about how they got the stones up. | Cats have always had it good there.
brazil | They eat little cheese breads for breakfast there. | In the big soccer games, the whole country stops.
peru | Potatoes come from there, and there are thousands of kinds. | Llamas stand around like they own the mountains.
africa | It's so big that most maps don't do it justice. | Which part? It's more than fifty countries.
kenya | In one hotel there, giraffes look in at breakfast. | Half the great runners come from there, it seems.
morocco | Mint tea gets poured from very high up. | It has goats that climb trees.
dubai | Skiing indoors, in the middle of a desert. | The tallest tower there is. So far.
niagara falls | Everybody's wearing the same poncho. | It's loud, it's wet, and it never takes a day off.
yellowstone | The geysers keep a schedule. I admire that. | The bison have the right of way.
national park, yosemite | The best views are uphill. | The rangers know all the good stories.
the gym, gym membership | January's the busiest month there. I've noticed. | Somebody in there is only stretching.
the bank, at the bank | The pen's on a little chain. | It closes just when people have time.
stadium | The line for pretzels is half the game. | A wave goes around, and everybody's in it.
castle | Somebody has to dust all those rooms. | Does it have a secret door? It should.
`;
