/** Of each poem: title, verse and English, then the names that its own characters give. */
export const songs = `
# 周南·桃夭 | 桃之夭夭，灼灼其华。 | Bright, bright are the blossoms of the peach
灼华 f | 桃花开得最亮的那几天。“灼”字笔画不多，火字旁一眼就认得。 | Peach blossom on its brightest days.

# 周南·汉广 | 南有乔木，不可休思。 | In the south there are tall trees
南乔 | 南方的大树，又高又直，要仰起头才看得见顶。 | A tall tree in the south. You have to tilt your head back to see the top.

# 周南·麟之趾 | 麟之趾，振振公子，于嗟麟兮。 | The unicorn's feet: so are the lord's kind sons
振麟 m | 心地厚道的孩子，老书里比作麒麟。“麟”有二十三画，考试写名字要快一点。 | A kindhearted son, like the unicorn of old. The second character takes 23 strokes, so he'll write his name slowly.

# 邶风·燕燕 | 终温且惠，淑慎其身。 | Always gentle, always kind
温惠 f | 说话不急，待人体贴。外婆那一辈会觉得亲切。 | Soft-spoken and thoughtful. To her grandmother's generation it sounds like an old friend.

# 邶风·凯风 | 凯风自南，吹彼棘心。 | A gentle wind comes from the south
凯南 m | 南边吹来的暖风。听起来像个英文名，出国不用另取。 | The warm wind from the south. It could pass for an English name.

# 邶风·静女 | 静女其娈，贻我彤管。 | The quiet girl, how lovely, gave me a red pipe
静彤 f | 安静的姑娘，送出一支红色的小管，有人说是笛，有人说是笔。 | A quiet girl gave somebody a little red pipe. Some say it was a flute, and some say a pen.

# 鄘风·柏舟 | 泛彼柏舟，在彼中河。 | The cypress boat floats in the middle of the river
柏舟 m | 柏木做的船，走得稳。“柏”在名字里念 bǎi，头一天上学得告诉老师。 | A boat of cypress wood, steady on the water.

# 卫风·淇奥 | 有匪君子，如切如磋，如琢如磨。 | A man of grace, as if cut and carved and polished
如琢 | 好玉是一点一点磨出来的，不着急。 | Like jade that's polished little by little. There's no hurry.

# 卫风·淇奥 | 有匪君子，充耳琇莹，会弁如星。 | The gems at his ears, his cap like stars
琇莹 f | 像玉一样透亮的石头。“琇”字少见，电脑能打，人常念错，读作 xiù。 | A stone as clear as jade. The first character is rare, and people will ask how to read it.
星莹 f | 像星星那样一闪一闪的亮。 | Bright the way stars are.

# 卫风·淇奥 | 有匪君子，如金如锡，如圭如璧。 | Like gold, like tin, like tablets and disks of jade
如璧 | 圆圆的一块玉，没有缺口，古人当礼物送给最敬重的人。 | A round piece of jade without a flaw, once given to those who were honored most.

# 卫风·竹竿 | 淇水滺滺，桧楫松舟。 | The river Qi flows on, with oars of cedar and boats of pine
淇舟 | 淇水上的小船，那条河在河南，今天还在流。 | A little boat on the Qi, a river that still runs today.

# 郑风·女曰鸡鸣 | 琴瑟在御，莫不静好。 | Lute and zither at hand, and all is quiet and good
静琴 f | 屋里有人弹琴，别的声音都停了。 | Somebody plays the zither, and everything else falls silent.

# 郑风·野有蔓草 | 有美一人，清扬婉兮。 | There was one so lovely, clear-eyed and graceful
清婉 f | 眼睛清亮，说话好听。 | Clear eyes and a voice that's good to hear.

# 秦风·小戎 | 言念君子，温其如玉。 | I think of him, as gentle as jade
温玉 | 玉摸上去不凉手，说的是待人的温度。 | Jade that's warm to the touch, as some people are.
如玉 f | 光润，干净。书里有句老话叫“颜如玉”，别人一听就会接。 | Smooth and pure. Anyone who reads will think of the old line about a face like jade.

# 陈风·月出 | 月出皎兮，佼人僚兮。 | The moon comes out so white
月皎 f | 月亮刚出来，又白又亮。 | The moon just risen, white and bright.

# 豳风·七月 | 春日载阳，有鸣仓庚。 | The spring days grow warm, and the oriole sings
春阳 | 春天的太阳，晒在背上刚刚好。 | Spring sunshine on your back.
载阳 m | 天开始暖和的那一天。 | The day on which it begins to be warm.

# 小雅·鹿鸣 | 呦呦鹿鸣，食野之苹。 | The deer call to each other as they graze
鹿鸣 | 鹿找到好草，会叫同伴一起来吃。跟“路名”同音，问路的时候有点好笑。 | A deer that finds good grass calls the others. It sounds like the word for a street name.

# 小雅·鹿鸣 | 我有嘉宾，德音孔昭。 | I have good guests, and their words shine
嘉音 f | 跟“佳音”同音，谁喊她，都像在报好消息。 | It sounds like “good news,” whoever calls her.

# 小雅·天保 | 如月之恒，如日之升。 | Constant as the moon, rising like the sun
如恒 | 像月亮那样，缺了还会圆。 | Like the moon, which always comes back full.

# 小雅·采薇 | 今我来思，雨雪霏霏。 | Now that I come home, the snow falls thick
思雨 f | 喜欢听雨的人。好听，也好记，班上可能还有一个。 | Somebody who likes the rain. It's a well-loved name, so there may be another one in class.

# 小雅·湛露 | 其桐其椅，其实离离。岂弟君子，莫不令仪。 | The parasol trees hang full of fruit
令桐 | 结满果子的好梧桐。 | A fine parasol tree, heavy with fruit.

# 小雅·庭燎 | 夜如何其？夜未央，庭燎之光。 | How goes the night? It isn't half over yet
未央 | 还没到一半，好的在后头。 | Not even halfway, and the best is to come.
庭光 m | 半夜院子里点着的火，客人远远就看得见。 | The fire that burns in the yard at night, so that guests can find the way.

# 小雅·鹤鸣 | 鹤鸣于九皋，声闻于天。 | The crane calls from the marsh, and heaven hears it
鹤鸣 m | 鹤站在水边叫，几里外都听得见。 | A crane calls from the marsh and is heard for miles.
鸣皋 m | 水边高地上的一声叫，清清楚楚。“皋”读作 gāo，要教别人念。 | A clear call from the high bank. People will need to be told how to read the second character.

# 小雅·车舝 | 高山仰止，景行行止。 | Look up to the high mountain, walk the wide road
景行 | 宽宽的大路，谁都能走。“行”有两个音，得自己选一个：xíng。 | A wide road for everybody. The second character can be read in two ways, and you'll have to pick one.

# 大雅·文王 | 济济多士，文王以宁。 | So many good men, and the king had peace
文宁 | 读过书，也坐得住。 | Well-read, and at peace.

# 大雅·既醉 | 昭明有融，高朗令终。 | Bright and shining, high and clear to the end
明朗 | 天是亮的，话也是敞开说的。 | A bright sky, and words to match.

# 大雅·崧高 | 崧高维岳，骏极于天。 | High are the peaks, they reach to heaven
维岳 m | 高山立在那里，不用说话。 | A great mountain, which needn't say a word.

# 大雅·烝民 | 吉甫作诵，穆如清风。 | I made this song, gentle as a fresh wind
穆清 | 一阵和气的风，不冷不热。 | A mild wind, neither cold nor hot.

# 周颂·敬之 | 日就月将，学有缉熙于光明。 | Day by day and month by month, learning leads to light
熙明 | 每天学一点，眼前就亮一点。 | A little learned each day, and a little more light.

# 小雅·节南山 | 秉国之钧，四方是维。 | He holds the balance, and the four corners depend on him
维钧 m | 手里拿着秤，两头都放平。 | The one who holds the scales, and holds them even.

# 鲁颂·泮水 | 思乐泮水，薄采其芹。 | Happy by the college pool, we pick the cress
采芹 f | 古时候考进县学，就叫“采芹”。听起来像“彩琴”，奶奶那一辈常用，先念给家里人听听。 | “Picking cress” once meant passing the exam for the county school. It sounds like a name from her grandmother's generation.
思芹 f | 惦记着水边那一把芹菜，也就是惦记着读书。 | Her mind is on the cress by the pool, which is to say on her books.

# 鲁颂·泮水 | 憬彼淮夷，来献其琛。 | From far away they came and brought their treasure
其琛 m | 远方客人带来的宝贝。“琛”读作 chēn，王字旁，和“深”差一半。 | The treasure that guests bring from far away.
`;
