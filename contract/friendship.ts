import type { Resonance } from "./celebrity";
import type { Care } from "./chat";
import type { Animal, AvatarValue, Listed, Ok, Page, SunSign } from "./common";
import type { BadgeCode } from "./gamification";

/** Absent while no birth date is known. */
type BirthSigns = {
  zodiac?: SunSign;
  chinese_zodiac?: Animal;
  birth_year?: number;
  birth_month?: number;
  birth_day?: number;
};

/** `id` is that of the friendship to be. More is told only to friends. */
export type Invitation = {
  id: number;
  message?: string;
  counterpart: {
    id: number;
    nickname: string;
    avatar: AvatarValue;
    /** Would give away a birthday, so it is false unless both want to be found by it. */
    is_kin: boolean;
  };
};

export type Friendship = Invitation & {
  counterpart: { level: number } & Omit<BirthSigns, "birth_year">;
};

export type KinFriend = {
  id: number;
  nickname: string;
  avatar: AvatarValue;
  level: number;
  chinese_zodiac: Animal;
  birth_year?: number;
  birth_month: number;
  birth_day: number;
};

export type ChipKey =
  | "same_day"
  | "same_day_master"
  | "same_master_element"
  | "same_element_strong"
  | "complementary_element"
  | "same_chinese_zodiac"
  | "same_zodiac";

/** `id` is that of the user. */
export type TrueKinTraveler = {
  id: number;
  avatar: AvatarValue;
  nickname: string;
  birth_year: number;
  zodiac: SunSign;
  chinese_zodiac: Animal;
  fate_index: number;
  fate_group: "tian_zuo" | "yuan_fen" | "tong_pin" | "qi_su";
  resonance_chips: { icon: string; key: ChipKey }[];
  is_friend: boolean;
  friendship_id?: number;
  invite_code: string;
};

export type CompareDimension = "communication" | "emotion" | "values" | "energy" | "interests";
export type FriendCompare = {
  is_kin: boolean;
  resonance_points: Resonance[];
  summary: string;
  friend: {
    nickname: string;
    avatar: AvatarValue;
    level: number;
    equipped: BadgeCode[];
  } & BirthSigns;
  compatibility: {
    overall_score: number;
    zodiac_score: number;
    chinese_zodiac_score: number;
    /** Markdown. */
    interpretation?: string;
    dimensions: Record<CompareDimension, { score: number }>;
  };
};

export type FriendshipApi = {
  /** "accepted" when the other one had asked already. */
  "POST /friendships/invite": {
    body: { invite_code: string; message?: string };
    answer: { id: number; status: "pending" | "accepted" } & Care;
  };
  "GET /friendships": { query: Page; answer: Listed<Friendship> };
  "GET /friendships/requests": { query: Page; answer: Listed<Invitation> };
  "GET /friendships/sent": { query: Page; answer: Listed<Invitation> };
  "POST /friendships/:id/accept": { params: { id: number }; answer: Ok };
  "POST /friendships/:id/reject": { params: { id: number }; answer: Ok };
  /** Withdraws a request or ends a friendship. */
  "DELETE /friendships/:id": { params: { id: number }; answer: Ok };
  "GET /friendships/kin": { answer: Listed<KinFriend> };
  "GET /friendships/kin-true": { answer: { list: TrueKinTraveler[]; discoverable: boolean } };
  "GET /friendships/:id/compare": { params: { id: number }; answer: FriendCompare };
};
