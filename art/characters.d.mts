/** Characters by the file of the font that holds them. */
type Parts = Record<string, string[]>;
export function songParts(): Parts;
export function signParts(): Parts;
