namespace Backend;

/// <summary>The tables. Times are ticks in UTC; what nobody searches is kept as the client sends it.</summary>
static class Schema
{
    /// <summary>Brings a file of layout 1 to layout 2, and so on. Each change of the tables adds a step here.</summary>
    public static readonly string[] Steps =
    [
        """
        ALTER TABLE profile ADD revision INTEGER NOT NULL DEFAULT 0;
        ALTER TABLE profile ADD saved INTEGER NOT NULL DEFAULT 0;
        ALTER TABLE profile ADD device_id INTEGER;
        ALTER TABLE letter ADD taken_on INTEGER;
        ALTER TABLE letter ADD taken_in INTEGER;
        ALTER TABLE payment ADD taken_on INTEGER;
        ALTER TABLE payment ADD taken_in INTEGER;
        """,
        "CREATE TABLE lasting_code (usr_id INTEGER PRIMARY KEY REFERENCES player, hash BLOB NOT NULL UNIQUE);",
        """
        ALTER TABLE analytics_batch ADD events BLOB;
        UPDATE analytics_batch SET events = (SELECT group_concat(
            json_object('time', strftime('%Y-%m-%dT%H:%M:%SZ', time / 10000000 - 62135596800, 'unixepoch'), 'name', name, 'parameters', json(parameters)), char(10))
            FROM analytics_event WHERE batch_id = id);
        DROP TABLE analytics_event;
        """,
        "ALTER TABLE participation ADD balance_version TEXT;",
        "CREATE TABLE unseen_code (usr_id INTEGER PRIMARY KEY REFERENCES player, hash BLOB NOT NULL UNIQUE);",
        "ALTER TABLE player ADD build TEXT;",
    ];

    /// <summary>A file of a later one is not opened.</summary>
    public static int Version => Steps.Length + 1;

    public const string Text = """
        CREATE TABLE player (
            usr_id INTEGER PRIMARY KEY, external_id TEXT NOT NULL UNIQUE,
            nick TEXT NOT NULL UNIQUE COLLATE NOCASE, is_nick_set INTEGER NOT NULL,
            created INTEGER NOT NULL, last_login INTEGER NOT NULL, previous_login_days INTEGER NOT NULL, login_day INTEGER NOT NULL,
            is_newbie_completed INTEGER NOT NULL, experiments BLOB,
            -- The newest version of the game that has played here.
            build TEXT);

        CREATE TABLE profile (
            usr_id INTEGER PRIMARY KEY REFERENCES player, saved_game BLOB, public BLOB, event BLOB,
            -- The saved game came from this machine.
            revision INTEGER NOT NULL DEFAULT 0, saved INTEGER NOT NULL DEFAULT 0, device_id INTEGER);

        CREATE TABLE device (
            device_id INTEGER PRIMARY KEY, usr_id INTEGER NOT NULL REFERENCES player, secret_hash BLOB NOT NULL,
            language TEXT NOT NULL DEFAULT 'en', UNIQUE (usr_id, secret_hash));

        CREATE TABLE session (
            token_hash BLOB PRIMARY KEY, device_id INTEGER NOT NULL REFERENCES device, expires INTEGER NOT NULL) WITHOUT ROWID;
        CREATE INDEX session_end ON session (expires);

        CREATE TABLE link_code (usr_id INTEGER PRIMARY KEY REFERENCES player, hash BLOB NOT NULL UNIQUE, expires INTEGER NOT NULL);
        CREATE TABLE lasting_code (usr_id INTEGER PRIMARY KEY REFERENCES player, hash BLOB NOT NULL UNIQUE);
        -- The newest, until the game says that the player has seen it. Older games never do.
        CREATE TABLE unseen_code (usr_id INTEGER PRIMARY KEY REFERENCES player, hash BLOB NOT NULL UNIQUE);
        CREATE TABLE link_miss (usr_id INTEGER NOT NULL REFERENCES player, expires INTEGER NOT NULL);

        -- The machine may take over the game of this player.
        CREATE TABLE permit (
            device_id INTEGER PRIMARY KEY REFERENCES device, usr_id INTEGER NOT NULL REFERENCES player, expires INTEGER NOT NULL);

        CREATE TABLE login (
            type INTEGER NOT NULL, social_id TEXT NOT NULL, usr_id INTEGER NOT NULL REFERENCES player,
            PRIMARY KEY (type, social_id)) WITHOUT ROWID;
        CREATE INDEX login_player ON login (usr_id);

        CREATE TABLE purchase (
            usr_id INTEGER NOT NULL REFERENCES player, id TEXT NOT NULL, created INTEGER NOT NULL, cost REAL NOT NULL, detail BLOB NOT NULL,
            PRIMARY KEY (usr_id, id)) WITHOUT ROWID;

        -- A newbie event is one player's; the others have 0 and are for all.
        CREATE TABLE event (
            evt_id INTEGER PRIMARY KEY, usr_id INTEGER NOT NULL, settings_id TEXT NOT NULL, start INTEGER NOT NULL, end INTEGER NOT NULL,
            UNIQUE (usr_id, settings_id, start));

        CREATE TABLE participation (
            evt_id INTEGER NOT NULL REFERENCES event, usr_id INTEGER NOT NULL REFERENCES player, egr_id INTEGER NOT NULL,
            joined INTEGER NOT NULL, score REAL NOT NULL DEFAULT 0, is_over INTEGER NOT NULL DEFAULT 0,
            balance_version TEXT, PRIMARY KEY (evt_id, usr_id)) WITHOUT ROWID;
        CREATE INDEX participation_group ON participation (egr_id);
        CREATE INDEX participation_player ON participation (usr_id, is_over);

        CREATE TABLE letter (
            usr_id INTEGER NOT NULL REFERENCES player, reason_id TEXT NOT NULL, created INTEGER NOT NULL, expires INTEGER NOT NULL,
            claimed INTEGER, is_deleted INTEGER NOT NULL DEFAULT 0, content BLOB NOT NULL,
            -- The machine that has paid out, and the saved game that has it.
            taken_on INTEGER, taken_in INTEGER, PRIMARY KEY (usr_id, reason_id)) WITHOUT ROWID;

        -- The money of a slow payment lies ahead; that of a declined one never comes.
        CREATE TABLE payment (
            usr_id INTEGER NOT NULL REFERENCES player, id TEXT NOT NULL, product TEXT NOT NULL, cents INTEGER NOT NULL,
            paid INTEGER, is_completed INTEGER NOT NULL, device_id INTEGER NOT NULL,
            taken_on INTEGER, taken_in INTEGER, PRIMARY KEY (usr_id, id)) WITHOUT ROWID;
        CREATE TABLE analytics_batch (
            id TEXT PRIMARY KEY, external_id TEXT NOT NULL, received INTEGER NOT NULL,
            app_version TEXT NOT NULL, system TEXT NOT NULL, country TEXT NOT NULL,
            -- A line of JSON for each, as gzip packs it; as it is where an earlier version has kept them.
            events BLOB) WITHOUT ROWID;
        CREATE INDEX analytics_batch_age ON analytics_batch (received);

        -- The machine has asked for the reward of this letter.
        CREATE TABLE hold (
            usr_id INTEGER NOT NULL, reason_id TEXT NOT NULL, device_id INTEGER NOT NULL REFERENCES device, since INTEGER NOT NULL,
            PRIMARY KEY (usr_id, reason_id), FOREIGN KEY (usr_id, reason_id) REFERENCES letter ON DELETE CASCADE) WITHOUT ROWID;

        CREATE TABLE reply (
            id TEXT NOT NULL, usr_id INTEGER NOT NULL, created INTEGER NOT NULL, body BLOB NOT NULL,
            PRIMARY KEY (id, usr_id)) WITHOUT ROWID;
        CREATE INDEX reply_age ON reply (created);
        """;
}
