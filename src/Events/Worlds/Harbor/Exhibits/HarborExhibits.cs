using Gallery;
using Robot;

namespace Events;

/// <summary>The harbor from its first evening to its best, and each of its houses at work.</summary>
sealed class HarborExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return new("harbor", "harbor-fresh", game => Show(game, open: 0));
        yield return new("harbor", "harbor-begun", game => Show(game, open: 1));
        yield return new("harbor", "harbor-half-built", game => Show(game, open: 3, level: 30));
        yield return new("harbor", "harbor-complete", game => Show(game, open: 6, level: 100));
        yield return new("harbor", "harbor-renovated", game =>
        {
            foreach (var house in Show(game, open: 6, level: 100).Level.Node.All<BuildingView>())
                house.Look = BuildingLook.Renovated;
        });
        yield return new("harbor", "harbor-played", game => Show(game, open: 6, level: 60, minutes: 2));
        yield return new("harbor", "harbor-opening", game => Arrival.PlayAll(Show(game, open: 0).Level, wait: .5f));
        foreach (var plot in Harbor.Plan.Plots)
            yield return new("harbor-at-work", $"{Business.Model(plot.Business.Type).Name.Replace(' ', '-')}-in-the-harbor", game => Visit(game, plot.Business));
        yield return new("harbor", "harbor-customers", game => Look(game, new(0, 4), LevelView.Nearest, Open(game, 6, 100)));
        yield return new("harbor", "harbor-machine", game => Look(game, new(-10, -24), LevelView.Nearest, Open(game, 6, 100)));
        yield return new("harbor", "harbor-hosts", game => Look(game, new(7, -6), LevelView.Nearest, Open(game, 6, 100)));
        yield return new("harbor", "harbor-ferry", game => Look(game, new(0, -54), 90, Open(game, 6, 100)));
    }

    static BusinessDrill Show(Runtime game, int open, int level = 1, int minutes = 0)
    {
        var drill = Open(game, open, level);
        game.Play(minutes * 60);
        Look(game, new(.1f, -12), 134, drill);
        return drill;
    }

    static void Visit(Runtime game, StationId business)
    {
        var drill = Open(game, 6, 50);
        var site = drill.Level.GetSite(business)!;
        Look(game, new(site.Center.X, site.Center.Z), LevelView.Nearest, drill);
    }

    /// <summary>The first businesses are open, the others are for sale.</summary>
    static BusinessDrill Open(Runtime game, int count, int level)
    {
        var drill = new BusinessDrill(Harbor.Plan, game, dressed: true);
        foreach (var plot in Harbor.Plan.Plots.Take(count))
        {
            drill.Stats.SetStationLevel(plot.Business, level);
            for (var worker = 0; worker < Math.Min(4, 1 + level / 25); worker++)
                drill.Stats.AddEmployee(plot.Business, worker);
        }
        // Some collect by themselves, so that one sees the cars.
        foreach (var business in drill.Businesses.Where(business => business.Site.Number % 3 > 0))
            business.Building.Stat.AutoCollect.Value = true;
        drill.Stats.AddVisitors(count * 4 - drill.Stats.VisitorAmount.CurrentValue);
        foreach (var box in drill.Level.Node.All<BuildingBoxUI>(includeInactive: false).ToArray())
            box.Node.All<Button>().First().Click();
        if (count > 0)
        {
            game.Play(40);
            drill.TapPins();
            game.Play(3);
        }
        return drill;
    }

    static void Look(Runtime game, System.Numerics.Vector2 ground, float distance, BusinessDrill drill)
    {
        var (camera, pose) = (new Node("camera") { new Camera { Lighting = Harbor.Plan.Light } }, new LevelView(ground, distance).Pose);
        camera.Transform.SetPose(pose.Position, pose.Rotation);
        game.Scenes.Active.Add(camera);
        game.Loop.On(Phase.Update, () =>
        {
            if (game.Clock.Frame % 600 == 0)
                drill.TapPins();
        }, nameof(HarborExhibits));
    }
}
