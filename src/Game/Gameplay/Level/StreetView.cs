namespace Game;

/// <summary>What stands along the road: lamps, signs, and what the plan adds.</summary>
static class StreetView
{
    /// <summary>The middle of what the player sees of a level.</summary>
    const float WeatherZ = -8;

    public static void Add(LevelMap map, Node level)
    {
        foreach (var z in map.Lamps)
            level.Add(new Sight(map.Plan.Lamp, RoadCourse.HalfWidth + .95f, z, 180).On(map));
        foreach (var (i, sign) in map.Plan.Signs.Index())
            level.Add(new Sight(sign, -RoadCourse.HalfWidth - 1.1f, Site.RowZ(RoadSide.West, i) + Site.Furniture, 8).On(map));
        foreach (var sight in map.Plan.Sights)
            level.Add(sight.On(map));
        level.Add(new Node("weather") { map.Plan.Weather() }.At(map.Road.X(WeatherZ), 0, WeatherZ));
    }
}
