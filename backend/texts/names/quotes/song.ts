/**
 * Supplies quotations and the names drawn from them as one string, which classicNames in quotes.ts
 * cuts up when that module loads. Empty lines part the blocks, and " | " with its spaces parts the
 * fields, so both must stay exactly as they are. The head's title already carries the poet and the
 * 《》 marks, and its last field becomes "Liu Yong, Song dynasty" in the English source. Rows under
 * one head share one quotation object, as 清源 and 如源 do. In "嘉荷 f" the space splits name from
 * gender; 心安 has no mark and so gets no gender.
 */
export const song = `
# 柳永《望海潮》 | 重湖叠巘清嘉，有三秋桂子，十里荷花。 | Cassia in fall, and miles of lotus | Liu Yong
嘉荷 f | 西湖边上，十里的荷花。 | Miles of lotus on the West Lake.

# 苏轼《定风波》 | 试问岭南应不好，却道：此心安处是吾乡。 | Where my heart is at peace, there is my home | Su Shi
心安 | 在哪儿心里踏实，哪儿就是家。 | Home is wherever your heart is at peace.

# 苏轼《和子由渑池怀旧》 | 人生到处知何似，应似飞鸿踏雪泥。 | Life is like a wild goose that steps on snow | Su Shi
知鸿 | 飞得远的大雁，认得回来的路。 | A wild goose that flies far and knows the way back.

# 苏轼《行香子》 | 对一张琴，一壶酒，一溪云。 | A zither, a jug of wine, and a brook full of clouds | Su Shi
云溪 | 云映在溪水里，慢慢地流。 | Clouds in a brook, drifting by.

# 黄庭坚《登快阁》 | 落木千山天远大，澄江一道月分明。 | One clear river, and the moon sharp in it | Huang Tingjian
澄明 | 水清，月亮也清。跟“成名”同音，长辈会笑。 | Clear water and a clear moon. It sounds like “to become famous,” and the elders will smile.

# 陆游《临安春雨初霁》 | 小楼一夜听春雨，深巷明朝卖杏花。 | All night in my little room I hear the spring rain | Lu You
听雨 | 躺在床上，听一夜的雨。 | To lie in bed and hear the rain all night.

# 张孝祥《念奴娇·过洞庭》 | 素月分辉，明河共影，表里俱澄澈。 | The white moon shares its light | Zhang Xiaoxiang
明辉 m | 月亮分给湖水的光。爸爸的同事里可能就有一位。 | The light that the moon shares with the lake. One of his father's coworkers may have the same name.

# 朱熹《观书有感》 | 问渠那得清如许？为有源头活水来。 | Why is it so clear? Because fresh water comes from the spring | Zhu Xi
清源 m | 水清，是因为源头一直有新水来。 | The pond is clear because fresh water keeps coming.
如源 | 像活水一样用不完。听着像“如愿”。 | Like a spring that doesn't run dry. It sounds like “a wish come true.”

# 辛弃疾《水龙吟·登建康赏心亭》 | 楚天千里清秋，水随天去秋无际。 | The southern sky, a thousand miles of clear fall | Xin Qiji
楚天 m | 南方的秋天，天高得没有边。 | The southern sky in fall, without an end.

# 文天祥《正气歌》 | 于人曰浩然，沛乎塞苍冥。 | In people it is a great spirit, and it fills the sky | Wen Tianxiang
沛然 | 一场大雨，说下就下，痛痛快快。 | A great rain that comes down all at once.
`;
