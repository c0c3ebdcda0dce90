using System.Numerics;

namespace Game.Tests;

/// <summary>Every level has the free ground that stories and events need.</summary>
public class GroundTests
{
    /// <summary>Between these heights things are in the way of people and cars.</summary>
    const float Step = .3f, Head = 3.5f;

    static readonly int[] SectionsOf = [1, 2, 2, 2, 2, 3, 2, 2, 3, 3, 3, 3, 3, 3, 3, 3, 3, 4];

    public static TheoryData<int, int> Sections => [.. SectionsOf.Index()];

    [Theory, MemberData(nameof(Sections))]
    public void The_stage_and_all_anchors_are_clear_and_the_saucer_finds_the_cars(int number, int sections)
    {
        using var game = new Runtime();
        var plan = Campaign.Levels[number];
        var level = LevelBuilder.Build(plan);
        var (map, anchors) = (level.Map, level.Map.Anchors);
        Assert.Equal((StationType.GasStation, sections, number > 0), (plan.Plots[0].Business.Type, level.RoadSegments.Count, plan.HasPassingTraffic));
        Assert.NotEqual(plan.Id, plan.Id.Localized());
        Assert.Single(Campaign.Levels, other => other.Id == plan.Id);

        foreach (var lot in level.Node.All<BuildingView>())
            lot.Look = BuildingLook.Renovated;
        foreach (var attraction in plan.Attractions)
            level.Node.Add(attraction.Before.On(map), (attraction.Before with { Prop = attraction.After }).On(map));
        var obstacles = Obstacles(level.Node).ToArray();
        Assert.Empty(obstacles.Where(obstacle => IsOnStage(obstacle.Place)).Select(obstacle => obstacle.Name).Distinct());

        Pose[] beside = [anchors.Seasonal, anchors.FlashTrap, anchors.Investor(map.Sites[0]), anchors.Investor(map.Sites[1])];
        Assert.All(beside, mark =>
        {
            AssertClear(mark.Position, .45f);
            Assert.InRange(map.FromRoad(mark.Position.X, mark.Position.Z), RoadCourse.HalfWidth + .5f, map.Plain);
            Assert.Single(beside, other => Across(other.Position, mark.Position) < 1);
        });

        // A car that leaves the gas station can be stopped on its way, and all end up on the same road.
        Assert.All(map.Sites[0].Spots, spot => Assert.True(spot.FromStation.Count > 1 && spot.FromStation[^1] == map.Sites[0].Spots[0].FromStation[^1]));
        foreach (var site in map.Sites)
            Assert.All(site.Spots, spot => Assert.True(Passes(spot.FromStation, anchors.UfoStealPoint(site))));
        Assert.All(Enum.GetValues<RoadSide>(), side => Assert.Contains(level.Lanes, lane => Passes(lane, anchors.UfoStealPoint(side))));
        var roofs = level.Node.All<MeshRenderer>().Where(thing => thing.CastsShadow && thing.Mesh is not null).Select(thing => thing.Bounds).ToArray();
        foreach (var flight in new[] { anchors.UfoFlightIn, anchors.UfoFlightOut })
            for (var metre = 0; metre < flight.Length; metre++)
                Assert.DoesNotContain(roofs, box => Vector3.Clamp(flight.PointAt(metre), box.Min, box.Max) == flight.PointAt(metre));

        void AssertClear(Vector3 place, float radius) =>
            Assert.Empty(obstacles.Where(obstacle => Across(obstacle.Place, place) < radius).Select(obstacle => $"{obstacle.Name} at {place:0}").Distinct());

        bool IsOnStage(Vector3 place) =>
            Math.Abs(place.X - anchors.Stage.X) < Anchors.StageWidth / 2 && Math.Abs(place.Z - anchors.Stage.Z) < Anchors.StageLength / 2;
    }

    /// <summary>Points along the edges of everything that stands on the level.</summary>
    static IEnumerable<(string Name, Vector3 Place)> Obstacles(Node level)
    {
        foreach (var thing in level.All<MeshRenderer>().Where(thing => thing is { Mesh: not null, Moves: false, ForcedOff: false }))
        {
            var (corners, indices) = (Array.ConvertAll(thing.Mesh!.Positions, thing.Transform.ToWorld), thing.Mesh.Indices);
            for (var i = 0; i < indices.Length; i++)
                for (var share = 0f; share < 1; share += .25f)
                    if (Vector3.Lerp(corners[indices[i]], corners[indices[i - i % 3 + (i + 1) % 3]], share) is { Y: > Step and < Head } place)
                        yield return (thing.Mesh.Name, place);
        }
    }

    static bool Passes(IEnumerable<TravelPathParameter> way, Vector3 point) =>
        way.Any(leg => Enumerable.Range(0, (int)leg.Path.Length + 1).Any(metre => Across(leg.Path.PointAt(metre), point) < 1));

    static float Across(Vector3 a, Vector3 b) => (a - b with { Y = a.Y }).Length();
}
