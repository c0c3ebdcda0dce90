using System.Numerics;

namespace Game;

/// <summary>Where the player may look in a level, and where he looks first.</summary>
/// <param name="Area">Corners of the ground that may be in the middle of the picture.</param>
public sealed record CameraLimits(IReadOnlyList<Vector2> Area, LevelView Start)
{
    /// <summary>How far the edge gives under a finger that pulls on.</summary>
    const float Give = 9;

    /// <summary>The road from the first lots to a little beyond the last open one, so that the player sees what comes next.</summary>
    public static CameraLimits Of(LevelMap map, Func<Site, bool> isOpen, bool tilts)
    {
        const float margin = 12, aside = 9, ahead = 15;
        // Investors wait at the first two lots, open or not.
        var lastOpen = map.Sites.Where((site, index) => index < 2 || isOpen(site)).Min(site => site.Center.Z);
        var (north, south) = (Math.Max(map.NorthernLots + margin, lastOpen - ahead), map.SouthernLots - margin);
        float[] steps = [north, float.Lerp(north, south, .33f), float.Lerp(north, south, .67f), south];
        return new(
            [.. steps.Select(z => new Vector2(map.Road.X(z) - aside, z)), .. steps.Reverse().Select(z => new Vector2(map.Road.X(z) + aside, z))],
            new(new(map.Road.X(-17) - 1, -17), LevelView.Usual, tilts)
            {
                AngleAreas = [.. map.Sites.Where(site => site.Track.Count > 0).Select(CameraAngleArea.AtTrack)],
            });
    }

    public LevelView Clamp(LevelView view) => view with { Ground = Clamp(view.Ground), Distance = ClampDistance(view.Distance) };

    public static float ClampDistance(float distance) => Math.Clamp(distance, LevelView.Nearest, LevelView.Farthest);

    /// <summary>The nearest point inside.</summary>
    public Vector2 Clamp(Vector2 point)
    {
        if (Contains(point))
            return point;
        var nearest = Area[0];
        for (var i = 0; i < Area.Count; i++)
        {
            var (from, to) = (Area[i], Area[(i + 1) % Area.Count]);
            var share = Vector2.Dot(point - from, to - from) / Math.Max((to - from).LengthSquared(), 1e-9f);
            var onEdge = Vector2.Lerp(from, to, Math.Clamp(share, 0, 1));
            if (Vector2.DistanceSquared(point, onEdge) < Vector2.DistanceSquared(point, nearest))
                nearest = onEdge;
        }
        return nearest;
    }

    /// <summary>Gives way beyond the edge, ever less the further it goes.</summary>
    public Vector2 Resist(Vector2 point)
    {
        var inside = Clamp(point);
        var beyond = Vector2.Distance(point, inside);
        return beyond < 1e-4f ? point : inside + (point - inside) / beyond * Give * (1 - MathF.Exp(-beyond / Give));
    }

    bool Contains(Vector2 point)
    {
        var isInside = false;
        for (int i = 0, j = Area.Count - 1; i < Area.Count; j = i++)
            if (Area[i].Y > point.Y != Area[j].Y > point.Y &&
                point.X < (Area[j].X - Area[i].X) * (point.Y - Area[i].Y) / (Area[j].Y - Area[i].Y) + Area[i].X)
                isInside = !isInside;
        return isInside;
    }
}
