/** Work: offices, counters, warehouses, and the things people carry there. */
export const work = `
a meeting, meetings, the meeting, my meeting, staff meeting, team meeting, work meeting | Half of a meeting is finding out when the next one is. | “Quick question,” somebody says, right at the end. | A real meeting, or an email in disguise?
conference call | Who just joined? Nobody ever admits it. | There's a dog in every conference call.
standup meeting, daily standup, stand-up meeting | Everybody sits, mostly. | “Same as yesterday” is an honest report.
conference room, meeting room | One chair in there sinks slowly. | One of the markers gave up last year.
slide deck, my slides, the slides, slides for | The last slide says “Questions?” and then it's quiet. | Slide three has too many words. I haven't seen it, I just know. | How many slides? It's never as few as planned.
my presentation, a presentation, work presentation, presentations | Why's it always the wrong cable? | The first sentence is the longest one. | What's on the last slide?
my speech, a speech, the speech, speeches | The best speeches are over a little too soon. | Every speech has one pause that wasn't planned.
pie chart, bar chart | Everything looks more certain in a chart. | A pie chart makes people a little hungry.
a report, my report, the report, work report, quarterly report | Most people read the first page and the last number. | “Final_v3_really_final.” I've seen things.
deadline | A deadline makes everything else look interesting. | Deadlines wake up the night before.
office | The plant in the corner has seen them all come and go. | One person's cold, and one person's opening the window. | Every office has one good window.
cubicle, open office, open plan office | Everyone hears the phone calls and pretends not to. | A photo, a plant, and it's almost a room.
office chair, swivel chair | Who can sit on one and not spin? | Somebody swapped the good one over the weekend.
break room, breakroom, staff room | The notes on that fridge are literature. | Who took the good mug?
water cooler | More gets decided there than in the meeting. | It goes “glug,” and then people talk.
long lunch, lunch meeting, working lunch | Good ideas like to come with soup. | What's on the table, besides the laptops?
office party, work party, christmas party, holiday party, company party | There's one sweater that gets talked about till March. | Who knew that accounting could dance?
team building, team-building, icebreaker | People forget the truths and remember the lie. | Spaghetti and marshmallows make a surprisingly honest tower.
company retreat, work retreat | People meet in an elevator after three years of email. | The free pens alone fill a drawer.
work badge, id badge, my badge | The photo on it is from another era. | It's on the kitchen table whenever it's needed at the door.
name tag, nametag | Name tags never hang straight. | “Hello, my name is,” and then the pen's dry.
business card | There's a whole stack of them with the old number. | They make good bookmarks.
paperwork, fill out forms, filling out forms | It breeds at night. | Why does page two ask what page one already knows? | Black ink, please, and in capitals.
filing cabinet, file cabinet | The bottom drawer has snacks in it. | There's a folder in there called “Misc.,” and it's the thickest.
shredder, paper shredder | It's strangely satisfying to watch, people say. | It eats paper and dreams of paper clips.
laminator, laminating, laminated | Once it's warm, everything gets laminated. | A laminated sign means business.
label maker | First the shelves get labels, then the label maker does. | It starts with one box and ends with the cat.
fax, fax machine | Some offices still love it. Nobody knows why. | It sings before it works.
clipboard | Carry one, and every door opens. | With a clipboard, anybody looks in charge.
walkie talkie, walkie-talkie | Nobody can hold one without saying “over.” | Half of it is crackle, and that's the charm. Over.
hard hat, safety vest | It turns anybody into somebody who knows where the pipes are. | There's a sticker on every good hard hat.
steel toe, steel toed boots, work boots | Good ones take months to get soft. | They know more about the job than the boss.
forklift | It beeps when it backs up. Very honest. | Who sees a forklift and doesn't want a turn?
pallet, pallets | Today a pallet, tomorrow somebody's coffee table. | Everything in every store once sat on one.
warehouse, loading dock | It's a store without the music. | Aisle 47 has its own weather.
inventory, taking inventory, stocking shelves, restocking | The list says twelve, and the shelf says eleven. | There's a box at the back that nobody can explain.
cash register, working the register | “If it doesn't scan, it must be free.” They hear that daily. | That drawer opens with the best sound in the store.
tip jar | A little drawing on it works wonders. | Cats against dogs: that fills two jars.
customer service | “Your call is important to us.” And then the flute music. | Some days it's all the same question in forty voices.
night shift, graveyard shift, overnight shift | The night shift knows what the moon looks like at four. | Breakfast for dinner, dinner for breakfast. | What does a city sound like at four in the morning?
day shift, morning shift, early shift, opening shift | The birds are just clocking in. | The streets belong to bakers and buses at that hour.
double shift, 12 hour shift, twelve hour shift, long shift | That's two days dressed up as one. | The last hour's as long as the other eleven.
my shift, a shift, the shift, his shift, her shift, shifts | The last half hour runs in slow motion. | The schedule is everybody's favorite piece of fiction.
overtime | It starts when people are already tired. | The clock's the only one that isn't in a hurry.
time clock, time card, timecard, timesheet, time sheet, clocked in, clocked out | Eight fifty-nine looks so much better than nine-oh-one. | I love a good clock, and even I wouldn't stare at that one.
payday, paycheck, pay day | For one evening, people read the whole menu. | Nobody needs me to remind them of that date.
days off, time off, pto, vacation days | The inbox never takes any. | A free Tuesday feels stolen, in a nice way.
out of office | It's the best email anybody ever writes. | “Limited access to email” is a beautiful phrase.
working from home, work from home, remote work, wfh, work remotely | The cat's the new manager. | Nice shirt up top, pajamas below. | The commute's about twelve steps.
business trip, work trip | Another city, seen mainly from a conference room. | The little soaps come home in the suitcase.
a conference, the conference, work conference, trade show, convention | The free tote bags multiply. | The best part happens in the hallway.
on my break, on break, my break, short break | Breaks run on a faster clock. | Coffee, air, or just a chair?
my team, our team, the team | Every team has one person who brings the snacks. | The best ones have a joke that nobody else gets.
cover letter | “To whom it may concern” sounds a bit worried. | The first line takes as long as the rest.
my resume, a resume, updating my resume | A whole life, and it should fit on one page. | Has anybody ever not been a “team player”?
internship | First the coffee machine, then the job. | By week three, it's the intern who can fix the printer.
linkedin | Why are they all “thrilled to announce”? | Somebody from 2009 says congratulations.
side hustle, freelance, freelancing, side gig | The office is wherever the laptop's warm. | The boss and the intern are the same person.
startup, start-up | Five people, and six of them are in charge. | First comes the logo, then the idea.
small business, started my own business, start my own business, my own store, my shop, my store | It's a lot of keys on one ring. | Somebody thought very long about that name. What is it?
new job | On the first day, the hardest question is where the bathroom is. | A new job comes with forty new names.
first job, summer job | People remember the first paycheck to the cent. | There's a funny hat in most first jobs.
babysitting, babysit | “They go to bed at eight” is a lovely theory. | The snacks are part of the pay.
dog sitting, pet sitting, dog sitter, pet sitter | It comes with two pages of instructions, mostly about treats. | Who's in charge, the sitter or the pet? The pet knows.
invoice, invoices | It's the one letter that people enjoy writing. | Number 0001 is a proud one.
reply all, work email | “Reply all” has made people famous. | “Per my last email” is how polite people shout.
casual friday | It's how people find out who owns band shirts. | Friday jeans walk differently.
monday morning, its monday, it's monday, hate mondays, ugh monday | Mondays have a bad press agent. | Nobody has ever written a song about loving Mondays. | Mondays need a run-up.
its tuesday, it's tuesday | Tuesday is Monday without the excuse. | Tuesdays get tacos, so somebody was on their side.
its wednesday, it's wednesday, hump day | That first d in Wednesday does nothing all week. | Wednesday's the top of the hill.
its thursday, it's thursday | Thursday is almost Friday, and knows it. | Thursday's named after Thor. Big shoes for a Thursday.
its friday, it's friday, finally friday, love fridays | Friday afternoon has about ten minutes in it. | Fridays have better posture.
its saturday, it's saturday, love saturdays | Saturday's the only day without a Monday next to it. | Saturdays start slowly, if they're left alone.
its sunday, it's sunday, love sundays | Sundays have two halves, and the second one's shorter. | Sunday smells of something in the oven, I've heard.
stethoscope | It's always cold. Every single one. | It hears the oldest drum there is.
cb radio, on the cb | There are people out there with wonderful names on the radio. | It's a whole country of voices at night.
dashcam, dash cam | It remembers more of the road than anybody. | Mostly, it films very good sunsets.
tool belt, toolbelt | It makes a sound when it walks. | Left side or right side for the tape measure?
coffee run, office coffee | Five orders, and one of them is a paragraph. | The one who goes gets to pick the cookie.
office plant, desk plant | It lives on leftover water and kindness. | What's its name? Office plants tend to have one.
supply closet, office supplies | It has a smell like September. | There are enough sticky notes in there for a century.
performance review, work evaluation | “Meets expectations” is a funny kind of compliment. | A whole year in one little box.
training video, work training, onboarding | The people in those videos have never met a real Monday. | Click “next” to continue. And again.
employee of the month | Somewhere there's a wall with the same smile twelve times. | Does the parking spot come with it?
company car, work truck, work van | There's a glove in every corner and a receipt in every gap. | The radio's set to somebody else's station.
lost the file, lost my file, save my work, save my file, save the file | That little disk is a picture of something children have never seen. | “Save” is the shortest word with the longest regrets.
`;
