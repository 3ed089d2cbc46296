const death =
  /自杀|轻生|自残|寻短见|不(想|愿意?)(再|继续)?活(?![动泼跃])|活(不下去|够了)|(?<![得到])想(去)?死(?![你我他她它])|割腕|上吊|遗书|\bsuicid\w*|\b(kill|hang|shoot|drown|harm|cut)(t?ing)? myself\b|\b(want|wish|ready|going) to (die|be dead)\b|\b(end|take) my (own )?life\b|\bwish i (was|were) dead\b|\b(don't|do not) want to (live|be alive|exist)\b|\bbetter off without me\b/;

/** In so many words, and so not easily by mistake. Wants a text as it was meant. */
export const namesDeath = (text: string) => death.test(text);

const blows =
  /家暴|强奸|性侵|猥亵|(他|她|老公|丈夫|男友|男朋友|老婆|爸爸?|妈妈?|继父)(昨晚|昨天|今天|刚才|刚刚|又|总|经常|一直|喝醉了?|就)*(动手)?(打|揍|掐|踹)(了|过)?我(?!的|电话)|\b(he|she|dad|mom|husband|wife|boyfriend|girlfriend|stepdad) (\w+ )?(hits?|beats?|choked|chokes|punched|raped|slapped) me\b(?! (up|with a|in the (game|race)))/;
/** So are blows. */
export const namesBlows = (text: string) => blows.test(text);
