using Game;

namespace Balance;

/// <summary>Rewards as documents have them.</summary>
static class Rewards
{
    public static object Of(RewardId id, RewardType type, string amount, RewardSource? source = null) => new { Source = source?.Value, Par0 = id, Par1 = type, Par2 = amount };
}
