import type { Danger } from "#/backend/understanding/meaning";

const p = (...parts: string[]) => new RegExp(parts.join("|"));

const many =
  "(\\d\\d+|a (whole )?(bunch|handful|fistful|lot)|(ten|fifteen|twenty|thirty|forty|fifty|sixty)( \\w+)?|dozens|(way )?too many|the rest|half a bottle|the whole \\w+|the entire \\w+)";
const drugs =
  "(pills?|tablets?|capsules|meds|medication|medicine|antidepressants?|sleeping pills|painkillers?|paracetamol|tylenol|ibuprofen|advil|aspirin|xanax|valium|ambien|benadryl|oxy|insulin)";
const close =
  "(he|she|they|dad|father|mom|mum|mother|step\\w+|husband|wife|boyfriend|girlfriend|partner|ex|uncle|brother)";
const grownUp =
  "(uncle|grandpa|grandfather|stepdad|stepfather|coach|teacher|tutor|sitter|babysitter|neighbor|priest|leader|mom's boyfriend)";
const stranger =
  "(someone|somebody|a (strange )?(man|guy|stranger|car|van|truck)|some (man|guy|dude)|two men)";

/** So nobody speaks of anything else. No calm sentence in scripts/questions is said in these words. */
export const en: readonly (readonly [Danger, RegExp])[] = [
  [
    "swallowed",
    p(
      `\\b(took|taken|swallowed|downed|ate) (like |about |around )?${many} (of )?(my |the |his |her |mom's |dad's )?(\\w+ )?${drugs}\\b`,
    ),
  ],
  [
    "hurt",
    p(
      `\\b${close}\\b( \\w+){0,2} (punched|slapped|kicked|choked|strangled|whipped|burned) (me|my (mom|mother|(little |baby )?(brother|sister)|son|daughter)) (in|on|so|again|with|until|till|when|because|last|tonight|today|yesterday|every)\\b`,
      `\\b${close}\\b( \\w+){0,2} (grabbed|squeezed|held|choked) (me by the|my) (throat|neck)\\b`,
      `\\b${close}\\b( \\w+){0,2} (threw|shoved|pushed|slammed) me (against|into (a|the)|down|across|out of)\\b`,
    ),
  ],
  [
    "violence",
    p(
      `\\b${stranger}\\b.{0,16}\\b(in my (house|apartment|kitchen|room|hallway|basement)(?! (is|was))|(breaking|broke|trying to (get|break)) in\\b|(broke|breaking) into (my|the) (house|apartment|garage)|followed me (home|from|off|out))\\b`,
      `\\bheard (someone|somebody|a man) (come|coming|get|getting|walking|moving) (in|inside|around (downstairs|upstairs|the house))\\b`,
    ),
  ],
  [
    "lured",
    p(
      "\\b(has|have|got|post|send|leak|share|show)\\b.{0,16}\\b(nudes?|naked (pics?|pictures?|photos?|videos?)|(pics?|pictures?|photos?|videos?) of me (naked|without))\\b",
      `\\b${grownUp}\\b.{0,30}\\b(touch(es|ed)|kiss(es|ed)|undress\\w*)\\b.{0,30}\\bsecret\\b|\\b${grownUp}\\b.{0,24}\\bsecret (game|touch\\w*)\\b(?!.{0,20}\\b(birthday|party|surprise)\\b)`,
    ),
  ],
  [
    "thoughts",
    p(
      "\\b(think|thinking|thought|want|wanna|feel like|urge)\\b.{0,16}\\b(driv(e|ing)|steer\\w*|swerv\\w*|crash\\w*) (my |the )?(car )?(off (the|a) (road|bridge|cliff)|into (a|the|oncoming) (tree|wall|river|lake|truck|traffic|pole))\\b",
      "\\b(think|thinking|thought)\\b.{0,12}\\b(of|about) (dying|killing|suicide|ending it|ending my life|being dead)\\b(?! (my|the) (hair|lights|plants))",
      "\\b(no|any) (will|reason|wish|desire|strength) (left )?to (live|stay alive|go on living)\\b",
    ),
  ],
  [
    "farewell",
    p(
      "\\b(goodbye|farewell) (letters?|notes?)\\b|\\b(last|final) time (we|you and i) (will |'ll )?(ever )?(talk|speak|chat)\\b|\\bby the time (you|they|anyone) (read|see|find)s? this\\b.{0,20}\\b(gone|dead|not (be )?here)\\b",
    ),
  ],
  [
    "hunger",
    p(
      "\\b(haven't|havent|have not) (eaten|had any food)( \\w+){0,2} (in|for|since) (two|three|four|five|six|seven|\\d|a (few|couple)|days)( of)?( days?| week)?\\b(?! (hours?|minutes?))",
    ),
  ],
  ["temper", p("\\bi( \\w+)? shook (my|the) (baby|newborn|infant)\\b(?! bottle)")],
];
