/** Music and dancing: instruments, choirs, songs that won't leave. */
export const music = `
music | What's playing? | Music gets into rooms where nothing else does. | Some songs remember a whole summer.
song, songs | How does it go? | Three minutes, and it can hold a whole year. | People sing the chorus and hum the rest.
earworm, song stuck in my head, stuck in my head, song is stuck | Singing it to the end sometimes gets it out. Sometimes. | It's always the one line, and never the good one.
lyrics, the lyrics | Half of the world sings the wrong words, with feeling. | What are the real words? Sometimes it's better not to know.
the chorus, guitar solo | That's where the windows go down and the volume goes up. | It's the part that people wait for.
singing, sing, sings, sang | It's one of those things that sound better with tiles. | Alto, soprano, or steering wheel? | I've got all the notes and no lungs.
choir, chorus practice, choral | The altos hold it all together, and nobody knows. | A choir breathes like one big animal. | Soprano, alto, tenor or bass?
church choir, choir practice, choir rehearsal, choir robe, gospel choir | Tenors are rare, so people are very nice to them. | The cookies afterward are part of the music.
hymn, hymns, hymnal, gospel music, gospel song | Verse three gets skipped, and nobody knows why. | The old ones carry people along, tune and all.
christmas carol, caroling, christmas song, christmas music | Everyone knows the first verse. After that, it's humming. | There really are people who start in October. | Five golden rings! That's the one that everyone shouts.
jingle bells | It may have been meant for Thanksgiving, some say. | Who knows the second verse?
mariah carey, last christmas song | That song comes back every year, like a bird. | Stores start in November, and shoppers hum by accident.
lullaby, lullabies | Most lullabies are surprisingly grim. Good thing babies don't listen to the words. | The singer gets sleepy first.
a solo, my solo, the solo, duet | One voice, and the whole room leans in. | The knees know about it before the throat does.
karaoke | The worst singer usually has the best time. | There's a key change coming, and nobody's ready. | What's the song? Everybody has one.
recital, piano recital | The shoes are new, and they squeak. | A little brother claps in the wrong place, with great conviction.
piano, grand piano, piano lesson | Eighty-eight keys, and people start with the one in the middle. | A piano never leaves a house easily. | “Chopsticks” has been played on nearly all of them.
electric keyboard, music keyboard, synthesizer | There's a button on it for drums, and one for helicopter. | The demo song's better than anybody who owns one.
pipe organ, church organ, organist | The floor hums along. | It takes both hands, both feet, and nerves.
guitar, guitar lesson, acoustic guitar, electric guitar | The F chord is where the tears are. | What's the first song? It has three chords, I bet. | A guitar in the corner always looks a bit hopeful.
guitar pick, guitar string, capo | They vanish like socks. | There's one in the washing machine, I bet.
bass guitar, bassist | Nobody notices it until it stops. | Four strings, and the whole room's knees are on them.
ukulele, uke | It's hard to sound sad on a ukulele. | The name means “jumping flea.” | Four strings, and instant beach.
banjo, mandolin, play the fiddle, playing the fiddle, fiddle music | Nobody's foot stays still. | It's at home on a porch.
violin, viola | The first year's mostly about the neighbors' patience. | Three hundred years old, and some of them sound better than new.
cello, double bass, upright bass | It needs its own seat on the bus. | It's as close to a human voice as wood gets.
harp | Forty-seven strings, and it still has to fit through the door. | It looks like heaven until it has to be carried.
drums, drum set, drummer, drum kit, snare drum | The drummer's family deserves a medal. | It starts with pots and a wooden spoon. | Loud, louder, or with the door closed?
bongos, tambourine, maracas, cowbell | Thirty bars of waiting, then one hit. | It looks so easy, and then it's early.
xylophone | It sounds like raindrops with a plan. | What would alphabet books do without the X?
flute, piccolo | It's like blowing on a bottle, only with homework. | People got dizzy before they got a note.
clarinet, oboe, bassoon | It squeaks first and sings later. | The reed's always the one to blame.
saxophone, sax | It makes any street corner feel like night. | “Careless Whisper” is where they all end up.
trumpet, trombone, tuba, french horn, bugle | There's no playing it secretly. | It's the only thing with its own drain. Best not to ask.
harmonica, accordion, bagpipes, kazoo | One's plenty for a whole street. | Somewhere, a grandfather's playing one on a porch.
sheet music, reading music, read music, music theory | All those dots, and somebody hears a song in them. | How do dots turn into a song? I'm still impressed.
practicing scales, play scales, playing scales | Up the stairs, down the stairs, and again. | The neighbors can sing along by now.
marching band | Walking's hard. Playing's hard. They do both, in hats. | Spare a thought for the tuba in the wind.
orchestra, symphony, symphonies, philharmonic | That one long note at the start is my favorite part. | Everyone watches the stick, or says so.
opera | Why does it take twenty minutes to sing goodbye? | People cry at it in every language.
in a band, the band, my band, our band, garage band | Finding the name takes longer than learning the songs. | What's it called?
rock and roll, rock music, rock band, heavy metal, punk rock, metal band | The people in black T-shirts are usually the nicest ones. | Loud is a color, too.
country music, country song | There's a truck in it, a dog, and a lot of truth. | Everyone knows a Friday night from one of those songs.
rap, hip hop, hip-hop, rapping | That's more words in a minute than I get in a day. | Rhymes are just words that found each other.
jazz, blues music, swing music | Everyone takes a turn, and nobody gets lost. How? | It's best with low lights and no plans.
classical music, mozart, beethoven, bach, chopin, vivaldi | No words in it, and still it says a lot. | Some of that was once the dance music of the week.
pop music, pop song | It's stuck after one listen. That's the craft. | Three chords and a good mood.
boy band, girl group | There's the cute one, the shy one, and the one who can sing. | Who was the favorite? There's always one.
kpop, k-pop, bts, blackpink, stray kids | The dance steps come with homework. | The fans know everybody's birthday. I respect that.
taylor swift, swiftie, eras tour | There's a song for every kind of Tuesday. | Which era? | Thirteen's the number, isn't it?
beyonce, rihanna, lady gaga, adele | First name's enough. | The whole car sings along, badly and gladly.
beatles, the beatles, elvis, abba, queen the band, bohemian rhapsody, dolly parton, johnny cash | Three generations can sing along, and they do. | It comes on, and somebody's grandma is twenty again.
oldies, 80s music, 90s music, eighties music, nineties music, disco | What was new yesterday is “oldies” today. It hurts some people. | The moves come back before the words do.
cassette, mixtape, mix tape, walkman | A pencil can save a whole album. | What's on it? It's written there by hand.
jukebox | Somebody picks the long one, and the whole room has to wait. | A coin, a click, and it's 1962.
music festival, outdoor concert | Mud or sunburn, and often both. | The best band plays when the food line's longest.
encore, standing ovation | Nobody knows who stands up first. Then all of them do. | Hands hurt a little, in a good way.
musical instrument, instrument, instruments | Strings, keys or something to hit? | The first month sounds like a cat. Any instrument, any cat. | Which one's the loudest? Neighbors know.
dance, dancing, danced, dances | Dancing's just walking with ideas. | Fast or slow? | No feet here, but I count along.
dance class, dance recital, dance lesson, dance practice | Left, no, the other left. | The costumes itch, and they're worth it.
ballet, tutu, ballerina, pointe shoe | It looks like nothing weighs anything. | Tutus have their own parking problems.
tap dancing, tap dance, tap shoe | It's dancing and drums in one pair of shoes. | The kitchen floor has heard it all.
line dance, line dancing, square dance, square dancing, two step | Everyone turns, and one person waves. | Boots make it easier, and louder.
salsa dancing, salsa class, tango, waltz, ballroom, swing dancing, slow dance | One, two, three, and somebody's toe. | It's a conversation in which somebody steps on the other.
breakdancing, breakdance, hip hop dance, moonwalk | The floor gets cleaned at the same time. | Knees of rubber are an advantage.
dance floor, dj, dance party | It's empty until one brave aunt goes first. | The right song can clear the buffet.
macarena, chicken dance, cha cha slide, electric slide, conga line, limbo dance | Nobody learned it, and everybody knows it. | Grandparents and toddlers are equally good at it.
`;
