namespace Shared;

/// <param name="From">The score that the step takes.</param>
/// <param name="Rewards">The first is for everybody, each further one for those who have bought its row.</param>
public sealed record TrackStep(double From, IReadOnlyList<Reward> Rewards);

/// <summary>One reward of a track.</summary>
/// <param name="Step">Counted from 0.</param>
/// <param name="Row">0 is the free one.</param>
public readonly record struct TrackPlace(int Step, int Row);

public enum TrackPlaceState
{
    /// <summary>The score hasn't reached the step yet.</summary>
    Closed,

    /// <summary>The step was reached, but its row has to be bought.</summary>
    Locked,
    Ready,
    Taken,
}
