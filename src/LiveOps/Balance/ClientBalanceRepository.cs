using Engine;

namespace LiveOps;

/// <summary>The balance in force. A new one changes these repositories, never replaces them.</summary>
public sealed class ClientBalanceRepository
{
    public ClientBalanceRepository() => CommonFilter = new(Offer, Event);

    public AppVersionDetailRepository VersionDetail { get; } = new();
    public CommonBalanceRepository CommonBalance { get; } = new();
    public EventSettingsRepository Event { get; } = new();
    public AdSegmentationSettingsRepository AdSegmentation { get; } = new();
    public UserSegmentationSettingsRepository UserSegmentation { get; } = new();
    public OfferSettingsRepository Offer { get; } = new();
    public CommonFilterRepository CommonFilter { get; }

    public void SetData(ClientBalanceRaw balance)
    {
        CommonBalance.Data = balance.CommonBalance ?? new();
        AdSegmentation.Data = balance.AdSegmentation;
        UserSegmentation.Data = balance.UserSegmentation;
        Event.SetData(balance.UnifiedBalance?.Event);
        Offer.SetData(balance.GetOfferSettings());

        // Last, for it says that the balance is loaded.
        VersionDetail.Data = balance.VersionDetail;
    }
}

/// <summary>Finds the things of the balance by their ids.</summary>
static class BalanceIndex
{
    static readonly Logger Log = new("LiveOps.BalanceIndex");

    /// <summary>Of two with the same id the first counts; the other is a fault in the balance, not a reason to stand still.</summary>
    public static Dictionary<TKey, T> ToIndex<TKey, T>(this IEnumerable<T> items, Func<T, TKey> getKey) where TKey : notnull
    {
        var index = new Dictionary<TKey, T>();
        foreach (var item in items)
        {
            if (item is null || getKey(item) is not { } key)
                Log.Error($"The balance holds a {typeof(T).Name} without an id");
            else if (!index.TryAdd(key, item))
                Log.Error($"The balance holds {typeof(T).Name} {key} twice");
        }
        return index;
    }
}
