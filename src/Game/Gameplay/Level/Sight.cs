using System.Numerics;

namespace Game;

/// <summary>A thing that stands somewhere along the road.</summary>
/// <param name="East">Metres from the middle of the road; negative to the west.</param>
/// <param name="Z">Metres south of the level's origin, which lies in the southernmost row.</param>
/// <param name="Turn">Degrees clockwise seen from above.</param>
public sealed record Sight(Prop Prop, float East, float Z, float Turn = 0, float Scale = 1)
{
    /// <summary>Metres around its middle where nothing grows.</summary>
    public float Room { get; init; } = 1.5f;

    /// <summary>How it comes before the player's eyes, in the order of the plan; otherwise it has always been there.</summary>
    public Debut? Arrives { get; init; }

    public Vector3 PlaceOn(LevelMap map)
    {
        var x = map.Road.X(Z) + East + map.Road.Aside(East, Z);
        return new(x, Math.Max(0, GroundView.Height(map, x, Z)), Z);
    }

    /// <summary>Makes the thing, standing in its place.</summary>
    public Node On(LevelMap map)
    {
        var place = PlaceOn(map);
        return Prop.Standing().At(place.X, place.Y, place.Z).Turned(Turn).Scaled(Scale).Arriving(Arrives);
    }

    /// <summary>The same thing in several places, each turned and grown a little differently.</summary>
    public static IEnumerable<Sight> Several(Prop prop, float scale, params (float East, float Z)[] places) =>
        places.Select((place, i) => new Sight(prop, place.East, place.Z, i * 47 % 80 - 40, scale * (1 + (i * 2 % 3 - 1) * .14f)) { Room = scale * .8f });
}
