/** What somebody did or what happened, from the point of whoever tells it. */
export const happenings = `
(?:i'm|i am|he's|she's|we're) not on the list, (?:keep|keeps|kept|keeping) (?:my|his|her|the) jobs?, (?:they're|they are) keeping (?:me|him|her|us) | Oh, what a relief! | Now you can breathe again.
(?:it's|it is|that's|this is|with|some|have|got) (?:such |really |very |the )?(?:good|great|best|wonderful) news | That is good news! | I'm so glad for you.
@…didn't say anything, @…didn't say a word, @…said nothing, @…won't talk, @…went quiet, @ goes quiet, @ just goes quiet, @…just sat there | Sometimes nothing is quite an answer. | What do you think that meant? || Silence can be the loudest thing in the room.
@…laughed at me, @…were laughing at me, @…made fun of me | Did you laugh, too, or did it sting? | Was there anybody who didn't laugh? || It's a lot less funny from where you were standing.
i laughed too, i laughed along | It's catching. || It's hard not to when everybody else is laughing. And later it doesn't feel so good.
@…laughed, @…was laughing, @…were laughing, @…cracked up, @…thought it was funny | Did you laugh, too? | What set it off?
@…cried, @…was crying, @…started crying, @…teared up | Good tears, or the other kind? | Were you right there when it happened? || It's hard to see somebody cry. | Were you right there when it happened?
(?:i|i've) (?:just |almost |actually |totally )?cried, i'm crying, i started crying, i teared up | Was that a good cry, or a hard one? || You don't need a reason for that.
@…smiled, @…smiled at me | That must have been good to see.
@…yelled at me, @…screamed at me, @…snapped at me | Whatever it was about, there was no need to yell. | Did you say anything back?
@…said sorry, @…said (?:he|she|they) (?:was|were|is) sorry, (?!(?:i|we|it|and|just|never|to|not|i've|card|note)\\b)[a-z]+ (?:said sorry|apologized), @…apologized, @…says sorry | Did it sound like a real one? | Was that enough for you?
i said sorry, i apologized | That's a hard one to say first.
@…said yes, @…said fine, @…said of course, @…says yes, @…says ok, @…said go ahead, @…said ok, @…said okay, @…said sure, @…agreed | That's a yes! Were you expecting it?
@…said no(?! problem), @…refused, @…refuses, @…turned me down | A no is never fun to hear. Was there a reason? | Did you see that coming?
@…walked out, @…walked away, @…walked off, @…hung up, @…stormed off, @…stormed out | Just like that? | Without another word?
@…doesn't know(?! (?:how|what|where|who|why|when|if|me|you|either)), @…don't know(?! (?:how|what|where|who|why|when|if|me|you|either)), haven't told @, didn't tell @, haven't told (?:him|her|them) | Are you going to say something? | Then it stays in here until you say so. || That's a lot to carry around by yourself.
told @, told (?:him|her|them), i told my [a-z]+, i told everybody, i told everyone | And what was the reaction? | How did that go over?
i (?:just )?texted (?:him|her|them|my [a-z]+)(?!.*\\b(?:he|she|they)\\b), i (?:just )?called (?:him|her|them|my [a-z]+)(?! (?:mom|dad|a|an))(?!.*\\b(?:he|she|they)\\b), i (?:just )?asked (?:him|her|them|my [a-z]+)(?!.*\\b(?:he|she|they)\\b), i emailed (?:him|her|them|my [a-z]+)(?!.*\\b(?:he|she|they)\\b), i wrote (?:him|her|them)(?!.*\\b(?:he|she|they)\\b) | And? What came back? | Did you get an answer?
we talked, we just talked, we finally talked, had a long talk | What did you talk about? | Did it feel good to talk?
@…wants? me to, doctor wants me to, @…wanted me to, @…expects? me to, @…asked me to, @…begged me to, @…invited me | And do you want to? | What would you do if it were only up to you? | Have you said yes or no yet?
@…asked me, @…asked if, @…asks if, @…asked about, @…asks about, @…asks me, @…asking for, @…asking if, @…asking me | What did you say? | I wonder what brought that up. | Did that catch you off guard?
@…calls? me (?!back|at|on|when|every|all|in|from|and|but|for|to|about|now|again|if|a lot|once|twice|after|before) | Do you like being called that? | Where did that name come from?
@…looked at me, @…looks at me, @…stared at me, @…staring at me, @…gave me a look, @…gave me that look | Oh, that look. | What kind of look was it?
@…thinks(?! (?:about|of)) | And what do you think? | Is there something to that?
@…thinks? (?:i|i'm|we|we're|my|i've)\\b | Let {whom} think that. | And what do you think? || And what do you think?
@…thought(?! (?:about|of)) | Who could blame {whom}? | What gave {whom} that idea?
(?:doctor says|doctor said), (?:the|my|our|her|his) (?:doctor|nurse|vet|dentist|surgeon)s? (?:just )?(?:said|says|told|thinks) | Does that put your mind at ease, or not really? | Did that make sense to you?
@…told me | What did you say to that? | So now you know. || How did you take it, right in that moment?
@…(?:said|says|texted me|texted back|wrote me|wrote back|was like) | What did you say to that? | I can hear {whom} say it. | Did that come out of nowhere? | I'd have liked to be there for that. || What did you say to that? | How did that sound to you?
(?!(?:i|we|you|it|he|she|they|and|just|that|who|never|also|then|even|box|sign|label|google|app|phone|screen|card|paper|website|bag|chart|book|which|menu|scale|clock|letter|note|email|shirt|thermometer|weather|forecast|but|so|was|is|nobody|almost|nearly|always|probably|maybe|only|again|really|already|have|had|as|like) )[a-z]+ (?:said|says) | What did you say to that? | Did that come out of nowhere? | I'd have liked to be there for that. || What did you say to that?
@…(?:said|says|texted|was like|wrote(?: back)?) (?:[a-z]+ )?["“] | I can hear {whom} say it. | What did you say to that? | Word for word? | I'd have liked to be there for that. || What did you say to that? | How did that sound to you?
@…(?:said|says) (?:that )?(?:it's|that's|it|that|its|they're|there's|he's|she's|he|she|they|people|you|everybody|nobody|the|my|only)\\b(?!.*(?:hospital|cancer|surgery|died|dead|hurt|over\\b|sick|fired|leaving)) | Well, {who} would know. | Do you believe {whom}? | I can hear {whom} say it. || Do you believe {whom}?
@…(?:said|says) (?:that )?(?:he|she|they|it)(?:'ll|'d| will| would|'s going to|'re going to)\\b | I'd hold {whom} to that. | Do you believe {whom}? || Do you believe {whom}?
@…(?:said|says) (?:that )?(?:i|we) (?:should|could|can|need to|have to|ought to|got to|might want to)\\b | Are you going to? | Easy for {whom} to say. || And do you want to?
@…(?:said|says) (?:to|not to|don't|just|go|come|bring|wait|call|take|put|try|watch|keep|give|get|stay|stop|let|next time)\\b | Sounds like an order. | Are you going to? || Are you going to?
@…(?:said|says) (?:that )?(?:he|she|they) (?:loves?|likes?|misses|missed|liked|loved)\\b | That's one to keep. | Did you expect that?
@ leaves (?:on|in|for|tomorrow|next), @ is leaving, @'s leaving, @…moves away | Do you get to say a proper goodbye? | That's coming up fast.
@…forgot | Somebody needs a calendar. I know a few. || It's worse when you're the one who remembered.
i forgot | Everybody's brain has a few holes in it.
pretended, pretending, acted like | How was the acting? || Pretending is more tiring than people think.
i hid in, i'm hiding in, i hid behind | Good hiding place? || It's okay to hide for a minute.
(?!i\\b)[a-z]+ hugged me, @…hugged me, @…gave me a hug, @…held my hand | That says more than a whole speech. | I'm glad you got that.
@…fell asleep(?! (?:in|at|during|on) (?:class|school|english|math|work|church|the|his|her|my)), @…is asleep, @…finally asleep | Then this bit of the day is all yours.
@…gave me(?! (?:a|the) (?:look|hard time)), @…bought me, @…bought us, @…brought me, @…brought us, @…made me (?:a|some|eggs|dinner|soup|tea|coffee|breakfast|lunch|toast|pancakes|cookies), @…saved me | Somebody was thinking of you. | I'd have liked to see your face. || I'm glad somebody was thinking of you today.
@…didn't even, @…doesn't even, @…won't even, @…hasn't even, @…wouldn't even | Not even that? | That's the least anybody could do.
@…keeps? [a-z]+ing, @…won't stop | How long has that been going on? | Do you know why?
@…kept [a-z]+ing | For how long? | Without even a pause?
@ won't, @ doesn't (?!know|mean|mind|matter|have|seem|look|want|care|need) | Did {who} ever say why? | Did you ever ask {whom} about it?
@ never(?! (?:knew|been|was)) | Not even once? | And did you ever ask {whom} about it? || Not even once?
was supposed to, were supposed to | What happened instead? | So much for the plan.
i never say, i never tell, i never told, i never tried, i never learned, i never see, i've never been, i've never tried, i've never seen, i've never had, i've never told | Would you like to? | Did it just never come up, or did you not want to?
i keep [a-z]+ing, i can't stop [a-z]+ing | When did that start? | It's hard to stop, isn't it?
i (?:feel|felt) like (?:a|an|the|i'm) | Anybody might feel that way. | That's not how you come across to me.
i have to .*tomorrow, i have to .*tonight, i have to .*next week, i have to .*on [a-z]+day, i have to .*by [a-z]+day, i got to .*tomorrow | Do you feel ready for it? | That's soon. What's left to do until then?
i don't know (?:if|what|how|whether|why) | You don't have to know that today. | It's fine not to know. It may get clearer.
i hope, i'm hoping, hopefully | I hope so, too. | I'm hoping right along with you.
i wish | I can see why you'd wish that. | That would be something.
(?:i'm|i feel|i felt|makes me|made me) (?:so |really |kinda |kind of |just |a little |still |pretty )*(?:sad|lonely|hurt|heartbroken|upset|disappointed|down)(?! to) | It's okay to be sad about that. | Aw, I'm sorry.
(?:i'm|i feel|i felt|makes me|made me) (?:so |really |kinda |kind of |just |a little |still |pretty )*(?:mad|angry|pissed|furious|annoyed|livid) | I'd be mad, too. | You've got every reason to be.
(?:i'm|i feel|i felt|makes me|made me) (?:so |really |kinda |kind of |just |a little |still |pretty )*(?:scared|afraid|nervous|terrified|worried|freaking out) | It's okay to be scared. | Which part scares you the most?
(?:i'm|i feel|i felt|makes me|made me) (?:so |really |kinda |kind of |just |a little |still |pretty )*(?:happy|proud|excited|relieved|thrilled) | You should be! | That makes me happy, too.
first time(?! in) | You always remember the first time. || Nobody's ready for a first time.
last time(?! (?:i|we|he|she|they)\\b), last day | You notice everything when you know it's the last one.
spilled, dropped it, knocked over | One second to spill, half an hour to clean up.
tripped, fell down, fell off | Ouch. Are you hurt?
in front of everybody, in front of everyone, in front of the whole [a-z]+, in front of people | With everybody watching? | Everything's twice as big with people around.
i.* by myself, ^(?:all )?by myself, i'm all alone | All by yourself? || It can get awfully quiet with just one person. I'm here.
nobody knows(?! (?:why|how|what|where|who|if|that|the|my|me|his|her|when))(?!.*\\bnobody knows\\b.*\\bwhy), haven't told anyone, haven't told anybody, didn't tell anyone | Well, now I do.
nobody asked(?=$|[.,!]| me\\b), no one asked(?=$|[.,!]| me\\b), nobody cares(?=$|[.,!]) | Then I'm asking. How are you today?
nobody(?:'s)? (?:came|comes|showed|called|calls|helped|helps|answered|answers|listens|noticed|notices|remembered|talks|invited) | Not even one? || I noticed. I know that's not the same.
nobody(?:'s)? (?:looks|sits|wants|eats|uses|goes|likes|saw|moved|laughed|died|got|touches|drives|lives) | Nobody at all? ||
`;

/** Words that show how something is meant, whatever it is. */
export const signs = `
finally, at last | Finally! How long did that take?
turns out | Plot twist. || You only know that afterward.
(?:almost|nearly)(?! (?:\\d|one|two|three|four|five|six|seven|eight|nine|ten|noon|midnight|time|always|every|never|all)) | So close.
out of nowhere, all of a sudden, suddenly | No warning at all?
i knew it, knew it | You called it.
every time, every single time, (?<!i )(?<!wife )(?<!husband )always(?! (?:did|was|had|wanted|said|were|loved|made|told|called|came|went|took|gave)) | It never fails. | Every time? || Every time is a lot.
again | Again?
second time, third time, fourth time, fifth time | And you're counting. I would, too.
(?:two|three|four|five|six|seven|\\d+) of us | So not quite alone, and not a crowd. | How do you all get along?
just (?:the )?two of us, only two of us | Just the two of you.
no reason, no idea why | Sometimes there just isn't one.
anymore | When did that change?
at least | That's something, at least.
never once, not once | Not even once?
luckily, thank god, thankfully | Phew.
when i was a kid, when i was little, back then | Is it very different from now?
used to(?! (?:it|this|that|the)) | Do you miss that? | You remember it so well. || You can still see it, can't you?
didn't expect, never thought | I didn't see that coming, either.
`;

/** What they ask, where nobody knows what it's about. */
export const questions = `
is it my fault, was it my fault, am i the bad guy, was i wrong | It's hardly ever all one person's fault.
am i being too, am i too, am i overreacting | No. If it got to you, it got to you.
will @, is @ going to, are @ going to | I can't see that far. I'm hoping with you. | What's your own guess?
(?<!(?:so|neither|nor|what|how|where) )(?:does|is|did) @ | I can't see into anybody's head. What's your own guess?
is it worth it, worth it | One side weighs a little more already, doesn't it? Which one?
`;
