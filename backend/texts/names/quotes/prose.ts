/** Prose and verse before the Tang, and prose after it. */
export const prose = `
# 曹操《观沧海》 | 星汉灿烂，若出其里。 | The Milky Way shines as if it rose from the sea | Cao Cao, 207
星灿 | 天上的星星都亮着。 | A sky full of stars.
星汉 m | 银河，要到没有灯的地方才看得见。 | The Milky Way, which you see where there are no lamps.
若星 f | 远远的，一直亮着。 | Far away, and always shining.

# 曹操《观沧海》 | 东临碣石，以观沧海。 | I came east to the rocks to look at the great sea | Cao Cao, 207
观海 m | 站在高处看海，心一下子就大了。 | To stand high up and look at the sea.

# 曹植《洛神赋》 | 翩若惊鸿，婉若游龙。 | Light as a startled swan, supple as a swimming dragon | Cao Zhi, 222
若鸿 f | 轻得像一只刚飞起来的天鹅。 | Light as a swan just taking off.

# 诸葛亮《诫子书》 | 非淡泊无以明志，非宁静无以致远。 | Without calm, nobody gets far | Zhuge Liang to his son, 234
宁远 | 静得下来，才走得远。 | To be calm, and so to get far.
明远 | 看得清，看得远。 | To see clearly, and far.
静宁 f | 不用大声，别人也听她的。 | She needn't raise her voice to be heard.

# 陆机《文赋》 | 石韫玉而山辉，水怀珠而川媚。 | Jade in the rock makes the mountain glow | Lu Ji, about 300
怀川 m | 心里装着一条河。 | Carries a river in his heart.

# 王羲之《兰亭集序》 | 天朗气清，惠风和畅。 | The sky was bright, the air clear, the wind mild | Wang Xizhi, 353
天朗 m | 一个大晴天，书法最有名的那一页就写在这样的日子。 | A bright day, like the one on which China's most famous page of handwriting was written.

# 王羲之《兰亭集序》 | 此地有崇山峻岭，茂林修竹。 | Here are high mountains, deep woods and tall bamboo | Wang Xizhi, 353
修竹 | 长得又高又直的竹子。 | Bamboo, tall and straight.
茂林 m | 一大片树林，越长越密。爷爷的老同学里，说不定就有一位。 | A deep wood that grows deeper. One of his grandfather's classmates may have the same name.

# 陶渊明《饮酒》 | 采菊东篱下，悠然见南山。 | Picking chrysanthemums by the fence, at ease, I see the southern hill | Tao Yuanming, about 417
悠然 | 不慌不忙，一抬头看见山。 | In no hurry, and there's the mountain.

# 陶渊明《移居》 | 闻多素心人，乐与数晨夕。 | I heard that many simple hearts live here, and wanted to share my days with them | Tao Yuanming, about 410
素心 f | 心思简单的人，大家愿意跟她做邻居。 | A simple heart, somebody you'd like to live next door to.

# 陶渊明《归去来兮辞》 | 倚南窗以寄傲，审容膝之易安。 | By the south window I know how little room it takes to be content | Tao Yuanming, 405
易安 | 小小一间屋子，也住得安心。词人李清照给自己取的号，就是这两个字。 | Content with a small room. The poet Li Qingzhao took this name for herself.

# 陶渊明《归去来兮辞》 | 木欣欣以向荣，泉涓涓而始流。 | The trees burst into leaf, and the springs begin to run | Tao Yuanming, 405
欣荣 | 春天的树，一天一个样。 | Trees in spring, different every day.

# 陶渊明《归去来兮辞》 | 云无心以出岫，鸟倦飞而知还。 | Clouds drift out of the hills, and tired birds know the way home | Tao Yuanming, 405
云岫 | 云从山洞里慢慢飘出来。“岫”读作 xiù，多数人要查字典。 | Clouds drifting out of a mountain hollow. Most people will have to look up the second character.

# 谢朓《晚登三山还望京邑》 | 余霞散成绮，澄江静如练。 | The clear river lies still like white silk | Xie Tiao, 495
澄静 f | 傍晚的江面，一点波纹都没有。 | A river at dusk without a ripple.

# 陶弘景《答谢中书书》 | 高峰入云，清流见底。 | Peaks rise into the clouds, and the streams are clear to the bottom | Tao Hongjing, about 530
云峰 m | 山尖在云里。舅舅那一辈叫得多，声音响亮。 | A peak in the clouds. It was popular when his uncles were born, and it has a ring to it.

# 韩愈《进学解》 | 业精于勤，荒于嬉；行成于思，毁于随。 | What we do succeeds through thought | Han Yu, 813
行思 | 一边走，一边想。 | Walks and thinks at the same time.

# 王勃《滕王阁序》 | 云销雨霁，彩彻区明。 | The clouds are gone, the rain has stopped, and all is light | Wang Bo, 675
雨霁 | 雨停了，天放晴。跟“雨季”同音，意思正好反过来。 | The sky clearing after rain. It sounds like “rainy season,” which is just the opposite.
云霁 | 云散开，露出一块蓝。“霁”读作 jì，雨字头。 | The clouds part, and there's some blue.

# 王勃《滕王阁序》 | 落霞与孤鹜齐飞，秋水共长天一色。 | The river in fall is one color with the sky | Wang Bo, 675
秋水 f | 秋天的江水最清，跟天一个颜色。 | The river in fall, so clear that it has the color of the sky.

# 刘禹锡《陋室铭》 | 斯是陋室，惟吾德馨。 | It's a humble room, but a good heart fills it | Liu Yuxi, 824
德馨 f | 屋子小，人好，客人就不想走。 | A small room and good company.

# 柳宗元《马退山茅亭记》 | 盖天钟秀于是，不限于遐裔也。 | Heaven gathered its beauty here, however far away | Liu Zongyuan, about 800
钟秀 f | 山水把好看的都留给了这个地方。 | A place that got all the beauty.

# 范仲淹《岳阳楼记》 | 春和景明，波澜不惊，上下天光，一碧万顷。 | Spring is mild, the light is clear, and not a wave stirs | Fan Zhongyan, 1046
景明 | 春天，太阳好，水面平。 | A mild spring day with the sun on the water.
景和 | 天气好，大家脾气也好。 | Good weather and good tempers.
景澜 | 湖上的光，跟着波纹一晃一晃。 | Light on the lake, moving with the waves.

# 范仲淹《岳阳楼记》 | 岸芷汀兰，郁郁青青。 | Herbs on the bank, orchids on the shore, fragrant and green | Fan Zhongyan, 1046
芷汀 f | 水边长着香草的地方。两个字都少见，以后会常说一句：草字头的芷，三点水的汀。 | Sweet herbs on a riverbank. Both characters are rare, and they'll have to be spelled out all her life.
汀兰 f | 沙洲上的兰花，四面都是水。 | Orchids on a sandbank with water all around.

# 范仲淹《岳阳楼记》 | 长烟一空，皓月千里，浮光跃金，静影沉璧。 | The mist is gone, and the white moon shines for a thousand miles | Fan Zhongyan, 1046
皓月 f | 雾散了，满湖都是月亮。 | The mist lifts, and the whole lake is full of moon.

# 欧阳修《醉翁亭记》 | 野芳发而幽香，佳木秀而繁阴。 | Wild flowers open, and fine trees give their shade | Ouyang Xiu, 1046
佳木 | 夏天能乘凉的那棵树。 | The tree everybody sits under in summer.

# 欧阳修《醉翁亭记》 | 望之蔚然而深秀者，琅琊也。 | What you see there, lush and deep, is Mount Langya | Ouyang Xiu, 1046
蔚然 | 远远看去，一片深绿。 | Seen from afar, a deep green.

# 周敦颐《爱莲说》 | 出淤泥而不染，濯清涟而不妖。 | Out of the mud and unstained, washed by clear ripples | Zhou Dunyi, 1063
清涟 f | 清水上的一圈圈波纹。跟“清廉”同音，当了官更好听。 | Ripples on clear water. It sounds like “honest,” which helps in public office.

# 苏轼《赤壁赋》 | 桂棹兮兰桨，击空明兮溯流光。 | Oars of cassia and orchid wood, rowing up the stream of light | Su Shi, 1082
溯光 | 朝着光往上划。 | Rowing up a stream of light.
`;
