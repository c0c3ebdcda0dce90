using Engine;

namespace Game;

/// <summary>Turns a plan into a level.</summary>
public static class LevelBuilder
{
    public static Node Build(LevelPlan plan)
    {
        var map = new LevelMap(plan);
        var network = new RoadNetwork(map.Road, map.Sites, map.North, map.South);
        var level = new Node(plan.Id);
        Dress(map, level);
        return level;
    }

    static void Dress(LevelMap map, Node level)
    {
        level.Add(new Node("ground") { new MeshRenderer { Mesh = GroundView.Build(map), Material = GroundView.Material } });
        level.Add(new Node("road") { new MeshRenderer { Mesh = RoadView.Build(map), Material = SignPainter.Material, CastsShadow = false } });
        WildsView.Add(map, level);
        StreetView.Add(map, level);
        foreach (var site in map.Sites)
        {
            var node = new Node(site.Plot.Business.ToString()) { new MeshRenderer { Mesh = Business.Model(site.Plot.Business).Mesh(site.Plot.Side), Material = SignPainter.Material } };
            node.Transform.LocalPosition = site.Center;
            level.Add(node);
        }
    }
}
