namespace Game;

/// <summary>The investor's offer.</summary>
/// <param name="Factor">The factor of the player's cards and purchases. The reward already contains it.</param>
/// <param name="MaxReward">The sum in his advice: what a long film of his is worth to a player whose stations all collect by themselves.</param>
public sealed record InvestorPopupModel(SafeDouble Reward, float Factor, bool IsFree, bool AllAutomated, SafeDouble MaxReward)
{
    /// <summary>Whether the player has seen a station collect its income by itself. Otherwise the popup's advice about it would mean nothing to him.</summary>
    public bool KnowsAutomation { get; init; } = true;

    /// <summary>The investor's first gift. It can't be turned down, so that nobody does so by mistake.</summary>
    public bool IsFirst { get; init; }

    /// <summary>What comes with the money.</summary>
    public IReadOnlyList<InvestorGift> Gifts { get; init; } = [];
}
