using System.Numerics;
using Robot;

namespace Events.Tests;

public sealed class WorldTrafficTests
{
    public static readonly IReadOnlyDictionary<string, LevelPlan> Worlds =
        new[] { Playground.Plan, StarCity.Plan, Swamp.Plan, Harbor.Plan, Quarry.Plan }.ToDictionary(plan => plan.Id);

    /// <summary>Out of a landmark, over tracks, through water and around an island.</summary>
    [Theory, InlineData("tanks_playground", 24, 1), InlineData("star_city", 6, 1), InlineData("star_city", 24, 2), InlineData("swamp", 26, 3)]
    [InlineData("event_harbor", 24, 4), InlineData("gem_quarry", 12, 5)]
    public void Everybody_is_served_and_gets_home_without_touching_anybody(string world, int visitors, int seed)
    {
        using var drill = new TrafficDrill(Worlds[world], visitors);

        Assert.Empty(drill.PlayAtRandom(minutes: 20, seed));
        Assert.True(drill.Served > visitors * 36, $"{drill.Served} served");
    }

    [Theory, InlineData("tanks_playground"), InlineData("star_city"), InlineData("swamp"), InlineData("event_harbor"), InlineData("gem_quarry")]
    public void Visitors_of_both_sides_come_out_of_the_landmark(string world)
    {
        using var drill = new TrafficDrill(Worlds[world], visitors: 0);

        Assert.All(drill.Level.Sites, site => Assert.Equal(Worlds[world].Gate!.End, site.Queue[1].Path.PointAt(0).Z, .1));
    }

    /// <summary>Somebody who finds no way vanishes, and appears where he wants to go.</summary>
    [Theory, InlineData("tanks_playground"), InlineData("star_city"), InlineData("swamp"), InlineData("event_harbor"), InlineData("gem_quarry")]
    public void Workers_can_walk_from_their_rest_to_each_place_of_work(string world)
    {
        using var drill = new BusinessDrill(Worlds[world]);

        Assert.All(drill.Businesses, business =>
        {
            IEnumerable<Vector3> places = [.. business.Stations.Select(station => station.WorkerPoint), .. business.Site.Spots.Select(spot => spot.ChillPoint)];
            Assert.All(places, place => Assert.All(places, other => Assert.True(drill.Game.Ground.FindPath(place, other, []))));
        });
    }

    /// <summary>Not in the gate, and not beyond the edge of the level.</summary>
    [Fact]
    public void Saucers_in_a_hurry_appear_on_the_road_and_vanish_at_the_door()
    {
        using var drill = new TrafficDrill(StarCity.Plan, visitors: 6);
        var (gate, appeared, vanished) = (StarCity.Plan.Gate!, 0, 0);
        for (var frame = 0; frame < 60 * 120; frame++)
        {
            drill.Game.Step();
            foreach (var car in drill.Cars.Where(car => car.Kind.Warps && car.MovableTransform.Node.ActiveSelf && car.Stunts.Transform.Scale.X is > .01f and < .99f))
            {
                Assert.InRange(car.MovableTransform.Position.Z, gate.End + gate.Threshold, drill.Level.Map.South);
                _ = car.HasServed ? vanished++ : appeared++;
            }
        }
        Assert.True(appeared > 5 && vanished > 5, $"{appeared} and {vanished} moments");
    }

    /// <summary>An invitation shows the slide, too, on a stage far from the highway. All cars there rose into the air.</summary>
    [Fact]
    public void The_slide_in_a_picture_lifts_no_cars()
    {
        using var drill = new TrafficDrill(RedCanyon.Plan, visitors: 6);
        drill.Level.Node.Add(Slide.Model.Standing().At(0, 0, 4000));
        drill.Game.Play(10);

        Assert.NotEmpty(drill.Cars);
        Assert.All(drill.Cars, car => Assert.Equal(Vector3.Zero, car.Stunts.Transform.LocalPosition));
    }

    [Fact]
    public void There_is_only_one_Roxy_and_she_drives_by_again_and_again()
    {
        using var drill = new TrafficDrill(StarCity.Plan, visitors: 6);
        var (road, rounds, isHere) = (drill.Level.Node.Get<SideLaneTraffic>()!, 0, false);
        for (var second = 0; second < 300; second++)
        {
            drill.Game.Play(1);
            var cabs = road.Cars.Count(car => car.Kind.IsOnlyOne);
            Assert.InRange(cabs, 0, 1);
            rounds += !isHere && cabs == 1 ? 1 : 0;
            isHere = cabs == 1;
        }
        Assert.True(rounds > 3, $"{rounds} rounds");
    }
}
