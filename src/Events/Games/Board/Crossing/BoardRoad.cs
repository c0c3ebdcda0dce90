namespace Events;

/// <summary>One of the roads that are open side by side.</summary>
/// <param name="Miles">Of both builders together.</param>
/// <param name="Length">So many miles, and it is done.</param>
/// <param name="Partner">None has been found yet.</param>
public sealed record BoardRoad(int Miles, int Length, RoadPartner? Partner)
{
    /// <summary>It is built of so many pieces.</summary>
    public const int Pieces = 4;

    public float Built => Math.Clamp((float)Miles / Length, 0, 1);

    /// <summary>Pieces that stand.</summary>
    public int Done => Miles * Pieces / Length;

    /// <summary>What each of the others still takes.</summary>
    public IEnumerable<int> Missing => from piece in Enumerable.Range(Done, Pieces - Done) select (piece + 1) * Length / Pieces - Math.Max(Miles, piece * Length / Pieces);
}

/// <summary>Another player, who builds one of the roads with this one.</summary>
public sealed record RoadPartner(string Name, PublicProfile Profile);
