using System.Numerics;

namespace Game;

/// <summary>Works out from its plan what the camera of a level may show: never the ends of the road, always what is open.</summary>
static class CameraLimits
{
    /// <summary>From the middle of the picture to its upper edge, for each metre of height.</summary>
    const float Up = .62f;

    const float Lowest = 52, Highest = 104, Usual = 98;

    public static CameraLevelMovementBoundaries Level(LevelMap map)
    {
        var (north, south) = (Farthest(map, Usual).Min, Farthest(map, Usual).Max);
        return new([new(map.Road.X(north.Y) - 14, north.Y), new(map.Road.X(north.Y) + 14, north.Y), new(map.Road.X(south.Y) + 14, south.Y), new(map.Road.X(south.Y) - 14, south.Y)])
            { MinHeight = Lowest, MaxHeight = Highest };
    }

    /// <summary>One for each number of businesses that are open.</summary>
    public static IReadOnlyList<CameraMovementBoundaries> Steps(LevelMap map) => [.. Enumerable.Range(1, map.Sites.Count).Select(open =>
    {
        var sites = map.Sites.Take(open).ToArray();
        var far = Farthest(map, Highest);
        // A step shows what is open and what comes next, and looks at the latest.
        var middle = sites.Average(site => site.Center.Z) * .4f + sites[^1].Center.Z * .6f;
        middle = Math.Clamp(middle, far.Min.Y, far.Max.Y);
        return new CameraMovementBoundaries(new(map.Road.X(middle) - .8f, 0, middle), Usual, Farthest(map, Lowest), far, Lowest, Highest);
    })];

    /// <summary>Where the middle of the picture can go at a height so that neither end of the level comes into sight.</summary>
    static CameraArea Farthest(LevelMap map, float height)
    {
        var (north, south) = (map.NorthernLots - 34 + height * Up, map.SouthernLots + 6 - height * .14f);
        if (north > south)
            north = south = (north + south) / 2;
        // From high up the whole width is in sight; from close by one looks to the sides.
        var aside = Math.Max(2, 16 - height * .14f);
        var x = map.Road.X((north + south) / 2);
        return new(new(x - aside, north), new(x + aside, south));
    }
}
