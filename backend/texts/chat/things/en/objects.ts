/** Tools, toys and small things. Words people type, then remarks on the thing. */
export const objects = `
hammer | Thumbs know all about hammers. | Give it to a five-year-old, and everything's a nail.
screwdriver | It's the other kind that's needed. | Flat or cross?
power drill, cordless drill | Every street has one that starts on Sunday morning. | Holes are easy. Holes in the right place aren't.
wrench, wrenches, pliers, allen wrench, allen key | Ten sizes, and the right one's missing. | Left or right? Even experts whisper the rhyme.
toolbox, toolboxes, tools, power tools | Half of it is borrowed from a neighbor. | The bottom's all loose screws and a pencil stub.
tape measure, measuring tape | Who can resist letting it snap back? | Measure twice, and it's still half an inch off.
duct tape | It fixes nearly anything and improves nothing. | What hasn't been held together with it?
scotch tape, masking tape, washi tape | Finding the end takes longer than the taping. | It sticks best to itself.
super glue, superglue, glue stick, glue gun, hot glue | It holds fingers together better than cups. | The cap's the first thing it glues.
loose screw, screws left over, extra screws, box of screws | One rolls away, and it's the important one. | A jar of old screws is a family treasure.
woodworking, workbench | The dust gets into the sandwiches, too. | It must smell wonderful in there.
paintbrush, paint brush, paintbrushes | It's never quite clean again. | Big strokes or tiny ones?
a bucket, bucket of | Good for sand, water, and sitting on. | Every good bucket is older than it looks.
bucket list | The small wishes on it are usually the best ones. | What's at the top?
wheelbarrow | Every kid has asked for a ride. | It tips over just before the end.
a shovel, the shovel | The hole's never as deep as it feels. | Treasure or tulips? Those are the reasons to dig.
flashlight | Under the chin, it makes a monster out of anybody. | The batteries are in the remote control. | Blankets and books are its favorite company.
batteries, aa battery | The drawer has every size but the right one. | Which ones are the full ones? Nobody ever knows. | Rolling them around a little helps, people swear.
my keys, the keys, keychain, key chain, keyring | They were right there a minute ago. | One key on every ring opens nothing at all. | Pocket, bag, or the fridge? It's been the fridge.
padlock, combination lock, locker | Right, left, right, and then it's one number off. | Stickers inside, I'd guess.
umbrella | They live on buses and in restaurants. | Wind turns them into modern art. | Plain black or something cheerful?
a pen, pens, ballpoint pen, my pen | Good pens get borrowed once. | Blue or black? | Everybody tests them with the same little squiggle.
pencil | Nobody has ever used one up to the end. | The chewed ones have worked the hardest. | Sharp or stubby?
colored pencil, crayon | The broken ones draw just as well. | Somebody gets to name all those colors. I'd like that. | Which one's the shortest? That's the favorite.
markers, sharpie, highlighter, felt tip | One lost cap, and that's the end of it. | The squeak is half of the fun.
eraser | They vanish before they're ever used up. | Little pink crumbs, everywhere.
pencil case, pencil sharpener | Pencil dust gets into everything. | It rattles all the way to school.
notebook | New ones are almost too nice to write in. | Lines, dots, or plain? | The first page gets the best handwriting.
my planner, a planner, day planner, bullet journal | January's always full, and March is a bit empty. | A cousin of mine, on paper.
sticky note, post-it, post it note | Small, yellow, and in charge of everything. | They fall off just before they're needed.
paper clip, paperclip | Everybody bends one while they're on the phone. | They hold hands when nobody's looking.
stapler | It's empty whenever it matters. | That little crunch is very satisfying, I hear.
rubber band | They want to fly. That's all they want. | There's a ball of them in some drawer.
piece of paper, sheet of paper | A plane, a hat, or a boat? It's all in there. | The important ones end up as bookmarks.
paper airplane, paper plane, paper airplanes | The best ones get stuck on top of something. | Long and thin or short and wide?
origami, paper crane | One wrong fold, and the crane's a duck. | All that from one square. I'm still amazed.
a coin, coins, lucky coin, nickel, dime | Couches are the oldest piggy banks. | Heads or tails? | They come out of the wash very clean.
raffle ticket, movie ticket, concert ticket | The little stub stays in a pocket for years. | It's a very small thing to be that excited about.
balloon | Let go once, and it belongs to the sky. | Why do they squeak like that? | They get wrinkly and stay for weeks.
confetti, glitter | It'll still be around at next year's party. | Vacuums have nightmares about it.
blowing bubbles, bubble wand, soap bubbles | Everybody chases them, even people with briefcases. | One giant one or a hundred small ones?
marbles, bouncy ball | They're under the fridge, with all the others. | Small round things have big plans.
yoyo, a yo-yo, my yo-yo | It comes back. Mostly. | The string has a knot by the second day.
ball of string | A drawer without string isn't a real drawer. | It ties itself up when nobody's looking.
glass jar, empty jar, mason jar, jar | Nobody can throw a nice jar away. | The lid opens for the last person who tries.
plastic bag, paper bag | Every kitchen has a bag full of bags. | Bags are patient. They get their second turn.
thermos, travel mug, tumbler | Still hot at four in the afternoon. That's nearly magic. | The last sip is a surprise.
binoculars | The bird leaves just when it's in focus. | The neighbors think it's about them.
telescope | The moon never gets old in one of those. | First it's all black, and then there's Saturn.
magnifying glass, microscope | Ants turn into celebrities. | Salt looks like a pile of little boxes.
compass | It has one idea and sticks to it. | North again. It never gets bored.
measuring cup, measuring spoon | Grandmas can do without, somehow. | A cup, a half, and where's the third?
snow globe, snowglobe | Nobody can pass one without a shake. | It's the only snow that never needs shoveling.
music box, music boxes | It gets slower and slower, and then it's quiet. | One little song, and it never gets tired of it.
stuffed animal, stuffie, plushie, squishmallow, teddy bear, teddy | The flat, worn-out ones are the most loved. | How many fit in one bed? Quite a few, I hear. | They keep secrets better than anybody.
doll, barbie, action figure | One shoe is missing, and it's a very small shoe. | Dolls have been through a lot of haircuts.
lego | Bare feet find them first. | With the instructions or without? | The one missing piece is under the couch.
toy, toy car, toy train | The one from the bottom of the box is suddenly the best. | The loud ones usually come from an uncle. | Does it make a noise? Grown-ups always ask that.
jigsaw, jigsaw puzzle, puzzle piece, piece puzzle, do puzzles, doing a puzzle, finished a puzzle, finished my puzzle | Edges first? There are people who don't. | One piece is missing, and the dog won't say a word. | The sky takes longer than all the rest.
deck of cards, playing cards | There's a joker standing in for a lost seven. | Everybody tries to shuffle like in the movies.
dice | They roll off the table when it matters. | Blowing on them helps. I respect that.
kite | Trees collect them. | It's like walking a very light dog.
frisbee | Roofs are full of them. | Dogs take it more seriously than people.
trampoline | Socks fly off at the third jump. | How high? Neighbors' faces appear above the fence.
jump rope, hula hoop | Kids make it look like nothing. | Grown-ups try it once and laugh.
sled, sledding | Downhill takes ten seconds, uphill takes ten minutes. | A cafeteria tray works, too, people say.
ice scraper, scraping ice | A library card works in an emergency, I've heard. | It's in the car, behind the ice.
christmas tree | There's a bad side, and it faces the wall. | Real or plastic? | Cats see a climbing frame with toys on it.
christmas lights | One bulb goes out, and the whole string sulks. | White or colorful? | They tie their own knots from January to December.
christmas ornament, ornament, wreath | The oldest one is made of macaroni, I bet. | Every one of them remembers a different year.
trophy, trophies, medal, gold star | Small, shiny, and priceless. | Where does it go? It needs a good spot.
lost and found | Thirty gloves, and none of them match. | A box full of “I've looked everywhere.”
treasure map, treasure chest | X marks the spot, and the spot is the sandbox. | Gold or snacks?
time capsule | A letter to later. As a calendar, I'm all for it. | What goes in? Something silly should.
slime | It's in the carpet by now. | Stretchy, sticky, and a little bit gross. That's the point.
play-doh, playdough | All the colors end up as one brown. | It starts as a snake. Everything starts as a snake.
water balloon | Half of them burst in the hands. | The dry person is the next one.
magic wand | It's a stick until somebody waves it. | What's the first spell? Mine would be about Mondays.
pacifier | There are ten of them, and all ten are gone. | It can be found in the dark, by foot.
newspaper | Crossword first or comics first? | Yesterday's is great for wrapping cups.
`;
