/** What happens on any day: at the stove, at work, on the way. */
export const happenings = `
(?:was|is|were) closed | And you came all that way.
`;
