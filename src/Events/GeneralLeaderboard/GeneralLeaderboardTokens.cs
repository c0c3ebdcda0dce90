using R3;

namespace Events;

/// <summary>Gives trophies, while there is a race, for what players do anyway: fuel orders, steps in other events, and levels.</summary>
sealed class GeneralLeaderboardTokens(GeneralRace race, QuestEvents events, RewardService rewards, Linker level) : IExtraRewards
{
    /// <summary>The last finished order, for which trophies may still be owed. 0: none.</summary>
    int _order;

    public void OnAwake()
    {
        level.Own(events.OrderFinished.Subscribe(order =>
        {
            _order = order;
            PayOrder();
        }));
        // After a start, the order is known before the backend has answered whether there is a race.
        level.Own(race.Event.State.Subscribe(_ => PayOrder()));
        level.Own(events.OrderPaid.Where(_ => race.Event.State.CurrentValue != CalendarEventState.Undefined).Subscribe(_ => _order = 0));
        level.Own(events.BattlePassEventLevelAchieved.Subscribe(reached => Give(race.Numbers.EventStepTokens, $"{reached.Event}")));
    }

    IEnumerable<Reward> IExtraRewards.GetRewards(RewardSource occasion) =>
        occasion == RewardSource.LevelUp && race.IsOn && race.Numbers.LevelTokens > 0 ? [Trophies(race.Numbers.LevelTokens)] : [];

    /// <summary>Gives the trophies for an order, once. If an order was finished before the race began, they are given as soon as it begins.</summary>
    void PayOrder()
    {
        if (!race.IsOn || _order == 0 || PrefsManager.GetInt(GeneralLeaderboardKeys.LastPaidOrder) == _order)
            return;
        PrefsManager.Together(() =>
        {
            PrefsManager.SetInt(GeneralLeaderboardKeys.LastPaidOrder, _order);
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

/// <summary>How trophies look where rewards are shown.</summary>
sealed class GeneralLeaderboardLooks : IAddsTo<RewardId, RewardLook>
{
    public IReadOnlyDictionary<RewardId, RewardLook> Entries { get; } = new Dictionary<RewardId, RewardLook>
    {
        [RewardId.CurrencyGeneralLeaderboardToken] = new(Icon.Trophy, "GeneralLeaderboardRewardPreviewLable") { Rarity = RarityLook.Legendary },
    };
}
