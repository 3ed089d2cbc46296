// Calls that web views of 2020 lack and that code everywhere uses without a thought. Imported first.
const at = function <Item>(this: ArrayLike<Item>, index: number) {
  return this[index < 0 ? this.length + index : index];
};
for (const prototype of [Array.prototype, String.prototype])
  if (!prototype.at)
    Object.defineProperty(prototype, "at", { value: at, configurable: true, writable: true });

Object.hasOwn ??= (object, key) => Object.hasOwn(object, key);

export {};
