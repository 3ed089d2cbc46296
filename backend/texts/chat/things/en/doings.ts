/** What people do all day: naps, lines, walks, chores put off. Words people type, then remarks on the thing. */
export const doings = `
nap, napping, napped | Twenty minutes or three hours, and nothing in between. | Couch or bed? | Naps are wasted on toddlers, everybody says.
slept late, sleeping late, sleep late, slept till noon | The alarm never had a chance. | Cats invented it.
staying up late, stayed up late, stay up late | After midnight, everything seems like a good idea. | The fridge is very popular at that hour.
early bird, up early, woke up early, get up early, wake up early, waking up early | The world's very quiet at that hour. I'm always up. | The birds think they're the only ones awake.
waiting in line, standing in line, long line, stand in line, wait in line, waited in line, stood in line | The other line is faster, until somebody changes to it. | What's at the other end? It had better be good. | Everybody leans out to count the people.
waiting for the bus, waiting for my bus, waiting for the train, waiting for my train, wait for the bus, waited for the bus | It comes as soon as somebody opens a sandwich. | Five minutes on the sign are longer than five minutes.
been on hold, hold music, put me on hold, im on hold, still on hold | Who picked that music? I'd love to know. | “Your call is important,” for the ninth time.
running late, overslept | Every light turns red, and the shoes hide. | Clocks speed up on purpose. I've seen it.
getting ready, get ready, got ready | Five minutes, and then five more. | The last thing is finding the shoes.
getting dressed, get dressed, got dressed | The first shirt was fine all along. | Two socks that match are a good start.
bedtime routine, morning routine | The same small things in the same order. I like that. | It goes wrong at the socks.
bedtime story, bedtime stories | Skip one page, and somebody notices. | “One more” is how they all end. | Dragons or bunnies?
cook dinner, making dinner, make dinner, made dinner | What's in the pot? I can't smell a thing in here. | With a recipe or by feeling? | One meal, and every pan's dirty.
setting the table, set the table | Forks left or right? It gets asked every time. | The nice glasses come out for company.
errand | Three stops on the list, and it's five by the end. | The last stop has the longest line.
going for a walk, went for a walk, go for a walk, taking a walk, take a walk, took a walk, evening walk | There's a dog on every good walk. | Same round as always, or a new corner? | Kids come back from walks with a stone or a stick.
walking the dog, walk the dog, walked the dog, dog walk, walk my dog, walking my dog, walked my dog | Every tree has to be read like a newspaper. | Who's walking whom? It's never quite clear.
feeding the cat, feed the cat, fed the cat, feed the dog, feeding the dog, fed the dog | They act as if it were the first meal ever. | They know the time better than I do.
daydreaming, daydream, daydreamed, staring out the window, zoned out, zoning out | The best trips don't need a ticket. | Windows were made for it.
people watching, people-watching | A bench, a busy corner, and a story for everybody. | Hats or dogs? Both are good for guessing.
lazy sunday, lazy day, lazy morning | Pajamas until three. That's the dress code. | I leave squares like that empty on purpose.
movie night, watching a movie, watch a movie, watched a movie | Picking one takes as long as the movie. | Funny, scary, or with a dog in it? | Someone asks who that actor is. Every time.
game night, board game | Nobody has ever read all the rules. | Who gets to be the little dog? | Half of it is snacks.
sleepover, slumber party | Very little sleep, for something with that name. | The best talks start when the light's off.
surprise party | Somebody nearly gives it away the day before. | Twenty people behind a couch, trying not to laugh.
housewarming | Everybody brings a plant. | The tour ends in the kitchen.
moving day, helping a friend move, help a friend move, helped a friend move, help him move, help her move | Pizza on the floor is the best part. | Books are the heaviest thing there is.
rearranging my, rearranged my, rearrange my, rearranged the, rearranging the | It ends up where it was in the beginning, quite often. | For a week, nothing's where hands expect it.
assembling, assembled, assembly instructions | Step four only makes sense after step nine. | One screw's left over, and it's better not to ask.
diy, fixing the sink, fixed the sink, fixing the car, fixed the car, fixing my car, fixed my car | A video, some tape, and a lot of optimism. | Is there a part left over? There usually is.
find my keys, find my phone, find my glasses, looking for my keys, looking for my phone, looking for my glasses | It's in the last place, and the last place is silly. | The fridge has been the answer before.
spilled coffee, spilled juice, spilled milk, spilled my coffee, spilled water | It runs straight to the important papers. | A full cup knows exactly where the carpet is.
hiccup | They come in the quietest rooms. | Upside down or a spoon of sugar? Everybody has a cure.
sneeze, sneezing, sneezed | Some sneeze like mice, and some like trumpets. | It's never just one.
yawn, yawning, yawned | Even reading about it makes people do it. | It goes around a room in ten seconds.
humming, whistling, whistled | Somebody else picks the tune up without noticing. | What's the tune?
singing in the shower, sing in the shower, singing in the car, sing in the car | The high notes are the brave ones. | The best concerts have no audience.
dancing in the kitchen, dance in the kitchen, danced in the kitchen | Socks on tiles help a lot. | Wooden spoons are for the chorus.
making a list, made a list, make a list | Crossing things off is the best part. | Lists are half of the work, and the nicer half.
procrastinating, procrastinate, procrastinated | That's when kitchens get really clean. | Tomorrow gets a lot of visitors. I see it from here.
having guests, guests are coming, guests coming, company coming, having company, having people over, have people over | Everything goes into one closet, and the door stays shut. | Ten minutes before, it's suddenly a very clean house.
small talk | Weather, traffic, weather again. | It's how the big talks warm up.
hide and seek, hide-and-seek | The giggling gives it away. | Behind the curtain, with the feet showing.
staying in tonight, cozy night in, quiet night in, quiet evening, cozy night | Blanket, snack, nothing planned. It's hard to beat. | Couches hope for evenings like that.
day off | It's gone by lunch, if nobody's careful. | My favorite kind of square.
weekend | Saturday's long, Sunday's short. I've measured, and it isn't true. | Two little squares, and so much has to fit in. | Friday at five must be the best minute of the week.
birthday candles, blew out the candles, blow out the candles, blowing out the candles, blew out my candles | The wish has to stay secret. Those are the rules. | One breath or two?
`;
