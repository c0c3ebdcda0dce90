using R3;

namespace Events;

/// <summary>Gives trophies, while there is a race, for what players do anyway: fuel orders, steps in other events, and levels.</summary>
sealed class GeneralLeaderboardTokens(GeneralRace race, QuestEvents events, RewardService rewards, Linker level) : IExtraRewards
{
    public void OnAwake()
    {
        level.Own(Observable.FromEvent<int>(on => events.OrderFinished += on, off => events.OrderFinished -= off).Subscribe(PayOrder));
        level.Own(Observable.FromEvent<Action<ConcreteCalendarEventType, int>, ConcreteCalendarEventType>(
            add => (type, _) => add(type), on => events.BattlePassEventLevelAchieved += on, off => events.BattlePassEventLevelAchieved -= off)
            .Subscribe(type => Give(race.Numbers.EventStepTokens, $"{type}")));
    }

    IEnumerable<Reward> IExtraRewards.GetRewards(RewardSource occasion) =>
        occasion == RewardSource.LevelUp && race.IsOn && race.Numbers.LevelTokens > 0 ? [Trophies(race.Numbers.LevelTokens)] : [];

    /// <summary>Each order once, however often it is told. One that was done before there was a race pays as soon as there is one.</summary>
    void PayOrder(int order)
    {
        if (!race.IsOn || PrefsManager.GetInt(GeneralLeaderboardKeys.LastPaidOrder) == order)
            return;
        PrefsManager.Together(() =>
        {
            PrefsManager.SetInt(GeneralLeaderboardKeys.LastPaidOrder, order);
            Give(race.Numbers.OrderTokens, "fuel_order");
        });
    }

    internal void Give(int amount, string reason)
    {
        if (race.IsOn && amount > 0)
            rewards.ApplyRewardImmediate(Trophies(amount), sourceType: reason);
    }

    static Reward Trophies(int amount) =>
        Reward.CreateFixedAmount(RewardId.CurrencyGeneralLeaderboardToken, RewardType.Currency, amount, RewardSource.GeneralLeaderboard);
}

/// <summary>What trophies look like where rewards are shown.</summary>
sealed class GeneralLeaderboardLooks : IAddsTo<RewardId, RewardLook>
{
    public IReadOnlyDictionary<RewardId, RewardLook> Entries { get; } = new Dictionary<RewardId, RewardLook>
    {
        [RewardId.CurrencyGeneralLeaderboardToken] = new(Icon.Trophy, "GeneralLeaderboardRewardPreviewLable") { Rarity = RarityLook.Legendary },
    };
}
