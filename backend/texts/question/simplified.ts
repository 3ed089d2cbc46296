// Every traditional letter of the words that questions are searched for, and how it is written there. It holds
// no others, so that nothing else about a question changes.
const traditional =
  "與醜專業東兩個為爲麼義習書買虧親褻從們價會傷體債兒黨關興內農決減幾劃創別動勁勢醫單賣壓厭廝發臺喫後嚇員園國場堅" +
  "處備復夠頭媽學寶寵對尋導盡崗嶽幹牀應廢開強錄懷態總戀願戲戰戶擾報擇擠換搖撐斷時晉曬曖術機殺條來樹橋夢檢樓歡殘毆" +
  "畢氣沒漲遊滾煩燒燙熱愛爺猶豬貓瑪環電癡著離筆籤糾約線經結絕繼績緒續編緣纏職脅腦腳脫臉膩藥慮見記論證試話該說説讀" +
  "課財敗賤貸資賦贅賽蹤車軌轉軟輕辭遷過運還這進遠選遺裡裏錢鎖鐧長門間閨陽陣際難項領餓騙騷魚雞妳乾複髮祂牠係" +
  "鄰誰變簡歷夥撿麗顧靜負擔餘錯誤點趕緊樣頂邊溫攢現萬輩當塵風覺帶歲鐘給馬盤費糧滅無謂禱禍隨補償禮慣懲罰養準繩將層請幫碼銀鑰寫終於牽掛訴淚諒實鬆";
const simplified =
  "与丑专业东两个为为么义习书买亏亲亵从们价会伤体债儿党关兴内农决减几划创别动劲势医单卖压厌厮发台吃后吓员园国场坚" +
  "处备复够头妈学宝宠对寻导尽岗岳干床应废开强录怀态总恋愿戏战户扰报择挤换摇撑断时晋晒暧术机杀条来树桥梦检楼欢残殴" +
  "毕气没涨游滚烦烧烫热爱爷犹猪猫玛环电痴着离笔签纠约线经结绝继绩绪续编缘缠职胁脑脚脱脸腻药虑见记论证试话该说说读" +
  "课财败贱贷资赋赘赛踪车轨转软轻辞迁过运还这进远选遗里里钱锁锏长门间闺阳阵际难项领饿骗骚鱼鸡你干复发他它系" +
  "邻谁变简历伙捡丽顾静负担余错误点赶紧样顶边温攒现万辈当尘风觉带岁钟给马盘费粮灭无谓祷祸随补偿礼惯惩罚养准绳将层请帮码银钥写终于牵挂诉泪谅实松";

const letters = new Map(Array.from(traditional, (letter, at) => [letter, simplified[at] ?? letter]));

export const toSimplified = (text: string) =>
  text.replace(/\p{Script=Han}/gu, (letter) => letters.get(letter) ?? letter);
