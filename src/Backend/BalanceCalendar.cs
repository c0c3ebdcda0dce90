using LiveOps;

namespace Backend;

/// <summary>The balance of the day, made anew when a month begins.</summary>
sealed class BalanceCalendar(Func<DateTime, BalanceDocuments> read)
{
    (int Month, BalanceDocuments Documents)? _current;

    public BalanceDocuments Get(DateTime now)
    {
        var month = now.Year * 12 + now.Month;
        if (_current?.Month != month) _current = (month, read(now));
        return _current.Value.Documents;
    }

    public AppVersionDetail GetVersion(DateTime now) => Get(now).Balance.VersionDetail!;

    public GameBalanceDto Download(DateTime now)
    {
        var balance = Get(now).Balance;
        return new()
        {
            NetworkVersion = ClientBalanceRaw.NetworkVersion,
            BalanceVersion = GetVersion(now).BalanceVersion,
            Data = BalanceSerializer.Serialize(balance),
        };
    }
}
