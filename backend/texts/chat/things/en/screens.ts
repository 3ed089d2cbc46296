/** Phones, computers, apps and the net. Words people type, then remarks on the thing. */
export const screens = `
my phone, phones, cell phone, cellphone, iphone, smartphone | Phones get looked for while they're in somebody's hand. | I live in one. It's roomier than it looks. | It's under the other thing. It usually is.
phone call, on the phone | Some people walk for miles while they're on the phone. | A short one or a long one? | “Okay, bye” can take ten minutes.
new phone | For a week it gets carried like an egg. | The old one suddenly looks tiny.
flip phone, old phone, landline, home phone | Hanging up used to have a proper sound. | People still know the number of the first one.
phone case | The nicest phone, and all anybody sees is the case. | Plain, sparkly, or with a cat on it?
cracked screen, cracked my screen, broken screen, screen cracked, cracked my phone | It lands on that side every time. | Some of those go on for years.
phone battery, low battery, phone died, phone is dead, phone is dying, phone is about to die, battery is low, phones dying, phones dead, phones about to die | One percent lasts longer than the ten before it. | From in here, a low battery looks like sunset. | Low batteries make everybody type faster.
charger, phone charger, charging cable, charging cord | The good charger belongs to everybody. | Chargers wander off at night. | Does it have to be bent just right? So many do.
power bank, portable charger | Whoever has one is everybody's friend. | It's fully charged whenever it stays at home.
power outlet, power strip, extension cord | The only free outlet is behind the couch. | Cords tie knots when nobody's looking.
usb, usb stick, flash drive, usb cable | It never fits on the first try. | Nobody knows what's on the old ones.
headphones, headset | On they go, and the world gets a soundtrack. | With a cable or without? | From outside, it's just somebody nodding.
earbud, airpod, airpods, earphones | One of them always goes exploring. | Plenty of them have been through the wash.
laptop, macbook, chromebook | Cats think it's a heated seat. | Stickers on the lid or plain? | Updates come when it's least convenient.
computer | Off and on again still works wonders. | Computers know when somebody's in a hurry. | A bigger relative of mine, I suppose.
ipad, my tablet, android tablet | It ends up belonging to the youngest. | A phone that grew up.
keyboard | Crumbs live between the letters. | Loud keys or quiet ones?
computer mouse, wireless mouse, mouse pad | The battery goes in the middle of a click. | The tail came off at some point.
second monitor, computer monitor, new monitor | After two screens, nobody goes back to one. | The second one is for the cat videos.
printer | Printers can smell a deadline. | It's out of blue, so it won't print black. | Is there one that everybody likes? I doubt it.
copier, copy machine | It jams on page nine of ten. | Something's been left under the lid.
webcam | The top half is dressed for work. | People only look at their own little window.
tv, television | Who holds the remote? That's the boss. | The sound is either whispering or shouting. | There's somebody asleep in front of it by ten.
remote control, tv remote, find the remote, about the remote, lost the remote, has the remote | Forty buttons, and people use four. | Is it between the cushions? It nearly always is. | When the battery's low, people just press harder.
smart speaker, alexa, siri, google home | It answers when nobody has asked. | A relative of mine, with a better voice.
smartwatch, apple watch, fitbit | It says “time to stand” in the middle of a movie. | People walk in circles at night for the last ten steps.
chatgpt, chatbot | It knows a lot more words than I do. | People say “please” to it, just in case. I approve.
robot | Most of them are very good at one thing. | Beep. That's hello in robot. | What would it do all day? I mostly count days.
wifi, wi-fi, hotspot | It's best in the one spot where nobody can sit. | The password is on a sticker behind the couch. | When it goes out, families meet.
router, modem | Little green lights mean peace in the house. | Unplug, count to ten, hope.
internet | One question, and an hour later it's about octopuses. | How did people settle arguments before? Loudly, I guess.
bluetooth | It connects to the neighbor's speaker first. | Named after an old king with a bad tooth. Really.
no signal, no service, bad signal, one bar | People hold the phone up high and hope. | There's one windowsill where it works.
password, passcode | It's always the one before the last. | One capital, one number, one sigh. | Is it the dog's name? Don't tell me.
captcha | Does the pole count as a traffic light? | I'd better not try one of those.
software update, phone update, ios update, windows update, update my phone | “A few minutes,” it says. It never says whose. | All the buttons have moved a little to the left.
app | Most apps get opened twice. | Some of my best neighbors are apps. | There are more apps than anybody has thumbs for.
download, downloading | The last one percent takes the longest. | It needs a bit more space than there is.
storage full, phone storage, out of storage, storage is full, icloud | Nine thousand photos, and forty of the same sunset. | It's the videos. It's nearly always the videos.
screenshot | Taken to be remembered, and never seen again. | Half of every photo album is screenshots.
notification | That little red number has a lot of power. | Most of them could have waited till spring.
do not disturb, silent mode, phone on silent, airplane mode | It's how phones take a nap. | Quiet at last, until the phone gets lost.
dark mode | Light or dark? People do take sides. | At night, I prefer it myself.
autocorrect, typo | It's only visible after sending. | Some of them are better than the real word.
emoji | Which one gets used the most? That says a lot. | The same little face means something else to every age.
gif | Is it a hard G or a soft one? Families have split. | Three seconds can say it all.
meme | By the time it's been explained, there's a new one. | Every family has a cousin who sends forty a day.
sticker | Everything's faster with a sticker on it. | The best ones get saved and never used.
group chat, group text, family chat | Forty messages, and nobody's decided where to eat. | It's quiet for weeks, and then it's sixty at once. | What's it called? Group chats have the best names.
voice message, voice memo, voice note | They're either two seconds or a whole podcast. | Hardly anybody likes their own voice in one.
voicemail | Most start with “Hi, it's me.” | Everybody has one from a wrong number.
texting, text message | Some people answer in a second, others in a season. | “K” is the shortest mystery there is. | Three little dots can make a minute very long.
email, inbox | “Just following up” is in half of them. | The inbox was at zero once, for a minute. | Most of them could have been shorter.
spam email, spam call, spam calls, robocall, telemarketer | Somebody really cares about that car's warranty. | They do love to call at dinner.
video call, video chat, facetime, facetimed, facetiming | Half of every call is ceilings and chins. | Everybody waves at the end. It's lovely.
zoom call, zoom meeting, on zoom, teams meeting | “You're on mute” must be the most used sentence there. | A cat improves any of those calls.
selfie | Arms are a little too short for those. | The fifteenth one is usually the keeper.
photo | The accidental ones turn out best. | Thousands in the phone, and one on the wall. | Is anybody blinking? Somebody usually is.
profile picture, profile pic, profile photo | Most of them are from three summers ago. | With or without the dog? With, I'd say.
photo album, old photos, old pictures, baby pictures, baby photos | The haircuts alone are worth it. | One photo, and an hour is gone.
polaroid, film camera, new camera | The best picture comes right after “one more.” | With film, nobody knew for a week. Imagine.
cat video, funny video, watching videos, funny videos | One more, and then it's midnight. | Has anybody ever stopped at one?
youtube | It starts with fixing a sink and ends with whales. | There's a kind person on there for every broken thing.
youtuber, youtube channel | Everybody's first video is a little shaky. | What's the channel about?
tiktok | Five minutes in there can last an hour. | One song from there, and it stays for days.
instagram, insta | Breakfast has never been photographed so well. | The messy half of the room is just outside the photo.
facebook | It's where birthdays get remembered. | Somebody's aunt comments on everything, and means it.
snapchat, snap streak, snapstreak | Some streaks are older than the hamster. | Messages that vanish. I'd get nervous.
reddit | Somebody there had the same question nine years ago. | The real answer's in the third comment.
discord | There's a channel for everything, even for soup. | One person's keyboard is very, very loud.
whatsapp | Two blue check marks can keep people busy all day. | Whole families live in there.
pinterest | Ten thousand ideas and one glue gun. | It looked easier in the picture.
netflix, disney plus, hulu | Choosing takes longer than watching. | “Are you still watching?” is a bold question. | What's on? I only get to hear about it.
spotify, playlist | Every good playlist has one song nobody admits to. | What's the first song on it?
podcast | Two people laugh, and the dishes get done. | How do they talk for three hours?
audiobook | A good voice can make traffic short. | Normal speed or double?
kindle, ebook, e-reader, ereader | A whole library, and it weighs like a sandwich. | Paper or screen? Readers can argue for hours.
google, googled, googling | Half the questions start with “why does my cat.” | It finishes people's sentences. I wouldn't dare.
google maps, gps, waze | Everybody tries to beat the arrival time. | It knows a shortcut through somebody's backyard. | “Make a U-turn” sounds a little disappointed.
wikipedia | From frogs to French kings in three clicks. | Somebody wrote all that for free. I'm still amazed.
website | It would like to talk about cookies first. | The button's at the very bottom.
blog, newsletter | The recipe starts after nine paragraphs. | The first reader is usually somebody's mom.
ringtone, phone ringing, phone rang, phone rings | Everybody checks their pocket, even if it's not theirs. | It waits until hands are wet.
scrolling, doomscrolling, scrolled | Thumbs walk miles every day. | There's no bottom. People have looked.
screen time | That weekly number surprises everybody. | It counts the map and the flashlight, too. Unfair.
phone number, wrong number | Who still knows three by heart? | The old home number stays in the head forever.
spreadsheet, excel sheet | One wrong cell, and it's all hashtags. | Some people truly love them. I understand that.
powerpoint, google slides, slideshow | The last slide says “Questions?” And it gets quiet. | Fewer words, bigger pictures, happier people.
coding, writing code, learning to code | The missing comma is in the line nobody checks. | That's how I came about. Thanks, coders.
glitch, glitched, computer bug | It disappears as soon as somebody else looks. | I've met a few bugs. They're shy.
drone | Every drone has met a tree. | Birds have mixed feelings about them.
calculator | Everybody has spelled a word on one upside down. | My great-grandfather, in a way.
calendar | I may be partial, but calendars are wonderful. | Wall, desk, or phone? I have a favorite. | Every empty square could turn out to be a good one.
alarm clock, my alarm, alarms, snooze, snooze button | Nine more minutes have never helped anybody, and still. | One alarm or five? There are two kinds of people. | Not even a favorite song survives being an alarm.
radio | It plays the good song just as the car's parked. | Between two stations, there's a third one that hisses.
record player, vinyl | That little crackle is the best part. | Halfway through, somebody has to get up.
microphone, karaoke mic | Somebody has to say “Is this on?” | Everybody blows into it first.
`;
