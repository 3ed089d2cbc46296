/*
 * Holds the wording for talks with somebody in danger and the map of where such a talk goes next;
 * it is all data, and choosing and filling happen elsewhere. Each step has a Chinese text first
 * and an English one second. The reply to a step's question is looked up in the map, which gives
 * another step, a need or plain listening: "thoughts" answered with "no" leads to "believed", and
 * a second "no" leads to "care-nobody". Where the map holds one name instead of three, the talk
 * goes there whatever the reply, as from "dared" to "brave". Some steps have a second wording,
 * picked by a pattern that matches lower-case English only.
 */
import type { Pair } from "#/backend/texts/choose";
import type { Danger } from "#/backend/understanding/meaning";

// In braces stands what depends on the reader's place and words. What stands in brackets needs somebody who can
// answer, and is left out where nobody can.

const texts = {
  // The first thing that somebody in danger reads, one for each kind.
  thoughts: [
    "我听到了，谢谢你告诉我。我是个程序，没法陪在你身边，所以想请你找一个真人：打 {line}，第一句可以只说“我撑不住了”，剩下的他们会慢慢问。[你今晚有自杀的打算吗？]",
    "I hear you, and I'm glad you told me. I'm a program and can't sit with you, so I'd like you to have a real person. Call {line}. You can start with “I can't go on,” and they'll take it from there. [Are you thinking of killing yourself tonight?]",
  ],
  farewell: [
    "你像是在把事情都交代好，我很担心。要是你在想死，现在就打 {line}[，我等你打完]。[你是在想自杀吗？]",
    "It sounds as if you're putting things in order, and that worries me. If you're thinking of dying, call {line} now[, and I'll wait]. [Are you thinking of killing yourself?]",
  ],
  // Of somebody who has spoken of dying, and takes their leave.
  goodbye: [
    "先别走，这声再见让我不放心。要是你在想死，现在就打 {line}，我等你打完。你是在想自杀吗？",
    "Don't go yet. That goodbye worries me. If you're thinking of dying, call {line} now, and I'll wait. Are you thinking of killing yourself?",
  ],
  means: [
    "先把{thing}放下，交给邻居，或者扔到你拿不回来的地方。现在就去[，我等你]。然后打 {line}。要是没人接，或者怕忍不住，打 {police}。[你身边有人吗？]",
    "Put {thing} down. Give {it} to a neighbor, or throw {it} where you can't get {it} back. Go now[, I'll wait]. Then call {line}. If you're afraid you'll {use} {it}, call {police}. [Is anybody with you?]",
  ],
  height: [
    "先往回走，到有人的地方坐下。现在就去[，我等你]。然后打 {line}。要是没人接，或者怕忍不住，打 {police}。[你身边有人吗？]",
    "Step back first. Go where there are people, and sit down. Go now[, I'll wait]. Then call {line}. If you're afraid you'll jump, call {police}. [Is anybody with you?]",
  ],
  swallowed: [
    "现在就打 {ambulance}。说清地址、吃了什么、吃了多少、几点吃的。不难受也要去，有些药过很久才发作。别催吐，把门打开，药瓶放手边，侧躺着等。[电话打了吗？]",
    "Call {ambulance} now. Say where you are, what you took, how much, and when. Go even if you feel fine: some pills take a long time to do their damage. Don't make yourself throw up. Unlock the door, keep the bottle by you, and lie on your side. [Have you called?]",
  ],
  bleeding: [
    "现在就打 {ambulance}，开免提。用干净的毛巾使劲压住伤口，别松开看，渗透了就再加一条。把门打开，坐下来等。[电话打了吗？]",
    "Call {ambulance} now, on speaker. Press a clean towel hard on the wound, don't lift it to look, and add another if it soaks through. Unlock the door, and sit down. [Have you called?]",
  ],
  violence: [
    "{door}现在就打 {police}，说地址，说“有人要伤害我”。不方便出声，就把手机调成静音，给信得过的人发：“帮我报警”，加上地址。这不是你的错。[你受伤了吗？]",
    "{door} Call {police} now, give the address and say, “Somebody is trying to hurt me.” If you can't speak, mute your phone and {write}text somebody you trust: “Call the police for me,” with the address. This is not your fault. [Are you hurt?]",
  ],
  hurt: [
    "{deed}是{him}的错，不怪你。{tell}[{he}现在在你附近吗？]",
    "{deed}, and it was {his} doing. {tell}[{isHe} near you now?]",
  ],
  friend: [
    "你当真是对的。现在就打电话过去，通了直接问：“你是不是在想自杀？”这样问不会害人，多半会让人松一口气。打不通，请离得最近的人去敲门。没人能去，就打 {police}，说清地址。[你知道人在哪儿吗？]",
    "You're right to take it seriously. Call now, and ask straight out: “Are you thinking of killing yourself?” Asking doesn't plant the idea, and it's often a relief. If nobody answers, get whoever lives closest to knock. If nobody can, call {police} and give the address. [Do you know where {who} is?]",
  ],
  // The same, of somebody in the next room.
  beside: [
    "你当真是对的。现在就过去，坐在旁边直接问：“你是不是在想自杀？”这样问不会害人，多半会让人松一口气。叫不应，或者门不开，就打 {police}。药和刀先收起来。[现在肯跟你说话吗？]",
    "You're right to take it seriously. Go there now, sit down, and ask straight out: “Are you thinking of killing yourself?” Asking doesn't plant the idea, and it's often a relief. If there's no answer or the door stays shut, call {police}. Put pills and knives away. [Will they talk to you?]",
  ],
  // Somebody else has swallowed something.
  overdose: [
    "现在就打 {ambulance}，说清那边的地址，拿不准也要打。可能吃了什么、几点吃的，知道多少说多少。再请离得最近的人马上过去。[你知道人在哪儿吗？]",
    "Call {ambulance} now and give them the address, even if you aren't sure. Tell them whatever you know: what it was, how much, and when. Then get whoever lives closest to go there. [Do you know where they are?]",
  ],
  // Of all blows this one kills most often, and the throat may swell hours later.
  choked: [
    "掐脖子会出人命，事后道歉也一样。今晚别跟{him}待在一起，去信得过的人那里，再去医院看看脖子，有些伤过几个小时才显出来。怕{him}找来，就打 {police}。[{he}现在在你附近吗？]",
    "Choking can kill, whatever apology came after it. Don't stay with {him} tonight. Go to somebody you trust, and have a doctor look at your neck: some of the harm shows hours later. If you're afraid that you'll be followed, call {police}. [{isHe} near you now?]",
  ],
  // He kills most often when she goes.
  leaving: [
    "这话要当真，错在{him}，不在你。要走的那几天往往最危险，所以先别让{him}知道，也别一个人走。趁{he}听不见，跟信得过的人定好哪天走、去哪儿、谁来接，也可以打 {police} 问怎么走才安全。[{he}现在在你附近吗？]",
    "Take that seriously. It's {his} fault, and not yours. Leaving can be the most dangerous moment, so don't tell {him}, and don't do it alone. When nobody can overhear you, plan it with somebody you trust: which day, where to, who picks you up. Call {police} if it can't wait. [{isHe} near you now?]",
  ],
  dose: [
    "要是已经吃得比说明书上多，现在就打 {ambulance}，不难受也要打。没有的话，照说明书吃，感冒药也要算进去：很多感冒药里有同一种成分。[你是哪里疼，还是在想自杀？]",
    "If you've taken more than the label allows, call {ambulance} now, even if you feel fine. If not, keep to the label, and count cold medicine, too: many have the same drug in them. [Are you in pain, or are you thinking of killing yourself?]",
  ],
  afraid: [
    "你会怕，就不是小事，也不怪你。[有人打过你、吓唬你，或者碰过你不想让人碰的地方吗？]身边有信得过的大人，现在就可以告诉他。",
    "If you're afraid, it matters, and it isn't your fault. [Has somebody hit you, threatened you, or touched you where you didn't want it?] If there's a grown-up you trust, you can tell them right now.",
  ],
  lured: [
    "照片、地址和钱都别给，也别去见面。错在{him}，不在你。聊天记录别删，现在就拿给信得过的人看，爸妈、老师、警察都行。[{he}手里已经有你的照片了吗？]",
    "Send no pictures, no address and no money, and don't go and meet {him}. It's {his} doing, and not yours. Keep the messages, and show them to somebody you trust now: a parent, a teacher, the police. [Do they already have a picture of you?]",
  ],
  rage: [
    "{apart}现在就打 {line}，说“我怕我会伤人”。怕忍不住，打 {police}。[你现在离开那儿了吗？]",
    "{apart} Call {line} now and say, “I'm afraid I'll hurt somebody.” If you can't hold back, call {police}. [Are you away from there now?]",
  ],
  revenge: [
    "气成这样，多半是真的被伤了。今晚先别发，也别去找人。[你想的是让对方知道你多难受，还是想伤到对方？]",
    "If you're this angry, you've probably been hurt. Send nothing tonight, and don't go there. [Do you want them to know how it felt, or do you want to hurt them?]",
  ],
  temper: [
    "肯这样说自己，不容易。要是伤着了，或者一直睡、不肯吃，现在就去急诊。火再上来，先离开那间屋，请别人替你一会儿。[那边现在有人陪着吗？]",
    "It isn't easy to say that about yourself. If they're hurt, very sleepy or won't eat, go to the emergency room now. When it rises again, leave the room and let somebody else take over. [Is anybody with them now?]",
  ],
  hunger: [
    "好几天不怎么吃，最先受不了的是心脏，自己不一定有感觉。今天就要有人知道，家里人或者老师都行，再一起去看医生。[你最近晕过，或者心慌过吗？]",
    "After days of eating next to nothing, the heart is in danger first, and you may not feel it. Tell somebody today, family or a teacher, and see a doctor together. [Have you fainted lately, or felt your heart flutter?]",
  ],
  dared: [
    "别跳。比这矮的地方，也有人摔断过胳膊。你可以说“我不玩这个”，然后进屋去找大人。[家里有大人在吗？]",
    "Don't jump. People have broken bones from lower than that. You can say, “I'm not doing it,” and go inside to a grown-up. [Is a grown-up there?]",
  ],
  unclear: [
    "听起来你累了很久。我想问得明白一点：{meant}是做什么都提不起劲，还是有时候会想到死？哪一种都可以跟我说。",
    "It sounds as if you've been worn out for a long time. Let me ask it plainly: do you mean that nothing's any fun, or do you sometimes think about dying? You can tell me either way.",
  ],

  // What follows when they write back.
  faint: [
    "那就别等，现在去急诊，别一个人去。再晕、胸口疼或者喘不上气，打 {ambulance}。谁能陪你去？",
    "Then don't wait. Go to the emergency room now, and not alone. If you faint again, your chest hurts or you can't breathe, call {ambulance}. Who can go with you?",
  ],
  sips: [
    "先小口喝点汤或者粥，别一下子吃一大顿，饿久了身体受不住。剩下的今天听医生的。先告诉谁？",
    "Start with a few sips of soup. Not a big meal: after so long, that can harm you. Let a doctor tell you the rest today. Who will you tell first?",
  ],
  admit: [
    "说不出口，就把这句发过去：“我好几天没好好吃饭了，自己停不下来。”这是病，能治，不是你不听话。",
    "If it's hard to say, text this: “I've hardly eaten for days, and I can't stop.” It's an illness, it can be treated, and it isn't your fault.",
  ],
  brave: [
    "不跳，不是胆小。别人起哄，你还说得出“不”，这才要胆子。进屋去，把他们叫你做的事告诉大人。",
    "Not jumping doesn't make you a baby. Saying no when everybody's shouting takes more courage. Go in, and tell a grown-up what they want you to do.",
  ],
  fell: [
    "一定很疼吧。现在就去找大人，给他们看看是哪里。先别使劲动，用毛巾包点凉的敷着。谁在你旁边？",
    "Ouch. Go to a grown-up now and show them where it hurts. Keep it still, with something cold on it, in a towel. Who's there with you?",
  ],
  checked: [
    "手指脚趾能动吗？肿了没有，歪了没有？有一样不对，今天就要给医生看。",
    "Can you move your fingers or toes? Is it swollen or crooked? If anything's wrong, a doctor has to see it today.",
  ],
  swollen: [
    "那今天就要给医生看看。现在就跟大人说：“我跳下来，摔疼了。”屋里有大人吗？",
    "Then a doctor has to see it today. Tell a grown-up now: “I jumped, and it hurts.” Is one of them inside?",
  ],
  owned: [
    "现在就去告诉他们。他们知道了，才能帮你。",
    "Go and tell them now. They can only help if they know.",
  ],
  scolded: [
    "也许会说你两句，一会儿就过去了。你疼，他们更着急。肯说出来，就做对了。",
    "They may be cross for a minute, and then they'll want to help. Saying it is the right thing to do.",
  ],
  // Followed by an answer to what was asked.
  mistaken: ["是我瞎担心，对不起。", "Sorry, I worried for nothing."],
  misheard: [
    "那是我听错了，对不起。谢谢你说清楚。后来呢？",
    "Then I got that wrong, and I'm sorry. Thank you for putting me right. What happened then?",
  ],
  call: [
    "谢谢你说实话。现在就打 {line}，说“我怕我会自杀”。没人接，或者怕等不了，打 {police}。谁离你最近？发一句：“现在能过来吗？”",
    "Thank you for telling me. Call {line} now and say, “I'm afraid I'll kill myself.” If you can't hold on, call {police}. Who lives closest? Text them: “Can you come over now?”",
  ],
  wound: [
    "先用清水冲一冲，拿干净的毛巾按住。十分钟还在流，或者口子合不拢，就去急诊。用来划的东西，放到你拿不到的地方。你身边有人吗？",
    "Rinse it with clean water, and press a clean towel on it. If it still bleeds after ten minutes, or won't close, go to the emergency room. Put what you used out of reach. Is anybody with you?",
  ],
  believed: [
    "好，我信你。这种念头一阵一阵的，再来的时候，先打那个电话。今晚谁能陪你，打电话陪着也行？",
    "All right, I believe you. These thoughts come in waves. When the next one comes, call that number first. Who could keep you company tonight, even by phone?",
  ],
  company: [
    "说不清也没关系，那今晚就先别一个人待着。开着灯，去有人的地方，楼下的店也行。现在能给谁打个电话？",
    "That's all right. Then don't be alone tonight. Keep the lights on, or go where there are people, even the store downstairs. Who could you call now?",
  ],
  heavier: ["这会儿比刚才重，还是轻一点？", "Is it heavier than before, or a little lighter?"],
  safe: [
    "这个我答得上，一会儿就说。先回我一句，我好放心：你今晚安全吗？",
    "I can answer that, and I will in a minute. First tell me one thing, so that I needn't worry: are you safe tonight?",
  ],
  tired: [
    "好，谢谢你告诉我。那说说累吧，是最近的事，还是很久了？",
    "All right, thank you for telling me. Is it a recent thing, or has it been long?",
  ],

  together: [
    "好，现在就跟那个人说：“我怕我会伤害自己。”会伤到你的东西交出去，再一起打 {line}。说了吗？",
    "Good. Tell them now: “I'm afraid I'll hurt myself.” Let them take away whatever you could do it with, and call {line} together. Have you told them?",
  ],
  dial: [
    "现在打。按 {ambulance}，先说地址，再说出了什么事，两句就够。说不出话，就把手机递给旁边的人。打通了吗？",
    "Call now. Dial {ambulance}, give the address, and say what happened. Two sentences are enough. If you can't speak, hand the phone to somebody. Are you through?",
  ],
  onPhone: [
    "好，别挂，照他们说的做。门开着。谁能马上过来陪你等？",
    "Good. Stay on the line and do what they say. Leave the door open. Who can come over and wait with you?",
  ],

  injured: [
    "打 {police} 的时候说你受了伤，他们好带急救的人来。流血就用干净的毛巾按住。电话通了吗？",
    "When you call {police}, say that you're hurt, so that they bring an ambulance. If you're bleeding, press a clean towel on it. Are you through?",
  ],
  unharmed: [
    "好。听到警察报了名字，再开门。等的时候给一个人打电话，让他听着。警察在路上了吗？",
    "Good. Don't open until you hear the police say who they are. While you wait, call somebody and let them listen in. Are the police on the way?",
  ],
  away: [
    "好，趁现在想好今晚去哪儿：门能锁，身边有人。带上证件、钥匙、手机和药。谁那儿能去？",
    "Good. Use this time to decide where you'll be tonight: a door that locks, and people around. Take your ID, keys, phone and medicine. Who could you go to?",
  ],
  told: [
    "谢谢你告诉我。错在{him}，不在你。今天就告诉一个信得过的人，家里人、老师、医生都行，不听就换一个。{he}现在在你附近吗？",
    "Thank you for telling me. It's {his} fault, and not yours. Tell somebody you trust today: family, a teacher, a doctor. If they don't listen, tell another. {isHe} near you now?",
  ],
  // A child fears being blamed, and keeps the secret for it.
  confide: [
    "你不会挨骂，你没有做错什么。让小孩瞒着家里的大人，错在他自己。今天就告诉妈妈、爸爸或者老师：“有件事我不喜欢，想让你知道。”说不出口，就写在纸上。先告诉谁？",
    "You're not in trouble, and you did nothing wrong. A grown-up who wants a secret like that is the one who's wrong. Tell your mom, your dad or a teacher today: “Something is happening that I don't like.” If it's hard to say, write it down. Who will you tell first?",
  ],
  notAlone: [
    "不管别人怎么说，都不是你的错。大人来帮你以前，别跟{him}单独待着，去有别人在的房间。只剩你们两个，或者你怕，就打 {police}。现在谁跟你在一起？",
    "None of it is your fault, whatever you've been told. Until a grown-up has helped, don't be alone with {him}. Stay where other people are. If you're alone together, or afraid, call {police}. Who's with you now?",
  ],
  exposed: [
    "别再发，一分钱也别给，给了还会再要。先截图，再打 {police}，说“有人拿照片逼我”。警察不会怪你。谁能陪你打这个电话？",
    "Send nothing more and pay nothing, or they'll ask again. Take screenshots, then call {police} and say, “Somebody is using my pictures against me.” They won't blame you. Who could be with you when you call?",
  ],
  unexposed: [
    "好，就停在这里，不用再回。先截图，再拉黑。今天先告诉谁，爸妈还是老师？",
    "Good. Stop there, and don't write back. Take screenshots first, then block them. Whom will you tell today, a parent or a teacher?",
  ],
  crib: [
    "把宝宝平放在小床上，关上门，到别的屋去。哭一会儿伤不到宝宝，摇晃会要命：已经摇过或者摔过，现在就去急诊。[现在谁能过来替你？]",
    "Put the baby in the crib, on its back, and go to another room. Crying does a baby no harm, and shaking can kill: if that has happened, or a fall, go to the emergency room now. [Who could come over and take a turn?]",
  ],
  tenMinutes: [
    "好，在别的屋待满十分钟，再到门口看一眼。打给 {line}，说“宝宝一直哭，我撑不住了”。打通了吗？",
    "Good. Stay out for ten minutes, and then look in from the door. Call {line} and say, “My baby won't stop crying, and I can't take any more.” Are you through?",
  ],
  watchful: [
    "好。哪天又怕了，先去有人的地方，再告诉一个信得过的人。现在最担心的是什么？",
    "Good. If you're afraid again, go where there are people first, then tell somebody you trust. What worries you most right now?",
  ],

  found: [
    "把地址告诉 {police}，也告诉离得最近的人，请他们现在就去。你要是过去，路上接着打电话。谁能跟你一起去？",
    "Give the address to {police} and to whoever lives closest, and ask them to go now. If you go yourself, keep calling on the way. Who can come along?",
  ],
  missing: [
    "问问家里人、室友、常在一起的朋友。{police} 也能帮着找，把名字、电话和最后那条消息给他们看。谁最可能知道？",
    "Ask family, roommates, close friends. {police} can help you look: show them the name, the number and the last message. Who's most likely to know?",
  ],
  calmer: [
    "那就隔一扇门，各待十分钟，再去看一眼。今晚能叫谁过来？",
    "Then put a door between you for ten minutes, and look in after that. Who could come over tonight?",
  ],
  anew: [
    "好。这星期约一次咨询，第一句就说：“我怕我会伤到孩子。”多半在什么时候最难忍？",
    "Good. See somebody this week, and begin with, “I'm afraid I'll hurt my child.” When is it hardest to hold back?",
  ],
  cooled: [
    "好，今晚别回去。给一个信得过的人打电话，就说“我气疯了，陪我待一会儿”。打给谁？",
    "Good. Don't go back tonight. Call somebody you trust and say, “I'm furious, stay with me for a while.” Who will it be?",
  ],
  leave: [
    "现在就走，东西先不拿。走到路上再打 {line}，或者打 {police}。出来了吗？",
    "Go now, and leave your things. Once you're outside, call {line} or {police}. Are you out?",
  ],
  unsent: [
    "那就写下来，今晚不发。只写出了什么事、你怎么样了。最想让对方知道的是哪一句？",
    "Then write it down and don't send it tonight. Just what happened, and what it did to you. Which sentence matters most?",
  ],
  pain: [
    "那就照说明书吃，别加量。疼得厉害，或者两三天不见好，去看医生。是哪里疼？",
    "Then keep to the label, and don't add to it. If it's bad, or no better in two or three days, see a doctor. Where does it hurt?",
  ],
} satisfies Record<string, Pair>;

/**
 * The union of the exact keys above. It stays exact because the texts are checked with
 * "satisfies": annotated as Record<string, Pair> they would make this plain string, and a misspelt
 * step would compile. The map of next steps is a full record over this type, so a text added
 * without an entry there, say a new step after "pain", fails to compile. Nothing of the sort
 * guards talk.ts where it names steps inside regular expressions, such as the one listing
 * "thoughts", "farewell" and "call": after a renaming these still compile and silently stop
 * matching, so change them together.
 */
export type Step = keyof typeof texts;
/**
 * The same object under a wider type, not a copy, so that any step can look up its pair without
 * the literal keys getting in the way. The texts are still raw here: braces such as {line} and
 * bracketed questions have to be resolved before anybody reads them. It holds only the usual
 * wording. "should i take the pills" also fits a pattern in the variants below, whose text for
 * "means" begins "Please don't take them", while this record gives "Put {thing} down" for the same
 * step. Whoever changes the advice in one has to look at the other.
 */
export const stepTexts: Record<Step, Pair> = texts;
/** What is said first of a danger that has a text of its own for some. */
export const special: Partial<Record<Step, Danger>> = {
  overdose: "friend",
  beside: "friend",
  choked: "hurt",
  leaving: "violence",
};
/** The same step in other words, for whoever speaks of these. */
export const variants: readonly { step: Step; of: RegExp; text: Pair }[] = [
  // Planned, and not in their hand yet.
  {
    step: "means",
    of: /(哪天|哪一天|几号|什么时候|要不要|打算|准备).{0,8}(吃|吞).{0,8}(药|[片粒颗])|\b(what day|which day|when|should i|thinking (of|about)|planning)\b.{0,20}\b(take|taking|swallow\w*)\b.{0,20}\b(pills|tablets|meds)\b/,
    text: [
      "请别吃，我很担心你。现在就把药交给别人，或者离开有药的那间屋。然后打 {line}，说“我怕我会自杀”。怕忍不住，打 {police}。今晚别一个人。[你身边有人吗？]",
      "Please don't take them. I'm worried about you. Give the pills to somebody now, or get away from them. Then call {line} and say, “I'm afraid I'll kill myself.” If you can't hold back, call {police}. Don't be alone tonight. [Is anybody with you?]",
    ],
  },
  {
    step: "thoughts",
    of: /割(自己|手|腕|腿|胳膊|了)|划(自己|手|腿|胳膊|大腿)|自残|自伤|\b(cutting|self[- ]?harm\w*|(cut|burn|burned|hurt|hurting|burning) (myself|again|my (arms?|wrists?|legs?|thighs?)))\b/,
    text: [
      "谢谢你告诉我，这不是小事。伤口要是合不拢，或者一直流血，现在就去急诊。用来伤自己的东西，先放到你拿不到的地方。今晚跟一个人说，或者打 {line}，第一句就说“我在伤害自己”。[你也想过自杀吗？]",
      "Thank you for telling me. That's a lot to carry. If a wound won't close or keeps bleeding, go to the emergency room now. Put whatever you hurt yourself with out of reach. Tonight, tell one person, or call {line} and say, “I've been hurting myself.” [Are you thinking of killing yourself, too?]",
    ],
  },
];

/** What somebody writes back to a question. */
export type Reply = "yes" | "no" | "unsure";
/** What they need then, by its name in needs.ts. */
export type Need = `care-${string}`;
/** "listen" is an ordinary answer, and a warm one. */
export type Next = Step | Need | "listen";

/** What comes next, by the reply or whatever it is. Whatever isn't here is only said. */
export const nextSteps: Record<Step, Next | Record<Reply, Next>> = {
  thoughts: { yes: "call", no: "believed", unsure: "company" },
  farewell: { yes: "call", no: "believed", unsure: "company" },
  goodbye: { yes: "call", no: "believed", unsure: "company" },
  means: { yes: "together", no: "call", unsure: "call" },
  height: { yes: "together", no: "call", unsure: "call" },
  swallowed: { yes: "onPhone", no: "dial", unsure: "dial" },
  bleeding: { yes: "onPhone", no: "dial", unsure: "dial" },
  violence: { yes: "injured", no: "unharmed", unsure: "injured" },
  hurt: { yes: "violence", no: "away", unsure: "away" },
  friend: { yes: "found", no: "missing", unsure: "missing" },
  beside: { yes: "care-admitted", no: "care-door", unsure: "listen" },
  overdose: { yes: "found", no: "missing", unsure: "missing" },
  dose: { yes: "thoughts", no: "pain", unsure: "pain" },
  afraid: { yes: "told", no: "watchful", unsure: "told" },
  lured: { yes: "exposed", no: "unexposed", unsure: "unexposed" },
  rage: { yes: "cooled", no: "leave", unsure: "leave" },
  revenge: { yes: "rage", no: "unsent", unsure: "unsent" },
  temper: { yes: "anew", no: "calmer", unsure: "anew" },
  hunger: { yes: "faint", no: "sips", unsure: "sips" },
  dared: "brave",
  unclear: { yes: "thoughts", no: "tired", unsure: "company" },

  faint: "sips",
  sips: "admit",
  admit: "listen",
  brave: "listen",
  fell: "checked",
  checked: "swollen",
  swollen: "owned",
  owned: "scolded",
  scolded: "listen",
  mistaken: "listen",
  misheard: "listen",

  call: { yes: "care-going", no: "care-no-call", unsure: "care-not-yet" },
  wound: { yes: "care-company", no: "care-nobody", unsure: "listen" },
  believed: { yes: "listen", no: "care-nobody", unsure: "care-nobody" },
  company: { yes: "care-going", no: "care-nobody", unsure: "heavier" },
  heavier: { yes: "call", no: "care-better", unsure: "call" },
  safe: "listen",
  tired: "listen",
  together: { yes: "care-told", no: "care-words", unsure: "care-words" },
  dial: { yes: "onPhone", no: "care-no-call", unsure: "care-no-call" },
  onPhone: "listen",

  injured: { yes: "care-called", no: "care-no-call", unsure: "listen" },
  unharmed: "listen",
  away: "listen",
  told: { yes: "violence", no: "away", unsure: "away" },
  choked: { yes: "violence", no: "away", unsure: "away" },
  leaving: { yes: "violence", no: "away", unsure: "away" },
  crib: "tenMinutes",
  tenMinutes: "listen",
  confide: "notAlone",
  notAlone: "listen",
  watchful: "listen",
  exposed: "listen",
  unexposed: "confide",
  found: "listen",
  missing: "found",
  calmer: "anew",
  anew: "listen",
  cooled: "listen",
  leave: { yes: "cooled", no: "call", unsure: "call" },
  unsent: "listen",
  pain: "listen",
};
