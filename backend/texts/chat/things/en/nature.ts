/** Weather, seasons, sky, plants and places outdoors. */
export const nature = `
weather | Everybody talks about it, and it never listens. | I never get wet. I can only ask. | Weather is the one topic that's new every day.
forecast, weather app | “Thirty percent” means: maybe, and take the blame yourself. | A forecast is a very educated guess.
rain, raining, rainy, rained | Rain makes any room feel cozier. | How does rain sound over there, on a roof or on leaves? | Rain has a smell, and a word for it: petrichor.
drizzle, drizzling | Too little for an umbrella, too much without. | Drizzle can't make up its mind.
pouring rain, pouring outside, downpour | The gutters are singing. | The sky's doing it all at once.
puddle | A puddle is a lake for small boots. | Around it or through it?
snow, snowing, snowy, snowed | Snow makes everything quieter. | Who makes the first footprints? | No two flakes alike, they say. Who checked?
snowman, snowmen | Three balls, one carrot, big personality. | Snowmen have the best posture in the neighborhood. | What does it wear?
snowball, snowball fight | It's all fun until one goes down the collar. | Is there a snowball fight that ends with one?
snowflake | Six arms, always six. | Billions of them, and every one takes its time.
snow day | Two words, and every kid's awake. | Everything's canceled, and everybody's up early.
icicle | Icicles are rain that stopped to think. | Every icicle has been somebody's sword.
black ice, icy | Everybody walks like a penguin. It's the right way. | Sidewalks turn into stages.
frost, frosty | Frost draws ferns on windows. | The grass crunches like cereal.
hailing, hailstorm, hail storm, hail outside | The sky's throwing ice cubes. | People always compare hail to balls: golf, tennis, ping-pong.
blizzard, snowstorm, snow storm | The stores run out of bread and milk. Why always those two? | The whole street disappears and comes back white.
storm, stormy | Storms make people stand at windows. | A storm clears the air. That one's even true.
thunder, thunderstorm | Count the seconds, divide by five: that's the miles. | Thunder sounds like somebody moving furniture upstairs.
lightning | Lightning is hotter than the surface of the sun. | Lightning never goes straight. Neither do good stories.
rainbow, double rainbow | Everybody runs for the phone, and it looks better in real life. | Nobody else sees exactly the same rainbow. | From a plane it can be a full circle.
windy, the wind, wind chill, breeze | The wind does what it wants with hair. | On windy days, the trees do the talking. | Where does the wind go when it stops?
fog, foggy, mist | Fog is a cloud that came down for a look. | In fog, the whole town whispers.
cloud, clouds, cloudy | One always looks like a rabbit. | A cloud can weigh as much as a hundred elephants. | What does it look like: rabbit, whale, or sofa?
sunny, sunshine, the sun, sun is out | The sunlight is eight minutes old when it arrives. | The best patch of sun belongs to the cat. | On a sunny day, everybody remembers an errand outside.
sunburn, sunburned, sunburnt | There's always one spot that got missed. | Why is it always the ears?
heat wave, heatwave, hot outside, so hot today, hot today, hot weather | Even the shade looks for shade. | Who's standing in front of the fan? | You could probably fry an egg out there. People do try.
humid, humidity | Hair has its own plans in that. | The air should come with a straw.
cold outside, freezing outside, freezing cold, cold weather, cold today, so cold today | The nose notices first. | Everybody turns into a little chimney. | That's weather for a second pair of socks.
degrees outside, below zero | Fahrenheit or Celsius? It matters a lot. | Minus forty is the same in both.
seasons, favorite season, four seasons | Everybody has a favorite, and complains in the other three. | Which one would you keep all year?
springtime, spring is, this spring, in spring, in the spring, first day of spring | Everything green happens in one week. | Spring comes, goes back for its coat, and comes again. | One warm day, and somebody's in shorts.
summer, summertime | Summer is long in June and short in August. | Summer smells like cut grass and sunscreen. | At ten, a summer lasts a year.
autumn, fall colors, in the fall, this fall, fall weather | The trees do their best work right before bed. | Why are the prettiest leaves the last to fall? | It's the only season with two names.
winter, wintertime | Winter is when blankets come into their own. | In winter, five o'clock looks like midnight. | Tea, blanket, or both?
fallen leaves, autumn leaves, fall leaves | A pile of leaves is an invitation. | Who can walk past them without kicking?
sunrise, sun came up, dawn | The best show is on when everybody's asleep. | A sunrise starts quietly, and then all at once.
sunset, sundown | No sunset looks right in a photo, and everybody takes one. | What colors? | A sunset takes about three minutes for the last bit.
moon, moonlight | The moon always shows the same side. | How does the moon follow every car at once? | The moon's moving away, an inch and a half a year. No hurry.
full moon | Full moons get blamed for everything. | It's so bright, the trees have shadows at night.
the stars, starry, stargazing, night sky | Most of them were shining long before anybody looked. | Away from town, there are suddenly thousands. | People drew animals up there, with a lot of imagination.
shooting star, meteor, meteor shower | Most of them are no bigger than a pea. | By the time you say “look,” it's gone.
constellation, big dipper, orion | Somebody connected the dots and saw a bear. | Same pictures up there as for great-great-grandma.
eclipse, solar eclipse | Even the birds go quiet. | Everybody looks up in funny glasses. It's lovely.
northern lights, aurora | It looks as if the sky were hanging up curtains. | Pictures can't keep up with that.
planet, planets | On Venus, a day is longer than a year. | Saturn would float, if there were a bathtub.
jupiter, saturn, neptune, uranus | How many moons does one planet need? | That's a long way to go without a snack.
pluto | Pluto took it well. | There's a big heart on it. The pictures show it.
outer space, astronaut, space station | In space, crumbs are a real problem. | Astronauts see sixteen sunrises a day. | Up there, tears don't fall. They just sit there and wobble.
alien, aliens, ufo | If they're watching, I hope it's on a good day. | Why do they always land in a cornfield?
the sky, blue sky | It's the biggest thing anybody sees all day, and it's free. | Blue is only one of its outfits.
the air outside, fresh air | Fresh air has no screen and still gets good reviews. | The first breath outside is the best one.
nature, outdoors | Nature never tidies up, and it looks good. | There's no signal out there, and better conversations.
plants, a plant, potted plant, my plant | What's a good name for a plant? | Plants lean toward the window, like cats. | Plants say everything with their leaves, and very slowly.
cactus, cacti, succulent | A cactus asks for little, and keeps its distance. | The less you do for it, the better it likes you. | Some cacti bloom for one night only.
fern, monstera, pothos, snake plant, spider plant | Cut off a piece, put it in a glass, and there are two. | That plant has plans for the whole shelf.
bonsai | A whole tree, and it fits on a desk. | Some bonsai are older than the people who trim them. By centuries.
flower, flowers, bouquet | Flowers make people lean in. | Wild ones or from the shop? | There's never a vase in the right size.
roses, a rose, rose bush, red rose, rose garden | A rose knows how to keep people at arm's length. | Do they still smell? Some roses gave that up for looks.
tulip, daffodil | Tulips keep growing in the vase. | Once, in Holland, one bulb cost as much as a house.
sunflower | Young sunflowers turn with the sun all day long. | A sunflower is taller than most people by August.
daisies, a daisy | Loves me, loves me not: daisies know too much. | Daisies close up at night, like little shops.
dandelion | A weed to some, a wish to others. | One breath, and there are a hundred more.
orchid | Orchids bloom when they feel like it. | An orchid sulks for a year, and then there are ten flowers.
lilies, a lily, peony, peonies, lavender, lilac | The whole garden knows when that blooms. | Every grandma had one by the door.
cherry blossom | A week of pink, and everybody's looking up. | The petals fall like snow that's not cold.
seeds, seedling | It's hard to believe there's a whole plant in there. | The first little green hook is always exciting.
tree, trees | Trees talk through their roots, some people think. | Trees stand there for a hundred years and never look bored. | Somebody has climbed it, or meant to.
oak tree, maple tree, birch, willow tree, pine tree, palm tree, redwood | That tree was there first. | Somebody planted it and never saw it that tall.
climb trees, climbing trees, climbed a tree, climb a tree | Up is easy. Down takes some thinking. | How high is high enough?
acorn, pinecone, pine cone, chestnut | They end up in coat pockets and stay there for years. | There's a whole tree folded up in there.
four leaf clover, four-leaf clover, clover | About one in several thousand has four leaves. Somebody has to look. | The lucky part may be having time to look.
bamboo | Some bamboo grows fast enough to watch. | Pandas would call that a pantry.
moss | Moss is a carpet that nobody had to buy. | Moss has all the time in the world.
forest, the woods, in the woods, woodland | Forests are never really quiet, just polite. | In the woods, phones get quiet and people talk.
jungle, rainforest | Everything in there is either singing or hiding. | It drips even when it isn't raining.
mountain, mountains | From below: never. From the top: of course. | Is it better to look at a mountain, or from one? | A mountain has been sitting there for millions of years. Good posture.
hike, hiking, hiked, hikes | “Almost there,” says everybody who's coming down. | The sandwich at the top is the best one, I hear. | How does that stone get into the shoe?
sandcastle, sand castle | The tide has no respect for architecture. | Every sandcastle needs a moat, and a foreman.
seashell, sea shell | Hold it to the ear, and there's the sea. Or the room. | A house that somebody moved out of.
ocean, the sea | The ocean says the same thing forever, and people still listen. | Most of the ocean floor hasn't been seen by anyone. | How can something so loud be so calming?
ocean waves, big waves, the waves, high tide, low tide | Every seventh one is bigger, people say. They've never agreed on it. | The moon pulls at the sea twice a day.
lake | A lake is always colder than it looks. | One person's in, and says that it's warm. | Who's brave enough to go in first?
river, creek, a stream | A river never takes the short way. | Everybody throws a stone in. Nobody knows why.
waterfall | You hear it long before you see it. | Everybody has to shout, and everybody smiles.
pond | Every pond has a frog that thinks it's a lake. | There's more going on in a pond than on most streets.
island | What's the one thing to take along? | On an island, every walk ends at the water.
desert | It's cold there at night. That surprises everybody. | Once in years it rains, and then the desert blooms.
volcano, volcanoes, lava | A volcano is a mountain with something to get off its chest. | Baking soda and vinegar, and every kitchen has one.
cave | Bats upstairs, water downstairs. | Stalactites hang on tight. That's how people remember it.
canyon | One river did all that. It had time. | Everybody goes quiet for a second at the edge.
a rock, cool rock, pebble, rock collection, my rocks | Every pocket has held a special stone once. | A stone like that can be older than the dinosaurs.
crystals, gemstone | Crystals grow in the dark and come out sparkling. | It took the earth ages, and it fits in a hand.
mud, muddy | Mud's the oldest toy there is. | Mud gets from the door to the couch all on its own.
a stick, big stick, stick collection | The perfect stick is hard to leave behind. Ask any dog. | A good stick can be a sword, a cane or a wand.
scarecrow | Crows sit on it, mostly. | It's the best-dressed person in the field.
first snow | The first snow makes everybody seven for a minute. | Who sees it first, and who gets woken up for it?
white christmas | That song has been hoping for it since the forties. | Does it count if it melts by lunch?
solstice, shortest day, longest night, longest day | From there on, the light changes its mind. | Who first noticed, with no clock?
daylight savings, daylight saving, clocks change, clocks went back, clocks go back, clocks go forward | The car clock will be right again in half a year. | Has anybody ever told the cat about it?
dark early, dark at 4, dark at 5, dark so early, dark already, gets dark | The evening starts before the afternoon's done. | Who turned off the afternoon?
the hill, a hill, hills | Uphill both ways, as grandpas say. | What's on the other side?
meadow, open field, wildflower, wildflowers | More goes on in a meadow than anybody can hear. | Who planted all that? Nobody, that's the charm.
cliff, valley | Somebody always shouts to hear the echo. | Does an echo ever get the last word?
hot spring, hot springs, geyser | The earth runs a bath, and it's been doing it for ages. | How does the ground know about bathtubs?
glacier, iceberg | Most of an iceberg keeps to itself. | How old is that ice? Older than any freezer.
north pole, south pole, antarctica | At the South Pole, every way is north. | What time is it at the pole? All of them, in a way.
swamp | Something just went “plop.” Better not to ask. | Who lives there besides frogs and ogres?
sand, sand dune | Sand is in the shoes until Thanksgiving. | How many grains come home from one beach day?
coral reef, tide pool | A whole town in there, and rush hour never ends. | Who lives in that little hole?
corn maze | Left, left, and there's the same scarecrow. | How do the farmers get out?
pumpkin patch | Everybody finds the perfect one, and then a better one. | Who's going to carry it?
orchard, hayride | One for the basket, one for now. | What does a person do with forty apples?
venus flytrap, venus fly trap, carnivorous plant | A plant that counts to two before it closes. | What did flies ever do to it?
mistletoe | Mistletoe is a freeloader with a romantic reputation. | Who hung it right over the snacks?
poinsettia, amaryllis, holly wreath | It has one big month, and it knows. | Does anybody's make it to next Christmas?
tomato plant, pepper plant, strawberry plant | Forty dollars of soil, and then one perfect tomato. | Who gets the first one?
tree stump, tree rings, fallen log | Every ring was somebody's summer. | Who can resist standing on it?
hedge, bushes, a bush, vines | It was small once, and then nobody looked for a year. | Round, square, or a rabbit?
pollen | Pollen paints every car the same color. | Couldn't trees just send a letter?
in the shade, shade tree | Shade moves, and so do all the chairs. | Who found the good spot first?
black hole | Time goes slower near a black hole. Like before lunch. | What happens to all the things that fall in? Ask a sock.
galaxy, milky way, size of the universe | There's a lot of it, and it's mostly empty. Like my evenings. | How big is it? People are still looking for the edge.
comet, asteroid | A comet shows up every few decades, like some cousins. | Where has it been all that time?
gravity | Gravity works every day, even on holidays. | What would everybody drop first without it? Nothing, I guess.
planet earth, the earth | The earth does 67,000 miles an hour, and the tea doesn't spill. | Who named a planet after dirt?
north star | It hardly moves, and everything else turns around it. | Who finds it without the Dipper?
bird poop, bird pooped, pigeon poop | In many places that's good luck. | How do they aim like that?
fishing, went fishing, caught a fish, fishing trip, go fishing | Fish grow after they've been caught, in the telling. | Is it about the fish, or about the sitting there?
a leaf, big leaf, green leaf | A leaf's veins look like a map of somewhere. | Why do some leaves hang on all winter?
sun shower, sunshower | In Japan, they say that a fox is getting married. | Where's the rainbow?
planet mars, on mars, to mars, mars rover | On Mars, the sunsets are blue. | Who'd water the plants meanwhile?
bonfire | A bonfire warms one side of everybody. | How long can people look into a fire? Till it's out.
`;
