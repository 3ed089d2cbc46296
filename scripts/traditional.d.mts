/**
 * Types for TypeScript callers of the converter, whose own code is plain JavaScript.
 */
export function traditional(text: string): string;
export function traditionalTexts<T>(value: T, key: string): T;
export const textFolders: string[];
export function traditionalPlaces(source: string): Record<string, string>;
