using System.Numerics;

namespace Game;

/// <summary>Turns a plan into a level.</summary>
public static class LevelBuilder
{
    /// <param name="dressed">Without its looks a level is built much faster and plays just the same.</param>
    public static Level Build(LevelPlan plan, bool dressed = true)
    {
        plan.PrepareCars();
        var map = new LevelMap(plan);
        var network = new RoadNetwork(map);
        var level = new Level(map, network) { IsDressed = dressed };
        var node = new Node(plan.Id) { level };
        if (plan.HasPassingTraffic)
            node.Add(new SideLaneTraffic());
        if (dressed)
            Dress(map, node);
        Paving.Add(map, node, dressed);
        node.Add(Walkable(map));
        var roads = level.Roads;
        foreach (var path in level.Paths)
            path.Measure(roads);
        if (plan.MainBuilding is { } building)
            node.Add(MainBuilding.Make(map, building, dressed));
        return level;
    }

    /// <summary>Where people can walk: everywhere but through houses and parked cars, and over a gorge.</summary>
    static Node Walkable(LevelMap map)
    {
        const float width = 90;
        Vector2 parked = new(2.1f, 4.8f), waiting = new(4.3f, 1.8f);
        var ground = new Node("walkable ground") { new WalkableArea(new Vector2(width, map.South - map.North)) };
        ground.Transform.LocalPosition = new(map.Road.X(0), 0, (map.North + map.South) / 2);
        foreach (var site in map.Sites)
        {
            foreach (var (min, max) in LotGround.Of(site).Obstacles)
                Block(site.Center, min, max);
            foreach (var bay in site.Parking.Bays)
                Block(site.At(bay.X, bay.Z, 0), -parked / 2, parked / 2);
            Block(site.At(RoadNetwork.Waiting, site.WayIn, 0), -waiting / 2, waiting / 2);
        }
        if (map.Plan.Gorge is { } gorge)
            foreach (var side in new[] { -1, 1 })
                Block(new(map.Road.X(gorge.Z) + side * (RoadCourse.HalfWidth + width / 2), 0, gorge.Z), new Vector2(width, gorge.Width) / -2,
                    new Vector2(width, gorge.Width) / 2);
        return ground;

        void Block(Vector3 center, Vector2 min, Vector2 max)
        {
            var middle = (min + max) / 2;
            var obstacle = new Node("obstacle") { new WalkObstacle(max - min) };
            obstacle.Transform.LocalPosition = center + new Vector3(middle.X, 0, middle.Y) - ground.Transform.LocalPosition;
            ground.Add(obstacle);
        }
    }

    static void Dress(LevelMap map, Node level)
    {
        var plan = map.Plan;
        if (plan.Ground is not null)
            level.Add(plan.Ground(map));
        if (plan.Road is not null)
            level.Add(plan.Road(map));
        level.Add(plan.Gate is null ? TunnelView.Make(map) : Open(plan.Gate, map));
        if (plan.Coast is not null)
            SeaView.Add(map, level);
        if (plan.Gorge is not null)
            GorgeView.Add(map, level);
        WildsView.Add(map, level);
        StreetView.Add(map, level);
        foreach (var site in map.Sites)
            level.Add(BuildingView.Of(site, plan.Land).Arriving(plan.LotsArrive));
        foreach (var site in map.Sites.Where(site => site.Track.Count > 0))
            level.Add(TrackView.Of(site, map.Road));
        if (plan.Ground is not null)
            level.Add(GroundFog.Around(map), WindEffectPlayer.Make(map), BirdFlight.Make(map));
        if (plan.Land.IsDry)
            level.Add(TumbleweedRun.Make(map));
    }

    static Node Open(RoadGate gate, LevelMap map)
    {
        var landmark = gate.Landmark.On(map);
        if (gate.Threshold > 0)
            landmark.Add(new Threshold(gate));
        return landmark;
    }
}
