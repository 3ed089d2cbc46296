/*
 * Runs the loading, paging and sending hooks against data held in memory, with a delay and regular
 * failures. The month card and the friend list read through useLoaded and usePagedList, and
 * removing a friend goes through useSend. All three end up in answer and share its one counter, so
 * which of them meets a failure depends on the order of the calls.
 */
import { useState } from "react";
import { useLoaded } from "#/app/useLoaded";
import { usePagedList } from "#/app/usePagedList";
import { useSend } from "#/app/useSend";
import { TextButton } from "#/components/Button";
import { Card, Rows } from "#/components/Card";
import { Chip, Chips } from "#/components/Chip";
import { RowFace } from "#/components/ListRow";
import { MoreRows } from "#/components/MoreRows";
import { MonthBar } from "#/components/month/MonthBar";
import { Skeleton } from "#/components/Skeleton";
import { WhenLoaded } from "#/components/WhenLoaded";
import { wait } from "#/platform/timers";
import { Specimen, say } from "./Specimen";

type Filter = "all" | "kin";
type Friend = { id: number };

/** In the place of a backend: every third call fails. */
let calls = 0;
async function answer<Answer>(given: Answer) {
  await wait(700);
  // The counter rises after the wait, so overlapping calls are numbered in the order in which they
  // wake. Calls 1 and 2 return, call 3 throws because 3 % 3 is 0, and call 4 returns again.
  if (++calls % 3 === 0) throw new Error("offline");
  return given;
}
const friends: Friend[] = Array.from({ length: 17 }, (_, index) => ({ id: index + 1 }));
/**
 * Pages count from 1. With size 5, page 2 cuts from index 5 up to 10 and gives ids 6 to 10, while
 * page 4 gives the last two of the 17.
 */
const listFriends = (filter: Filter, page: number, size: number) => {
  // "kin" keeps ids 3, 6, 9, 12 and 15. The total is taken after this filter, so it is 5 there and
  // 17 for "all".
  const found = friends.filter(({ id }) => filter === "all" || id % 3 === 0);
  return answer({ list: found.slice((page - 1) * size, page * size), total: found.length });
};

/** How a page asks, waits, says what failed, and sends. */
export function Loading() {
  return (
    <>
      <Specimen name="翻月：看过的月份立即重现">
        <TurningMonth />
      </Specimen>
      <Specimen name="分页列表：每个筛选各有一份">
        <FriendList />
      </Specimen>
    </>
  );
}

function TurningMonth() {
  const [month, setMonth] = useState(6);
  // The request closes over the current month, and of names the month the answer belongs to, so
  // the two must change together. Month 6 answers with a count of 12.
  const signs = useLoaded(() => answer({ count: month * 2 }), { of: month, guests: true });
  return (
    <Card>
      <MonthBar onTurn={(step) => setMonth(month + step)}>{month}</MonthBar>
      <WhenLoaded loaded={signs} skeleton={<Skeleton />}>
        {({ count }) => <p>{say(`本月 ${count} 签`, `${count} signs this month`)}</p>}
      </WhenLoaded>
    </Card>
  );
}

function FriendList() {
  const [filter, setFilter] = useState<Filter>("all");
  // The filter is used inside the request and again in of, so that the rows of "all" and "kin" are
  // told apart.
  const list = usePagedList((page, size) => listFriends(filter, page, size), {
    of: filter,
    size: 5,
    once: true,
    guests: true,
  });
  // Takes the row out of the loaded list by id; the friends array itself stays as it is.
  const drop = (gone: Friend) => list.change((now) => now.filter(({ id }) => id !== gone.id));
  return (
    <Rows title={say("好友", "Friends")} side={list.answer?.total}>
      <Chips>
        <Chip selected={filter === "all"} onClick={() => setFilter("all")}>
          {say("全部", "All")}
        </Chip>
        <Chip selected={filter === "kin"} onClick={() => setFilter("kin")}>
          {say("契宿", "Same stars")}
        </Chip>
      </Chips>
      <WhenLoaded loaded={list}>
        {(rows) => rows.map((friend) => <FriendRow key={friend.id} friend={friend} onRemoved={drop} />)}
      </WhenLoaded>
      <MoreRows list={list} end={say("没有更多了", "That is all")} />
    </Rows>
  );
}

function FriendRow({ friend, onRemoved }: { friend: Friend; onRemoved(friend: Friend): void }) {
  // Each row calls the hook for itself, so a removal in progress disables only that row's button.
  const [send, sending] = useSend();
  async function remove() {
    const told = { done: say("已删除", "Removed"), failed: say("删除失败", "Could not remove") };
    // The row goes only after send gives a truthy result, so a failed removal leaves it in place.
    // The texts in told cover both outcomes.
    if (await send(() => answer({}), told)) onRemoved(friend);
  }
  const end = (
    <TextButton disabled={sending} onClick={remove}>
      {say("删除", "Remove")}
    </TextButton>
  );
  return <RowFace title={`${say("星友", "Friend")} ${friend.id}`} end={end} />;
}
