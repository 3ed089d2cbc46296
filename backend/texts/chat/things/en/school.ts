/** School and studying: subjects, tests, supplies, and everything between two bells. */
export const school = `
school | Schools all smell a little the same, people say. | The best news at school travels at lunch. | What's the loudest room in a school? My guess is the gym.
homework | Homework expands until bedtime. | Which subject? | Dogs get blamed for it. They don't even like paper.
math homework | Problem twelve is where it gets quiet. | Which kind, with letters or without?
math | Math is the same in every country. Handy. | Math looks calm once it's finished. | Numbers or shapes? Most people prefer one of them.
math test, algebra test, geometry test | The eraser works as hard as the pencil. | Seventeen point three apples? Something went wrong there.
math problem, word problem | Who buys sixty watermelons? Only people in math problems. | Two trains leave, and nobody asks why.
algebra | Algebra is a hunt for x, and x never stays found. | One day the letters moved in with the numbers.
geometry | Geometry is math with pictures. | Which shape's the friendliest? The circle, I'd say.
calculus, calc class | Calculus is about change, and causes plenty of it. | Two people invented it at once, and argued for years.
statistics, stats class | The average family has a fraction of a dog. | Statistics class is where coins get flipped for credit.
trigonometry, trig | Sine, cosine, tangent: it sounds like a law firm. | All that, out of one triangle.
fractions, decimals | Pizza has taught more fractions than any book. | Who'd guess that a fifth is less than a fourth?
times table, multiplication, multiplication table | Seven times eight is the one that everybody trips over. | Is there anybody who likes the sevens?
long division | It's long, and it says so right in the name. | The remainder just stands there at the end.
counting to a hundred, count to a hundred, counted to a hundred, count to 100, counted to 100 | Eighty-nine, ninety: that's the tricky corner. | The seventies take the longest.
science, science class | Science begins with “Huh, that's odd.” | Which kind: stars, frogs or explosions?
science fair, science project | There's at least one volcano. There has to be. | Does it grow, glow or explode?
baking soda volcano, vinegar volcano | It never gets old, not even the tenth time. | It foams faster than anyone can step back.
chemistry | Two things meet, and something happens. That's chemistry. | When it works, hardly anybody can say why.
chemistry class, chem class, chemistry test, chem test, chem lab, chemistry homework | It's cooking without tasting. | One element is named after California.
periodic table | Tungsten is a W. It makes sense in German. | One whole column in there won't talk to anybody.
organic chemistry, organic chem, orgo, ochem | All those hexagons. It's like reading a beehive. | Carbon holds hands with everybody.
biology, bio class, bio test | Everybody remembers the powerhouse of the cell. | Biology is the subject that takes itself along to class.
anatomy | Two hundred and six bones, and all of them have names. | The funny bone isn't a bone. It's a nerve.
physics | Physics is why toast falls, and how fast. | Everything in a physics problem happens without friction.
history class, history test, history homework, us history, world history | A lot of history was somebody's ordinary Tuesday. | Which century is it?
social studies, civics | Everybody gets a state, and someone gets Delaware. | It has the best maps.
geography, state capitals | It's never the city that people think of first. | Which country has the best shape? It's Italy, isn't it?
a map, the map, world map, a globe, the globe | Greenland looks far too big on most maps. | Spin a globe, and a finger lands in the ocean.
english class, english homework, english essay | The curtains were blue. Or were they? | Which book is it this time?
spelling, spelling test, spelling words | “Necessary”: one collar, two sleeves. | Who put the b in “debt”?
spelling bee | “Can I have that in a sentence?” That buys time. | A whole room holds its breath over one letter.
vocabulary, vocab, vocab test | Which word's the oddest one? | Some words just feel good to say. “Bumblebee.”
grammar, punctuation, comma | A comma is a small breath. | “Let's eat, Grandma” needs that comma badly.
dictionary, dictionaries | It's impossible to look up only one word. | Who reads the whole letter Q for fun? I would.
cursive, handwriting, penmanship | The capital Q in cursive looks like a 2. | Good handwriting gets worse toward the end of the page. | I've never held a pen. It looks like tiny dancing.
alphabet, abcs | L, M, N, O, P is one letter, if it's sung fast enough. | Who decided on that order?
reading log | Twenty minutes, sign here. | The signature is sometimes the hardest part.
book report | Some book reports have been written from the back cover. | “I liked it because it was good.” A classic. | Which book?
essay | What's the topic? | Every essay has one sentence that sounds like somebody else. | Five hundred words, and the first one's the slowest.
term paper, research paper, lab report | The last page takes as long as all the others. | How many pages? That's what people ask first.
thesis, dissertation | It's a small book with very patient readers. | What's the title? The long version.
thesis defense, dissertation defense | Nobody in the room knows that topic better. | There's often cake afterward.
bibliography, works cited, citations, mla format, apa format | Where does the comma go? It depends on the year. | It's a guest list for books.
group project, group work | One makes the slides, one picks the font. | The group chat has a name before the project does. | Who's doing all the work? There's one in every group.
class presentation, oral presentation, school presentation | Three minutes are long up front and short at a desk. | The index cards get a little bent.
poster board, tri-fold, trifold | The letters get smaller toward the right edge. | It has never fit into a car the easy way.
diorama | Half a forest fits into a shoebox. | Who lives in it?
pop quiz, quiz, quizzes | A quiz is a test in sneakers. | The short ones are the sneaky ones.
multiple choice | Four Cs in a row, and doubt begins. | “All of the above” has a suspicious look.
true or false | Fifty-fifty has never felt so serious. | Watch out for the word “always.” It's a trap.
final exam, my finals, finals week, exam week, midterm | The library's full, and the vending machine's empty. | It's the quietest week with the most coffee. | Everyone's notes are suddenly very popular.
an exam, my exam, the exam, exams, big exam | No clock is louder than the one in that room. | In what?
science test, english test, test tomorrow, big test, test on | The hard question waits on the back. | Which chapter's the sneaky one?
a project, my project, the project, school project | It looked smaller at the start. They all do. | Every project has a corner that nobody wants to do.
kahoot | It's a quiz with a heartbeat. | That music makes even easy questions hard.
scantron, answer sheet, number 2 pencil, no 2 pencil | Little bubbles, filled in with great care. | Has anybody ever seen a number 1 pencil?
sats, the sat, psat, sat prep, sat score | It's three letters, and it takes all morning. | Saturday morning is an odd time for geometry.
lsat, mcat, gre, gmat | Four hours, and one small locker for everything else. | The practice books could hold a door open.
bar exam, bar prep | It has nothing to do with bars, and everyone has to explain that. | It takes two days and several pens.
nclex, nursing boards | It stops when it has seen enough. Strange feeling. | “Select all that apply” has a reputation.
study guide, flashcard, index card | Making them is half the learning. | The stack of “knows it already” grows slowly, then fast.
studying, study for, studied | Desks get very tidy before the studying starts. | Studying is easier with a snack and harder with a phone. | What's the subject?
study group, study hall | It starts with chapter four and ends with pizza. | Who brings the snacks? It matters.
all nighter, all-nighter, pulled an all nighter | Around four in the morning, everything's funny. | The birds start up before the last page is done.
cramming, crammed for | It all goes in at night and leaves by lunch. | The last chapter gets about four minutes.
class notes, taking notes, take notes, took notes | They start in perfect handwriting. | There's a little drawing in the margin, I bet.
textbook | Some textbooks weigh as much as a cat. | The best part is the name of whoever had it before.
worksheet, workbook | The last question's always “Explain.” | Name, date, and there's already a third of it done.
report card | That little comment box gets read the most. | It comes home in the very bottom of the backpack.
my grades, good grade, bad grade, gpa | A whole semester, squeezed into one letter. | Some subjects just have a mood that year.
straight as, straight a's, honor roll, dean's list, deans list | There's a fridge door with space for that. | That's a lot of evenings in one short line.
b plus, a minus, b minus | So close to the next letter, it can wave. | Only a tiny line or cross, and people think about it for days.
extra credit | Two points can feel like a birthday. | Bonus questions are usually the fun ones.
recess | Recess is the shortest twenty minutes in the world. | Recess has its own laws, and everybody knows them. | What gets played most?
school bell, recess bell, last bell | Nobody hears the last sentence before the bell. | Ten seconds later, the room's empty.
hall pass, bathroom pass | Sometimes it's a piece of wood as big as a shoe. | It's the slowest walk in the building.
lunch table, lunch tray | Who sits where? It's more complicated than any map. | Trading starts before the first bite.
classroom, my classroom | The clock in a classroom runs on its own time. | The back row and the front row are different countries.
whiteboard, dry erase | Why is it the green marker that dries out? | A shadow of last week is still on it.
chalk, chalkboard, blackboard | That one squeak travels right up the neck, I hear. | The chalk dust gets everywhere but the board.
smartboard, overhead projector, projector | It needs a minute, and three people who know better. | Someone's shadow is always in the picture.
school supplies, back to school, back-to-school | New notebooks smell like good intentions. | The first page is the neatest one.
binder, three ring binder | The rings never quite meet in the middle. | One pocket holds everything that has no place.
scissors | Left-handed people have stories about scissors. | Fabric scissors are not for paper. Families have rules about that.
a ruler, my ruler, rulers | It's also a catapult, a sword and a drum. | One side's inches, the other side's the rest of the world.
hole punch, hole puncher | The little dots escape sooner or later. | Free confetti, if nobody's looking.
graph paper, lined paper, loose leaf | Those little squares are begging for a maze. | It asks for tidy thoughts.
show and tell, show-and-tell | The telling's always longer than the showing. | Was there a tooth? There's usually a tooth.
field trip, class trip, school trip | The bus ride is half of it. | Lunch gets eaten by ten in the morning. | Where to?
permission slip | It gets signed on the hood of a car. | It has crossed the country at the bottom of a backpack.
picture day, school picture, school photo | Hair knows when it's picture day. | That blue background follows everybody through life.
yearbook | People look themselves up first. | “Have a great summer” has been written ten million times.
fire drill | Why does it come on the coldest day? | Everyone files out, and somebody enjoys the sun.
school play, school musical | There's a tree with no lines and a lot of heart. | The smallest role gets the loudest grandma. | What's the play?
talent show | What's the talent? | There'll be at least one juggler.
rehearsal, dress rehearsal | A bad one brings luck, they say in theaters. | Who's still holding the script?
audition | It's two minutes, after weeks of practice. | What's the part?
debate club, debate team, debate tournament | It's arguing with a stopwatch. | Does anybody win those at the dinner table?
award, blue ribbon | Wall or fridge? | It's mostly paper, and people carry it like glass.
class pet, class hamster | It has thirty parents and a weekend schedule. | What's its name? Class pets have the best ones.
substitute teacher, a sub today, had a sub | The seating chart becomes a suggestion. | Suddenly everyone has a new name.
student council, class president | The promise is usually better pizza. | Those posters hang there till spring.
pep rally, school spirit, spirit week | The gym has never been louder. | Pajama day wins every time.
school dance, middle school dance | The first half hour happens along the walls. | It takes one brave person and one good song.
prom | The photos take longer than the dancing. | The shoes come off around the third song. | What's the theme? “Under the Sea,” I bet.
homecoming | That's a lot of people saying “You haven't changed.” | The floats get finished at two in the morning.
graduation, graduating, graduated | The names take a while, and each one gets its own cheer. | Those hats fly better than they fit. | Somewhere in the crowd there's an air horn.
cap and gown, tassel | One size fits nobody. | Left or right? The tassel confuses whole rows.
diploma | They hand out a cover, and the paper comes by mail. | The name on it is usually read three times for typos.
first day of school | New shoes, and a room to find. | The teachers are nervous, too. They just hide it better.
last day of school | The clock has never been so slow. | The locker gives back things from October.
spring break | One week, and half of the country has the same idea. | What's better, doing a lot or doing nothing?
summer break, summer vacation | In June it looks endless. | By August, nobody knows what day it is.
winter break, christmas break, christmas vacation | The days run together around the 27th. | Pajamas become clothes.
summer camp, sleepaway camp | The songs stay for life. | One sock never comes home from camp.
preschool, daycare, pre-k | Everything there is knee-high, even the sinks. | The day's news is told in three words and a painting.
kindergarten | Big questions, small chairs. | In kindergarten, friendships take about four seconds.
elementary school, first grade, second grade, third grade, fourth grade, fifth grade | The water fountains get lower every year. | That's the age of lost teeth and found sticks.
middle school, sixth grade, seventh grade, eighth grade | Nobody there is the same height for long. | Everyone thinks everyone's looking.
high school | People remember the hallway better than the lessons. | Some songs belong to it forever.
college, university, universities | Laundry is the secret second major. | A whole town where everybody's carrying coffee. | Pizza at midnight counts as a study group there.
community college, night class, evening class | It's school for people who already had a whole day. | The best stories in the room sit in the back row.
grad school, law school, med school, medical school, nursing school, vet school | More school, after all that school. That takes a will. | The books get heavier, and the coffee stronger.
college application, common app, personal statement | A whole person in 650 words. | “Describe a challenge.” This, for a start.
scholarship | There are ones for duck calls and for duct tape. Really. | The forms ask everything twice.
campus | There's a frisbee in the air, whatever the month. | The shortest way is a path across the grass.
lecture hall, my lecture, boring lecture, lecture notes | The good seats are near the plug. | The voice goes on, and the pens slow down.
syllabus, the curriculum | “It's in the syllabus” is the answer to everything. | It's the table of contents of a semester.
semester, new semester | Week one's long. Then it's suddenly week twelve. | Every semester begins with a clean notebook.
my major, changing majors, change my major, changed my major, double major | Every aunt asks what one does with it. | Plenty of people change it, and some of them twice.
study abroad, studying abroad, exchange student, exchange program | The supermarket is the first adventure. | People come back with new words for bread.
online class, online course | The mute button is the new hand in the air. | Chapter one is the most watched video of all.
spanish class, spanish homework, learning spanish, learn spanish | An upside-down question mark is such good manners. | It's spelled the way it sounds. English could take notes.
french class, french homework, learning french, learn french | Half of the letters are only there for looks. | In French, ninety-nine is “four-twenty-nineteen.”
german class, learning german, learn german | German builds words like freight trains. | There's a word for everything, and it's long.
learning japanese, learn japanese, learning chinese, learn chinese, learning korean, learn korean, learning mandarin | The first sign people can read is a big day. | New letters make grown-ups six years old again.
latin class, latin homework, learning latin | It's dead, they say, and it's in every second word. | Who keeps going to the forum, and why?
sign language, asl | It works through windows and with a full mouth. | There's a sign for everything, and faces do the rest.
duolingo | The owl doesn't take days off. | “The duck reads the newspaper.” Useful at last. | Which language?
art class, art project | The drying rack tells the whole story. | Paint, clay or scissors?
gym class, pe class, phys ed | The rope hangs there and waits. | Why does that whistle sound like trouble?
music class, band class, band practice, band room | Thirty recorders at once. The walls remember. | It's loud first, and then suddenly it's a song.
plastic recorder, play the recorder, playing the recorder | “Hot Cross Buns” has been through a lot. | It can be heard through two doors. At least.
drama club, theater class, drama class | It's the one room where loud is right. | They all know how to fall down safely.
robotics, robotics club | It's half wires and half hope. | I cheer for the robots, naturally.
book fair, bake sale | A folding table can make a whole day better. | Small money, big excitement.
after school, after-school, afterschool | The day's second half has the better snacks. | At three o'clock, people are tired and fast at once.
parent teacher conference, parent-teacher conference, pta, pta meeting | Grown-ups on tiny chairs: it's a good start. | Whose drawing is that on the wall? That's how it begins.
homeschool, homeschooling, homeschooled | The commute is very short. | The cat attends most lessons.
learning to read, learn to read | One day, all the cereal boxes start talking. | Stop signs first, then the whole world.
learning to count, learn to count | Eleven and twelve just had to be different. | Fingers are the oldest calculator.
`;
