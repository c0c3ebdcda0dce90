using System.Numerics;

namespace Game;

/// <summary>Which ground of a level is paved: the highway and the lots from the start, the ways between them section by section.</summary>
static class Paving
{
    const string Highway = "highway";

    /// <summary>Adds the roads to the level, and the segments that open them.</summary>
    public static void Add(LevelMap map, Node level, bool dressed)
    {
        level.Add(new Node(Highway)
        {
            new LevelRoad(Highway, point => map.FromRoad(point.X, point.Z) < RoadCourse.HalfWidth + .1f || map.Sites.Any(site => IsOnLot(site, point))),
        });
        foreach (var section in map.Sites.GroupBy(site => site.Section))
        {
            var sites = section.ToArray();
            var id = $"section {section.Key}";
            var open = new Node(id) { new LevelRoad(id, point => sites.Any(site => IsOnApproach(map, site, point))) };
            var locked = new Node($"{id} unpaved");
            if (dressed && map.Plan.Road is not null)
            {
                open.Add(Show(RoadView.Approaches(map, sites, paved: true)).Arriving(map.Plan.LotsArrive));
                locked.Add(Show(RoadView.Approaches(map, sites, paved: false)));
            }
            (open.ActiveSelf, locked.ActiveSelf) = (map.Plan.Sections == 0, map.Plan.Sections > 0);
            var segment = new UnlockableRoadSegment(section.Key, locked, open);
            if (dressed)
                segment.Opened += () => RaiseDust(map, sites, level);
            level.Add(new Node($"{id} segment") { segment, locked, open });
        }
    }

    static bool IsOnLot(Site site, Vector3 point)
    {
        var offset = point - site.Center;
        return MathF.Abs(offset.X) < Lot.Width / 2 && offset.Z > -Lot.Back && offset.Z < Lot.Front;
    }

    /// <summary>Between the lot and the road.</summary>
    static bool IsOnApproach(LevelMap map, Site site, Vector3 point)
    {
        var offset = point - site.Center;
        return offset.X * site.ToRoad >= Lot.Width / 2 && offset.Z > -Lot.Back && offset.Z < Lot.Front
            && (point.X - map.Road.X(point.Z)) * -site.ToRoad > 0;
    }

    static void RaiseDust(LevelMap map, Site[] sites, Node level)
    {
        foreach (var site in sites)
            foreach (var driveway in new[] { site.Parking.North, site.Parking.South })
                Fx.Play(level, Fx.Dust(new(2.5f, .2f, 3), map.Plan.Land.LightGround), site.At(Lot.Width / 2 + 1, driveway));
    }

    static Node Show(Mesh mesh) => new(mesh.Name) { new MeshRenderer { Mesh = mesh, Material = SignPainter.Material, CastsShadow = false } };
}
