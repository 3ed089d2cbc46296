/** Sweets, snacks and drinks. */
export const sweets = `
coffee | Coffee smells even better than it tastes, people say. | Black, or with everything? | Coffee is a drink, a break and an excuse. | The first cup isn't for conversation.
latte, cappuccino, cappucino, macchiato, flat white | It's mostly milk, and all of it is a ritual. | There's a leaf on top, for one minute of fame.
espresso | So small, and so sure of itself. | Espresso is over in three sips.
iced coffee, cold brew | Some people drink it iced in a blizzard. | The ice always wins in the end.
decaf | Decaf is for the company. | Decaf has the smell and none of the nerves.
instant coffee | Hot water, a spoon, done. It keeps its word. | It has been up mountains and into space.
pumpkin spice, pumpkin spice latte, psl | There's no pumpkin in the spice. It's the pie's spice. | Pumpkin spice turns up earlier every year.
tea, cup of tea, black tea | Tea is mostly a reason to sit down. | Tea gets forgotten and found cold. | Milk in it, or never?
green tea, matcha | Matcha gets whisked until it gives in. | Green and a little grassy. It grows on people.
chamomile, herbal tea, peppermint tea, mint tea | It smells like a quiet evening. | A cup that's mainly there to be held.
chai | “Chai” just means tea, so chai tea is tea tea. | Every family's chai is the right one.
iced tea, sweet tea | In the South, sweet is the only kind. | A pitcher, some ice, and a porch.
boba, bubble tea, milk tea | A drink that has to be chewed. Bold. | There's always one pearl left that the straw can't catch. | Those wide straws are half the fun.
milk | Milk is always the reason for going to the store. | Somebody puts the carton back with one drop in it.
chocolate milk | As a child, one suspects brown cows. | Chocolate milk has never had a bad reputation.
oat milk, almond milk, soy milk | Somebody had to look at that and think of milk. | Plant milk has come a long way.
hot chocolate, hot cocoa, cocoa | With marshmallows or without? | Hot chocolate leaves a mustache. | It's a hug with a handle.
juice, juice box, apple juice, orange juice, oj | With pulp or without? That splits families. | A juice box ends with that loud slurp.
lemonade, lemonade stand | A lemonade stand is a whole education in business. | Lemonade is sour and sweet at once, like most summers.
soda, coke, pepsi, sprite, dr pepper, coca cola, coca-cola | Soda, pop or coke? It depends on the state. | That hiss when it opens is half of it.
root beer, root beer float | Root beer foams like a science project. | Add ice cream, and it's an event.
ginger ale | Ginger ale is strangely popular at thirty thousand feet. | Grandparents trust ginger ale.
sparkling water, seltzer, la croix, lacroix | It tastes as if a fruit walked past. | Water with something to say.
glass of water, drink water, drinking water, drank water | The glass by the bed is never empty, never full. | Same water the dinosaurs drank, more or less.
smoothie | A smoothie is a fruit bowl with the volume up. | Green ones take courage. | Blenders have only one volume.
milkshake | Too thick for the straw: that's how you know. | Vanilla, chocolate or strawberry?
slushie, slushy, slurpee, icee | It turns tongues blue, and people show them. | Slow down, says the forehead.
eggnog, egg nog | It comes for a month and splits every family. | Eggnog knows exactly when to leave.
apple cider, hot cider | It smells like a barn in October, in the best way. | Where there's cider, there's often a donut.
kombucha | There's something living in there, and people are fine with that. | The bottle always hisses first.
gatorade, sports drink | It's the only drink that people call by its color. | What flavor is blue?
coconut water | A drink that comes in its own bowl. | It tastes like vacation to some, like socks to others.
ice cube, ice cubes | Ice cubes crack as if they had something to say. | Somebody always leaves the tray with one cube.
straws, paper straw, drinking straw, silly straw | Does everything taste better through a straw? | Why do paper straws give up so early?
cake | There's always one more slice than people admitted to. | Chocolate, vanilla, or something braver? | The corner piece has the most frosting. Some people know.
birthday cake | Somebody blows all over it, and everybody still eats it. | Birthday cake tastes best the next morning. | How many candles fit on one, I wonder?
wedding cake | So many floors, and nobody lives there. | Some couples keep the top in the freezer for a year.
chocolate cake | There's no such thing as a small chocolate cake. | A little crumb on the lip tells everything.
cheesecake | Cheesecake is a pie that calls itself a cake. | With berries or plain?
carrot cake | Whoever put a vegetable in a cake was a genius. | With raisins or without? Careful.
cupcake | Cupcakes are cake without the negotiations. | Top first, or all at once?
frosting, icing, sprinkles | The bowl has to be licked by somebody. | Sprinkles turn up in the kitchen for weeks.
brownie, brownies | Corner piece or middle piece? | Brownies began as a cake that went a little flat, some say.
cookie, cookies | Cookies never make it to the jar. | Soft or crunchy? | “Just one cookie” is an old fairy tale.
cookie dough | Cookie dough is the best part, say the impatient. | How much of it survives until the oven?
chocolate chip cookie, chocolate chip | The recipe's from the thirties, and nobody has beaten it. | They're best when the chocolate still moves.
oreo | Twist, lick, dunk: people have a system. | How long does it stay in the milk? That's a science.
oatmeal raisin | People expect chocolate and get a raisin. Trust is fragile. | Oatmeal raisin has quiet, loyal fans.
gingerbread, gingerbread house, gingerbread man | A house you can eat, and the roof always slides. | They lose an arm first, or the head. Depends on who's eating.
girl scout cookie, thin mint | There's no saying no to that table outside the store. | They last a week, or one evening.
pie, pies | What kind? | Pie is proof that a crust improves things. | Pie cools on the windowsill only in cartoons, sadly.
apple pie | Apple pie with ice cream is an old love story. | Every family has one person who makes the apple pie.
pumpkin pie | Pumpkin pie is a vegetable's finest hour. | How much whipped cream is too much?
pecan pie | Pe-CAN or PEE-can? Families have split over it. | It looks like a small parquet floor.
cobbler, peach cobbler, apple crisp, apple crumble | It's a pie that didn't bother to dress up. | It bubbles at the edges, and that's the best part.
pudding, banana pudding | Pudding has a skin, and somebody fights for it. | You can't be in a hurry with pudding.
jello, jell-o | Jello dances when the table's bumped. | It's the only dessert with a nervous side.
ice cream, icecream, ice-cream | What flavor? | Ice cream puts a clock on everybody. | Cup or cone? | Ice cream melts exactly as fast as people talk.
ice cream cone, waffle cone | It drips where the hand is. | The last bite of the cone is the best one.
popsicle | Popsicles come with a joke on the stick. | What flavor is it? Red.
sundae, banana split | The cherry on top does very little and gets all the credit. | It takes a long spoon and some planning.
frozen yogurt, froyo, gelato, sorbet | It gets bought by the ounce, and nobody can judge an ounce. | Those tiny tasting spoons are a fine invention.
donut, doughnut | Glazed, filled or sprinkled? | A box of donuts makes any room friendlier. | Somebody always leaves half a donut, out of politeness.
cinnamon roll, cinnamon bun | Unroll it or bite it? The middle is the prize. | You can smell them from the other end of the mall.
muffin, blueberry muffin | A muffin is a cupcake with a day job. | Is the top the best part? Everybody thinks so.
scone | Cream first or jam first? England can't agree. | “Scone” rhymes with “gone” or with “bone.” Pick a side.
banana bread | Banana bread is how brown bananas get a second chance. | With nuts or without? | In one spring, the whole world baked banana bread.
fruitcake, fruit cake | There may be only one fruitcake, and it keeps getting passed on. | One in Antarctica lasted a hundred years.
candy | Candy wrappers are loudest in a quiet room. | The good candies go first, and then there's the rest. | Sour, fruity or chocolate?
halloween candy, trick or treating, trick or treat, trick-or-treating | After Halloween, trading begins. It's stricter than Wall Street. | The house with the full-size bars gets remembered for years.
gummy bear, gummy worm, gummy candy | Red ones first, or saved for last? | Gummy bears always smile, whatever happens to them.
lollipop | How many licks? Nobody has had the patience. | Lollipops keep people quiet for a while.
cotton candy | Cotton candy vanishes while you're looking at it. | A dentist helped to invent cotton candy. Truly.
caramel, toffee, fudge | It sticks to the teeth and stays for a chat. | One minute too long on the stove, and it's a brick.
marshmallow | Golden, or on fire? | Marshmallows are pillows for very small people.
smores, s'mores, s'more, smore | The name is short for “some more.” It's honest. | One hand's sticky, then everything is. | A campfire without s'mores is just a fire.
chocolate, chocolates | Milk, dark or white? | Chocolate hidden from others is often hidden very well. | Somebody always bites one and puts it back in the box.
chocolate bunny, easter egg, easter candy | Ears first or tail first? | Some eggs don't turn up until June.
jelly bean, skittle, m ms, m m | Some people sort them by color. I'd be one of them. | There's always one flavor that nobody can name.
candy cane | Licked long enough, it turns into a spear. | Does anyone ever finish a whole one?
licorice | Few candies have such loyal friends and such loud enemies. | In Finland they even eat it salty.
chewing gum, bubble gum, bubblegum | How big was the biggest bubble? | It stays under a school desk for decades.
fortune cookie | The slip of paper is the better half. | Fortune cookies aren't really from China. Don't tell the cookies.
macaron, tiramisu, creme brulee, cannoli, baklava, eclair | That's a dessert in its Sunday clothes. | Somebody spent a whole afternoon thinking that one up.
mochi | Mochi is soft as an earlobe, they say in Japan. | To make it, people pound rice with big hammers.
mooncake, moon cake | One mooncake feeds a family, in small slices. | With egg yolk or without? The yolk's the moon.
churro | Churros leave a trail of sugar. | It's a donut that stretched out.
chips, potato chips, bag of chips, doritos, cheetos, pringles, lays | The bag is half air and makes all the noise. | Orange fingers give everyone away. | Can anybody eat just one?
popcorn | Popcorn's mostly gone before the movie starts. | There's always a kernel that refuses to pop. | Sweet or salty?
pretzel, soft pretzel | A pretzel is a knot that worked out. | The salt falls off, and somebody eats it with a finger.
cracker, goldfish crackers | Crackers want cheese, or a parrot. | What's a cracker without cheese?
trail mix | Somebody picked out all the chocolate. | Trail mix never sees much of the trail.
granola bar, protein bar | There's one at the bottom of every bag. | It survives everything, even the bottom of a backpack.
beef jerky, jerky | Jerky is a workout for the jaw. | Jerky belongs to road trips like bad singing.
sunflower seed | A small pile of shells, and a long conversation. | A lot of work for one small seed.
candy bar, snickers, kit kat, kitkat, twix, reese's, reeses, milky way bar | “Fun size” is the least fun size. | What belongs inside: caramel, nuts or a crunch?
sour patch kids, sour candy, warheads | The face comes first, then the fun. | Who can keep a straight face with one of those?
advent calendar | Behind door 24 there's always the big one. | Does anybody really wait for the next door?
christmas cookie, christmas cookies, sugar cookie, sugar cookies | Every star loses one point. | How much of the dough makes it to the oven?
pop tart, poptart, pop-tart | Toasted or straight from the shiny wrapper? | It's breakfast dressed as dessert, or the other way around.
rice krispies, rice krispie, rice krispie treat | Has anyone ever understood what they say to each other? | Snap, crackle, and sticky fingers.
strudel, apple turnover, danish pastry, pastries, pastry | Flakes on the shirt, on the table, in the keyboard. | Is there an elegant way to eat that?
snow cone, shaved ice | The color runs to the bottom, and then it's just ice. | Why does the syrup always win?
rice pudding, tapioca | It's rice on vacation. | Warm or cold? Grandmas differ.
sweet tooth, sweets, something sweet | Everybody keeps an emergency chocolate somewhere. | Which drawer is the sweet drawer?
energy drink, red bull | The can looks as if it had a race to win. | What does “tropical thunder” taste like, I wonder?
shirley temple, mocktail | The little umbrella does half the work. | Who gets the cherry?
tap water, bottled water | Every town swears its water's the best. | Does water have a taste? People say yes, and can't describe it.
coffee break, tea time, teatime | A break is short on the clock and long in stories. | Who brings the cookies?
`;
