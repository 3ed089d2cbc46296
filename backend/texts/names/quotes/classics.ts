/** These name their own books. */
export const classics = `
# 《周易·谦》 | 谦谦君子，卑以自牧也。 | The modest one looks after himself with humility | Book of Changes
子谦 m | 有本事，不摆架子。 | Somebody with talent and no airs.

# 《周易·系辞上》 | 二人同心，其利断金；同心之言，其臭如兰。 | Words from one heart are as fragrant as orchids | Book of Changes
如兰 f | 说话让人舒服，像闻到兰花。 | Words that do people good, like the scent of orchids.

# 《尚书·尧典》 | 克明俊德，以亲九族。 | He made his great virtue shine, and brought his family together | Book of Documents
明俊 m | 头脑清楚，一家人都因为他亲近。 | A clear head that keeps the family together.

# 《尚书·舜典》 | 濬哲文明，温恭允塞。 | Deep, wise, learned and bright | Book of Documents
文哲 m | 爱读书，也爱问为什么。 | Likes to read, and to ask why.
允哲 m | 聪明，而且信得过。 | Clever, and to be trusted.

# 《尚书·舜典》 | 诗言志，歌永言。 | A poem says what's in the heart, and a song draws it out | Book of Documents
言志 m | 心里想做什么，就大方说出来。 | Somebody who says what they hope for.

# 《礼记·大学》 | 汤之盘铭曰：苟日新，日日新，又日新。 | If you can renew yourself one day, do it every day | The Great Learning
日新 m | 每天比昨天好一点点。 | A little better every day than the day before.
铭新 m | 古时候有个王，把“天天更新”刻在洗脸盆上。 | An old king had “be new each day” carved into his washbowl.

# 《礼记·中庸》 | 博学之，审问之，慎思之，明辨之，笃行之。 | Learn widely, ask closely, think carefully | Doctrine of the Mean
慎思 | 想清楚了再动手。 | Thinks first, and then acts.

# 《礼记·中庸》 | 诚者，天之道也。 | To be true is the way of heaven | Doctrine of the Mean
天诚 m | 生来就不会说假话。跟“天成”同音。 | Honest from birth. It sounds like “made by nature.”

# 《礼记·学记》 | 玉不琢，不成器；人不学，不知道。 | Jade that isn't carved is no use | Book of Rites
玉成 m | 玉磨好了，事也成了。老人家帮忙说亲，也叫“玉成”。 | The jade is carved and the work is done.

# 《礼记·聘义》 | 昔者君子比德于玉焉：温润而泽，仁也。 | Jade is warm, smooth and glossy, like kindness | Book of Rites
君泽 m | 走到哪儿，都留下一点好处给人。 | Leaves some good behind wherever he goes.

# 《左传·襄公十一年》 | 居安思危，思则有备，有备无患。 | In peace, think of danger | Zuo's Commentary
思安 | 日子好的时候，也想着把伞带上。 | Takes an umbrella along when the sun is out.

# 《老子》第八章 | 上善若水。水善利万物而不争。 | The highest good is like water | Laozi
若水 | 水往低处走，什么都养得活，跟谁都不争。 | Like water, which helps everything grow and quarrels with nobody.

# 《孟子·公孙丑上》 | 我知言，我善养吾浩然之气。 | I understand words, and I tend my great, flowing spirit | Mencius
浩然 m | 心里宽，站得直。叫的人很多，点名时可能两个人一起答到。 | Openhearted and upright. Many boys share it, so two may answer at roll call.
知言 | 听得懂话里的话。 | Hears what's meant and not only what's said.

# 《庄子·秋水》 | 天下之水，莫大于海，万川归之。 | No water is greater than the sea, and all rivers go there | Zhuangzi
海川 m | 河都往海里流，容得下人。 | All rivers run to the sea, which has room for everyone.

# 《史记·李将军列传》 | 桃李不言，下自成蹊。 | Peach and plum say nothing, and yet a path forms beneath them | Records of the Historian
言蹊 | 花不说话，人自己走过来，走出一条小路。“蹊”读作 xī，足字旁。 | Where trees blossom, people come, and a path appears. The second character is rare and takes some explaining.
成蹊 | 来的人多了，树下就有了路。跟“城西”同音，别人约地方要听清楚。 | So many come to see the blossoms that there's a path. It sounds like “the west side of town.”

# 《千字文》 | 云腾致雨，露结为霜。 | Clouds rise and bring rain | Thousand Character Classic
云腾 m | 云升上去，雨就快来了。 | When clouds rise, rain is on its way.
致雨 f | 带来一场好雨。听着像“治愈”。 | Brings the rain that everybody waited for. It sounds like “healing.”

# 《千字文》 | 川流不息，渊澄取映。 | The river never rests, and the deep pool mirrors everything | Thousand Character Classic
映澄 | 水清得能照出人影。 | Water so clear that you see yourself.
澄川 m | 一条看得见鹅卵石的河。 | A river in which you can count the pebbles.

# 《千字文》 | 似兰斯馨，如松之盛。 | Fragrant as the orchid, strong as the pine | Thousand Character Classic
如馨 f | 像花香，人没到，先觉得高兴。 | Like a scent of flowers that arrives before she does.
如松 m | 冬天也绿着，站得稳。 | Like a pine, green in winter and firm on its feet.

# 《世说新语·言语》 | 清风朗月，辄思玄度。 | Whenever the wind is fresh and the moon is bright, I think of him | New Tales of the World
清朗 | 天晴，风也干净。 | A clear day with a clean wind.
朗月 f | 又大又亮的月亮，看见就想起朋友。 | A great bright moon that makes you think of a friend.

# 《世说新语·赏誉》 | 如璞玉浑金，人皆钦其宝，莫知名其器。 | Like uncut jade: all see the treasure, and nobody knows what it will be | New Tales of the World
如璞 | 还没雕过的玉，以后是什么样，让孩子自己定。 | Uncut jade. What it becomes is for the child to decide.
`;
