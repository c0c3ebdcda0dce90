using R3;
using static Game.ScaleRewardsPlacementVariant;

namespace Game;

/// <summary>Pays gems, hammers and bourbon for commercials: the more the farther the player is, or the more he has watched.</summary>
public sealed class ScaleRewardService(
    MRemoteConfig remote, LevelKeys level, GameStats stats, RewardService rewards, IEnumerable<IScaleRewardPerk> perks, FairClock time)
{
    readonly Subject<Unit> _changed = new();

    /// <summary>Stays the same while a level runs. In events, only the player's level counts.</summary>
    public ScaleRewardsPlacementVariant CurrentVariant { get; internal set; } =
        !level.IsCore || remote.GetBooleanValue(RemoteConfigNames.ScaleRewardsPlacementVersion1) ? JustButtons
        : remote.GetBooleanValue(RemoteConfigNames.ScaleRewardsPlacementVersion2) ? ButtonsWithPopup
        : remote.GetBooleanValue(RemoteConfigNames.ScaleRewardsPlacementVersion3) ? ScrollBanners
        : None;

    /// <summary>Fires after a player was paid for a commercial.</summary>
    public Observable<Unit> Changed => _changed;

    bool CountsAds => CurrentVariant is ButtonsWithPopup or ScrollBanners;

    public ScaleRewardsModel GetModel(ScaleRewardsConfig offer)
    {
        var (table, reached) = CountsAds ? (offer.ByAds, PrefsManager.GetInt(offer.CountKey))
            : (offer.ByLevel, CurrentVariant == None ? 0 : stats.LevelNumber + 1);
        // A server may pay the same to everybody.
        if (offer.Currency == RewardId.CurrencyGem && remote.GetIntValue(RemoteConfigNames.WorkshopGemsFree) is > 0 and var gems)
            table = [(0, gems)];
        var index = Math.Max(0, table.Count(row => row.From <= reached) - 1);
        var (now, next) = (table[index], table[Math.Min(index + 1, table.Count - 1)]);
        var needs = CountsAds ? next.From - now.From : 0;
        return new(AsReward(now.Reward), AsReward(next.Reward), index, Math.Clamp(reached - now.From, 0, needs), needs);

        Reward AsReward(int amount) => new(offer.Currency, RewardType.Currency,
            (int)MathF.Round(perks.Aggregate(1f, (all, perk) => all * perk.GetMultiplier(offer.Currency)) * amount), offer.Source);
    }

    public (int Left, TimeSpan UntilNext) GetAttempts(ScaleRewardsConfig offer) => AttemptsFor(offer).At(time);

    /// <summary>The player has watched: he gets what was shown, and the commercial is counted.</summary>
    public void Pay(ScaleRewardsConfig offer, Node? startPoint)
    {
        PrefsManager.Together(() =>
        {
            rewards.ApplyReward(GetModel(offer).CurrentReward, startPoint).Detach();
            AttemptsFor(offer).Use(time);
            if (CountsAds)
                PrefsManager.SetInt(offer.CountKey, PrefsManager.GetInt(offer.CountKey) + 1);
            PrefsManager.ForceSave();
        });
        _changed.OnNext(default);
    }

    /// <summary>As if the player had watched as many commercials as the next amount takes.</summary>
    internal void RaiseStep(ScaleRewardsConfig offer)
    {
        var step = GetModel(offer);
        PrefsManager.SetInt(offer.CountKey, PrefsManager.GetInt(offer.CountKey) + step.NeedWatchAds - step.WatchedAds);
        _changed.OnNext(default);
    }

    /// <summary>The first amount again, and all commercials for it.</summary>
    internal void BeginAnew(ScaleRewardsConfig offer)
    {
        PrefsManager.Together(() =>
        {
            foreach (var key in new[] { offer.CountKey, offer.Attempts.AttemptsKey, offer.Attempts.TimeKey })
                PrefsManager.DeleteKey(key);
        });
        _changed.OnNext(default);
    }

    AdAttempts AttemptsFor(ScaleRewardsConfig offer) =>
        offer.Attempts with { Total = perks.Select(perk => perk.GetAttempts(offer.Currency)).Append(offer.Attempts.Total).Max() };
}
