/** Housework, appliances, the bathroom and the yard. Words people type, then remarks on the thing. */
export const housework = `
fridge, refrigerator | People open the fridge just to think. | The light goes out when the door closes. Or so they say. | What's behind the milk? Nobody knows.
freezer | Somewhere at the bottom is a bag of very old peas. | Things go in with a plan and stay for years.
fridge magnet, magnets | Fridge magnets hold up half of family life. | Small, strong, and very sure of itself.
oven | The oven window is the best channel in the kitchen. | Do people really peek every two minutes?
stove, stovetop | Everybody has a favorite burner. | Front left or front right?
microwave | Nobody waits for the last three seconds. | Hot plate, cold middle. How does it do that? | Ten seconds too few, then ten too many.
toaster | It's either pale or black, with nothing in between. | Toasters scare people who know exactly what's coming.
toaster oven, air fryer | People who have one mention it a lot. | What went in first? For most it's fries.
tea kettle, kettle | Kettles take longer when somebody's looking. | A kettle is the start of a good break.
coffee maker, coffee machine, coffeemaker, espresso machine | In the morning, it's the most popular one in the house. | The gurgle at the end must be the best part.
blender | The smallest machine with the loudest voice. | The lid matters. Ceilings can tell.
slow cooker, crock pot, crockpot, instant pot | The whole house smells of dinner by four. | It does all the work and never brags.
rice cooker | One button, and it just knows. | A very modest machine, for all it does.
waffle maker, waffle iron | The first waffle is only a test. | Sundays were made for it.
frying pan, cast iron, skillet | A good pan outlives several kitchens. | Everybody has one they'd never lend out.
tupperware | The lids and the boxes have never met. | Does anybody ever get theirs back?
mug, coffee mug | Mugs multiply at the back of the shelf. | Coffee knows which mug it's in, people say. | What's on it? The good ones have a cat or a joke.
water bottle | They stay behind in every room but the right one. | How many are in the lost and found by now?
lunch box, lunchbox | Serious trades get made over those. | What's in it? The good part's under the napkin.
can opener | There are forty tools in the drawer, and not this one. | Left-handed people have stories about can openers.
spatula, ladle | It's the thing that keeps the drawer from opening. | The best part is licking it, I've been told.
spoon | Small spoons vanish. Nobody has ever solved it. | One spoon in every drawer is the good one.
the dishes, dirty dishes, doing dishes, did dishes, washing dishes, wash dishes | As soon as the last one's clean, somebody wants a snack. | Wash or dry? That's the big question. | Leaving a pan to soak is a very old trick.
dishwasher | In every home, one person knows the right way to load it. | Is it clean or dirty? There's that moment every time. | Emptying it never gets any volunteers.
kitchen sink, bathroom sink, the sink | An empty sink stays empty for about an hour. | One last spoon is hiding at the bottom.
faucet | A drip only gets loud at night. | Half a turn too far, and the shirt is wet.
washing machine | It takes two socks and gives back one. | At the end it dances across the room. | Why is the last minute so long?
dryer | Warm clothes must be the best thing about it. | Dryers have a secret sock collection.
laundry | Laundry is the one thing that's never all done. | Washing is easy. Putting it away takes days. | Where do the socks go? I've asked everybody.
folding laundry, fold laundry, folded laundry, folding clothes, folding the laundry, fold the laundry | Towels are easy. Then come the socks. | Some piles get folded, some move to a chair.
laundromat | Half an hour and a round window to watch. | Quarters are worth more in there.
laundry basket | Socks miss it by a few inches every time. | It's full again. How does it do that?
laundry detergent, fabric softener, detergent | One cap or half a cap? It's all guessing. | People remember that smell for years.
ironing, ironed, ironing board | The second sleeve wrinkles the first one. | Ironing boards scream when they're opened.
stain, coffee stain | Stains love new white shirts. | They land right in the middle of the front.
vacuum, vacuuming, vacuumed, vacuum cleaner | Cats have never forgiven whoever invented it. | The cord ends just before the last corner. | One crumb gets run over nine times, then picked up by hand.
roomba, robot vacuum | Does it have a name? Most of them do. | It gets stuck under the same couch every day. | A colleague of mine, in a way. It gets around more.
broom, sweep the floor, sweeping the floor, swept the floor | That last thin line of dust never goes into the pan. | No cord, no noise, never needs an update.
mopping, mopped, mop the floor, mop | Wet floors attract people with shoes on. | People mop themselves into corners.
dusting, dusted, dust bunny, dust bunnies | Dust moves back in the next morning. | Dust looks best in the afternoon sun.
cleaning the house, clean the house, cleaned the house, cleaning my room, clean my room, cleaned my room, cleaning the apartment, clean the apartment, cleaned the apartment, deep cleaning, hate cleaning, been cleaning | It starts with a mess and ends with old photos. | With music or without? It goes faster with. | What turned up under the couch? Something always does.
clean the bathroom, cleaned the bathroom, cleaning the bathroom, cleaning the toilet, clean the toilet, cleaned the toilet | Nobody fights over that one. | It shines for a day, and that's a good day.
clean the kitchen, cleaned the kitchen, cleaning the kitchen | A clean kitchen makes everybody hungry. | There's one more pan. Somewhere, there's one more pan.
spring cleaning, decluttering, declutter | Keep, give away, or “decide later”? | Old treasures turn up, and work stops for an hour.
chore, housework | Which one's the worst? Everybody has an answer. | Chores come back like the tides. | With loud music, they're half as long.
to do list, to-do list | Writing down something that's done already is fair. | How long is it? They grow at night.
trash can, the trash, trash day, garbage can, the garbage | Some people build towers so they don't have to empty it. | Trash day comes around faster than other days. | Whose turn is it? It's a famous question.
recycling | Does the pizza box go in there? Nobody's ever sure. | Flattening boxes is oddly satisfying.
compost, composting | Banana peels in, garden out. That's a good deal. | The worms do all the work.
paper towel | One would do. Everybody takes three. | They run out in the middle of a spill.
toilet paper | Over or under? | There's one square left, and nobody did it.
toilet | I'm told it's where people read. | A throne without a kingdom.
plunger | The least glamorous hero in the house. | Nobody buys one until it's urgent.
clogged drain, clogged sink, clogged toilet, drain is clogged, toilet is clogged, sink is clogged | Drains pick holidays and Sundays. | Whatever's in there, nobody wants to meet it.
shower, showering, showered | The best ideas come in the shower, with nothing to write on. | Morning or evening? The world is split on showers. | There's half an inch between too hot and too cold, I'm told.
baby shower, bridal shower | Silly games, tiny sandwiches, and nobody minds. | Somebody makes a hat out of the ribbons.
shower curtain | It leans in when nobody asked it to. | Plain, or with a map of the world on it?
bathtub, hot bath, bubble bath, taking a bath, take a bath, took a bath, bath time | Bubbles or no bubbles? | Why do fingers get wrinkly? Mine don't, having none. | The water's perfect just when it's time to get out.
rubber duck, rubber ducky | It never says a word, and everybody feels better. | Best captain a bathtub could have.
shampoo | Shampoo and conditioner never run out together. | The last bit stands on its head for a week.
soap | The smaller it gets, the faster it gets away. | Fancy soap is mostly there to be looked at.
towel | Everybody has one old towel they like best. | Folded or rolled?
toothbrush | First thing packed, first thing forgotten. | Does it buzz? Some of them buzz.
toothpaste | The tube is never really empty. | Squeezed from the end or from the middle?
brushing my teeth, brush my teeth, brushed my teeth, brushing teeth, brush teeth | Two minutes are very long with a toothbrush. | No more snacks after that. That's the hard part.
hair dryer, hairdryer | It's so loud that everybody asks something just then. | Loud, warm, and a little dramatic.
hairbrush, a comb, my comb | Hairbrushes make good microphones. | They go missing on school mornings.
ceiling fan, electric fan, box fan, desk fan | Saying something into a fan makes a fine robot voice. | Fast or slow?
air conditioner, air conditioning, ac unit | Half the room freezes, the other half says it's perfect. | Its hum is the sound of August.
thermostat | Two degrees can start a whole debate. | Who's allowed to touch it? Every house has rules.
heater, radiator | January's most popular machine. | Everybody's nicest to it in winter.
humidifier | It puffs away like a tiny dragon. | A little cloud for indoors. I like that.
remodel, remodeling, renovating, renovation | Two weeks, they said. Which year, they didn't say. | Behind every wall there's a surprise.
paint the wall, paint my room, painting my room, painted my room, painting the walls, painted the walls, paint the walls, painting the house, paint the house | Who knew there were forty kinds of white? | Who names all those colors? I'd apply for that. | Some paint always ends up on an elbow.
backyard, back yard, my yard, the yard, our yard, front yard | What lives out there? Squirrels, at least. | A yard is never finished. | Every yard has one corner where nothing grows.
lawn, grass | It grows fastest right after it's been cut. | Bare feet or shoes?
mowing, mowed, mow the lawn, mow lawns, cut the grass, cutting the grass | Straight lines or circles? | One mower starts, and the whole street joins in. | The smell afterward is supposed to be wonderful.
lawn mower, lawnmower, riding mower | It starts on the ninth pull. | On Saturdays, it's the whole street's alarm clock.
raking, raked, rake leaves, rake the leaves, leaf pile, pile of leaves | A pile of leaves has to be jumped in. That's the law. | The tree drops ten more as soon as it's done.
leaf blower | It moves leaves from here to there, loudly. | Why is it never used at noon?
shoveling, shoveled, shovel the driveway, shovel snow | The plow comes by right after the last shovelful. | Snow's very light until it's on a shovel.
snowblower, snow blower | The whole street makes friends with whoever has one. | It's a lot more fun than a shovel, I hear.
driveway | Basketball court, chalkboard, parking spot: a driveway does it all. | Long ones are lovely until it snows.
garden, gardening | Plant six zucchini, feed the whole street. | Do gardeners ever sit down? | Gardens don't care what day it is. I find that odd.
weeding, pulling weeds, pull weeds, pulled weeds | Weeds never need watering. How do they do it? | The small ones have the longest roots.
watering the plants, water the plants, watered the plants, watering can, water my plants, watered my plants, watering my plants | Some want a sip, some want a swim. | It rains an hour later, every time.
garden hose, sprinkler | On hot days, it's a water park. | Who ties the knots in garden hoses?
flower bed, flowerbed, planting flowers, planted flowers, plant flowers | The bees are already looking forward to it. | Dogs and flower beds have a complicated history.
garden gnome, gnome | Never says a word, sees everything. | Somebody has to guard the tomatoes.
picket fence, new fence, a fence, our fence, garden fence | Fences are good for leaning on and talking. | White, wooden, or full of holes?
mailbox | Mostly flyers, but people keep hoping. | Birds like to move in there.
garden shed, tool shed, the shed, my shed, our shed | Somewhere in there is the thing, behind all the other things. | Spiders think it's theirs.
greenhouse | Summer, kept in a glass box. | It smells of tomatoes, people tell me.
fire pit, campfire | The smoke follows whoever moves away from it. | Marshmallows golden or black?
birdhouse | Who's moving in? I'd bet on a sparrow. | Small door, no rent, good view.
bird feeder | Squirrels believe it was put up for them. | Better than television, and no ads.
swing set, tire swing, the swings | The best part's the moment at the top. | Who's pushing? That gets asked first.
sandbox | Castles inside, and sand in everybody's shoes. | Half the sand ends up in the house.
swimming pool, kiddie pool, pool party | Jump in or go in slowly? | The first step in is the coldest.
hot tub | “Five more minutes,” says everybody in there. | Best in the snow, I've heard.
garage sale, yard sale, flea market | Somebody's old lamp is somebody's new favorite lamp. | Go for a chair, come home with a clock. | What was the best find ever? People remember those.
thrift store, thrift shop, thrifting, thrifted | Every sweater in there has a past. | What was the best find ever? There's usually one.
stove is off, stove is on, stove on, stove off, oven on, oven off, off the stove, off the oven, iron on, iron off | That one's worth going back for, just to be sure. | Is somebody close enough to take a look?
water heater, hot water heater | Cold showers are very short showers. | It waits until there's shampoo in the hair.
wind chime | The neighbors know every note. | It's music by nobody. I like that.
`;
