namespace Game;

/// <summary>The investor's offer.</summary>
/// <param name="Factor">What the player's cards and purchases make of it, contained in the reward.</param>
/// <param name="MaxReward">The reward if all stations collected by themselves.</param>
public sealed record InvestorPopupModel(SafeDouble Reward, float Factor, bool IsFree, bool AllAutomated, SafeDouble MaxReward)
{
    /// <summary>Otherwise there is no advice that he would understand.</summary>
    public bool KnowsAutomation { get; init; } = true;

    /// <summary>What comes with the money.</summary>
    public IReadOnlyList<InvestorGift> Gifts { get; init; } = [];
}
