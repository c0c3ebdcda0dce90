namespace Game;

/// <summary>The investor's offer.</summary>
/// <param name="Factor">The factor of the player's cards and purchases. The reward already contains it.</param>
/// <param name="MaxReward">The sum in his advice: what a long film of his is worth to a player whose stations all collect by themselves.</param>
public sealed record InvestorPopupModel(SafeDouble Reward, float Factor, bool IsFree, bool AllAutomated, SafeDouble MaxReward)
{
    /// <summary>Whether he tells how much more there would be if all stations collected by themselves.</summary>
    public bool HasAdvice { get; init; } = true;

    /// <summary>The investor's first gift. It can't be turned down, so that nobody does so by mistake.</summary>
    public bool IsFirst { get; init; }

    /// <summary>What comes with the money.</summary>
    public IReadOnlyList<InvestorGift> Gifts { get; init; } = [];
}
