using System.Globalization;

namespace Features;

static class MultipliedRewards
{
    /// <summary>The same thing, so many times.</summary>
    public static Reward Times(this Reward reward, int factor) =>
        factor > 1 && int.TryParse(reward.Amount, CultureInfo.InvariantCulture, out var amount) ? reward.WithAmount(amount * factor) : reward;
}
