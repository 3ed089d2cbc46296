/** What happens on any day: at the stove, at work, on the way. */
export const happenings = `
没开门, 关着门 | 白跑一趟。
`;
