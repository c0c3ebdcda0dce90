namespace Game;

/// <summary>Names the faces and frames that a feature has to give. The player sees them before he has won them, and is told how.</summary>
public interface IProfilePrizes
{
    /// <summary>By the rewards that stand for them. The hint is a text, not its key.</summary>
    IEnumerable<(RewardId Prize, string Hint)> Prizes { get; }
}
