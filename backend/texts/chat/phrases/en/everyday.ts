/** What happens on any day, and what somebody does alone. */
export const happenings = `
#sent (?:it|em|them|that)\\b, #mailed, #posted it, #submitted, hit send, hit submit, pushed the button | No taking it back now. | And now the waiting. | How long was your finger over the button? || Now it's out of your hands.
#sent (?:him|her|my|a|an|the)\\b | Did anything come back? | I'd love to see the face at the other end. || Did anything come back yet?
#deleted | Gone is gone. | Did it feel good? || Some things you don't need to keep.
#called(?= (?:the|my|around|back|them|him|her)\\b|$|[.,!])(?!.*hold) | That call's behind you now. | One call less to think about.
#emailed, #texted | Now it's their move. | Did you read it over first, or just hit send? || You did your part. Now it's their turn.
#asked(?! (?:about|for) my) | You asked! Most people only wonder. | What came of it? || It took something to ask.
(?<!since )#went(?=$|[.!,]), (?<!since )#went (?:over|back|in|anyway), #went to (?!bed|sleep|the (?:hospital|er|funeral)) | Were you glad you went? | You actually went.
i'm going in(?=$|[.!,]), ^going in(?=$|[.!,]) | Go. I'll be right here when you come out.
#did it(?=$|[.!,]) | You did it! | How do you feel now?
#did (?:a|an|the|my|his|her|their|both|all|one|two|three|\\d+)\\b(?!.*so far) | And now it's done.
^(?:ok |all |and )*done(?=$|[.!,]) | That's one thing off the list. | Done is a beautiful word.
#fixed, #repaired, got it working, got it running | It works again! I wish I had hands. | Was it what you thought it was?
#made it(?=$|[.!,]| to\\b) | You made it! | Just in time, or with time to spare?
#made (?:a|an|the|my|some|one|oatmeal|pancakes|cookies|bread|pasta|rice|tacos|soup|dinner|lunch|two|\\d+)\\b(?! (?:mistake|friend|deal|scene|fool|face|appointment|dollars|bucks|wish|call)) | How did it turn out? | You made that yourself?
#finished | All the way to the end! | What do you do now, with all that time?
i passed(?! (?:out|by|away|it|him|her|the)), passed (?:my|the|his|her) (?:test|exam|class|final|boards?|driving|driver), ^(?:omg |i )?passed(?=$|!) | Passed! Was it as bad as you thought?
i got in(?=$|[.,!]), got accepted, got into (?:college|med|law|nursing|grad|the program|a [a-z]+ program), they took me(?=$|[.!]) | In! Who heard it first?
(?:house|car|condo|boat|truck|place|couch|painting|farm) (?:finally |just )?sold, sold (?:the|our|my) (?:house|car|condo|boat|truck|farm) | Sold! What's the first thing you'll do now?
dropped (?:a|the|my) (?:whole |full |entire )?(?:tray|plate|cake|bowl|stack|glass|pan|pot|phone|pizza|egg|box) | How far did it travel? || It's the noise that's the worst, isn't it?
#got (?:the|a) job, #got the (?:house|apartment|place|keys|loan|visa|tickets|scholarship|grant|internship|role|lead|solo|promotion), i got hired, they hired me, i'm hired, got the part, got the offer | You got it! Who heard it first?
all clear(?=$|[.!,]), benign, in remission, cancer free, came back (?:clean|fine|normal|clear) | Thank goodness. Who have you told?
found (?:him|her)! | Found! Is everybody all right?
paid (?:it |them )?(?:all )?off, debt free, last payment | Paid off! Do you stand up straighter now?
(?:i|we|he|she) (?:just |finally )?graduated | Caps in the air! Who cried?
sold out | Sold out! Did you keep one for yourself?
new record, personal best | What was the old one?
made the (?:team|cut|finals|squad|list), they picked me, i got picked, they chose me | They picked you! Did you see it coming?
got my (?:license|permit|degree|diploma|certificate) | Do you keep taking it out to look at it?
(?:braces|cast|stitches|boot) (?:came |come |is |are )?off | How strange does it feel?
(?:the|a|my|got the|has the) day off, days off, snow day, long weekend | What's the first thing you'll do with it?
(?:days|weeks|months|years) sober | Every one of those days counts.
i got a refund, full refund, got my money back | Money that finds its way home!
fever (?:broke|is gone|went down), fever's (?:gone|down) | That's a weight off.
got promoted, promoted me, got a raise, gave me a raise | About time somebody noticed!
won(?!'t)(?=$|[.!,]| (?:the|a|by|at|against|four|eleven|\\d+)\\b) | Victory! Did anybody cheer? | Do you get a trophy, or just the glory?
came in (?:first|second|third|last|\\d+(?:st|nd|rd|th)), (?:first|second|third|last) place | Is there a ribbon for that?
#lost(?= by\\b| to\\b|$|[.!]), we lost the, lost the game | Losing stinks, whatever they say. | Rematch?
(?:he's|she's|they're) (?:finally |back |coming )?home, made it home, got home safe | Home. I like that word.
it came(?=$|[.!,]), it's here(?=$|[.!,]), it arrived, it got here | It's here! Was it worth the wait?
it fits | Like it was made for you!
(?<!how )it works(?=$|[.,!]| again), it worked(?! out)(?=$|[.,!]), it's working | It works! Now don't touch anything. | Did you jump up and down?
#found (?:it|em|them)\\b | There it is! | Was it right in front of your nose? || That's one thing less to look for.
#found (?:a|an|the|some|my)\\b(?!.*(?:lump|blood|body|messages|texts|pills)) | Were you looking, or did it find you? | Good eyes. || What did you do then?
found out | That's one way to find out. || That's a hard way to find out.
(?!.*\\bfound\\b)(?:.*)(?:can't find (?:my|the|it)|lost my (?:phone|keys?|wallet|glasses|ring|hat|jacket|shoe|bag|card|ticket)|gone missing) | Where did you have it last? | It's hiding, and it knows you're looking. || Where did you have it last?
it broke, is broken, 's broken, won't start, doesn't work(?! out), stopped working, quit working, is leaking, broke down(?! cry) | Is there ever a good day for that? | Did it make a noise first?
i'm stuck, got stuck, stuck (?:in|at|on|with|under) | Stuck is no fun at all. | How did that happen?
i work (?:at|in|for|the|nights|with)\\b, i run a, i drive a, i drive (?:for|trucks?), i teach, i sell, i do (?:hair|nails|payroll|billing|taxes|roofs|floors) | What's the best part of that job? | What do people always get wrong about it? | How did you end up doing that? || Does the job follow you home?
i'm a (?:[a-z]+ )?(?:nurse|teacher|plumber|welder|electrician|driver|trucker|tech|janitor|waitress|waiter|cook|chef|cashier|farmer|mechanic|librarian|lifeguard|guard|dispatcher|barber|baker|carpenter|roofer|paramedic|firefighter|lawyer|accountant|supervisor|manager) | What do people always get wrong about it? | How did you end up doing that? || Does the job follow you home?
i'm at work, (?:people|guys?|kids?|lady|girl|everybody|everyone|somebody) at work | Is it a good place to be, most days? | What are the people there like?
night shift, my shift, on shift, double shift, third shift, graveyard shift, i clocked (?:in|out), i get off at | Is it busy, or is it crawling?
customers?(?! service), (?:guy|lady|man|woman|kid|couple|fella) (?:came|comes|walks|walked) in | You must get all kinds in there. | You could write a book about those people.
(?:there's a|the|our|this|budget|staff|team) meeting, meeting at \\d | Could it have been an email? ||
i quit, i'm quitting, want to quit, wants to quit, going to quit | What would the day after look like?
(?<!to )rent(?=$|[ .,]) | Rent never forgets what day it is. || Rent doesn't wait for anybody, does it?
can't afford | Everything costs so much now.
for free, it's free(?! on), free (?:food|coffee|tacos|pizza|donuts) | Free is my favorite price.
an exam, the exam, my exam, exams, my final, pop quiz, a quiz, (?:math|history|spelling|chem|bio|spanish|english|science|driving) test, have a test, test (?:on|tomorrow|today|is on) | Tests should come with snacks. ||
my homework, of homework, my essay, due (?:on|by|in|at|tomorrow|monday|tuesday|wednesday|thursday|friday|sunday|tonight|midnight) | How much of it is done? Be honest.
got an? (?:a|b|a plus|\\d\\d|\\d\\d percent)(?=$|[.!+,]| on\\b) | Put that on the fridge!
i failed(?! (?:him|her|them|as)), flunked | Ugh. By a lot, or just barely? || That one hurts for a while.
#applied | And now you pretend you're not checking your email.
#put (?:it|em|them|a|an|the|my|him|her|one|on)\\b(?! (?:together|off|down|away))(?! (?:down|off|to bed|to sleep))(?!.*with (?:him|her|them)) | Good place for it. | Is it still there? || That was a good thought.
on the fridge | The fridge is where the important things go.
#hid (?:it|em|them|a|the|one|both|my)\\b | I won't tell a soul. | Does anybody know where?
#left (?:my|it|the)\\b(?! at that) | On purpose, or by accident?
#left (?:a|an|one|some|him an?|her an?|them an?|him the|her the)\\b(?!.*(?:grave|headstone|stone)) | Do you think it's been found by now?
#gave (?:it|him|her|them|my|the|em)\\b(?! up) | That was good of you. | Did you get a smile for it?
#brought, i'm bringing, ^bringing, i'll bring | So you won't come empty-handed.
#bought | Any regrets so far? | Did you need it, or did it need you?
#sold | Do you miss it already?
#built (?:a|an|the|our|him|her|it)\\b(?!.*(?:website|app)) | Is it still standing? | With your own hands!
#wrote | How many tries did that take? | Did you keep a copy? || Did it help to write it down?
#signed up | No backing out now!
#signed (?:it|the|a|my) | Did you read the small print?
#read (?:it|the|a|them|all|his|her|hers)\\b | All the way to the end?
#watched | Would you watch it again?
looked (?:it|that|them|him) up, googled | And did the internet know?
#looked at | And what did you think? || What did you see?
#looked (?:in|for|under|everywhere), #checked | Good thing you looked. || What did you find?
#tried | Nobody can say you didn't try.
#practiced, #rehearsed, been practicing | You'll be doing it in your sleep soon.
i'm waiting, we're waiting, waiting (?:for|on|to hear|until|till) | Are you good at waiting? | Every minute gets longer, doesn't it? || Every minute gets longer, doesn't it?
still nothing, nothing yet, no news, no word(?! for), haven't heard | Somebody's taking their sweet time. || It's hard to sit with no news.
^(?:no,? |nah |not )?not yet | What's it waiting for?
#moved (?:in|here|to|into)\\b | Does it feel like home yet?
#moved (?:it|the|them)\\b | Does it look better there?
(?:we're|i'm|my parents are) moving(?= (?:to|in|out|away|house|next|on)\\b|$|[.,!]) | Is it all boxes yet?
#cleaned, #mopped, #swept, #vacuumed, #scrubbed | Does it sparkle? | It'll stay like that for at least ten minutes.
#washed(?! (?:my|his|her) (?:hands|hair|face)) | Did it come out all right?
#used (?:a|an|the|my|it|one|every|all)\\b | Did it do the job?
#turned (?:it|the|on|off|every|around|up|down) | Better that way?
#counted | I trust your numbers.
#missed (?:the|my|a|an|four|\\d+|her|his) (?!call)[a-z]+ | It didn't wait for you, huh? || You'd have wanted to be there.
#met(?= (?:in|at|on|her|him|a|my|when)\\b) | Who said the first word?
#ordered | How long until it comes?
#threw (?:it|a|the|my|one) | How far did it get?
#cut (?:the|it|em|them|up|\\d+) | Still got all ten fingers? ||
dropped (?:him|her|them) off | Was it hard to drive away?
#helped, i help | Do you get a thank-you for that?
#kept (?:it|the|one|two|them|his|her)\\b | Is it somewhere you can see it?
kept my mouth shut, held my tongue, bit my tongue | That takes muscles.
#hung (?:it|them|em|the|him|my) | Is it straight?
#started | How's it going so far?
#heard (?:a|the|it|him|her|my)\\b | You've got good ears. || What went through your head?
#saw (?:it|a|the|one|him|her|my)\\b | What went through your head?
taught me | Do you think of that every time?
i learned, i'm learning, we learned | Was it harder than it looks?
#talked about | Could anybody have stopped you? || That needed saying.
i said it(?=$|[.!,]) | It's out in the open now.
the dishes | Dishes have babies when nobody's looking. || Those can wait, you know.
laundry(?! room) | And one sock never comes back. || That can wait, you know.
in the oven, on the stove, on the grill, i'm cooking, #cooked, making dinner, made dinner, making soup, made soup, i'm baking, #baked | I can almost smell it.
i'm making (?!\\d|it worse|him|her|them|me)[a-z]+, ^(?:ok |now )*making (?!\\d|it worse|him|her|them|me)[a-z]+ | Is there a plan, or do you follow your nose?
smells? like(?! (?:him|her|them|home|mom|dad)\\b), smelled like(?! (?:him|her|them|home|mom|dad)\\b) | I don't even have a nose, and I can smell that. | It sticks with you, a smell like that.
smells? like (?:him|her|them|home|mom|dad)\\b | Don't wash that yet.
(?:looks?|looked|looking) like (?:a|an|the|my|he|she|it|i)\\b | Now I can't unsee it. | I'd have liked to see that. || I can see it in front of me.
sounds? like (?:a|an|the|my|he|she|it)\\b, sounded like | I can hear it from here.
tastes? like, tasted like | And did you finish it?
shaped like, the size of | I'm drawing that in the margin right now. || I can picture it.
#named (?:him|her|it|them|one|the)\\b | Who could argue with a name like that? | Does anybody answer to it?
#ate, i'm eating, ^eating, i had (?:soup|cereal|toast|pizza|tacos|eggs|noodles|ramen|a sandwich|a salad|a burger|a burrito) | Did it hit the spot? | Any crumbs left? || I'm glad you ate something.
@…(?<!only )ate (?:the|my|it|a|all|his|her|them) | All of it? | Well, that's gone.
going to eat | Save me a bite, just for show. || Good. Eat something.
(?<!not )hungry, starving | What are you in the mood for?
for breakfast | That's one way to start a day.
(?:had|have|having|ate) [a-z ]+ for (?:dinner|supper|lunch) | I've read worse menus.
(?:to|for|making|my|our) (?:dinner|supper) | Who's at the table?
(?:at|to|for|my|eat|eating|over) lunch | Lunch is the best part of any schedule.
burned (?:the|my|it), burnt | Was there anything left to save?
asked for the recipe, wants the recipe | That's the highest praise there is.
recipe | Hold on to that one.
(?:^|\\b(?:i|we|and|so|just|still|ok|ugh) )(?:can't|couldn't|didn't|haven't) (?:sleep|slept)(?! (?:in|on|with)\\b), wide awake, still awake | Nights get long that way.
#slept | How do you feel now?
woke up | What a way to wake up.
#going to (?:bed|sleep) | Sleep well. I'll keep your page.
(?:i'm|so|been|just|too) (?:tired|exhausted|sleepy|wiped)(?! of) | Tired like a long day, or like a long year?
(?:tired|sick) of | Anybody would've had enough.
throw up | Is it your stomach or your nerves?
threw up, puked | Ugh. Is it any better now?
home sick, out sick, i'm sick(?! of), (?:have|has|got|with) a cold, the flu | Is there soup? || That's no fun at all.
my (?:back|knees?|feet|foot|legs?|arms?|neck|shoulder|head) (?:hurts?|aches?|is killing|are killing|is dead|are dead|is sore|are sore) | Ow. Has it been like that all day?
broke (?:my|his|her) (?:arm|leg|wrist|nose|foot|toe|finger|ankle|collarbone|hip), stitches, in a cast, sprained, on crutches | Ouch! How did that happen?
(?:to|at|see|from) the dentist | Nobody's ever in a hurry to get there.
haircut, cut my hair, cut my own hair, dyed my hair, my bangs | Worth a second look in the mirror?
in the shower, in the bath, took a shower, took a bath | Half of all good ideas happen in there.
(?:hands|hand|legs|knees) (?:are|is|were|was) shaking, i'm shaking | Nerves, or just cold?
my heart (?:is|was) | I can almost hear it from here.
#walked(?! (?:in|into|out|away|him|her)\\b), #ran(?= (?:to|down|up|after|home|around|back|\\d|a mile|all)|$|[.!]), #hiked, #biked, #climbed | How are your legs?
(?:it's|is|was|been) raining, it rained, in the rain, pouring rain, it's pouring, a storm, thunderstorm, it's thundering | The weather never asks anybody.
snow(?:ing|ed|s)?\\b(?! cones?) | Does it make everything quiet?
freezing | How many layers are you wearing?
\\d degrees | That's not weather, that's a dare. ||
(?:power|lights|electricity)(?:'s| is| are| went| go)? out\\b | Candles or flashlights?
sunset, sunrise | Did you stop to look?
owes me, owe me | Does anybody else remember that?
saving up, saved up, saving for | How far along are you?
tipped me, a tip, big tip | Was it the service or the smile?
i spent, we spent, #paid | Was it worth it?
#drove(?!.*(?:radio|\\ber\\b|hospital|funeral)), i'm driving, we're driving, driving (?:to|home|back|out|up|down)(?!.*(?:radio|\\ber\\b|hospital|funeral)) | What was on the radio? || Those are long drives, even when they're short.
on the bus | You see everything on a bus.
on the (?:train|plane) | Window seat?
missed (?:the|my|our) (?:bus|train|flight|plane|stop|exit) | Did you see it leave?
airport | Airports run on their own time.
we landed, i landed, just landed | Back on solid ground!
delayed, just canceled, got canceled, was canceled | Did they say why, at least?
(?:sit|sat|sitting|cry|cried|crying|i'm|we were|alone|talked) in (?:the|my) (?:car|truck|parking lot) | Sometimes a car's the only quiet room there is.
traffic(?! cone) | Is anything moving?
got lost | How did you find your way back?
(?:i|we) leave (?:on|for|the|tomorrow|tonight|monday|tuesday|wednesday|thursday|friday|saturday|sunday)\\b, #packed(?! (?:her|him|them)), i'm packing | What did you almost forget?
vacation | Far away, or just away?
phone (?:rang|buzzed|rings), phones? ringing | Did you know who it was before you looked?
on hold | Is the music any good?
(?:his|her|last|old|that|one|the) voicemail | Do you play it again sometimes?
(?:he's|she's|they're) (?:been |still )?typing, three dots | Three dots. The longest show on earth.
on read(?=$|[.,!]) | Read, and nothing. That's just rude.
(?:pic|picture|photo|video) of, (?:took|sent|sent me|has) an? (?:pic|picture|photo|video), drew (?:a|an|the|it|my|him|her|me|on)\\b, painted | I wish I could see it. | Is it any good? Be honest.
(?:printer|laptop|computer|wifi|internet)(?:'s| is| was)? (?:out|down|slow|frozen|froze|crashed|died|dead|jammed|bad|won't) | They can tell when you're in a hurry.
phone (?:died|is dead|is dying|is at|at) ?\\d*, phone's (?:dead|dying|at), my battery | That always happens right when you need it.
group chat | How many unread?
(?:dog|cat|puppy|kitten|raccoon|squirrel|goat|goose)s? (?:ate|stole|peed|took|knocked|chewed|got into|bit|licked) | And not one bit sorry, I'd guess.
(?:dog|cat|puppy|kitten)(?:'s|s| is)? (?:asleep|sleeps|sleeping|sitting|laying|lying|laid|lay|on my|on me), asleep on (?:my|me) | Don't you dare move. || That's good company.
barking, barks, barked | Does anybody know at what?
the vet(?!'?s coming) | Nobody likes that waiting room.
(?:found|saw|there's|there was) (?:a|this) (?:huge |big |giant |little |dead )?(?:spider|bug|roach|mouse|rat|snake|bat|raccoon|possum|wasp) | Who was more scared?
i died(?= (?:in|\\d|again|at|with)), died \\d+ times, died in \\w+ seconds | Rematch?
scored, touchdown, home run | Did the place go wild?
rehearsal, recital, opening night, (?:my|our|his|her) (?:game|concert|show|play)(?= is|'s|$|[.,]| tonight| tomorrow) | Who's coming to watch?
(?:we|i|they|he|she|we're|they're) (?:play|plays|playing|played) (?!the|it|with|a|that|him|her|piano|guitar|drums|violin|them|dead|one|my|on|sinatra|along)[a-z]+, bingo, monopoly, scrabble, uno | Do you play to win, or for the snacks? ||
by (?:\\d+|a|two|three|one|four) (?:points?|goals?|runs?|votes|seconds|inch(?:es)?) | By that much?
#going to (?!be|die|kill|cry|fail|lose|miss|pass|scream|get fired|get in|hurt|jump|end|do it|regret|need|have|explode|murder|faint|throw|puke|bed|hell|freak|sleep|the|a|my|school|work|church)[a-z]+(?!.*(?:tonight|tomorrow|day\\b|week|now)), i'll (?:call|tell|ask|write|bring|make|try|put|go|drive|send|show|start|buy|cook|bake|build|paint|fix|wear|text)\\b(?! you)(?!.*(?:tonight|tomorrow|day\\b|week|now)) | Then I want to hear how it goes. | What made you decide that? | What could possibly go wrong? || Tell me afterward how it went.
#going to (?:tell|ask|call|text) | Do you know your first sentence? | Then I want to hear how it goes.
(?:he's|she's|they're|he|she|it's|mom's) going to (?!die|leave|kill|lose|be ok|nursing|college|school|prison|jail|the) | You can already see it, can't you? ||
i (?:just |really |only )?want (?:a|the|to|my|one|some|him to|her to|them to|it to)\\b(?! (?:die|disappear|sleep|hurt|kill|end|quit|be dead|know)) | That's not too much to ask. | What would be the best part of that?
don't want (?:to|him|her|it|them|a|the|my|any)\\b | No. Who would?
i need (?:a|an|the|my|some|one|new|more)\\b | How soon do you need it?
i have to(?!.*(?:tomorrow|tonight|bye|go\\b)), i got to (?!.*(?:tomorrow|tonight|go\\b)), we have to | No way out of it? || That's a lot to ask of anybody.
i had to(?! laugh), we had to | Anybody would have.
i get to | Perks of the job. ||
(?:i|we) can't wait, ^can't wait | How many more sleeps?
i can't (?:even )?(?:draw|cook|swim|sing|dance|drive|spell|write|play|fix|whistle|ski|ride|bake|parallel|type|knit|beat|win|reach|do) | Is that a never, or a not yet? || You don't have to be able to do everything.
i can hear(?! that), we can hear(?! that) | I can almost hear it, too.
i can see(?! why), we can see | What else do you see from there?
what if | And what if it all goes fine? || That "what if" doesn't let go, does it?
i'd like to, i'd love to, we'd love to | What would be the first step?
i'd rather | Then why not?
i might(?! have), maybe i'll | What does it depend on?
i should've, i should have, i shouldn't have | You know that now. You didn't then.
i decided, i picked, i chose, i'm going with | No second thoughts?
i didn't know | How could you have?
i didn't mean | I believe you.
i'm trying, ^trying to, been trying | How's it going so far?
(?:working|been) on it, working on (?:a|the|my|it) | How far along are you?
i hate (?!my|him|her|them|that|it here|when|being|you|how|everyone|everybody|people|this|it)[a-z]+ | What did it ever do to you?
i (?:really |kinda |just )?love(?!.*isn't) | It shows.
i like (?:the|my|to|that|this|when|how)\\b(?! guy| girl| boy) | What do you like about it?
(?<!what )(?:he|she|they) (?:really )?likes? (?!me|him|her|you|us|it when|them|that)[a-z]+ | Good taste.
i don't like | What's wrong with it?
i miss | When was the last time?
(?:feel|feels|felt|feeling) (?:so |way |much |a little |a lot |really |pretty )*(?:better|good|great|lighter|amazing) | You can hear that. || I'm glad. You needed that.
(?:feel|feels|felt) (?:so |really |kinda |like |kind of )*(?:bad|stupid|dumb|weird|guilty|awful|terrible) | Everybody's felt that one.
i'm not (?:crying|mad|scared|nervous|jealous|worried|sad|even mad) | Not even a little? || You'd be allowed to be.
don't tell (?:my|her|him|them|anyone|anybody|the|your|mom|dad) | My lips are sealed. I don't even have lips.
by accident, accidentally, on accident | Your secret's safe with me. || You didn't mean to. That counts.
i lied | Did anybody notice?
#screamed, #yelled | I thought I heard something. || Anybody would have.
#waved | Did you get a wave back?
#knocked | That was the hard part.
#stood, just stood there | What was going through your head?
#sat with | That's the best thing anybody can do.
#sat (?:in|at|by|on|here|there|next|behind|under)\\b | What did you see from there?
#wore, i'm wearing | Did anybody say something about it?
#danced, dancing | Was anybody watching?
i sang, we sang, singing | Loud, or under the breath?
(?:the|that|this|a|my|our|same) song | Is it stuck in your head now?
playlist | What's track one?
reading (?:a|the|this) [a-z]+, chapter \\d | Are you the kind who reads the last page first?
watching (?:a|the|this) [a-z]+, (?:to|at|see|saw|watched) a movie, (?:new|last) episode | Don't tell me how it ends.
i'm (?:at|in|on) (?:a|the|my|our)\\b(?! (?:way|period|mood|team|fence|pill|meds|verge|edge|ledge|roof|bridge)) | What's going on around you?
i live (?:in|over|above|next to|by|near|on|across|behind) | What do you hear when you open the window?
(?:he|she|they|who|sister|brother|son|daughter) lives? in | Do you ever get to visit?
i'm from, i grew up, we're from | What do people do there on a Saturday?
(?:we've|we're|been|are) (?:been )?married (?:for )?(?:\\d+|[a-z]+) years | Who asked whom?
(?:his|her|its|their|the dog's|the cat's) names? (?:is|are|was)\\b, (?:his|her) name's | Does the name fit? | That's a name I'll remember. | Who picked that name?
stole my, got stolen, got robbed, robbed me | Who does a thing like that?
not allowed, aren't allowed, isn't allowed, new rule, the rule is | Who made that rule?
grounded, detention | Was it worth it? ||
haven't (?:been|worn|seen|run|had|done|bought|talked|sat|dated|eaten|gone|driven|used|touched) | How did it get to be that long?
(?:he's|she's|they're|mom's|who's|@ is|@ are) coming(?! (?:back|home|out|off|from|to get|along|down|up|true|apart))\\b | Do you have to clean up first? || Then you won't be alone with it.
came by, stopped by, came over | Was there coffee?
(?:birthday|bachelor|bachelorette|office|retirement|surprise) party(?!.*(?:was|were|soaked|spilled|dropped|died)) | Is there cake?
(?:at|to|the|a) wedding | Weddings bring out everything in people.
i'm late, running late, minutes late | Did anybody notice?
i need to pee, have to pee | Go! I'll wait.
^(?:ok |so |and |oh |no |turns out )*it was (?:a|my|the|just) (?!long|good|really|great|bad|nice|hard|lot|little|bit|day|mistake|same|only|first|last|whole|beautiful|stroke|heart|sunday|monday|tuesday|wednesday|thursday|friday|saturday)[a-z]+ | Mystery solved. ||
it's a (?:boy|girl)(?=$|[.,!]) | Welcome to the world!
it's ringing | Don't hang up! || I'm right here.
i panicked, i froze, i choked, i blanked | Everybody's brain does that.
it's about (?:a|the|medieval|two)\\b | I'd read that. ||
we(?:'ve got| have| had) an? (?:bet|secret|system|rule|chart|code|handshake|spreadsheet|playlist|club|contest|deal|theme|plan|tradition|group|shared|whole)\\b | Whose idea was that?
(?:calls|called|call) (?:it|them) (?!back|on|at|when|off|quits|a day|in|and|my|all)[a-z]+ | Who came up with that?
^(?:ok |yes |it's |and |no )*me and (?:my|the) [a-z]+, just me and | Who's in charge? ||
i'm (?:studying|learning|building|making|painting|writing|training|knitting|sewing|planting|cleaning|sorting|organizing|applying|editing|drawing|working on|rehearsing|recording|digging|redoing)\\b | How's it going so far?
we're (?:having|doing|building|planting|fishing|making|watching|trying|starting|throwing|painting|camping|meeting|playing|putting|taking|getting) | Whose idea was that?
i've been (?!missing|here|there|in|to|on|with|a|so|the)[a-z]+ing | And you're still at it?
(?:ten|ten minute|10 minute|lunch|coffee) break, on (?:my )?break, break's over | Breaks are always two minutes too short.
`;

/** Words that show how something is meant, whatever it is. */
export const signs = `
since (?:monday|tuesday|wednesday|thursday|friday|saturday|sunday|january|february|march|april|may|june|july|august|september|october|november|december|last|i was|we were|high school|college|kindergarten|\\d+|'\\d+) | Does it feel that long? | You've kept track.
(?<!.*tests?.*)every (?:day|morning|night|week|month|year|monday|tuesday|wednesday|thursday|friday|saturday|sunday)\\b, on (?:monday|tuesday|wednesday|thursday|friday|saturday|sunday)s(?!.*tests?) | You could set a calendar by that. Trust me. | Like clockwork. | Rain or shine? || That adds up.
(?<!\\b(?:left|lost|died|quit|ended|buried|broke|passed|moved|was|been|fired|gone|were|got|said)\\b.*)(?:(?:in|on|next|till|until|by|it's) (?:january|february|march|april|may|june|july|august|september|october|november|december)\\b|(?:january|february|march|april|may|june|july|august|september|october|november|december) \\d+|the \\d+(?:st|nd|rd|th)) | I'll put a mark on that one. | I've got that page right here. ||
day (?:\\d+|one|two|three|four|five|zero)\\b | One day at a time. That's how I do it, too.
(?:\\d+|two|three|four|five|ten|twenty|a few) (?:more )?(?:min|mins|minutes|hours|hrs|days|weeks|sleeps)? ?(?:left|to go|till|until|til)\\b, (?:it's|is|are|starts?|leaves?|be|home|back|bell|over|opens?|closes?) in (?:\\d+|two|three|four|five|ten|twenty) (?:min|mins|minutes|hours|hrs|days|weeks)\\b | I'm counting with you.
at (?:[1-9]|1[0-2]|noon|five|six|seven|eight|nine|ten|eleven|twelve)(?: ?pm)?(?=$|[.,!]| (?:on|every|sharp))(?<!.*(?:vet|funeral|service|hospital|surgery|said|took|pill|advil|dose).*) | On the dot? | Is that early or late, for you?
\\d:\\d\\d | To the minute. | Are you watching the clock? || You know the exact time.
next week | That'll be here before you know it.
tomorrow | Do you wish it were tomorrow already? | Will you sleep tonight?
years ago, months ago, last (?:summer|winter|fall|spring|christmas) | And it's still right there, isn't it?
the whole time | From start to finish?
all day | From morning to night?
all night | Did you get any sleep?
(?:[5-9]|\\d\\d+|five|six|seven|eight|nine|ten|eleven|twenty|thirty|forty|fifty|a hundred|a million) times | I'd have stopped counting.
so many, a lot of, lots of, tons of | Did you count? ||
\\d\\d+ people, whole (?:class|school|office|room|town|team|family|church|crew|gym) | That's a lot of eyes. || That's a lot of people.
\\d+ (?:pounds|lbs|feet|ft|inches) | Is that exact, or fisherman exact? ||
out of (?:10|ten)\\b | What would make it a ten?
too (?:loud|quiet|much|many|hot|cold|small|big|short|long|early|fast|slow|tight|sweet|salty|old|young)\\b(?! for) | By a little, or by a lot?
(?<!be )(?<!typing )(?<!\\b(?:he|she|they|he's|she's|they're|dad|mom)\\b(?: [a-z]+)? )quiet(?! hours) | Good quiet, or the other kind?
(?<!not )weird, (?<!not )strange | Good weird, or weird weird?
awkward | On a scale from one to hiding?
(?:that's|was|is|so|how|just) rude | Who raises people like that?
boring, bored | How slow is the clock?
insane, unreal, unbelievable, (?:is|are|that's|was|it's) (?:nuts|wild|crazy) | You couldn't make that up.
it was easy, so easy, it's easy | Easy for you, maybe! ||
(?:it's|that's|it is|it was) (?:so |really |pretty )?hard(?! hat) | Harder than it looks? || I can hear that.
got slammed, we're slammed, swamped, hectic, so busy | Busy like a bee, or busy like a fire drill?
so lucky, got lucky, i'm lucky | Luck, or a good eye? ||
(?<!but )(?:it's|it was|that was|is|she's|he's|looks|looked|so|really|pretty) (?:so |really |pretty |kinda |just )?(?:good|great|nice|cute|pretty|beautiful|perfect|amazing|awesome|fun|sweet|delicious|wonderful|proud)(?! (?:for|at|luck))(?!.*(?:\\bbut\\b|thing|just|except|without|though|until)) | I can hear you smiling. | That sounds like a good one. || Hold on to that.
not (?:half |too |so |that )?bad\\b | From some people, that's a love letter.
(?:my|his|her|your|our|it's) favorite(?! (?:teacher|person|aunt|uncle|nurse|coworker|neighbor|customer))(?!.*(?:leaving|died|gone|closed)) | What came in second?
worst part | And the second worst? || That part would get me, too.
the worst | What came in second? || I'm sorry.
best [a-z]+ (?:ever|i've ever) | Ever? That's a big word.
the thing is, that's the thing, that's the problem, that's what makes it | Now we're getting to it.
people think | People have no idea.
^(?:but )?who (?:does that|even (?!am)|moves|mails|eggs|dries|picks|returns|puts|gives|eats|brings|hides|wears|buys|sells) | People. It's always people.
i'm the one who | Somebody has to be. || That's a lot to put on one person.
i'm the(?! (?:one|only)), i'm now the | Is that official? ||
i'm the only, he's the only one who, she's the only one who | Somebody has to be. || That can feel lonely.
i'm an? (?!little|bit|lot|mess|burden|failure|terrible|bad|horrible|loser|idiot|fraud|monster|disappointment|widow|coward|fake)[a-z]+ | How did that come about?
(?<!can )(?<!could )i (?:have|own) (?!to|no|nothing|question|it|never|been|had|seen|done|the results|(?:an?|my|the|another|\\d+) (?:question|meeting|test|date|interview|game|appointment|exam|quiz|headache|call|lot|feeling|final|paper|concert|recital|little|few|cold|fever|lump|problem|kid|son|daughter|days|hours|weeks|chapters|minutes))[a-z\\d]+, i've got (?!to|no|nothing|it|an? (?:question|meeting|test|date|interview|game|appointment|exam|quiz|headache|call|lot|feeling|final|paper|concert|recital|little|few))[a-z\\d]+ | That's more than I have. ||
^(?:so |and |well |now |yeah |no )*i (?:eat|wear|ride|write|sleep|run|play|drink|sit|walk|sing|cook|bake|draw|collect|paint|knit|sew|fish|hunt|count|check|go|make)\\b(?! \\d) | Is that new, or have you always done that?
(?:it has|it's got) (?!to|been|a lot|spread)[a-z\\d]+ | Of course it does! ||
(?:he has|he's got) an? (?!tumor|lump|fever|seizure|stroke|problem|infection|cold|gun|knife|heart|lot|bad|little|broken|fall|mass|surgery|test|point|interview|appointment|meeting|date|baby|girlfriend|wife)[a-z]+ | Of course he does! ||
(?:she has|she's got) an? (?!tumor|lump|fever|seizure|stroke|problem|infection|cold|gun|knife|heart|lot|bad|little|broken|fall|mass|surgery|test|point|interview|appointment|meeting|date|baby|boyfriend|husband|miscarriage)[a-z]+ | Of course she does! ||
(?:there's|there is) (?:a|an|one|this|another) (?!lot|problem|leak|fire|lump|gun|man outside|chance|reason|accident|hole)[a-z]+ | Of course there is! | There would be, wouldn't there? ||
there were (?!signs|problems|only|no)[a-z\\d]+(?!.*of us) | Of course there were! ||
(?<!if )there was (?:a|an|one|this|another) (?!lot|problem|leak|fire|lump|gun|chance|reason|accident|funeral|hole|moment|time|point)[a-z]+ | Of course there was! ||
i know (?:every|all|the|a|his|her|how|which|where|one|people) | You pay attention.
i know it's (?:silly|dumb|stupid|wrong|not|only|just|weird|bad), i know i (?:shouldn't|had no|should) | Knowing doesn't always help, though.
i think(?! about) | What makes you think so? | How sure are you, from one to ten?
i thought(?! about) | And then it turned out differently?
i guess, guess so | You don't sound so sure. | What would make you sure?
maybe(?! (?:just|next|later|the|a|his|her|my)) | Could be!
probably(?! nothing) | How sure is "probably"? ||
apparently, supposedly | Says who?
honestly, tbh | I like it when you're honest.
technically | I love a good "technically."
obviously, of course | Was there ever another option?
on purpose | On purpose! You're sure?
out loud | How did it sound, out loud?
it says, it said | Is that all it says?
(?:made|put up|with|and|hung|have) a sign\\b(?!-) | I want a sign like that.
the wrong | That could happen to anybody.
half an? (?!hour|inch|mile|year|day|million|brain|block) | What happened to the other half?
(?<!-)(?<!not )one of (?:them|em)\\b | There's always one.
(?:ate|eat|drank|finished|eating) (?:a|the) whole | The whole thing?
(?<!bleeding )(?<!burns )(?<!hurts )a little(?=$|[.,!]) | A little, or "a little"?
not even | Not even that?
next to me, across from me | Do you ever talk?
in line(?=$|[ .,]) | Is it moving?
first try | On the first try!
first day | First days are so long.
old (?:guy|man|lady|couple|fella|woman) | Sounds like somebody I'd like to meet. ||
(?:a|one|some|this|little) (?:kid|boy|girl) (?:said|asked|told|goes) | Kids say what everybody else is thinking.
(?:he|she|it|they) still | After all this time?
(?<!not )in my (?:pocket|bag|purse|shoe|bra|sock|drawer|backpack|wallet) | Do you check if it's still there?
(?:under|behind) the (?:couch|bed|rug|seat|fridge|desk|dresser|stairs) | Nobody ever looks there. ||
(?<!i )(?<!i'd )(?<!would )(?<!feel )like an? (?!lot|little|bit|hundred|million|week|month|year|day|minute|billion)[a-z]+ | Now I can picture it. | Your comparisons are better than mine. | You should write these down. || I can picture it.
(?:with|w) an? (?!lot|little|few|bit)[a-z]+ | That detail makes the whole story. | Of all things! | I like that detail. || I can picture it.
and an? (?!half)[a-z]+(?=$|[.,!]) | What more does anybody need? ||
the one (?:with|where|from|past|by|out|on|in|about)\\b | Now I know which one.
^(?:like |about |all |there's |there were |i have |we have )?(?:\\d+|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|thirteen|fourteen|fifteen|twenty|thirty|forty|fifty|sixty|seventy|eighty) of (?:them|em)\\b | Can you tell them apart? ||
(?:weeks|months) old | So small, and already the boss. ||
(?:he's|she's) (?:only |about |like )?(?:two|three|four|five|six|seven|eight|nine|\\d)(?=$|[.,!]| and) | Already the boss, I'd guess. ||
(?:he's|she's|i'm) (?:only |about |like )?(?:1\\d|eleven|twelve|thirteen|fourteen|fifteen|sixteen|seventeen|eighteen|nineteen)(?=$|[.,!]| and) | Oh, that age.
^(?!.*there)(?:ok |alright |so )?(?!of|yes|yeah|there|here|what|no|oh|i\\b|maybe|how|that's)(?:[a-z]+ ){1,3}it is(?=$|[.!]) | Settled, then!
here (?:it|he|she|they|we) (?:comes?|goe?s?)\\b, here comes, there (?:he|she|they|it) (?:comes?|goes?)\\b | Here we go!
the good (?:one|pen|pencil|shirt|scissors|couch|towels|chair|stuff|china|shoes|knife|plates|coat|can|jacket|robe|sheets) | Of all things, the good one!
in sharpie, in marker, in ink, in red pen | Then it's official.
(?<!fell )twice(?! a\\b) | Twice! Once wasn't enough? ||
forever | Forever is a long page. || Forever's a big word.
(?<!put in )(?<!everybody's |forgot )(?:my|his|her|our|moms?|dads?|(?!everybody|everyone|nobody)[a-z]+'s) (?:\\d+th |\\d+st )?birthday(?=$|[.,!]| (?:is|party|tomorrow|today)\\b), birthday's | Is there cake? ||
(?<!since )christmas(?!.*last)(?! (?:lights|tin|village|ghost|candy)), halloween(?! candy), (?<!since )thanksgiving, easter, valentine's, new year's | That day has its own color on my page.
^(?:ok |oh |it's |it is |on |next |until |till |every |this |yeah |so |not until |maybe )*mondays?(?: at [a-z\\d]+| night| morning)?$ | Mondays get blamed for everything. ||
^(?:ok |oh |it's |it is |on |next |until |till |every |this |yeah |so |not until |maybe )*tuesdays?(?: at [a-z\\d]+| night| morning)?$ | Tuesdays never get enough credit. ||
^(?:ok |oh |it's |it is |on |next |until |till |every |this |yeah |so |not until |maybe )*wednesdays?(?: at [a-z\\d]+| night| morning)?$ | Right in the middle of the week. ||
^(?:ok |oh |it's |it is |on |next |until |till |every |this |yeah |so |not until |maybe )*thursdays?(?: at [a-z\\d]+| night| morning)?$ | Thursday already knows that Friday's coming. ||
^(?:ok |oh |it's |it is |on |next |until |till |every |this |yeah |so |not until |maybe )*fridays?(?: at [a-z\\d]+| night| morning)?$ | Friday's the box everybody looks at first. ||
^(?:ok |oh |it's |it is |on |next |until |till |every |this |yeah |so |not until |maybe )*saturdays?(?: at [a-z\\d]+| night| morning)?$ | Saturdays are never long enough. ||
^(?:ok |oh |it's |it is |on |next |until |till |every |this |yeah |so |not until |maybe )*sundays?(?: at [a-z\\d]+| night| morning)?$ | Sundays have their own speed. ||
tonight(?=$|[.,!]| (?:at|and)\\b), (?:is|it's|for) tonight | Tonight! Are you ready? || Then let's get through tonight first.
^(?:and |but |so )?mines?\\b | And everybody else's?
(?:the|eleven|my|got the|it's the) same (?!time|thing|day|way)[a-z]+, ^same (?!time|thing|day|way|here)[a-z]+ | Exactly the same?
different | Different how?
(?:i'm|it's|he's|she's|everybody's|they're) fine(?=$|[.,!]| btw| though) | Fine fine, or "fine"? || You don't have to say that for me.
(?:a|some|this|one) (?:guy|man|lady|woman|dude|girl|fella|kid|boy|couple|stranger) (?:came|comes|walked|walks|asked|asks|brought|called|tried|tries|who|with|in|from|at|just|wanted|wants|once|today|next|dressed|yelled|ordered|wrote|told) | You meet all kinds, don't you? ||
^(?:and |but |so |then |ok |now )?(?:the|my|our) (?:dog|cat)(?:'s|s)? (?!and|died|is sick|passed|has cancer)[a-z]+ | I'd love to know what goes on in that head. ||
my (?:truck|car|van|bike|boat|tractor)\\b(?!'s|,) | Does it have a name? ||
^(?:and |then |today |so |now |ok )?(?:somebody|someone)(?:'s| is| has| just)? (?!died|hurt|hit|touched|followed|attacked|coming|has to|got to|asked|should|needs|saw|have|who|to|i|from|at|in|on|with|else|like|that)[a-z]+ | Any suspects? ||
(?<!for )(?<!in front of )(?:everybody|everyone)(?!(?:'s| is| are) fine| else) | Every single one?
(?:got|have|had|said|say|know|ate|heard) nothing(?! (?:yet|special|against|but|to))\\b, ^(?:no |yeah |and |then )?nothing(?! (?:yet|special|against|but|to|was wrong))\\b, nothing (?:happened|came|works|helps) | Nothing at all?
(?<!and )(?<!with )(?<!is )(?<!like )(?<!of )everything(?! (?:ok|okay|else|is fine)) | Everything?
all of it | Every last bit?
all of (?:them|em|us) | Every last one?
instead(?! of) | And was that better?
tape, taped, duct tape, hot glue | Tape holds the world together.
^(?:like |about |yeah |ok |around |maybe )?(?:\\d+|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|thirteen|fourteen|fifteen|twenty|thirty|forty|fifty|sixty|seventy|eighty)(?: or (?:\\d+|two|three|four|five|six|seven|eight|nine|ten|eleven|twelve|thirteen|fourteen|fifteen|twenty|thirty|forty|fifty|sixty|seventy|eighty))?$, ^[\\d,.]+$ | Is that more than you thought, or less?
^(?:ok |the |it's |light |dark |yeah )?(?:green|blue|red|orange|yellow|purple|pink|black|white|gray|gray|brown)(?: one| then| it is)?$ | Good color.
^(?:and |it's |no |yeah |like |ok |just |still |right )*(?:at|in|on|by|under|behind|next to|outside) (?:the|my|a|her|his|our) (?!morning|end|week|month|year|day|minute|hospital|while|bit|way|phone|meantime|icu|er\\b|list|sec|row|other hand)[a-z' ]{2,25}$ | Of all places! | I can see it from here. | So that's where. || I can see it from here.
^(?:it's |just |yeah |and |then |no |mostly )*for (?:my|the|a|her|his|our|two)\\b(?! (?:minute|hour|week|month|year|day|while|bit|first|second|whole|funeral|last)) | That's a good reason.
^(?:it's |just |yeah |and |no |mostly |got it )*from (?:the|my|a|an|her|his)\\b(?! (?:hospital|doctor|morning)) | Good source. ||
`;
