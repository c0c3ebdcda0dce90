namespace Game;

/// <summary>Names the faces and frames that can be won in a feature, so that the player sees them before and is told how to win them.</summary>
public interface IProfilePrizes
{
    /// <summary>The rewards that give them. The hint is a text, not its key.</summary>
    IEnumerable<(RewardId Prize, string Hint)> Prizes { get; }
}
