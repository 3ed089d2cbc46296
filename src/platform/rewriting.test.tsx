// @vitest-environment happy-dom
import { expect, test } from "vitest";
import { rewriteTexts } from "./rewriting";
import { draw } from "./testing";

test("what React draws and changes is rewritten, except names, and stands there again as it came afterwards", async () => {
  const shown = async (text: string) => {
    await draw(
      <p>
        <b>{text}</b>!<i translate="no">书</i>
      </p>,
    );
    return document.body.textContent;
  };
  await shown("书");
  // Twice would be wrong.
  rewriteTexts((text) => text.replace("書", "著").replace("书", "書"));
  expect(document.body.textContent).toBe("書!书");
  expect(await shown("两本书")).toBe("两本書!书");
  expect(await shown("山")).toBe("山!书");
  expect(await shown("看书")).toBe("看書!书");
  // What comes back is the text before the latest rewrite, 看书, not the 书 drawn first.
  rewriteTexts();
  expect(document.body.textContent).toBe("看书!书");
  expect(await shown("书")).toBe("书!书");
});
