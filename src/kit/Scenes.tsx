/*
 * Sets out the page header scene in its tall and low forms and under different skies, each in a
 * screen-sized frame. There is no state; the scenes differ only in their props and children. Two
 * of them share one set of words, and one low scene is followed by a framed leaf to show how
 * content sits beneath it.
 */
import { Leaf } from "#/components/Leaf";
import { Picture } from "#/components/Picture";
import { Scene } from "#/components/Scene";
import styles from "./Kit.module.css";
import { Specimen, say } from "./Specimen";

/**
 * A function and not a constant, so say runs whenever a scene is rendered. As a constant, the
 * words would be fixed when the module loads and would not follow a later change of language.
 */
const stick = () => ({
  title: say("每日一签", "Daily Sign"),
  note: say("心诚则灵 · 每日一次", "Sincerity brings luck · Once a day"),
});

/**
 * The tube is centred by hand. Its left edge goes to the middle and is then pulled back by half
 * the width: 10.5rem / 2 = 5.25rem. If the width changes, the negative margin has to change with
 * it.
 */
export function Scenes() {
  // The shared words are spread after bar. They contain only title and note, so the bar stays as
  // given; a bar field added to them would replace it.
  return (
    <>
      <Specimen name="高景">
        <div className={styles.screen}>
          <Scene tall bar={{ title: stick().title }} {...stick()}>
            <div
              style={{
                position: "absolute",
                bottom: "1.65rem",
                left: "50%",
                width: "10.5rem",
                marginLeft: "-5.25rem",
              }}
            >
              <Picture src="static/images/assets/sign-tube.png" alt="" fit="width" size={[480, 688]} />
            </div>
          </Scene>
        </div>
      </Specimen>
      <Specimen name="低景">
        <div className={styles.screen}>
          <Scene bar={{ title: stick().title }} {...stick()} />
          <div style={{ padding: "0.8rem" }}>
            <Leaf
              frame="#c9a24b"
              corners="#c0392b"
              stars
              guest={
                <Picture
                  src="static/images/assets/rerod/02-rerod-wave.png"
                  alt=""
                  fit="width"
                  size={[360, 360]}
                />
              }
            >
              <p>{say("今日冬至，夜最长。想问点什么？", "The longest night. What's on your mind?")}</p>
            </Leaf>
          </div>
        </div>
        <div className={styles.screen}>
          <Scene
            sky="day"
            bar={{ title: say("洞察", "Insights") }}
            title={say("洞察", "Insights")}
            note={say("命运的共鸣带来自我的洞察", "Where fate's resonance turns into self-insight")}
          />
        </div>
        <div className={styles.screen}>
          <Scene
            sky="stars"
            bar={{ title: say("守护神", "Guardian") }}
            title={say("阿弥陀佛", "Amitabha Buddha")}
          />
        </div>
      </Specimen>
      <Specimen name="白日高景">
        <div className={styles.screen}>
          <Scene
            sky="day"
            tall
            bar={{ title: say("平安符", "Talisman") }}
            title={say("平安符", "Talisman")}
            note={say("道法自然 · 福至心灵", "Follow nature")}
          />
        </div>
      </Specimen>
    </>
  );
}
