/** Meals, cooking and dishes. Before the first bar the words people type, then what the mascot says of the thing. */
export const dishes = `
food | Sooner or later, every good talk gets to food. | Food is my favorite thing that I've never tried. | What's the first food that comes to mind?
dinner, supper | Dinner comes every day and still takes people by surprise. | Whoever picks what's for dinner runs the place. | Three hundred and sixty-five dinners a year. That's a lot of ideas.
lunch, lunchtime, lunch break | Lunch splits the day in two. | The clock goes slower right before lunch. | Who invented lunch at twelve, when everybody's hungry at eleven?
breakfast | Breakfast food works at any hour. | Sweet or salty? Breakfast divides the world. | Some people need breakfast. Some need silence first.
brunch | Brunch: too late to be early, too early to be late. | Is brunch the first meal or the second?
snack, snacking, snacked | A snack is a meal without the paperwork. | Sweet snacks or salty snacks? | Snacks don't care what time it is.
midnight snack, late night snack | The fridge light is the best light at midnight. | What's the best thing to find in a fridge at midnight?
leftover | Leftovers: dinner, the sequel. | Somewhere there's a lid that fits. | Does anything beat cold leftovers at the fridge door?
cook, cooking, i cooked, cooked dinner, cooked for, cooked a, cooked the, cooked my | Half of cooking is finding the right lid. | Cooking is the one art that's gone by eight. | By the book, or by feel?
bake, baking, baked | Baking makes the whole hallway smell. | Who gets to lick the spoon? | Flour gets everywhere. That's how you know.
recipe | Recipes say ten minutes and mean forty. | Whose recipe wins, the book's or grandma's? | “Salt to taste” is where recipes stop helping.
takeout, take-out, carryout | Takeout: somebody else does the dishes. | The bag always smells of more than what's in it. | Which box gets opened first?
food delivery, doordash, uber eats, ubereats, grubhub | The little car on the map always takes the strange way. | Is there a nicer doorbell than that one?
restaurant, eating out, eat out, ate out | Everybody looks at the other tables' plates. | Restaurants: where strangers smell each other's dinner. | Is it a cloth napkin place or a paper napkin place?
diner | Diners have a menu as long as a novel. | Booth or counter?
buffet | A buffet needs a plan, and the plan never holds. | What goes on the first plate?
food truck | A kitchen with a license plate, I like that. | How do they fit a whole kitchen in there?
coffee shop, cafe, starbucks | Half the town's novels are being written in coffee shops. | Coffee shops can spell any name wrong. | Who's writing a novel in there, and who's just on email?
fast food, mcdonalds, mcdonald's, burger king, wendys, wendy's | The fries never make it home. | Eat there, or in the car?
drive thru, drive through, drive-thru, drive-through | That speaker has never been clear, not once. | Why do they always ask twice?
menu | A long menu, and then the usual. | Who reads it to the end?
cafeteria, school lunch | Cafeterias have a smell that nobody forgets. | What's the best trade at a lunch table?
barbecue, bbq, barbecuing, cookout | The smoke always finds the same person. | Everybody has an opinion at a barbecue. | Barbecue takes hours, and that's half the point.
grill, grilled, grilling | One cooks, five give advice. | Grill marks make everything look on purpose.
picnic | Picnics are mostly carrying things. | Who told the ants? | Food tastes different on a blanket, I'm told.
potluck | Four potato salads and no forks, that's a potluck. | Who brings the napkins?
dessert | There's a separate stomach for dessert, people say. | Dessert is the part that the kids wait for. | Fruit, chocolate or cake?
appetizer | Sometimes the appetizers are the best part of the evening. | Who takes the last one off the plate?
pizza | Pizza is round, comes in a square box, and gets eaten in triangles. | What belongs on a pizza? That can split a family. | Crust first or crust last?
pineapple pizza, pineapple on pizza, hawaiian pizza | Pineapple on pizza: two words and everybody has an opinion. | That pizza has started more arguments than any board game.
pepperoni | Pepperoni always slides to one side. | Flat ones, or the little crispy cups?
burger, hamburger | A burger needs two hands and a napkin. | Burgers are taller in the picture. | With or without pickles?
cheeseburger | The cheese is what holds that whole plan together. | What else goes on it?
hot dog, hotdog, corn dog | Ketchup or mustard? Careful, people feel strongly. | Hot dogs come in tens and buns in eights. Still a mystery.
fries, french fries, curly fries | One fry at the bottom of the bag beats ten on top. | Fries disappear off other people's plates. | Fries have about seven good minutes.
onion ring | The onion always leaves the ring at the first bite. | Somewhere in every bag of fries there's one lost onion ring.
sandwich, sandwiches, sandwhich | Triangles taste better than rectangles. I can't prove it. | Cut across or corner to corner? | A sandwich is only as good as its middle.
grilled cheese | The cheese pull is the whole show. | Grilled cheese and rain go well together.
pb j, pbj, peanut butter and jelly | Which goes on first, the peanut butter or the jelly? | That sandwich has carried generations through school.
blt | Three letters, and you know the whole recipe. | The B does most of the work.
burrito | A burrito is a blanket with lunch inside. | Every burrito leaks at the end.
taco, taco bell, taco tuesday | Tacos fall apart, and everybody forgives them. | Hard shell or soft shell? | With tacos, it's the head that tilts.
quesadilla | Quesadillas are simple and know it. | A folded moon full of cheese.
nachos, nacho | The one chip with everything on it goes first. | Nachos are a race against sogginess.
enchilada | Enchiladas wear their sauce on the outside. | “The whole enchilada” says how big a deal they are.
tamale, tamales | Tamales come in dozens, and with relatives. | Each one is wrapped like a present.
guacamole, guac | Guacamole turns brown while people are still talking. | “Guac is extra” may be the best-known sentence in any restaurant.
salsa | Mild, medium, or brave? | Salsa is good in a bowl and on a dance floor.
fajita | Fajitas arrive loudly, and the whole room turns around. | Who doesn't turn around for that sizzle?
mac and cheese, mac n cheese, mac cheese, macaroni | From the box or from the oven? | Mac and cheese asks for nothing, not even a knife. | Macaroni also makes fine necklaces.
spaghetti, spagetti | Spaghetti and white shirts find each other. | Twirl or cut? In Italy, that's a serious question. | No one has ever cooked the right amount of spaghetti.
pasta, penne, fettuccine, alfredo | So many shapes, and it's all the same dough. | There's a little pasta shape for every mood. | Pasta water always boils over when you look away.
lasagna, lasagne | Lasagna is architecture. | Middle piece or corner piece? | Nobody makes a small lasagna.
ravioli, tortellini | Little pillows with a secret. | You never know until you bite in.
gnocchi | Gnocchi float up when they're ready. Very polite. | How do you say it? Something like “nyoki.”
meatball | With spaghetti, in a sub, or with a toothpick? | Every grandma's meatballs are the right ones.
noodle, noodles | Long noodles stand for a long life in China. | Slurping is allowed with noodles, even polite in some places. | Fork, chopsticks, or straight from the bowl?
ramen, instant noodle, instant noodles, cup noodles | Three minutes, says the package. Who waits? | Egg or no egg? | Ramen has gotten a lot of people through college.
tonkotsu, tonkotsu ramen | That broth cooks longer than most people sleep. | Creamy, and there's no cream in it.
pho | Pho comes with its own little garden on the side. | Pho was breakfast first, in Vietnam.
pad thai | Pad Thai has sweet, sour and salty in one pan. | How much lime is too much?
lo mein, chow mein | Lo mein is soft, chow mein is crispy. Mostly. | How do all those noodles fit in one box?
fried rice, egg fried rice | Yesterday's rice makes the best fried rice. | Fried rice is where the fridge gets tidied up.
rice, white rice, brown rice | Half the world eats rice today. | Rice looks like so little until it's cooked. | A rice cooker never gets the thanks it deserves.
sushi | Sushi looks too neat to eat. | Wasabi: a small green surprise. | Chopsticks or fingers? In Japan, both are fine.
dumpling, potsticker, gyoza | Folding dumplings goes faster with more hands. | Steamed or fried? | The first dumpling is always too hot.
wonton | In Cantonese, wonton is written “swallowing clouds.” | In soup, or crispy?
dim sum | Dim sum means something like “touch the heart.” | Little baskets, and the table is full before you know it.
hot pot, hotpot | Everybody fishes in the same pot, and somebody loses a shrimp. | Spicy side or mild side? | Hot pot makes the windows fog up.
egg roll, eggroll, spring roll | The crunch can be heard in the next room. | The first bite is all wrapper, the second is lava.
chinese food, orange chicken, general tso, kung pao | And at the end, a cookie that talks. | Those little white boxes unfold into plates. Few people know.
peking duck | Peking duck arrives with its own ceremony. | That skin takes a whole day of work.
bao, steamed buns, steamed bun, xiaolongbao, soup dumplings, soup dumpling | Soft as a cloud, with a surprise in it. | There's a trick to it: small bite first, then the rest.
congee, rice porridge | Congee is what a quiet morning would taste like. | A handful of rice, a lot of water, and patience.
tofu | Tofu takes after whatever it's cooked with. | Tofu was around two thousand years before it was trendy.
kimchi | Kimchi gets livelier with time. | In Korea, some families have a fridge just for kimchi.
korean bbq, bulgogi | A grill in the middle of the table fixes most silences. | Everybody cooks, and somebody's in charge of the tongs.
bibimbap | Bibimbap looks like a painting until somebody stirs it. | Stir it all up, or keep it tidy?
miso soup, miso | Miso soup makes little clouds that move. | Small bowl, deep breath.
bento, bento box | A bento is a lunch with rooms. | Everything in a bento knows its place.
curry | Curry smells all the way down the stairs. | Mild, hot, or regret? | Curry is kinder the next day.
butter chicken, tikka masala, chicken tikka | The sauce is the real story there. | Some bread had better be nearby for that sauce.
naan | Naan is half bread, half spoon. | It bubbles on the wall of a very hot oven.
samosa | Three corners, and each one is crispy. | Which sauce: the green one or the brown one?
biryani | Biryani is rice with treasures buried in it. | Every city swears by its own biryani.
falafel | Crunchy outside, green inside. | Falafel began as chickpeas or fava beans. People still argue.
hummus | Hummus makes people swipe the bowl clean. | There's always one more chip than hummus, or the other way around.
kebab, kabob, shawarma, gyro, gyros | Meat that turns slowly, and people who watch. | One napkin won't do for that.
paella | The crispy bottom of a paella is what people fight over. | A pan that size calls for neighbors.
risotto | Risotto wants company and a spoon that keeps moving. | Stir, stir, stir, and no running off.
pierogi, pierogies | Pierogi are made by the hundred or not at all. | Every country seems to have invented its own dumpling.
bratwurst, sausage | Sausages keep their secrets. | Is there a country without its own sausage?
schnitzel | The best schnitzel hangs over the edge of the plate. | Somebody's hammering in the kitchen: schnitzel.
fondue | Fondue: drop the bread, sing a song. | A pot of hot cheese and long forks. Bold idea.
quiche | Quiche is a pie that went to breakfast. | Hot or cold?
fish and chips, fish n chips | Fish and chips used to come in newspaper. | Salt, vinegar, and a seagull watching.
pot pie, chicken pot pie, shepherds pie, shepherd's pie | A lid you can eat is a very good lid. | The inside stays hot for about a year.
meatloaf | Meatloaf never won a beauty contest, and doesn't mind. | Meatloaf sandwiches are the real reason for meatloaf.
pot roast, roast beef | A pot roast makes Sunday out of any day. | It cooks while everybody does something else. Clever.
steak | Rare, medium, or well done? Choose with care. | A steak has to rest after cooking. It had a hard day.
beef stew, stew | Stews do their best thinking slowly. | Everything gets softer in a stew, even the mood.
brisket, pulled pork, spare ribs, baby back ribs | That takes all day, and smells like it. | Low and slow, as they say by the smoker.
chicken wings, hot wings, buffalo wings | Wings come with a stack of napkins for a reason. | Flats or drums? Every table has both kinds of people.
fried chicken, kfc | Fried chicken has the best sound of any food. | Leg or wing?
chicken nugget, nugget, chicken tender, chicken fingers, chicken strips | Nuggets come in about four shapes. One looks like a boot. | Which sauce?
dino nuggets, dinosaur nuggets | Eat a dinosaur before it eats you. | Dinosaurs have gotten smaller, and crunchier.
rotisserie chicken, roast chicken | A roast chicken turns into three meals and a soup. | Who gets the crispy skin?
chicken soup, chicken noodle soup | Half the world's grandmas swear by chicken soup. | Chicken soup: first the noodles go, then the rest.
soup | Soup is patient. It can wait on the stove. | Soup makes people blow, then wait, then blow again. | What's swimming in it?
tomato soup | Tomato soup looks like a sunset in a bowl. | Is there tomato soup without grilled cheese?
clam chowder, chowder | White or red? In New England, don't even ask. | Chowder is a soup that you could nearly stand a spoon in.
gumbo, jambalaya | Every pot in Louisiana has its own opinion. | Somebody stood there stirring for a long time.
broth | Broth is what's left when everything has given its best. | Clear on top, busy underneath.
salad, caesar salad | A salad can be three leaves or a whole garden. | The croutons sink to the bottom and wait. | Dressing on it, or on the side?
potato salad | There are as many potato salads as there are aunts. | Mayo or vinegar? That border runs through families.
coleslaw, cole slaw | Coleslaw is always there, and hardly ever invited. | Somebody must have asked for the coleslaw, once.
pasta salad | Pasta salad belongs to people with coolers and lawn chairs. | Pasta salad is a summer job for noodles.
casserole | A casserole arrives with love and a name on the dish. | The crispy edge of a casserole is prime real estate.
mashed potato, mashed potatoes | Build a small lake for the gravy. | With lumps or without? | Mashed potatoes are clouds that hold still.
gravy | Gravy covers a lot of mistakes. | Over everything, or on the side?
stuffing | In the bird or beside it? | Everybody says they make the only real stuffing.
turkey, thanksgiving turkey, roast turkey, turkey sandwich | Who gets the last of the turkey? | A turkey is dinner, then sandwiches, then soup, then more sandwiches.
cranberry sauce | From the can it keeps the shape of the can. I respect that. | Once a year, and then everybody remembers it.
baked potato | A baked potato is a very small house with butter in it. | An hour for one potato, and it has no idea.
hash brown, tater tot | Crispy on the outside, that's the whole job. | There's always one that's crispier than the others.
potato, potatoes | Potatoes can be anything: fries, mash, soup, even a battery. | Potatoes wait in the dark and grow eyes. | Fried, mashed or baked?
sweet potato, sweet potatoes, yam | Marshmallows on top, or is that going too far? | Neither quite potato nor quite dessert.
pancake | The first pancake is always a bit odd. | Pancakes make any morning look like Saturday. | How high is the right stack?
waffle | Waffles have little pools for the syrup. Great engineering. | A waffle is a pancake with a floor plan.
french toast | Old bread gets its big day. | The French call it “lost bread.”
crepe | Thin as a letter, and folded like one. | The flip is where the courage comes in.
egg, eggs, boiled egg, hard boiled egg | An egg is the best packaging there is. | Scrambled, fried or boiled? | Three people, three ideas of how long an egg takes.
scrambled eggs, omelet, omelette | Many scrambled eggs set out to be an omelet. | Low heat and no hurry, say the people who know.
deviled egg | Deviled eggs are the first to go at any party. | There's even a special plate for them, with dents.
bacon | Bacon wakes people better than any alarm. | Crispy or chewy? | Bacon makes the whole house curious.
ham, ham sandwich | Ham turns up at every holiday with a shiny coat. | A ham is never just one dinner.
oatmeal, porridge, overnight oats | Oatmeal is plain until the toppings come. | Goldilocks had a point about the temperature.
cereal, cheerios, lucky charms | Milk first or cereal first? People have strong feelings. | Cereal is fine at eight, and at eleven at night. | The last spoonful has all the good bits.
granola | Granola gets into every corner of the bag. | The clusters go first.
grits | Butter or cheese? Sugar could start an argument. | Grits are a whole region in a bowl.
biscuits and gravy, biscuit | In America they're soft, in England they crunch. | A good biscuit has layers, like a book.
cornbread | Sweet or not sweet? The South has views. | Cornbread crumbles, and that's part of it.
bread, loaf of bread | Bread is flour, water, and waiting. | The heel of the loaf: somebody's favorite, somebody's last choice. | A warm loaf never makes it to the next day whole.
sourdough, sourdough starter | A sourdough starter is nearly a pet. Some have names. | Sourdough taught a lot of people to wait.
garlic bread | Garlic bread is a side dish with star quality. | Everyone has to eat it, or no one.
bagel | The hole in a bagel is a clever use of nothing. | Toasted or not? New York is listening.
toast, avocado toast | Toast is best while it's warm. | Why does it always land buttered side down?
croissant | A croissant leaves evidence on every shirt. | Croissants are mostly air and butter, beautifully arranged.
baguette | The end of the baguette never gets home. | A baguette sticks out of every bag on purpose.
tortilla | A tortilla can wrap up nearly any problem. | The top one in the pack always tears.
tuna, tuna salad, tuna fish | The whole hallway knows when there's tuna. | Real tunas are bigger than people. Surprising, in view of the can.
salmon | Salmon swim upstream, which seems like a lot of work. | Salmon is the only fish with its own color.
shrimp | Shrimp are small, and called jumbo anyway. | They come gray and turn pink. A nice trick.
seafood, calamari, scallop, mussels, clams | Seafood comes with tools, like a small workshop. | The sea has odd ideas about packaging.
oyster | Whoever opened the first oyster was very brave, or very hungry. | Oysters: people either glow or shudder.
fish sticks, fish stick | No fish was ever that shape. | Fish sticks have been saving weeknights for decades.
veggie burger, vegan food, vegetarian food | It stands in line with the burgers and keeps its nerve. | Beans, beets, or something mysterious?
fish for dinner, fried fish, fish taco, baked fish, cooked fish, grilled fish | The whole house hears about it when there's fish. | A squeeze of lemon, and the sea feels closer.
lamb chop, pork chop, rack of lamb | That needs potatoes beside it, say most grandmas. | With a fork, or politely by hand?
spicy, spicy food, too spicy | Water doesn't help. Milk does. | Brave spicy or “just a little” spicy?
vegan, vegetarian, vegetarians | Can a carrot be the main event? | What's the vegetable that converts people?
gluten free, gluten-free, gluten | Labels make for long reading at the store. | Flour comes from more plants than most people think.
bakery, bakeries | Bakers go to work when the party people go home. | Who can walk past a bakery without slowing down?
cooking show, baking show, bake off, masterchef, food network | They say “simply,” and then come nine steps. | Why is it so calming to watch somebody chop?
cookbook | Cookbooks get read in bed more than in the kitchen. | Which page has the most stains?
secret recipe, secret ingredient, family recipe | It's usually butter. | Does anybody ever really write those down?
chopsticks, chopstick | Chopsticks look easy until there's a peanut. | Is there a right way to hold them, or just grandma's?
meal prep, meal prepping, meal prepped | On Sunday it's a plan, on Thursday it's that box again. | How many boxes fit in one fridge?
homemade, home cooked, home-cooked, made from scratch | “From scratch” means more dishes and more stories. | Homemade never looks like the picture, and wins.
philly cheesesteak, cheesesteak, cheese steak | It takes a lean-forward stance. Philadelphia has a name for it. | Whiz or provolone? In Philly they'll ask.
sloppy joe | Who was Joe, and where were the napkins? | The name is a fair warning.
bolognese, marinara, spaghetti sauce, pasta sauce, tomato sauce | It makes little volcanoes on the stove. | From the jar, or from a whole Sunday?
carbonara | Cream in carbonara makes Italians put down the fork. | How can four ingredients cause so much talk?
pesto | Pesto makes everything look like spring. | Who first thought of crushing a whole garden?
happy meal, kids menu, kids meal | The toy first, then the food. | Who decided that kids only eat five things?
spam musubi, canned ham | In Hawaii, it's a love story. | Who gets to turn the little key?
corned beef, pastrami, reuben | That sandwich is taller than most mouths. | Rye bread, or is that not even a question?
couscous, quinoa | So small, and found on the floor for days. | Is it a grain, a seed, or a rumor?
poke bowl, poke bowls, grain bowl | A bowl with more colors than a pencil box. | Why does everything taste better in a bowl?
teriyaki, tempura, katsu, udon, soba | Japan can make even a crunch look calm. | Slurp, dip, or both?
banh mi | French bread and Vietnamese ideas: they got along. | Is it the bread or the pickles that does it?
jollof, jollof rice | Ghana or Nigeria? Careful with that question. | Jollof is never made for just two.
plantain, empanada, arepa, pupusa | Somebody's aunt makes the best ones. There's no second place. | Are they ever served one at a time?
queso | Why does the queso always run out before the chips? | Queso just means cheese, and it's so much more.
pozole, menudo, ceviche | There's a radish or a lime in there, doing quiet work. | That's a dish with a whole family behind it.
pita bread, pita, flatbread | A bread with a pocket. Clothes could learn from that. | What goes in first?
last bite, last slice, last piece | The last one always sits there for a while, out of politeness. | Who dares to take the last one?
food coma | The couch was made for this. | Has anybody ever planned anything for right after a feast?
breakfast in bed | The crumbs stay longer than the breakfast. | Who invented eating where there's no table?
meat, beef, pork | A sizzle from the pan, and the kitchen fills up. | Slow or fast? That's the whole question with meat.
`;
