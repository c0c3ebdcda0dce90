using LiveOps;

namespace Backend;

/// <summary>The balance of the day, made anew when a month begins.</summary>
sealed class BalanceCalendar(Func<DateTime, BalanceDocuments> read)
{
    (int Month, ClientBalanceRaw Balance)? _current;

    public ClientBalanceRaw Get(DateTime now)
    {
        var month = now.Year * 12 + now.Month;
        if (_current?.Month != month) _current = (month, read(now).Balance);
        return _current.Value.Balance;
    }

    public AppVersionDetail GetVersion(DateTime now) => Get(now).VersionDetail!;

    public IReadOnlyList<IEventSettings> GetEvents(DateTime now) => Get(now).UnifiedBalance?.Event?.GetAllEvents() ?? [];

    /// <summary>For everybody who is there, however long he has been.</summary>
    public bool IsSeasonal(IEventSettings settings, DateTime now) => Get(now).UnifiedBalance?.Event?.SeasonalEvents?.Contains(settings) == true;

    public GameBalanceDto Download(DateTime now) => new()
    {
        NetworkVersion = ClientBalanceRaw.NetworkVersion,
        BalanceVersion = GetVersion(now).BalanceVersion,
        Data = BalanceSerializer.Serialize(Get(now)),
    };
}
