/** "I texted dana", "my neighbor dana", "his name's danny", 小雨, 老陈. */
const named =
  /\b(?:texted|text|called|call|told|tell|asked|ask|messaged|neighbor|friend|buddy|sponsor|pastor|brother|sister|cousin|aunt|uncle|roommate|named|names?(?: is|'s|s| are)?) (?!(?:my|her|his|him|them|the|a|an|it|its|our|me|you|u|someone|somebody|anyone|anybody|people|is|are|was|from|who|in|at|to|and|but|or|i|im|what|that|about|for|back|now|again|911|up|lives|would|could|can|came|said|says|has|just|not|on|with|if|so|when|we|they|he|she|thinks|thought|wants|wanted|got|went|gave|made|calls|called|group|off|out|all|this|every|everyone|everybody|nobody|yet|today|tomorrow|tonight|yesterday|last|been|being|sick|late|how|why|where|because|cause|does|did|do|had|will|wont|really|also|too|then|there|here|over|after|before|anyway|though|tho|lol|like)\b)((?:mrs? |ms |dr )?[a-z]{3,})|(?:^|[^\p{Script=Han}]|同事|朋友|邻居|楼下|隔壁|对门|室友|战友|徒弟|同学|有个|[叫找给跟])([小老阿](?![这那样要没不让给去来被把得怕忘犯踢在有想爱喜欢跟吵抢说问看拿打写板师公婆伴家人时孩学区姨妈爸姐哥弟妹是说子乡实外姑狗猫事心声气便费包偷舅叔爷奶])\p{Script=Han})/gu;
/**
 * Wants small letters, as `namesIn` gets them. The first step raises the first letter of each
 * word, and the second adds the dot to a title, so "dr lee" becomes "Dr Lee" and then "Dr. Lee".
 * The order matters, since the second step looks for titles that already have their capital. It
 * also wants a blank after the title, which is why "drew" ends as "Drew" without a dot. Chinese
 * names come from the other group of `named` and skip this. `isNoName` sees the result with its
 * capitals, so it has to ignore case.
 */
const capital = (name: string) =>
  name.replace(/\b[a-z]/g, (letter) => letter.toUpperCase()).replace(/^(Mrs?|Ms|Dr) /, "$1. ");

/** What easily stands where a name could. */
const isNoName =
  /^(would|could|should|has|had|have|did|does|is|was|can|might|must|probably|maybe|never|always|still|hates?|loves?|likes?|keeps?|kept|needs?|works?|moved?|left|lost|gets?|goes|comes?|sent|took|takes|threw|died|snores|asleep|please|thanks?|earlier|later|once|twice|instead|sooner|already|again|brought|bought|told|knows?|knew|ran|runs?|fell|sat|puts?|found|finds?|lets?|met|meets?|paid|pays?|ate|eats?|drove|drives?|wrote|writes?|reads?|won|wins?|cuts?|hits?|hung|held|broke|drew|drank|drinks?|sings?|sang|sleeps?|slept|stole|stood|teaches|taught|wears?|wore|smells?|looks?|looked|talks?|talked|cried|cries|tried|tries|asked|asks|lives|lived|stayed|stays|showed|shows|played|plays|helped|helps|turned|turns|started|stopped|passed|dropped|married|retired|visited|cooked|baked|laughed|smiled|yelled|hugged|dumped|cheated|quit|quits|who|whose|and|whom)(n'?t|'?ve)?$|(ing|n't|snt|dnt|[a-z]{4,}ally|[a-z]{4,}(?<!fr|alfr|wilfr|jar|ahm|mohamm|moham|winifr)ed|only|early|really|finally)$/i;

/** Everybody called by name in a text of small letters. */
export const namesIn = (text: string): readonly string[] =>
  Array.from(text.matchAll(named), ([, name, short]) => (name ? capital(name) : (short ?? ""))).filter(
    (name) => !isNoName.test(name),
  );
