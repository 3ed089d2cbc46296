export { asMeant } from "#/backend/understanding/shorthand";
