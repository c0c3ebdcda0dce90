namespace Events;

/// <summary>One of the roads that are built side by side.</summary>
/// <param name="Miles">The miles that the player and his partner have built.</param>
/// <param name="Length">The miles of the whole road.</param>
/// <param name="Partner">Null: nobody builds it with the player yet.</param>
public sealed record BoardRoad(int Miles, int Length, RoadPartner? Partner)
{
    /// <summary>The number of pieces in a road.</summary>
    public const int Pieces = 4;

    public float Built => Math.Clamp((float)Miles / Length, 0, 1);

    /// <summary>How many pieces are finished.</summary>
    public int Done => Miles * Pieces / Length;

    /// <summary>For each piece that isn't finished, how many miles it takes to get there.</summary>
    public IEnumerable<int> Missing => from piece in Enumerable.Range(Done, Pieces - Done) select (piece + 1) * Length / Pieces - Math.Max(Miles, piece * Length / Pieces);
}

/// <summary>Another player, who builds one of the roads together with the player.</summary>
public sealed record RoadPartner(string Name, PublicProfile Profile);
