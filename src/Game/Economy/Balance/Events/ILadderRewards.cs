namespace Game;

/// <summary>Lets a feature put its own rewards on the ladder of a festival.</summary>
public interface ILadderRewards
{
    /// <param name="step">Counted from 1.</param>
    /// <returns>None where it leaves the ladder's own.</returns>
    Reward? GetReward(HybridEventType festival, int step);
}
