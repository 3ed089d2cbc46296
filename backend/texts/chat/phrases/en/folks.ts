/** What people do to each other, and what they say. */
export const happenings = `
(?<!if )@ wants? to(?! me), (?<!if )@ wanted to | What did you say to that? | Well, at least that's out in the open. | And what do you think of it? || And what do you think of it?
(?<!if )@ want(?:s|ed)? to know | What did you tell {whom}? || What did you tell {whom}?
(?<!(?:if|anything|what|whatever|all|thing|everything|like) )@ wants? [a-z\\d]+ | Is that doable? | Well, at least that's clear. || Is that something you can give?
(?<!(?:if|anything|what|whatever|all|thing|everything) )@ wanted [a-z\\d]+ | And? Did it happen? | Who could blame {whom}? || Who could blame {whom}?
@ (?:loves?|loved) (?:my|our) | Good taste. | Who wouldn't?
(?:everybody|everyone|people) (?:loves?|likes?), @ (?:likes|loves|liked|loved)(?! (?:me|you)\\b), they (?:like|love)(?! (?:me|you)\\b) | And you? | Good taste. | I'm starting to like the same things.
@ (?:likes?|loves?|liked|loved) (?:me|you) | Does it go both ways? | I can see why.
@ hates? me, @ hated me, @…mad at me, @…doesn't like me, @…don't like me, @…angry at me, @…upset with me | Did {who} say so, or is it a feeling? | That's hard to shrug off. || That's hard to shrug off.
@ hates?, @ hated | Always, or since something happened? | There's no arguing with that. || Always, or since something happened?
@ (?:sings?|sang|hums?|hummed|whistles?|whistled), @…singing, @…humming, @…whistling | Which song? | I'd like to hear that. || Which song is it?
@…(?:danced|dancing|dances) | To what song? | Please say you joined in. || I'm glad there was some dancing.
@…clapped, @…cheered, @…clapping, @…cheering, @…applauded, got applause, standing ovation | You don't get that every day. | Who started it? || You don't get that every day.
@…waved, @…waves | Did you wave back? | That's half a conversation. || Did you wave back?
@…winked | Did you wink back? | A wink! I've only read about those. ||
@…nodded, @…nods | And that was it? | A nod can mean a lot.
@…shrugged | That's all you got? | Shrugs should come with subtitles. || A shrug isn't much of an answer.
@…rolled (?:his|her|their) eyes, @…sighed, @…sighs, @…smirked, @…groaned | Were you supposed to see that? | I can practically hear it.
@…sent (?:me|us|a|an|back)\\b | Did you send something back? | That's one to hang on to. || Did you answer?
@…replied, @ wrote, @…texted(?! (?:him|her|them)), @…emailed me, @…commented, @…wrote on | What did you write back? | I'd have read that three times. | Did you expect that? || Did you answer?
@…(?:goes|went) ["“] | What did you say to that? | I can hear {whom} say it. | Word for word? || What did you say to that?
^["“][^"”]+["”][.!]*$ | Whose words are those? | Word for word, I take it. || Whose words are those?
i said (?:ok|okay|yes|sure|fine|of course)(?=$|[.!,]) | Did you mean it? | Well, that's settled.
(?<!(?:thing|what|everything|things|like|when|[.?!,;]) )i (?:just )?said(?! (?:sorry|no|it|that|so|already|i said)\\b)(?!.*\\balready) | How did that go over? | And what came back? | I'd have liked to see their face. || How did that go over? | It's out now. That took something.
(?<!(?:when|because|if|time) )i asked(?! for)(?!.*\\byou\\b) | And? What was the answer? | You asked! That's the hard part. || You asked. That took something.
i waved, i smiled, i winked, i nodded | Did you get one back? | That's half a conversation.
we laughed, we were laughing, we all laughed, we cracked up | What was so funny? | I'd have liked to be there for that. || You both needed that.
i laughed(?! too) | What got you? | You needed that.
i yelled, i screamed, i shouted | How loud are we talking? | Sometimes it just has to come out. || Sometimes it just has to come out.
i hugged, we hugged | That says more than a card. | Who let go first?
i (?:just )?(?:stood|sat) there | For how long? | Sometimes that's all you can do. || Sometimes that's all you can do.
@…(?:showed up|shows up|came over|came by|stopped by|dropped by|turned up|walked in), (?!(?:it|nobody|never|who|even|that|just|i|we) )[a-z]+ (?:just )?showed up | Quite an entrance. | Planned, or out of the blue? || Was it good to have somebody there?
@(?:'s| is| are) coming (?:over here|toward|toward|this way|up to me|right at) | Act natural! ||
@…(?:coming over|coming to|coming by|coming home|coming back|comes home|comes back|visiting|coming tomorrow|coming tonight|coming for|coming on), @…coming (?:sun|mon|tues|wednes|thurs|fri|satur)day | Are you looking forward to it? | Then you'll have company. || Will it help to have somebody there?
@ called(?=$|[.,!]| (?:this|last|yesterday|today|at|from|and|about|again|back|twice|while|to)\\b) | What did {who} say? | You picked up, I hope. || What did {who} say?
(?:calls?|called|calling) (?:it|him|them) (?!back|at|on|when|every|all|in|from|and|but|for|to|about|now|again|if|once|twice|after|before|today|tomorrow|tonight|yesterday|later|first)["“a-z], we call her, i call her [a-z]+$ | Who came up with that? | I wouldn't have thought of that name. || Who came up with that?
(?:his|her|its|their|[a-z]+'s) name(?: is|'s), (?<!my )name's (?!not), named (?:him|her|it|them) , (?:is|are|was|guy|one|girl|kid|dog|cat) named | Who picked the name? | That's a name you remember. | Does the name fit? || Who picked the name?
(?:spelled|spelled|got|misspelled|wrote|pronounced|said) my name wrong, misspelled my name, forgot my name | How did it come out? | Your name's the one thing to get right. || Your name's the one thing to get right.
@…(?:remembered|remembers)(?! when) | Did you expect that? | So it stuck. That says something.
(?<!(?:does|do|did) )@ knows?(?=$| about|[.!]), @ found out | Since when? | Well, that's one person less to tell. || How did {who} take it?
(?:everybody|everyone) knows | How did it get around? | Then it's not much of a secret. || How did it get around?
@…lives? with (?:us|me) | How's that going? | A full house, then. || How's that going?
@…lives? alone | Does somebody look in now and then? | That's a quiet house.
@ lives? (?:in|about|near|there|far|[0-9a-z]+ (?:hours?|miles|minutes|blocks)), @…lives? (?:next door|across the|down the|upstairs|downstairs) | Do you see each other much? | Now I've got a place to go with that.
my (?:girlfriend|boyfriend|wife|husband|fiance|fiancee|partner) (?:just )?(?:moved out|left me|walked out on) | Oh no. Did you see it coming?
@…(?:moved|moves|moving) (?:to|in|back) | And what does that change for you? | That's a lot of boxes.
@ left(?=$|[.!]) | Just like that? | And you stayed. || And there you were.
@…(?:took away|took my(?! (?:hand|arm|temperature|blood|order|side|picture))|stole|took it away|swiped), (?:somebody|someone) took, got stolen, was stolen | Did you ever get it back? | The nerve. || That's not right. | Did you ever get it back?
@…brought(?! (?:it|that) up) | Was that planned? | That beats coming with nothing. || It helps when somebody shows up with something.
@…gave (?:it|him|her|them|my [a-z]+) back, @…gives? it back | Back where it belongs. | Did you have to ask?
i gave (?:him|her|them|em|my [a-z]+) (?:the|a|that) look | I know that look. Everybody ducks. | Did it work? ||
i gave (?:him|her|them|em|my|the|mr|mrs|ms)(?! .*(?:look|finger|up)\\b) | Did you get a thank-you? | That was nice of you. || That was kind of you.
i let (?:him|her|them|em) | You're a softie. | And was that the right call? || That was kind of you.
@…(?:helped|helping) | Did you have to ask? | I'm glad you weren't on your own with it.
@…(?:showed|showing) (?:me|us) | And? What did you think? | Somebody's proud of that. || What did you think?
@…teaching (?:me|us) | Any luck so far? | Who's more patient, you or the teacher?
@…taught (?:me|us) | Did it stick? | Now it's yours. || That stays with you.
i taught, i'm teaching, i showed (?:him|her|them|my) | And? Any talent? | So you're the teacher now.
@(?:'s| is| are| was| were| got| looked| looks) (?:so |really |kind of |kinda |still |pretty |very )*(?:mad|angry|pissed|upset|furious) | Did {who} say why? | I'd keep a little distance until supper. || That's hard to be around.
@(?:'s| is| are| was| were| got| looked| looks) (?:so |really |kind of |kinda |still |pretty |very )*(?:sad|lonely|heartbroken|disappointed) | Do you know why? | You noticed. Not everybody would.
@(?:'s| is| are| was| were| got| looked| looks) (?:so |really |kind of |kinda |still |pretty |very )*(?:scared|nervous|worried|terrified|freaking out) | Does it rub off on you? | And you're the calm one?
@(?:'s| is| are| was| were| looked| looks) (?:so |really |kind of |kinda |still |pretty |very )*(?:happy|proud|excited|thrilled|glowing) | I can picture that face. | And that's catching, isn't it? || I can picture that face.
@(?:'s| is| was| got)(?: so| really| still)? sick(?! of) | Anything serious? | Poor thing.
@…(?:snores?|snoring|snored) | Lawnmower or chainsaw? | That goes through walls. || That goes through walls.
@…(?:lied(?! down)|lying to|lies to), lied to me | How did you find out? | That would stay with me, too. || That would stay with me, too.
@…cheat(?:ed|s|ing)? on | How did you find out? | There's no excuse for that. || How did you find out?
@…(?:cheats|cheated)(?! (?:death|on)) | And does it work? || How did you find out?
@…(?:ghosted|blocked|unfollowed|unfriended) me, left me on read, never (?:wrote|texted|called) back, @…(?:hasn't|didn't|never|won't|not) (?:answered?|repl(?:y|ied)|respond(?:ed)?|texted|text back|call back|called), no answer, no reply | How long has it been? | You'd think there'd be time for one word. || One word back would have been something.
(?:haven't|hasn't|aren't|not|don't|doesn't) (?:talked|talking|spoken|speaking|talk|speak)(?=$|[.!,]| (?:in|since|for|to (?:me|him|her|them|each))\\b) | What would the first word be? | That's a long quiet. || That's a long quiet.
@…(?:said|says|thinks|told me|called me) (?:i'm|i am|i was|i'm being|i'm too|i'm so) (?:a |an |too |so |being |just |really )*(?:lazy|dramatic|stupid|dumb|fat|ugly|weird|annoying|selfish|crazy|difficult|boring|loud|sensitive|slow|bad|terrible|cheap|old|needy|cold|mean|immature|failure|disappointment|loser|useless|careless|rude) | Well, I disagree. | Ouch. Did you say anything? || That stays with you. I don't see it that way.
i said (?:hi|hello|hey|bye|goodbye) | And? Did one come back? | That's the hardest word done.
@…ignor(?:ed|es|ing) me, walked right past me, looked right through me, acts? like i'm not there | As if you weren't there? | I'd have noticed you.
@…(?:interrupt(?:ed|s)? me|talk(?:s|ed)? over me|cut me off|corrected me|corrects me) | Mid-sentence? | I'd have liked to hear the end of it.
@…blam(?:ed|es|ing) me, i got blamed, i got in trouble, i'm in trouble, got me in trouble | And was it you? | That's not a fun place to be.
@…complain(?:ed|s|ing) | Is there anything to it? | Some people never run out. || Is there anything to it?
@…thanked me, @…said thank you, @…said thanks | That's nice to hear, isn't it? | About time somebody did.
@…(?:said|says|told me) i(?:'m| was| am| did| look| looked| have)(?: an?| so| really| very| the| like)* (?:good|great|nice|beautiful|pretty|amazing|fine|smart|funny|genius|natural|keeper|angel|lifesaver|hero|best|sweet|kind|strong|brave|talented|cool), @…complimented | Did you believe it? | You get to keep that one.
@…(?:picked|chose|hired|promoted) me(?! up) | Did you see it coming? | Somebody knew what they were doing.
@…(?:picked me up|drove me|gave me a ride|walked me|waited for me|waited up|stayed with me|sat with me|came with me|went with me|held my) | Did you have to ask? | That's somebody to hang on to.
didn't invite me, wasn't invited, not invited, didn't get invited, without me, left me out, i'm not invited | How did you hear about it? | Their loss. I mean it.
@ works? (?:nights|late|weekends|days|doubles|graveyard|two jobs) | So when do you get to see each other? | That's a tough schedule.
(?:getting|got|get|is|are|'s) (?:married|engaged), @…proposed | Do you like the match? | I hope there's cake. || Do you like the match?
i'm (?:a|the|her|his|their) (?:junior )?(?:bridesmaid|best man|maid of honor|groomsman|flower girl|godmother|godfather) | Do you have to give a speech? | That's an honor, and a job.
we met | Who talked to whom first? | I like how stories start that way.
(?:we work together|we've been friends|known (?:him|her|them|each other) (?:since|for)|we go way back|we grew up|friends since) | How did it start? | That's a lot of shared stories.
(?:we|they) (?:fought|argued|fight|argue|had a fight|got in a fight|got into it|are fighting|were fighting|'re fighting), had a fight | About that, or about something else? | Somebody has to go first afterward. || Have you talked since?
we made up, made up with | Who went first? | That's a weight off.
we're going to, we'll | Whose idea was that? | I like that there's a plan. || It's good that you've got a plan.
we tried, we decided, we agreed | Whose idea was it? | That's teamwork. ||
(?:^|just |it's |it was |for |about )me and (?:my |the )?(?!(?:i|he|she|they|it|then|we|said)\\b)[a-z]+, my (?:sister|brother|wife|husband|mom|dad|friend|cousin|roommate|girlfriend|boyfriend) and (?:i|me)\\b(?! (?:haven't|aren't|don't|fight|fought|argue|argued|broke|had)) | Just the two of you? | You two sound like a team.
i'm going to(?! (?:be|cry|die|throw|get|barf|faint|freak|explode|vomit|fail|lose|puke|kill|miss|scream|need|end|pee|pass|have|my|the|a|bed|sleep|hell)\\b) | I want to hear how it goes. | What made you decide that? | Good plan. | I like the sound of that. || One thing at a time.
i'll(?! (?:be|never|miss|die|cry|have|get|need|lose|kill|fail|end)\\b) | Let me know how it goes. | Sounds like a plan. | That's settled, then. || One thing at a time.
i don't want | No. Who would? | What would you like instead?
(?<!(?:if|what|how|where|who|that) )i want(?!ed) | Who wouldn't? | That's not too much to ask. || That's not too much to ask.
i wanted to | What stopped you? | You still could, couldn't you?
i wanted | And what did you get? | You had it all pictured, didn't you? ||
i need to, i need a, i need my, i need the | By when? | Then that comes first. || Who could help you with that?
i (?:really |still |just )?love (?:him|her|them|you|my|this|that|it|the) | It shows. | Have you ever said so? || It shows.
i (?:really |kinda |kind of |still |think i |sort of )*like (?:him|her)\\b(?! [a-z]+) | Since when? | Oh! Does anybody know?
(?<!if )i (?:really |kinda |kind of |still |just )*miss (?:him|her|them|my|you|that|it|the|our|being|having) | Of course you do. | What comes to mind first?
[a-z].* i know[.!]*$ | I'm not saying a word. | At least you know. ||
i can't wait | Now I can't, either. | How many more days?
i can't believe, can't believe it | Has it sunk in yet? | Me neither.
i can't tell (?:him|her|them|my|anybody|anyone) | What would happen if you did? | So it stays in here.
i found out | What was your first thought? | You'll always know where you were when you heard.
i (?:look|looked) like | Who says so, you or the mirror? | I doubt that. But now I'm curious. || I doubt that.
i smell(?:ed)? like | Does it wash out? | There are worse things. ||
i shouldn't (?:say|tell) | Now you have to. | I didn't hear it from you. || You can say it here.
feel bad(?:ly)? (?:for|about|that), i feel bad, feel guilty, feels? selfish | Did anybody say you should? | That's because you care. || That's because you care.
embarrass(?:ing|ed), so embarrassing, mortified, i wanted to die | Did anybody else even notice? | By Friday nobody will remember but you. || I don't think any less of you.
jealous | Of what, exactly? | That happens to nice people, too.
proud of me | And are you? | Rightly so.
i promised | Then it's official. | How hard will it be to keep? ||
i (?:haven't|didn't|never) (?:answered?|repl(?:y|ied)|respond(?:ed)?|opened?|texted back|wrote back|called back) | Are you going to? | Nobody's standing there with a stopwatch.
i (?:didn't|couldn't|haven't) (?:say|said) (?:anything|a word|it), i said nothing, i kept quiet, kept my mouth shut, bit my tongue | What would you have said? | That takes some self-control.
haven't (?:seen|talked to|spoken to|heard from) (?:him|her|them|my|each) | What would you say first? | That's quite a gap.
the only one | Not a single other person? | That sticks out a little.
(?:people|they|they all|everyone|everybody) think | Let them. | Is there something to it?
@…talked me into, @…made me (?:go|do|stay|wait|promise|swear|eat|try|wear|sit|come|hold|watch|say|call|take|clean|sign|join) | Are you glad you gave in? | That's how it starts.
@…(?:listened|listens) | That's rarer than it should be. | All the way to the end?
@…(?:talked|talks|talking) (?:for|the whole|about|through|over|nonstop|so much|too much) | Did you get a word in? | About what, mostly? || What was it like to talk?
@…promised | Do you believe it? | Then it's on record.
@…kissed | Did you see it coming? | I'll look the other way. || I'm glad somebody did.
@…surprised me | The good kind? | You don't get many of those.
@…(?:watching|watches|watched) (?:me|us) | Did you mind? | That'd make me drop things.
@ won(?=$|[.!,]| (?:by|again|the game)\\b), (?:i|we) won(?=$|[.!,]| (?:by|again|the game)\\b) | By how much? | How loud did it get?
@…(?:whispered|whispers|whispering) | Did you catch all of it? | So it wasn't meant for everybody.
@(?:'s| is| was) (?:under|behind|inside|on top of|on my|on the (?:roof|couch|table|porch|pillow)) | Comfortable, from the sound of it. | How long has that been going on? ||
(?:he|she|everyone|everybody|mom|dad|my (?:mom|dad|wife|husband|sister|brother|son|daughter|kids?|boss|roommate|friend|cousin|boyfriend|girlfriend))(?:'s| is|'re| are) (?:at|in (?:the|his|her|my|our|their))(?! (?:hospital|icu|er|ground|way)) | And where are you?
@(?:'s| is) (?:home|back|here) | Everybody's where they belong, then. | How does it feel?
@(?:'s| is| was) right(?=$|[.!,]| (?:about|though)) | Did you say so? | You'll never hear the end of it. || Did you say so?
@(?:'s| is) (?:fine|ok|okay|alright|all right|doing fine|doing good|doing great|doing better) | Good. And you? | Phew.
@(?:'s| has|'ve| have) been(?: [a-z]+)?(?: [a-z]+)? [a-z]+ing\\b(?! (?:dead|gone)) | That takes some stamina. | And no end in sight? || That's been a long haul.
@(?:'s| has|'ve| have) been (?:so |really |very |pretty )*(?:good|great|nice|kind|sweet|patient|wonderful|amazing|helpful) | Have you told {whom} that? | I'm glad you've got {whom}.
@'s asleep | Then this bit of the day is all yours.
@ (?:got|gets) (?:so |real |really |very |all )?(?:quiet|weird|loud) | How long did that last? | You noticed right away, didn't you?
@ (?:looked|looks) (?:at|up|around|right|over|down)(?! .*(?:watch|phone|clock|floor|door)) | I'd pay to see that face. | And not a word? || Did {who} say anything?
@…left me (?:a|the|her|his|my|some|one) | Nice thing to find. | Did you expect that?
@…left (?:her husband|his wife|her boyfriend|his girlfriend|him|her|them|my (?:mom|dad|sister|brother))(?=$|[.!,]| for\\b) | For good?
@ left (?:the|my|her|his|a|it)(?! (?:husband|wife|boyfriend|girlfriend|job|kids|family|house|room|building)) | On purpose, you think? ||
@ came (?:back|out|down|home|in)(?! (?:a|an|the|my|pairs|first|last|second|here|of|to|from)\\b) | How did {who} look?
@…asked (?:what|which|who|how|why|where|when|could|can|in) | And the answer? | Well, that's a question. || And what did you say?
(?<!if )@…didn't(?! (?:even|make it|know|survive)) | Did that surprise you? | Huh. I thought {who} would. || Did you think {who} would?
@ (?:drew|draws|painted|paints) | Did you keep it? | I'd hang that up. || Did you keep it?
@ bought | Money well spent? | Somebody got a treat. ||
@ reads? (?:it|my|the|me|a) | And what's the verdict? || What did {who} think?
@…(?:yelled|screamed|shouted|yells?|screams?|shouts?|yelling|screaming)\\b | How many neighbors heard? | I think I heard that from here. || That's a lot to stand next to.
people (?:yell|scream|shout|curse|complain)(?: at me)? (?:about|because|over|when) | As if it were your fault. | What do you say to that?
@ offered | Did you take it?
@ (?:picked|chose)(?! (?:out|up|him up|her up|me up|it up)) | Are you happy with the choice? | No arguing with that. ||
@ (?:threw|throws) | Good aim? ||
@…(?:fixed|fixes|repaired) | Does it still work? | That's a good person to know.
@ (?:plays|played) (?!with) | Any good? ||
@ drove | How was the ride? | Somebody likes the road. || How was the ride?
@ handed | And you took it?
@ (?:paid|pays) | How much was it? | Fair's fair. ||
@ dropped(?! (?:out|off|by|in)) | Did it break? | Whoops. ||
@ (?:ordered|orders) | And was it any good? ||
@ cries | How long does it usually last?
@ (?:labels|labeled|counts|counted) | Every single one? ||
@ carried | All the way? | That gets heavy fast.
@ (?:keeps|kept) (?:a|the|my|his|her|it|them|their|all)(?! (?:job|word|promise)) | That says a lot, doesn't it? | Some things you don't throw out. || That says a lot, doesn't it?
@…broke (?:his|her|their) (?:arm|leg|tooth|nose|foot|toe|wrist|ankle|collarbone|finger|hip|hand) | Ouch. How did it heal?
@ drank | All of it? | Somebody was thirsty. ||
@ (?:wears|wore), @…wearing | Every day? | I'd like to see a picture of that. ||
@ saw (?:it|the|my|me|us|that|him|her) | And the reaction? | Well, that can't be unseen. ||
@ (?:hid|hides) | How did you find out? | Not a bad spot. || How did you find out?
@ signed | Then it's official. ||
@ (?:cooks|cooked|bakes|baked|grills|grilled) | Do you get any? | My compliments to the kitchen. ||
@ (?:sneezed|sneezes) | Bless you, from over here. ||
@ gave (?:him|her|them|everyone|everybody|my|our|a|the) | And how did that go over?
@ can (?!only|smell|feel|see|come|hear|tell|have|sign|go|be|still|just) | Where do you learn a thing like that? | I'm a little jealous. ||
@…(?:will|going to|'ll) (?:murder|kill|end) me | Really kill you, or just very mad?
@(?:'s| is) my (?:best friend|favorite|person|rock|everything|hero|baby|whole) | Have you ever said so? | It shows.
@(?:'s| is|'re| are) at the door | Go on, open it! || Do you want to open?
@(?:'s| is) calling(?=$|[.!]| me| right) | Go on, pick up! || Do you want to pick up?
@(?:'s| is) (?:the|my) (?!(?:only|wife|husband|mom|dad|ex|best|favorite|person|rock|everything|hero|baby|whole)\\b) | There's one of those everywhere. | Do you two get along? ||
@(?:'s| is| was|'s so| is so| was so) (?:nice|sweet|funny|cool|cute|great|kind|polite|lovely|adorable) | What gave it away? | Sounds that way.
@(?:'s| is| are) going to (?!(?:die|lose|need|be|have|the|get)\\b) | Did {who} say so? | I'd like to be there for that. || Did {who} say so?
@(?:'s| is| are) on (?:his|her|their|the) way | How long have you got?
@(?:'s| is| are)(?: just| still| already| also| now)? (?:sitting|standing|wearing|holding|staring|eating|waving|looking|dancing|singing|smiling|laughing|running|riding|hugging|carrying|chewing|licking|pointing|reading|playing|swimming|fishing|golfing|jumping|hopping|crawling|hanging|floating|drying|screaming|clapping|marching|spinning|rolling|digging|pacing|mowing|shoveling|sweeping|filming) | I can picture that. | Right now? || I can picture that.
@(?:'s| is| are)(?: just| still| already| also| now)? (?:calling|texting|emailing|asking|whispering|arguing|complaining|yelling) | What about? || What about?
@(?:'s| is| are)(?: just| still| already| also| now)? (?:building|painting|drawing|cooking|baking|knitting|sewing|planting|carving) | Is it any good so far? | I'd like to see that when it's done. || I'd like to see that when it's done.
@(?:'s| is| are)(?: just| still| already| also| now)? (?:learning|studying|practicing|training) | Any luck so far? | Good for {whom}. || Good for {whom}.
@(?:'s| is| are)(?: just| still| already| also| now)? sleeping | Don't you dare wake {whom}. || Good. Somebody should.
@ (?:was|were)(?: just| still| already| also| always)? (?!(?:dying|leaving|suffering|bleeding|hurting|drinking|cheating|having|going|getting|being|losing|failing|crying|nothing|something)\\b)[a-z]+ing\\b | I can picture that. | And what did you do? || And what did you do?
@(?:'s| is| was) (?:so|such a|the best|the worst|the nicest|the sweetest)(?! old) | I'm getting that impression. | Always? ||
@(?:'s| is) an? (?!(?:good|little|bit|lot|mess|bad|sick)\\b)[a-z]+ | That explains a few things. ||
@ has (?:a|an|the|this|these)(?! (?:test|exam|meeting|date|interview|appointment|fever|cold|game)) | Since when?
@ got (?:the|my)(?! (?:job|flu|call|news|text|part)) | And what did you get? ||
@ puts? .*\\b(?:in|into|on|under|behind|inside|next to) (?:the|my|his|her|a|our|their)\\b(?!.*(?:hospital|home|grave|ground)) | Of all places! | Is it still there? ||
@ made (?:dinner|soup|lunch|breakfast|toast|pancakes|eggs|cookies|cake|pie|tea|coffee|a(?! (?:face|joke|mistake|noise|sound|point|deal|mess|scene))|some) | How did it turn out? | That takes a while. Somebody cared. || Somebody cared.
who does that, who says that, who even does, who raised | Nobody I'd invite. | I've got some questions for them, too. ||
^(?:i'm|it's|it is|i am) (?:fine|okay|ok|all right|alright)[.!]*$ | Fine fine, or just "fine"? | I'll take your word for it. || You don't have to be fine.
what if (?:she|he|they|everybody|nobody|people|somebody) | What's the likeliest thing, though? | You've thought of everything that could go wrong, haven't you? || That's a lot to lie awake with.
we're (?:all |both |just |now |still )*(?:sitting|standing|watching|eating|singing|dancing|laughing|playing|camping|celebrating|hanging|drinking|baking|cooking|decorating|hiding|partying|wearing|cheering|staying) | Who all is there? | Save me a spot. || I'm glad you're not alone with it.
@…called me (?!(?:back|at|on|when|every|all|in|from|and|but|for|to|about|now|again|if|a lot|once|twice|after|before|over|up|out|last|today|yesterday|this|while|while|crying|because|by)\\b)["“]?[a-z]+ | To your face? | And do you answer to it?
@…knocked(?=$|[.!]| at| on) | Did you open?
killed my (?:queen|king|bishop|village|character|guy|villain|team|horse|base|save) | Rematch? ||
@ was an? (?!(?:little|bit|lot|baby|mess|mistake|good|bad)\\b)[a-z]+ | Does it still show?
@ (?:looked|looks) (?:so |really |kind of |kinda |pretty )*(?:annoyed|confused|surprised|tired|lost|shocked|embarrassed|impressed|bored|guilty) | I can picture that face.
left when i was, left us when | That stays with a kid.
@'s never | Not even once?
@ introduced me | And what did you say first?
@ (?:means|meant) well | That's the trouble with it, isn't it?
@ has to(?! (?:be|have|go)\\b) | Who decided that?
(?:somebody|someone)(?:'s)? (?:has|got) to | Why is it always you?
@ beat me (?:at|by|in|again|four|three|\\d) | By how much?
`;

/** What is left to say about who somebody tells of. */
export const signs = `
my ex\\b | Of all people. | How long has it been? || How long has it been?
my (?:mother|father|sister|brother)-in-law, my in-laws | Do you two get along? | In-laws are a subject of their own.
^(?:and |so |but |well |now )?(?<who>my (?:mom|dad|mother|father|sister|brother|son|daughter|cousin|uncle|aunt|best friend)) | I'd like to meet {whom}. | Does {who} know you're telling me? ||
^(?:and |so |but |well |now )?(?<who>my (?:boss|manager|roommate|neighbor|coworker|supervisor)) | How are things with {who} otherwise?
(?<who>my (?:grandma|grandmother|grandpa|grandfather|nana)) | I think I'd like {who}. | Did you spend a lot of time together?
twice(?! a) | Twice? | Once would have been plenty. || Twice?
(?<!we )both | Both?
(?<!said )(?<!told )(?<!asked )(?<!i )already(?!$) | Already? ||
he (?:also |always |only |just )?(?!(?:was|is|has|does|goes|gets|this|his)\\b)[a-z]+s\\b | I'm starting to get a picture of him. | Since when? ||
she (?:also |always |only |just )?(?!(?:was|is|has|does|goes|gets|this|his)\\b)[a-z]+s\\b | I'm starting to get a picture of her. | Since when? ||
`;

/** What people ask in passing, where nobody knows what it's about. */
export const questions = `
(?:should|do|can|how do|when do) i (?:even )?tell (?:my |the )?(?:kids|children|son|daughter|boys|girls|little ones) | They'll have noticed something. Small words are enough. | What have they picked up on already?
too late to, is it too late, too late | I don't think it is. | Too late for what part of it?
too soon to, is it too soon, too soon | Who's counting? | There's no schedule for that.
(?:is it|would it be|is that|be|that's) (?:so |too |really )?(?:weird|strange|odd|silly|dumb|stupid|crazy|insane|corny|cheesy|lame|foolish|pathetic|creepy|vain|childish|nuts|ridiculous|sad) | Not to me. | A little, maybe. I like it, though. | Would you think so if somebody else did it? || Not to me.
is (?:it|that|this) (?:really |very |so )?bad(?=$|[.!?,]) | I hope not. What makes you think so?
(?:is it|would it be|is that) (?:so |very |really )?(?:wrong|bad|terrible|awful|mean|rude|selfish|petty|cruel)(?! for you) | Who would it hurt? | I wouldn't think any less of you.
(?:is it|would it be) (?:ok|okay|all right|alright|fine) | I don't see who'd mind. | Is anybody going to mind?
too much\\b | Not if you ask me. | Too much is sometimes exactly right. || Not if you ask me.
(?<!(?:what|how|where|who|why|when) )(?:should|do|can|could|may) (?:i|we) (?:just )?(?:text|message|email|write (?:to|him|her|them|back|my)|dm)\\b | What would the first line be? | If you'd still send it tomorrow morning, send it.
(?<!(?:what|how|where|who|why|when) )(?:should|do|can|could) (?:i|we) (?:just )?call(?! (?:911|an ambulance|the police|the cops|it)) | You'd know in two minutes instead of guessing all night. | What would you open with?
(?<!(?:what|how|where|who|why|when) )(?:should|do|can|could) i (?:just )?(?:tell|talk to) (?:my |the |a |our )?(?:school )?(?:teacher|counselor|nurse|mom|dad|parents|coach|principal|grandma|aunt) | I would. It's lighter when two people know.
(?<!(?:what|how|where|who|why|when) )(?:should|do) (?:i|we) (?:just )?(?:tell|say(?! (?:yes|no|hi|hello|ok)\\b)|mention) | Would you want to know, if it were you? | If it'll still bother you next week, say it. || Would you want to know, if it were you?
(?<!(?:what|how|where|who|why|when) )(?:should|do) (?:i|we) (?:just )?(?:apologize|say sorry) | Are you sorry? Then yes. | It's never come up too early.
(?<!(?:what|how|where|who|why|when) )(?:should|do|can|could|may) (?:i|we) (?:just )?ask | Ask. The worst you'll get is a no. | What answer are you hoping for?
(?<!(?:what|how|where|who|why|when) )(?:should|do|can|could) (?:i|we) (?:just )?(?:go(?! home)|come|show up|drop by|go over|knock) | Would you be sorry tomorrow if you hadn't? | I'd go. You can always leave early.
(?<!(?:what|how|where|who|why|when) )(?:should|can|could) (?:i|we) (?:just )?(?:go home|leave(?=$|[.!?,]| (?:now|early|first|tonight|him|her|them)\\b)) | What's keeping you there? | Nobody's locked the door, have they?
(?<!(?:what|how|where|who|why|when) )(?:should|do|can|could) (?:i|we) (?:just )?wait | How long have you waited already? | Can you stand to wait? || Is there anything that can't wait?
(?<!(?:what|how|where|who|why|when) )(?:should|do|can|could) (?:i|we) (?:just )?bring | Bring it. You can always leave it in the car. | Would anybody be sorry to see it? ||
(?<!(?:what|how|where|who|why|when) )(?:should|do|can|could) (?:i|we) (?:just )?wear | If you're smiling in it, yes. | How do you feel when you have it on? ||
(?<!(?:what|how|where|who|why|when) )(?:should|do|can|could) (?:i|we) (?:just )?(?:keep (?:it|him|her|them|the)(?! .*\\bin\\b)|sell|give back|give it back|throw|get rid of|delete|toss) | Would you miss it?
(?<!(?:what|how|where|who|why|when) )(?:should|do|can|could) (?:i|we) (?:just )?(?:buy|order) | Would you still want it next week?
(?<!(?:what|how|where|who|why|when) )(?:should|do|can|could) (?:i|we) (?:just )?wake | How deep is that sleep? ||
(?<!(?:what|how|where|who|why|when) )(?:should|do|can|could) (?:i|we) (?:just )?(?:quit|drop out) | What would you do the morning after?
(?<!(?:what|how|where|who|why|when) )(?:should|do|can|could) (?:i|we) (?:just )?invite | Would you be glad if they came? | One more chair is never the problem.
(?<!(?:what|how|where|who|why|when|else) )(?:can|could) i (?:just |still |even )?(?:say|tell|be|hide|skip|pretend|put|keep|use|make|do|sit|watch|read|play|name|move) | Who'd stop you? | You have my vote. ||
(?<!(?:what|how|where|who|why|when|much|many|long|which [a-z]+|what [a-z]+) )(?:should|do) i(?! (?:have|need|know|get|look|keep going)\\b)(?! .* or\\b) | If you can take it back tomorrow, yes. | It sounds to me as if you want to. | Which would you be sorrier about, doing it or not?
do i (?:have to|need to|really have to) | Who says so? | What happens if you don't?
am i (?:a |an |being a |being )?(?:bad|terrible|awful|horrible|monster|jerk) | No. Bad people don't ask that.
(?<!how long )(?:am i(?: ever)? going to|am i getting|will i(?: ever)?)(?! (?:die|live)\\b) | I can't see that far. I'm rooting for you, though. | What does your gut say?
how do (?:i|you) (?:even )?(?:tell(?! (?:them|it|him|her|which|the difference)\\b.*apart)|say|explain|ask|bring) | In one sentence, before you lose your nerve. | What would you say if nobody could get it wrong? || In plain words, sitting next to each other.
how do (?:i|you) (?:get|make) (?:him|her|them|people|my|a kid|kids|somebody) | What does work, usually? | Bribery? I'm told cookies are strong. || What does work, usually?
how do (?:i|you) (?:stop(?! (?:him|her|them|it|a|the|my|people)\\b)|not) | When is it the worst? | Nobody's found the switch yet.
how do people, how does anybody, how does anyone | Badly, most of them, and they don't show it. | I've wondered about that, too. || I've wondered about that, too.
how do (?:i|you) know | Mostly afterward. | What makes you wonder? || What makes you wonder?
what (?:do|does|would|should) (?:i|you|one|a person|a man|people) (?:even )?(?:say|tell|write) | Something short and true. | What do you wish you could say?
what do i do, what should i do(?! if), what would you do, what am i supposed to do | What happens if you do nothing today? | What's the smallest thing that would help?
why (?:does|is|did|would|won't|can't|doesn't|do|are|didn't|isn't) @ | I'd have to guess. What's your theory? | Have you ever asked? | There may not even be a reason.
why (?:can't|do|did|am|would|don't|didn't) i\\b | You're not the only one, if that helps. | When did you first notice?
why does it, why is it | Nobody's ever explained that to me. | I've wondered, too.
does that count, does it count | It counts.
(?<!what )does (?:that|it|this) mean | It could. What else points that way? | What did you take it to mean?
did i (?:do|say|mess|screw|ruin) | Did anybody look upset?
what if (?:i|we) | Then you'd know. | Which part of you says no? || Which part of you says no?
do (?:people|they (?:ever|even|all|really)) | Some do, I'm sure. | What made you think of that?
is (?:that|it|this) (?:lying|cheating|stealing|a lie), does that make me a liar | A little. I've heard worse.
is that worse, would that be worse, be worse, make it worse | Worse than saying nothing at all?
(?:think|suppose|reckon|figure|maybe) i (?:should|ought|could|might)(?!.* or\\b), ^maybe i(?:'ll)?\\b(?!.* or\\b) | Yes, if you can still back out. | What's stopping you? | You've been thinking about it for a while, haven't you?
(?:should|could|can) we | Who else would have to say yes? | It sounds better with a "we" in it. || Who else would have to say yes?
does it (?:ever )?get (?:easier|better) | They say so. Not all at once.
does it (?:ever )?get worse, is it going to get worse | I really hope not.
does it hurt | I've never had a body. What have people told you? || What did they tell you about it?
how long (?:does|do|will|is) (?:this|it|that|these|he|she) | Longer than it should, I bet. | It always feels longer than it is.
(?:will|is|does) (?:it|this|that) (?:going to|ever|always|be)\\b, will (?:it|this|that)\\b | I only know dates, not what they bring. | Which way are you hoping?
is that a lot | Compared to what?
why (?:does|do|would|did|can't|is) (?:anyone|anybody|nobody|a (?:man|woman|person|guy|kid)|men|boys|girls|women|kids|grown|you) | People are the one thing I can't look up. | There may not even be a reason.
why (?:me|now|today|always me|tonight)\\b | Bad timing has a real talent.
who (?:does|says|keeps|wears|puts|sends|gives|eats|leaves|names|brings|even) | Nobody I'd invite. | I've got some questions for them, too. ||
how would you | I'd probably overthink it. How would you?
have you ever, do you ever | I've only ever been a calendar. Have you?
what do you talk about, what do i talk about, what do we talk about, what would i (?:even )?talk about | Ordinary things. The dog, the weather, what's for supper.
what (?:does|did) (?:he|she|they|that|it) (?:even )?mean(?! to\\b), what do you think @ | What did you take it to mean? | It may not mean much. It may. I'd ask.
am i (?:crazy|weird|dumb|stupid|overthinking|paranoid|being dramatic|dramatic|losing it|boring|annoying) | No more than anybody I talk to.
is it just me | It's not just you.
how do i make (?:it|that|this) (?:up|right), how do i make up for, how do i fix (?:it|this|that) with | One nice thing, without a speech.
how do (?:i|you) help | Show up, and bring food.
how do (?:i|you) (?:even )?(?:act|face|look at|look|sit next|work with|go back) | The first minute's the worst. After that it's just a day. | Badly for a minute, and then it passes.
how do (?:i|you) (?:even )?talk to | Ask about something they know. People love that.
how do (?:i|you) (?:be|get|stay|feel) brave, how do (?:i|you) be brave | Scared, and going anyway. That's all it is, I've heard.
how do (?:i|you) (?:get over|forget|move on|let go of) | Slowly. And then one day you notice you did.
how do (?:i|you) get out of | "I can't make it" is a whole sentence.
how do (?:i|you) (?:get|make) (?:a|this|that|[a-z\\d]+) (?:[a-z]+ )?(?:man|woman|kids?|kid|dog|cat|teenagers|person|guy|husband) | What does work, usually? | Bribery? I'm told cookies are strong. || What does work, usually?
^(?:or |well |so )?(?:i|we) could(?! (?:(?:just|literally|totally) )?(?:kill|die|hurt|murder|strangle|punch|hit|jump|end|scream|cry|sleep|not|never|have)\\b) | You could. | What's stopping you? || What's stopping you?
(?:should|do) i .* or (?!(?:is|would|not|no|what|something|does|will)\\b) | Whichever you'd rather tell me about tomorrow. | The first one you said. | The second one. I have no reasons. || Which one could you live with?
is it worth(?! it) | What would you lose?
how do (?:i|you) (?:even )?(?:start|begin|open) | With "hi." The second word's easier. || With the plainest sentence you have.
how do (?:i|you) (?:even )?(?:text|email|call|write(?: to)?) (?:him|her|them|someone|somebody|a|my) | Short, and the way you'd talk.
`;
