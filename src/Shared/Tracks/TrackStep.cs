namespace Shared;

/// <param name="From">The score that reaches it.</param>
/// <param name="Rewards">The first is for everybody, each further one for those who have bought its row.</param>
public sealed record TrackStep(double From, IReadOnlyList<Reward> Rewards);

/// <summary>One reward of a track.</summary>
/// <param name="Step">Counted from 0.</param>
/// <param name="Row">0 is the free one.</param>
public readonly record struct TrackPlace(int Step, int Row);

public enum TrackPlaceState
{
    /// <summary>The score doesn't reach it yet.</summary>
    Closed,

    /// <summary>It was reached. Its row has to be bought.</summary>
    Locked,
    Ready,
    Taken,
}
