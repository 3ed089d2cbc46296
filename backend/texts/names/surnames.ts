/** How surnames are read, with their traditional forms where these differ. Others are taken as they are. */
const read = `
王wang2 李li3 张張zhang1 刘劉liu2 陈陳chen2 杨楊yang2 黄黃huang2 赵趙zhao4 吴吳wu2 周zhou1 徐xu2 孙孫sun1 马馬ma3
朱zhu1 胡hu2 郭guo1 何he2 高gao1 林lin2 罗羅luo2 郑鄭zheng4 梁liang2 谢謝xie4 宋song4 唐tang2 许許xu3 韩韓han2
冯馮feng2 邓鄧deng4 曹cao2 彭peng2 曾zeng1 肖xiao1 萧蕭xiao1 田tian2 董dong3 袁yuan2 潘pan1 于yu2 蒋蔣jiang3 蔡cai4
余yu2 杜du4 叶葉ye4 程cheng2 苏蘇su1 魏wei4 吕呂lü3 丁ding1 任ren2 沈shen3 姚yao2 卢盧lu2 姜jiang1 崔cui1 钟鍾zhong1
谭譚tan2 陆陸lu4 汪wang1 范fan4 金jin1 石shi2 廖liao4 贾賈jia3 夏xia4 韦韋wei2 付fu4 傅fu4 方fang1 白bai2 邹鄒zou1
孟meng4 熊xiong2 秦qin2 邱qiu1 江jiang1 尹yin3 薛xue1 闫閆yan2 阎閻yan2 段duan4 雷lei2 侯hou2 龙龍long2 史shi3 陶tao2
黎li2 贺賀he4 顾顧gu4 毛mao2 郝hao3 龚龔gong1 邵shao4 万萬wan4 钱錢qian2 严嚴yan2 覃qin2 武wu3 戴dai4 莫mo4 孔kong3
向xiang4 汤湯tang1 常chang2 温wen1 康kang1 施shi1 文wen2 牛niu2 樊fan2 葛ge3 邢xing2 安an1 齐齊qi2 易yi4 乔喬qiao2
伍wu3 庞龐pang2 颜顏yan2 倪ni2 庄莊zhuang1 聂聶nie4 章zhang1 鲁魯lu3 岳yue4 翟zhai2 殷yin1 詹zhan1 申shen1 欧歐ou1
耿geng3 关關guan1 兰蘭lan2 焦jiao1 俞yu2 左zuo3 柳liu3 甘gan1 祝zhu4 包bao1 宁寧ning2 尚shang4 符fu2 舒shu1 阮ruan3
柯ke1 纪紀ji3 梅mei2 童tong2 凌ling2 毕畢bi4 单單shan4 季ji4 裴pei2 霍huo4 涂塗tu2 成cheng2 苗miao2 谷gu3 盛sheng4
曲qu1 翁weng1 冉ran3 骆駱luo4 蓝藍lan2 路lu4 游you2 辛xin1 靳jin4 管guan3 柴chai2 蒙meng2 鲍鮑bao4 华華hua4 喻yu4
祁qi2 蒲pu2 房fang2 滕teng2 屈qu1 饶饒rao2 解xie4 牟mu4 艾ai4 尤you2 穆mu4 司si1 古gu3 吉ji2 车車che1 项項xiang4
连連lian2 芦蘆lu2 麦麥mai4 褚chu3 娄婁lou2 窦竇dou4 戚qi1 岑cen2 景jing3 党黨dang3 宫宮gong1 费費fei4 卜bu3 冷leng3
晏yan4 席xi2 卫衛wei4 柏bai3 宗zong1 瞿qu2 桂gui4 全quan2 佟tong2 应應ying1 臧zang1 闵閔min3 苟gou3 邬鄔wu1 边邊bian1
卞bian4 姬ji1 和he2 仇qiu2 栾欒luan2 隋sui2 商shang1 刁diao1 沙sha1 荣榮rong2 巫wu1 寇kou4 桑sang1 郎lang2 甄zhen1
丛叢cong2 仲zhong4 虞yu2 敖ao2 巩鞏gong3 明ming2 池chi2 查zha1 麻ma2 苑yuan4 迟遲chi2 邝鄺kuang4 封feng1 谈談tan2
匡kuang1 鞠ju1 惠hui4 荆荊jing1 乐樂yue4 冀ji4 郁yu4 南nan2 班ban1 储儲chu3 原yuan2 燕yan1 楚chu3 鄢yan1 劳勞lao2
谌諶chen2 奚xi1 皮pi2 粟su4 冼xian3 蔺藺lin4 楼樓lou2 盘盤pan2 满滿man3 闻聞wen2 位wei4 厉厲li4 伊yi1 仝tong2 区區ou1
郜gao4 海hai3 阚闞kan4 花hua1 权權quan2 强強qiang2 帅帥shuai4 屠tu2 豆dou4 朴piao2 盖蓋ge3 练練lian4 廉lian2 禹yu3
井jing3 祖zu3 漆qi1 巴ba1 丰豐feng1 支zhi1 卿qing1 国國guo2 狄di2 平ping2 计計ji4 索suo3 宣xuan1 晋晉jin4 相xiang4
初chu1 门門men2 云雲yun2 容rong2 敬jing4 来來lai2 扈hu4 晁chao2 芮rui4 都du1 普pu3 阙闕que1 浦pu3 戈ge1 伏fu2 鹿lu4
薄bo2 邸di3 雍yong1 辜gu1 羊yang2 阿a1 乌烏wu1 母mu3 裘qiu2 亓qi2 修xiu1 邰tai2 赫he4 杭hang2 况況kuang4 那na4
宿su4 鲜鮮xian1 印yin4 逯lu4 隆long2 茹ru2 诺nuo4 战戰zhan4 慕mu4 危wei1 玉yu4 银銀yin2 亢kang4 嵇ji1 公gong1 哈ha1
湛zhan4 宾賓bin1 戎rong2 勾gou1 茅mao2 利li4 於yu1 呼hu1 居ju1 揭jie1 干gan1 但dan4 尉wei4 冶ye3 斯si1 元yuan2
束shu4 檀tan2 衣yi1 信xin4 展zhan3 阴陰yin1 昝zan3 智zhi4 幸xing4 奉feng4 植zhi2 衡heng2 富fu4 尧堯yao2 闭閉bi4 由you2
官guan1 阳陽yang2
`;

/**
 * One spoken syllable: letters without a tone mark, with ü kept as in "lü", and the tone as the
 * digit from the table. The functions in sounds.ts compare these letters directly, so the spelling
 * has to match that of the word lists there.
 */
export type Syllable = { sound: string; tone: number };
/**
 * Filled once when the module loads and only read afterwards. A letter that isn't in it comes back
 * from surnameSounds as undefined in its own place, so the result stays as long as the surname.
 * soundOf takes no such gaps, so they must be dealt with before it is called.
 */
const known = new Map<string, Syllable>();
// An entry is one or more Chinese characters, then lowercase letters or ü, then one digit. Spaces
// and line breaks match nothing and are skipped. "张張zhang1" gives the letters "张張", the sound
// "zhang" and the tone "1". An entry without its digit would drop out silently, and its surname
// would count as unknown. The u flag is needed for the Script=Han property.
for (const [, letters = "", sound = "", tone] of read.matchAll(/(\p{Script=Han}+)([a-zü]+)(\d)/gu)) {
  // Both forms get the same reading, so 张 and 張 are each found as zhang, tone 1. Looping over the
  // string goes by whole characters, just as Array.from does in surnameSounds, so keys and lookups
  // agree. If a letter were listed twice, the later reading would win.
  for (const letter of letters) known.set(letter, { sound, tone: Number(tone) });
}

/** The syllables of a surname of any length; nothing for a letter that is read in a way we don't know. */
export const surnameSounds = (surname: string) => Array.from(surname, (letter) => known.get(letter));

/**
 * A set of single characters written as a string; their order means nothing. isTurned looks up
 * only the first character of the given name, so 吴德 is turned, while a quality in second place is
 * not noticed. The given name must not be empty, because an empty string is found in any string.
 * The characters are in simplified form, unlike the surnames beside them, which are listed in
 * both.
 */
const virtues =
  "德仁志明济礼信善诚知思心成良声益清正忠恭谦贤文学乐安宁和慎惠淑昭言念意佳嘉惟修哲敏诗书玉珠时可鸣灵朗智聪才新行静温致润泽秀音";

/** With a surname that sounds like "without" or "false" in front, a good quality seems to be missing. */
export const isTurned = (surname: string, given: string) =>
  (/^[吴吳贾賈梅卜费費莫]$/.test(surname) && virtues.includes(given.charAt(0))) ||
  // Before these it means "at random".
  (surname === "胡" && "言思行闻为".includes(given.charAt(0)));
