/** Numbers, colors, shapes, and the big questions in between. */
export const counting = `
favorite number, lucky number | Most people say seven, if they're asked fast. | I'm a calendar, so I like anything up to thirty-one.
the number seven, the number 7, lucky seven | Seven's the world's favorite, and nobody's sure why. | Seven days, seven seas, seven dwarfs. It gets around.
the number thirteen, the number 13, friday the 13th, friday the thirteenth | Lots of tall buildings simply skip that floor. | Every thirteenth is just a twelfth with a reputation.
the number three, the number 3 | Stories love a three: bears, pigs, wishes. | Third time's the charm, people say, on the third time.
infinity, infinite | “Infinity plus one” has ended many school yard arguments. | It's an eight that lay down. | Some infinities are bigger than others. Really.
pi day, digits of pi, number pi | It never ends, and never repeats itself. Unlike most stories. | People learn hundreds of digits for fun. I admire that.
prime number, prime numbers | They can't be shared fairly. Stubborn things. | They never run out. Somebody proved it long before paper was common.
negative number, negative numbers, square root, imaginary number | It took people centuries to trust those. | It sounds made up, and it works.
a million, a billion, a trillion, zillion, googol | A million seconds are twelve days. A billion are over thirty years. | Past a certain point, it's just a lot of zeros in a row.
roman numeral, roman numerals | They had no zero, and still built all those roads. | Clocks and movie endings keep them alive.
even number, odd number, odd numbers, even numbers | Volume on an odd number bothers some people deeply. | Which is friendlier, odd or even?
count sheep, counting sheep, counted sheep | Somewhere around forty, the thoughts wander off. | I'd count along. It's what I do.
triangles, hexagon, octagon, pentagon | Bees chose hexagons, and they know what they're doing. | Corners have to be counted twice to be sure.
a perfect circle, draw a circle, drew a circle | Has anybody ever drawn a perfect one? | It has no corners to lose things in.
heart shaped, star shaped, heart-shaped, star-shaped | Cookies are better that way, and so are balloons. | What else has that shape? Once it's noticed, it's everywhere.
color, colors | Every color looks different next to another one. | A big box of paints makes everybody five years old. | Some languages have one word for blue and green.
favorite color | Blue wins nearly everywhere. | Some people change theirs, and that's a big day. | Is there a shirt in it?
color red, red car, red one, red dress, red door | Red always looks as if it were going faster. | In most languages, red got its name long before blue.
color blue, light blue, dark blue, navy blue, bright blue, blue one, baby blue | There's hardly any blue food. Odd, isn't it? | Blue took painters a fortune, once. It came from a stone.
color green, green one, dark green, light green, bright green, lime green, neon green | People can tell more greens apart than any other color. | Green's what happens when nobody mows.
color yellow, yellow one, bright yellow, mustard yellow | Nobody can frown at yellow for long. | Yellow's the first to get noticed and the last to hide.
color purple, purple one, purple dress, purple hair, purple shirt, purple shoe, purple paint, bright purple, paint it purple, in purple | Purple once came from sea snails, thousands for one cloak. | Nothing rhymes with purple, except some words nobody uses.
color orange, bright orange, orange one | The fruit was first. The color's named after it. | Orange has no plans to be subtle.
color pink, pink one, hot pink, pink dress, pink hair, pink shirt, pink shoe, pink room, bright pink, light pink, all pink, in pink | Pink used to be for boys, about a hundred years ago. | Pale, hot, or flamingo?
turquoise, teal, aqua | Is it blue or green? Couples have argued over that. | It looks like vacation.
beige, taupe | There are forty names for it on paint cards. “Quiet Oatmeal.” | It goes with everything and never brags.
paint color, paint colors, paint sample, paint chip, paint swatch | Who gets paid to call white “Whisper”? I'd apply. | On the wall, it turns into a different one.
glow in the dark, glow-in-the-dark, glow stick, glowstick | It makes bedtime better by half. | It charges up on lamplight, like some people on coffee.
sparkly, sparkles, sequins, neon | Quiet isn't the plan with that. | It can be seen from the moon, nearly.
polka dot, polka dots, stripes, striped, plaid, checkered, leopard print, camouflage, camo, zebra print | Zebras made patterns popular. | Two patterns at once takes courage.
colorblind, color blind, color-blind | Some butterflies see colors that nobody has a name for. | Dogs see blue and yellow best, and seem fine with it.
optical illusion, blue and black dress, white and gold dress | Whole families have split over one picture like that. | Eyes are so sure of themselves.
mars, the red planet | A rover once hummed “Happy Birthday” to itself up there. | A day on Mars is about forty minutes longer. Think of the naps! | Sunsets on Mars are blue.
moon landing, walk on the moon, walked on the moon, apollo | The footprints are still up there. No wind. | Who packs a golf club for the moon? Somebody did.
nasa, space shuttle, spacex, rocket launch, space launch | Ten, nine, eight: people count along in a whisper. | It takes thousands of people and one very big push.
spacesuit, space suit, spacewalk, space walk | There's no scratching one's nose in there. | It takes hours to get dressed. And people complain about snow pants.
planetarium, solar system, model of the planets | Everyone leans back and gets quiet. | Eight planets, and one that people still feel sorry for.
light year, light-year, speed of light | The light of some stars is older than calendars. | It sounds like time, and it's a distance.
big bang, edge of the universe, wormhole | It's hard to think about before lunch. | Where would one even stand to watch?
satellite, satellites | It looks like a star with an appointment. | They go around about once every hour and a half, the low ones.
martian, little green men, flying saucer, area 51, crop circle | Why do they never land in a city with good parking? | If they're out there, I hope they have calendars.
`;
