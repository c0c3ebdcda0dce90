using Art;
using Game;

namespace Robot;

/// <summary>Levels that nobody would think of: any businesses in any places along a winding road.</summary>
public static class RandomPlans
{
    /// <summary>How far a road may go aside for each metre ahead. Roads that wind more can bend too sharply where they leave for their tunnel.</summary>
    const float Steepest = .26f;

    /// <summary>Only businesses of the campaign. Events come and go, and the same seed has to make the same level for ever.</summary>
    static readonly StationType[] Businesses = [.. Business.Types.Where(type => type <= StationType.StarView)];

    /// <summary>One business with a track on each side of the road, for tanks.</summary>
    public static LevelPlan ProvingGround(ActivityKind activity) => new($"{activity}", Land.Nevada,
        [new(StationType.CarService, RoadSide.West, 1) { Activity = activity }, new(StationType.GasStation, RoadSide.East, 1) { Activity = activity }])
    {
        Visitors = CarsConfig.Tanks, Wilds = new() { Mesas = 0 },
    };

    public static LevelPlan Make(int seed)
    {
        var random = new Random(seed);
        var businesses = Businesses.ToArray();
        random.Shuffle(businesses);
        var rows = random.Next(1, 6);
        var places = (from row in Enumerable.Range(0, rows) from side in Enum.GetValues<RoadSide>() select (row, side)).ToArray();
        random.Shuffle(places);
        var plots = places.Take(random.Next(1, places.Length + 1)).Zip(businesses, (place, business) => new Plot(business, place.side, place.row));

        var course = new List<RoadPoint>();
        if (random.Next(3) > 0)
            for (float z = -60, step = 0; z < 40; z += step = 20 + random.NextSingle() * 10)
            {
                var x = (random.NextSingle() - .5f) * 8;
                course.Add(new(step == 0 ? x : Math.Clamp(x, course[^1].X - Steepest * step, course[^1].X + Steepest * step), z));
            }
        return new($"random {seed}", Land.All[seed % Land.All.Count], [.. plots]) { Course = course, Wilds = new() { Seed = seed } };
    }
}
