// Calls that web views of 2020 lack and that code everywhere uses without a thought. Imported first.
const at = function <Item>(this: ArrayLike<Item>, index: number) {
  return this[index < 0 ? this.length + index : index];
};
for (const prototype of [Array.prototype, String.prototype])
  if (!prototype.at)
    Object.defineProperty(prototype, "at", { value: at, configurable: true, writable: true });

// biome-ignore lint/suspicious/noPrototypeBuiltins: here `Object.hasOwn` would call itself for ever
Object.hasOwn ??= (object, key) => Object.prototype.hasOwnProperty.call(object, key);

export {};
