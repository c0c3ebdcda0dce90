using Engine;
using LiveOps;

namespace Game;

/// <summary>
/// Answers the rules of offers and events. A feature registers an <see cref="IClientValueSource"/> with what it knows;
/// what nobody knows has no value.
/// </summary>
sealed class ClientValueSource(Scope run, MSceneLoader scenes) : IClientValueSource
{
    IReadOnlyList<IClientValueSource> Features => (scenes.Gameplay?.Services ?? run).All<IClientValueSource>();

    public IEnumerable<string> GetPlayingEventExternalIds() => All(feature => feature.GetPlayingEventExternalIds());
    public IReadOnlyList<CombinedHash<int>> GetStationLevels() => All(feature => feature.GetStationLevels());
    public IReadOnlyList<CombinedHash<int>> GetStationCounts() => All(feature => feature.GetStationCounts());
    public IReadOnlyList<CombinedHash<int>> GetLeaderboardPlaces() => All(feature => feature.GetLeaderboardPlaces());
    public IReadOnlyList<CombinedHash<int>> GetManagerCurrencyBalances() => All(feature => feature.GetManagerCurrencyBalances());
    public IReadOnlyList<CombinedHash<int>> GetManagerCurrencyDeficits() => All(feature => feature.GetManagerCurrencyDeficits());

    public int? GetGameLevel() => First(feature => feature.GetGameLevel());
    public int? GetStarLevel() => First(feature => feature.GetStarLevel());
    public int? GetQuestsCompleted() => First(feature => feature.GetQuestsCompleted());
    public bool? IsShopUnlocked() => First(feature => feature.IsShopUnlocked());
    public bool? IsGemPassActive() => First(feature => feature.IsGemPassActive());
    public int? GetCurrencyBalance(ItemType currency) => First(feature => feature.GetCurrencyBalance(currency));
    public int? GetManagerCardBalance(ManagerCardType card) => First(feature => feature.GetManagerCardBalance(card));
    public int? GetVaultCardBalance(VaultCardType card) => First(feature => feature.GetVaultCardBalance(card));
    public int? GetBoosterBalance(LiveOps.BoosterType booster) => First(feature => feature.GetBoosterBalance(booster));
    public int? GetCurrencySpend(ItemType currency) => First(feature => feature.GetCurrencySpend(currency));
    public (int Last, int Min, int Max)? GetCurrencyDeficit(ItemType currency) => First(feature => feature.GetCurrencyDeficit(currency));
    public CombinedHash<int>? GetTriggered(TriggerType trigger) => First(feature => feature.GetTriggered(trigger));
    public int? GetFirstTimeReceived(TriggerType trigger) => First(feature => feature.GetFirstTimeReceived(trigger));

    List<T> All<T>(Func<IClientValueSource, IEnumerable<T>> ask) => [.. Features.SelectMany(ask)];

    T? First<T>(Func<IClientValueSource, T?> ask) where T : struct => Features.Select(ask).FirstOrDefault(answer => answer is not null);
}
