using System.Numerics;

namespace Game;

/// <summary>A landmark across the road. Everybody comes out of it on both lanes, and drives on to the south.</summary>
/// <param name="Landmark">Open to the south.</param>
/// <param name="Depth">Metres from its middle to where the road ends inside it.</param>
public sealed record RoadGate(Sight Landmark, float Depth)
{
    /// <summary>Metres in which cars that come out of the gate grow to their size, where the player could see them appear from nowhere.</summary>
    public float Threshold { get; init; }

    /// <summary>Where the road ends, south of the level's origin.</summary>
    public float End => Landmark.Z - Depth;

    /// <summary>The corners of the part of the gate that the camera should show.</summary>
    public IReadOnlyList<Vector3> Mouth(LevelMap map)
    {
        const float half = 5, height = 6;
        return [.. from x in new[] { -half, half } from y in new[] { 0, height } select Landmark.PlaceOn(map) + new Vector3(x, y, 0)];
    }
}
