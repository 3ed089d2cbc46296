/** Each runs once, in order, and is never changed after a release. Times are UTC in milliseconds. */
export const migrations: readonly string[] = [
  `
  -- An id is never given twice: the ledger speaks of friends by theirs, also after they left.
  CREATE TABLE users (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    email TEXT UNIQUE,
    email_verified INTEGER NOT NULL DEFAULT 0,
    phone TEXT UNIQUE,
    apple_id TEXT UNIQUE,
    google_id TEXT UNIQUE,
    password_hash TEXT,
    nickname TEXT NOT NULL,
    nickname_changed_at INTEGER,
    avatar TEXT NOT NULL DEFAULT '',
    discoverable INTEGER NOT NULL DEFAULT 1,
    fortune_style TEXT NOT NULL DEFAULT 'zen',
    language TEXT NOT NULL DEFAULT 'auto',
    invite_code TEXT NOT NULL UNIQUE,
    invited_by INTEGER REFERENCES users (id) ON DELETE SET NULL,
    acquisition TEXT NOT NULL DEFAULT '{}',
    last_offset INTEGER,
    last_lang TEXT,
    birth_window_until INTEGER,
    announced_level INTEGER NOT NULL DEFAULT 1,
    created_at INTEGER NOT NULL,
    deleted_at INTEGER
  ) STRICT;
  CREATE INDEX users_invited_by ON users (invited_by);

  CREATE TABLE births (
    id INTEGER PRIMARY KEY,
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    year INTEGER,
    month INTEGER,
    day INTEGER,
    hour INTEGER,
    gender TEXT NOT NULL DEFAULT '',
    location TEXT,
    longitude REAL,
    latitude REAL,
    time_zone TEXT,
    hour_changed INTEGER NOT NULL DEFAULT 0,
    created_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX births_user ON births (user_id, id);

  CREATE TABLE sessions (
    id INTEGER PRIMARY KEY,
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    access_hash TEXT NOT NULL UNIQUE,
    access_until INTEGER NOT NULL,
    refresh_hash TEXT NOT NULL UNIQUE,
    refresh_until INTEGER NOT NULL,
    replaced_at INTEGER
  ) STRICT;
  CREATE INDEX sessions_user ON sessions (user_id);
  CREATE INDEX sessions_until ON sessions (refresh_until);

  CREATE TABLE phone_codes (
    phone TEXT PRIMARY KEY,
    code_hash TEXT NOT NULL,
    until INTEGER NOT NULL,
    tries INTEGER NOT NULL DEFAULT 0
  ) STRICT;

  CREATE TABLE email_links (
    token_hash TEXT PRIMARY KEY,
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    email TEXT NOT NULL,
    until INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX email_links_user ON email_links (user_id);

  CREATE TABLE failed_sign_ins (
    account TEXT PRIMARY KEY,
    failures INTEGER NOT NULL,
    last_at INTEGER NOT NULL
  ) STRICT;

  CREATE TABLE sign_days (
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    day TEXT NOT NULL,
    repaired INTEGER NOT NULL,
    score INTEGER NOT NULL,
    keyword TEXT NOT NULL,
    created_at INTEGER NOT NULL,
    PRIMARY KEY (user_id, day)
  ) STRICT, WITHOUT ROWID;

  -- Points, experience and repair cards. The key lets nothing be credited twice.
  CREATE TABLE ledger (
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    kind TEXT NOT NULL,
    reason TEXT NOT NULL,
    reference TEXT NOT NULL,
    amount INTEGER NOT NULL,
    created_at INTEGER NOT NULL,
    PRIMARY KEY (user_id, kind, reason, reference)
  ) STRICT, WITHOUT ROWID;

  CREATE TABLE badges (
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    code TEXT NOT NULL,
    earned_at INTEGER NOT NULL,
    announced_at INTEGER,
    worn_at INTEGER,
    PRIMARY KEY (user_id, code)
  ) STRICT, WITHOUT ROWID;

  CREATE TABLE shares (
    id INTEGER PRIMARY KEY,
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    type TEXT NOT NULL,
    created_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX shares_user ON shares (user_id);

  CREATE TABLE push_subscriptions (
    id INTEGER PRIMARY KEY,
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    channel TEXT NOT NULL,
    device_token TEXT NOT NULL,
    push_types TEXT NOT NULL,
    remaining_quota INTEGER NOT NULL,
    UNIQUE (user_id, channel, device_token, push_types)
  ) STRICT;

  CREATE TABLE push_log (
    id INTEGER PRIMARY KEY,
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    push_type TEXT NOT NULL,
    title TEXT NOT NULL,
    content TEXT NOT NULL,
    status TEXT NOT NULL,
    sent_at INTEGER
  ) STRICT;
  CREATE INDEX push_log_user ON push_log (user_id, id);

  CREATE TABLE events (
    event_id TEXT PRIMARY KEY,
    user_id INTEGER REFERENCES users (id) ON DELETE CASCADE,
    name TEXT NOT NULL,
    details TEXT NOT NULL,
    received_at INTEGER NOT NULL
  ) STRICT, WITHOUT ROWID;
  CREATE INDEX events_user ON events (user_id);
  `,
  `
  DROP INDEX events_user;
  CREATE INDEX events_user ON events (user_id, received_at);
  `,
  `
  CREATE TABLE reports (
    id INTEGER PRIMARY KEY,
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    kind TEXT NOT NULL,
    year INTEGER NOT NULL,
    lang TEXT NOT NULL,
    tier TEXT NOT NULL,
    birth TEXT NOT NULL,
    text TEXT NOT NULL,
    created_at INTEGER NOT NULL,
    written_at INTEGER NOT NULL,
    UNIQUE (user_id, kind, year)
  ) STRICT;

  CREATE TABLE report_jobs (
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    kind TEXT NOT NULL,
    year INTEGER NOT NULL,
    lang TEXT NOT NULL,
    tier TEXT NOT NULL,
    state TEXT NOT NULL,
    started_at INTEGER NOT NULL,
    PRIMARY KEY (user_id, kind, year)
  ) STRICT, WITHOUT ROWID;
  `,
  `
  -- Tokens that were renewed before could not tell what replaced them.
  DELETE FROM sessions WHERE replaced_at IS NOT NULL;
  ALTER TABLE sessions DROP COLUMN replaced_at;
  ALTER TABLE sessions ADD COLUMN chain TEXT NOT NULL DEFAULT '';
  UPDATE sessions SET chain = refresh_hash;
  ALTER TABLE sessions ADD COLUMN replaces TEXT;
  ALTER TABLE sessions ADD COLUMN is_over INTEGER NOT NULL DEFAULT 0;
  CREATE INDEX sessions_chain ON sessions (chain);
  `,
  `
  CREATE TABLE people_of_the_day (
    user_id INTEGER PRIMARY KEY REFERENCES users (id) ON DELETE CASCADE,
    day TEXT NOT NULL,
    person_id INTEGER NOT NULL
  ) STRICT;
  `,
  `
  -- Devices that have signed in, by the hash of their secret.
  CREATE TABLE devices (
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    device TEXT NOT NULL,
    PRIMARY KEY (user_id, device)
  ) STRICT, WITHOUT ROWID;

  -- Both now by caller; what they held is good for minutes.
  DROP TABLE failed_sign_ins;
  CREATE TABLE failed_sign_ins (
    account TEXT NOT NULL,
    caller TEXT NOT NULL,
    failures INTEGER NOT NULL,
    last_at INTEGER NOT NULL,
    PRIMARY KEY (account, caller)
  ) STRICT, WITHOUT ROWID;
  DROP TABLE phone_codes;
  CREATE TABLE phone_codes (
    phone TEXT NOT NULL,
    caller TEXT NOT NULL,
    code_hash TEXT NOT NULL,
    until INTEGER NOT NULL,
    tries INTEGER NOT NULL DEFAULT 0,
    PRIMARY KEY (phone, caller)
  ) STRICT, WITHOUT ROWID;
  CREATE INDEX phone_codes_until ON phone_codes (until);
  `,
  `
  UPDATE OR IGNORE users SET email = nfc(email) WHERE email IS NOT NULL;
  UPDATE email_links SET email = nfc(email);
  `,
  `
  -- Readings of the insight tools: what was asked, as it was sent, and the whole answer, both as JSON.
  CREATE TABLE insight_records (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    type TEXT NOT NULL,
    lang TEXT NOT NULL,
    input TEXT NOT NULL,
    reading TEXT NOT NULL,
    created_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX insight_records_user ON insight_records (user_id, id);

  -- The cards that a user was shown last, in their order.
  CREATE TABLE tarot_decks (
    user_id INTEGER PRIMARY KEY REFERENCES users (id) ON DELETE CASCADE,
    spread TEXT NOT NULL,
    cards TEXT NOT NULL,
    orientations TEXT NOT NULL,
    dealt_at INTEGER NOT NULL
  ) STRICT;

  -- The solar terms on whose days a user has asked for anything.
  CREATE TABLE terms_asked (
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    term TEXT NOT NULL,
    PRIMARY KEY (user_id, term)
  ) STRICT, WITHOUT ROWID;
  `,
  `
  -- Every stick that a user ever drew; of a day's sticks the last one counts.
  CREATE TABLE sticks (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    day TEXT NOT NULL,
    redraws INTEGER NOT NULL,
    sign INTEGER NOT NULL,
    is_read INTEGER NOT NULL DEFAULT 0,
    created_at INTEGER NOT NULL,
    UNIQUE (user_id, day, redraws)
  ) STRICT;

  -- The recipient is JSON, as it was sent.
  CREATE TABLE sticks_for_others (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    day TEXT NOT NULL,
    recipient TEXT NOT NULL,
    sign INTEGER NOT NULL,
    created_at INTEGER NOT NULL,
    UNIQUE (user_id, day, recipient)
  ) STRICT;
  `,
  `
  -- Of each day one for oneself, whose recipient is "", and one for each other person.
  CREATE TABLE talismans (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    day TEXT NOT NULL,
    recipient TEXT NOT NULL,
    turn INTEGER NOT NULL,
    texts TEXT NOT NULL,
    is_shared INTEGER NOT NULL DEFAULT 0,
    created_at INTEGER NOT NULL,
    UNIQUE (user_id, day, recipient)
  ) STRICT;
  `,
  `
  -- One row for two people, whoever asked first; without \`accepted_at\` the other one still has to answer.
  CREATE TABLE friendships (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    asker_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    asked_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    message TEXT NOT NULL DEFAULT '',
    created_at INTEGER NOT NULL,
    accepted_at INTEGER
  ) STRICT;
  CREATE UNIQUE INDEX friendships_pair ON friendships (min(asker_id, asked_id), max(asker_id, asked_id));
  CREATE INDEX friendships_asker ON friendships (asker_id);
  CREATE INDEX friendships_asked ON friendships (asked_id);

  CREATE TABLE journal_entries (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    content TEXT NOT NULL,
    is_public INTEGER NOT NULL,
    created_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX journal_entries_user ON journal_entries (user_id, id);

  CREATE TABLE collected_people (
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    person_id INTEGER NOT NULL,
    created_at INTEGER NOT NULL,
    PRIMARY KEY (user_id, person_id)
  ) STRICT, WITHOUT ROWID;
  `,
  `
  CREATE TABLE bottles (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    template TEXT NOT NULL,
    content TEXT NOT NULL,
    byline TEXT NOT NULL,
    shows_signs INTEGER NOT NULL,
    code TEXT NOT NULL,
    day TEXT NOT NULL,
    created_at INTEGER NOT NULL,
    returned_at INTEGER,
    reported_at INTEGER
  ) STRICT;
  CREATE INDEX bottles_user ON bottles (user_id, id);
  CREATE INDEX bottles_adrift ON bottles (id) WHERE returned_at IS NULL AND reported_at IS NULL;

  -- No bottle is caught twice. One of the app itself has no row in \`bottles\`, and \`official\` says of which kind
  -- it is. When its catcher leaves, a bottle is at sea again.
  CREATE TABLE catches (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    bottle_id INTEGER UNIQUE REFERENCES bottles (id) ON DELETE CASCADE,
    official TEXT,
    letter TEXT NOT NULL DEFAULT '',
    byline TEXT NOT NULL DEFAULT '',
    day TEXT NOT NULL,
    created_at INTEGER NOT NULL,
    answered_at INTEGER,
    CHECK ((bottle_id IS NULL) <> (official IS NULL))
  ) STRICT;
  CREATE INDEX catches_user ON catches (user_id, day);

  -- Found under its name, which is random; without a bottle it waits for one.
  CREATE TABLE bottle_photos (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    bottle_id INTEGER UNIQUE REFERENCES bottles (id) ON DELETE CASCADE,
    name TEXT NOT NULL UNIQUE,
    type TEXT NOT NULL,
    bytes BLOB NOT NULL,
    day TEXT NOT NULL,
    created_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX bottle_photos_user ON bottle_photos (user_id, day);

  CREATE TABLE charms (
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    charm TEXT NOT NULL,
    count INTEGER NOT NULL,
    PRIMARY KEY (user_id, charm)
  ) STRICT, WITHOUT ROWID;
  `,
  `
  -- Conversations with the mascot, with a famous person or about a book.
  CREATE TABLE chats (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    partner TEXT NOT NULL,
    person_id INTEGER,
    source TEXT NOT NULL DEFAULT '',
    chapter TEXT NOT NULL DEFAULT '',
    created_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX chats_user ON chats (user_id);

  -- An answer names the message it belongs to; \`tool\` is JSON.
  CREATE TABLE chat_messages (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    chat_id INTEGER NOT NULL REFERENCES chats (id) ON DELETE CASCADE,
    answers INTEGER,
    content TEXT NOT NULL,
    emotion TEXT,
    tool TEXT,
    created_at INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX chat_messages_chat ON chat_messages (chat_id, id);
  `,
  `
  -- What a language model wrote about a stick, as JSON by language.
  ALTER TABLE sticks ADD COLUMN master TEXT NOT NULL DEFAULT '{}';
  ALTER TABLE sticks_for_others ADD COLUMN master TEXT NOT NULL DEFAULT '{}';
  `,
  `
  ALTER TABLE reports ADD COLUMN writing INTEGER NOT NULL DEFAULT 1;
  `,
  `
  -- What is looked for among everybody's.
  CREATE INDEX events_received ON events (received_at);
  CREATE INDEX chats_created ON chats (created_at);
  CREATE INDEX births_day ON births (year, month, day);
  `,
  `
  ALTER TABLE phone_codes ADD COLUMN address TEXT NOT NULL DEFAULT '';
  CREATE INDEX phone_codes_address ON phone_codes (address, until);

  -- How often a user has done something on the day when they did it last.
  CREATE TABLE daily_counts (
    user_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    kind TEXT NOT NULL,
    day TEXT NOT NULL,
    count INTEGER NOT NULL,
    PRIMARY KEY (user_id, kind)
  ) STRICT, WITHOUT ROWID;
  `,
  `
  -- What a conversation remembers, as JSON. Those in which somebody was in despair stay careful.
  ALTER TABLE chats ADD COLUMN memory TEXT NOT NULL DEFAULT '{}';
  UPDATE chats SET memory = '{"care":[]}'
  WHERE id IN (SELECT chat_id FROM chat_messages WHERE emotion = 'crisis');
  `,
  `
  -- Whoever was refused may ask the same person again after a while.
  CREATE TABLE refused_invitations (
    asker_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    asked_id INTEGER NOT NULL REFERENCES users (id) ON DELETE CASCADE,
    refused_at INTEGER NOT NULL,
    PRIMARY KEY (asker_id, asked_id)
  ) STRICT, WITHOUT ROWID;

  -- An index can't look into \`catches\`, and most bottles are caught and never answered.
  ALTER TABLE bottles ADD COLUMN is_caught INTEGER NOT NULL DEFAULT 0;
  UPDATE bottles SET is_caught = 1 WHERE id IN (SELECT bottle_id FROM catches);
  CREATE TRIGGER bottle_caught AFTER INSERT ON catches WHEN new.bottle_id IS NOT NULL
  BEGIN UPDATE bottles SET is_caught = 1 WHERE id = new.bottle_id; END;
  CREATE TRIGGER bottle_freed AFTER DELETE ON catches WHEN old.bottle_id IS NOT NULL
  BEGIN UPDATE bottles SET is_caught = 0 WHERE id = old.bottle_id; END;
  DROP INDEX bottles_adrift;
  CREATE INDEX bottles_adrift ON bottles (id)
  WHERE is_caught = 0 AND returned_at IS NULL AND reported_at IS NULL;
  `,
];
