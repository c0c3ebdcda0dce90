using R3;

namespace Features;

/// <summary>
/// A reward for each day on which the player looks in. There is no streak: an unclaimed day waits for him, and one that he has
/// claimed makes room for the next at midnight.
/// </summary>
sealed class DailyRewardService
{
    static readonly Reward Gift = new(RewardId.CurrencyGem, RewardType.Currency, 10, RewardSource.DailyReward);

    /// <summary>Limits the remote value, so that a typing error makes nobody rich.</summary>
    const int MostTimes = 10;

    readonly ReactiveProperty<(int Day, bool IsClaimed)> _today = new();
    readonly DailyRewardTable _table;
    readonly RewardService _rewards;
    readonly FairClock _clock;
    readonly QuestEvents _events;
    readonly FeatureGates _gates;
    readonly IPerks? _perks;
    readonly MAds _ads;

    public DailyRewardService(
        MRemoteConfig remote, RewardService rewards, FairClock clock, ClocksService clocks, FeatureGates gates, QuestEvents events,
        IEnumerable<IPerks> perks, MAds ads, CollectionChoice collection, Linker level)
    {
        (_table, _rewards, _clock, _gates, _events, _perks, _ads) = (DailyRewardTable.Load(remote, collection), rewards, clock, gates, events, perks.Only(), ads);
        Multiplier = Math.Clamp(remote.GetIntValue("daily_rewards_ad_reward_multiplier"), 1, MostTimes);
        Update();
        level.Own(clocks.Seconds.Subscribe(_ => TryBeginDay()));
    }

    public FeatureGate Gate => _gates.Of("daily-reward");

    /// <summary>What a commercial multiplies the reward by.</summary>
    public int Multiplier { get; }

    /// <summary>The day that the player has, counted from 1, and whether he has taken what it gives.</summary>
    public ReadOnlyReactiveProperty<(int Day, bool IsClaimed)> Today => _today;

    public DailyPage Page => DailyPage.Of(_today.Value.Day, _today.Value.IsClaimed);

    public TimeSpan UntilNextDay => _clock.UntilMidnight;

    public bool CanClaim => Gate.IsOpen && !_today.Value.IsClaimed;

    /// <summary>The seventh day is too good to be doubled.</summary>
    public bool CanMultiply => Multiplier > 1 && _today.Value.Day != DailyPage.Week;

    /// <summary>The larger reward is free on the first day, and for players who needn't watch commercials.</summary>
    public bool IsLargerFree => CanMultiply && (_today.Value.Day == 1 || _ads.IsFree(RewardedPlacement.DailyRewardV2));

    public Reward RewardOf(int day)
    {
        var reward = _table.AllRewards[DailyPage.EntryOf(day)];
        return _rewards.Replace(IsRaised(reward) ? reward.Times(PerkFactor) : reward) ?? reward;
    }

    public bool IsSpecial(int day) => _table.Specials.Contains(DailyPage.EntryOf(day) + 1);

    /// <summary>What the rewards of the page are worth in gems, to the nearest ten.</summary>
    public int WorthOf(DailyPage page) =>
        (int)(Enumerable.Range(page.FirstDay, page.LastDay - page.FirstDay + 1).Select(DailyPage.EntryOf)
            .Sum(entry => _table.PriceInGems[entry] * (IsRaised(_table.AllRewards[entry]) ? PerkFactor : 1)) + 5) / 10 * 10;

    /// <summary>Claims the day's reward, once. The rewards are saved as promised; the caller shows and gives them.</summary>
    /// <returns>Empty when there is nothing to claim.</returns>
    public IReadOnlyList<Reward> Claim(int multiplier)
    {
        if (!CanClaim)
            return [];
        var day = _today.Value.Day;
        Reward[] given = [RewardOf(day).Times(multiplier), .. DailyPage.HasGift(day) ? [Gift] : Array.Empty<Reward>()];
        PrefsManager.Together(() =>
        {
            _clock.Begin(DailyRewardKeys.DailyLastLoginKey);
            PrefsManager.SetBool(DailyRewardKeys.DailyRewardGranted, true);
            _rewards.Promise(given);
        });
        Update();
        return DailyPage.ShowsGift(day) ? given : given[..1];
    }

    /// <summary>Every one follows the one before, except in the debug menu.</summary>
    public void BeginDay(int day)
    {
        PrefsManager.Together(() =>
        {
            PrefsManager.SetInt(DailyRewardKeys.DailyRewardDays, day - 1);
            PrefsManager.SetBool(DailyRewardKeys.DailyRewardGranted, false);
        });
        Update();
        _events.OnLoginDayChanged(day);
    }

    void TryBeginDay()
    {
        if (_today.Value is (var day, true) && _clock.IsNewDaySince(DailyRewardKeys.DailyLastLoginKey))
            BeginDay(day + 1);
    }

    void Update() =>
        _today.Value = (PrefsManager.GetInt(DailyRewardKeys.DailyRewardDays) + 1, PrefsManager.GetBool(DailyRewardKeys.DailyRewardGranted));

    float PerkFactor => _perks?.Find(BigBossPerkKind.DailyRewardMultiplier) ?? 1;

    /// <summary>V.I.P. tiers don't multiply what is rare.</summary>
    static bool IsRaised(Reward reward) =>
        reward.Type is not (RewardType.Manager or RewardType.ManagerRandom or RewardType.AutoparkCar)
        && reward.ID is not (RewardId.ChestRare or RewardId.VaultCardRandomCommon or RewardId.VaultCardRandomRare or RewardId.VaultCardRandomEpic);
}
