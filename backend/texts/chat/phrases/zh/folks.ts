/** What people do to each other, and what they say. */
export const happenings = `
@…等我 | 有人等着，路都短一点。
`;
