using Engine;
using LiveOps;

namespace Backend;

/// <summary>The balance of the day, made anew when a month begins. If its documents can't be read by then, that of the last month goes on.</summary>
sealed class BalanceCalendar(Func<DateTime, BalanceDocuments> read)
{
    static readonly Logger Log = Logger.For<BalanceCalendar>();

    /// <summary>After a failure, the documents are read again only when somebody has had time to mend them.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromHours(1);

    ClientBalanceRaw? _balance;
    int _month;
    DateTime _failed;

    public ClientBalanceRaw Get(DateTime now)
    {
        var month = now.Year * 12 + now.Month;
        if (_balance is not null && (month == _month || (now - _failed).Duration() < Patience))
            return _balance;
        try
        {
            (_balance, _month) = (read(now).Balance, month);
        }
        catch (Exception error) when (_balance is not null)
        {
            Log.Error($"The balance of the new month can't be read, and the last one goes on: {error.Message}");
            _failed = now;
        }
        catch (Exception error)
        {
            // Not as invalid data, for which the caller would be blamed.
            throw new InvalidOperationException($"The balance can't be read: {error.Message}", error);
        }
        return _balance;
    }

    public AppVersionDetail GetVersion(DateTime now) => Get(now).VersionDetail!;

    public IReadOnlyList<IEventSettings> GetEvents(DateTime now) => Get(now).UnifiedBalance?.Event?.GetAllEvents() ?? [];

    /// <summary>Seasonal events are for all players, also for those in their first days.</summary>
    public bool IsSeasonal(IEventSettings settings, DateTime now) => Get(now).UnifiedBalance?.Event?.SeasonalEvents?.Contains(settings) == true;

    public GameBalanceDto Download(DateTime now) => new()
    {
        NetworkVersion = ClientBalanceRaw.NetworkVersion,
        BalanceVersion = GetVersion(now).BalanceVersion,
        Data = BalanceSerializer.Serialize(Get(now)),
    };
}
