import { Failure } from "./failure";

const text = { zh: "请先登录", en: "Please sign in first" };

/** The kin pages count on being led to sign-in; all others have a signed-out view and ask all the same. */
export const refuseGuest = (path: string) => new Failure(path.startsWith("/friendships") ? 401 : 403, text);
