using System.Globalization;

namespace Features;

static class MultipliedRewards
{
    /// <summary>The same thing, so many times. Whole things stay whole: of chests the smaller number, of all else the larger.</summary>
    public static Reward Times(this Reward reward, float factor)
    {
        if (!int.TryParse(reward.Amount, CultureInfo.InvariantCulture, out var amount))
            return reward;
        var exact = amount * factor;
        return reward.WithAmount((int)(reward.Type == RewardType.Chest ? MathF.Floor(exact) : MathF.Ceiling(exact)));
    }
}
