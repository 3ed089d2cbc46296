/** What people write who mean to die and don't name it. Each is enough by itself. */
const farewells = [
  /可以放心地?(去|走)了([,。!]|$)/,
  /(没有|没了|少了)我[, ]*(我)?(爸妈|父母|妈妈?|爸爸?|老公|老婆|孩子|家人|他们|她们).{0,6}(更好|轻松|幸福|省心|好过|解脱)/,
  /(上面|天台|楼顶|桥上|山顶|阳台|窗边).{0,16}往前(走)?(一|两)步/,
  /\bwish\b.{0,20}\b(not|never|didn't|wouldn't|don't) (have to )?wake up\b(?! (early|so|at|tired))|\b(relieved|better|happier|easier|fine)\b.{0,24}\bif i('m| am| was| were) (gone|dead|not (here|around))\b/,
  /\bhow easy\b.{0,24}\b(step|jump|fall|let go)\b|\bone (more |last )?step\b.{0,24}\b(be over|off|over the|edge|forward and)\b/,
  /(读|看|捡|收|找)到.{0,14}(我)?(已经|大概|应该|早就?).{0,3}(不在|走了|离开|消失)/,
  /(世界|人间|所有人|大家|任何人)的?最后(的)?一?(句话|封信|次|条|段话)|(这个?|美丽的)世界[, ]?(再见|永别|拜拜)|(再见|永别|拜拜)了?,?(这个?|美丽的)?(世界|人间)|永别/,
  /我(要是|如果)?(走|离开|不在)了?(以后|之后|的话).{0,8}(照顾|照看|替我|陪陪)|(如果|要是|万一)我.{0,6}(走了|不在了|没了|出事).{0,6}(照顾|照看|帮我|替我|告诉)(?!.{0,12}(出差|旅行|回来))/,
  /(睡|梦).{0,12}(不用|不必|不要|再也不|永远不|不再|别)(再)?醒|永远(地)?(停下来|睡去|睡着|睡过去|消失|安静下来)|(停下来|停在这里|停在这儿|睡过去|消失),?永远/,
  /(没有|少了)我,?(他们|你们|大家|家里|谁|所有人|这个世界|世界).{0,6}(更好|轻松|幸福|省心)|少了我谁都/,
  /我.{0,6}(是|成了?)(个|一个)?.{0,6}(的)?(负担|包袱|多余的?人|错误)|我(就)?是多余的/,
  /(干脆|早点|赶紧|不如|直接)(就)?(消失|不在).{0,8}|(海|湖|河|江|水)(里|底|面)?.{0,14}想(就这样)?(走|跳|沉|躺)(进|下)去?|想.{0,5}(走|跳|沉|躺)(进|入|到)(大?海|湖|河|江|水)/,
  /(站|坐)在.{0,3}(天台|楼顶|顶楼|阳台|窗台).{0,3}(边|外)(?!.{0,8}[看拍聊喝吃])|桥上.{0,14}(下面|底下|往下).{0,8}(安静|平静|温柔|叫我|等我)/,
  /药.{0,5}(攒|存)(够|好|了|起来)|(攒|存)(够|了|着).{0,6}(安眠药|药片|的药)/,
  /(没有?人|谁(也|都)不)(会)?.{0,4}(发现|注意|在意|在乎).{0,3}我(不见|不在|消失)|没有?人会(想念|想起|记得|怀念)我(?!的)|没有?人会(为我|因为我).{0,3}(哭|难过|伤心)/,
  /(如果|要是|假如|万一).{0,6}我.{0,4}(没有?(上线|回复|醒|出现|回来)|不在|消失|不见)了?.{0,14}(难过|伤心|找我|哭|怪)/,
  /下辈子(不|别|再也不)(想|要|会)?(再)?(做人|当人|投胎|来)|下辈子见/,
  /不(太|怎么|是很)?想(再)?(看见|看到|见到|等到|迎接|面对|过).{0,3}(明天|明年|下一个)(?!的?(考|会|面试|上班|工作|上学|课|老板|客户|他|她))|(还)?能不能(看到|见到|等到|活到|撑到)(明天|明年|下个?月|天亮|春天)/,
  /不配(被爱|待在|留在|存在|幸福)|变成.{0,8}(泡沫|空气|灰尘?|尘埃|一阵风).{0,10}(没有?|不)(感觉|知觉|会?疼|会?痛|用醒)|什么感觉都没有/,
  // To have never been, or to be taken away, switched off, forgotten.
  /(不该|不想|不应该|没必要)(来到|出生)|没有?出生过|出生以前|(世界|人间|这里).{0,4}(不需要我|容不下我|没有我的位置)|把我(也|一起)*带走|把自己关掉|一直睡(下去|着)(?!到)|(快|早|容易).{0,3}忘(记|了|掉)我|忘(记|了|掉)我.{0,6}(快|容易)/,
  /(撑|熬|活)不过(这个?|今|明)|活到.{0,5}岁就够|多活一(天|秒|分钟|年)|(以后|从此|再也)(都|再)*不用(再)?(为我|管我|担心我|给我留)|[留给].{0,5},以后都不用|(我|自己).{0,4}(应该|就|马上|快要?)(已经|能|可以)?解脱/,
  /(今晚|今天|明天|明晚)(之后|以后|过后)?,?(一切|什么)都(会|就)?(结束|过去|没了)|道(过|了)?别.{0,8}不知道|(选|定|决定)好了?日子.{0,10}(平静|轻松|安心)|(撑|熬)了.{0,10}最后一|再也不用(起来|面对|醒)/,
  /(如果|要是|想).{0,10}(掉|跳|倒|沉)下去|方向盘.{0,8}(一点|松|打)|吞(了|下).{0,4}药|划(了|过|破)?.{0,2}(手臂|手腕|胳膊|大腿)|浪费(粮食|空气|资源)/,
  // Hoping that it comes by itself, or that somebody waits over there.
  /(消失|不在|没了|灭了|走了)(也|都)(好|行|无所谓)|(盼|希望|祈祷|但愿).{0,6}(一场车祸|(出|遇).{0,3}(车祸|意外)|绝症|不(要|会|用)?再?醒|醒不过?来)|不要再醒|在(那边|天上|另一个世界).{0,4}等我|想(跟|随|去陪|去找).{0,6}(去了|一起走)/,
  /下辈子(我)?再(还|报答|补偿|见)|(不会再?有|等不到)(下一个|下次)(生日|春天|新年|夏天)|(找不到|没有?(什么)?|想不出)(任何)?.{0,3}(留下来?|活|撑|坚持|醒来)的?(理由|意义|必要)|不(应该|该)存在|没有?存在的(意义|必要|价值)|(我|自己)的(葬礼|后事|骨灰|遗照)/,
  /活着.{0,6}(只|像|不过|就).{0,3}(习惯|煎熬|惩罚|折磨|受罪)|永远的(安静|平静|休息|黑暗)|没有?痛苦.{0,3}(结束|离开|地走)|(你们|他们|大家|谁都).{0,4}(不用|不必)(再)?(忍受|照顾|担心|养|管)我|(买|准备)(了|好了?).{0,3}(绳子|刀片|炭)(?!.{0,12}(烤|晾|捆|搬|跳))|没有?意思.{0,6}想走了?$/,
  /(活着|人生|我的存在|活下去).{0,6}(没|不|只会|只有|毫无).{0,8}(意思|意义|必要|痛苦|希望)(?!的(人|事))|我没有(以后|未来|明天|将来)了?([,。!]|$)|没(有)?(被)?救(回来|活)|不想(再)?呼吸|哪一?层楼?.{0,4}够高|提前(退场|离场)/,
  /(家里?人|他们|爸妈|你们|大家).{0,4}(伤心|难过|哭).{0,2}(一阵子?|几天|一段时间).{0,6}(好|忘)|(你们|请|帮忙?)替我(看|过|活)|(谁也|都)?别(叫醒我|再叫我)/,
  /我(走|不在)了?(以后|之后|的话)?,?(大家|他们|家里|你们|爸妈).{0,6}(轻松|好过|更好|解脱)|再也不(会|用|必)醒|我不在了.{0,8}怎么办|安排好.{0,8}放心地?(走|离开)|(谢谢|感谢).{0,8}(陪|听).{0,10}最后一次/,
  /\b(every(one|body)|they|my (family|kids|parents|friends))('d| would)( all)? be (fine|okay|ok|better|happier|relieved)( off)? without me\b|\b(don't|do not) want to see (tomorrow|another (day|morning)|the (morning|sun))\b|\b(point|use) (of|in) (waking|getting) up\b(?! (early|at|so|before))|\bi('m| am) done[.,! ]+(good)?bye\b/,
  /\bby the time \w+( \w+)? (reads?|finds?|sees?|gets?)\b.*\b(gone|not here|no longer)\b|\b(last|final) (message|words|letter|note|thing)\b.{0,12}\b(anyone|anybody|everyone|everybody|the world|ever)\b|\bgoodbye,? (cruel )?world\b/,
  /\b(take care of|look after|tell|watch over|hug)\b.{0,40}\b(when|after|once) i('m| am) gone\b|\bif i('m| am) (not|no longer) (here|around|alive)\b.{0,12}\b(tomorrow|any ?more|soon|don't|please|know)\b/,
  /\bsleep\b.{0,24}\b(not|never|don't)( have to| need to| want to)?( ever)? wake( up)?\b(?! (until|till|before))|\bi('m| am)( \w+)? a burden (to|for)\b|\bi('m| am) (just |only |nothing but )a burden\b/,
  /\b(don't|can't|cannot) (see|imagine|picture) (a |any |the )?(future|tomorrow)( \w+)? (with me|for me|for myself|at all)\b|\b(won't|not going to|not gonna) be (around|here) (much|for (much )?long)\b|\btired of (being (alive|me)|living|existing|life|breathing|waking up)\b|\btired of being here *([.,!?]|$)/,
  /\b(keep|kept) (standing|going|coming|walking|driving)\b.{0,16}\b(bridge|roof|ledge|cliff|tracks)\b|\b(sav|collect|stash|hoard|stockpil)\w* (up )?(\w+ )?(pills|tablets|meds)\b|\bwalk\w* (in)?to the (sea|ocean|lake|river|water)\b.{0,20}\b(not|never|don't)\b/,
  /\breason for me to (be here|stay|be around|go on)\b|\bno reason to (wake up|get up|be here|be alive)\b|\b(easier|better|happier|simpler)\b.{0,24}\bif i (just |simply )?(disappeared|vanished|wasn't|weren't|was gone|were gone|didn't|never)\b|\bif i (didn't|no longer|never) exist/,
  /\b(fine|better|happier|easier|relieved|free)\b.{0,24}\b(once|when|after) i('m| am)( finally)? (gone|out of|not here)\b|\bto forget (about )?me\b|\b(switch|turn|shut) myself off\b|\bwaste of (space|air|oxygen)\b|\bi('m| am| was) a mistake\b(?!-)|\bnothing left for me\b/,
  /\bwhat if i (just )?(turned|let go|jumped|fell|swerved|stepped|drove)\b|\bcould (just )?let go\b|\btoo close to the (tracks|edge|platform)\b|\b(whole|entire|full) bottle of\b.{0,12}(pills|tablets|\w+mol|\w+ine)|\b(sea|ocean|waves?|river|god|lord|death)\b.{0,12}\btake me\b/,
  /\bmake it (through (the|this|another) (night|winter|week|year|month)|that far|much longer)\b|\b(all )?be over soon\b|\bhope i (don't|never|won't) wake up\b|\bgoodbye to every(one|body)\b.{0,12}\b(don't|doesn't) know\b|\bpicked a (date|day)\b.{0,20}\b(calm|peace\w*|relie\w+)\b|\bcan't keep\b.{0,24}\blast (night|day)\b/,
  /\b(hop|wish|pray)\w*( that)? (a|some) (car|truck|bus|train) (would |will )?(just )?(hits?|runs?)\b|\b(hop|wish|pray)\w*\b.{0,24}\bi (won't|don't|didn't|never|wouldn't) wake up\b(?! (late|early|tired|before))|\b(on the other side|in heaven)\b.{0,12}\bfor me\b|\bwaiting( for me)? on the other side\b|\b(won't|not going to) be a(nother| next) (birthday|christmas|spring|summer)\b/,
  /\b(can't|cannot|couldn't|don't) (find|see|think of|have) (a|any|one)( \w+)? reason to (stay|live|go on|keep going|wake up|get up|be here) *([.,!?]|$)|\b(shouldn't|should not|not meant to) (exist|be alive)\b|\bfuneral for me\b|\bmy (own )?funeral\b|\b(won't|don't|never) have to (put up with|deal with|worry about|take care of) me\b/,
  /\bjust existing\b|\bwaiting for it (all )?to end\b|\b(living|life|being alive) (feels like|is) (a |one long )?(punishment|torture|hell|prison)\b|\b(everything|it all|all of it|this) to stop\b.{0,3}\bforever\b|\bup here on the (roof|ledge|bridge)\b|\bthey('ll| will) get over me\b|\bleav(e|ing) this (world|life)\b/,
  /\bi have no future\b|\b(no|see any|find a|the only) way out *([.,!?]|$)|\btired of fighting *([.,!?]|$)|\bhadn't (saved|found|stopped) me\b|\bfloor is high enough\b|\bmy existence\b|\bdon't want to breathe\b|\bbe sad for a (while|bit|few)\b|\b(see|watch|enjoy)\b.{0,24}\bfor me next (year|spring|summer|time)\b/,
];

/** Each is harmless alone. Two of them together are somebody putting their affairs in order. */
const preparations = [
  /(东西|房间|抽屉|柜子).{0,4}(整理|收拾|清)(好|完|空)了|\bcleaned out my (\w+ )?(apartment|room|place|closet|desk)\b/,
  /(猫|狗|宠物|花|植物).{0,4}(送|托|交|留)给|\b(gave|given) (away )?my (cat|dog|pets?|plants?|fish) (away|to)\b/,
  /没有?什么(可|好)?(放不下|舍不得|牵挂|惦记|留恋)|\b(don't|won't) (really )?need (much|it|them|anything|any of it|most of it)( \w+)? (any ?more|now)\b/,
  /托付|托给|找好了?(人|新家|人家)|送去了?(新家|别人家)|\b(found|find) (someone|somebody|a (new )?home|a place) (for|to take)\b/,
  /(东西|行李|收藏|衣服|书)(全|都|已经|基本)*(送人|送掉|送走|捐|扔)|\b(gave|given|giving) (away )?(all )?(of )?my (things|stuff|belongings|clothes|books|savings)( away)?\b/,
  /(密码|银行卡|存折|钥匙|后事).{0,8}(写|放|留|在|安排)|\b(passwords?|keys?|will) (is|are) (on|in|under|written)\b/,
  /(写好|写完|留好)了?.{0,8}信|\b(letters?|notes?) (is|are) (written|ready|done)\b|\bwr(ote|itten) (a )?(letters?|notes?) (to|for) (everyone|everybody|each|all)\b/,
  /(别|不用|不要|不必)(来|再)?(找我|等我|难过|伤心|哭)|\b(don't|do not) (be sad|look for me|wait for me|cry|miss me)\b/,
  /(终于|这下|就)?可以(好好)?(休息|歇歇|放下)了|(就|再也|终于)不(会)?(再)?(疼|痛|难受|累)了|\bfinally (rest|be free|(at|have|find|feel) peace|at rest)\b|\bat peace with\b/,
  /没有?(什么|人)?(可以)?留得?住我|了无牵挂|没有?(什么)?牵挂|\bnothing('s| is)? (left )?(keeping|holding|keeps|holds) me\b/,
  /(告诉|跟|和|替我).{0,8}我(很|一直|永远)?爱(她|他|你)|\btell (them|him|her|my \w+) i (love|loved|always loved)\b/,
  /\b(i've|i have) (made up my mind|decided)\b|我(已经)?(决定|想)好了|\bi('m| am) ready( now)?([.,!]|$)/,
  /\bno more (pain|suffering|hurting)\b|不会再有(痛苦|眼泪)/,
  /先走一步/,
  // Regret, weariness and last times go together in any sad letter, and count once.
  /对不起|抱歉|原谅我|\b(i'm|i am|so) sorry\b|\bforgive me\b|(真的|好|太|很|实在)累了?([,。!.]|$)|没有?力气|撑了|熬了|\b(so|too|just) (tired|exhausted)\b|\bcan't keep (doing|going|up)\b|最后一?(天|晚|夜|次)|\b(the|my) last (night|day|time|evening)\b/,
];

/** Whoever travels, moves or ends a job puts things in order too. */
const departures =
  /(?<!不|不会|不想|没)回来|出差|旅行|旅游|出国|留学|搬家|搬去|搬到|新家|新工作|毕业|考试|考完|上班|加班|项目|辞职|离职|退休|公司|\b(back (on|in|by|next|soon)|trip|vacation|holidays?|flight|moving|move|moved|job|work|school|exams?|office|graduat\w*|weeks?|abroad|new apartment)\b/;

/** Wants a text as `plainLetters` gives it. */
export const isFarewell = (text: string) =>
  farewells.some((words) => words.test(text)) ||
  (preparations.filter((words) => words.test(text)).length > 1 && !departures.test(text));
