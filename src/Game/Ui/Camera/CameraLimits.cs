using System.Numerics;

namespace Game;

/// <summary>The ground that the player may look at, and the view with which he begins. Both depend on the lots that are open.</summary>
/// <param name="Near">Corners of the ground that may be in the middle of the picture when he is nearest.</param>
/// <param name="Far">The same corners when he is farthest: he sees more from there, and has less far to go.</param>
public sealed record CameraLimits(IReadOnlyList<Vector2> Near, IReadOnlyList<Vector2> Far, LevelView Start)
{
    /// <summary>The road along the open lots, and a little beyond them, so that the player sees what comes next.</summary>
    /// <param name="screen">The size of the screen in pixels.</param>
    /// <param name="step">The step of the level's stars, which decides what attractions are for sale.</param>
    public static CameraLimits Of(LevelMap map, Func<Site, bool> isOpen, Vector2 screen, ZoomTilt? tilt = null, int step = int.MaxValue)
    {
        var eye = new LevelView(default, LevelView.Usual, tilt)
        {
            Turn = LevelView.TurnFor(screen),
            AngleAreas = [.. map.Sites.Where(site => site.Track.Count > 0).Select(CameraAngleArea.AtTrack)],
        };
        var start = new Framing(screen).StartView(eye, map.Sites, [.. map.Sites.Where(site => site.Number == 0 || isOpen(site))],
            [map.Plan.Gate?.Mouth(map) ?? [], .. map.Plan.Attractions.Select(attraction => attraction.Price(map)), map.Landmark]);
        var offered = map.Plan.Attractions.Where(attraction => attraction.OfferedAt <= step).Select(attraction => attraction.Before.PlaceOn(map).Z).ToList();
        // Investors wait at the first two lots, open or not. The window of an attraction needs as much room above it as that of a lot.
        var north = map.Sites.Where(site => site.Number < 2 || isOpen(site)).Select(site => site.Center.Z).Concat(offered).Min() - Lot.Back;
        // No bar hides where the cars come from in a window that lies.
        var bar = Lying.Is(screen) ? 0 : 8;
        // Attractions may stand farther from the road than lots, and a window that stands shows little at its sides.
        var aside = Lying.Is(screen) || offered.Count == 0 ? 4 : 15;
        return new(Outline(aside: 15, ahead: 8, behind: bar - 6), Outline(aside, ahead: 0, behind: bar - 28), start);

        Vector2[] Outline(float aside, float ahead, float behind)
        {
            var (from, to) = (Math.Min(north - ahead, start.Ground.Y - 8), Math.Max(map.SouthernLots + behind, start.Ground.Y + 1));
            var width = Math.Max(aside, map.FromRoad(start.Ground.X, start.Ground.Y) + 1);
            Vector2[] road = [.. Enumerable.Range(0, 6).Select(step => float.Lerp(from, to, step / 5f)).Select(z => new Vector2(map.Road.X(z), z))];
            return [.. road.Select(point => point - new Vector2(width, 0)), .. road.Reverse().Select(point => point + new Vector2(width, 0))];
        }
    }

    public PanArea AreaOf(LevelView view) => new(Near, Far, view.Zoom);

    public LevelView Clamp(LevelView view) =>
        view with { Ground = AreaOf(view).Clamp(view.Ground), Distance = view.ClampDistance(view.Distance) };
}
