/** Games, toys and sports: everything that's played, won, lost, and played again. */
export const games = `
video game, videogame, gaming | “Just one more level” is a unit of time. | What's the goal in it? | Somebody composed that menu music with a lot of love.
playing games, play games, a game, games | What kind of game? | Some games take ten minutes and get talked about for years.
the game, big game, game day | The last five minutes take the longest. | It gets played again at dinner, with salt and pepper.
minecraft | It starts with one dirt hut. It always does. | Somebody built a whole working computer in there. Out of blocks. | What's being built?
minecraft creeper, the nether, ender dragon, enderman | Is there ever enough torches? No. | Never dig straight down, the old miners say.
roblox, robux | Which game in there? | Those little square people have seen it all.
fortnite | A hundred people jump off a flying bus. Normal day. | Those dances have left the game and gone to weddings.
among us | The one who says “Trust me” is the one. | Who was in the vents?
mario kart | Friendships end with a blue shell. | First place is the loneliest spot before the finish line. | Rainbow Road has no railings. Who approved that?
mario, luigi, super mario, yoshi | Has anybody ever seen that plumber fix a pipe? | That little jump sound is older than many parents.
zelda, breath of the wild, tears of the kingdom | Zelda's the princess. Link's the one with the sword. | The world can wait. There are pots to smash. | All that climbing, and then it rains.
pokemon, pikachu, pokemon go | There are more than a thousand of them now. Who keeps the list? | Fire, water or grass? It's the first big decision in life.
pokemon card, baseball card, trading card, holographic card | The shiny one gets its own little sleeve. | The trades get tougher than in any bank.
animal crossing | A raccoon sells the houses, and that's the normal part. | Who lives on the island?
stardew, stardew valley | One more day, and then it's two in the morning. | What's growing there?
the sims | They need a door, a toilet, and somebody who cares. | Does anybody ever finish the kitchen?
candy crush | Which level? After 1,000, people stop telling. | It's made for waiting rooms.
tetris | The long piece comes one second too late. | After an hour, even groceries start to rotate.
pac-man, pacman, pac man | The ghosts have names. One's called Clyde. | It's all about lunch, really.
sonic the hedgehog, sonic game, sonic movie | A hedgehog in sneakers, and nobody asks. | Real hedgehogs are a bit slower.
xbox, playstation, ps5, game console, ps4 | The second controller's the sticky one. | It always needs an update when there's exactly one hour. | What was the last game in it?
nintendo, nintendo switch, game boy, gameboy | Nintendo began with playing cards, in 1889. | Old game cartridges got blown on. It did nothing, and everybody did it.
controller, joystick, game controller | Who gets the good one? That's where the trouble starts. | People lean left with it, and that doesn't help either.
high score | Three letters, and they're up there for good. | High scores happen when nobody's watching.
boss fight, final boss, last level, boss level | Right before it there's a suspicious amount of treasure. | The music changes, and everybody sits up.
chess | The smallest piece can become a queen. | Chess is very quiet for such a big fight. | Horse or bishop? People have a favorite.
checkers | “King me!” is a great thing to say out loud. | One checker's missing, so a button plays along.
monopoly | Monopoly has ended more evenings than rain. | Who's the banker? That's the real question. | Who gets to be the dog?
scrabble | Seven letters, and six of them are vowels. | “Qi” is a word, and people never let it rest. | The dictionary comes out around nine.
uno | Draw four, and friendship takes a short break. | Can two draw-twos be stacked? Families have split over it.
candy land, chutes and ladders, snakes and ladders | It takes no skill, and still there are experts. | One bad turn, and it's back to the start.
battleship | B7? It's always right next to it. | The small one hides in a corner.
connect four, connect 4 | That clatter at the end is the best part. | It's the diagonal one that nobody saw.
jenga | Everybody stops breathing, then the table shakes. | The loose one's never where it looks.
catan, settlers of catan | Wheat for a sheep? Anybody? | Reading the rules takes as long as the first round.
dungeons and dragons, dungeons dragons, d d, dnd | Wizard, elf, or the one with the lockpicks? | They plan for an hour, and then somebody just opens the door.
playing clue, played clue, clue game, clue board game | It was in the library. It's so often the library. | Why does nobody ever call the police in that house?
charades | It's a movie! Two words! And then just wild flapping. | One person gets it at once, and can't say how.
pictionary | A potato with legs: it's a horse, obviously. | Underlining it harder has never helped.
trivia, trivia night, pub quiz | The answer comes to people right after the buzzer. | The team names are half of the fun. What's the best one?
would you rather, truth or dare, never have i ever | It starts with pizza toppings and gets deep by ten. | The questions say more than the answers.
20 questions, twenty questions | Is it bigger than a bread box? Who has a bread box? | It's an animal. It's gray. It's always the elephant.
bingo | One number missing, for ten whole minutes. | Bingo halls have more lucky trolls than fairy tales. | What's the prize? Sometimes it's a ham.
card game, playing cards with, play cards, played cards | Which game? Grandmas know ones that nobody else does. | Watch the one who looks innocent.
go fish, old maid, crazy eights, war card game | Small hands, big fan of cards, no secrets. | “Go fish!” is said with so much joy.
solitaire | Nobody's watching, and still people don't cheat. Mostly. | Red on black, black on red, one more try.
rummy, gin rummy, canasta, bridge club, pinochle, cribbage, euchre | It comes with a score pad that goes back years. | The talk's as important as the cards.
poker face | An eyebrow gives it away. | Toddlers with chocolate on their chin try it, too.
dominoes | A long row, one sneeze, and that's that. | Hours to set up, seconds to fall. Still worth it.
mahjong | The shuffling sounds like rain on a roof. | Four people, and nobody looks at the clock.
sudoku | It's always the last nine that proves the first one wrong. | How can one row take a whole train ride?
word search | The last word's the one that runs backward. | Diagonals are just mean.
crossword | Three letters, “Norwegian name”: it's Ole, or it's Leo. | One clue stays empty till somebody's aunt walks by. | Pencil or pen?
wordle | Five gray squares are a bad way to start the day. | What's the first word? People guard theirs like a recipe. | Two letters, four guesses, and pure nerves.
rubiks cube, rubik's cube | One side's easy. The other five have opinions. | Quintillions of ways to mix it up, and one to be done.
rock paper scissors, rock-paper-scissors | Beginners like to start with rock, they say. | It's how the front seat gets decided, fair and square.
tic tac toe, tic-tac-toe | Between two good players it's a draw, forever. | The middle square goes first.
playing tag, played tag, play tag, freeze tag | Who's it? | The tree is base. It has been since forever.
hopscotch, four square, foursquare | All it takes is some chalk. | Stepping on the line is discussed at length.
kickball, dodgeball | There are two kinds of people: throwers and hiders. | That rubber “boing” is the sound of recess.
red light green light, simon says, duck duck goose | Somebody always moves. | Getting picked is the best and the worst part.
pinball, pinball machine | One ball goes straight down the middle. It just does. | It's all bells, lights and hope.
claw machine | The claw has the grip of a sleepy baby. | The toy on top looks so loose.
foosball, air hockey | Spinning the handles is against the rules and part of the plan. | It's the loudest corner of any room.
pool table, billiards, playing pool, play pool, shoot pool | The lucky shots get explained as skill. | The white one wants to go in, too.
darts, dart board, dartboard | There are tiny holes all around the target. | Who hangs one on a nice wall? Optimists.
cornhole, playing horseshoes, play horseshoes, shuffleboard, bocce, croquet | It can be played with a sandwich in one hand. | Nobody keeps score, and everybody knows it.
mini golf, minigolf, putt putt, putt-putt | The windmill wins. | The ball goes in, and the ball's gone for good.
nerf gun, nerf | Those foam things turn up behind the couch for years. | Whoever knows the hallway best wins.
water gun, squirt gun, water fight | The garden hose ends all discussions. | Grandparents have surprisingly good aim.
hot wheels, matchbox car | They end up under bare feet. | The track goes over the couch and down the hall.
train set, model train | Around and around, and people can still watch for an hour. | The little town has a better mayor than most.
remote control car, rc car | It goes straight at ankles. | The batteries last exactly as long as the fun begins.
building blocks, wooden blocks, lincoln logs, magnatiles, magna-tiles | The tower's for building. The crash is for joy. | How high did it get before gravity noticed?
fidget spinner, fidget toy, fidget cube | Click, click, click. Somebody two seats away is counting. | Hands think better when they're busy, some people say.
slinky | It's stairs or nothing. | One tangle, and it's never the same again.
magic 8 ball, magic eight ball | “Ask again later” is an answer I could use myself. | What's the question? They're usually about love or lunch.
etch a sketch, etch-a-sketch | One shake, and everything's new. I'd like that button. | Stairs are easy. Circles are for masters.
water slide, waterslide, slip n slide, slip and slide | The stairs are the cold part. | People go down with a scream and up with a grin.
monkey bars, jungle gym | It's the best place to see the world upside down. | Who made the rule that the ground is lava?
merry-go-round, merry go round, carousel ride, on the carousel | Horse, pig or the bench that doesn't move? | Parents wave every time it comes around. Every time.
seesaw, teeter totter | It takes two, and one has to be polite about getting off. | Up there it's a long way to the ground.
bounce house, bouncy house, bouncy castle | There's a mountain of shoes in front of it. | It's a house that laughs back.
sports, a sport, team sport | Watching or playing? | Sports are mostly waiting, and then everything at once.
tryouts, try-outs, tryout | The gym never looks bigger than on that day. | What are they for?
won first place, got first place, got second place, won second place, second place, third place | A podium's just three boxes, and what a view. | Who gets the good spot in the photo?
referee, the ref, umpire | From row twelve, every call is easy. | It takes a whistle and thick skin.
a ball, my ball, soccer ball | Nobody can walk past a ball without kicking it. | They like roofs and neighbors' yards.
nascar, formula 1, formula one, f1 race | They change tires faster than people find their keys. | Round and round, and nobody looks away.
playdate, play date | Two kids, and every toy on the floor. | Why does nobody want to leave at five?
allowance | Spend it or save it? It's a weekly debate. | It feels heavier in coins.
soccer, soccer game, soccer practice | At six years old, the whole team follows the ball like bees. | The orange slices at halftime are part of the sport. | Soccer is ninety minutes of “almost.”
goalie, goalkeeper, penalty kick | A goalkeeper has the best view and the longest minutes. | One step to the left, and it goes right.
scored a goal, winning goal, score a goal | For a minute, it's all arms out and airplane noises. | It gets a little better each time it's told.
world cup | Which team? | Grown people learn new flags.
football, football game | Eleven minutes of play, three hours of snacks. | From the couch, every throw is easy. | The ball isn't even round. It was never going to be simple.
super bowl, superbowl | Some people watch it just for the ads. | Game, ads or snacks?
touchdown | Then come the dances. | Strangers hug over that.
halftime, half time, halftime show | The line for the bathroom starts right there. | Some people only come for that part.
tailgate, tailgating | The grill's in the parking lot, and so is half the town. | What's cooking? It matters more than the score.
fantasy football, fantasy league | Somebody's cousin wins with a team picked by colors. | It makes people shout at games they don't even care about.
baseball, baseball game, little league | It's the only game with a stretch break built in. | There's a kid in the outfield picking dandelions. | Baseball takes its time, like a good porch.
softball | It isn't soft. Ask any glove. | The dugout songs are the best part, say those who sing them.
t-ball, tee ball | They all run, and not always to first base. | The ball sits still and gets missed anyway.
home run, home runs, grand slam | There's that sound, and the whole stadium stands up. | It looks so easy from the cheap seats.
baseball glove, baseball mitt, catcher's mitt, catchers mitt | A good glove has been under a mattress. | It smells like leather and July.
basketball, basketball game, basketball practice | Those squeaky shoes are half of the sound. | The ball rolls around the rim and thinks it over.
free throw, three pointer, slam dunk | It's quiet for exactly one second. | People do it with socks and a laundry basket, too.
hockey, hockey game, hockey practice | Hockey players fly, stop, and smile with what's left. | The bag has a smell that needs its own room.
volleyball, beach volleyball | “Mine!” “Mine!” And it lands right in the middle. | How can such a light ball sting that much?
tennis, tennis ball, tennis lesson | Zero's called “love” in tennis. That's kind. | Half of it is picking up balls. | The fuzzy ball is every dog's favorite sport, too.
pickleball | Aunts turn out to be dangerously good at it. | Where does the pickle come in? Nobody agrees.
ping pong, ping-pong, table tennis | Where do all the little balls go? | Uncles turn out to be surprisingly good at it.
golf, golfing, golf course, golf ball, golf club | Golf is a long walk with a small ball and big feelings. | How many balls live in those trees? | What's said on the sixteenth hole stays there.
disc golf | Trees catch better than people. | It's golf with a lighter bag and more mud.
archery, bow and arrow | It looks so calm from a distance. | The walk to the arrows takes the longest.
swimming, swim, swam, swim lesson, swim practice, swim team | Pool, lake or sea? | The first second's the coldest. | I'd short out, but it looks wonderful.
diving board, cannonball, belly flop, high dive | It's twice as high from above. | There's a line behind, so there's no way back.
goggles | They leave rings like a surprised owl's. | They fog up exactly when there's something to see.
snorkel, snorkeling | It sounds like a very polite walrus. | The fish come to stare first.
pool noodle | It's a sword, a horse and a telephone. | Whoever invented it was having a good day.
surfing, surfboard, paddle boarding | Most of surfing is waiting for the right bump. | The sea decides who's standing.
skiing, ski trip, ski, snowboarding, snowboard, ski lift, skis | The boots are the hardest part. | Tiny children shoot past like little peas. | Hot chocolate tastes like a medal there.
figure skating, hockey skates, ice skate, roller skate, rollerblade, rollerblading, skates | The first lap's mostly wall. | Going's easy. Stopping's a subject of its own.
gymnastics, gymnast, cartwheel, handstand, somersault, backflip | The world's upside down, and for some people it's better that way. | What goes through people's heads when they're upside down? | The ceiling and the floor trade places for a second.
balance beam | It's four inches wide. Some books are wider. | Everyone on the floor leans along.
the splits, do the splits | Just watching, people make that face. | An inch a month is good speed.
cheerleading, cheer practice, pom pom, cheerleader | It's the loudest sport with the biggest bows. | Someone's on top of two people, and smiling.
karate, taekwondo, judo, martial arts, jiu jitsu, kung fu | There's a lot of bowing for so much kicking. | What color's the belt? | The pajamas make a great snapping sound.
yoga, yoga mat, yoga class | It gets very quiet, and then a stomach speaks. | Cow, cat, dog, cobra: it's a small zoo. | Lying down at the end is the popular part.
pilates, zumba, aerobics, spin class, workout class | Everyone turns left, and one person turns right. | “Just eight more” is never eight.
gym, my gym, at the gym, to the gym | In January there's a line, and in March there isn't. | Every gym has one song that never ends.
treadmill | It goes nowhere, and still people arrive somewhere. | It's also an excellent coat rack.
push-up, pushup, push up, pull-up, pull up bar, sit-up, situp, planking | One minute is the longest unit of time there. | The floor is nearer than it looks.
jogging, went for a run, go for a run, morning run | The first mile's full of reasons to turn around. | Dogs think it's for them.
marathon | The last bit of it was added for a royal view, they say. | There are people in banana costumes, and they're fast. | Twenty-six miles, and then stairs.
ran a 5k, run a 5k, running a 5k, 5k race, 5k run, ran a 10k, half marathon, turkey trot | The shirt gets worn for years. | The banana at the finish line tastes like gold.
track meet, relay race, long jump, high jump, hurdles, cross country | So much training for so few seconds. | The whistle, the sand, the sunburn: it's all there.
wrestling team, wrestling practice, boxing class, lacrosse, rugby, water polo | The laundry has a hard time of it. | The mouthguard's always at home.
rock climbing, climbing wall, climbing gym, bouldering | How does anybody trust a hold that small? | From below, it's obvious where the foot should go.
olympics, the olympics | For two weeks, the whole couch knows about curling. | Which sport's the best one to watch?
playoffs, play offs, world series, stanley cup, nba finals, march madness, championship, tournament | Who's washing the lucky socks? Nobody, I hope. | The neighbors know the score, through the wall.
jersey, team shirt, football jersey, soccer jersey | The number matters. What is it? | It's from three players ago, and it still counts.
bleachers, ballpark, nosebleed seats | The hot dogs cost a fortune and taste like summer. | The tall person sits right in front. It's a law.
team mascot, school mascot | I have a soft spot for mascots. Professional sympathy. | There's somebody very warm in that suit.
`;
