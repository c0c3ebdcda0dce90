using System.Runtime.CompilerServices;
using LiveOps;

namespace Game;

/// <summary>
/// Answers the rules of offers and events. A feature registers an <see cref="IClientValueSource"/> with what it knows;
/// what nobody knows has no value.
/// </summary>
public sealed class ClientValueSource(Scope run, MSceneLoader scenes) : IClientValueSource
{
    IReadOnlyList<IClientValueSource> Features => (scenes.Gameplay?.Services ?? run).All<IClientValueSource>();

    public IEnumerable<string> GetPlayingEventExternalIds() => All(feature => feature.GetPlayingEventExternalIds());
    public IReadOnlyList<CombinedHash<int>> GetStationLevels() => All(feature => feature.GetStationLevels());
    public IReadOnlyList<CombinedHash<int>> GetStationCounts() => All(feature => feature.GetStationCounts());
    public IReadOnlyList<CombinedHash<int>> GetLeaderboardPlaces() => All(feature => feature.GetLeaderboardPlaces());
    public IReadOnlyList<CombinedHash<int>> GetManagerCurrencyBalances() => All(feature => feature.GetManagerCurrencyBalances());
    public IReadOnlyList<CombinedHash<int>> GetManagerCurrencyDeficits() => All(feature => feature.GetManagerCurrencyDeficits());

    public int? GetGameLevel() => Single(feature => feature.GetGameLevel());
    public int? GetStarLevel() => Single(feature => feature.GetStarLevel());
    public int? GetQuestsCompleted() => Single(feature => feature.GetQuestsCompleted());
    public bool? IsShopUnlocked() => Single(feature => feature.IsShopUnlocked());
    public bool? IsGemPassActive() => Single(feature => feature.IsGemPassActive());
    public int? GetCurrencyBalance(ItemType currency) => Single(feature => feature.GetCurrencyBalance(currency));
    public int? GetManagerCardBalance(ManagerCardType card) => Single(feature => feature.GetManagerCardBalance(card));
    public int? GetVaultCardBalance(VaultCardType card) => Single(feature => feature.GetVaultCardBalance(card));
    public int? GetBoosterBalance(LiveOps.BoosterType booster) => Single(feature => feature.GetBoosterBalance(booster));
    public int? GetCurrencySpend(ItemType currency) => Single(feature => feature.GetCurrencySpend(currency));
    public (int Last, int Min, int Max)? GetCurrencyDeficit(ItemType currency) => Single(feature => feature.GetCurrencyDeficit(currency));
    public CombinedHash<int>? GetTriggered(TriggerType trigger) => Single(feature => feature.GetTriggered(trigger));
    public int? GetFirstTimeReceived(TriggerType trigger) => Single(feature => feature.GetFirstTimeReceived(trigger));

    List<T> All<T>(Func<IClientValueSource, IEnumerable<T>> ask) => [.. Features.SelectMany(ask)];

    /// <exception cref="InvalidOperationException">Two features answer the same question.</exception>
    T? Single<T>(Func<IClientValueSource, T?> ask, [CallerMemberName] string question = "") where T : struct
    {
        (IClientValueSource Feature, T Value)? known = null;
        foreach (var feature in Features)
            if (ask(feature) is { } answer)
                known = known is { } other
                    ? throw new InvalidOperationException($"{other.Feature.GetType().Name} and {feature.GetType().Name} both answer {question}.")
                    : (feature, answer);
        return known?.Value;
    }
}
