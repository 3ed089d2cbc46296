/*
 * Turns six blocks of plain text into one lookup table from a Chinese character to its reading,
 * tone, element and meaning. No row names its own element: the block it stands in decides that,
 * and the last block is for characters without one. The parsing runs once, when the module loads,
 * and what follows are reads from the finished map. A new character needs one row in the right
 * block, in the same form as the others: the character, its reading with a tone digit, then the
 * Chinese and the English meaning with a slash between them.
 */
import type { Pair } from "#/backend/texts/choose";
import type { ElementKey } from "#/contract/common";

/**
 * Characters that people give as names or put into them, by the element of what they show: plants and kindness
 * are wood, light and the heart fire, land and trust earth, metal, jade and speech metal, water and wisdom water.
 */
const rows: Record<ElementKey | "none", string> = {
  wood: `
华 hua2 光彩/splendor
兰 lan2 兰草/orchid
芷 zhi3 香草/fragrant herb
荷 he2 荷花/lotus
莲 lian2 莲花/lotus flower
桂 gui4 桂树/osmanthus
松 song1 松树/pine
林 lin2 树林/forest
竹 zhu2 竹子/bamboo
乔 qiao2 高大的树/tall tree
芳 fang1 花草的香气/scent of flowers
芬 fen1 清香/fragrance
馨 xin1 散得很远的香/far-reaching fragrance
若 ruo4 如同，也指杜若/like; a sweet herb
桐 tong2 梧桐/parasol tree
梧 wu2 凤凰栖的树/tree where the phoenix rests
柏 bai3 柏树/cypress
棣 di4 棠棣，喻兄弟/flowering plum, a sign of brotherhood
芹 qin2 水芹，喻学问/water celery, a sign of learning
秀 xiu4 出众/outstanding
荣 rong2 草木茂盛/flourishing
茂 mao4 繁盛/lush
蔚 wei4 草木繁盛/luxuriant
枫 feng1 枫树/maple
衡 heng2 杜衡，也指平正/a sweet herb; balance
木 mu4 树木/tree
叶 ye4 叶子/leaf
蕤 rui2 花叶垂垂的样子/blossoms hanging full
蓝 lan2 蓝草/indigo
采 cai3 采摘/gather
树 shu4 树/tree
彬 bin1 内外兼美/refined inside and out
英 ying1 花，也指杰出/blossom; excellence
笃 du3 专一踏实/steadfast
青 qing1 草木的颜色/green
春 chun1 春天/spring
仁 ren2 爱人之心/kindness
艺 yi4 才艺/art
楚 chu3 丛木，也指鲜明/grove; clear and bright
嘉 jia1 美好/fine
麟 lin2 麒麟/unicorn of good omen
东 dong1 日出的方向/east
棠 tang2 海棠/crabapple blossom
杏 xing4 杏树/apricot
桓 huan2 高大的立木/tall post
荟 hui4 草木聚集/gathering of plants
茗 ming2 茶芽/tea
本 ben3 树根/root
梓 zi3 梓树，喻故乡/catalpa, the tree of home
禾 he2 庄稼/young grain
芽 ya2 嫩芽/sprout`,
  fire: `
昭 zhao1 光明显著/luminous
明 ming2 明亮/bright
晴 qing2 晴天/clear sky
晖 hui1 日光/sunshine
辉 hui1 光辉/radiance
曜 yao4 日月星的光/light of sun and stars
灿 can4 灿烂/brilliant
焕 huan4 焕发光彩/shining
炳 bing3 光明/glowing
熙 xi1 光明和乐/bright and merry
彤 tong2 红色/vermilion
阳 yang2 太阳/sun
光 guang1 光/light
映 ying4 照见/reflect
晞 xi1 破晓/daybreak
朗 lang3 明亮开阔/clear and open
晋 jin4 太阳升起，前进/rising sun; advance
景 jing3 日光，景致/sunlight; scenery
旻 min2 秋日的天空/autumn sky
晓 xiao3 天亮/dawn
晚 wan3 傍晚/evening
时 shi2 时节/season
朝 zhao1 早晨/morning
照 zhao4 照耀/shine upon
灼 zhuo2 花开鲜明/blazing like blossoms
赫 he4 显耀/glorious
然 ran2 如此自在/just so, at ease
灵 ling2 灵秀/spirited
志 zhi4 志向/aspiration
念 nian4 惦念/hold in mind
怀 huai2 心里装着/carry in one's heart
悠 you1 闲适长远/leisurely
悦 yue4 喜悦/joy
慎 shen4 谨慎/careful
惠 hui4 仁爱/gracious
恭 gong1 谦恭/respectful
忠 zhong1 尽心/loyal
意 yi4 心意/intention
心 xin1 心/heart
恒 heng2 长久/constant
南 nan2 南方/south
礼 li3 礼节/courtesy
星 xing1 星星/star
欣 xin1 欢喜/glad
日 ri4 太阳/sun
旭 xu4 初升的太阳/rising sun
昊 hao4 广大的天/vast sky
昌 chang1 兴盛/prosperous
煦 xu4 温暖/warm
暖 nuan3 温暖/warm
炬 ju4 火把/torch
赤 chi4 红色/red
焰 yan4 火焰/flame`,
  earth: `
均 jun1 平均公正/even, fair
坤 kun1 大地/earth
安 an1 平安/peace
宁 ning2 安宁/calm
山 shan1 山/mountain
岳 yue4 高山/great mountain
峰 feng1 山峰/peak
岫 xiu4 山间的洞穴，云出的地方/mountain hollow where clouds rise
冈 gang1 山脊/ridge
岭 ling3 山岭/mountain range
崇 chong2 高大，尊崇/lofty
坚 jian1 坚固/firm
培 pei2 培育/nurture
圭 gui1 礼玉，喻品格/jade tablet, a sign of character
央 yang1 中央/center
佳 jia1 美好/fine
岱 dai4 泰山/Mount Tai
思 si1 思考/thought
信 xin4 诚信/trust
和 he2 和谐/harmony
平 ping2 平稳/level, calm
蹊 xi1 小路/path
皋 gao1 水边高地/high bank
邻 lin2 近邻/neighbor
厚 hou4 厚道/generous
城 cheng2 城/city
野 ye3 原野/open country
域 yu4 疆域/realm
原 yuan2 平原，本来/plain; origin
墨 mo4 墨/ink
恩 en1 恩情/grace
坞 wu4 山坞/sheltered valley
磐 pan2 大石/great rock`,
  metal: `
钟 zhong1 钟，也指凝聚/bell; to gather
鉴 jian4 镜子/mirror
钦 qin1 敬重/admire
璧 bi4 圆玉/jade disk
瑾 jin3 美玉/fine jade
瑜 yu2 玉的光彩/luster of jade
琚 ju1 佩玉/jade pendant
璋 zhang1 礼玉/jade scepter
璐 lu4 宝玉/precious jade
琼 qiong2 美玉/red jade
琳 lin2 美玉/beautiful jade
琅 lang2 玉声清朗/ring of jade
琇 xiu4 像玉的美石/gemlike stone
莹 ying2 晶莹/crystal clear
玉 yu4 玉/jade
珠 zhu1 珍珠/pearl
琢 zhuo2 雕琢/to carve and refine
璞 pu2 未雕的玉/uncut jade
新 xin1 新/new
皎 jiao3 洁白明亮/white and bright
皓 hao4 洁白/bright white
秋 qiu1 秋天/autumn
声 sheng1 声音，名声/sound; renown
鸣 ming2 鸣叫/call of a bird
音 yin1 乐音/music
诗 shi1 诗/poem
言 yan2 言语/word
谦 qian1 谦虚/modest
诚 cheng2 真诚/sincere
琴 qin2 琴/zither
素 su4 素净/plain and pure
毅 yi4 刚毅/resolute
鼎 ding3 鼎，喻稳重/tripod, a sign of weight
钧 jun1 古时重量，喻分量/old measure of weight
铸 zhu4 铸造/to cast
铭 ming2 铭记/to engrave
宝 bao3 珍宝/treasure
瑞 rui4 吉祥/good omen
锐 rui4 锐利/keen
创 chuang4 开创/to create
瑶 yao2 美玉/precious jade
琛 chen1 珍宝/treasure
铮 zheng1 金属清响/ring of metal
琥 hu3 琥珀/amber
鑫 xin1 兴旺/thriving`,
  water: `
清 qing1 清澈/clear
源 yuan2 水的源头/source
泽 ze2 恩泽/kindness that spreads like water
涵 han2 包容/to hold within
润 run4 滋润/to moisten
澄 cheng2 澄澈/limpid
江 jiang1 大江/great river
海 hai3 大海/sea
川 chuan1 河流/river
沅 yuan2 沅江/the river Yuan
沐 mu4 润泽/to bathe
泉 quan2 泉水/spring
云 yun2 云/cloud
雨 yu3 雨/rain
露 lu4 露水/dew
雪 xue3 雪/snow
渊 yuan1 深水/deep water
浩 hao4 广大/vast
沛 pei4 充沛/abundant
溪 xi1 小溪/brook
涟 lian2 水波/ripple
洲 zhou1 水中的陆地/river island
滨 bin1 水边/shore
渠 qu2 水渠/channel
汀 ting1 水边平地/water meadow
舟 zhou1 小船/boat
帆 fan1 船帆/sail
潮 chao2 潮水/tide
月 yue4 月亮/moon
湛 zhan4 清澈/deep and clear
淇 qi2 淇水/the river Qi
鸿 hong2 大雁/wild goose
知 zhi1 明白/to know
哲 zhe2 有智慧/wise
北 bei3 北方/north
玄 xuan2 深远/profound
济 ji4 渡水，助人/to cross over; to help
凌 ling2 高高越过/to soar above
溯 su4 逆流而上/to go upstream
沧 cang1 青苍的水色/deep blue water
霁 ji4 雨过天晴/clearing after rain
淑 shu2 善良/gentle
温 wen1 温和/mild
澜 lan2 波澜/great wave
汉 han4 天河/Milky Way
湘 xiang1 湘江/the river Xiang
澧 li3 澧水/the river Li
濯 zhuo2 洗净/to wash clean
水 shui3 水/water
霄 xiao1 云天/high heavens
净 jing4 洁净/pure
瀚 han4 浩大/boundless
永 yong3 长久/everlasting
智 zhi4 智慧/wisdom
流 liu2 流动/flow
鲸 jing1 鲸/whale
航 hang2 航行/voyage
洋 yang2 海洋/ocean`,
  none: `
如 ru2 好像/like
子 zi3 对人的美称/a respectful word for a person
君 jun1 君子/noble person
其 qi2 那样的/such
一 yi1 专一/one, whole
元 yuan2 开始/beginning
天 tian1 天/heaven
文 wen2 文采/letters, culture
德 de2 品德/virtue
行 xing2 行动/to act
静 jing4 安静/quiet
成 cheng2 成就/to accomplish
善 shan4 善良/good
贤 xian2 有德有才/able and good
维 wei2 维系/to hold together
远 yuan3 远大/far
修 xiu1 修养/to cultivate
正 zheng4 端正/upright
令 ling4 美好/fine
学 xue2 学习/learning
乐 le4 快乐/joyful
仪 yi2 仪态/bearing
齐 qi2 看齐/to equal
敏 min3 灵敏/quick
道 dao4 道路，道理/the way
博 bo2 广博/broad
振 zhen4 振作/to rouse
允 yun3 诚实可信/true
章 zhang1 文采/pattern
穆 mu4 温和庄重/serene
致 zhi4 达到/to attain
含 han2 蕴含/to contain
益 yi4 增益/to gain
听 ting1 倾听/to listen
佩 pei4 佩戴/to wear
依 yi1 依从/to lean on
弘 hong2 宏大/great
衿 jin1 衣领，指学子/a student's collar
婉 wan3 柔美/graceful
载 zai4 承载/to carry
祜 hu4 福分/blessing
韫 yun4 蕴藏/to hold hidden
绮 qi3 锦缎/patterned silk
勤 qin2 勤奋/diligent
徐 xu2 从容/unhurried
书 shu1 书/book
亦 yi4 也是/also
鹏 peng2 大鹏/giant bird of legend
碧 bi4 青绿/jade green
逸 yi4 洒脱/free
健 jian4 强健/strong
同 tong2 一同/together
俊 jun4 才智出众/gifted
敦 dun1 厚道/honest and warm
希 xi1 少有/rare
昆 kun1 昆山，产玉/Kunlun, where jade is found
雅 ya3 高雅/elegant
秉 bing3 秉持/to hold fast
辅 fu3 辅助/to support
友 you3 朋友/friend
凯 kai3 和乐/gentle and joyful
姝 shu1 美好/lovely
好 hao3 美好/good
舜 shun4 木槿花/rose of Sharon
彦 yan4 才德之士/man of talent
扬 yang2 飞扬/to rise
鹿 lu4 鹿/deer
升 sheng1 上升/to rise
宪 xian4 典范/model
吉 ji2 吉祥/lucky
甫 fu3 对男子的美称/a respectful word for a man
未 wei4 还没有/not yet
庭 ting2 庭院/courtyard
融 rong2 明亮融和/bright and blended
福 fu2 福气/happiness
骏 jun4 骏马/fine horse
祥 xiang2 吉祥/good fortune
临 lin2 来到/to look over
畅 chang4 畅快/free and easy
向 xiang4 向着/toward
精 jing1 专精/excellence
惟 wei2 只有/only
奇 qi2 奇妙/wonderful
方 fang1 方正/square, upright
生 sheng1 生长/to grow
起 qi3 兴起/to rise
长 chang2 长久/long
风 feng1 风/wind
裳 chang2 衣裳/robe
容 rong2 容貌，包容/countenance; to embrace
宗 zong1 宗仰/to honor
鹤 he4 仙鹤/crane
犀 xi1 灵犀/a horn that joins two hearts
亨 heng1 通达/smooth success
可 ke3 可以/able
贞 zhen1 坚定/steadfast
牧 mu4 修养自己/to tend oneself
至 zhi4 极致/utmost
育 yu4 养育/to raise
闻 wen2 听见/to hear
守 shou3 守护/to keep
归 gui1 归向/to return
腾 teng2 升腾/to soar
建 jian4 建立/to build
端 duan1 端正/upright
美 mei3 美好/beauty
宜 yi2 合宜/fitting
则 ze2 法则/principle
离 li2 江离，香草/a sweet river herb
缨 ying1 冠带/cap ribbon
辰 chen2 时辰，星辰/hour; star
良 liang2 善良/kind
观 guan1 观看/to behold
宏 hong2 宏大/grand
泰 tai4 安泰/at ease
盛 sheng4 兴盛/flourishing
擎 qing2 托起/to hold up
兴 xing1 兴旺/to thrive
顺 shun4 顺利/smooth
丰 feng1 丰盛/plenty
裕 yu4 富足/ample
启 qi3 开启/to open
越 yue4 超越/to go beyond
合 he2 合力/to join
易 yi4 简易/easy
联 lian2 连接/to link
简 jian3 简洁/simple
拾 shi2 拾取/to pick up
凤 feng4 凤凰/phoenix
吟 yin2 吟咏/to chant
韵 yun4 韵味/rhyme, charm
匠 jiang4 匠人/craftsman`,
};

/**
 * One row after parsing, without the character itself, which is the key of the map. There is room
 * for a single reading, so a character that can be read in several ways is fixed to the one in its
 * row: 乐 is le4 here and not yue4, and 长 is chang2 and not zhang3. Code that compares sounds by
 * this table knows nothing of the other readings.
 */
export type Character = {
  /** Without its tone. */
  sound: string;
  /** 1 to 4. */
  tone: number;
  /**
   * Absent, rather than set to "none", for characters of the last block. Code that gathers
   * elements has to test for it first, as company.ts does with its letters before it looks for the
   * trade's element among them.
   */
  element?: ElementKey;
  /**
   * Chinese first, then English, in the order of the row: 林 gives 树林 and forest. Both are bare
   * phrases without a full stop, so whoever shows them as a sentence has to add the punctuation.
   */
  meaning: Pair;
};

/**
 * Object.entries gives the blocks in the order they are written, so the map runs from wood to the
 * characters without an element. Were a character listed twice, the later row would silently
 * replace the earlier one, element included, so look for it in all six blocks before adding it.
 * Each block opens with a line break, which trim takes off; otherwise the split would begin with
 * an empty row.
 */
export const characters: ReadonlyMap<string, Character> = new Map(
  Object.entries(rows).flatMap(([element, text]) =>
    text
      .trim()
      .split("\n")
      .map((row): [string, Character] => {
        // The row "若 ruo4 如同，也指杜若/like; a sweet herb" gives 若, ruo, 4, 如同，也指杜若 and "like; a sweet
        // herb". The first meaning is matched greedily, so the last slash is the one that divides,
        // and the English can't contain one. The reading takes plain letters only, which rules out
        // ü. A row that doesn't match raises no error: the defaults file it under an empty key
        // with NaN as its tone, and the character is simply missing from the map.
        const [, letter = "", sound = "", tone, zh = "", en = ""] =
          /^(.) ([a-z]+)(\d) (.+)\/(.+)$/u.exec(row) ?? [];
        // Object.entries types its keys as plain strings, so the cast brings back what the Record
        // type already ensures once "none" is ruled out. Spreading an empty object adds no
        // property at all, which is why 如 ends up without an element while 林 gets wood.
        const own = element === "none" ? {} : { element: element as ElementKey };
        return [letter, { sound, tone: Number(tone), ...own, meaning: [zh, en] }];
      }),
  ),
);
