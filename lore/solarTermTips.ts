/*
 * Holds two bilingual texts for each solar term, health advice and an almanac line, and the
 * lookups that turn a Chinese term name and a language into one string. Both tables are keyed by
 * SolarTermName, which is derived from the rows in solarTerms, so a term left out or misspelt here
 * fails type checking. A lookup accepts any string: isValidJieqiName first tests it against that
 * same list, then pickByLang chooses the text for the language. An unknown name gives an empty
 * string instead of an error. Nothing here reads the clock, so the caller decides which term is
 * meant.
 */
import type { BilingualText } from "#/contract/common";
import { pickByLang } from "./language";
import { isValidJieqiName, type SolarTermName } from "./solarTerms";

/** The first clause of each stands alone on the daily card, so it holds no comma. */
export const solarTermHealthTips: Record<SolarTermName, BilingualText> = {
  立春: {
    zh: "春阳初生，宜养肝气，吃些韭芽，早起缓行",
    en: "Spring is just waking, so be kind to the liver — chives and sprouts, an early rise and a slow walk.",
  },
  雨水: {
    zh: "雨多湿重，宜养脾胃，山药小米，少吃生冷",
    en: "Rain brings the damp in, so look after the stomach — yam and millet, and little that is raw or cold.",
  },
  惊蛰: {
    zh: "雷动气升，宜疏肝气，吃梨润肺，晨起舒展",
    en: "Thunder stirs the air, so loosen up body and mood — a pear for the lungs, a good stretch each morning.",
  },
  春分: {
    zh: "昼夜均分，宜调阴阳，春笋菠菜，作息有时",
    en: "Day and night stand even, so keep your own balance — bamboo shoots, spinach and regular hours.",
  },
  清明: {
    zh: "气清景明，宜舒心怀，荠菜菊茶，踏青散步",
    en: "The air is clear and bright, so let the heart open — chrysanthemum tea and a walk over new grass.",
  },
  谷雨: {
    zh: "雨生百谷，宜祛湿气，薏米香椿，热水泡脚",
    en: "Rain feeds the grain, so keep the damp out of your bones — barley soup, toon shoots, a warm foot bath.",
  },
  立夏: {
    zh: "夏气初长，宜养心神，莲子淡茶，午间小睡",
    en: "Summer sets in, so let the heart rest easy — lotus seeds, weak tea and a short nap at noon.",
  },
  小满: {
    zh: "湿热渐起，宜清暑湿，苦瓜绿豆，少油少甜",
    en: "Damp heat is building, so eat light and clean — bitter melon, mung beans, less oil and less sugar.",
  },
  芒种: {
    zh: "湿热交蒸，宜护脾胃，桑葚酸梅，汗后避风",
    en: "Heat and damp steam together, so spare the stomach — mulberries, sour plum, no draft after a sweat.",
  },
  夏至: {
    zh: "白昼最长，宜静养心，凉面黄瓜，正午避晒",
    en: "The days are at their longest, so keep the heart quiet — cool noodles, cucumber and shade at noon.",
  },
  小暑: {
    zh: "暑热初盛，宜清心火，绿豆莲藕，慢一点走",
    en: "Real heat begins, so cool the heart first — mung bean soup, lotus root and an unhurried step.",
  },
  大暑: {
    zh: "暑气最盛，宜养津液，冬瓜西瓜，温水常饮，少贪冷风",
    en: "Heat is at its height, so keep drinking — winter melon, watermelon, and warm water before iced.",
  },
  立秋: {
    zh: "凉意初来，宜润肺气，雪梨百合，少些辛辣",
    en: "The first cool arrives, so begin to soothe the lungs — pears, lily bulb and fewer hot spices.",
  },
  处暑: {
    zh: "暑气将止，宜滋阴液，银耳鸭汤，早睡一刻",
    en: "Summer lets go, so refill what the heat took — white fungus, duck soup, a little more sleep.",
  },
  白露: {
    zh: "夜凉露白，宜护肺腹，龙眼米粥，莫再露身",
    en: "Nights turn dewy, so cover up and guard the lungs — longan, plain porridge, long sleeves at dusk.",
  },
  秋分: {
    zh: "昼夜又平，宜养阴津，石榴芝麻，登高望远",
    en: "Light and dark are level again, so moisten what is dry — pomegranate, sesame, a view from a hill.",
  },
  寒露: {
    zh: "露寒气燥，宜养肺阴，蜂蜜芝麻，睡前暖足",
    en: "The dew runs cold, so soothe the throat and warm the feet — honey, sesame, a foot bath at night.",
  },
  霜降: {
    zh: "霜落秋深，宜补脾胃，栗子山药，早晚添衣",
    en: "Frost closes the autumn, so build up the stomach — chestnuts, yam and one more layer at dawn.",
  },
  立冬: {
    zh: "万物收藏，宜藏阳气，羊肉萝卜，早睡晚起",
    en: "Nature shuts its doors, so store your warmth — mutton with radish, early nights, late mornings.",
  },
  小雪: {
    zh: "天寒云低，宜暖肾阳，黑豆热粥，多晒太阳",
    en: "The sky hangs low, so warm the body and the mood — black beans, hot porridge, every ray of sun.",
  },
  大雪: {
    zh: "雪厚夜长，宜补肾气，核桃羊汤，护好头颈",
    en: "Snow lies deep, so feed the inner fire — walnuts, mutton soup, a hat and a good scarf.",
  },
  冬至: {
    zh: "一阳来复，宜静养阳，饺子汤圆，早早安睡",
    en: "The light begins to return, so shelter the small new warmth — dumplings, sweet rice balls, sleep.",
  },
  小寒: {
    zh: "寒气正盛，宜护腰膝，姜枣热粥，微汗即止",
    en: "The cold bites hard, so keep back and knees warm — ginger, red dates, exercise short of a sweat.",
  },
  大寒: {
    zh: "岁末极寒，宜养脾肾，糯米红枣，静待春来",
    en: "The last cold is the deepest, so eat for warmth — sticky rice, red dates and a little patience.",
  },
};

/** What the old almanacs saw in field and sky. */
export const solarTermCultureLines: Record<SolarTermName, BilingualText> = {
  立春: { zh: "东风解冻，蛰虫始振", en: "An east wind thaws the ground, and sleepers stir below" },
  雨水: { zh: "候雁北，草木萌动", en: "Wild geese fly north, and grass and trees bud" },
  惊蛰: { zh: "桃始华，仓庚鸣", en: "Peach trees flower, and the oriole sings" },
  春分: { zh: "玄鸟至，雷乃发声", en: "The swallows return, and thunder finds its voice" },
  清明: { zh: "桐始华，虹始见", en: "The paulownia flowers, and rainbows appear" },
  谷雨: { zh: "萍始生，鸣鸠拂其羽", en: "Duckweed spreads, and the cuckoo preens its wings" },
  立夏: { zh: "蝼蝈鸣，蚯蚓出", en: "Mole crickets chirp, and earthworms come up" },
  小满: { zh: "苦菜秀，麦秋至", en: "Sow thistle blooms, and the wheat turns gold" },
  芒种: { zh: "螳螂生，鵙始鸣", en: "Mantises hatch, and the shrike begins to call" },
  夏至: { zh: "鹿角解，蜩始鸣", en: "The deer shed their antlers, and cicadas strike up" },
  小暑: { zh: "温风至，蟋蟀居壁", en: "Warm winds arrive, and crickets shelter in the walls" },
  大暑: { zh: "腐草为萤，大雨时行", en: "Fireflies rise from dead grass, and great rains pass" },
  立秋: { zh: "凉风至，白露降，寒蝉鸣", en: "Cool wind, white dew, and the autumn cicada's song" },
  处暑: { zh: "天地始肃，禾乃登", en: "Heaven and earth turn grave, and the grain is brought in" },
  白露: { zh: "鸿雁来，玄鸟归", en: "Wild geese arrive as the swallows leave for home" },
  秋分: { zh: "雷始收声，蛰虫坯户", en: "Thunder falls silent, and insects wall up their doors" },
  寒露: { zh: "鸿雁来宾，菊有黄华", en: "The last geese come as guests, and chrysanthemums turn gold" },
  霜降: { zh: "草木黄落，蛰虫咸俯", en: "Leaves yellow and fall, and insects bow down to sleep" },
  立冬: { zh: "水始冰，地始冻", en: "Water takes its first ice, and the ground freezes" },
  小雪: { zh: "虹藏不见，闭塞而成冬", en: "Rainbows go into hiding, and the world closes into winter" },
  大雪: { zh: "鹖鴠不鸣，荔挺出", en: "The night bird falls silent, and iris blades break the soil" },
  冬至: { zh: "麋角解，水泉动", en: "Milu deer shed their antlers, and springs stir underground" },
  小寒: { zh: "雁北乡，鹊始巢", en: "Geese turn toward the north, and magpies begin their nests" },
  大寒: { zh: "征鸟厉疾，水泽腹坚", en: "Hawks strike fast, and ponds are frozen to the heart" },
};

/** The first clause of the term's health tip. */
export function getJieqiShortTip(term: string, language: string) {
  // The check does two jobs. It narrows the string to SolarTermName, without which the table could
  // not be indexed under strict types, and it keeps inherited names out: "constructor" is no term,
  // yet reading it from a plain object would give a function, not a tip. The empty string for an
  // unknown term passes through the split below unchanged, so that case needs no branch of its
  // own.
  const tip = isValidJieqiName(term) ? pickByLang(solarTermHealthTips[term], language) : "";
  // Cuts at the first comma or full stop, Chinese or Western, and the limit of 1 drops the rest.
  // For 立春 the Chinese tip gives 春阳初生 and the English one "Spring is just waking". A dash does not
  // cut, but a full stop does, so an abbreviation early in a tip would shorten the card's text.
  // Splitting an empty string still gives one empty piece; the fallback is there for the type
  // checker, which may see the first element as possibly undefined.
  return tip.split(/[，,。.]/, 1)[0] ?? "";
}

/**
 * Unlike the short tip, this gives the whole line, commas included: 立夏 in Chinese stays 蝼蝈鸣，蚯蚓出.
 * The lines may therefore hold as many clauses as they like. The same check guards the table, so
 * an unknown or empty name gives an empty string.
 */
export const getJieqiCulture = (term: string, language: string) =>
  isValidJieqiName(term) ? pickByLang(solarTermCultureLines[term], language) : "";
