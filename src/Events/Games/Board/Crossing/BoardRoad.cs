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
}

/// <summary>Another player, who builds one of the roads with this one.</summary>
public sealed record RoadPartner(string Name, PublicProfile Profile);
