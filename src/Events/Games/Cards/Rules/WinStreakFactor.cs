namespace Events;

/// <summary>Decks that are won in a row make prizes of the card game larger. How much is noted on each of them, so that it holds until it is paid.</summary>
sealed class WinStreakFactor : IRewardFactor
{
    const string Percent = "win_streak_percent";

    public static Reward Enlarge(Reward prize, int percent) => new(prize.ID, prize.Type, prize.Amount, prize.Source, new Dictionary<string, int> { [Percent] = percent });

    /// <summary>Of what is counted, only whole pieces are added.</summary>
    public float GetFactor(Reward reward)
    {
        if (!reward.TryGetArg(Percent, out var percent))
            return 1;
        var factor = 1 + percent / 100f;
        return !reward.Type.IsMoney && reward.GetRawAmount().GetValue() is > 0 and var amount ? (float)(Math.Floor(amount * factor) / amount) : factor;
    }
}
