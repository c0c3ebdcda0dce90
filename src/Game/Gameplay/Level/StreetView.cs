using Engine;

namespace Game;

/// <summary>What stands along the road: lamps, signs, and what the plan adds.</summary>
static class StreetView
{
    static readonly Prop[] Signs = [RoadSigns.Route, RoadSigns.SpeedLimit, RoadSigns.Cows];

    public static void Add(LevelMap map, Node level)
    {
        var road = map.Road;
        for (var gap = map.EasternGap; gap > map.North; gap -= Site.Row)
            Stand(Street.Lamp, RoadCourse.HalfWidth + .95f, gap, 180);
        for (var i = 0; i < Signs.Length; i++)
            Stand(Signs[i], -RoadCourse.HalfWidth - 1.1f, map.WesternGap + .5f - i * Site.Row, 8);
        foreach (var sight in map.Plan.Sights)
            Stand(sight.Prop, sight.East, sight.Z, sight.Turn, sight.Scale);

        void Stand(Prop prop, float east, float z, float turn, float scale = 1) =>
            WildsView.Put(level, prop, road.X(z) + east, Math.Max(0, GroundView.Height(map, road.X(z) + east, z)), z, turn, scale);
    }
}
