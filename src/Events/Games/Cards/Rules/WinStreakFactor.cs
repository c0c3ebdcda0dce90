namespace Events;

/// <summary>
/// Makes prizes of the card game larger when decks are won in a row. The percentage is saved with each prize, so that it stays the same until the
/// prize is paid.
/// </summary>
sealed class WinStreakFactor : IRewardFactor
{
    const string Percent = "win_streak_percent";

    /// <param name="grows">Which kinds of rewards a streak makes larger. In chests, it is the contents that grow.</param>
    public static Reward Enlarge(Reward prize, int percent, Func<RewardId, RewardType, bool> grows)
    {
        var larger = new Dictionary<string, int>();
        if (grows(prize.ID, prize.Type))
            larger[Percent] = percent;
        if (prize.Type == RewardType.Chest && grows(RewardId.None, RewardType.Manager))
            larger[ChestBonus.OfManagers] = percent;
        if (prize.Type == RewardType.Chest && grows(RewardId.CurrencyBourbon, RewardType.Currency))
            larger[ChestBonus.OfResource] = percent;
        return percent == 0 || larger.Count == 0 ? prize : new(prize.ID, prize.Type, prize.Amount, prize.Source, larger);
    }

    /// <summary>Except for money, the larger amount is rounded down to whole pieces.</summary>
    public float GetFactor(Reward reward)
    {
        if (!reward.TryGetArg(Percent, out var percent))
            return 1;
        var factor = 1 + percent / 100f;
        return !reward.Type.IsMoney && reward.GetRawAmount().GetValue() is > 0 and var amount ? (float)(Math.Floor(amount * factor) / amount) : factor;
    }
}
