/**
 * Feeds classicNames with blocks of verse, each a head line followed by the names taken from it. A
 * head has room for one quotation, so a poem quoted twice needs two blocks, as 王维《山居秋暝》 has for 新雨
 * and 清泉. Under 杜甫《春夜喜雨》 three rows give 知雨 (female), 时雨 (anybody) and 知春 (female), all pointing
 * to the same quotation. The title is shown as written once "# " is gone, so 其一 after 《古风》 is
 * kept. A second empty line in a row would push the head down into the names, and an empty line
 * inside a block would turn a name into a head.
 */
export const tang = `
# 张若虚《春江花月夜》 | 春江潮水连海平，海上明月共潮生。 | The bright moon rises from the sea together with the tide | Zhang Ruoxu
潮生 m | 涨潮的时候，月亮也升起来了。 | The tide comes in, and the moon with it.
海平 m | 江水涨到跟海一样高，风平浪静。 | The river is as high as the sea, and all is calm.

# 王湾《次北固山下》 | 潮平两岸阔，风正一帆悬。 | The tide is full, the banks are wide, and one sail hangs in a fair wind | Wang Wan
一帆 | 人家会接一句“风顺”。笔画少，一年级就会写。 | Everybody will think of “fair winds.” Easy to write in first grade.

# 孟浩然《夏日南亭怀辛大》 | 荷风送香气，竹露滴清响。 | Wind from the lotus brings its scent | Meng Haoran
清荷 f | 早上的荷花，叶子上滚着水珠。 | Lotus in the morning, with water rolling on its leaves.

# 王维《山居秋暝》 | 空山新雨后，天气晚来秋。 | After fresh rain on the empty hills, the evening feels like fall | Wang Wei
新雨 f | 刚下过的雨，山里都是好闻的味道。跟“心语”同音。 | Fresh rain, and the hills smell good. It sounds like “words from the heart.”

# 王维《山居秋暝》 | 明月松间照，清泉石上流。 | The moon shines through the pines, and clear water runs over stones | Wang Wei
清泉 | 山里的水，可以直接捧起来喝。 | Mountain water you can drink from your hands.

# 王维《竹里馆》 | 深林人不知，明月来相照。 | Nobody knows me here in the woods, but the moon comes to keep me company | Wang Wei
知月 f | 一个人的时候，也有月亮做伴。 | Never quite alone, as long as there's a moon.

# 王维《终南别业》 | 行到水穷处，坐看云起时。 | I walk to where the water ends, and sit and watch the clouds rise | Wang Wei
云起 | 路走到头了，就坐下来看云。 | When the path ends, sit down and watch the clouds.

# 王维《酬张少府》 | 松风吹解带，山月照弹琴。 | The mountain moon shines on my zither | Wang Wei
山月 | 山顶上的月亮，比城里的大。 | The moon above the hills, bigger than in town.

# 崔颢《黄鹤楼》 | 晴川历历汉阳树，芳草萋萋鹦鹉洲。 | Bright river, each tree clear on the far shore, sweet grass on Parrot Island | Cui Hao
晴川 | 晴天的大江，对岸的树一棵一棵数得清。 | A river on a clear day, when you can count the trees on the other side.
芳洲 f | 江心长满香草的小岛。跟“方舟”同音。 | An island of sweet grass in the river. It sounds like “ark.”

# 李白《行路难》 | 长风破浪会有时，直挂云帆济沧海。 | The day will come when I set my sail like a cloud and cross the sea | Li Bai
云帆 | 高高的船帆，远看像一朵云。 | A sail so high that it looks like a cloud.

# 李白《宣州谢朓楼饯别校书叔云》 | 俱怀逸兴壮思飞。 | We're both in high spirits, and our thoughts take wing | Li Bai
思逸 | 想到哪儿，心就飞到哪儿。 | Thoughts that take wing.

# 李白《江上吟》 | 兴酣落笔摇五岳，诗成笑傲凌沧洲。 | My brush shakes the five great mountains | Li Bai
凌岳 m | 站到山顶上去，再往远处看。 | To climb above the mountains and look farther.

# 李白《古风》其一 | 文质相炳焕，众星罗秋旻。 | Like stars spread over the autumn sky | Li Bai
星旻 | 秋天的夜空，星星最多。“旻”读作 mín，上面一个日，下面一个文。 | The night sky in fall, when there are most stars. People will ask how to read the second character.
文焕 m | 文章写得有光彩。 | Writing that shines.

# 李白《听蜀僧濬弹琴》 | 为我一挥手，如听万壑松。 | He moves his hand, and I hear pines in ten thousand valleys | Li Bai
听松 | 风吹过松林，坐下来听。 | To sit and hear the wind in the pines.

# 杜甫《望岳》 | 岱宗夫如何？齐鲁青未了。 | What is Mount Tai like? Green that goes on and on | Du Fu
宗岱 m | 泰山，五岳里排在最前面的一座。“岱”读作 dài。 | Mount Tai, the first of the five great mountains.

# 杜甫《旅夜书怀》 | 星垂平野阔，月涌大江流。 | The stars hang low over the wide plain | Du Fu
星野 | 平地上没有遮挡，星星一直垂到地边。 | A plain so wide that the stars come down to its edge.

# 杜甫《春夜喜雨》 | 好雨知时节，当春乃发生。 | The good rain knows its time and comes in spring | Du Fu
知雨 f | 知道什么时候该来的一场雨。 | A rain that knows when to come.
时雨 | 来得正是时候。 | Rain at just the right time.
知春 f | 春天一到，她头一个知道。 | The first to know that it's spring.

# 钱起《省试湘灵鼓瑟》 | 曲终人不见，江上数峰青。 | The song is over, the player gone, and the peaks are green above the river | Qian Qi
青峰 m | 江对岸的绿山头。跟“清风”同音，听着凉快。 | Green peaks across the river. It sounds like “cool breeze.”
江峰 m | 江边上的一座山。 | A mountain beside the river.

# 白居易《忆江南》 | 日出江花红胜火，春来江水绿如蓝。 | In spring the river turns as green as indigo | Bai Juyi
如蓝 f | 春天的江水，蓝里带绿。 | The river in spring, between blue and green.

# 刘禹锡《秋词》 | 自古逢秋悲寂寥，我言秋日胜春朝。 | They always sighed in fall. I say it's better than spring | Liu Yuxi
言秋 | 别人说秋天冷清，诗人偏说比春天还好。 | Others find fall sad. The poet said that it's better than spring.

# 刘禹锡《秋词》 | 晴空一鹤排云上，便引诗情到碧霄。 | A crane rises through the clouds and takes my song to the blue sky | Liu Yuxi
诗晴 f | 天一晴，就想写点什么。跟“诗情”同音。 | A clear sky that makes you want to write. It sounds like “poetry.”
碧霄 f | 很高很高的蓝天。 | The blue sky, very high up.

# 杜牧《山行》 | 停车坐爱枫林晚，霜叶红于二月花。 | I stop my cart for the maples at dusk, redder than the flowers of spring | Du Mu
叶枫 | 秋天的枫叶，比二月的花还红。跟“夜风”同音，喜欢的人会很喜欢。 | Maple leaves in fall. It sounds exactly like “night wind.”
枫林 | 一整片红叶，赶路的人都停下来看。 | A whole wood of maples, for which travelers stop.

# 李商隐《晚晴》 | 天意怜幽草，人间重晚晴。 | People love it when the evening clears | Li Shangyin
晚晴 f | 下了一天雨，傍晚出了太阳。 | Rain all day, and then the sun at evening.

# 李商隐《无题》 | 身无彩凤双飞翼，心有灵犀一点通。 | We have no wings, but our hearts understand each other | Li Shangyin
灵犀 f | 不用说话，对方就懂了。笔画不多，人人会写。 | To be understood without a word.

# 虞世南《蝉》 | 居高声自远，非是藉秋风。 | From high up, the voice carries by itself | Yu Shinan
声远 m | 站得高，不用喊，也传得远。 | Stand high enough, and you needn't shout.
`;
