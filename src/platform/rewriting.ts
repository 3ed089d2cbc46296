const rewritten = new WeakMap<Text, [before: string, after: string]>();
let watching: MutationObserver | undefined;

function eachText(root: Node, visit: (text: Text) => void) {
  if (root instanceof Text) return visit(root);
  const texts = document.createTreeWalker(root, NodeFilter.SHOW_TEXT);
  while (texts.nextNode()) visit(texts.currentNode as Text);
}

/**
 * Every text on the screen passes through `rewrite` before it is painted, wherever it comes from; what people
 * type into fields does not, nor what stands in `translate="no"`. Without `rewrite` the texts are again as they were.
 */
export function rewriteTexts(rewrite?: (text: string) => string) {
  watching?.disconnect();
  watching = undefined;
  if (!rewrite) {
    eachText(document.body, (text) => {
      const [before, after] = rewritten.get(text) ?? [];
      if (before !== undefined && text.data === after) text.data = before;
    });
    return;
  }
  function write(text: Text) {
    const before = text.data;
    // Told of its own doing, it would write some words twice.
    if (rewritten.get(text)?.[1] === before) return;
    const after = rewrite?.(before) ?? before;
    if (after === before || text.parentElement?.closest('[translate="no"]')) return;
    rewritten.set(text, [before, after]);
    text.data = after;
  }
  watching = new MutationObserver((changes) => {
    for (const { type, target, addedNodes } of changes)
      if (type === "characterData") eachText(target, write);
      else for (const node of addedNodes) eachText(node, write);
  });
  watching.observe(document.body, { subtree: true, childList: true, characterData: true });
  eachText(document.body, write);
}
