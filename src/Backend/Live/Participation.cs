namespace Backend;

/// <summary>A player in an event that he joined.</summary>
sealed record Participation(int EvtId, string SettingsId, DateTime Start, DateTime End, int EgrId, DateTime Joined, double Score, string? BalanceVersion)
{
    /// <summary>Begins the ids of all letters with results.</summary>
    public const string Reason = "event-";

    /// <summary>The id of the letter with the result. It has the date, too, because a backend that had lost its data used to count events from 1 again.</summary>
    public string ReasonId => $"{Reason}{EvtId}-{End:yyyyMMddHHmm}";

    public static Participation Read(Row row) =>
        new(row.GetInt(0), row.GetText(1), row.GetTime(2), row.GetTime(3), row.GetInt(4), row.GetTime(5), row.GetDouble(6), row.GetTextOrNull(7));
}
