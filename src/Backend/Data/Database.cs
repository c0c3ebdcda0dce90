using Microsoft.Data.Sqlite;

namespace Backend;

/// <summary>The file in which the backend keeps everything. One caller at a time.</summary>
sealed class Database : IDisposable
{
    /// <summary>What SQLite says of a file that is damaged, and of one that is none of its own.</summary>
    public const int Corrupt = 11, NotADatabase = 26;

    /// <summary>What it says of a file that the system no longer lets it read, or lock, as after its drive was away.</summary>
    public const int Unreadable = 10, Unlockable = 15;

    readonly SqliteConnection _connection;

    public Database(string path)
    {
        KeepPrivate(path);
        _connection = new(new SqliteConnectionStringBuilder { DataSource = path, Pooling = false }.ToString());
        try
        {
            _connection.Open();

            // What was answered is on the disk: a game forgets a purchase that we have confirmed.
            Run("PRAGMA journal_mode = WAL; PRAGMA synchronous = FULL; PRAGMA foreign_keys = ON;");
            if (Find($"PRAGMA quick_check", row => row.GetText(0)) is var finding and not "ok")
                throw new SqliteException(finding, Corrupt);
            if (!Has($"SELECT 1 FROM sqlite_schema"))
                Run($"BEGIN; {Schema.Text} PRAGMA user_version = {Schema.Version}; COMMIT;");
            var version = Find($"PRAGMA user_version", row => row.GetInt(0));
            if (version is < 1 || version > Schema.Version)
                throw new SqliteException($"{path} has layout {version}, and this backend reads layout {Schema.Version}", NotADatabase);
            for (; version < Schema.Version; version++)
                Run($"BEGIN; {Schema.Steps[version - 1]} PRAGMA user_version = {version + 1}; COMMIT;");
        }
        catch
        {
            _connection.Dispose();
            throw;
        }
    }

    /// <summary>Nobody else on the machine reads what players keep here. Its side files follow it.</summary>
    static void KeepPrivate(string path)
    {
        if (OperatingSystem.IsWindows())
            return;
        File.Open(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.ReadWrite).Dispose();
        File.SetUnixFileMode(path, UnixFileMode.UserRead | UnixFileMode.UserWrite);
    }

    public SqliteTransaction Begin() => _connection.BeginTransaction();

    /// <summary>The number of rows changed. Values travel as parameters, never within the text.</summary>
    public int Execute(FormattableString sql)
    {
        using var command = Create(sql);
        return command.ExecuteNonQuery();
    }

    public IReadOnlyList<T> Query<T>(FormattableString sql, Func<Row, T> read)
    {
        using var command = Create(sql);
        using var reader = command.ExecuteReader();
        var rows = new List<T>();
        while (reader.Read())
            rows.Add(read(new(reader)));
        return rows;
    }

    /// <summary>The first row, or nothing.</summary>
    public T? Find<T>(FormattableString sql, Func<Row, T> read)
    {
        using var command = Create(sql);
        using var reader = command.ExecuteReader();
        return reader.Read() ? read(new(reader)) : default;
    }

    public bool Has(FormattableString sql) => Find(sql, _ => true);

    public void Dispose() => _connection.Dispose();

    SqliteCommand Create(FormattableString sql)
    {
        var command = _connection.CreateCommand();
        var names = new object[sql.ArgumentCount];
        for (var i = 0; i < names.Length; i++)
        {
            names[i] = $"@p{i}";
            command.Parameters.AddWithValue($"@p{i}", Convert(sql.GetArgument(i)));
        }
        command.CommandText = string.Format(sql.Format, names);
        return command;
    }

    void Run(string script)
    {
        using var command = _connection.CreateCommand();
        command.CommandText = script;
        command.ExecuteNonQuery();
    }

    static object Convert(object? value) => value switch
    {
        null => DBNull.Value,
        DateTime time => time.Ticks,
        Guid guid => guid.ToString(),
        Enum number => System.Convert.ToInt64(number),
        _ => value,
    };
}
