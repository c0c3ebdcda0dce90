using System.Numerics;

namespace Game;

/// <summary>A stone in the way that gives cars a knock.</summary>
public sealed record GroundStone(Vector3 Position)
{
    public const float Radius = 1.6f;

    /// <summary>The force of a knock right over the stone, and at the edge of its reach.</summary>
    const float CentrePower = 4, RimPower = 2.2f;

    /// <summary>The stones on the track of a business, left and right in turn.</summary>
    public static IEnumerable<GroundStone> Along(Site site) => site.Plot.Activity != ActivityKind.Ride ? []
        : Enumerable.Range(0, 4).Select(i => new GroundStone(site.At(i * 3 - 8, site.Exit + (i % 2 == 0 ? .8f : -.8f))));

    /// <summary>The push to the side and to the front for a car; none for one that is too far away.</summary>
    /// <param name="offset">From the car to the stone, as the car sees it.</param>
    public static Vector2 CalculateImpact(Vector2 offset) => offset.Length() is var distance and > 1e-5f and <= Radius
        ? offset / distance * float.Lerp(CentrePower, RimPower, distance / Radius)
        : Vector2.Zero;
}
