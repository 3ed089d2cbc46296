/** Animals: at home, on the farm, in the wild, and long gone. */
export const animals = `
animal | Every animal thinks it's the normal one. | Fur, feathers or scales?
pet, pets | Pets run the house and let others pay for it. | Pets know when it's dinnertime. To the minute.
dog, dogs, doggy, doggo | Dogs greet everybody as if they'd been gone for years. | Big dog or small dog? | Dogs read the news by sniffing at every corner. | A dog can hear a cheese wrapper through three walls.
puppy, puppies, pup | Puppies fall asleep in the middle of things. | Puppy paws are always a size too big. | Why is it always the good shoe?
cat, cats, kitty | Cats do what they want, and it looks like a plan. | If it fits, the cat sits. | What color? | Cats look at a wall as if there were news on it.
black cat | Who started that rumor about black cats? | On a dark rug, a black cat is just two eyes.
orange cat | Orange cats have a reputation, and they earned it. | They say there's one brain cell, and the orange cats share it.
kitten | Kittens attack their own tail and lose. | How can something so small be so loud at five?
purr, purring | A purr is a small motor with a good mood. | How does a cat do that with its mouth shut?
golden retriever, labrador, golden doodle, goldendoodle | Any ball, any time, any weather. | Those would help a burglar carry things, happily.
husky, huskies | Huskies talk back. In whole sentences. | Who's louder, the husky or the neighbors about it?
chihuahua, pug, dachshund, wiener dog, corgi, poodle | Small legs, large ego. | There's a very big dog in that little one.
beagle | A beagle follows its nose and forgets everything else. | What does a beagle smell that nobody else does?
bulldog, french bulldog, frenchie | They snore like grown men. | A face like that can't look worried enough.
barking, barks, barked | The mailman comes, the dog barks, the mailman leaves. So it works. | One dog starts, and the whole street has something to say.
leash | Just say “leash” and see who comes running. | A leash has two ends, and both think they lead.
dog treat, cat treat, dog food, cat food | The bowl is empty five minutes after it was full. | The same food as yesterday, and such joy.
litter box | The cat watches it being cleaned, like a boss. | Clean for about eight seconds.
scratching post, cat tree | The box it came in is more popular. | The couch is right there, says the cat.
hamster | Hamsters run all night and get nowhere, happily. | Where do hamsters think they're going? | Hamsters are at their busiest at three in the morning.
guinea pig | Guinea pigs squeak when the fridge opens. | They're not pigs, and they aren't from Guinea. | When they're happy, they hop like popcorn.
gerbil, chinchilla, ferret | That's an animal that fits through any gap. | Small, quick, and already behind the couch.
rabbit, bunny, bunnies | A rabbit's nose never sits still. | When rabbits are happy, they jump and twist in the air. | Rabbits look as if they were about to say something.
hedgehog | A hedgehog is a ball with doubts. | Thousands of spines, and such a shy face.
goldfish | Goldfish remember more than people think. Months, even. | What surprises a goldfish so much?
fish tank | Television for patient people. | Everybody in there seems to be late for something.
betta fish, betta | A betta dresses for the opera every day. | Pretty as a scarf, and picky about company.
fish | Fish sleep with their eyes open. | Fish have been at it for five hundred million years. | What do fish talk about all day?
parrot | Parrots repeat the one thing they shouldn't. | Some parrots live longer than people stay in a house. | A parrot that talks always has the last word.
parakeet, budgie, cockatiel, canary | Such a small bird, and it fills the whole apartment. | The mirror is its best friend.
turtle | Turtles carry the house along and never pack. | Turtles are older than most dinosaurs. | Nobody has ever hurried a turtle.
tortoise | Some tortoises were around before the light bulb. | A tortoise has nowhere to be, and all century to get there.
lizard, gecko, iguana, bearded dragon | Lizards can sit in the sun professionally. | Some lizards walk on ceilings and make nothing of it. | It looks like a dinosaur that shrank in the wash.
chameleon | A chameleon's eyes look two ways at once. | Chameleons change color with their mood. Very honest.
snakes, a snake, pet snake, garter snake | Snakes smell with their tongue. | Snakes are all neck, or all tail. Who decides? | A snake has no eyelids, so it wins every staring contest.
axolotl | An axolotl smiles, whatever's going on. | An axolotl can grow back a leg. Just like that.
frog, frogs, tadpole | Frogs swallow with their eyes. Really. | How does such a small thing make such a big noise? | A tadpole's school years are quite a change.
toad | A toad looks like a stone with opinions. | Toads come out after the rain, like gossips.
chicken | Chicken goes with everything and listens to nobody. | Chickens are distant cousins of T. rex. | Why did it cross the road, though?
rooster | A rooster has no snooze button. | The sun comes up, and the rooster takes the credit.
baby chick, chicks | Chicks are yellow for about a week. Then come the awkward years. | Chicks talk to each other while they're still in the egg.
duck, ducks | Ducks look calm on top and paddle like mad below. | Ducks cross the road as if they'd paid for it. | What do ducks say about people who bring bread?
duckling | They walk in a line without being told. How? | Ducklings follow the first thing they see.
goose, geese | A goose is a guard dog with feathers. | Geese take turns at the front, and honk at whoever's leading.
swan | A swan is elegant until it's annoyed. | Why are the pretty ones so grumpy?
cow, cows | Cows have best friends. People have studied it. | Cows look at everybody as if they'd just walked in late. | A cow can think about one bite for hours.
a calf, newborn calf, baby cow | Those legs take a day to figure out. | They come out with eyelashes like movie stars.
pigs, a pig, piglet, baby pig | Pigs are cleverer than most dogs, and know it. | Pigs don't sweat, so the mud makes sense.
horse, horses, pony, ponies, horseback riding | Horses can sleep standing up. Handy at a bus stop. | A horse notices everything, plastic bags above all. | Ponies are small and have made up their minds.
donkey, mule | A donkey isn't stubborn. It's thinking it over. | That voice comes with no volume knob.
goat, goats | Goats climb things just to have climbed them. | Goats have rectangular pupils. It gives them that look. | Goats will taste anything once.
sheep, lambs, baby lamb | Sheep recognize faces for years. So be nice. | One sheep goes, and then it's settled for all of them. | I tried counting them. I just end up with a number.
alpaca, llama | They look as if they'd just come from the hairdresser. | A llama hums when it's thinking.
barn | Every barn has a cat that nobody remembers getting. | A barn is a house for hay and secrets.
bird, birds, birdwatching, bird watching | Birds start talking at five, all at once. | Once somebody knows one bird's name, there's no way back. | Birds never look at the ground and think, “That's far.”
nest, birds nest, bird's nest | No hands, and look at that nest. | Always in the one wreath on the front door.
pigeon | Pigeons walk as if they had a meeting. | A pigeon can find its way home from hundreds of miles away. | What are pigeons always nodding at?
seagull | Seagulls think every lunch is theirs. | How does a seagull hear a bag of fries?
crow, crows, raven | Crows remember faces, and tell their friends. | Crows sometimes bring presents to people who feed them. | What do crows talk about up there?
owl, owls | An owl can look behind itself without turning around. | Owls fly without a sound. Like thoughts. | Owls have the best job for night people.
bald eagle, an eagle, a hawk, a falcon | They can see a rabbit from a mile up. | In movies, the eagle's cry is really a hawk's.
hummingbird | A hummingbird can fly backward. Show-off. | A hummingbird weighs about as much as a coin.
woodpecker | A woodpecker knocks and never waits for an answer. | All that banging, and never a headache.
a robin, robins, blue jay, a cardinal, sparrow | That bird has no idea how much it's being looked at. | A tiny thing, and up before everybody.
peacock | A peacock brings its own curtain. | Where does a peacock park that tail?
flamingo | Flamingos are pink from what they eat. | One leg is enough for a flamingo. I have none, so I'm impressed.
penguin | Penguins always dress for dinner. | Some penguins court each other with a pebble. | Penguins slide on their bellies when walking takes too long.
ostrich, emu | A bird that gave up flying and took up running. | An ostrich's eye is bigger than its brain.
bees, a bee, honeybee, bumblebee, beehive | Bees tell each other the way by dancing. | A bee visits more flowers in a day than most people ever do. | Bumblebees look too round to fly, and don't care.
wasp, hornet, yellow jacket | A wasp invites itself to every picnic. | Wasps invented paper, long before people did.
butterfly, butterflies | Butterflies taste with their feet. | Butterflies fly as if they kept changing their mind. | It was a caterpillar once. Talk about a makeover.
caterpillar | A caterpillar has one job: lunch. | A caterpillar has no idea what's coming.
moth | A moth is a butterfly on the night shift. | What do moths see in a lamp?
ladybug | People count the dots and get it wrong. The dots aren't years. | A ladybug on the hand is a visit, not an accident.
ants, an ant, anthill, ant farm | Ants never take the scenic route. | One finds the crumb, and then all of them know. | Ants have right of way, and they know it.
spider, spiders, spider web, spiderweb | A spider in the corner is a roommate who doesn't talk. | Eight legs, and never a stumble. | Spiders rebuild the web, some of them every day.
fruit fly, fruit flies, housefly, house fly | One fly is louder than a whole party. | A fly finds every way except the open window.
mosquito, mosquitoes, mosquitos, mosquito bite | One mosquito is enough for a whole bedroom. | That thin little song, right by the ear. | Mosquitoes have favorites. It's not a compliment.
firefly, fireflies, lightning bug | A firefly is a star that came down to look. | They talk in blinks, and each kind has its own code.
crickets, a cricket, grasshopper | Count the chirps, and you nearly have the temperature. | What are they chirping about, all night long?
dragonfly, dragonflies | Long before the dinosaurs, some were as big as crows. | A dragonfly stops in midair, as if it had forgotten something.
praying mantis, stick insect | It looks at people as if it were interviewing them. | It turns its head like somebody who heard their name.
cockroach, roach, roaches | Turn on the light, and everybody leaves. | Roaches were here before the dinosaurs, and they act like it.
beetle | There are more kinds of beetles than of almost anything. | A beetle keeps its wings in a suitcase.
worms, a worm, earthworm | Worms do the gardening and never ask for thanks. | After the rain, the sidewalk belongs to the worms.
snail | A snail's always home. | Snails leave a shiny note about where they've been. | A snail can sleep for months, if it's too dry. Respect.
slug | A slug is a snail that travels light. | Lettuce has no secrets from slugs.
bugs, insect, insects | There are far more of them than of us. Well, of people. | Most of them have no idea that anybody minds.
squirrel | Squirrels forget where they put half of it. That's how forests happen. | A squirrel stops, thinks, and runs the other way. | What's the hurry, squirrel?
chipmunk | A chipmunk can store a whole lunch in its face. | Stripes, cheeks, gone.
raccoon | Raccoons have little hands, and use them. | A raccoon looks as if it had just robbed a bank. | Is there a trash can that a raccoon can't open?
skunk | A skunk never has to hurry. | The whole street knows when a skunk was there.
possum, opossum | A possum faints when it all gets too much. | Fifty teeth, and scared of nearly everything.
mice, a mouse in, field mouse | A mouse fits through a hole the size of a dime. | Mice sing to each other, too high for people to hear.
rats, a rat, pet rat | Rats laugh when they're tickled. Too high to hear. | What does a rat find funny, I wonder?
fox, foxes | A fox walks as if it had been somewhere nice. | Foxes look like a dog with cat software. | Foxes scream at night, and people call the neighbors.
wolf, wolves | Wolves howl to find out where everybody is. Like a group chat. | How did that ever turn into a poodle?
coyote | Two coyotes can sound like twenty. | Coyotes have learned to look both ways in big cities.
deer, fawn, stag | Deer stop and stare, as if somebody had said their name. | They eat exactly the flowers that cost the most.
moose | A moose is bigger than anybody expects. | A moose can dive for its salad. Really.
bears, a bear, grizzly, black bear | Bears sleep through the worst months. Fair enough. | A bear needs a good scratch on a good tree, too.
polar bear | Under all that white fur, a polar bear's skin is black. | Polar bears and penguins never meet. Wrong ends of the world.
panda | A panda eats half the day and rests the other half. | Why does a panda sit like somebody's uncle? | Every panda looks as if it hadn't slept well.
red panda | A scared red panda stands up, and looks even cuter. | They had the name “panda” first.
koala | Koalas sleep about twenty hours a day. | A koala hugs trees because they're cool. Literally.
kangaroo | A kangaroo can't really walk backward. | Pockets solve so many problems. Kangaroos know.
platypus | A duck's bill, a beaver's tail, and eggs. Who signed off on that? | Under the right lamp, a platypus glows.
sloth | A sloth does one thing at a time, and slowly. | Sloths come down from the tree about once a week. Big day.
monkey, monkeys | Monkeys can't leave a thing alone. | Monkeys often open a banana from the other end.
gorilla, chimpanzee, chimp, orangutan | They look back, and you wonder who's visiting whom. | That's family, a few million years back.
lion | Lions nap for most of the day. King's hours. | A lion's roar carries for five miles.
tiger | A tiger has stripes on the skin, too, under the fur. | Tigers like to swim. Few cats would admit to that.
cheetah | A cheetah can't roar. It meows. | Sixty miles an hour, and then a long nap.
elephant | Elephants greet old friends with a lot of noise. | An elephant's trunk can pick up a single chip. | Baby elephants suck their trunk like a thumb.
giraffe | A giraffe's tongue is nearly black. | Giraffes sleep so little, you'd think they had a newborn. | What's the weather like up there?
zebra | No two zebras have the same stripes. | Black with white stripes, or white with black?
hippo, hippopotamus | Big, round, and faster than anybody hopes. | A hippo's yawn isn't a yawn. It's an opinion.
camel | There's no water in a camel's hump. It's a packed lunch. | Camels have lashes for sandstorms, in rows.
capybara | Everybody wants to sit next to a capybara. Even birds do. | A capybara has never been in a rush.
otter | Otters hold hands when they sleep, so they don't drift apart. | Some otters keep a favorite stone in a pocket of skin. | Otters treat work as a game, or the other way around.
beaver | Beavers can't stand the sound of running water. They have to fix it. | A beaver's teeth are orange. There's iron in them.
seals, a seal, sea lion, walrus | They lie there like somebody after Thanksgiving. | On land a sausage, in the water a rocket.
bats, a bat flew, fruit bat | Bats hang out. Literally. | Bats see with their ears, more or less.
on safari, a safari, safari trip | You get up at four to see a lion sleep. | Everybody talks in whispers, even in the bus.
shark, sharks | Sharks are older than trees. | How many teeth does one fish need? | Most sharks are smaller than people.
whale, whales | A blue whale's heart weighs about as much as a piano. | What are whales singing about? | A whale has to remember to breathe, even asleep.
dolphin | Dolphins have names for each other. They're whistles. | Dolphins sleep with half of the brain at a time.
octopus, octopuses | Three hearts, eight arms, no bones. | An octopus can open a jar from the inside. | An octopus thinks with its arms.
jellyfish | A jellyfish has no brain and has managed for ages. | It looks like a lamp that went for a swim.
crabs, a crab, hermit crab | Crabs walk sideways and arrive all the same. | Hermit crabs line up by size to swap shells. Truly.
lobster | Lobsters can be blue. It's rare, and they look great. | Lobsters never quite stop growing.
seahorse, sea horse | With seahorses, the dads have the babies. | A seahorse swims standing up.
crocodile, alligator, gator | An alligator can wait longer than anybody. | Around since the dinosaurs, and hardly an update.
dinosaur, dinosaurs, dino | Which one? | Dinosaurs never left. They're on the bird feeder. | Every dinosaur name sounds like a spell.
t rex, t-rex, trex, tyrannosaurus | Such a big head, and those little arms. | A T. rex couldn't clap. Nobody dared to mention it. | T. rex lived closer to our time than to the stegosaurus.
triceratops, stegosaurus, brontosaurus, brachiosaurus | A salad eater the size of a bus. | All those horns and plates, and it only wanted leaves.
velociraptor, raptor | About as big as a turkey, with feathers. Don't tell the movies. | It ran like a bird, because it nearly was one.
pterodactyl | The P is silent, like a pterodactyl in the bathroom. | Strictly speaking, not a dinosaur. It doesn't mind.
mammoth, woolly mammoth | Mammoths were still around when the pyramids were built. | That's one big sweater.
fossil | A fossil is a very, very old selfie. | A stone that used to have plans.
dragon, dragons | Do dragons ever burn their own tongue? | Dragons guard gold and never buy a thing. | In China dragons bring rain, in Europe they bring trouble.
unicorn | A unicorn is Scotland's national animal. Officially. | A unicorn is a horse with a good idea.
paws, paw | Some dogs' paws smell like corn chips. People swear it's nice. | Muddy paws sign the floor.
feather | A feather can lie on the sidewalk like a letter. | What bird is missing that, I wonder?
a chicken, hen, chicken coop, the chickens, our chickens, my chickens, pet chicken | Chickens always look as if they were in charge. | Hens sing a little song when there's an egg.
wild turkey, turkeys in | Wild turkeys sleep in trees. Few people expect that. | A turkey can't hide how it feels. Its head changes color.
rhino, rhinoceros | A rhino runs first and looks later. | A rhino's horn is made of the same stuff as fingernails.
starfish, sea star | A starfish can grow a new arm, if it needs one. | No brain, no blood, and such good posture.
rescue dog, shelter dog, stray cat, rescue cat, shelter cat, stray dog | They often choose the person, not the other way around. | How does one small animal fill up a whole house?
dog hair, cat hair, pet hair, shedding fur, sheds everywhere | Black clothes call it over. | How is there still any hair left on the animal?
zoomies | Where does all that speed suddenly come from? | Three laps around the table, and then nothing happened.
belly rub, belly rubs | With a dog, it's an invitation. With a cat, it's a trap. | Which leg starts to kick?
wagging, wags, wag | The tail tells it before the face does. | Is the dog wagging the tail, or the tail the dog?
meow, meowing, meows | Grown cats hardly meow at each other. They do it for people. | What could be so urgent at five in the morning?
hairball | Always on the rug, never on the tiles. | Why does it only happen at night?
dog bed, cat bed | The bed's for guests. The couch is for the dog. | Has any pet ever picked the expensive bed?
pet rock | Quiet, loyal, never needs feeding. | Does it know any tricks? “Stay” must be easy.
tarantula, scorpion, centipede, millipede | That's a lot of legs to keep in order. | Most of them are shyer than whoever meets them.
stingray, manta ray | A ray swims like somebody shaking out a tablecloth. | Is that a smile down there?
narwhal | The horn is a tooth that got carried away. | Who told it that unicorns live on land?
orca, killer whale | Orcas have family recipes, in a way: each group hunts differently. | Orcas stay with their grandmas. The grandmas lead.
clownfish, finding nemo | That fish has had a better career than most actors. | How do fish keep their colors so clean?
sea turtle | A sea turtle finds its way back to the beach where it hatched. | How does it remember, without a map?
manatee | A manatee is a floating potato with good manners. | Sailors took manatees for mermaids. How long had they been at sea?
meerkat | Somebody's always on lookout, with very good posture. | What are they all staring at?
wombat | Wombats leave little cubes behind. Science has looked into it. | How does a cube even happen?
lemur, anteater, armadillo, porcupine | Nature had a free afternoon. | Who came up with that design?
bobcat, lynx, cougar, mountain lion | A house cat, if it had kept growing. | Does it like boxes, too? Big cats do.
bison, a buffalo | A bison has the right of way, whatever the sign says. | Why do people think it wants a selfie?
reindeer, rudolph | A reindeer's eyes turn from gold to blue in winter. | Who does the parking on the roof?
vulture, stork, heron | It stands there as if it were waiting for a bus. | What's it waiting for?
dodo, saber tooth, sabertooth tiger | I'd like to have seen one. From far away. | What would it think of us all?
koi, koi fish, koi pond | Koi come when they know the footsteps. | Some koi get older than their owners.
bigfoot, sasquatch, loch ness, loch ness monster, yeti | It has the worst photographers in the world. | Who's hiding from whom?
mermaid | Where do mermaids keep their phones? | How does anybody sit on a rock for that long?
a bull, ox | Bulls don't care about red. It's the waving. | Does it know how big it is?
hatching, hatched, hatchling | It starts with one tiny crack. | How does it know that it's time?
whiskers, whisker | Whiskers tell a cat whether the rest will fit. | A whisker on the carpet is good luck, some say.
favorite animal, spirit animal, fav animal | Everybody has one, and hardly anybody knows why. | Would that animal pick people, too?
german shepherd | A German shepherd's ears don't miss a thing. | Who's guarding whom?
cicada | Some cicadas wait seventeen years, and then scream. | Seventeen years underground, and then what's the first thing to say?
leopard, jaguar, panther | Leopards take lunch up into a tree. | How does something that big walk so quietly?
hyena | Hyenas laugh, and it's not about a joke. | What's so funny out there?
gnat, gnats | Gnats hold their meetings at face height. | What do gnats see in one particular face?
`;
