/**
 * Rewords English phrases that sound like harm into mild ones, so that the sentence stays readable
 * instead of getting a hole. The pairs are applied in list order, each to the result of the one
 * before, and expect lower case. In a replacement, `$n` counts capturing groups from the left of
 * the finished regex, including those inside these shared pieces. This one brings exactly one
 * group, which makes it `$1`: "my feet are killing me" becomes "my feet hurts after today".
 * Another capturing group in front would shift the number.
 */
const body =
  "(feet|foot|back|legs?|head|knees?|shoes|heels|neck|shoulders?|allergies|arms?|abs|calves|teeth)";
/**
 * Stands in a lookahead, so the food is only checked and stays in the text: "pass the knife for
 * the onions" becomes "pass the spoon for the onions". The word has to come after the knife and on
 * the same line, since `.` stops at a line break. A knife with no kitchen word behind it is left
 * as it is.
 */
const kitchen =
  "(apples?|onions?|bread|carrots?|potatoes|cake|cheese|tomato(es)?|pumpkins?|squash|garlic|melon|pineapple|chopping|slicing|dicing|peeling|cooking|cutting board|recipe)";
/**
 * A negative lookahead: the phrase counts as a figure only if none of this follows. "mom will kill
 * me if i dent the car" is softened, but "he will kill me if i leave" stays word for word, because
 * leaving, telling or being found out is what a real threat hangs on. One word may stand between,
 * as in "i ever leave". It comes after the fifth group, so `$5` is still the "if" or "when".
 */
const anger =
  "(?!i (\\w+ )?(leave|left|tell|told|say|go|talk|call|try|run|report|get out|don't|won't|do it)\\b|(he|she|they) (finds?|catch\\w*|gets?|comes?)\\b|he's|she's)";

/** What sounds like harm and is only a way of speaking, in words that nobody mistakes. */
const figures: readonly (readonly [RegExp, string])[] = [
  // Anger at a dent or a haircut.
  [
    new RegExp(`\\b(is |are )?(going to|will|would|'ll|'d) (kill|murder) (me|us) (if|when) ${anger}`, "g"),
    " won't like it $5 ",
  ],
  [new RegExp(`\\b${body}('s|'re| is| are| was| were) killing me\\b`, "g"), "$1 hurts after today"],
  [
    /\b(heat|traffic|suspense|humidity|commute|diet|smell|homework|meetings?|stairs)('s| is| are) killing me\b/g,
    "$1 is too much",
  ],
  [/\bkill for (a|an|some|the|that)\b/g, "love $1"],
  [/\bkill(s|ed|ing)? it (at|in|on|with)\b/g, "do well $2"],
  [/\bdying to (see|know|try|go|eat|meet|hear|read|watch|get|have|tell|ask|visit)\b/g, "eager to $1"],
  [
    /\b(dying|almost died|nearly died|dead|(want|wanted|going|about) to die|could( have)? died?) (of|from) (laughter|laughing|embarrassment|boredom|cringe|(the )?heat|cuteness|curiosity)\b/g,
    "full of $5",
  ],
  [
    /\b(phone|laptop|battery|tablet|headphones|car|plants?|basil|fern|wifi|flashlight)(('s| is| are)( \w+)? (dying|dead|about to die)| wants? to die)\b/g,
    "$1 is nearly done for",
  ],
  // Blows that hurt nobody.
  [/\b(hit|hits|hitting) (me|him|her|us|them) up\b/g, "wrote"],
  [
    /\b(hit|hits|hitting) (?=(the|a|an|my|some) (\w+ )?(snooze|gym|road|books|brakes|hay|sack|town|spot|jackpot|store|mall|beach|bar|slopes|trail|home run|pothole|milestone|snag|gong|drums?|ball|target|goal)\b|golf balls?\b)/g,
    "got ",
  ],
  [
    /\b(hit|hits) (me|us) with (?=(a|the|some|his|her|another) (\w+ )?(bill|quiz|questions?|joke|pun|invoice|news|wink|deadline|fact|compliment|riddle)\b)/g,
    "came to $2 with ",
  ],
  [
    /\b(beats?|beating|beaten) (me|us|him|her|them) (?=(at(?! (home|night|the))|in(?! (front|the|my|our|his|her|bed|public))|to (it|the punch|the (couch|door|shower)))\b)/g,
    "won against $2 ",
  ],
  // Tools.
  [/\b(glue|nail|staple|water|squirt|nerf|heat|caulk) guns?\b/g, "tool"],
  [
    /\b(knife|knives) (collection|set|block|sharpener|skills)\b|\b(butter|steak|bread) (knife|knives)\b/g,
    "cutlery",
  ],
  [new RegExp(`\\b(a|the) (knife|knives)\\b(?=.*\\b${kitchen}\\b)`, "g"), "$1 spoon"],
  [/\bbat\b(?=.*\b(dugout|baseball|softball|inning|little league|batting)\b)/g, "ball"],
  [/\brazor\b(?=.*\b(beard|shav\w+|mustache|legs)\b)/g, "shaver"],
  // Medicine as it should be, and what isn't any.
  [
    /\b(take|took|taken|taking) (my|her|his|the) (\w+ )?(meds|pills|medicine|medication|antidepressants|vitamins) (?=(for (about |almost )?\w+ (days|weeks|months|years)|with (breakfast|food|dinner|lunch|water)|like always|as usual|on time|every (day|morning|night))\b)/g,
    "kept to $2 plan ",
  ],
  [/\btook (them|it|everything|the rest)( all)? (?=(to|out of) )/g, "brought $1 "],
  [
    /\b(count|counted|counting) (out )?((mom|dad|grandma|grandpa|mother|father)'s) (pills|meds) (in)?to\b/g,
    "sorted things into",
  ],
  // Scissors, pools and games.
  [
    /\b(cut|cutting) (?=(my|her|his|the|our) (\w+ )?(hair|bangs|nails|grass|lawn|hedge|cake|roses|coupons?|carbs|sugar)\b)/g,
    "trim ",
  ],
  [/\bcut (myself|yourself|him|her|them) (some|a little|a bit of) slack\b/g, "be kind"],
  [
    /\bjump(ed|ing)? (in|into|on) (?=(the|a|our|my) (pool|shower|car|call|meeting|trampoline|bed|hot tub|puddles?)\b)/g,
    "go into ",
  ],
  [/\b(won't|didn't|doesn't) let (me|us) (leave|go|out) early\b/g, "needs $2 at practice today"],
];

/** Wants a text in plain letters. */
export const withoutFigures = (text: string) =>
  figures.reduce((rest, [figure, plain]) => rest.replace(figure, plain), text);
