/** What people do to each other, and what they say. */
export const happenings = `
@…hugged me | You needed that.
`;
