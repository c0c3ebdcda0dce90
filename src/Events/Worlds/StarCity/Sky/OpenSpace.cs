namespace Events;

/// <summary>Takes away the land that comes with every level, and lays a road that one looks through.</summary>
sealed class OpenSpace : Component
{
    static readonly string[] Earthly =
        ["road", "tunnel", "fog", "birds", RoadSigns.Route.Name, RoadSigns.SpeedLimit.Name, RoadSigns.Cows.Name];

    /// <summary>From far below, for the first visit.</summary>
    static readonly Debut Rises = Debut.Slides(new(0, -26, 0)) with { IsThere = false };

    protected override void OnStart()
    {
        var level = Node.GetInParents<Level>()!;
        foreach (var thing in level.Node.Children.Where(IsOutOfPlace).ToArray())
        {
            thing.ActiveSelf = false;
            thing.Destroy();
        }
        // Nobody has to pave anything here.
        foreach (var segment in level.RoadSegments)
            segment.Open(withEffect: false);
        foreach (var place in level.Sites.Take(2).Select(site => level.Map.Anchors.Investor(site).Position))
            level.Node.Add(SteppingStone.Prop.Standing().At(place.X, place.Y, place.Z));
        level.Node.Find("approaches")!.Arriving(Rises);
        foreach (var lot in level.Node.All<BuildingView>().ToArray())
            lot.Node.Arriving(Rises);
        // Its node is the first of the level, so the road is there before the rest.
        var ground = level.Node.Find("ground")!;
        ground.Require<MeshRenderer>().Enabled = false;
        ground.Add(GlassRoad.Of(level.Map));
    }

    static bool IsOutOfPlace(Node thing) => Earthly.Contains(thing.Name) || thing.Name == Buoy.Prop.Name && thing.Transform.LocalPosition.Z < Gate.Z;
}
