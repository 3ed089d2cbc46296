/** Rooms, furniture and bedding. Words people type, then remarks on the thing. */
export const rooms = `
bed | Beds get most comfortable right when it's time to get up. | Left side or right side? People take that seriously. | I've never been in a bed. It sounds like a great invention.
make my bed, made my bed, making my bed, make the bed, made the bed, making the bed | A made bed lasts about sixteen hours. | One made bed, and the whole room looks tidier.
bunk bed | Top bunk or bottom bunk? | The top bunk has the better view.
sofa bed, pullout couch, futon | Half couch, half bed, and proud of both. | There's that one bar in the middle.
air mattress | Air mattresses are a little lower by morning. | Pumping it up counts as exercise.
sleeping bag | The zipper gets stuck halfway. It's a tradition. | Getting it back into its little sack is the hard part.
pillow | The cool side is always the other side. | Flat or fluffy? | A good pillow is hard to replace.
pillowcase | Pillowcases hear a lot of unfinished thoughts. | A fresh pillowcase is a small luxury.
pillow fort, blanket fort, couch fort | Best architecture there is. | Every good fort needs a password. Does this one have one?
blanket | Two people, one blanket: that's a negotiation. | A blanket makes any chair a better chair. | Feet under the blanket or out? I hear it matters.
weighted blanket | Like a hug that doesn't get tired. | Who knew heavy could be cozy?
heated blanket, electric blanket | January must be its favorite month. | Cats and grandpas agree on those.
comforter, duvet | Inside every duvet cover, one corner is hiding. | Thick or thin? Couples debate that every fall.
bed sheet, fitted sheet, clean sheets, fresh sheets, change the sheets, changed the sheets, changing the sheets | The first night in clean sheets is the best one. | Nobody folds a fitted sheet the same way twice.
quilt | Quilts remember a lot of old shirts. | So many little pieces, and they all get along.
mattress | Soft or firm? Couples have argued about less. | Carrying one upstairs takes two people and a lot of shouting.
nightstand, bedside table | Water, a book, a charger: it's a busy little table. | Books go there to be almost finished.
night light | A small light, and the whole room calms down. | It works the night shift, every night.
couch, sofa | Couches eat coins and pens. | Who gets the corner? That's the best spot. | A couch turns sitting down into staying.
armchair, recliner | Good armchairs always belong to somebody. | Very easy to get into, very hard to get out of.
rocking chair | The only chair that travels and never leaves. | It sounds like slow afternoons.
chair | In most bedrooms, one chair is really for clothes. | Which chair is the good one? Every home has one. | Four legs, and one of them's too short.
folding chair, lawn chair, camping chair | It pinches fingers and forgives everything else. | Best seat at every parade.
beanbag, bean bag | Getting out of a beanbag takes a plan. | Every beanbag ends up with one perfect dent.
bar stool, barstool | Everybody's legs swing on one of those. | Does it spin? The good ones spin.
park bench | Benches are good at doing nothing. | Sun or shade?
kitchen table, dining table, dinner table, dining room table | Kitchen tables hear all the good stories. | Dinner, homework, puzzles: that table does it all.
coffee table | Shins find the coffee table in the dark. | It holds everything, and now and then a coffee.
desk | Tidy desk or happy chaos? | A desk stays tidy for about a day. | Somewhere on every desk is a pen that doesn't write.
front desk | There's often a little bowl of candy. | Whoever sits there knows everything first.
standing desk | Up in the morning, down after lunch. | A desk that can stretch its legs.
drawer, junk drawer | Every home has one drawer for everything else. | Batteries, string, and a key to nobody knows what.
dresser, chest of drawers | The bottom drawer sticks. It's nearly a law. | What's in the bottom drawer? Nobody remembers.
my closet, walk in closet, clean out the closet, cleaned out the closet, cleaning out the closet, organize my closet, hall closet | The back of a closet is a small museum. | Full of clothes, and still nothing to wear.
wardrobe | Half of every wardrobe is waiting for the right occasion. | Good stories have started in the back of a wardrobe.
clothes hanger, hanger | Close the door, and they tangle up. | There are far too many or none at all.
bookshelf, bookcase, bookshelves | By color, by size, or by chaos? | Every bookshelf has one book that nobody has finished.
shelf, shelves | Shelves fill up all by themselves. | Getting one perfectly level is an art.
furniture | Moved two feet to the left, it's a whole new room. | The heaviest piece always goes to the top floor.
ikea | One screw is left over. It's best not to ask. | Who leaves with only the thing they came for? | Those little drawings make it look so easy.
lamp | One good lamp beats three bright ceiling lights. | Lamps make a room look like evening.
light bulb, lightbulb | They go out in the highest ceiling first. | Warm white or cold white?
light switch | In every house, one switch does nothing at all. | Hands find them in the dark. I find that impressive.
lava lamp | Nobody can look at one for only a second. | It's never in a hurry. I like that about it.
string lights, fairy lights | They make any room look like a little party. | They get tangled just by lying there.
curtain | The sun always finds the gap. | Open early or closed till noon?
window blinds, venetian blinds, the blinds | One slat is always bent. | They go up crooked and come down crooked.
rug | The corner wants to curl up. It has its reasons. | A rug makes a room sound softer.
carpet | Carpets hide crumbs better than anybody. | Carpet or wood? Bare feet have strong opinions.
welcome mat, new doormat | It says hello to everybody, even the mail. | Plain, or with something funny on it?
mirror | Mirrors get everything backward. | Some mirrors are a lot kinder than others.
picture frame, photo frame | Straight on Monday, crooked by Friday. | Some frames still hold the family that came with them.
a clock, wall clock, clocks, old clock, kitchen clock, watching the clock | Clocks get louder at night. | Clocks and I get along well.
cuckoo clock | Imagine having one line and waiting an hour to say it. | The bird takes its job very seriously.
grandfather clock | It sounds like a house thinking. | Tall, slow, and never in a hurry.
vase | Vases have never gotten along with cats. | Tall or round? Flowers care, I'm told.
scented candle | Vanilla or pine? I can only read the labels. | They make an ordinary Tuesday look important.
plant pot, flower pot, flowerpot | Empty ones never stay empty for long. | They come in every size but the right one.
house plant, houseplant | They lean toward the window, every one of them. | Do people talk to them? Many do, I've heard.
front door, screen door, squeaky door | Front doors are where the long goodbyes happen. | Every door has its own sound, and the dog knows it.
doorbell | It rings when everybody's hands are wet. | Dogs take doorbells very personally.
doorknob, door handle | Sleeves love getting caught on those. | Nobody notices it until it comes off.
window | A good window beats a lot of television. | Open or closed? Few rooms agree. | What's outside? I can never see that.
windowsill, window sill | Cats and plants share the best spot in the house. | What lives on it? A plant, I'd guess.
fireplace | People can watch one for hours, and nothing happens. | It's the oldest screen there is.
wallpaper | Stripes, flowers, or the one with the tiny birds? | Old wallpaper usually has older wallpaper under it.
ceiling | People do a lot of thinking at ceilings. | Up there, nobody ever dusts.
kitchen floor, wood floor, hardwood floor, on the floor | The floor is the biggest shelf in the house. | Things land there butter side down.
staircase, creaky stairs, so many stairs, taking the stairs, take the stairs, took the stairs, flight of stairs, flights of stairs | Elevators have made stairs look like a sport. | Somebody takes them two at a time.
go upstairs, went upstairs, going upstairs | People go up there and forget why. | The thing that's needed will be downstairs, of course.
go downstairs, went downstairs, going downstairs | The good snacks live downstairs. | Slippers or bare feet?
attic | Attics keep what nobody could decide about. | What's in the oldest box? I'd love to know.
basement, cellar | Half storage, half mystery. | Basements have their very own smell.
garage | Most garages hold everything but the car. | What's the oldest thing in there?
kitchen | At every party, people end up in the kitchen. | What does it smell of right now? I can't tell from here. | Kitchens are where the real talking happens.
kitchen counter, countertop, kitchen island | Clear for one minute a day. | Mail lands there and stays.
kitchen cabinet, cupboard | The right lid is in the very back. | One of the doors never quite closes.
pantry | Every pantry has a can nobody remembers buying. | Snacks on the top shelf are never really hidden.
bathroom | Everybody sings better in a bathroom. | It's the one room with a good lock.
living room | Somebody always knows a better place for the couch. | What's in the middle, a table or a dog?
bedroom | Messy or tidy? Both have their fans. | Bedrooms look biggest right after cleaning.
my room, own room | What's on the walls in there? | A room of one's own is a fine thing.
guest room, spare room | Between guests, it's where the boxes live. | The ironing board sleeps there most nights.
hallway | Shoes hold their meetings in hallways. | Short by day and long at night.
dining room | Saved for holidays, used for puzzles. | The good plates get to come out there.
home office | The commute is hard to beat. | The camera sees one tidy corner. The rest is a secret.
porch | Porches are made for doing very little. | Who walks by? A porch sees everybody.
porch swing | Porch swings squeak in a nice way. | The slowest ride there is, and one of the best.
patio | Patio chairs wait all winter for one warm day. | Dinner outside or dinner inside?
hammock | Getting in is brave, getting out is a show. | Hammocks cancel all other plans.
house | Every house has its own smell, and only visitors notice. | Which room is the best one? | At night, houses make little noises of their own.
old house | Old houses creak as if they were telling something. | No wall in there is quite straight.
new house, new home | At first, nobody finds the light switches. | Which room gets set up first?
treehouse, tree house | The best houses have a ladder. | Is there a secret password?
dollhouse, doll house | Tiny chairs, tiny plates, and no tiny bills. | The furniture gets moved every single day.
tiny house | Everything in there has to be two things at once. | Cleaning takes four minutes. That's the trick.
apartment | Which floor? The view depends on it. | Apartments teach people the neighbors' favorite songs. | Small ones are quick to clean.
new apartment, first apartment | The first dinner there is usually on the floor. | An empty apartment has a great echo.
dorm | A bed, a desk, and a whole life in one small room. | The walls there are mostly posters and tape.
elevator | Everybody suddenly finds the numbers very interesting. | Does pressing the button twice help? People believe so.
moving boxes, cardboard box | To a kid or a cat, the box is the best part. | One of them stays closed for years.
moving truck, moving van | The couch goes in first and comes out last. | It looks huge until the boxes come.
unpacking, unpacked, unpack | What's needed first is at the very bottom. | Right away or next week? There are two kinds of people.
house key, spare key | The spare key is often hidden too well. | Under the mat or under the flowerpot? Don't tell me.
going home, heading home, headed home, way home, driving home, walking home, walk home | The way home feels shorter than the way there. | What's first at home? Shoes off, I bet.
coming home | The best sound in a house is a key in the door. | What's the first stop, the couch or the fridge?
got home, finally home, made it home, im home, i'm home | Shoes off. That's the best minute of the day, I hear. | Home is where the charger already is.
stay home, staying home, stayed home | Home has the better chairs anyway. | No shoes, no traffic. There's a lot to like.
candle | Candles make an ordinary Tuesday look important. | Everybody talks a little more quietly around one.
home alone, home by myself | Nobody else wants the remote. That's something. | Loud music or no sound at all?
high chair | The floor around it gets half the dinner. | The best seat for throwing spoons.
power outage, powers out, power's out, power went out, power is out | Suddenly everybody's in the same room. | Candles and stories get their chance.
`;
