/** Movies, shows, and the heroes on lunch boxes. */
export const shows = `
movie, movies | What kind of movie? | “Who's that again?” It gets asked in every movie. | The best seat's the one next to the popcorn.
scary movie, horror movie, horror film | “Don't go down there!” And down they go. | Turn off the sound, and it's mostly people opening doors. | Afterward, every coat on a hook looks like somebody.
romcom, rom com, rom-com, romantic comedy, romantic movie | Will there be a run to the airport? There will. | They hate each other for exactly forty minutes.
action movie, spy movie, james bond | How do they always find parking? | The good ones walk away from it and don't turn around.
hallmark movie, christmas movie, holiday movie | Someone from the big city's about to meet a Christmas tree farmer. | The snow's fake, and the cocoa mugs are empty. It works anyway.
documentary, documentaries | About what? | A calm voice can make anything interesting, even moss.
cartoon | In cartoons, nobody falls until they look down. | Which cartoon?
anime | The food in anime looks better than real food, people say. | One punch can take three episodes. | Subtitles or dubbed? Careful, that's a serious question.
animated movie, pixar, disney movie | Grown-ups say they're only there because of the kids. | Somebody drew every single hair.
a musical, the musical, broadway, broadway show | How do they all know the steps? | The songs come home with people and stay for weeks.
the theater, saw a play, see a play, community theater, stage play | That moment when the lights go down is hard to beat. | Who's unwrapping that cough drop, and why so slowly?
improv, stand up comedy, stand-up comedy, comedy show, comedian | Never sit in the first row, unless it's for fame. | A good joke takes years to sound like an accident.
the circus, a circus, cirque du soleil | Everything in a circus is somebody's normal Tuesday. | How many fit into that little car?
puppet, puppet show, muppets, sock puppet, marionette | A sock with two buttons, and people tell it everything. | Nobody looks at the hand. That's the magic.
tv show, a show, new series, tv series, favorite show | Is it the funny kind, or the kind with a detective? | One more episode is never one.
sitcom, seinfeld, golden girls, the simpsons | They have such big apartments and never any work. | Does nobody in there lock the door?
new episode, next episode, one more episode, episodes, an episode of | It stops right when a door opens. | “Are you still watching?” What a rude question.
season finale, last episode, cliffhanger, series finale | And then it goes black. Of all moments! | The whole couch says “No!” at once.
binge watching, binge-watching, binged, binge watched, binge watch | The sun went down somewhere around episode five. | The remote knows when to stay quiet.
spoiler, spoilers | Who told? | I won't say a word.
movie trailer, the trailer | The three funniest jokes are already in there. | It shows everything but the ending, and sometimes that, too.
sequel, prequel | The first one's better, except when it isn't. | How many are there by now?
subtitles | Some people turn them on for movies in their own language. | “Ominous music.” Thank you, subtitles.
end credits, the credits, post credits scene, post-credits | All those names, and one of them made the sandwiches. | Half of the room stays seated, just in case.
soap opera, telenovela | Who has an evil twin this time? | After ten years away, it takes five minutes to catch up.
k-drama, kdrama, korean drama | It takes eight episodes until they hold hands. Worth it. | There's a scene in the rain with one umbrella.
reality show, reality tv, the bachelor, love island | Nobody's there to make friends, they say, and then they cry. | So many roses, so few gardeners.
chef show, top chef, hell's kitchen | Who does all those dishes? | From the couch, it all needs more salt.
game show, jeopardy, wheel of fortune, price is right, family feud | From the couch, it's all so easy. | Grandparents shout the answer before the question's over.
american idol, the voice show, dancing with the stars, america's got talent | There's a mom crying backstage. | Every living room has a fourth judge.
true crime, crime show, murder mystery, detective show, whodunit | Is it the grumpy neighbor? That would be too easy. | People listen to it while they fold laundry. Humans are interesting.
home renovation show, hgtv, house hunters | They'll take out that wall. They always take out that wall. | Is it going to be house number two? It is.
nature show, nature documentary, planet earth documentary | Run, little iguana. | Somebody sat in a bush for six weeks for that shot.
popcorn movie, movie marathon, double feature | By the third one, the couch has a shape. | Snacks need a plan for that.
superhero, super hero, superheroes | Why do so many of them work for a newspaper? | Cape or no cape? It's a safety question. | What would the power be?
superpower, super power | Flying or being invisible? People split right down the middle. | Finding a parking spot every time would be a good one.
red cape, capes | A towel works just as well. | It adds ten miles an hour, easily.
villain, evil villain | Why do they explain the whole plan first? | Villains have the better songs.
batman | Batman's whole power is homework, really. And money. | Does a bat signal work on cloudless nights?
superman, clark kent | It's only a pair of glasses. How did nobody notice? | Superman has nowhere to change since phone booths went away.
spiderman, spider-man, spider man | Saves the city, and there's still homework. | How does that suit get washed?
wonder woman, supergirl | How does the hair stay perfect through all that? | Saves the day, and still gets asked about the outfit.
hulk | That's a lot of ruined shirts. | How do the pants always hold?
iron man, captain america, thor, avengers, marvel, black panther | Stay seated. There's one more scene. | Who cleans up the city afterward?
ninja turtles, ninja turtle, tmnt | They're named after painters and live on pizza. That's balance. | Purple, blue, red or orange? Everyone has a turtle.
transformers, optimus prime, power rangers, power ranger | Parking must be so easy for them. | Why don't they start with the big robot?
paw patrol | Who put six puppies in charge of a town? | The theme song moves in and pays no rent.
peppa pig, peppa | It ends with a muddy puddle, as all things should. | Whole families in Ohio have said “tomahto” because of that pig.
bluey | Grown-ups say it's for the kids, and then they cry. | Those dogs play better than most people.
cocomelon, baby shark | Doo doo doo. And there goes the rest of the day. | It takes one second to start and a week to stop.
sesame street, elmo, big bird, cookie monster | Nobody ever quite moves away from there. | Most of the cookie lands next to the monster.
spongebob | Who lives in a pineapple under the sea? There, now it's stuck. | That much joy about a job. What's the secret?
scooby doo, scooby-doo | It was the man with the amusement park. It always is. | They'd do anything for a snack. That's relatable, I hear.
mickey mouse, minnie mouse, donald duck | How does a mouse end up with a duck for a friend? | White gloves, all these years, and never a stain.
winnie the pooh, winnie-the-pooh, eeyore, piglet and pooh, tigger | A small bear with a plan: honey. | Eeyore always gets invited anyway. I like that.
bugs bunny, looney tunes, tom and jerry, road runner | It's the one with the plan who gets flattened. | Anvils fall from the sky there, and it's just a Tuesday.
snoopy, charlie brown, peanuts gang | The ball gets pulled away every time, and every time there's hope. | That little doghouse must be huge inside.
garfield | Who hates Mondays without having a job? | That cat made lasagna famous with children.
hello kitty, my little pony, care bears, care bear | Hello Kitty is as tall as five apples. It's official. | So much pink can't be an accident.
minions, minion | Nobody knows what they say, and everybody understands. | Banana.
shrek | All that ogre wanted was peace and quiet. | Donkey never stopped talking, and it worked out.
elsa, olaf, frozen movie, watching frozen, watched frozen | Whole families have asked that song to let them go. | A snowman who loves summer. Bless that carrot.
moana, encanto, little mermaid | The songs are known in every back seat. | Who can sing only one line of it?
lion king, simba | Everyone has held up a cat to that song. | It's Hamlet with better singing.
toy story, buzz lightyear | Since then, nobody dares to throw out a toy. | They all freeze when somebody comes in. I'd love to try that.
nemo movie, finding dory | “Mine! Mine! Mine!” Seagulls never lived it down. | That's a very long swim for such small fish.
harry potter, hogwarts, hermione, gryffindor, slytherin, hufflepuff, ravenclaw | Which house? People answer faster than with their zip code. | Mail by owl. And people complain about the post office. | The staircases move, and nobody's ever on time.
star wars, darth vader, yoda, lightsaber, light saber, baby yoda | Backward, Yoda talks, and wise, it sounds. | Nobody swings a stick without making the sound.
chewbacca, r2d2, r2-d2 | No one understands a word, and everyone gets the joke. | They steal the scene without saying a thing.
star trek, spock | They have beams, warp drive, and no seat belts. | The ones in red shirts should've called in sick.
lord of the rings, hobbit, gandalf, frodo | What about second breakfast? | It's a very long walk with jewelry.
godzilla, king kong | That's one city that never gets its deposit back. | He's just big, and nobody asked him what he wanted.
jurassic park, jurassic world | They had one job: fences. | And then they built another park.
the grinch, grinch | It gets watched every year, and people say the lines along. | That heart grows three sizes, every year again.
polar express, elf movie | It gets watched in pajamas. That's practically a rule. | Who falls asleep before the end? There's one on every couch.
titanic movie, watched titanic, watching titanic | There was room on that door. People still argue. | Three hours, and everybody knows how it ends.
wizard of oz, dorothy and toto, mary poppins, sound of music | Grandparents know every word of it, and so does the dog. | It all looks so bright, after all these years.
hunger games, twilight movie, twilight books, percy jackson | Which team? Readers have a team. | The book's better, somebody's about to say.
game of thrones, house of the dragon, bridgerton, downton abbey | So many names, and all of them have titles. | Those people have wonderful curtains and terrible secrets.
stranger things | It takes bikes, walkie-talkies and very calm parents. | What's the theory? People have charts.
doctor who, tardis | It's bigger on the inside. Like any good closet. | Which doctor? Everyone has one.
wicked movie, wicked the musical, saw wicked, watched wicked, hamilton, phantom of the opera, les mis | Somebody's singing it in a shower right now. | The second act needs tissues.
movie star, actor, actress, celebrity, celebrities, famous person | They're shorter than people expect, I hear. | Somewhere they're looking for their keys, too.
red carpet, the oscars, oscars, grammys, award show | The speeches get music before they get to the point. | On the couch, fashion critics appear.
harry styles, justin bieber, olivia rodrigo, billie eilish | Half of the bedroom walls in the world know that face. | Which song's the one?
`;
