/**
 * Supplies names taken from the Analects, as text with two kinds of row. A row with # gives the
 * chapter, the quotation and its English, and holds for the names below it until the next #. A
 * name row gives two characters, m or f if the name is only for boys or girls, and its sense in
 * both languages. Both characters have to occur in the quotation, though not side by side or in
 * order: 思贤 is drawn from 见贤思齐.
 */
export const analects = `
# 学而 | 夫子温、良、恭、俭、让以得之。 | He is gentle, kind, polite, modest and yielding
温良 m | 和气，心好，孔子的学生就是这样说老师的。 | Gentle and kind, which is how his students spoke of Confucius.

# 为政 | 为政以德，譬如北辰，居其所而众星共之。 | Like the North Star, which stays in its place while the others turn to it
北辰 m | 就是北极星，大家找方向的时候都看它。 | The North Star, which everybody looks for when they're lost.
辰星 | 天快亮的时候还留着的那一颗。跟“晨星”同音。 | The one star that's left at daybreak.

# 为政 | 温故而知新，可以为师矣。 | Go over the old and find the new in it
知新 | 旧的再看一遍，看出新的来。跟“知心”同音，朋友会多。 | To look at old things again and find something new. It sounds like “close friend.”

# 里仁 | 见贤思齐焉，见不贤而内自省也。 | When you see somebody good, think of becoming their equal
思齐 | 看见比自己好的，想赶上，不眼红。 | To see somebody better and want to catch up, without envy.
思贤 m | 心里有一个想学的人。 | To have somebody in mind whom you'd like to learn from.

# 雍也 | 文质彬彬，然后君子。 | Where learning and nature balance, there is a gentleman
文彬 m | 有学问，也不酸。叔叔伯伯里有好几位叫这个，稳当。 | Learned, and still himself. There are several uncles of that name, and you can rely on them.

# 述而 | 志于道，据于德，依于仁，游于艺。 | Aim for the way, lean on kindness, play in the arts
依仁 f | 靠着善良走路。跟诗里的“伊人”同音。 | To lean on kindness. It sounds like “that lovely person” in an old poem.

# 泰伯 | 士不可以不弘毅，任重而道远。 | A scholar has to be broad and steady: the load is heavy and the road is long
弘毅 m | 心胸宽，又坚持得住。 | A wide heart, and one that doesn't give up.

# 卫灵公 | 言忠信，行笃敬。 | Keep your words true and your deeds earnest
言信 m | 说过的话算数。 | Somebody whose word counts.

# 子张 | 博学而笃志，切问而近思，仁在其中矣。 | Learn widely, hold to your aim, ask, and think of what is near
笃志 m | 认准了一件事，不东张西望。 | To know what you want and not look left and right.
`;
