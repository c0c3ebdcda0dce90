using System.Numerics;
using Robot;

namespace Game.Tests;

public sealed class WorkerPlaceTests
{
    [Theory, InlineData(RoadSide.West), InlineData(RoadSide.East)]
    public void No_worker_stands_within_another_or_before_a_door(RoadSide first)
    {
        using var drill = new BusinessDrill(new("all", Land.Nevada,
            [.. Business.Types.Select((type, i) => new Plot(type, i % 2 == 0 ? first : (RoadSide)(-(int)first), i / 2))]));

        Assert.All(drill.Businesses, business =>
        {
            Vector3[] posts = [.. business.Stations.Select(station => station.WorkerPoint)];
            IEnumerable<Vector3> doors = business.Service.Errand is { } errand ? business.Stations.Select(station => errand.Place(business.Site, station.Index)) : [];
            Assert.All(posts, post => Assert.Single(posts, other => Vector3.Distance(other, post) < .45f));
            Assert.DoesNotContain(doors, door => posts.Any(post => Vector3.Distance(post, door) < .6f));
        });
    }

    [Fact]
    public void Drivers_who_wait_at_one_door_stand_side_by_side()
    {
        using var drill = new TrafficDrill(new("one", Land.Nevada, [new(StationType.Bath, RoadSide.East, 0)]) { HasPassingTraffic = false }, visitors: 5, workers: 1);
        var most = 0;
        for (var second = 0; second < 60; second++)
        {
            drill.Game.Play(1);
            Vector3[] waiting = [.. drill.Services.Get<Infos>().All<CharacterInfo>()
                .Where(person => person.Node.IsActive && person.State.CurrentValue == CharacterState.Idle).Select(person => person.Transform.Position)];
            Assert.All(waiting, place => Assert.Single(waiting, other => Vector3.Distance(other, place) < .45f));
            most = Math.Max(most, waiting.Length);
        }
        Assert.True(most > 2, $"{most} at once");
    }
}
