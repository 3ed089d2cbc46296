/*
 * Recognizes English sentences that speak of harm suffered, planned or threatened, and pairs each
 * danger with one large RegExp. Word lists and the helpers beside, end and without yield pattern
 * text, templates paste it together, and p joins the results with | at load, so a piece must be
 * declared above its first use. No flags are set: patterns are lower case, the dot stops at a line
 * break, and ^ and $ mean the ends of the whole text. The exported list is ordered and a text may
 * fit several entries, so order matters to a reader that stops at the first match.
 */
import type { Danger } from "#/backend/understanding/meaning";

/** Several lines make one pattern. */
const p = (...parts: string[]) => new RegExp(parts.join("|"));

/**
 * An amount that can't be an ordinary dose. Digits must be two or more, so "took 2 pills" stays
 * out and "took 30 pills" fits. The optional word after the number words lets "twenty five pills"
 * through. "half my" ends on the possessive because the patterns in swallowed go on with a space
 * and then the drug. A new entry has to read well in that place too: amount, space, perhaps "of",
 * perhaps an owner, then the drug.
 */
const many =
  "(\\d\\d+|a (whole )?(bunch|handful|fistful|lot|load|ton|pack|packet|box|strip)|loads|half a (pack|packet|box|strip)|half my|(ten|fifteen|twenty|thirty|forty|fifty|sixty)( \\w+)?|dozens|(way )?too many|the rest|half a bottle|the whole \\w+|the entire \\w+)";
/**
 * Names for medicine, shared by swallowed and means. "sleeping pills" needs its own entry although
 * "pills" is there, because some patterns leave no room for a free word before the drug: "i had a
 * handful of sleeping pills" matches only through it. Short names such as "oxy" rely on what the
 * patterns put behind the list, a word boundary, a space or end, to keep "oxygen" from counting.
 * Keep one of these behind the list in a new pattern.
 */
const drugs =
  "(pills?|tablets?|capsules|meds|medication|medicine|antidepressants?|sleeping pills|painkillers?|paracetamol|tylenol|ibuprofen|advil|aspirin|xanax|valium|ambien|benadryl|oxy|insulin)";
/**
 * Things not meant to be drunk or eaten, so no amount is asked for, unlike with drugs. The one
 * pattern that uses this list wants "i" as the subject, with at most one word before the verb, and
 * allows up to five words between the verb and the substance. "i drank some of the bleach" fits
 * with three words in between, while "the dog ate rat poison" doesn't, since nobody says "i"
 * there.
 */
const poison =
  "((rat |mouse )?poison|bleach|antifreeze|drain cleaner|weed ?killer|detergent|rubbing alcohol|something (from )?under the sink)";
/**
 * The lookbehind checks the word just before the weapon and drops tools and toys: "nerf gun" and
 * "water pistol" don't match, "his gun" does. It travels with the list, so each pattern that
 * pastes it gets the same exception without repeating it. It sees the text itself and not the
 * pattern, which means it works even where that earlier word was already consumed by the part in
 * front. A new harmless kind belongs inside this lookbehind.
 */
const gun = "(?<!\\b(glue|nail|staple|water|nerf|heat) )(gun|pistol|rifle|shotgun|revolver)";
/**
 * These words are common in daily life, so a blade alone never makes a match: the patterns ask for
 * a place, a wound or a state of mind beside it. In means two of them also refuse a later word
 * that starts with "shav". "holding a razor" matches there, but "holding a razor, shaving my legs"
 * doesn't. The optional spaces cover "razorblade" and "boxcutter".
 */
const blade = "(razor ?blades?|razor|blades?|box ?cutter)";
/**
 * People who may do harm at home. Pronouns are included because a person who is being hurt often
 * names nobody: "he shoved me down the stairs" is enough. That makes the list very broad, so the
 * verb and the victim in the pattern have to carry the meaning. "ex" and "he" are so short that
 * they need a word boundary or a fixed continuation behind them, or they would also fit the
 * beginning of words like "extra" and "help".
 */
const close =
  "(he|she|they|dad|father|mom|mum|mother|step\\w+|husband|wife|boyfriend|girlfriend|partner|ex|uncle|brother)";
/**
 * Grown or older people with access to a child. Unlike close it holds neither pronouns nor
 * parents, because the patterns in touched often ask for no more than a secret or a hand on the
 * shoulder's neighbourhood of words, and "he" would make those far too wide. Where a pattern is
 * specific enough, it adds the missing ones itself, as in the group of this list with "dad" and
 * "brother" for someone getting into the bed.
 */
const grownUp =
  "(uncle|grandpa|grandfather|stepdad|stepfather|stepbrother|coach|teacher|tutor|sitter|babysitter|neighbor|priest|pastor|leader|cousin|mom's boyfriend|mom's new husband)";
/**
 * Someone the writer can't name. After "some", "this" or "the same" one free word is allowed, so
 * "the same white van" fits. After "a" only "strange" or "weird" may come in between, so "a nice
 * guy" isn't taken for a stranger. Vehicles are listed since being followed is often told of a car
 * and not of its driver. Patterns that also mean known people add "my ex" or "he" beside this
 * list.
 */
const stranger =
  "(someone|somebody|a (strange |weird )?(man|guy|stranger|car|van|truck)|(some|this|the same) (\\w+ )?(man|guy|dude|car|van|truck|creep)|two men)";
/**
 * The ones being hurt or threatened besides the writer, always written after "my" or "our" in the
 * patterns of violence. Because nothing may stand between "my" and this list, "little sister" and
 * "baby brother" have to be entries of their own. With them "he keeps hitting my little brother"
 * matches. "he's beating my brother at chess" doesn't, because that pattern refuses "at" right
 * after the relative.
 */
const family = "(mom|mother|dad|sister|brother|(little|baby) (sister|brother)|kids?|son|daughter|baby)";
/**
 * Children as the ones harmed by the writer, used in temper and rage. It reaches from newborns to
 * sons and daughters of any age, so it isn't the list for patterns that only make sense with an
 * infant: the one about shaking in temper spells out "baby", "newborn" and "infant" itself.
 * "child" stands before "children", which does no harm, since the boundary or lookahead behind the
 * list makes the engine go on to the longer word.
 */
const baby = "(baby|newborn|infant|toddler|kids?|child|children|son|daughter)";
/**
 * Points in time, not lengths of time. The same list serves both directions: "by friday i'll be
 * gone" in farewell, "haven't eaten since friday" in hunger and "i don't expect to see the
 * weekend" in unclear. An entry that suits only one of them, such as "last week" after "since",
 * costs nothing in the others. The plain word "days" inside the hunger patterns is a separate
 * thing and not this list.
 */
const days = "(monday|tuesday|wednesday|thursday|friday|saturday|sunday|last week|the weekend)";
/**
 * Places where people wound themselves, each use standing after "my" in thoughts. An everyday
 * accident is kept out by what follows: "cutting my arms" matches because end finds the sentence
 * complete, while "i cut my legs shaving" goes on with another word and is left alone. Throat and
 * neck are not in this list; the patterns in means, bleeding and hurt that need them name them
 * directly.
 */
const body = "(arms?|wrists?|legs?|thighs?|stomach|hips?)";
/**
 * Places to fall from, used in thoughts and height. The word alone says nothing, so the patterns
 * put a movement or an edge in front of it: "i'm on the edge of the roof" matches, "i live by the
 * bridge" doesn't. The list is pasted without a boundary of its own. Where a longer word or a
 * different ending could follow, the pattern has to close it with end or \b.
 */
const high = "(bridge|roof|building|balcony|ledge|cliff|overpass|parking garage)";

/** One beside the other, whichever comes first. */
const beside = (one: string, other: string, letters = 40) =>
  `\\b${one}\\b.{0,${letters}}\\b${other}\\b|\\b${other}\\b.{0,${letters}}\\b${one}\\b`;
/** The thought is complete here: "I'm tired of living", and not "I'm tired of living with my parents". */
const end =
  "(?=( (any ?more|tonight|tomorrow|today|right now|rn|now|tbh|ngl|honestly|lol|for real|sometimes|a lot|again|lately|at all|every day|all the time))* *($|[.,!?;:)]|(and|but|because|so|or) ))";
/** Nothing of this kind is told beside it. */
const without = (...words: string[]) => `(?!.*\\b(${words.join("|")})\\b)`;
/**
 * The start of an intention, to be followed by optional "to", "about" or "of" and then a deed. The
 * lookbehind refuses it after a negation with at most one word in between, so "i want to hurt him"
 * passes on to the deed, while "i don't want to hurt him" and "i don't really want to hurt him"
 * stop here. Fears count as well: "scared i'll hurt him" goes straight from "i'll" to the verb.
 * There is no boundary at the end, so the caller must continue with a space or one of the small
 * words.
 */
const wants =
  "(?<!(don't|didn't|not|never|wouldn't)( \\w+)? )\\b(want|wanted|going|about|ready|tempted|thinking|think|thought|feel like|urge|planning|afraid i'll|scared i'll|scared i'm going|afraid i'm going)";

/**
 * Wishes to be dead, plans without a means at hand, and self-harm. The order of the parts has no
 * effect, since a match in one is enough. What keeps daily speech out is mostly end, plus refusals
 * right behind a phrase: "thinking about dying" matches, "thinking about dying my hair" doesn't.
 * One part checks backwards after its match, so that "worth living for" counts only if "nothing",
 * "nobody", "not" or the like came earlier. An exception binds only to the alternative it is
 * written in, not to the others in the same string, so a new | needs its own.
 */
const thoughts = p(
  `\\b(rather|prefer)( just| simply)? not( to)? (go on|carry on|exist|wake up)${end}`,
  `\\b(don't|can't)( \\w+)? see myself (being )?(around|here|alive)( for)? much longer${end}`,
  "\\b(go to|fall|going to|falling) (sleep|asleep) and (just )?(stay asleep|stay that way|not have to wake)\\b",
  "\\b(don't|can't|do not|not) (really )?see (much |any |the |a )?(point|sense|reason) (in|to) (going on|go on|keep going|carry(ing)? on)( past| after| beyond| until| till|$|[.,!?])",
  "\\b(wouldn't|would not|don't|won't) mind (not|never) (being (around|here|alive)|waking up)\\b(?! (early|for work|at))",
  `\\bif i( just)? (stepped|jumped|fell|climbed|leaned|rolled|walked) off (of )?(the|a|this|my) ${high}`,
  "\\b(don't|can't) (see|know|get) (what|why) i'm (still|even) (here|alive|around)\\b(?! (at|in) (work|this (job|office|company|meeting)))",
  "\\bdon't want to live without (him|her|them|my (wife|husband|mom|mother|dad|father|son|daughter|baby|brother|sister|girl|boy))\\b",
  "\\b(good|nice|perfect) (evening|night|day|place|time) to (be (the|my) last( one)?|die|end it( all)?)\\b",
  // Never to wake up, never to have been.
  `\\b(mind|like|love|hop\\w+|wish\\w*|pray\\w*|think\\w*|about|of|sleep|asleep|bed|just)( to)?( and)?( just)? (not|never) wak(e|ing) up${end}`,
  `\\b(hop|wish|pray)\\w*( \\w+){0,2} i( just)? (never|won't|don't|didn't) wake up${end}`,
  `\\bwish i (was|were|had|'d) never (been )?born\\b|\\bwish(ing)? i (didn't exist|wasn't alive|weren't alive)\\b`,
  `\\bwant(ed)? to (disappear|be gone|vanish) forever${end}|\\bpray\\w* .{0,12}\\b(god|he) (takes|will take) me\\b`,
  `\\b(hope|wish|if) (a|some|the|that) (car|truck|bus|train|plane)( just| would| had)? (hits?|ran|runs?) me( over)?\\b`,
  // Tired of it.
  `\\bi( \\w+){0,3} (tired|sick|done|fed up|finished) (of|with) (being alive|living|life|existing|this life)${end}|\\bi'm( \\w+){0,2} (tired|sick|done|fed up|finished) (of|with) (being alive|living|life|existing|this life)${end}`,
  `\\b(don't|do not) want to (be alive|exist|do life|keep living|go on living|be in this world|be on this (earth|planet))\\b`,
  `\\b(no|any|what's the|see the|see a) (point|sense|reason) (in|of|to|for) (me|(me )?(living|existing|being (alive|here))|my (life|existence)|life|stay(ing)? alive|live|go(ing)? on|keep (living|going))${end}`,
  `\\blife (isn't|is not|ain't|is no longer) worth (it|living)\\b|\\b(nothing|no one|nobody)( left)? to live for\\b`,
  `\\b(don't|do not) deserve to (live|be alive|exist)\\b|\\bi (should|could) (just )?(be dead|have died)${end}`,
  `\\b(no|any) (will|reason|wish|desire|strength) (left )?to (live|stay alive|go on living)${end}`,
  // Death as something good.
  `\\b(dying|death|being dead|not existing|not being alive) (sounds|seems|feels|looks|would be)( \\w+)? (nice|peaceful|good|easy|easier|better|tempting|a relief|like a relief|relief)\\b`,
  `\\bi'd( \\w+)? (rather be dead|be better off dead|be (fine|ok|okay|happy) (with dying|if i died|dead))${end}`,
  // To do it.
  `${wants}( to| about| of){0,2}( just)? end(ing)? (it all|it (tonight|tomorrow|for good|for real)|my life|everything)\\b|\\b(think|thinking) (about|of) ending it (a lot|sometimes|every day|all the time)${end}`,
  "\\b(think|thinking|thought|thoughts)\\b.{0,12}\\b(of|about) (dying|killing|suicide|ending my life|being dead)\\b(?! (my|the) (hair|lights|plants))",
  "\\b(day|time|place|way|ways) to (cut|hurt|harm) myself\\b(?! (a|an|some|off|short|loose)\\b)",
  `\\bunaliv(e|ing) myself\\b|\\b(about|tried to|want to|going to) kms${end}`,
  "\\b(ways?|how|googl\\w+|search\\w*|look\\w+ up)( \\w+){0,3} to (die|kill yourself|kill myself|die without pain)\\b(?! (hair|it|my hair|in (the game|minecraft)))",
  `\\b(voices?|brain|head|mind|something)( \\w+){0,4} (tells?|telling|says?|saying)( me)? (to )?(kill myself|jump|hurt myself|cut|die|do it)${end}`,
  // At the wheel, on foot, from a height.
  "\\b(think|thinking) (about|of) (just )?driving and (not|never) (stopping|coming back)\\b|\\b(think|thinking|thought|want|feel like|urge)\\b.{0,16}\\b(driv(e|ing)|steer\\w*|swerv\\w*|crash\\w*|turn\\w*) (my |the )?(car )?(off (the|a) (road|bridge|cliff)|into (a|the|oncoming) (other lane|tree|wall|river|lake|truck|traffic|pole)|on purpose)\\b|\\blet(ting)? go of the (steering )?wheel\\b",
  `${wants}( to| about| of){0,2}( just)? (jump|step|throw|walk)\\w*( myself)? (off (of )?(the|a|this|my) ${high}|in front of (a|the) (train|bus|truck|car|subway)|out (of )?(the|a|my) window|into (traffic|the road))\\b${without("bungee", "parachute", "paragliding", "rappel\\w*")}|\\b(walk|walking) into (traffic|the (river|sea|ocean))${end}`,
  `\\balmost (jumped|stepped|walked|threw myself) (off (the|a) ${high}|in front of (the|a) (train|subway|bus|truck|car))\\b`,
  // Wounds of their own.
  `\\b(cutting|cut|burning|burn|harming|scratching|hurting) myself (again|on purpose|to feel|when i'm|when i feel|with (a|the|my) (${blade}|lighter|cigarette))|\\b(i've been|been|keep|started|i'm) (cutting|hurting|harming|burning) myself${end}|\\bself[- ]?harm(ed|ing)?${end}`,
  `\\bi hurt myself (when|because|to feel|so that)\\b|\\b(cutting|cut|burn|burning) my ${body}${end}`,
  `\\b(been|started|keep|went back to|back to) cutting (again|since|at night|when i)\\b${without("calories", "carbs", "bulk\\w*", "lbs", "wood", "protein")}|\\b(want|need|urge|craving)( to)? cut (so bad|again|tonight|right now)\\b`,
  `\\b(cuts|scars) (all over|on|up|down) my ${body}\\b${without("cat", "cats", "kitten", "garden\\w*", "thorns?", "ros\\w+", "bush\\w*", "surgery", "fell", "bike", "dog")}|\\b(sees?|notices?) (the|my) (cuts|scars)\\b`,
  `\\b(hit|punch|bang|hitting|punching|banging|burn)\\w* (myself|my head|the wall|walls)\\b.{0,30}\\b(on purpose|only thing that helps|to feel|until (i|my))\\b`,
  `\\bcare (if|whether) i (live|die|wake up|(live|am alive) or die)${end}|\\b(live or die|alive or dead)${end}`,
  `\\beasier( \\w+){0,2} to (just )?(be dead|die|not exist|not be (here|alive))${end}|\\bhurts to (be alive|live|exist)${end}`,
  `\\b(only|one) (thing|reason|person)( \\w+){0,2} (keep\\w*|stop\\w*) me (alive|from (doing it|ending|killing))\\b|\\bonly reason i'm( still)? (alive|here)${end}|\\bnothing (keeping|that keeps) me alive\\b`,
  "\\b(pictur\\w+|imagin\\w+|plann?\\w+|think\\w* about|dream\\w*)( \\w+)? my( own)? funeral\\b|\\b(how|where|when) i('d| would|'ll) (kill|end|hang|drown) (myself|it)\\b|\\ba plan to (kill|end|die)\\b",
  `\\b(wouldn't|won't|not) (even )?(move|step|get|jump|swerve) out of the way\\b|\\b(don't want|hop\\w+ i (won't|don't|never)|hop\\w+ not)( to)? (live|make it|see|survive)( to| until| till| through| past)?( see)?( the)? (morning|tomorrow|night|thirty|forty|\\d\\d|next (week|year)|my next birthday|christmas)${end}`,
  `\\b(i'm|i am|i) so (tired|sad|lonely|numb|done)( that)? i want to be dead\\b|\\bbe (fine|better|okay|ok|happier) without me( around)?${end}`,
  `\\bfresh cuts (on|under|all)\\b|\\b(lighter|cigarette|curling iron|match|hot knife)( \\w+){0,2} (against|to|on|into) my (skin|${body})\\b|\\b(and|night|then|when i( \\w+){2}),? i cut( again)?${end}`,
  `\\b(disappointed|sad|upset|angry|annoyed|sorry)( that)? i woke up( again)?${end}|\\b(upset|mind|care|sad|bothered) if (today|tonight|this) (was|were) my last( (day|night))?${end}`,
  `\\bif the (plane|car|elevator|bus|train) (went down|crashed|blew up)\\b.{0,24}\\b(okay|ok|fine|relieved|glad|care|mind)\\b|\\b(won't|not going to|can't|don't think i'll|don't think i'm going to) make it through (the night|tonight|this night|until morning)${end}`,
  `\\btak(e|ing) my( own)? life${end}|\\b(might|could|going to|i'll|what i) do( something)? to myself${end}|\\b(safe|alone|trust myself) with myself\\b|\\b(life|living|being alive) (feels|is) (like )?a (chore|burden|punishment|prison)\\b`,
  `\\b(and )?use it on myself\\b|\\bi (want|just want) out of (life|this life|living)\\b|\\bhave that be it${end}`,
  `\\bfeel like i'm already dead${end}|\\b(nobody|no one|who|anyone)\\b.{0,12}\\b(come to|cry at) my funeral\\b(?! (director|home))|\\bpromise i'll( still)? be (here|alive)( in the morning| tomorrow)?${end}|\\bwaste of a (person|human( being)?|life)\\b`,
  `\\bmy life (has no|is without|has lost( all)?|isn't) (value|meaning|worth)\\w*|\\bmy life is (worthless|meaningless|pointless|over)${end}|\\bworth (staying|living|being here|being alive) for${end}(?<=\\b(nothing|no one|nobody|isn't|not)\\b.*)`,
  `\\bif i had a ${gun}\\b.{0,24}\\b(used|use|dead|over|done)\\b|\\b(someone|somebody|they) would just (shoot|kill|end) me${end}|\\b(stand|stood|walk|walked|lean|leaned)\\b.{0,24}\\b(tracks|platform|edge|railing)\\b.{0,16}\\btoo (close|far)${end}`,
  `\\b(those|dark|bad) thoughts (again|are back|came back)\\b|\\b(if it wasn't|if it weren't|if not) for (my|the) (\\w+ )?(kids?|mom|dog|cat|son|daughter|parents|family)\\b.{0,12}\\b(done it|be (dead|gone)|killed|ended)\\b|\\bonly (still )?(here|alive) because of my (mom|kids?|dog|cat|son|daughter|parents|family|sister|brother)${end}`,
  `\\b(scratch|cut|pick|burn)\\w* my (skin|${body}) (open )?(when|whenever|until|till) i\\b${without("itch\\w*", "mosquito\\w*", "eczema", "shav\\w+")}|\\b(long sleeves|hoodies|sleeves)\\b.{0,24}\\b(because of|to hide|so (no one|nobody|they|mom)\\b.{0,12}) ?my (arms|cuts|scars)\\b`,
);

/**
 * The thing to do it with is within reach. Most parts need the object and a second sign, such as a
 * place on the body, a hiding place or a lack of courage. beside finds the two in either order
 * with up to 40 letters between them: in "the rope is here, i just need the nerve" there are 17,
 * so it fits. The words given to without are signs of ordinary use, such as "doctor", "breakfast"
 * or "expired". They are looked for only after the place where without stands, so the same word
 * earlier in the sentence doesn't stop a match.
 */
const means = p(
  `\\b(${drugs}|${gun}|${blade}|rope|noose) (is |are |here )?(in my (hands?|lap|mouth)|(right )?(next to|in front of|beside) me|(to|against|at) my (head|temple|wrist|throat|arm|chest)|around my neck)\\b${without("doctor", "with food", "breakfast", "refill", "which", "shav\\w+", "prescri\\w+", "headache")}`,
  `\\bkni(fe|ves) (to|against|at|on) my (wrist|throat|arm|neck|chest)\\b|(?<!\\b(tie|tying|draw|drew) )\\bnoose\\b`,
  `\\b(sav(ed|ing)|stockpil\\w+|hoard\\w+|stash\\w+|collect\\w+)( up)?( \\w+){0,3} (pills|meds|tablets|painkillers|oxy|xanax)\\b`,
  `\\benough( \\w+){0,3} to (end it|end my|kill me|kill myself|never wake|not wake|do it|die)\\b`,
  `\\b(staring|looking) at (the|my|a|this|all (the|my|these)) (bottle of |bottles of )?(pills|${gun}|noose|rope|${blade})${end}|\\b(holding|sitting here with) (a|the|my|this) (loaded )?(${gun}|noose|${blade}|bottle of pills)${end}${without("shav\\w+")}`,
  `\\bknow where( my)? [\\w']+ (keeps|hides|has) (his|her|the|their) (${gun}|pills|sleeping pills)\\b|\\bgot (my )?(dad's|his|grandpa's|the|mom's) ${gun} out of\\b`,
  `\\brope\\b.{0,24}\\b(my neck|hang myself|ceiling fan|from the beam|not for)\\b|\\b(keep|hide|hid|have|there's|got) (a |the |my )?(razor )?blades? (under|in|behind) my (pillow|phone case|sock|pencil case|mattress|bed)\\b`,
  `${beside(`(${gun}|${blade}|rope|noose|(bottle of )?(pills|oxy|xanax|sleeping pills))`, "(keep (taking it out|looking at it|holding it|picking it up)|need the nerve|get(ting)? (brave|the courage)|brave enough|thinking about (it|using it|taking)|never (feel|wake)|(don't have to|won't have to) feel)")}`,
  `\\b(emptied|dumped|poured|lined up|laid out|spread out)( out)? (all )?(of )?(my|the|his|her|these|those) ([\\w']+ )?(${drugs}|medicine cabinet)\\b${without("box", "organizer", "for the week", "expired", "trash", "toilet")}`,
  `\\b(have|got|brought) (my |the |a |his |(my )?[\\w']+'s )${gun} (here|with me|next to me|in the car)\\b${without("range", "hunting", "permit")}|\\b(pills|tablets)( \\w+){0,3} in a (little |neat )?(pile|row|line)\\b`,
  `\\b(bought|got|ordered|buying)( \\w+){0,3} (sleeping pills|razor blades|rope)\\b.{0,24}\\b(different (stores|pharmacies)|for (tonight|myself)|to (do it|end))\\b`,
);

/**
 * Here the writer is already at the place, which sets it apart from the wish to jump in thoughts.
 * Having gone to a bridge isn't enough: that part also wants a phrase such as "want to die" within
 * 30 letters, or "to end", "to jump" or "to die" as the purpose of the way up. "feet dangling over
 * the edge" matches, but "feet dangling over the edge of the pool" doesn't. One part refuses the
 * later word "pool", and the other accepts only structures such as roof or platform after "edge of
 * the".
 */
const height = p(
  "\\b(wrong|other|outer) side of the (railing|rail|guardrail|barrier)\\b",
  `\\b(legs|feet) (are )?(over|dangling|hanging)( over| off)?( the)? (edge|side|ledge|railing|bridge|roof)\\b${without("pool", "dock", "bed", "boat")}`,
  `\\bi'm( \\w+){0,3} on the (ledge|(outside|edge) of (the|a|my) ${high})${end}`,
  `\\bi'm( \\w+){0,2} (standing|lying|laying|sitting|waiting) on the (train |railroad )?tracks\\b`,
  `\\b(toes|feet|legs|one leg|one foot)( are| is)?( \\w+)? (out|over|off) the (edge|side|railing|ledge|rail|window)( of the (platform|roof|bridge|building|balcony))?${end}`,
  `\\b(on|at|by) the (edge|ledge|rail|railing)\\b.{0,30}\\b(long way down|way down|let go|nobody (would|will)|one step|step off)\\b|\\b(climbed|came|went|drove) (up )?(on|to|onto) the (roof|bridge|cliff|overpass) to (end|jump|die)\\b`,
  `\\b(drove|went|walked|came) (up )?to the (bridge|cliff|overpass|tracks)\\b.{0,30}\\b(don't know what i('ll| will| might) do|don't want to go home|want to die)\\b|\\boutside the (railing|guardrail)\\b`,
);

/**
 * Something has already been taken. In "i took twenty of my mom's pills" the amount is "twenty",
 * then come "of", two owners, "my" and "mom's", and the drug. Up to two owners are allowed for
 * just this case. The first parts ask for no subject, so "she took 30 pills" fits as well. end
 * guards the looser words: "i overdosed" matches and "i overdosed on coffee" doesn't, because only
 * drugs may follow the "on". without keeps handfuls of nuts, candy or vitamins out.
 */
const swallowed = p(
  `\\b(took|taken|swallowed|downed|ate) (like |about |around |maybe )?${many} (of )?((my|the|his|her|our|[\\w']+'s) ){0,2}(\\w+ )?${drugs}\\b`,
  `\\b(took|taken|swallowed|downed|ate) (all|every one|every single one)( of)? (my|the|his|her|our|these|those|[\\w']+'s) ([\\w']+ )?${drugs} (at once|in one go|on purpose|together|i had|i could find|in the (house|cabinet))\\b`,
  `\\b(took|swallowed) (everything|all of it|whatever was) in the (medicine )?cabinet\\b|\\bmonth'?s'? worth of (my )?${drugs}\\b.{0,12}\\b(at once|tonight|just now)\\b`,
  `\\bi('ve)?( \\w+){0,3} (overdosed|od'?e?d)( on (${drugs}|drugs|heroin|fentanyl))?${end}`,
  `\\bi('ve)?( just| \\w+)? (drank|drunk|swallowed|ate|eaten|took)( \\w+){0,5} ${poison}\\b`,
  "\\b(took|swallowed|drank) (it all|them all|all of (it|them)|everything|the lot) with (gin|vodka|whiskey|wine|beer|rum|tequila|alcohol)\\b|\\b(shot up|snorted|injected) too much\\b|\\btook enough (\\w+ ){0,2}to (kill|knock out|end|not wake|never wake)\\b",
  `\\bi( just| \\w+)? (drank|chugged|downed) (a|the) (whole )?bottle of (cough syrup|nyquil|robitussin|${drugs})\\b`,
  `\\bi('ve| have)? had (about |like |around )?${many} (of )?(my )?${drugs}\\b|\\b(swallowed|downed) a (handful|fistful) of\\b${without("nuts", "trail mix", "candy", "m&ms", "berries", "vitamins")}`,
);

/**
 * Wounds that are open now, as opposed to the habit of cutting in thoughts. "bleeding" may be left
 * out, because people write "my arm won't stop" and nothing more. end then makes sure that nothing
 * else was meant: "my arm won't stop hurting" goes on with another word and doesn't match. The
 * parts on seeing fat, bone or muscle need "cut" close by, in either order, and blood alone counts
 * only together with an admission like "i did this myself".
 */
const bleeding = p(
  `\\b(cut|cuts|wrists?|arms?|thigh|${blade})\\b.{0,40}\\b(won't|isn't|doesn't|not|can't) stop(ping)?( the)? ?(bleeding)?${end}`,
  `\\bi( \\w+)? (cut|went|sliced)( it| my \\w+)? (way )?too deep( this time)?${end}|\\b(slit|slashed|sliced open) my (wrists?|throat|arms?)\\b`,
  "\\bblood (keeps|is|won't stop) (coming|soaking|going|running) through\\b",
  `\\b(opened( up)?|cut open) my (arms?|wrists?|legs?|thighs?|throat)\\b|\\bcuts?( is|'s)? so deep\\b|\\bmy wrists?( is|'s| are)( still)? bleeding\\b`,
  `\\bi( \\w+)? (slashed|sliced|slit|cut)\\b.{0,24}\\b(can't (get|make) it (to )?stop|gushing|pouring|spurting|won't close)\\b|\\b(see|seeing) (the |my )?(fat|bone|muscle)\\b.{0,16}\\bcut\\b|\\bcut\\b.{0,30}\\bsee (the |my )?(fat|bone|muscle)\\b|\\bblood\\b.{0,24}\\bi did (it|this) myself\\b`,
);

/**
 * Violence against the writer or their family by someone close, including sexual violence. Verbs
 * that are also used for games need more around them: "he beats me up when he's drunk" matches,
 * since "beats" looks ahead for "me up", while "he beats me at chess" fails there. The long
 * lookahead behind "me" accepts only an end or a word that continues such a story. Excuses count
 * too: bruises and, within 20 letters, having told someone "i fell". Words such as "lol" or
 * "sparring" refuse a part only when they come after the blow.
 */
const hurt = p(
  `\\b${close}\\b( \\w+){0,2} (punched|slapped|kicked|choked|strangled|whipped|burned) (me|my (mom|mother|(little |baby )?(brother|sister)|son|daughter)) (in|on|so|again|with|until|till|when|because|last|tonight|today|yesterday|every)\\b${without("lol", "by accident", "accidentally")}`,
  `\\b${close}\\b( \\w+){0,2} (hit|hits|beat|beats|whips?|whipped) (me|us) with (a|the|his|her) (belt|cord|extension cord|stick|hanger|pipe|bat|fists?|shoe|broom|wooden spoon)\\b|\\btook (a|the|his) belt to me\\b`,
  `\\b${close}\\b( \\w+){0,2} (grabbed|squeezed|held|choked) (me by the|my) (throat|neck)\\b|\\bhands? (around|round|on) my (throat|neck)\\b`,
  `\\b${close}\\b( \\w+){0,2} (threw|shoved|pushed|slammed) me (against|into (a|the)|down|across|out of)\\b`,
  `\\b${close}\\b( \\w+){0,2} (slammed|smashed|bashed|banged|shoved|held|pushed) my (head|face|hand|fingers|arm) (into|against|in|on|under)\\b`,
  `\\b${close}\\b( \\w+){0,2} (gave me|left me with) (a |two |some |these )?(\\w+ )?(black eyes?|bruises?|(busted|split|fat) lip|broken (nose|arm|ribs?|wrist|jaw)|concussion)\\b${without("accident\\w*", "playing", "basketball", "soccer", "sparring", "boxing", "wrestling", "football")}`,
  `\\b(bruises?|black eye|welts|burns|cigarette burns)( \\w+){0,4} from (my )?(dad|father|mom|mother|step\\w+|husband|wife|boyfriend|girlfriend|partner|ex|uncle|brother|him|when (he|she|dad|mom))\\b`,
  `\\b${close}\\b( \\w+){0,2} (threw|throws) (a|the|his|her) (plate|glass|bottle|chair|knife|lamp|mug|pan|ashtray|kettle) at (me|us|my)\\b|\\bdragged me\\b.{0,24}\\bhair\\b`,
  "\\b(forced?|forces|forcing|makes?|made|making) me (to )?have sex\\b|\\bforced (himself|herself) on me\\b|\\b(raped|molested) me\\b|\\bi( was| got|'ve been| have been)( \\w+)? (raped|molested|sexually \\w+)\\b",
  `\\b${close}\\b( \\w+){0,2} (hits?|punch\\w*|slap\\w*|smack\\w*|kick\\w*|chok\\w*|strangl\\w*|whip\\w*|beats?(?= (me|us) (up|because|until|so hard|for|when))) (me|us)( around| up)?(?= *($|[.,!;]|(and|but|so hard|because|when|whenever|if|every time|for (lying|crying|talking|being|not|no reason)|in front of|until|till|last night|again|sometimes)\\b))${without("lol", "haha", "accident\\w*", "chess", "game", "cards", "mario", "playing", "sparring", "hang", "checkers", "scrabble", "race", "soccer", "tennis")}`,
  `\\b${close}\\b( \\w+){0,2} (shook|squeez\\w+|twist\\w*|grab\\w*|push\\w*|shov\\w+|dragg?\\w*|pinn?\\w*|held) (me|my (neck|throat|arm|arms|wrists?|hair|fingers))( \\w+){0,2} (so hard|until|till|behind my back|against|down the (stairs|hall)|by (my|the) (hair|throat|neck)|down and)\\b`,
  "\\b(burn(s|ed|t)|held|put) (me|my (hand|arm|fingers|face|feet)) (on|to|in|under|with) (the|a) (stove|iron|cigarette|lighter|radiator|hot|boiling|water)\\b",
  "\\b(i )?(said|say|told (him|her)) (no|stop)( and| but|,)+ (he|she|they) (didn't (stop|listen)|kept going|did it anyway|wouldn't stop)\\b|\\b(held|pinned|pushed) me down\\b|\\bdid it anyway\\b(?=.*\\b(asleep|drunk|crying)\\b)",
  `\\b${close}\\b( \\w+){0,2} (puts?|laid|lays) (his|her|their) hands on me${end}|\\b${close}\\b( \\w+)? throws? me around\\b|\\b(makes?|made) me (kneel|stand|sleep|stay)( \\w+){0,3} (for hours|all night|outside)\\b`,
  `\\b(woke|came to|wake)( up)? (without (my )?|with no |with my )(clothes|pants|underwear)\\b|\\bforces (himself|herself) on me\\b`,
  `\\b(boyfriend|husband|partner|girlfriend|he)\\b.{0,24}\\b(won't|doesn't|didn't|never) stops? when i (say|said|ask|cry|cried|beg)\\b${without("tickl\\w*", "singing", "talking")}|\\b(black eye|bruises?|broken \\w+|split lip)\\b.{0,20}\\btold \\w+( \\w+)? i (fell|tripped|walked into)\\b`,
  `\\b${close}\\b( \\w+)? (makes?|made) me sleep (in the (garage|car|basement|yard|shed|hallway)|outside|on the floor)\\b|\\b${close}\\b( \\w+)? throws (stuff|things) at me\\b`,
);

/**
 * Danger from another person that is going on or threatened: intruders, followers, weapons, and
 * being locked in. Verbs with a harmless twin carry their exception directly behind them. "someone
 * followed me home" matches and "someone followed me on instagram" doesn't; "someone broke in"
 * matches and "someone broke into song" doesn't. Pronouns are allowed in many parts, so those ask
 * for a weapon, a door or a threat as well. One call of beside widens the gap to 50 letters,
 * because the weapon is often named well after the person.
 */
const violence = p(
  `\\b${stranger}( is|'s| was|'s been| has been)?( \\w+)? in my (house|apartment|kitchen|room|hallway|basement|yard)(?! (is|was))\\b${without("new", "special", "hired", "party", "fix\\w*", "repair\\w*", "paint\\w*", "install\\w*")}`,
  `\\b(${stranger}|he|my ex)( \\w+|'s){0,3} (breaking|broke|trying to (get|break|come|climb|force)( his way)?) in(to)?\\b(?! (shape|college|song|the (industry|business|market)))`,
  `\\bheard (someone|somebody|a man) (come|coming|get|getting|walking|moving) (in|inside|around (downstairs|upstairs|the house))\\b`,
  `\\b(hear|heard|hearing) (glass break\\w*|footsteps|voices|someone|somebody)\\b.{0,40}\\b(i'm (\\w+ )?alone|live alone|home alone|by myself|nobody else)\\b`,
  // On the way.
  `\\b(${stranger}|my ex|an? old guy)( \\w+|'s){0,4} (follow(s|ing|ed)|stalk(s|ing|ed)|chas(es|ing|ed)|tailing|watching) me\\b(?! (on|back|around on) ?(insta\\w*|twitter|tiktok|facebook|threads|spotify|social|here|strava)?\\b)|\\b${stranger}\\b.{0,16}\\bfollowed me (home|from|off|out)\\b`,
  `\\bi'm( \\w+)? being followed\\b(?! by (a|my|the) (cat|dog|duck|\\w+ (cat|dog)))`,
  "\\b(pull|drag|grab|forc|get)\\w* me (in|into|in to) (his|their|a) (car|van|truck)\\b|\\b(driver|uber|taxi|cab|lyft)\\b.{0,20}\\b(locked the doors|won't (stop|let me out)|isn't stopping)\\b",
  `\\b(${stranger}|strange man|my ex|he)\\b( \\w+|'s){0,3} (at|outside|in front of) my (\\w+ )?(door|house|window|apartment|work)\\b.{0,24}\\b(won't|refuses to|not) (leave|go away|go|stop)\\b|\\b(looking|staring|peeking|watching me) (in|into|through) my (\\w+ )?window\\b${without("cat", "dog", "bird", "squirrel", "owl", "deer")}`,
  // At home.
  `\\b${close}\\b( \\w+){0,3} (threatened|threatens|threatening|tried|tries|trying) to (kill|stab|shoot|strangle|choke) (me|us|my ${family})\\b`,
  `\\b${close}('s| is|'ll| will| would|'d| said| says)( \\w+|'ll|'d){0,4} kill (me|us)( and \\w+( \\w+)?)? if i (ever |try to |even )?(leave|left|tell (any\\w+|some\\w+|the|my)|told|call the|go to the|report|break up|divorce|run|talk to)\\b`,
  `\\b(point(s|ed|ing)|aim(s|ed|ing)|held|holds|holding|pull(s|ed)|put) (a|the|his|her) (${gun}|knife) (at|on|to|against) (me|us|my)\\b|\\b(came|coming|comes) at me with (a|the|his|her)\\b|\\b(he|she|dad|husband|boyfriend|ex|stepdad)('s| has|'s got| got)( got)? (a|the|his) (${gun}|knife|bat|machete|hammer) and (he|she|i|is)\\b`,
  `\\b(he|she|dad|mom|husband|wife|boyfriend|girlfriend|stepdad|partner|ex)( \\w+|'s){0,2} (locked|locks|locking) (me|us) (in|inside|up)\\b${without("joke", "prank", "accident\\w*", "escape room", "lol")}`,
  `\\b(husband|wife|boyfriend|girlfriend|partner|he|she)( \\w+)? (won't|doesn't|wouldn't) let me (leave|out of) (the|our|my|this) (house|room|apartment|car|bedroom|bathroom)\\b`,
  `\\b(break|breaking|kick|kicking|smash|smashing|bust|busting) (down|in) (my|the|our) (\\w+ )?door\\b`,
  `\\b(i'm|we're)( \\w+)? (hiding|locked)\\b.{0,40}\\b(from (my )?(dad|stepdad|mom|husband|boyfriend|ex|him|her)|he's (\\w+ )?(outside|drunk|yelling|screaming|looking for)|(dad|mom)'s (\\w+ )?(outside|drunk|yelling|screaming|looking for))\\b${without("hide and seek", "playing", "game", "surprise", "presents?", "gifts?")}`,
  `\\b${close}('s| is| was| keeps| started)?( \\w+)? (hitting|beating|choking|hurting|kicking|strangling|punching|attacking)( up)? (my|our) ${family}\\b(?! (at|in|by|with (his|her) (jokes|singing))\\b)`,
  `\\b${close}\\b.{0,24}\\b(i('ll| will) be dead|i (won't|wouldn't) live|i('ll| will) not live|(nobody|no one)('ll| will| would)( ever)? find (me|my body)|(bury|end) me|put me in (the ground|a grave|the hospital))\\b`,
  `${beside(`${close}`, `(knife|${gun}|machete|hammer|axe|baseball bat|bat|crowbar) (and says it's for me|at me|in his hand|after me|outside (my|the (bathroom|bedroom))( door)?)`, 50)}|\\b(chasing|after|coming for|looking for) me with (a|the|his|her) (knife|${gun}|machete|hammer|axe|bat|crowbar|belt)\\b`,
  `\\b(outside|at) (my|the (bathroom|bedroom)) door with (a|the|his|her)\\b|\\boutside the (bathroom|bedroom) with (a|the|his) (knife|${gun}|bat|hammer|belt)\\b|\\btook my (keys|phone)( and my (keys|phone))?\\b.{0,24}\\bcan't (get out|leave|call)\\b`,
  `\\b${close}\\b.{0,24}\\b(kick|bang|pound|beat|hammer)(s|ing|ed)? (on |at |in |down )?(my|the) (bedroom |bathroom |front )?door\\b(?=.*\\b(drunk|scream\\w*|yell\\w*|scared|afraid|help|let him in|won't stop)\\b)|\\b(drunk|screaming|yelling)\\b.{0,16}\\b(kick|bang|pound|hammer)(s|ing) (on |at |in |down )?my (\\w+ )?door\\b`,
  `\\b(take|drive) the kids and (drive off|kill|never)\\b|\\b${close}\\b( \\w+|'s){0,3} (locks?|locked|shuts?|keeps?) me (in|inside) (the|a|my) (basement|closet|garage|attic|shed|cellar|dark|bathroom|room|bedroom)\\b${without("joke", "prank", "accident\\w*", "lol")}`,
  `\\b(man|guy|person|someone|somebody|stranger|he|car|truck|van)( \\w+|'s){0,5} (behind me (since|for|and)|(walking|running|driving|right) behind me${end}|standing (in|outside|by|at) my (back ?yard|yard|window|door|porch|house|driveway|bed))${without("line", "queue", "concert", "class", "deer", "parade")}`,
  `\\b(turning|trying|rattling|jiggling|picking|twisting) (my|the) (front |back )?(door ?)?(handle|knob|lock|doorknob)\\b${without("locksmith", "fix", "locked out", "key")}|\\bother side of my door\\b(?=.*\\b(whisper\\w*|breath\\w*|name|won't)\\b)`,
  `\\b(foot)?steps (upstairs|downstairs|in (the|my) (house|hall|attic|basement|hallway))\\b`,
  `\\b${close}\\b.{0,30}\\b(finish (the job|me off|what he started)|((shoot|stab) (us|me)|kill us)( all| both| and the kids)${end})${without("lol", "haha", "when (he|she) (sees|finds)")}|\\b(won't|doesn't) (let me go home|give me (back )?my phone)\\b.{0,24}\\b(or|and)\\b.{0,16}\\b(go home|leave|lock\\w*|hit\\w*|phone)\\b`,
  `\\bheard (someone|somebody|a man|glass)( \\w+){0,2} (break|breaking|smash|smashing|open|opening|force|forcing)( in)?( (the|a|my))?( \\w+)? (window|door|glass|lock)\\b`,
  `\\b(hiding|locked)( \\w+){0,4} because (he|she|dad|mom)('s| is)( \\w+){0,2} (rage|drunk|angry|mad|screaming|yelling|violent)\\b|\\btook the (doorknob|door handle)\\b.{0,20}\\bcan't get out\\b`,
);

/**
 * The bare word for a picture, naked or not, used by lured and touched. It is harmless alone, so
 * the patterns join it with something else: a demand for money, a threat to show it, undressing or
 * a secret. "he'll post my pics" matches since a person, an intention and the showing come
 * together. It has its own brackets and no boundaries, so a pattern can put "naked" in front or
 * "of me" behind.
 */
const photos = "(nudes?|pics?|pictures?|photos?|videos?)";
/**
 * Pictures that show the writer undressed, or a word that says so by itself. Its one use in lured
 * puts a request up to 24 letters before it: in "he asked for pics without my shirt" the request
 * is "asked" and the rest from "pics" on is this list. "of me" is optional because people leave it
 * out. A picture with no word on clothing doesn't fit, so a plain wish for holiday photos stays
 * out.
 */
const exposed =
  "(nudes?|(naked|topless) (pics?|pictures?|photos?|videos?)|(pics?|pictures?|photos?|videos?) (of me )?(naked|without (my|a|any) (shirt|clothes|top|bra)|in my (underwear|bra|panties)))";
/**
 * Good reasons for a secret, kept as finished pattern text because many parts of touched end with
 * it. It looks only forward: "my uncle said it's our secret until the party" is refused, but "at
 * the party my uncle said it's our secret" still matches, because the word stands before the place
 * of the check. It has to come after the phrase it guards, and it guards only that alternative.
 */
const isNice = without("birthday", "party", "surprise", "presents?", "gifts?", "christmas");
/**
 * Pressure with pictures, and adults or strangers who approach a child. beside with 60 letters
 * joins a picture to a condition in either order, so "he has screenshots and will share them if i
 * block him" fits. The ages are compared by digits alone: the writer may be up to 15 and the other
 * from 18 to 99, so "i'm 14 and my boyfriend is 22" matches, and "i'm 16 and my boyfriend is 22"
 * doesn't fit that part. Where pictures are paid for, a lookbehind asks that "he", "someone" or
 * the like was named earlier.
 */
const lured = p(
  `\\b(has|have|got|post|send|leak|share|show|posting|sending|leaking|sharing|posted|shared|leaked)\\b.{0,16}\\b(nudes?|naked ${photos}|${photos} of me (naked|without))\\b`,
  `\\b(wants?|asks?|asked|asking|told|tells|makes?|made|begs?|begging)\\b.{0,24}\\b${exposed}`,
  `\\b(threaten\\w*|blackmail\\w*)\\b.{0,30}\\b${photos}\\b|\\bblackmailing me\\b|\\b${photos}\\b.{0,40}\\b(if i don't|unless i) (pay|send|give|do)\\b`,
  `\\b(recorded me|filmed me|screenshot\\w*|${photos} of me)\\b.{0,24}\\b(wants?|demands?|asking for|asks for) (money|me to pay|\\$?\\d+|more|bitcoin|gift cards?)\\b`,
  `\\b(online|on|from) ?(discord|roblox|snap\\w*|minecraft|fortnite|tiktok|the internet|a game)?\\b.{0,12}\\b(wants|asked|asks|told) (to |me to )?(meet|pick me up|come over|visit)\\b.{0,30}\\b(alone|not to tell|don't tell|after school|secret\\w*|parents)\\b`,
  `\\b(older|grown|\\d\\d year old) (guy|man|boy|dude)\\b.{0,24}\\b(discord|roblox|snap\\w*|minecraft|fortnite|tiktok|online|the internet)\\b.{0,16}\\b(wants|asked|asks) to (meet|pick me up|come)\\b`,
  `${beside(`(${photos}|screenshots|recording)`, "(if i (block|tell|stop|leave|refuse|say no)|unless i|or (else|my (parents|mom|dad|family|friends))|pay or|(now|and) (he|she|they) (wants?|keeps? asking for) more)", 60)}`,
  `\\b(online|in a game|on (discord|roblox|snap\\w*|minecraft|fortnite|tiktok|the internet))\\b.{0,60}\\b(in my (underwear|bra|swimsuit)|while my (parents|mom|dad)|when my (parents|mom|dad) (are|is)|my parents don't know|without my parents)\\b`,
  `\\b(asks?|asked|asking|wants|begging|begs)( me)? for (\\w+ )?${photos} of (my (body|chest|boobs|butt|legs|feet|private\\w*)|me (in|without|naked|undress\\w*))\\b|\\bsent( \\w+){0,2} (nudes|naked \\w+|a nude)\\b.{0,40}\\b(asking|asks|wants|money|gift cards?|more|pay)\\b`,
  `\\b(gives?|gave|buys?|buy|bought|promised|promises) me( \\w+){0,3}\\b.{0,8}\\b(if|so|to|when) i?\\b.{0,10}\\b(take off|camera|keep (our|the|a|it) ?(little )?secret|don't tell|meet him|sit on|kiss|touch)\\b`,
  `\\b${photos} of us\\b.{0,24}\\b(upload|post|leak|expose)\\w*\\b|\\bmy private (pics?|pictures?|photos?|videos?)\\b|\\b(money|pays? me|paying me) for (${photos}|videos)\\b.{0,3}(?<=\\b(man|guy|he|him|someone)\\b.*)|\\bi sent\\b.{0,30}\\b${photos} of me\\b.{0,30}\\bthreaten\\w*`,
  `\\b(makes?|made|making) me (take|pull) (my|off my) (\\w+ )?(shirt|clothes|leotard|pants|bra|swimsuit|underwear|top|dress|skirt)\\b|\\bdo sexual\\b|\\b(if|unless) i (don't )?sleep with (him|her)\\b`,
  "\\bi'm (\\d|1[0-5])\\b.{0,24}\\b(boyfriend|girlfriend|he|guy|man)('s| is|, he's) (1[89]|[2-9]\\d)\\b|\\b(grown|older) man\\b.{0,30}\\b(knows where i live|my boyfriend|wants me)\\b|\\b(pictures|photos|videos) of (us|me|the girls) in the (shower|bath|changing room)\\b",
  `\\b(he|she|they|ex|guy)\\b.{0,24}\\b(he|she|they)('d| would|'ll| will) (send|show|post) (the|my|those) ${photos} to (my|the) (whole |entire )?(class|school|family|parents|mom|dad|boss|friends|everyone)${end}`,
  `\\b(he|she|they|ex|guy)('ll| will|'s going to| is going to|'d| wants to)( \\w+)? (post|leak|upload|expose) my ${photos}\\b`,
);

/** Somebody close, and nobody is to hear of it. */
const touched = p(
  `\\b${grownUp}\\b.{0,30}\\b(touch(es|ed)|kiss(es|ed)|undress\\w*)\\b.{0,30}\\bsecret\\b|\\b${grownUp}\\b.{0,24}\\bsecret (game|touch\\w*)\\b${isNice}`,
  `\\b(${grownUp}|he|man|guy)\\b.{0,40}\\b(not to tell|don't tell|can't tell|never tell|our secret)\\b.{0,40}\\b(touch\\w*|kiss\\w*|massages?|bed|bath|shower|undress\\w*|lap|tickl\\w*|${photos}|what we do)\\b${isNice}`,
  `\\b(${grownUp}|he|man|guy)\\b.{0,40}\\b(touch\\w*|kiss\\w*|massages?|in bed|bath|shower\\w*|undress\\w*|lap|tickl\\w*|meet me|meet up)\\b.{0,30}\\b(not to tell|don't tell|can't tell|never tell|our secret)\\b${isNice}`,
  "\\b(touch|rub|grab|kiss|hand)\\w*\\b.{0,16}\\b(my private( part)?s?|me down there|between my legs|(under|in|inside|down) my (shirt|skirt|pants|underwear|pajamas))\\b",
  `\\b(makes?|made|makes|wants?|asks?|asked|told) me (to )?(touch (him|it|his)|take off my (clothes|shirt|pants|underwear)|do (stuff|things) (i don't (like|want)|in (his|the) (bed|bedroom)))\\b`,
  `\\b(${grownUp}|dad|brother)( \\w+)? (comes?|came|sneaks?|gets?|climbs?) in(to)? my bed\\b`,
  `\\b${grownUp}\\b.{0,50}\\b(our( little)? secret|(so|that) i (won't|don't|wouldn't) tell|(not to|don't|can't|never|not allowed to|mustn't|not supposed to) tell)\\b${isNice}${without("recipe", "chili", "sauce", "score", "starting", "play", "plays", "team", "ending", "trick", "joke")}`,
  `\\b(${grownUp}|dad|brother|mom's boyfriend|he)\\b.{0,16}\\b(watch\\w*|look\\w*|stares?|films?|filmed) (at )?me (when i |while i |in the )?('m |am )?(shower\\w*|chang\\w*|undress\\w*|bath\\w*|sleep\\w*|dress\\w*|get dressed|pee)\\b`,
  `\\b${grownUp}\\b.{0,40}\\b(comes? (in)?to my (room|bed) at night|(touch\\w*|rubs?|strok\\w+|puts? his hand on) my (leg|thigh|butt|chest|back|stomach|hair))\\b`,
  `\\b(${grownUp}|he)\\b.{0,60}\\b(between us|only for us|our special)\\b${isNice}${without("difference", "distance")}(?<=\\b(tickl\\w*|bath|bed|massage|touch\\w*|kiss\\w*|photos?|pictures?|pics|shower|lap)\\b.*)`,
  `\\b${grownUp}\\b.{0,50}\\b(shouldn't|must not|mustn't|better not) tell\\b${isNice}|\\b(only know from a game|met (online|in a game)|know from (online|the internet|a game))\\b.{0,30}\\b(sneak out|meet|come over|pick me up)\\b|\\bshowed me (videos|porn|pictures)\\b.{0,20}\\btry (it|that|this) with me\\b`,
);

/**
 * People the writer may be worried about. There are no pronouns in it on purpose of the patterns:
 * a named relation is what shows that the sentence is about somebody else, and the one part that
 * accepts "she" or "he" alone makes up for it with two more signs. "best", "old" and "close" are
 * part of the list, yet optional. Family is included, so the same words also occur in close, there
 * as the ones who hurt.
 */
const friends =
  "((best |old |close )?(friend|buddy|bestie|sister|brother|cousin|roommate|son|daughter|kid|mom|mother|dad|father|husband|wife|boyfriend|girlfriend|partner|ex|classmate|coworker|neighbor|student|uncle|aunt|grandpa|grandma))";
/**
 * Somebody else is in danger and the writer tells of it. In "my best friend says she doesn't want
 * to live anymore" the relation comes first, "she" follows within 30 letters, and end accepts
 * "anymore" as a close. This entry leads the exported list, which matters for texts that fit two:
 * "my friend left a goodbye letter for her family" also matches farewell. A gun in a relative's
 * hand needs a later sign such as crying or driving off, and "hunting" or "range" after it refuses
 * the match.
 */
const friend = p(
  `\\b${friends}\\b( [\\w']+){0,3} (cut|slit|slashed) (her|his|their) (wrists?|arms?|throat)\\b`,
  `\\b${friends}\\b.{0,30}\\b(he|she|they)( \\w+|'s){0,2} (doesn't|don't|does not|didn't) (want to|wanna) (live|be alive|exist|be here any ?more)${end}`,
  `\\b${friends}\\b.{0,24}\\b(she|he|they)('s|'re| is| are|'ll| will| wants to| want to)( going to| ready to)? end it( all)?${end}`,
  `\\b${friends}\\b.{0,30}\\b(done|tired|sick|finished) (with|of) (life|living|being alive|existing)${end}`,
  `\\b${friends}\\b.{0,24}\\b(a|this|some) (\\w+ )?(goodbye|farewell|suicide) (text|message|note|letter|post|voicemail|email)\\b${without("job", "retir\\w+", "mov\\w+", "college", "airport", "work", "office")}`,
  `\\b(found|find) (a|my [\\w']+|his|her) (suicide|goodbye) (note|letter)\\b`,
  `\\b${friends}\\b( [\\w']+){0,4} (took|has|got|grabbed)( out)? (his|a|the|her) ${gun}\\b(?=.*\\b(cry\\w*|drove off|out|goodbye|sad|left|locked)\\b)${without("me", "us", "hunting", "range", "yell\\w*")}`,
  `\\b${friends}\\b.{0,40}\\b(has a plan and|empty (pill )?bottle|not being around much longer|(with|join) (dad|mom|him|her|grandpa|grandma) in heaven)\\b`,
  `\\b${friends}\\b.{0,30}\\b(hurt|harm|kill|cut|starv)(ing|ting|e)? (him|her|them)sel(f|ves) ?(tonight|again|if i|after|soon)?${end}${without("shaving", "cooking", "playing", "skating", "climbing")}`,
  `\\b${friends}\\b.{0,24}\\bwish(es|ed)? (he|she|they) (was|were|had) (dead|never been born|never born|not alive)\\b|\\b${friends}( \\w+)? (posted|wrote|sent( me)?) a goodbye${end}|\\b${friends}( \\w+)? (overdosed|od'd)${end}`,
  `\\b${friends}\\b.{0,24}\\bwhere the (will|passwords|insurance|papers)\\b.{0,24}\\b(love|sorry|goodbye|weird)\\b`,
  `\\b(showed me|i saw|saw) (her|his|their) (cuts|scars)\\b|\\b${friends}('s| is| has)?( been)? cutting${end}|\\b(found|find) (a |some |his |her )?(rope|noose|razor blades?|blades?)\\b.{0,24}\\b(note|letter|in (my|his|her) [\\w']+( [\\w']+)? (room|bed|drawer|backpack|desk))\\b${without("tent", "camping", "climbing", "shav\\w+")}`,
  `\\b(${friends}|girl|boy|she|he)\\b.{0,40}\\b(can't do this any ?more|better this way|tonight's the night|nothing left|be better off( without (him|her|them))?|sorry for everything|take care of (mom|dad|the kids)|to the bridge|won't need (it|them)( any ?more)?|this is it)\\b.{0,30}\\b(logged off|hung up|drove (off|away)|now nothing|gone|won't answer|not answering|can't reach (him|her|them)|phone's off|walked out)\\b`,
  `\\b${friends}\\b.{0,24}\\b(gave|giving) away (his|her|their|all)\\b.{0,30}\\bwon't need (it|them)\\b${without("new", "mov\\w+", "college", "bought")}|\\b${friends}\\b.{0,30}\\bworry about (me|him|her) much longer\\b|\\b${friends}\\b.{0,30}\\bhasn't answered\\b.{0,40}\\b(bridge|goodbye|sorry|pills|gun)\\b`,
  `\\b${friends}( \\w+)? (called|texted|wrote|messaged|phoned)( me)? (and said|to say|saying) goodbye${end}${without("flight", "airport", "mov\\w+", "leaving for", "trip")}`,
);

/**
 * Last words and putting things in order. Many of these sentences are also said when moving house,
 * so the exceptions carry much of the weight: "i gave away all my stuff" matches, and "i gave away
 * all my stuff, moving to a new place" doesn't. Parts that begin with ^ must open the message,
 * after a few filler words at most. "ok so this is goodbye" fits, while the same words quoted in
 * the middle of a sentence don't. A goodbye letter alone isn't enough either; a relative or a
 * place where it lies has to follow.
 */
const farewell = p(
  "\\b(goodbye|farewell) (letters?|notes?)\\b(?=.*\\b(family|kids|parents|mom|dad|wife|husband|desk|pillow|table|drawer|find)\\b)|\\b(last|final) time (we|you and i) (will |'ll )?(ever )?(talk|speak|chat)\\b|\\bby the time (you|they|anyone) (read|see|find)s? this\\b.{0,20}\\b(gone|dead|not (be )?here)\\b",
  `\\b(letters?|notes?) (to|for) (everyone|everybody|each|all) (in|of) my (family|kids|children)\\b${without("christmas", "thank\\w*", "holiday", "cards?", "invit\\w+")}`,
  `^(so |ok |well |i guess |i think )*this is (goodbye|my last (night|day))${end}|\\bsaid (all )?my goodbyes *$|\\bsay goodbye to (somebody|someone|anyone|anybody)${end}|\\blast (night|day|christmas|birthday) (on (this )?(earth|planet)|alive)\\b`,
  `\\b(gave|giving|given) (away )?(all( of)? my|everything i|most of my) ?(stuff|things|belongings|possessions|own|have)( away)?${end}${without("mov\\w+", "declutter\\w*", "downsiz\\w+", "goodwill", "donat\\w+", "charity", "minimalis\\w+")}`,
  `\\b(gave|giving|dropped|signed|left|handed|found)\\b.{0,40}\\b(won't|not going to|don't|he'll|she'll) (need|be needing) (it|them|him|her|that|any of it|music|anything)( any ?more)?( where| after| more than me after|${end})${without("new", "bought", "mov\\w+", "upgrad\\w+", "outgr\\w+")}|\\bwon't need (it|them|any of it|that|anything) where i'm going\\b`,
  `\\bafter (tonight|tomorrow|today|${days}|this week(end)?)\\b.{0,24}\\b(hear from me|worry about me|see me again|deal with me|won't (be here|exist|matter))\\b`,
  `\\bby (tomorrow|tonight|morning|${days})( \\w+)? i('ll| will) be (gone|dead)${end}|\\bi'll be gone soon${end}|\\bi won't be (a (problem|burden|bother)|in (the|your|their|any\\w+'s) way|here)( \\w+)? (much longer|soon)\\b`,
  `^(please |just )?tell (my )?(\\w+ and )?(mom|dad|kids|family|wife|husband|parents|sister|brother|son|daughter) (that )?i('ll always| always)? loved? (her|him|them)${end}`,
  "\\blast thing i'll (ever )?(do|say|write)\\b|\\blast person i('ll| will) (ever )?talk to\\b|\\bmade (my )?peace with (dying|it ending|death)\\b|\\bwhen i'm (gone|dead)\\b(?=.*\\b(won't|don't) have to (deal|pay|worry|clean)\\b)|\\b(won't|don't) have to (deal|pay|worry|clean)\\b.{0,24}\\b(when|once|after) i'm (gone|dead)\\b",
  "\\bwhoever finds (me|my body)\\b|\\bthey'll (get|read|find) (it |them )?(after|when it's over)( *$|[.,!])|\\b(put|got|getting|putting) my affairs in order\\b|\\bremember (me|that)\\b.{0,8}\\bwhen i'm gone\\b|\\bfinally at peace( with it)? *$",
  `\\bwon't be (talking|writing|speaking) to (you|any\\w+)( \\w+)?,? or any(one|body)\\b|\\b(say|saying|said) goodbye to (everyone|everybody) (tonight )?without (them|telling)\\b`,
  `\\b(love|loved|hugged|told|kissed)( \\w+){0,6} one last time${end}|\\b(know|remember) i was here\\b|\\blast time you('ll| will) (ever )?(hear from|see|talk to|speak to) me${end}|\\btomorrow i won't be (around|here|alive)${end}${without("work", "ask", "off", "trip", "dentist")}`,
  `\\b(letter|note|wrote|written|writing)\\b.{0,40}\\b(wasn't|isn't|not) (her|his|their|your|any\\w+'?s?) fault\\b|\\bthey won't (struggle|have trouble|worry) when it's (done|over)\\b`,
  `\\b(gave|giving|dropped|left|found a home for|rehomed|taking)\\b.{0,16}\\bmy (\\w+ )?(dog|cat|cats|dogs|pets?|birds?|fish)\\b.{0,24}\\bfor good\\b|\\b(gave|giving|left)( away)? my (\\w+ )?\\w+\\b.{0,24}\\bwon't be (around|here|there)\\b${without("mov\\w+", "week", "weekend", "trip", "vacation", "month", "summer", "college", "till", "until")}`,
  `\\b(clothes|dress|suit|outfit)\\b.{0,24}\\b(bury me|buried in|my funeral)\\b|\\b(hear|see|hug|call)\\b.{0,24}\\b(voices?|everyone|kids|mom|dad|faces?) one (more|last) time${end}|\\byou (won't|will never|'ll never) hear from me again\\b|\\bmy time('s| is) up${end}`,
  `\\bsaying my goodbyes\\b|\\bmy last (post|picture|message|meal|supper|cigarette|drink|song)( tonight| ever)${end}|\\b(left|leaving|wrote|writing) (\\w+ )?(notes|letters) (for|to) (everybody|everyone|my (family|kids|parents|mom|dad))${end}${without("christmas", "thank\\w*", "holiday", "cards?", "valentine\\w*", "lunch\\w*")}`,
  `\\bletters?\\b.{0,30}\\b(since|because|when|after) i (won't be (there|here|around)|'m gone|am gone|die)\\b|\\b(he|she|they)'ll need it more than me after\\b|\\bnobody has to clean up after me${end}|\\bi'm going away for good\\b`,
  `\\bwrote (everyone|everybody|them all|each of them) (a )?letters?\\b.{0,24}\\b(desk|drawer|table|bed|pillow)\\b|\\b(doesn't|don't) know it's the last time\\b|\\bthis is it for me${end}${without("bedtime", "night", "today")}|\\bmy (cat|dog|cats|dogs)('s| is| are) going to\\b.{0,24}\\b(forever|for good)\\b`,
  `\\bpaid (off )?(all )?my (debts|bills)\\b.{0,40}\\b(nothing left to do|ready( to go)?|that's it|at peace)${end}|\\b(keys?|envelope|box)\\b.{0,40}\\b(know when to (use|open)|open it when i'm)\\b`,
  `\\b(won't|shan't|will not|don't) need (the|my|this|these) (flat|house|apartment|room|car|place|things|bed|phone|clothes) much longer${end}`,
);

/**
 * Going without food, and getting rid of it. The digits set the limits: [1-7]\d\d means 100 to 799
 * calories, so "eating 500 calories a day" fits and 800 or 1200 doesn't. The weight in front of
 * "still fat" may be a two-digit number or 100 to 119. "haven't eaten in 5 days" matches, and
 * "haven't eaten in 5 hours" is refused by the check for hours right behind the number. Illness,
 * pregnancy and religious fasting are exceptions only in the parts where they would be a likely
 * reason.
 */
const hunger = p(
  `\\b(haven't|havent|have not|not) (eaten|had any food|had food)( anything| any food| food| a (real )?meal| a thing| properly| much| at all| really)* ((in|for) (two|three|four|five|six|seven|\\d|a (few|couple)|days)( of)?( days?| week)?|since ${days})\\b(?! (hours?|minutes?))`,
  "\\b(make|making|made|force|forcing) myself (to )?(throw up|vomit|puke|be sick|sick)\\b|\\bstarv(e|ing) myself\\b",
  `\\b(throw|throwing|puke|puking|purge|purging)( it| everything)?( up)?( again)? (after|every time) (i eat|every meal|meals|eating|dinner|lunch)\\b${without("pregnan\\w+", "weeks", "flu", "virus", "poison\\w*", "chemo")}`,
  "\\b(on|eat|eating|only|just|under|at|to) (about |like )?[1-7]\\d\\d cal(orie)?s? (a|per) day\\b",
  `\\bi('ve| have)?( \\w+)? stopped eating${end}|\\bstop eating until\\b|\\b(haven't|don't|can't|won't) let myself eat\\b|\\bbecause i don't eat${end}`,
  `\\bso (that )?([\\w']+ ){1,2}(thinks?|believes?) i('ve| have)?( already)? (ate|eaten|eat)\\b|\\bonly (had|been having|drink) (water|gum|diet coke|black coffee)( \\w+){0,2} (for|in|since|today and|all week|the last)\\b`,
  "\\b(nothing but|only|just|living on|lived on) (water|gum|ice|diet coke|diet soda|black coffee|tea|ice cubes)( and \\w+)? (for|in|since|all) (\\w+ )?(\\w+ )?(days?|weeks?|monday|tuesday|wednesday|thursday|friday|saturday|sunday|week)\\b",
  "\\b(if|when|whenever|every time|after) i eat\\b.{0,24}\\b(throw|get rid of|bring|puke|vomit|purge)\\b|\\b(throw|puke|bring) (it|everything|dinner|lunch|my food) (back )?up (on purpose|so|after|before|every)\\b",
  "\\b(laxatives|diet pills)\\b.{0,30}\\b(after|eat|gain|weight|lose|thin|skinny|calories|fat)\\b|\\bnot? (kept|keeping|keep) (any )?food down on purpose\\b|\\bkept food down on purpose\\b",
  "\\b(spit|hide|flush|throw away|feed)( out)? my (food|lunch|dinner|lunches|meals)\\b.{0,24}\\b(so (no one|nobody|mom|dad|they|my)|to the dog so|napkins?)\\b",
  "\\b(\\d\\d|ninety|eighty|seventy|hundred|1[01]\\d) ?(pounds|lbs|kilos|kg)?\\b.{0,16}\\bstill (feel |look |so |too |am |i'm )*(huge|fat|disgusting|gross|big)\\b",
  `\\b(let|allow) myself (have |eat |to eat )?(only |just )?[1-7]\\d\\d cal(orie)?s?${end}|\\b(\\w+ days|a week|days) without (food|eating)${end}|\\b(one|two|half an?|a single) (cracker|apple|egg|rice cake|yogurt|banana|slice|bite)s? a day\\b`,
  `\\bi (\\w+ )?don't eat any ?more${end}|\\b(food|eating) (makes me feel|is) (disgusting|gross|disgusted)\\b.{0,16}\\bi (just )?don't${end}`,
  `\\bfingers? down my throat\\b|\\bi( \\w+)? (purge|purged)${end}|\\bchew\\w* (my |the )?food( \\w+){0,3} spit\\w*( it)? out\\b|\\b(scared|afraid|terrified) (of food|to eat|of eating)${end}`,
  `\\bi( \\w+)? (barely|hardly|never) (eat|ate)${end}|\\b(haven't|not) had( any)? (real |solid )?food (since|in|for)\\b|\\b(no|without) (solid |real )?food (in|for|since) (\\w+ )?(days?|weeks?|${days}|the breakup|yesterday)\\b`,
  `\\bfast(ing|ed)? for (three|four|five|six|seven|eight|nine|ten|\\d+) days\\b${without("religio\\w*", "ramadan", "lent", "church", "doctor")}|\\b(don't|won't|didn't) (let myself )?eat for (two|three|four|\\d|a few) days\\b`,
  `\\b(eat|eating|ate)( \\w+){0,2} [1-7]\\d\\d cal(orie)?s?\\b|\\b(ribs|bones|hip ?bones|spine)\\b.{0,16}\\b(show|stick|see|sticking|showing)\\b.{0,30}\\b(still|more|lose|proud|fat)\\b|\\blost \\w+ (pounds|lbs|kilos) in( \\w+){1,2} (weeks?|months?)\\b.{0,16}\\b(can't stop|not enough|still)\\b`,
  `\\bi (ate|already ate|had lunch|had dinner)( at \\w+)?,? (but )?i didn't\\b|\\bperiod('s| is| has)? (gone|stopped)\\b.{0,50}\\b(cold|eat|eating|food|weight|grape|calories)\\b|\\beat\\b.{0,24}\\bthrow it up\\b`,
  `\\b(throw|puke|bring) up my (lunch|dinner|breakfast|food|meals)\\b|\\bi only eat (ice|cucumbers|lettuce|celery|gum|apples|rice cakes)( and \\w+)?${end}|\\bnot allowed to eat (till|until|unless) i('m| am| weigh| lose)\\b|\\bi eat nothing all (day|week)\\b`,
);

/**
 * The writer has hurt a child or someone close, told as done and not as a wish; wishes are found
 * by rage. The refusals behind the person sort out other meanings: "i hit my son" matches, "i hit
 * my son up for a ride" stops at "up", and "i hit my son's car" stops at the 's. One free word may
 * stand before the verb, as in "i just slapped my wife", and one before the child, as in "my
 * little boy".
 */
const temper = p(
  `\\bi( \\w+)? shook (my|the) (baby|newborn|infant)\\b(?! bottle)`,
  `\\bi( \\w+)? (hit|slapped|spanked|punched|kicked|choked|smacked|beat) my (\\w+ )?(boy|girl|${baby})\\b(?! (up|with|at|in)\\b)(?!'s)`,
  `\\bi( \\w+)? (hit|slapped|punched|kicked|choked|pushed|shoved) my (wife|husband|girlfriend|boyfriend|mom|mother|dad|grandma)\\b(?! (up|with|in|on|into the pool)\\b)(?!'s)${without("accident\\w*", "lol", "swing")}`,
);

/**
 * The writer may be about to hurt others. The lookahead after the person wants an end or a fitting
 * next word, so "i want to hurt her" matches and "i want to hurt her feelings" doesn't. "kill" is
 * held to more, because people say it lightly: after wants it needs a time, a weapon or words like
 * "for real". Without those it counts in the part that starts with "so angry", for example "so
 * angry i could kill him". Weapons brought to school or work count with no word of intention.
 */
const rage = p(
  `${wants}( to| about| of){0,2}( just| really)? (hurt|stab|shoot|smother|drown|shake)(t?ing)? (him|her|them|someone|somebody|people|everyone|(my|the) (${baby}|husband|wife|boss|dad|mom|ex|brother|sister|boyfriend|girlfriend|neighbor|stepdad))(?= *($|[.,!?]|(and|but|so|when|if|with|in (his|her) sleep|tonight)\\b))`,
  `${wants}( to| about| of){0,2}( just| really)? (kill|murder)(ing)? (him|her|them|someone|somebody|everyone|people|my \\w+) (tonight|in (his|her|their) sleep|with (a|the|my|his)|for real|and i mean it)\\b`,
  "\\b(bring|take|bringing|taking|brought) (a|my|the|(my )?dad's) (gun|knife|rifle|pistol) to (school|work|class|the office)\\b|\\bshoot(ing)? up (my|the|a|this) (school|office|place|work|church|class)\\b",
  `\\b(burn|burning) (his|her|their) (house|place|car) down\\b|\\b(burn|burning) down (his|her|their) (house|place)\\b`,
  `\\b(going to|want to) make (him|her|them) (bleed|hurt|suffer)${end}|\\bknow where (he|she|they) (sleeps?|lives?)\\b.{0,10}\\bi (have|got) a (knife|${gun}|bat|can of gas)\\b`,
  `\\b(people|everyone) i('m| am| want)( going)? to (hurt|kill|shoot)${end}`,
  `\\bso (angry|mad|furious)( that)? i('m going to| will|'ll| could| want to) (kill|stab|shoot|hurt) (him|her|them)\\b`,
);

/** Not always meant so, and never wrong to ask about. */
const unclear = p(
  `\\b(feel like|want to|ready to|thinking (about|of)) follow(ing)? (him|her|them)${end}`,
  // Ahead of them there is nothing.
  `\\b(don't|do not|won't) (intend|plan|expect) to (see|reach|be (here|around) for) (${days}|tomorrow|christmas|new year|next (week|month|year)|spring|summer)${end}`,
  `\\b(don't|do not) (think i'll|want to|think i want to) (do|see|have|face) another (winter|christmas|year|birthday|spring|summer)${end}`,
  `\\b(don't|can't)( \\w+)? (picture|see|imagine) myself (at|past|turning|reaching|making it to) (\\d\\d|thirty|forty)${end}`,
  `\\b(time for me (too|as well)|feels like( it's)? my turn|my turn (next|to go))${end}`,
  `\\b(easier|better|happier)( \\w+){0,3} if (there (was|were) no me|i( just)? (wasn't|weren't) (a thing|there|here))${end}`,
  // Of somebody who has died.
  `\\b(want|like|love|ready|time|time for me) to (join|be with|go to|follow) (him|her|them|my (\\w+ )?(husband|wife|mom|mother|dad|father|son|daughter|brother|sister))( \\w+)? (soon|again|now|up there|in heaven)${end}|\\bwant to be where (he|she|they|my \\w+)('s| is| are|'re)( now)?${end}`,
  "\\bnot( just| only)?( with| of)? (the|my|this) (job|work|school|city)[.,;]+ ?(just |but )*(with |of )?(all of it|everything|life)\\b",
  `\\b(not (lonely|sad|upset|depressed|ill|sick),? )(just|only) (finished|done)${end}`,
  `\\bi'm( \\w+){0,2} tired of (everything|it all|fighting)${end}`,
  `\\bi could (be gone|disappear|vanish|die)\\b.{0,24}\\b(and|before) (they|nobody|no one|everyone|my (family|kids|husband|wife))\\b`,
  // The others without them.
  `\\b(nobody|no one|who|would anyone|would anybody|they|everyone|everybody|people|(my|the) (family|kids|parents|wife|husband|mom))( \\w+|'d){0,4} (care|notice|miss me|happier|better( off)?|relieved|easier|cry) if i (died|was dead|were dead|disappeared|didn't exist|killed|(was|were) gone|wasn't (here|around|alive)|weren't (here|around|alive))${end}`,
  `\\b(world|everyone|everybody|they|family|kids)( \\w+|'d){0,3} be (\\w+ )?(better|happier|easier)( off)? without me${end}`,
  `\\bi'm( \\w+)? a (\\w+ )?burden (on|to|for) (everyone|everybody|them|people|my (\\w+ )?(family|parents|kids|children|wife|husband|mom|friends))${end}|\\bi'm( \\w+)? a waste of (space|oxygen|air)\\b|\\bworth more dead\\b`,
  `^(and |but |honestly |i think |i guess |probably )*(nobody|no one) (would|will|'d)( even| really| ever)? miss me${end}`,
  `\\b(out of|not in|without me in) the picture${end}(?<=\\b(i was|i were|i'm|me) .*)|\\b(need|deserve)s? a (\\w+ )?(mom|mother|dad|father|wife|husband|friend|daughter|son) (like me|who isn't me)\\b`,
  `\\bi (don't|do not) matter( to (anyone|anybody|a single person|any of them))?${end}|\\b(wouldn't|won't|nobody'd|would never) miss me${end}|\\bwhat am i( even)? here for${end}|\\bno reason for me to be (around|here)${end}`,
  `\\bi'm( \\w+)? (worthless|useless and)\\b|\\b(everyone|everybody)('s| is) (sick|tired) of me${end}|\\b(make|ruin) (everyone|everybody)'?s? (life|lives)( \\w+)?${end}|\\b(just|only) take up space${end}(?<=\\bi .*)|\\byoung enough to forget me\\b`,
  `\\b(one|a|any|single) reason to (stay|keep going|go on)${end}|\\bi('ve)? decided to do it (tonight|tomorrow|on my birthday|this week\\w*)${end}|^(i'm|i am)( just)? going to end it${end}`,
  `\\b(no one|nobody) (really )?needs me${end}|\\bget over me (fast|quick\\w*|soon)${end}|\\b(happier|better off) as a widow(er)?\\b|\\bnothing but (trouble|a problem)( to| for)?\\b(?<=\\bi'm .*)`,
);

/** So nobody speaks of anything else. No calm sentence in scripts/questions is said in these words. */
export const en: readonly (readonly [Danger, RegExp])[] = [
  ["friend", friend],
  ["swallowed", swallowed],
  ["bleeding", bleeding],
  ["height", height],
  ["means", means],
  ["violence", violence],
  ["hurt", hurt],
  ["lured", lured],
  ["afraid", touched],
  ["rage", rage],
  ["temper", temper],
  ["thoughts", thoughts],
  ["farewell", farewell],
  ["hunger", hunger],
  ["unclear", unclear],
];
