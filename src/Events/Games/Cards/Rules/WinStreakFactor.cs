namespace Events;

/// <summary>Decks that are won in a row make prizes of the card game larger. How much is noted on each of them, so that it holds until it is paid.</summary>
sealed class WinStreakFactor : IRewardFactor
{
    const string Percent = "win_streak_percent";

    /// <param name="grows">What a streak makes larger. Of a chest, that is what lies in it.</param>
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

    /// <summary>Of what is counted, only whole pieces are added.</summary>
    public float GetFactor(Reward reward)
    {
        if (!reward.TryGetArg(Percent, out var percent))
            return 1;
        var factor = 1 + percent / 100f;
        return !reward.Type.IsMoney && reward.GetRawAmount().GetValue() is > 0 and var amount ? (float)(Math.Floor(amount * factor) / amount) : factor;
    }
}
