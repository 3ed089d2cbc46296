/** Cars, trains, planes and trips. Words people type, then remarks on the thing. */
export const travel = `
my car, the car, a car, cars, our car, his car, her car, moms car, dads car | There's a french fry under the seat. There always is. | People sing best in cars. | Does it have a name? Many cars do.
new car | Nobody's allowed to eat in it. For a week. | Which song gets played first? That matters.
old car, first car, used car | Old cars have a trick to every door. | Did it have a name? The old ones mostly do.
truck, pickup truck | Whoever has a truck helps everybody move. | Everything looks smaller from up there. | Dogs look very proud in one.
big rig, semi truck, eighteen wheeler, 18 wheeler, tractor trailer | Kids pull an invisible cord, and the horn answers. | The sunrise must look huge from up there. | How many gears? I've heard eighteen.
truck stop, rest stop, rest area | The coffee there has seen some miles. | Everybody stretches in the same way.
garbage truck | Small kids know its schedule by heart. | The loudest parade in town, every week.
fire truck, fire engine | Everybody waves at those. | Is there a kid who doesn't want to sit in it?
ice cream truck | That song goes through walls. | Grown-ups run after it, too.
minivan, camper van, campervan | Every cup holder has crumbs in it. | Room for everybody and all their snacks.
suv, jeep | Half the groceries roll around in the back. | Mud looks good on them.
convertible, sports car | Room for two people and one sandwich. | Roof open or closed?
electric car, hybrid car | Quiet enough to hear the birds. | People plan the coffee around the charging.
rv, motorhome, motor home | A house that likes to travel. | Backing it in brings out the whole campground.
motorcycle, motorbike, harley | Bikers greet each other with two fingers down low. | No radio needed. It brings its own sound.
bike, bicycle, biking, biked | A bell makes every bike friendlier. | Downhill is the reward. | Does it have a basket? Dogs like baskets.
training wheels, ride a bike, riding a bike | Somebody runs along behind and lets go in secret. | One day the street suddenly gets longer.
e-bike, ebike, electric bike | Hills have lost their power. | Like tailwind all day long, people say.
scooter, skateboard, longboard | The smallest pebble is the biggest enemy. | Every sidewalk crack has its own sound.
driving, long drive, went for a drive, go for a drive | With the right song, any drive is short. | Windows up or down? | Who picks the music? That's the real power.
driving me crazy, driving me nuts, drives me crazy, drives me nuts | It's usually the small things that do it. | Some things have a real talent for that.
driving test, road test, drivers test | Parallel parking gets more talk than it deserves. | The examiner writes very slowly.
learning to drive, learn to drive, drivers ed, driving lesson | Whoever's in the other seat presses a brake that isn't there. | Empty parking lots have seen it all.
drivers license, driver's license, license photo | Nobody has ever liked the photo. | It's a very small card for so much freedom.
parallel parking, parallel park, parallel parked | There's an audience every time. | In one go, it's the best feeling in town, they say.
parking spot, parking space, parking lot, parking garage, find parking, finding parking | The best spot opens up right after parking. | Which level was it? That's the big question later. | A spot by the door is a small lottery win.
parking ticket, parking meter | Meters only take the coins nobody has. | Two minutes can be very expensive.
gas station | The snacks there have their own rules. | Which side is the tank on? There's a tiny arrow.
flat tire, spare tire, new tires, snow tires, tire | The spare is under everything else in the trunk. | One bolt never wants to come off.
check engine, engine light | That little light can stay on for years. | Some people cover it with a sticker. It isn't gone.
car wash, washing the car, washed the car, wash the car, washed my car, wash my car, washing my car | It rains the next day. It's tradition. | For kids, it's the best ride in town.
car key | They hide on important mornings. | They're in the other coat. It's worth a look.
car seat | There are more crackers in there than in the box. | That one buckle has beaten many grown-ups.
windshield, windshield wiper, wipers | Wipers are never quite in time with the song. | Slow, fast, or frantic?
turn signal, blinker | Some people think the blinker costs extra. | It ticks like a clock that can't decide.
oil change, car inspection | The magazine in the waiting room is from another time. | The sticker says when, and nobody looks at the sticker.
auto shop, car in the shop, cars in the shop | It never makes the noise when the mechanic's there. | “It goes krrr.” Everybody imitates the noise.
traffic, traffic jam, rush hour | The other lane's always faster. | What's on the radio? It matters in there. | Everybody in traffic thinks it's the others.
red light, traffic light, stoplight, stop light | They're only red when it's late. | All greens in a row must feel like winning.
roundabout, four way stop, stop sign | “You go.” “No, you go.” And then both go. | Some people take another lap, just to be sure.
highway, freeway, interstate, turnpike | Exits come right after they're needed. | The middle lane has its fans.
road work, construction zone, detour | The cones have been there longer than some houses. | Orange must be the most patient color.
pothole | The big ones should get a name. | Coffee cups find them first.
road trip, roadtrip | The snacks are gone before the first hour's over. | Who picks the music? That has to be settled early. | The odd little stops are the best part.
are we there yet, long ride, car ride | The last ten miles are the longest. | Counting cows still works.
license plate, bumper sticker | Red lights are for reading those. | Somebody out there paid extra for a pun.
uber, lyft, taxi, cab | The little car on the map turns the wrong way first. | Chatty driver or quiet driver? | Some of them have candy in the back.
bus, school bus | Nothing for twenty minutes, then three at once. | Who gets the window? | A bus window is good for thinking, I've heard.
bus stop | Leaning out to look doesn't make it come. It's tried daily. | The same people, every morning, and no names.
bus driver | Bus drivers hear every song the back row knows. | Waving thanks at the end is a nice custom.
bus pass | It's in the other pocket while everybody waits. | A whole city in one little card.
a train, the train, my train, trains, train ride, night train, by train, amtrak | Trains make any window worth watching. | Forward or backward? Some can't ride backward. | Everybody in a train is in the middle of some story.
train station | The announcement is loud, and nobody understands it. | Half the people run, the other half eat a sandwich.
subway station, subway ride, the subway, metro | Everybody looks at nobody, very politely. | The doors close right in front of noses.
tram, streetcar, trolley, cable car | It rings a bell, and that makes it friendly. | Slow enough to read all the shop signs.
commute, commuting | Regulars know exactly which door to stand at. | Music, podcast, or staring out the window?
carpool, school pickup | Someone's “just coming down.” For ten minutes. | The music changes with the driver.
plane, airplane | Window or aisle? | Wheels up, and half the people are asleep. | Snacks get very exciting at thirty thousand feet.
flight, layover | The armrest in the middle has no owner. | The doors open, everybody stands up, and nothing happens. | How long is it? People count flights in movies.
window seat, aisle seat, middle seat | The middle one should come with a prize. | Clouds from above: I've only read about them.
flight delayed, flight got delayed, flight canceled, flight was canceled, delayed flight, flight was delayed, flight is delayed, flights delayed, flights canceled | Ten minutes, then ten more, then dinner. | Suddenly the whole gate needs the same outlet.
airport | Time works differently in airports. | Three hours early or at the last minute? | A sandwich there costs as much as a shirt.
airport security, tsa | Shoes on or shoes off? It keeps changing. | Water bottles surprise their owners there.
boarding pass, boarding group | Group nine stands up with group one. | The gate's the very last one on the left.
passport | Nobody looks like their passport. | The stamps are the best part. | How many stamps? Each one has a story.
suitcase, luggage, carry-on, duffel bag | It weighs more on the way back. | One wheel has its own opinion. | Who has to sit on it to close it?
lost luggage, lost my luggage, lost my suitcase, baggage claim | Everybody stares at the little rubber curtain. | Some suitcases see more of the world than people.
packing, packed my bag, packed my bags, pack my bag, pack my bags, packing list | Folded or rolled? | Too many shirts and one sock short. It's a classic. | The charger goes in last and gets left behind.
vacation | The first day goes slowly, the others run. | On the calendar, they look so much longer. | I keep those squares free with pleasure.
trip, traveling | The best stories come from what went wrong. | Near or far? | From in here, every trip sounds like an adventure.
hotel, motel | Which light switch does what? It takes the whole stay. | Who needs that many pillows? | Tiny shampoos are impossible to leave behind.
hotel breakfast, continental breakfast, room service | Waffles that flip over are worth getting up for. | Everything looks grander under a silver lid.
airbnb, hostel, bed and breakfast, vacation rental | Finding a glass means opening every cabinet. | There's a guest book, and somebody drew a cat in it.
cruise | A whole town that floats. I had to read that twice. | Which deck was it? Everybody gets lost for two days.
boat, sailboat, ferry, ferries | Everybody waves from boats. It just happens. | What's it called? Boats have wonderful names.
canoe, kayak, kayaking, canoeing, rowboat, paddleboard | They like to go in circles. | Something gets wet that wasn't supposed to.
helicopter, hot air balloon | Everybody looks up, whatever they're doing. | A whole town must look like a toy from up there.
rocket, spaceship | The countdown is my favorite part. I'm a calendar. | Where's it going? The moon is the classic.
camping, campground, campsite | The flashlight stayed at home. It likes it there. | Everything smells of smoke for a week. | Tent or stars?
tent | It never goes back into its bag. | Rain sounds best on a tent, people say.
beach | The sand comes home, too. | Swimming or just sitting? | Nobody's in a hurry at the beach. I like the sound of that.
disneyland, disney world, disneyworld, theme park, amusement park | Which ride first? That takes a plan. | Even the grandpas wear something silly on their heads.
roller coaster, rollercoaster | The slow part at the beginning is the scariest. | Hands up or hands on the bar?
ferris wheel | It likes to stop at the very top. | Slow, round, and lovely at night.
paper map, road map, folding map | Once open, it never folds back the same way. | “You are here” is the most useful thing ever printed.
neck pillow, travel pillow | Like wearing a very small couch. | It holds up everything but the head.
jet lag, jetlag, jet lagged | Breakfast at three in the morning makes sense somewhere. | The suitcase arrives, and the sleep comes days later.
time zone | Somewhere it's already tomorrow. I find that thrilling. | Time zones keep calendars like me busy.
tour guide, guided tour, tourist, sightseeing | Everybody follows a small umbrella. | One person's still taking a photo. There's one in every group.
pickup line | The bad ones are the best ones. | Has one ever worked? I'd love to know.
missed my flight, missed my train, missed the bus, missed my bus, missed the train, missed my connection | It's only on time on days like that. | Doors never close as fast as then.
stroller | Half of it is for the baby, half for the groceries. | It folds with one hand. Whose hand, they don't say.
submarine | A window seat with fish. | Do they knock on the way in? I would.
`;
