/** What the app was opened with. */
export interface Launch {
  query: Readonly<Record<string, string>>;
  referrer: string;
}
