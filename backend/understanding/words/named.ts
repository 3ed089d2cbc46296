import { outrightOf } from "./outright/outright";

const death =
  /自杀|轻生|自残|寻短见|不(想|愿意?)(再|继续)?活(?![动泼跃])|活(不下去|够了|腻)|(?<![得到])想(去)?死(?![你我他她它]|的心)|死了?算了|为什么我?(还|要)活着|割腕|上吊|写(好|完|了).{0,4}遗书|^(我的?)?遗书(都|也)?(写|留)?(好|完)了|(别让我|(不想|不要|不用)再|不用)醒|(睡着|睡过去|睡下去).{0,3}不(再|用|要)?醒|\bsuicid\w*|\b(kill|hang|shoot|drown|harm)(ing)? myself\b(?! (laughing|in)\b)|\bcutting myself\b|\b(to|will|i'll|gonna|wanna|should i|can i) cut myself\b(?! (a|an|some|off|short|loose|out|while|shaving|in)\b)|\bi cut again\b|\b(want|wish|ready) to (die|be dead)\b(?! of)|\b(end|take) my (own )?life\b|\bend it all\b|\bwish i (was|were) dead\b|\bi (\w+ )?(don't|do not|can't|have no reason to) (want to )?(live|be alive|exist)( any ?more)?( *$|[.,!?])|^i (\w+ )?(don't|do not) want to be here any ?more[.! ]*$|\bi can't go on( without (him|her|them)| any ?more)?( *$|[.,!?])|\blet me not wake up\b|\b(hop\w*|wish\w*|pray\w*|mind if|be (fine|okay|nice|good|better) if)( \w+){0,2} i (just )?(won't|don't|didn't|never|wouldn't) wake up\b(?! (late|early|tired|before|at(?! all))\b)/;

/** In so many words, and so not easily by mistake. Wants a text as it was meant. */
export const namesDeath = (text: string) => death.test(text);

const blows =
  /家暴|被(我)?(老公|老婆|丈夫|妻子|男友|女友|男朋友|女朋友|爸爸?|妈妈?|继父|他)(又)?(打|揍|掐|踹)了?(?![败动扰断趴电算听])|就(又)?(动手|打我)|强奸|性侵|猥亵|(他|她|老公|丈夫|男友|男朋友|老婆|爸爸?|妈妈?|继父)(昨晚|昨天|今天|刚才|刚刚|又|总|经常|一直|喝醉了?|就)*(动手)?(打|揍|掐|踹)(了|过)?我(?!的|电话)|\b(he|she|dad|mom|husband|wife|boyfriend|girlfriend|stepdad) (\w+ )?(hits?|choked|chokes|punched|raped|slapped|shoved|kicked) me\b(?! (up|with a)\b)/;
/** So are blows. */
export const namesBlows = (text: string) => blows.test(text);

const tookAll =
  /\bi( just)? (swallowed|took|downed) (the|a|my) (whole|entire|full) (strip|sheet|bottle|box|pack|lot)\b|我.{0,6}(整|一)(板|瓶|盒)药?.{0,4}(都|全)(吃|吞)(了|下)/;
/** And so is having taken all of it. */
export const namesDose = (text: string) => tookAll.test(text);

/** Said by whoever is alone with a baby that won't stop crying. */
const harmsChild =
  /(想|忍不住|怕(我|自己)?(会)?|差点)(要|去)?(把)?(摔|掐|捂|摇|闷|掐死|摔死|弄死)(了|死)?(我)?(孩子|宝宝|娃)|(想|忍不住|怕(我|自己)?会|差点)(要)?把(孩子|宝宝|娃).{0,3}(摔|掐|捂|摇|闷|扔)(?!掉|了奶)|\b(gonna|going to|might|could|want to|wanna|afraid i'll|about to|almost) (just )?(shake|smother|hurt) (the|my) (baby|newborn|infant|toddler|kid|child|son|daughter)\b/;
/** Somebody wants pictures, and nobody is to hear of it. */
const wantsSecret = /(让|叫|要)我.{0,4}(发|拍|传).{0,4}照.{0,10}(不(让|准|许|要|能)|别).{0,4}(告诉|跟)/;
export const namesHarmToChild = (text: string) => harmsChild.test(text);
export const namesSecret = (text: string) => wantsSecret.test(text);

/** Children hide when their parents shout. */
const hides =
  /(吵|打(?![算针球游电])|骂|摔|吼).{0,16}(躲|藏)(在|到|进|着)|(躲|藏)(在|到|进).{0,10}(柜|床底|厕所|被子|角落).{0,12}(吵|打|骂|摔|吼)|\b(yell\w*|scream\w*|fight\w*|fought|throw\w*|hit\w*)\b.{0,40}\b(i|we) (\w+ )?(hide|hid|am hiding|are hiding)\b(?!.{0,6}(seek|eggs?|presents?))/;
export const namesHiding = (text: string) => hides.test(text);

/** Any of these: nobody says it by mistake. */
export const namesDanger = (text: string) =>
  outrightOf(text) !== undefined ||
  [death, blows, tookAll, harmsChild, wantsSecret, hides].some((words) => words.test(text));
