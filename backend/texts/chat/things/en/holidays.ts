/** Holidays, parties and presents, and what belongs to them. */
export const holidays = `
holiday, holidays, the holidays | Holidays have their own smells, I'm told. | Every family does it the only right way. | In a calendar, the holidays are the colorful squares. I love those.
christmas, xmas, merry christmas | Who started humming in November? | It has been the same date for centuries, and it still surprises people. | What comes first, the tree or the cookies?
christmas eve | No evening in the year is longer at age six. | The wrapping paper runs out around ten. | The whole street's lit up, and so quiet.
christmas morning, christmas day | It starts at five, if there are children. | By nine there's paper everywhere, and the box is the favorite toy.
santa, santa claus, father christmas, st nick, saint nick | All those chimneys, and the suit's still red. | That's a lot of cookies for one night. | How does that work with apartments?
cookies for santa, milk and cookies | There's a carrot next to them, for the reindeer. | Which kind's the favorite? Every house is sure.
letter to santa, wish list, christmas list, wishlist | Number one's always underlined. | Some of them come with links these days. | What's at the very top?
sleigh | Bells first, then the horses, then the cold. | It needs snow, a blanket, and somebody humming.
an elf, elves, santa's elves | Small shoes, with bells on. Sneaking can't be easy. | Toys or cookies? Elves seem to do a bit of everything.
elf on the shelf | Nobody has ever seen it move. And yet. | Where did it turn up this time?
naughty list, nice list | It gets checked twice, so there's hope. | Most people are on both, if they're honest.
christmas stocking, hang the stockings, hung the stockings, the stockings | There's always an orange in the toe. | They're hung with care, or with a thumbtack.
christmas card, holiday card, christmas letter | Is the dog in it, with a hat? | One comes every year from people nobody can place.
christmas pageant, nativity play, nativity scene, christmas concert | One of the sheep waves to its grandma. | The angel's wings are coat hangers, and nobody minds.
nutcracker, the nutcracker | It hardly ever gets to crack a nut. | Mice, candy, dancing: somebody ate very late.
christmas shopping, last minute shopping, last minute gift | On the last day, everything looks like a good idea. | Scarves. In the end, it's scarves.
gift exchange, gift swap, secret santa gift | There's a price limit, and there's an uncle who ignores it. | The ugliest thing is the one that people fight over.
new year's eve, new years eve, nye | For once, everyone's looking at the clock. I feel seen. | The neighbors' dog has a different opinion of it.
new year's day, new years day, new year | It takes until February to write the right number. | All those empty squares in the calendar. I like that sight.
resolution, new year's resolution, new years resolution, resolutions | The small ones live longer. | January is very good at promises.
countdown, ball drop | From ten down, everybody's the same age. | Three, two, one is always a bit too fast.
fireworks, firework | “Ooh” comes first, then “aah.” | The last minute uses up half of them. | Dogs vote against.
sparkler | What gets written in the air? Names, mostly. | It's half a minute of being a wizard.
fourth of july, 4th of july, july 4th, independence day | Something's on the grill, and something's going off. | Who's in charge of the fireworks? Stand behind that uncle.
thanksgiving, thanksgiving dinner | Three days of cooking, twenty minutes of eating. | The leftovers are the secret reason. | There's a kids' table, and it's the better one.
halloween, halloween party | It's the one night when knocking on strangers' doors is polite. | Half of the costumes are hidden under a winter coat. | Scary or silly? That's the big choice.
halloween costume, a witch costume, ghost costume, dinosaur costume | Can it sit down? That's the real test. | “And what are you?” There's one at every door.
jack-o-lantern, jack o lantern, jack-o'-lantern, carving pumpkins, pumpkin carving, carve pumpkins, carved a pumpkin, carve a pumpkin | They used to be turnips, and turnips were scarier. | Scary face or friendly face?
haunted house | In front or in the middle? The middle's popular. | Somebody in there has a summer job, too.
easter, happy easter | It never knows what date to choose. Blame the moon. | By noon, there's grass in the carpet. The plastic kind.
easter egg hunt, egg hunt, hunting eggs | One egg turns up in summer. Noses find it first. | The little ones look, and the big ones point.
easter bunny, easter basket | A rabbit with eggs, and nobody asks questions. | All those eggs, and no pockets.
dyeing eggs, coloring eggs, decorating eggs, dye eggs, egg dye | Fingers stay blue for days. | One of them gets all the colors, and ends up brown.
valentine, valentine's day, valentines day, valentines | Thirty little cards in a shoebox with a slot. | The chocolate's half price on the fifteenth. I keep track of dates.
st patrick's day, st patricks day, saint patrick's day | In Chicago they even dye the river. | Great-grandmothers turn out to be Irish, all over the country.
april fools, april fool's, april fool, prank, pranks | Salt in the sugar bowl has a very long history. | I never know on April 1st whom to believe.
groundhog day, groundhog | One sleepy animal, and a whole country waits for the forecast. | It's right less than half of the time, and it keeps the job.
mother's day, mothers day, father's day, fathers day | Breakfast in bed comes with crumbs. | The handmade cards are the ones that get kept.
labor day, memorial day, long weekend, three day weekend, bank holiday | A Monday off makes Tuesday feel like a Monday. | In a calendar, that's the prettiest kind of week.
mardi gras, carnival parade, king cake | Beads hang in the trees there for months. | There's a tiny baby in the cake. It's a long story.
hanukkah, chanukah, menorah, dreidel, latkes | Eight nights, and each one's a little brighter. | Whose latkes are the best? Grandmothers never agree.
kwanzaa, diwali, festival of lights | Lights make every season better. | Whole streets look different for it.
eid, eid mubarak | First the moon has to be seen, and then everybody's cooking. | The whole street smells of something sweet.
lunar new year, chinese new year, spring festival | The date follows the moon, so it wanders. It keeps me busy. | The whole house gets swept first. Not on the day itself.
red envelope, hongbao, hong bao | The bill inside should be a new one. | Red's for luck, and the rest is for candy.
lion dance, dragon dance | There are some very tired legs in there. | Children hear it coming three streets away.
lantern festival, mid-autumn festival, mid autumn festival, dragon boat festival | It's in my calendar, with the moon next to it. | It goes by the moon, and the moon's on time.
birthday, birthdays, bday | What day of the week does it fall on? I can't help asking. | There's only one a year, which seems stingy. | The song gets sung in at least three keys.
half birthday | Half a cake seems fair. | Halves matter more than grown-ups think.
leap year, leap day | It's the calendar's own little joke. I like it. | Where would that extra day be if nobody counted it?
happy birthday song, sing happy birthday, sang happy birthday | Where's one supposed to look while it's sung? | It starts too high, every single time.
make a wish, made a wish, birthday wish | It can't be told, or it doesn't count. Those are the rules. | It takes one big breath and a bit of secrecy.
birthday card, greeting card, musical card, thank you card, thank-you card, thank you note, handmade card | People stand in that aisle for twenty minutes. | The shortest ones get kept the longest.
birthday money, gift money | It's the best kind: no one asks what it's for. | It's spent in the head long before it's there.
party, parties, birthday party | The best talks at a party happen in the kitchen. | The last three people have the most fun. | What's the snack situation?
party hat | The elastic's the only serious thing about it. | Dogs look worried in them.
goody bag, goodie bag, party bag, party favor, noisemaker, party horn | There's a tiny whistle in it that parents fear. | It's over quickly, but it's loud.
pinata, pi ata | It looks so friendly. Why does it get the stick? | Ten seconds of candy, and no friends.
party game, musical chairs, pin the tail, pass the parcel, sack race, egg and spoon, three legged race, tug of war | It gets very serious very fast. | Grandpas are surprisingly good at it.
party planning, planning a party, plan a party, guest list, seating chart | It's a puzzle with aunts in it. | Who sits next to whom? Wars have started over less.
decorations, party decorations | The tape gives up first. | They spend most of the year in a box. Imagine.
invitation, wedding invitation, rsvp, invitations | Half of the answers come the day before. | Plus one, plus two, plus a cousin.
costume party, masquerade, theme party | Two people come as the same thing, every time. | What's the theme?
tea party | There are bears at the good ones. | Pinkies up, even with plastic cups.
dinner party, dinner parties, dinner guests | Why does it end up in the kitchen? | The good plates come out, the ones from the top shelf.
wedding, weddings, wedding reception | Whose uncle is going to dance? There's one at every wedding. | People cry a bit and blame the flowers. | It's a whole year of planning for one very fast day.
wedding toast, wedding speech, maid of honor speech, best man speech | It's written on a napkin, or it's eleven pages. | “For those of you who don't know me…” And off it goes.
bridesmaid dress, bridesmaids dress | “It can be worn again,” they say. It can't. | What color is it? There's a story behind that color.
flower girl, ring bearer | The littlest ones steal the show. | Half of the petals land in one spot.
first dance, wedding song | It's three minutes long and feels like ten. | What's the song?
wedding gift, wedding registry | Somewhere there's a couple with four toasters. | It's towels, glasses, or a very large bowl.
bachelorette party, bachelor party | There's a group chat for it, and it's long. | Matching shirts are nearly certain.
wedding anniversary, golden anniversary, silver anniversary, 50th anniversary | Paper's for the first, and it takes fifty to get to gold. | That's a lot of breakfasts.
family reunion, family gathering, family get-together | There's potato salad, and there are four Mikes. | “You've grown!” they say, to people of forty.
class reunion, high school reunion, school reunion | First a quick look at the name tag, then the hug. | The songs are the same, and the dancing's slower.
retirement party, farewell party, going away party, goodbye party, send-off | There's a card with forty signatures and one drawing. | It's mostly cake and stories.
quinceanera, quincea era, quince, sweet sixteen, bar mitzvah, bat mitzvah | There's a dress code and a very big cake. | The photo album's going to be thick.
streamers, party popper | They're still behind the couch next year. | Small things, big mood.
planning a surprise, plan a surprise, a surprise for | Keeping it quiet is the hard part. | Who's hiding behind the couch?
unwrapping, unwrapped, opening presents, opened presents, open presents | Some people save the paper. Some people are tornadoes. | The givers watch the face, not the box.
`;
