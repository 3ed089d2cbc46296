/** Clothes, hair and looks. Words people type, then remarks on the thing. */
export const clothes = `
sock | Socks travel in pairs and arrive alone. | Matching or not matching? It's a way of life. | One in every house is waiting for its twin.
shoe | The nicest ones are never the softest ones. | Shoes know more about the day than anybody. | Having no feet, I can only imagine shoes.
sneakers, running shoes, tennis shoes | New ones make people faster. Ask any kid. | How long can sneakers stay white? An hour?
boots | Good boots get better with every scratch. | Boots make any walk sound important.
high heels, wearing heels, stilettos | Beautiful going out, carried coming home. | Hallways hear them from far away.
sandals, flip flops, flipflops | Their sound is half of summer. | With socks or without? Careful, it's a hot topic.
crocs | Half the world laughs, and the other half is comfortable. | Sport mode or relaxed mode?
slippers | The dog knows where the other one is. | Slippers mean nobody's going anywhere.
shoelace, tie my shoes, tying my shoes, tied my shoes | Bunny ears or around the tree? | They come undone at crosswalks.
shirt | One shirt gets worn more than all the others. | Stripes, plain, or something wild? | The good ones shrink, the others never do.
t-shirt, tshirt, tee shirt, band shirt | The older the T-shirt, the softer. | What's on the front? That's half the shirt.
button down, dress shirt, flannel shirt, blouse | One button off, and everything's off. | Tucked in or out?
hoodie | Hoodies get borrowed and never come back. | A blanket with a pocket, really. | Hood up or hood down?
sweater, cardigan | It's itchy or it's a favorite, never both. | Wool remembers every elbow. | Who decided that wool should itch?
ugly sweater, christmas sweater, ugly christmas sweater | The worse, the better. I like contests like that. | Does it light up?
jacket | Too warm with it, too cold without it. That's spring. | What's in the pockets? There's always something.
coat, winter coat | Coats keep last year's movie tickets safe. | Long or short?
raincoat, rain jacket, poncho | Bring one, and it never rains. | Yellow ones look the happiest.
leather jacket | It needs about ten years to get really good. | People walk differently in one.
puffer jacket, puffer vest, puffer | Like wearing a sleeping bag to work. | They make a nice swishing sound, I'm told.
new pants, pair of pants, these pants, black pants, cargo pants, khakis, dress pants | Deep pockets are half the point of pants. | The comfiest pair is never the one for company. | Elastic or buttons? Holidays call for elastic.
sweatpants | Once they're on, the day's over. | Sweatpants ask for nothing.
jeans | The perfect pair falls apart first. | What's that tiny fifth pocket for? | New jeans need a week to make up their mind.
leggings, yoga pants | The ones with pockets win. | They go with the couch as well as with the gym.
shorts | The first day in shorts is the real start of summer. | Some people wear them in the snow. Why?
overalls | So many pockets, so many buckles. | People look ready to fix a tractor in those.
skirt | A good skirt has to pass the twirl test. | Wind and skirts have never gotten along.
new dress, a dress, dresses, my dress, the dress, sundress | Does it have pockets? That's the big question. | It's the twirl that decides.
wedding dress, wedding gown | The room goes quiet for those. | One day of wearing, and years of photos.
prom dress, ball gown | It needs its own seat in the car. | The photos on the stairs are part of it.
new suit, my suit, a suit, suit jacket, tuxedo, tux | Suits make people stand up straighter. | With a tie or without?
necktie, bow tie, bowtie | Too long, too short, too long, just right. | Clip-on ones have saved many a morning.
uniform, scrubs | No one has to wonder what to wear. That's something. | There's a pen in the pocket, I bet.
costume | The best ones have a lot of tape in them. | What's it made of? Cardboard, I hope. | Homemade ones win the photos.
pajama, pjs, pyjamas | Pajamas at noon are a sign of a good day. | Why can't people wear them everywhere? | They're the most honest clothes there are.
bathrobe | People look like they own a castle in one. | The belt gets lost first.
onesie | All in one piece, and no regrets. | Does it have ears?
swimsuit, bathing suit, bikini, swim trunks | It never dries in time for the second swim. | The only outfit that's supposed to get wet.
a hat, my hat, hats, sun hat, cowboy hat, the hat, bucket hat, new hat | A hat saves any bad hair day. | Wind is the natural enemy of hats. | What's a good hat without a little dent?
beanie, knit hat | Warm ears, wild hair afterward. | With a pom-pom or without?
baseball cap, ball cap | Forward or backward? | Broken in is better than new.
bike helmet | Stickers make it faster, kids tell me. | The hair underneath gives up right away.
gloves, mitten | One of them always runs away. | Gloves or mittens? Fingers vote for company.
scarf, scarves | The line between cozy and tangled is thin. | Wool, silk, or a mile of fleece?
apron | The flour lands right next to it. | Put one on, and the kitchen has a boss.
pocket | Every pocket is a little museum. | A forgotten dollar in a pocket is the best kind. | What's in there? Mine would be full of dates.
zipper | It picks the worst moment to get stuck. | One tooth off, and it's on strike.
lost a button, missing button, missing a button, shirt button, sew a button, sewed a button | Buttons roll to places no broom can reach. | The spare one is in a safe place nobody remembers.
velcro | It's impossible to open quietly. People have tried. | It collects fluff like nothing else.
necklace | Necklaces tie their own knots at night. | That little clasp takes patience.
bracelet, friendship bracelet | The ones made of string mean the most. | Some never come off, and that's the idea.
earring | One stays, and the other goes out to see the world. | Big ones or tiny ones?
engagement ring, wedding ring | Such a small thing, and so much in it. | People turn them around while they think.
jewelry | The best pieces come with a story. | Gold or silver?
wristwatch, my watch, a watch | People look at it and still don't know what time it is. | Hands or numbers? | Telling time is my hobby, too.
sunglasses | They're on somebody's head while that somebody looks for them. | Expensive ones get lost, cheap ones live forever.
my glasses, new glasses, reading glasses, wear glasses, wearing glasses, need glasses, got glasses | Glasses are never where they were put down. | Round or square? | Fingerprints find them within minutes.
contact lens, contact lenses | One drops, and the whole room's on its knees. | So small, and the whole world's in focus.
purse, handbag | It holds everything except what's needed. | Big or small? The small ones need decisions. | Somewhere at the bottom is a mint.
wallet | Mostly receipts, if we're honest. | Thick or thin? The thick ones are full of coupons.
backpack | At the bottom there are crumbs. It's science. | One strap or two? | How heavy is it? Some kids carry a whole library.
tote bag, canvas bag | They're all at home when somebody goes shopping. | Full of other tote bags, usually.
fanny pack | It was out, then it was in, and it never cared. | Both hands free. It has a point.
haircut, got my hair cut, get my hair cut, getting my hair cut | “Just a little off” means something different to everybody. | It looks best after two days. | Hair grows half an inch a month. I keep track.
my bangs, cutting my bangs, cut my bangs, curtain bangs, getting bangs, got bangs, cut bangs | Bangs are usually decided on after midnight. | They're too long for about a month and perfect for a day.
hair dye, dyed my hair, dye my hair, dyeing my hair, dying my hair, bleached my hair | The towel will remember it forever. | Bathrooms never look the same afterward.
ponytail, pigtails, messy bun | It takes ten tries to look like no tries. | High or low?
braid | Somebody has to sit still for those. | Braids leave nice waves behind.
my curls, curly hair | Curls have their own weather report. | People with curls want straight hair, and the other way around.
bad hair day, bedhead, bed head | Hair has plans of its own. | That's what hats are for.
gray hair | Silver, if anybody asks. | The first one stands straight up.
hair tie, scrunchie, hair clip, bobby pin | Bought by the dozen, found one by one. | Where do they all go? I'd love to see that place.
barber, barbershop, barber shop | Barbers know everything that happens in town. | Is it quiet in there, or does everybody talk?
hair salon, hairdresser | Half haircut, half news hour. | Everybody gets the same cape and looks the same for a while.
beard, mustache, moustache | Crumbs love them. | There's an itchy week at the beginning, I've read.
makeup, mascara, eyeliner, eyeshadow | Two eyes, and they never turn out quite the same. | Everyday or sparkly?
makeup exam, makeup test | Same pencil, second try. | The second try knows the way.
lipstick, lip gloss, lip balm, chapstick | Has anybody ever finished one before losing it? | There's one in every coat pocket.
nail polish, painting my nails, painted my nails, paint my nails, manicure, pedicure, nails done | As soon as they're wet, an itch begins. | The second hand is the wobbly one. | How long till the first chip? A day, I hear.
perfume, cologne | One spray says hello, five fill the elevator. | Nobody notices their own after ten minutes.
sunscreen | One spot gets forgotten every time. | It smells like vacation, I've heard.
sheet mask, skincare, skin care | So many little bottles, and the order matters. | Sheet masks scare the mailman.
tattoo | There's a story behind it, or a dare. | Choosing takes longer than getting it.
ear piercing, ears pierced, nose ring | It's a very small thing that changes a whole face. | The waiting is worse than the pinch, people say.
outfit, what to wear, what should i wear | The first one tried on usually wins in the end. | Comfy or fancy?
clothes | A closet full of clothes, and only three things get worn. | Comfy or fancy? | The tag itches. Why does it always itch?
hand me down, hand-me-down | Clothes with experience are softer. | They've been to first grade before.
knitted, knitting, crochet, crocheting, crocheted | One more row, and suddenly it's midnight. | How do knitters never lose count? Or do they? | All that from one long string. I'm amazed every time.
sewing, sewed | The thread goes through on the seventh try. | Straight lines are harder than they look.
yarn | Cats think it's for them. | Nobody has ever had just one ball of it.
dress code | “Smart casual” has never been explained to anybody. | Somebody comes in shorts anyway.
long hair, short hair, new hair | It does what it wants on photo days. | Years to grow, ten minutes to cut.
dressed up, dress up, dressing up | It's fun for an hour, and then the shoes come off. | Even the mirror looks surprised.
my bag, gym bag | It gets heavier every day, and nobody knows why. | What's at the very bottom? Crumbs and a pen, I'd say.
tiara, paper crown | Everybody sits up straighter in one. | What's the first royal order? Snacks, I hope.
a cape, superhero cape | Running makes it twice as good. | A towel works nearly as well, kids say.
`;
