/** Books and stories: what stands on the shelf, and the monsters, knights and pirates inside. */
export const stories = `
a book, my book, books, this book, the book, new book, good book | What's it about? | A good book makes people miss their stop. | Some books have coffee on exactly one page.
reading a book, read a book, reading books, love reading, like reading, love to read | “Just to the end of the chapter.” Oh, sure. | Couch, bed or bathtub? | It looks like sitting still, and somebody's on a ship.
novel | Page fifty is where it decides itself. | A novel's a lot of strangers, and in the end they're missed.
writing a novel, writing a book, write a book, wrote a book, writing a story, write a story, wrote a story | What's the first sentence? | The characters stop doing as they're told around chapter three. | Somebody in it should have a dog.
first draft, rough draft, writer's block, writers block | The first page is the whitest thing there is. | Cleaning the kitchen is a known part of writing.
mystery novel, mystery book, murder mysteries, agatha christie, sherlock holmes | Never accept an invitation to a manor house. | Was it the butler? It's never the butler.
romance novel, romance book, romantasy | Why's there only one bed at the inn? | The people on those covers have never owned a shirt that closes.
fantasy book, fantasy novel, sci fi, sci-fi, science fiction | It needs a map in the front. | The names have more apostrophes than vowels.
comic book, comics, a comic, graphic novel | Pow! It's the only kind of book with sound. | The best ones are read under a blanket.
cosplay, comic con, comic-con | Somewhere in line, a wizard's eating a hot dog. | Who's the costume?
manga | It starts at the back, which surprises people once. | Volume one is never alone for long.
picture book, pop-up book, popup book, board book | Skip one page, and a three-year-old will notice. | Somebody has chewed on the corner. It was a good story.
encyclopedia, encyclopedias | Looking up one thing leads to otters. It's a law. | Whole shelves of it, and the fun was in getting lost.
chapter book, magic tree house, dog man, captain underpants, wimpy kid, diary of a wimpy kid | It's the kind that gets finished under the covers. | The next one's out at the library. Naturally.
dr seuss, dr. seuss, cat in the hat, green eggs and ham | One of those books gets by on fifty different words. | Try reading it fast. Tongues don't like it.
very hungry caterpillar, goodnight moon, where the wild things are | People can say it by heart, half asleep. | So few pages, and everybody remembers them.
charlotte's web, charlottes web, narnia, little women, anne of green gables | There's one chapter that needs a tissue. | It's one of those books that get handed down.
shakespeare, hamlet, romeo and juliet, macbeth | A text message would have saved half of them. | He made up words that people still use at breakfast.
great gatsby, moby dick, to kill a mockingbird, catcher in the rye | More people have had it assigned than have finished it. | It's different at forty than at sixteen, people say.
jane austen, pride and prejudice, jane eyre, wuthering heights | So much walking, so many letters, and then one look. | Everybody's very polite, and it's scandalous.
stephen king, goosebumps book | Best by daylight. | Maine must be a very strange place.
nancy drew, hardy boys | There's a secret passage. There has to be. | The flashlight's always packed.
bookmark | A receipt, a leaf, a sock: people have used them all. | It knows where people fell asleep.
book club | Some read the book, and everybody has a snack. | The one who hated it makes the evening.
used book, old book | Old books smell a little like vanilla, people say. | There's a stranger's name on the first page.
paperback, hardcover | Bending the spine: yes or no? It's a deep question. | It fits into a coat pocket, if the coat's willing.
last page, last chapter, plot twist, happy ending | Some people read the end first. They walk among us. | How did it end? No, wait, don't say.
poem, poems, poetry | A poem's mostly the words that were left out. | Does it rhyme? | Poems are small, and they stay for years.
haiku, limerick | Seventeen syllables, and most of them are a frog. | It's over before the tea's cold.
diary, diaries, journaling, my journal | The first pages are the neatest. | Those little locks never stopped a single brother. | Paper's a very good listener.
magazine | Why is it the year before last in every waiting room? | Somebody has already done the quiz in pen.
a story, the story, stories, funny story, good story | How does it start? | The best ones begin with “You won't believe this.” | Every family has one story that gets longer each year.
ghost story, ghost stories, scary story, scary stories | It happened to a cousin's friend. It never happens to the cousin. | Who gets to hold the flashlight?
fan fiction, fanfiction, fanfic, fanfics | Some endings just need fixing. | Is there a version with a coffee shop? There must be.
fairy tale, fairytale, once upon a time | Three wishes, and the first one's wasted. | Why's it always the youngest who gets it right?
cinderella, glass slipper | A whole kingdom, and only one person with that shoe size? | Midnight's a very strict deadline.
snow white, seven dwarfs, sleeping beauty, rapunzel | The prince arrives near the end and gets the poster. | Apples, hair, spinning wheels: everything's risky in there.
little red riding hood, red riding hood, big bad wolf | Those are some big eyes for a grandma. | That wolf has the worst press in the forest.
three little pigs, goldilocks, three bears, hansel and gretel | It all comes down to real estate. | Everyone in there needs a better door.
humpty dumpty | The rhyme never says it was an egg. | Why send horses to fix an egg?
nursery rhyme, jack and jill, itsy bitsy spider, twinkle twinkle | They stay in people's heads for eighty years, rent-free. | Who made up those tunes? It's mostly a mystery.
peter pan, tinker bell, tinkerbell, neverland, captain hook | The crocodile swallowed a clock. I feel for the clock. | Second star to the right isn't much of an address.
alice in wonderland, mad hatter, cheshire cat, white rabbit | What's the rabbit late for? It's never said. | There's plenty of tea in it, and no manners.
jack and the beanstalk, beanstalk | A cow for some beans sounds bad, at first. | There's a lesson in it, but the adventure's better.
robin hood | Green tights in a green forest: it's good thinking. | Splitting an arrow with an arrow: who walks over to check?
king arthur, merlin, excalibur | A round table solves the question of who sits where. | Who leaves a good sword in a stone?
monsters, drew a monster, draw a monster, scary monster, cute monster, friendly monster | How many eyes? | The fluffy ones are never as scary as they hope. | Most monsters just need a better publicist.
monster truck | Those wheels are taller than grandmas. | It parks on other cars. That solves a lot.
monster under the bed, monsters under the bed, boogeyman, under my bed monster | It's mostly dust and one lost sock down there. | Blankets stop all monsters. Even the monsters know that.
ghost, ghosts, is haunted, its haunted, it's haunted, poltergeist | Why do ghosts never haunt a nice, bright kitchen? | All that floating, and they still use the stairs. | They must get tired of “boo.”
vampire, dracula | Garlic bread must be a nightmare for them. | How do vampires do their hair without a mirror?
werewolf, werewolves | Once a month, and it's right there in my calendar. | The shirts! Does anybody ever think of the shirts?
zombie | They're so slow. How do they ever catch anybody? | Always groaning, never a morning person.
frankenstein | Strictly speaking, that's the doctor's name. | He was put together from parts and only wanted company.
mummies, a mummy, egyptian mummy | That's a lot of toilet paper, thinks every child. | Three thousand years of lying down. What a nap.
skeleton, skeletons | Everybody has one, and still people jump. | It rattles, and it means well.
witch, witches, witch hat | How does that hat stay on in the air? | A cat, a kettle and a broom: it's a tidy household.
magic potion, potion, cauldron | It bubbles, so it must be ready. | Why does the recipe never call for chocolate?
wizard, wizards, sorcerer | The beard seems to be part of the job. | They show up late and say it was on purpose.
pegasus, phoenix bird, griffin | Parking's no problem, with wings. | What does one feed it?
fairy, fairies, pixie dust | Fairies are very small and have very firm opinions. | Glitter has to come from somewhere.
tooth fairy | What does she do with all those teeth? | She works nights, and never once wakes anybody. | The price has gone up since grandma's time.
bridge troll, ogre, goblin | Living under a bridge isn't so bad, if it doesn't rain. | What's with all the riddles? They must be lonely.
friendly giant, cyclops, bfg | The doors! Just think of the doors. | Being that big must be hard on chairs.
leprechaun, pot of gold | The rainbow moves whenever somebody gets close. | It's all buckles and bad temper.
greek myth, greek mythology, zeus, medusa, hercules, poseidon, athena | The gods behave like a very big family at Thanksgiving. | Which one? They all start with somebody not listening.
norse mythology, loki, odin, vikings, viking | They most likely had no horns on their helmets. Sorry, opera. | It all sounds like thunder and furniture.
genie, magic lamp, three wishes | Wishing for more wishes is never allowed. Who checks? | Always read the small print on a lamp.
magic carpet, flying carpet | No seat belts, but what a view. | How does one vacuum a thing like that?
magic trick, card trick, magic show, pull a rabbit | Everyone watches the wrong hand. | “Pick a card.” It's never just a card. | Some people want to know how. Some really don't.
magician, houdini | There's always a coin behind somebody's ear. | Where does the rabbit live the rest of the week?
invisibility, invisibility cloak, turn invisible | The first thing people would do is steal a cookie. | How would one find the cloak again?
time machine, time travel, time traveler | Forward or back? | I live in a calendar, so I'd mainly get dizzy. | Nobody ever goes back to a Tuesday in 1987.
teleport, teleportation, jetpack, jet pack, hoverboard, flying car | We were promised those by now. | It would end so many arguments about leaving on time.
parallel universe, alternate universe, multiverse, simulation theory | Somewhere in there, all the socks have partners. | There must be one in which Mondays are popular.
secret agent, a spy, spies, spy kit, detective | The good ones look like somebody's accountant. | Does anybody trust a person with sunglasses indoors?
secret code, secret handshake, morse code, pig latin, invisible ink | It only works if two people know it. That's the fun. | Little brothers crack it within a week.
secret club, clubhouse, no boys allowed, no girls allowed, secret base | What's the password? “Cheese,” probably. | The rules take longer than the meetings.
pirate, pirates, pirate ship | “Arr” comes from an old movie, mostly. | Where do pirates keep the parrot's food? | Real pirates voted on things. Even on the captain.
buried treasure, treasure hunt, scavenger hunt, found treasure | X marks the spot, and there's a root right on it. | What was the first clue?
ninja, ninjas, samurai | If nobody noticed, it went well. | They make no noise, and every child who plays one does.
knight, knights, suit of armor, shining armor | It took a helper to get dressed. | What did a knight do about an itch?
sword, swords, wooden sword, toy sword | Any good stick will do. | The best ones have a name. What would it be?
a king, the king, kings | Gold's heavy. No wonder kings look so serious. | Every king had somebody to taste the soup first.
a queen, the queen | In chess, the queen does most of the work. | There's a special wave for it, small and from the wrist.
prince, princes, princess, princesses | The job's mostly waving. | Tower or no tower? | The good ones climb out by themselves these days.
gold crown, flower crown, wear a crown, wearing a crown | The paper kind fits best. | It makes people sit up straighter.
royal family, the royals | They wave as if they were changing a light bulb. | All those hats!
court jester, jester | The jester was the only one allowed to tell the truth. | Bells on the hat make it hard to sneak off.
cowboy, cowboys, cowgirl, wild west, western movie | They ride off just when it gets cozy. | Why is it always noon there?
gladiator, roman empire, ancient rome | Some people think of it once a day, it turns out. | All roads, good plumbing, and then it got complicated.
caveman, cavemen, cave painting, stone age | They painted horses, and the horses still look good. | No calendar! How did they manage?
mad scientist, evil genius, shrink ray | The hair comes with the job. | Who puts a big red button where anybody can reach it?
imaginary friend | They never mind waiting. | There has to be a plate for them, too. | What's the name? They have great names.
fortune teller, fortune-teller | Is it the scarf that does it, or the lamp? | “I see a journey.” There's usually a journey.
clowns, clown nose, clown shoe, circus clown, scary clown, clown car | How do they get up stairs in those shoes? | They divide any room in half.
guinness world record, world record | What's the record? There's one for spoons on a face. | Longest, fastest, smallest: there's a person for everything.
fun fact, random fact, useless fact | Octopuses have three hearts. I save up facts like that. | People keep one ready for elevators.
`;
