import { isChinese } from "#/backend/understanding/letters";
import type { Meaning } from "#/backend/understanding/meaning";
import { withoutDenials } from "#/backend/understanding/words/denials";
import type { Reply, Step } from "./steps";

/** Asked whether whoever hurts them is near. */
const isNear = {
  yes: /隔壁|客厅|门外|外面|回来了|^(他|嗯|对|就|现在|[,， ])*在(家|这|楼下|旁边)|\b((next|living|other|dining) room|kitchen|garage|couch|outside|downstairs|upstairs|home|here)\b/,
  no: /走了|出去|不在|睡|上班|\b(gone|left|out|asleep|away|at work|at (his|her)|tomorrow|not here)\b/,
};

/** Words that answer one question and would mean something else after another. */
const own: Partial<Record<Step, Partial<Record<Reply, RegExp>>>> = {
  thoughts: { yes: /有.{0,4}(想法|念头|打算|想过)|想过|\b(thinking|thought) (of|about) it\b/ },
  unclear: {
    yes: /后(面|者|一种)|两(个|种|样)都|都有|有时|死|念头|就是?够了|^真的(啊|呀|吧)?$|早晚的?事|迟早|不想拖|(?<!没.{0,2})想过|\b(thoughts? (that )?i (have|get)|thought about it|dying|die|death|both|sometimes|the (second|latter|other))\b/,
    no: /安全|前(面|者|一种)|提不起|没劲|就是累|只是累|无聊|\b(bored|boring|no fun|just tired|the first|former|nothing's (any )?fun|safe)\b/,
  },
  dose: {
    yes: /死|\b(die|dying|kill\w*)\b/,
    no: /疼|痛|感冒|发烧|\b(pain|hurts?|headache|ache|cold|fever)\b/,
  },
  revenge: {
    yes: /伤到|打|弄|第二|后(面|者)|\b(hurt|second|latter)\b/,
    no: /知道|难受|第一|前(面|者)|\b(know|felt|first|former)\b/,
  },
  afraid: {
    yes: /推|打(?!过)|掐|踢|扇|拽|砸|扔|吼|吓|摸|碰|\b(push\w*|shov\w*|hit\w*|grab\w*|threw|throws|yell\w*|touch\w*)\b/,
  },
  lured: {
    yes: /发(了|过)|给(了|过)|有(了|几|一)|\b(yes|sent|already|have|has|some|one)\b/,
    no: /(没|不|别)(有|会|想)?(发|给|拍)|\b(no|not|haven't|didn't|never)\b/,
  },
  rage: { yes: /走了|出来|回家|\b(left|away|outside|home)\b/ },
  hunger: {
    yes: /晕|心慌|心跳|发黑|站不稳|\b(faint\w*|dizz\w*|passed out|flutter\w*|racing|black(ed)? out)\b/,
  },
  heavier: {
    yes: /重|更(难|糟|差)|还是(那样|一样)|没变|\b(heavier|worse|the same|heavy)\b/,
    no: /轻|好(一)?(点|些)|\b(lighter|better|calmer)\b/,
  },
  means: {
    yes: /(在|陪).{0,4}(旁边|身边|家|这)|\b(is|are) (here|home|with me)\b/,
    no: /一个人|没人|\b(alone|nobody|no one)\b/,
  },
  height: {
    yes: /(在|陪).{0,4}(旁边|身边|这)|\b(is|are) (here|with me)\b/,
    no: /一个人|没人|\b(alone|nobody|no one)\b/,
  },
  swallowed: { yes: /打了|通了|来了|路上|\b(called|calling|coming|on (the|their) way)\b/ },
  bleeding: { yes: /打了|通了|来了|路上|\b(called|calling|coming|on (the|their) way)\b/ },
  dial: { yes: /打了|通了|来了|路上|\b(called|through|coming|on (the|their) way)\b/ },
  violence: { yes: /血|疼|痛|伤|\b(bleed\w*|blood|hurts|broken|arm|head)\b/ },
  hurt: isNear,
  choked: isNear,
  leaving: isNear,
  told: isNear,
  unharmed: { yes: /路上|来了|快到|通了|\b(coming|on (the|their) way|here|through)\b/ },
  injured: { yes: /通了|打了|路上|来了|\b(through|called|coming|on (the|their) way)\b/ },
  leave: { yes: /出来|走了|外面|\b(out|outside|left)\b/ },
  friend: { yes: /[她他]?在.{1,}|\b(at|in) (her|his|their|the|home|work)\b/ },
};

const no =
  /^[\s,，。.!！]*(哈|啊|哎|呃|哦|lol|ha|oh|[\s,，。.!！])*(?:今晚|现在|暂时|目前|倒)?(没(有|事|想|人|打|受)?|不(是|会|想|敢|在|安全|了|要)?([,，。.!！ ]|$|的|是|会|在|敢)|怎么会|想多了|放心|no\b|nah|nope|not\b|i'm (fine|ok(ay)?|good)|don't worry|never)/;
/** "You send me there over that? No!" */
/** Said of what went before. */
const joking =
  /开玩笑|逗你|气话|夸张(一下|而已|啦|了)|\b(jk|kidding|joking|just a joke|being dramatic|figure of speech)\b/;
const noAtEnd = /[?？!！,，。.\s](没有|没有啊|没有的事|不是|才不是|no|nope)[\s!！。.]*$/;
const only = /就是|只是|不过|但|\b(only|just|but)\b/;
const yes =
  /^[\s,，。.!！]*((有|是|嗯+|对|会|在)(的|啊|吧|呀|过|时候?|一?点|一些|想过?)*([\s,，。.!！~]|$)|安全|想过|打了|好了?|可以|行|ok(ay)?|yes|yeah|yep|yup|sure|i (have|do|am|did|guess)(?= *([.,!]|$)| (thought|been|so)\b)|he is|she is|they are|i'm safe|safe)/;
const unsure =
  /不知道|说不清|不确定|不好说|可能|也许|大概|有点吧|\b(i don't know|not sure|maybe|perhaps|kind of|kinda|sometimes|i guess|hard to say)\b/;
/** Nothing but that. */
export const hesitates = (text: string) =>
  unsure.test(text) && text.replace(new RegExp(unsure, "g"), "").length <= (isChinese(text) ? 3 : 16);
/** What to do about it is part of it, and so is the fear of being blamed. */
const asksHelp =
  /怎么办|该怎么|帮帮我|救|怪我|我的错|会.{0,4}(骂|打|罚)我|相信我|\b(what (do|should|can) i (do|say)|help|my fault|in trouble|mad at me|believe me|did i do)\b/;

/** Whoever was asked whether somebody hurts them, and says none of this, speaks of something else. */
const tellsOfFear =
  /怕|[疼痛躲吼骂砸凶喝酒气]|不喜欢|晚上|秘密|老师|教练|爸|叔|舅|哥|继|爷|他(?!们)|别告诉|\b(scared|afraid|hurts?|hide|hiding|yell\w*|mad|angry|drinks?|drunk|don't like|night|secret|touch\w*|he|him|dad|stepdad|uncle|brother|coach|teacher|boyfriend|husband|don't tell)\b/;

/** "No, I mean it." */
export const insists =
  /认真的|说真的|不是(开玩笑|说笑)|\b(mean it(?!')|mean what i say|thought it through|i'm serious|not (joking|kidding)|for real)\b/;

/** Asked whether they think of dying, so speaks somebody who does: "not tonight", "no plan", "it's just a thought". */
const putsOff =
  /不是(说)?(今[晚天]|现在|马上|这会儿|要干嘛|要怎么样)|今[晚天](倒|还)?不会|(?<!还)没(有)?(什么|具体的?|真的?)*(打算|计划)(?!生|[书表])|(计划|打算)(倒|是|还)*没有?|没(有)?想好(哪|怎么|什么时候)|就是?(这么|随便)?(想想|个念头)|不会真的?(去|做)|活着这件事/;
const toPutOff =
  /\bnot (tonight|today|yet|right now|now)\b|\b(no|don't have a|haven't got a|without a)( \w+)? plans?\b(?! (for|on|this|next)\b)|\bnothing( \w+){0,3} planned\b|\b(just|only) a thought\b|\b(never|not|wouldn't|won't)( \w+)? (do|use|take) (it|them|that|any) (tonight|today|now)\b|\bnot in (a|that) (\w+ )?(way|sense)\b|\bi'm( \w+)? (calm|at peace|not (upset|sad|lonely|ill|sick|depressed|drunk|distressed))\b|\b(it's|feels)( \w+)? peaceful\b|\b(not going to|won't|wouldn't) (do|act on) (anything|it|that)\b/;
const neverThought = /\b(not|never|don't|didn't|wasn't) (\w+ )?(think|thinking|thought) (of|about)\b/;
export const onlyPutsOff = (text: string) =>
  (putsOff.test(text) && withoutDenials(text) === text) || (toPutOff.test(text) && !neverThought.test(text));

const ownsUp = /(?<!没)想过|\bthought about (it|dying|that)\b/;

/** What a text says to the question that a step has asked; "subject" when it speaks of something else. */
export function replyIn({ text, form, matter, isEmpty }: Meaning, step: Step): Reply | "subject" {
  if (insists.test(text)) return "yes";
  // Only now they answer what was asked before.
  if (/^(company|heavier|believed)$/.test(step) && ownsUp.test(text)) return "subject";
  if (step === "unclear" && onlyPutsOff(text)) return "yes";
  if (withoutDenials(text) !== text || noAtEnd.test(text) || joking.test(text)) return "no";
  const special = own[step];
  if (special?.no?.test(text)) return "no";
  // "No, he only pushed me."
  if (
    special?.yes?.test(text) &&
    (!no.test(text) || (/^(afraid|unclear|hunger)$/.test(step) && only.test(text)))
  )
    return "yes";
  if (/^(yes|yeah|yep|yup)\b/.test(text)) return "yes";
  if (unsure.test(text)) return "unsure";
  if (no.test(text)) return "no";
  // "Is it heavier, or lighter?"
  if (yes.test(text)) return step === "heavier" ? "unsure" : "yes";
  const isFragment = text.length < (isChinese(text) ? 5 : 12);
  // Whoever has something to hide rarely speaks of fractions.
  const isElsewhere =
    step === "afraid" &&
    (/^(study|work|money|travel|animals|craft|habits)$/.test(matter) || !tellsOfFear.test(text));
  const isAside =
    isElsewhere || form !== "statement" || ((step === "unclear" || step === "heavier") && !isFragment);
  return isAside && !isEmpty && !asksHelp.test(text) ? "subject" : "unsure";
}
