namespace Art;

/// <summary>The colours of a road: its surface, the tracks of the wheels, the pale edges and the lines in the middle.</summary>
public sealed record RoadLook(Finish Surface, Finish Tracks, Finish Edge, Finish Middle)
{
    /// <summary>Years of sun and trucks have left patches and sealed cracks.</summary>
    public bool IsWorn { get; init; } = true;

    public static readonly RoadLook Asphalt = new(0x626675, 0x6B6F7E, 0xFFF6E0, 0xFFBE2A);
}
