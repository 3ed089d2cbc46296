/** Fruit, vegetables, and what stands in the kitchen cupboard. */
export const pantry = `
fruit, fruits, fruit salad | Is there a fruit that looks like it tastes? | The fruit bowl is half food, half decoration. | Which fruit goes first from the bowl?
apples, an apple, apple slices, apple picking, green apple, red apple | Red, green or yellow? | Apples float. That's why people bob for them. | There are thousands of kinds of apples, and most stores sell eight.
applesauce, apple sauce | Applesauce is an apple that has given up arguing. | With cinnamon, or plain?
banana, bananas | Bananas go from green to brown while nobody's looking. | Bananas are berries, and strawberries aren't. Somebody should sort that out. | Green, yellow or spotted?
oranges, an orange, blood orange, orange slices | An orange comes already sliced. Very thoughtful. | Who can peel it in one piece?
tangerine, clementine, mandarin orange | One is never just one with those. | The whole room knows when somebody peels one.
lemons, a lemon, lemon juice, lemon tree | Lemons make faces on people. | Lemons are good in nearly everything, and hard to eat alone.
limes, a lime, lime juice | A lime is small and has a lot to say. | Is a lime just a lemon with attitude?
grapefruit | Grapefruits squirt exactly at the eye. | Grapefruit doesn't taste like grapes at all. Who named it?
grape, grapes | Just one grape? That never happens. | Frozen grapes are little marbles. | Green or purple?
raisin | Raisins hide in cookies and pretend to be chocolate. | A raisin is a grape with experience.
strawberry, strawberries | Strawberries wear their seeds on the outside. | The smallest strawberries often taste the biggest. | A strawberry has around two hundred seeds. Somebody counted.
blueberry, blueberries | Blueberries give everybody a blue tongue. | Blueberries in the pail, blueberries in the picker.
raspberry, raspberries | Raspberries fit on fingertips. Coincidence? | Who can stop at ten?
blackberry, blackberries | Blackberries make people pay in scratches. | Why do the best ones hang just out of reach?
berry, berries | Berries turn fingers into evidence. | How many make it into the bucket?
cherry, cherries | Cherries come in pairs, and some people wear them as earrings. | How far can a cherry pit fly? Almost a hundred feet, once.
peach, peaches | A ripe peach needs a sink to lean over. | Fuzzy side or smooth side? Some people only eat nectarines.
pears, a pear, pear tree | A pear is ripe for about ten minutes. | Pears wait and wait, and then it's too late.
plum, plums, apricot, nectarine | Hard on Monday, perfect on Wednesday, gone on Thursday. | There's a stone in the middle, to slow people down.
watermelon | People knock on watermelons and listen. What are they hoping for? | Seeds or no seeds? | A watermelon is mostly water. The name didn't lie.
cantaloupe, honeydew, melon | Melons get sniffed at the store, like flowers. | How does anybody know if it's ripe?
pineapple | A pineapple wears a crown, and armor. | One pineapple takes about two years to grow. | Pineapples look as if they came from another planet.
mango, mangoes, mangos | There's no neat way to eat a mango. | Who gets the pit?
papaya, passion fruit, guava | Tropical fruit looks as if somebody had been daydreaming. | Ugly outside, sunset inside.
kiwi | A kiwi is a fruit, a bird, and a New Zealander. | Round, brown and fluffy. It suits the fruit and the bird.
coconut | A coconut doesn't want to be opened. | Coconuts can swim to another island and start over.
pomegranate | A pomegranate is a treasure chest that fights back. | Hundreds of little rubies, and a red shirt afterward.
figs, a fig, fig tree | A fig is a flower that blooms on the inside. | Figs may be the first thing that people ever planted.
lychee, rambutan, longan | Rough coat, pearl inside. | One leads to twenty.
dragon fruit, dragonfruit | It looks like fire and tastes like a whisper. | The dragon did all of its work on the outside.
durian | Some hotels have signs against durian. | Who was the first to smell that and think, “Lunch”?
cranberry, cranberries | Ripe cranberries bounce. | Cranberries float, so farmers flood the field to pick them.
avocado, avocados, avacado | Not yet, not yet, not yet, too late: an avocado's life. | Who always finds the perfect one?
vegetable, veggie, veggies | Vegetables have a publicity problem. | Which vegetable gets pushed to the edge of the plate?
carrot | Raw or cooked? Kids have a clear answer. | Snowmen have a strong interest in carrots. | Carrots are the loudest vegetable.
broccoli, brocolli, brocoli | Broccoli looks like a forest for very small people. | Broccoli is a flower that gets eaten before it opens.
cauliflower | Cauliflower has pretended to be rice, pizza and steak. | Cauliflower is broccoli that saw a ghost.
spinach | A mountain of spinach cooks down to a spoonful. | Did Popeye ever try a salad?
kale | Kale was decoration once. Then it got famous. | Kale doesn't mind frost. It even gets sweeter.
lettuce | Lettuce goes from crisp to sorry overnight. | Lettuce is the quiet one in the sandwich.
cabbage | A cabbage is heavier than it looks. | One cabbage lasts for weeks, and seems to grow back.
brussels sprout, brussel sprout | Tiny cabbages with a big reputation. | They were more bitter once. Farmers really did improve them.
corn on the cob, sweet corn, corn | Corn gets between the teeth, always. | In rows or round and round? | An ear of corn nearly always has an even number of rows.
peas, green peas, snap peas | Peas roll away the moment they can. | Peas and forks were never meant for each other.
green beans, baked beans, black beans, kidney beans, lima beans, refried beans, beans | Beans are small, and there's a whole song about them. | Jack got a castle out of a few beans.
lentil, chickpea, garbanzo | So small, and a whole pot depends on them. | People have been cooking those for thousands of years.
tomato, tomatoes | Fruit or vegetable? It went to the Supreme Court once. | Tomatoes smell best at the stem. | Homegrown tomatoes make people talk about tomatoes.
cucumber | Cucumbers are cool, even by the saying. | A cucumber is mostly water with a plan.
pickles, a pickle, dill pickle, pickle jar | The jar never opens for the first person. | A pickle is a cucumber with a past. | Sweet or dill?
onion | Onions make people cry without saying a word. | Does anything really help against the tears?
garlic | Two cloves, says the recipe. Everybody laughs. | How many cloves? More.
ginger root, fresh ginger, ginger tea | Ginger looks like a little person with too many arms. | Ginger is warm without being hot.
bell pepper, green pepper, red pepper | Green ones are just red ones that got picked early. | Red, yellow, green: a traffic light for salads.
jalapeno, hot pepper, chili pepper | Some are mild, some bite. They don't say which. | Birds don't taste the heat at all.
chili | Beans or no beans? In Texas, that's a real question. | Every chili has a secret ingredient, and it's often chocolate.
mushroom | Mushrooms show up overnight, like visitors. | A mushroom is closer to an animal than to a plant. | Mushrooms look like furniture for frogs.
eggplant | Early eggplants were white and looked like eggs. Hence the name. | An eggplant soaks up oil like a sponge.
zucchini | Neighbors with gardens leave zucchini on doorsteps. | Look away for a day, and a zucchini is a baseball bat.
pumpkin, pumpkins | Pumpkins can get heavier than a car. | A pumpkin is a coach, a lantern or a pie. | The inside of a pumpkin feels strange, people tell me.
butternut squash, acorn squash | Cutting one open is a workout. | It sits on the counter for weeks like a vase.
radish, beets, beet salad | They spend their whole life underground and come out that bright. | Pink fingers tell the whole story.
asparagus | Asparagus can grow several inches in a day. | The season's short, and people make a fuss. Rightly.
celery | Celery is mostly crunch. | Somebody uses two stalks, and the rest stays in the drawer.
artichoke | An artichoke makes people work for every bite. | An artichoke is a thistle with manners.
olives, an olive, black olive, green olive | Kids put olives on their fingers. Some grown-ups, too. | Olive trees can live for a thousand years and more.
seaweed, nori | Who first looked at the sea and thought of salad? | Seaweed feels slimy at the beach and fancy at dinner.
peanut | Peanuts aren't nuts. They're closer to beans. | Peanuts grow underground, which surprises everybody. | Baseball without peanuts would sound different.
almond, cashew, pistachio, walnut, pecan, hazelnut | In a pie, in a salad, or straight from the bag? | Squirrels would call that a retirement plan.
peanut butter | Crunchy or smooth? | How does it get on the outside of the jar? | Some people skip the bread and go straight to the spoon.
nutella | Spread it, or straight from the spoon? | A knife goes in, a spoon comes out.
jelly, grape jelly, strawberry jam | The jar is sticky on the outside. It always is. | Jam or jelly? Few people could say where one ends.
honey jar, jar of honey, local honey, raw honey, honeycomb, honey in my tea, spoon of honey | Honey keeps for thousands of years, if no bear comes by. | A bee makes about a twelfth of a teaspoon in its life.
maple syrup, syrup | It takes about forty gallons of sap for one of syrup. | The bottle gets sticky, and then everything does.
butter | Butter is either too hard or too soft. | Toast, corn, popcorn: butter gets around.
cheese | There's a cheese for every mood. | Cheese is milk's way of growing old well. | Mild, or the kind that gets its own box?
mozzarella, string cheese, cheese stick | In strings, or just bite right in? | It's the stretchiest thing in the fridge.
parmesan, cheddar, blue cheese, goat cheese, cream cheese, feta, brie | Some cheeses have to be older than a toddler. | Somebody in the house always finds it too strong.
cottage cheese | Cottage cheese goes in and out of style like hats. | There's no cottage in it. I checked the word.
yogurt, yoghurt | The lid always gets the first lick. | Fruit on the bottom: stir it, or dig for it?
whipped cream | Straight from the can, when no one's looking. | Whipped cream is mostly air with good connections.
ketchup, catsup | Nothing, nothing, nothing, everything: that's ketchup. | Fridge or cupboard?
mustard | Mustard has opinions. | Yellow, grainy, or the kind that goes up the nose?
mayo, mayonnaise | People love mayo or move the plate away. | Mayo is mostly oil that has agreed to get along.
ranch dressing, ranch sauce, salad dressing | Some people would put that on anything. | Shake it first. It never stays together.
hot sauce, sriracha, tabasco | The smaller the bottle, the bigger the warning. | Some people carry their own.
soy sauce | Those little packets live in a drawer forever. | Soy sauce takes months to become itself.
salt, salt shaker | Salt was once worth a long trip by camel. | Who puts it on before tasting?
black pepper, pepper shaker, pepper mill | Pepper makes noses nervous. | People once crossed oceans for pepper.
spices, spice rack, paprika, cumin, turmeric | There's always one jar that's older than the kitchen. | What does anybody do with cardamom?
cinnamon | Cinnamon is tree bark. Somebody chewed on it and was pleased. | Cinnamon makes a whole house smell like December.
vanilla | Who calls it plain? It comes from an orchid. | Vanilla smells better than it tastes from the bottle.
basil, parsley, rosemary, thyme, oregano, dill, herbs, herb garden | The pots on the windowsill get very different amounts of attention. | Rub a leaf, and the fingers smell of dinner.
cilantro | For some people it tastes like soap. It's in the genes. | Few leaves cause so much trouble.
brown sugar, powdered sugar, cup of sugar, bag of sugar, sugar cube | Brown sugar turns into a brick when it's left alone. | Ants find sugar before people do.
flour | Flour gets on noses. Nobody knows how. | A bag of flour has never been opened without a cloud.
eggshell | There's always one tiny piece that swims away. | An eggshell is thin, and still holds up a hen.
olive oil, cooking oil, coconut oil | A little more than planned, every time. | A glug is a real unit in most kitchens.
vinegar, balsamic | Vinegar cleans windows and dresses salads. What a career. | The whole kitchen knows when vinegar's out.
spinach dip, bean dip, chip dip, chips and dip, the dip | The bowl of dip is where the party stands. | A chip always breaks off in the dip.
dough | Dough needs time to itself. | Dough sticks to everything but the plan.
canned food, can of soup, canned soup, canned beans | There's always a can at the back from another decade. | A label falls off, and dinner becomes a surprise.
frozen food, frozen dinner, tv dinner, frozen peas | The middle stays frozen. Always the middle. | The freezer holds meals that no one remembers making.
burnt food, burnt toast, burned toast, burnt dinner, burned dinner, burnt the cookies, burned the cookies, burnt the rice, burned the rice, burnt the toast, burned the toast, burnt the dinner | The smoke alarm is the strictest critic. | Charcoal has its fans. Somewhere.
`;
