using System.Globalization;

namespace Features;

static class MultipliedRewards
{
    /// <summary>The same reward, so many times as large. Chests are rounded down, everything else up.</summary>
    public static Reward Times(this Reward reward, float factor)
    {
        if (!int.TryParse(reward.Amount, CultureInfo.InvariantCulture, out var amount))
            return reward;
        var exact = amount * factor;
        return reward.WithAmount((int)(reward.Type == RewardType.Chest ? MathF.Floor(exact) : MathF.Ceiling(exact)));
    }
}
