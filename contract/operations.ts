import type { AlmanacApi } from "./almanac";
import type { AppServiceApi } from "./appService";
import type { AuthApi } from "./auth";
import type { CelebrityApi } from "./celebrity";
import type { ChartApi } from "./chart";
import type { ChatApi, ChatStreams, ChatUploads } from "./chat";
import type { CollectorsEditionApi } from "./collectorsEdition";
import type { DailySignApi } from "./dailySign";
import type { DivinationApi } from "./divination";
import type { DriftApi, DriftUploads } from "./drift";
import type { ExtensionApi } from "./extension";
import type { FateBookApi } from "./fateBook";
import type { FortuneApi } from "./fortune";
import type { FriendshipApi } from "./friendship";
import type { FusionReportApi } from "./fusionReport";
import type { GamificationApi } from "./gamification";
import type { InsightApi } from "./insight";
import type { PeopleApi } from "./people";
import type { PushApi } from "./push";
import type { TalismanApi } from "./talisman";
import type { UserApi } from "./user";

/** Every operation below /api/v1 that speaks JSON, by method and path. */
type Operations = AuthApi &
  UserApi &
  DailySignApi &
  FortuneApi &
  CelebrityApi &
  FriendshipApi &
  DriftApi &
  PeopleApi &
  PushApi &
  GamificationApi &
  AppServiceApi &
  ChartApi &
  FateBookApi &
  CollectorsEditionApi &
  ExtensionApi &
  FusionReportApi &
  AlmanacApi &
  DivinationApi &
  TalismanApi &
  InsightApi &
  ChatApi;

export type Operation = keyof Operations;

/** Forms with a file, which bypass the ordinary client. */
export type Uploads = DriftUploads & ChatUploads;

/** Answered with a sound or a stream of events. */
export type Streams = Omit<ChatStreams, keyof ChatUploads>;

type Part<T, Name extends string> = Name extends keyof T ? T[Name] : undefined;
export type AnswerOf<O extends Operation> = Operations[O]["answer"];
export type BodyOf<O extends Operation> = Part<Operations[O], "body">;
export type QueryOf<O extends Operation> = Part<Operations[O], "query">;
export type ParamsOf<O extends Operation> = Part<Operations[O], "params">;

type Given<O extends Operation, Name extends "params" | "body"> =
  Operations[O] extends Record<Name, infer Value>
    ? Record<Name, Value>
    : Operations[O] extends Partial<Record<Name, infer Value>>
      ? Partial<Record<Name, Value>>
      : object;
/** What a caller sends along; query values may be left out. */
export type SentWith<O extends Operation> = Given<O, "params"> &
  Given<O, "body"> & { query?: Partial<QueryOf<O>> };
/** The last argument of a caller: left out where nothing must be sent. */
export type Optional<Options> =
  Record<string, never> extends Options ? [options?: Options] : [options: Options];
