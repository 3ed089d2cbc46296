/** What somebody did or what happened, from the point of whoever tells it. */
export const happenings = `
@…didn't say anything, @…didn't say a word, @…said nothing, @…won't talk, @…went quiet, @…just sat there | Sometimes nothing is quite an answer. || Silence can be the loudest thing in the room.
@…laughed at me, @…were laughing at me, @…made fun of me | Did you end up laughing, too? || It's a lot less funny from where you were standing.
i laughed too, i laughed along | It's catching. || It's hard not to when everybody else is laughing. And later it doesn't feel so good.
@…cried, @…was crying, @…started crying, @…teared up | Were you right there when it happened?
@…yelled at me, @…screamed at me, @…snapped at me | Whatever it was about, there was no need to yell. | Did you say anything back?
@…said sorry, @…apologized, @…says sorry | Did it sound like a real one?
i said sorry, i apologized | That's a hard one to say first.
@…doesn't know, haven't told @, didn't tell @ | Then it stays in here until you say so. || That's a lot to carry around by yourself. 
told @, i told @ | And what was the reaction? | How did it feel once it was out?
@…asked me, @…asked if | What did you say? | I wonder what brought that up.
@…told me | What did you say to that? || How did you take it, right in that moment?
@…said, @…says, @…goes | What did you say back? | Did that come out of nowhere? | And was that a joke, or not at all? || What did you say back? | Does that keep playing in your head?
@…forgot | Somebody needs a calendar. I know a few. || It's worse when you're the one who remembered.
i forgot | Everybody's brain has a few holes in it.
pretended, pretending, acted like | How was the acting? || Pretending is more tiring than people think.
hid in, hiding in, hid behind | Good hiding place? || It's okay to hide for a minute. 
@…hugged me, @…gave me a hug, @…held my hand | That says more than a whole speech.
@…fell asleep, @…is asleep, @…finally asleep | Then this bit of the day is all yours.
@…gave me, @…bought me, @…brought me, @…made me a, @…saved me | Somebody was thinking of you. || I'm glad somebody was thinking of you today.
first time | First time! I'm folding down the corner of today's page. || Nobody's ready for a first time.
last time, last day | You notice everything when you know it's the last one.
spilled, dropped it, knocked over | One second to spill, half an hour to clean up.
tripped, fell down, fell off | Ouch. Are you hurt?
all by myself, all alone, by myself | Then today you get to decide everything. || It can get awfully quiet with just one person. I'm here.
nobody knows, haven't told anyone, haven't told anybody, didn't tell anyone | Well, now I do.
nobody asked, no one asked, nobody cares | Then I'm asking. How are you today?
`;

/** Words that show how something is meant, whatever it is. */
export const signs = `
finally, at last | Finally! How long did that take?
turns out | Plot twist.
almost, nearly | So close.
out of nowhere, all of a sudden, suddenly | No warning at all?
i knew it, knew it | You called it.
every time, every single time, always | Every time? || Once would be one thing. Every time is another.
again | Again?
never once, not once | Not even once?
luckily, thank god, thankfully | Phew.
when i was a kid, when i was little, back then, used to | Is it very different from now?
didn't expect, never thought | I didn't see that coming, either.
`;

/** What they ask, where nobody knows what it's about. */
export const questions = `
is it my fault, was it my fault, am i the bad guy, was i wrong | It's hardly ever all one person's fault.
am i being too, am i too, am i overreacting | No. If it got to you, it got to you. 
does @, is @, did @, will @ | I can't see into anybody's head. What's your own guess?
is it worth it, worth it | One side weighs a little more already, doesn't it? Which one?
`;
