/**
 * Where a picture that comes with the app lies. Stored paths have no leading slash and would be
 * looked up below the open page's address; everything else stays as it is.
 */
export const assetUrl = (path: string) =>
  /^([a-z][a-z\d+.-]*:|\/)/i.test(path) || !path ? path : `/${path}`;
