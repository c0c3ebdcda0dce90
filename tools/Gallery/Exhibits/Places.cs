using System.Numerics;

namespace Gallery;

/// <summary>The places of the campaign before anything is built there, from end to end, and what is for sale in them.</summary>
sealed class Places : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        foreach (var plan in Campaign.Levels)
            yield return new("places", plan.Id.Replace('_', '-'), game => Survey(game, plan));
        foreach (var plan in Campaign.Levels)
            foreach (var attraction in plan.Attractions)
                foreach (var (state, prop) in new[] { ("before", attraction.Before.Prop), ("after", attraction.After) })
                    yield return new("attractions", $"{attraction.Name.Replace('_', '-')}-{state}",
                        game => Visit(game, plan, attraction.Before with { Prop = prop }));
        yield return new LevelExhibit("attractions", "attraction-bought", level => Offer(level).Unlock());
        yield return new("levels", "anchors", ShowAnchors);
    }

    static void Survey(Runtime game, LevelPlan plan)
    {
        var map = Show(game, plan, new(0, -12), 215);
        foreach (var attraction in plan.Attractions)
            game.Scenes.Active.Add((attraction.Before with { Prop = attraction.After }).On(map));
    }

    static void Visit(Runtime game, LevelPlan plan, Sight sight)
    {
        var place = sight.PlaceOn(new(plan));
        game.Scenes.Active.Add(sight.On(Show(game, plan, new(place.X, place.Z - 3), LevelView.Nearest)));
    }

    /// <summary>An attraction on offer, on the stage of the first level, which has none of its own.</summary>
    public static UnlockableObjectComponent Offer(Scope level)
    {
        var rex = Campaign.Level(1).Attractions[0];
        var offer = new UnlockableObjectComponent(0, rex with { Before = rex.Before with { East = -11, Z = 26 } }, new(80));
        level.Get<ICurrentLevel>().Level.Node.Add(new Node(rex.Name) { offer });
        level.Get<MCamera>().CameraMover.SetTo(offer.Transform.Position);
        offer.Activate();
        return offer;
    }

    /// <summary>Cones on the anchors around the stage.</summary>
    static void ShowAnchors(Runtime game)
    {
        var map = Show(game, Campaign.Levels[^1], new(-4, 22), 100);
        foreach (var mark in map.Sites.Take(2).Select(map.Anchors.Investor).Append(map.Anchors.Seasonal).Append(map.Anchors.FlashTrap))
        {
            var cone = Street.Cone.Standing();
            cone.Transform.SetPose(mark.Position, mark.Rotation);
            cone.Transform.LocalScale = new(3);
            game.Scenes.Active.Add(cone);
        }
    }

    static LevelMap Show(Runtime game, LevelPlan plan, Vector2 ground, float distance)
    {
        var level = LevelBuilder.Build(plan);
        foreach (var lot in level.Node.All<BuildingView>())
            lot.Look = BuildingLook.Empty;
        var (camera, pose) = (new Node("camera") { new Camera { Lighting = plan.Light } }, new LevelView(ground, distance).Pose);
        camera.Transform.SetPose(pose.Position, pose.Rotation);
        game.Scenes.Active.Add(level.Node);
        game.Scenes.Active.Add(camera);
        return level.Map;
    }
}
