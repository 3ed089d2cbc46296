/** Hobbies and crafts: what hands do when nobody has asked them to. */
export const hobbies = `
hobby, hobbies | A good hobby takes over one shelf, then a room. | It starts with “just to try it.” | What's the hobby?
drawing, i drew, drew a picture, draw pictures, drawings | Hands are the hardest. Ask any artist. | What's in the picture? | The second eye never matches the first.
sketch, sketchbook | The best pages weren't meant for anybody. | The first page stays empty out of respect.
doodle, doodling | Meetings have produced wonderful doodles. | It starts as a circle and ends as a cat.
coloring, coloring book | Inside the lines, or free? | Purple grass is perfectly fine.
my painting, a painting, paintings, painting class, acrylic paint, oil painting, painted a picture, paint a picture | What's on it? | When is it finished? Painters never quite know. | Sooner or later, the brush goes into the coffee.
watercolor, watercolors | The water does what it wants, and that's often better. | The lid of the box is the real masterpiece.
finger painting, finger paint, paint by numbers, paint by number | The table's part of the artwork. | Up close it's a mess, and from the door it's art.
mona lisa, van gogh, starry night, picasso, monet, banksy, frida kahlo | In real life, it's smaller or bigger than people thought. | Prints of it have hung in a million dorm rooms.
bob ross, happy little trees | There are no mistakes, only happy accidents. | How can a man painting a bush be so calming?
easel, a canvas, blank canvas, art supplies, paint set | Buying art supplies is a hobby of its own. | A blank canvas stares back.
artwork, art museum, art gallery, modern art | Everyone tilts their head a little. | “I could have done that.” But who did?
pottery, pottery class, ceramics, pottery wheel, kiln | Bowl, mug or ashtray? The clay decides. | It wobbles, and that's how people know it's handmade. | It spins, it grows, it collapses. It's like a soap opera.
clay, modeling clay, polymer clay | Snakes first. It starts with snakes. | Fingerprints stay in it for thousands of years.
papier mache, paper mache | It takes a lot of newspaper and one patient table. | Underneath, there's usually a balloon.
paper snowflake | Nobody knows what it'll be until it's unfolded. | Little triangles stay on the floor till March.
collage, scrapbook, scrapbooking, vision board | Old magazines wait their whole life for that. | There's glitter in it from a very good day.
beads, beading, bead kit, perler beads | The box tips over once, and it's beads until Christmas. | It takes tiny holes and a lot of patience.
embroidery, cross stitch, cross-stitch, needlepoint, embroider | The back tells the truth. | Thousands of little crosses, and suddenly there's a duck.
quilting, quilted, quilting bee | It's cutting up fabric to sew it together again. With love. | Every square used to be a shirt.
sewing machine, bobbin | It runs out two inches before the end. | Somebody's grandma could thread it in the dark.
thimble, threading a needle, thread a needle, thread the needle, needle and thread | There's a cookie tin for all that, and never any cookies in it. | One eye shut, tongue out: that's the technique.
knitting needles, knitting club, crochet hook | They slide under the couch cushions. Careful where people sit. | Click, click, and there's half a sleeve.
macrame, weaving, loom, weaving loom | Over, under, over, and the afternoon's gone. | It's all knots, but on purpose.
tie dye, tie-dye, tie dyed, tie dyeing | Spirals or spots? | Nobody knows how it'll look. That's the best part.
unfinished project, craft project, craft, crafts, arts and crafts | Every closet holds one scarf that stopped halfway. | There are three ways to do it, and they all need glue.
pipe cleaner, googly eyes, popsicle stick | With googly eyes on it, anything's a friend. | Grandmas own picture frames made of that.
candle making, making candles, soap making, making soap, make soap, make candles | Who's getting lavender for Christmas? Half of the family. | The kitchen smells like a gift shop.
wood carving, whittling, carving wood, wood burning | First it's a bear, then it's a smaller bear. | A stick goes in, and a spoon comes out. Eventually.
leatherwork, stained glass, glass blowing, glassblowing, blacksmith, blacksmithing | People did that a thousand years ago, with the same tools, nearly. | It looks easy in videos. Everything does in videos.
3d printer, 3d printing, 3d printed, 3d print | What's the first thing people print? A tiny boat. | The first try often looks like spaghetti.
calligraphy, hand lettering, fountain pen | There's ink on the thumb. It's part of it. | Even a grocery list looks like a treaty.
photography, taking photos, take photos, camera lens | The best light comes when it's time to eat. | People or places?
photo booth, photobooth | Four pictures: one with a smile, three with tongues. | Whose elbow is that?
family photo, group photo, family picture, family portrait | Who blinked? | It takes thirty tries, and the first one's the best.
juggling, juggle | Two's easy, and three's a career. | It's mostly picking things up from the floor.
stamp collection, stamp collecting, coin collection, coin collecting, collecting stamps, collecting coins | Which one's the rarest? | It starts with a shoebox from a grandfather.
sticker collection, sticker book, my collection, a collection of | Which one was the first? | The best ones are too good to use.
model airplane, model plane, model ship, ship in a bottle, model kit, warhammer, miniatures, painting minis | There's one tiny piece in the carpet, forever. | It takes steady hands and a very understanding table.
metal detector, metal detecting | It's mostly bottle caps, and people still run when it beeps. | What's the best thing it ever found?
geocaching, geocache | Somewhere under a bush, there's a tiny box with a notebook in it. | People walk past those every day and never know.
family tree, genealogy, ancestry test, ancestry dna | Who changed the spelling? Somebody did, on a boat. | Go back far enough, and everyone's a cousin.
escape room | The key's in the thing that three people already checked. | It takes one quiet person who sees it at once.
bubble letters, graffiti, mural, street art | Walls look happier with something on them. | Somebody stood on a ladder for days for that.
face paint, face painting, face painted | Tiger or butterfly? | By evening, it's on the pillow.
paper fortune teller, cootie catcher | Pick a color, pick a number. | It's been in every school yard for a hundred years.
chemistry set, science kit | The instructions say “Ask a grown-up,” and the grown-ups can't wait. | It turns a kitchen table into a laboratory.
beekeeping, beekeeper | Everyone's very calm, and everyone's wearing a tent. | Smoke, hum, honey.
making jam, make jam, made jam, canning tomatoes | By the end, every neighbor has a jar. | There's a label with a date, in somebody's best handwriting.
berry picking, strawberry picking, blueberry picking, picking berries, picked berries, picking strawberries | Good spots get passed on like secrets. | One for the basket, one for the mouth.
rock painting, painted rock | Somebody will find it in ten years and smile. | It starts as a ladybug. Most painted rocks do.
fishing rod, fishing pole, fishing reel, fishing line | The fish gets longer every time the story's told. | It ties knots all by itself.
fishing lure, fishing bait, tackle box, bobber, fish hook, fishing hook, worms for bait | That little box has more compartments than a bank. | It catches more trees than fish.
fishing boat, bass boat, fishing hole, fishing spot, fishing dock | Where is it? Nobody tells, not even family. | Whispering's the rule, and sandwiches are the reason.
fly fishing, waders | It's dancing with a string, in cold water. | Whoever's best at it moves the least.
ice fishing | That's a hole, a chair, and a lot of time. | A little hut on a frozen lake has no meetings.
trout, bass fishing, largemouth, walleye, bluegill, crappie, perch, a pike, caught a bass | The biggest one got away. It's in the rules. | How big? With hands, please.
catch and release, fish got away, one that got away, big one got away | That fish has a story to tell now, too. | It grows an inch each year.
fishing license, fishing season, fishing derby, fishing tournament | The alarm goes off at four, and nobody complains. | There are more thermoses than fish.
playing outside, play outside, played outside | The streetlights are the clock. | What's better than a stick and a hill?
volunteering at, volunteer at, volunteered at | Good places to find good people. | There's one person there who knows every name.
`;
