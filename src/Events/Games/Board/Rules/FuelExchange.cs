namespace Events;

/// <summary>Between two runs, quests pay money in place of fuel. Fuel that was bought or sent waits for the next run.</summary>
sealed class FuelExchange(Lazy<EventCalendar> calendar) : IRewardInterceptor
{
    const int MoneyPercent = 11;

    /// <summary>Until the backend has answered, the run may be on.</summary>
    bool IsOn => calendar.Value.Of(RoadTrip.Definition).State.CurrentValue is CalendarEventState.Active or CalendarEventState.Undefined;

    public Reward? Replace(Reward reward) => reward.ID == RewardId.Fuel && reward.Source == RewardSource.LevelQuest && !IsOn
        ? new(RewardId.InvestorMoneyPercent, RewardType.InvestorMoney, MoneyPercent, reward.Source)
        : reward;
}
