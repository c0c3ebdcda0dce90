namespace Game;

/// <summary>Lets a feature put its own rewards on the ladder of a festival, in place of others or beside them.</summary>
public interface ILadderRewards
{
    /// <param name="rewards">The rewards that the step has so far.</param>
    /// <param name="step">Counted from 1.</param>
    IReadOnlyList<Reward> Change(IReadOnlyList<Reward> rewards, HybridEventType festival, int step);
}
