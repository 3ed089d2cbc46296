/**
 * Supplies names from the Songs of Chu in blocks: a # row with the poem, its line and the English,
 * then the names drawn from that line. m or f keeps a name for boys or girls, and one without
 * either is open to both. The grouping matters to personalNames, which allows one name per
 * quotation: 怀瑾, 怀瑜 and 瑾瑜 stand under the same line, so a child is offered at most one of them.
 * 离骚 has two blocks with different lines, so 灵均 and 秋兰 can be offered together.
 */
export const chu = `
# 离骚 | 名余曰正则兮，字余曰灵均。 | He named me True Measure and called me Spirit Even
灵均 | 屈原小时候，父亲给他取的就是这两个字：聪明，又公道。 | What the poet Qu Yuan's own father called him: bright and fair.

# 离骚 | 扈江离与辟芷兮，纫秋兰以为佩。 | I wove autumn orchids and wore them at my side
秋兰 f | 秋天开的兰草，香味淡，留得久。家里要是有位姑婆叫这个名字，也不奇怪。 | An orchid that blooms in fall, faint and lasting. Don't be surprised if there's a great-aunt of the same name.
佩兰 f | 把香草带在身上。药铺里也有一味佩兰，闻着清爽。 | To wear sweet herbs. There's an herb of that name in every Chinese pharmacy, and it smells fresh.

# 九歌·东皇太一 | 抚长剑兮玉珥，璆锵鸣兮琳琅。 | The jade rings out as he walks
玉琳 f | 两块玉轻轻碰了一下。妈妈那一辈里叫得多，听着就是自家人。 | Two pieces of jade, touching. It's a name her mother's friends might have.

# 九歌·云中君 | 浴兰汤兮沐芳，华采衣兮若英。 | Bathed in orchid water, her robe like a flower
若兰 f | 像兰草，自己长自己的，香味过一会儿才到。 | Like an orchid: the scent arrives a little later.
沐兰 f | 用泡过兰草的水洗头发。跟“木兰”同音，有人会问她会不会骑马。 | Hair washed in orchid water. It sounds exactly like Mulan.

# 九歌·云中君 | 蹇将憺兮寿宫，与日月兮齐光。 | As bright as the sun and the moon
齐光 m | 跟太阳月亮一样亮，口气不小，写起来只有十二画。 | As bright as sun and moon. A big name in twelve strokes.

# 九歌·湘君 | 令沅湘兮无波，使江水兮安流。 | Let the Yuan and the Xiang lie still
沅湘 f | 湖南的两条江。家在湖南，或者心在湖南，都合适。 | Two rivers in Hunan. Good for anybody who comes from there, or would like to.

# 九歌·湘夫人 | 沅有芷兮澧有兰，思公子兮未敢言。 | Sweet herbs on the Yuan, orchids on the Li
芷兰 f | 两种香草，一种长在水里，一种长在岸上。 | Two sweet herbs, one from the water and one from the bank.
思沅 | 想着一条江。跟“思源”同音，喝水的人记得水从哪儿来。 | Thinking of a river. It sounds like “remember the source.”

# 九歌·山鬼 | 被石兰兮带杜衡，折芳馨兮遗所思。 | I pick sweet flowers for the one I think of
思衡 | 杜衡是一种香草，衡又是秤，遇事先放平了想。 | A sweet herb whose name also means balance: somebody who weighs things first.
兰馨 f | 兰花的香，走出很远还闻得到。 | The scent of orchids, still there when you've walked on.

# 九章·涉江 | 被明月兮佩宝璐。 | With the bright moon on my back and jade at my side
月璐 f | 月光底下的一块美玉。 | A fine piece of jade in the moonlight.

# 九章·怀沙 | 怀瑾握瑜兮，穷不知所示。 | Fine jade in my breast and in my hand
怀瑾 | 怀里揣着一块好玉，不急着拿给人看。 | Fine jade carried close to the heart and not shown around.
怀瑜 | 瑜是玉的光，说的是藏在里面的长处。 | The glow of jade, kept inside: a quiet strength.
瑾瑜 | 两块美玉放在一起。最近几年很受欢迎，幼儿园里也许会碰上一位。 | Two fine jades side by side. It's popular these days, so there may be one in every kindergarten.

# 九章·橘颂 | 后皇嘉树，橘徕服兮。 | The finest of trees, the orange tree, has come here
嘉树 | 一棵好树，屈原说的是橘子树，结果子，还不挪地方。 | A fine tree. The poet meant an orange tree, which bears fruit and stays where it is.
`;
