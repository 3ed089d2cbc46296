/** Tells where the reader is, so that the numbers to call in danger work there: many places share an hour. */
export const placeHeader = (): Record<string, string> => {
  const { timeZone } = Intl.DateTimeFormat().resolvedOptions();
  return timeZone ? { "X-Time-Zone": timeZone } : {};
};
