using Microsoft.Data.Sqlite;

namespace Backend;

/// <summary>A row of the database, column by column.</summary>
readonly struct Row(SqliteDataReader reader)
{
    public int GetInt(int column) => reader.GetInt32(column);

    public bool GetBool(int column) => reader.GetInt32(column) != 0;

    public double GetDouble(int column) => reader.GetDouble(column);

    public string GetText(int column) => reader.GetString(column);

    public string? GetTextOrNull(int column) => reader.IsDBNull(column) ? null : reader.GetString(column);

    public Guid GetGuid(int column) => Guid.Parse(reader.GetString(column));

    public DateTime GetTime(int column) => new(reader.GetInt64(column), DateTimeKind.Utc);

    public DateTime? GetTimeOrNull(int column) => reader.IsDBNull(column) ? null : GetTime(column);

    public byte[]? GetBytes(int column) => reader.IsDBNull(column) ? null : reader.GetFieldValue<byte[]>(column);
}
