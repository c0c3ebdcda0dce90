using LiveOps;
using R3;

namespace Offers;

/// <summary>
/// Fills the piggy bank while the player spends gems and opens chests. Until the backend has answered, gems are kept for a bank that was on
/// offer before.
/// </summary>
public sealed class PiggyBankGemController(
    PiggyBankOfferService piggy, PiggyBankAnalytics analytics, GameStats stats, QuestEvents events, MRemoteConfig remote, ClocksService clocks, Linker level)
    : IRewardBalanceProvider<int>
{
    /// <summary>Gems that each upgrade on the level puts into the piggy bank.</summary>
    public int PerUpgrade => remote.GetIntValue("piggy_gems_per_upgrade");

    public int CurrentAmount => piggy.Detail.CurrentValue?.Gems ?? 0;

    static int Cache
    {
        get => PrefsManager.GetInt(PiggyKeys.PiggyOfflineCacheKey);
        set => PrefsManager.SetInt(PiggyKeys.PiggyOfflineCacheKey, value);
    }

    /// <summary>When the offer ends that was last seen running.</summary>
    static DateTime? EndTime
    {
        get => PrefsManager.GetString(PiggyKeys.PiggyEndTimeKey) is { Length: > 0 } saved ? saved.ParseToTimeUtc() : null;
        set => PrefsManager.SetString(PiggyKeys.PiggyEndTimeKey, value?.ParseForSaves() ?? "");
    }

    public void OnAwake()
    {
        level.Own(stats.Get(RewardId.CurrencyGem).Spent.Subscribe(gems => Add(gems * remote.GetIntValue("piggy_gems_per_spent"))));
        level.Own(events.LootBoxOpening.Subscribe(chest => Add(chest.PiggyGemReward)));
        level.Own(piggy.Detail.DistinctUntilChangedBy(detail => detail?.EndTime).SkipWhile(detail => detail is null).Subscribe(OnOfferChanged));
    }

    public void Add(int amount)
    {
        if (amount < 1 || !(clocks.Get(GameClockId.ServerUtc).Now <= EndTime))
            return;
        if (piggy.Detail.CurrentValue is null)
        {
            Cache += amount;
            return;
        }
        piggy.Offer!.AddGems(amount);
        if (piggy.Detail.CurrentValue is { } filled)
            analytics.OnFilled(filled);
    }

    void OnOfferChanged(PiggyStateDetail? offer) => PrefsManager.Together(() =>
    {
        var kept = (offer?.EndTime - EndTime)?.Duration() <= TimeSpan.FromSeconds(1) ? Cache : 0;
        (Cache, EndTime) = (0, offer?.EndTime);
        if (offer is not null)
            analytics.OnActive(offer);
        Add(kept);
    });
}
