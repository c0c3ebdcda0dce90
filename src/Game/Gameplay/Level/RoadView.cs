using System.Numerics;
using Engine;

namespace Game;

/// <summary>How the road looks: asphalt with wheel tracks, a double yellow line and pale edges.</summary>
static class RoadView
{
    /// <summary>Metres that it runs on where the traffic ends, below the picture.</summary>
    const float Beyond = 24;

    public static Mesh Build(LevelMap map)
    {
        var mesh = new MeshBuilder();
        var (road, from, to) = (map.Road, map.North, map.South + Beyond);
        const float half = RoadCourse.HalfWidth;
        var (surface, tracks, edge, middle) = map.Plan.Land.Road;
        mesh.Lay(road, -half - .65f, half + .65f, from, to, .02f, map.Plan.Land.Shoulder);
        mesh.Lay(road, -half, half, from, to, .045f, surface);
        foreach (var side in new[] { -1, 1 })
        {
            var lane = RoadCourse.Lane * side;
            mesh.Lay(road, lane - .85f, lane + .85f, from, to, .055f, tracks);
            Line(half * side - .32f * side, .075f, edge);
            Line(.14f * side, .06f, middle);
        }
        return mesh.Build("road");

        void Line(float east, float halfWidth, Finish finish) => mesh.Lay(road, east - halfWidth, east + halfWidth, from, to, .065f, finish);
    }

    /// <summary>The ways between lots and road.</summary>
    public static Mesh Approaches(LevelMap map, IReadOnlyList<Site> sites, bool paved)
    {
        var mesh = new MeshBuilder();
        Finish dirt = map.Plan.Land.Shoulder, rut = dirt.Shade(.9f);
        foreach (var site in sites)
            foreach (var driveway in new[] { site.Parking.North, site.Parking.South })
            {
                mesh.Approach(map, site, driveway, .05f, paved ? map.Plan.Land.Road.Tracks : dirt);
                if (paved)
                    continue;
                // Sand covers the paving of the driveway, with the ruts of those who came before.
                mesh.Flat(Side.Lying(site.At(Lot.Width / 2 + .38f, driveway, .215f), 1.94f, 2.34f), dirt);
                foreach (var wheel in new[] { -.62f, .62f })
                    mesh.Flat(Side.Lying(site.At(Lot.Width / 2 + .38f, driveway + wheel, .225f), 1.94f, .34f), rut);
            }
        return mesh.Build(paved ? "approaches" : "dirt approaches");
    }

    /// <summary>The ground between a driveway and the road, wider where cars turn into it.</summary>
    static void Approach(this MeshBuilder mesh, LevelMap map, Site site, float driveway, float y, Finish finish)
    {
        const float narrow = 1.15f, wide = 2.3f, flare = 1.1f;
        var side = (int)site.Plot.Side;
        var z = site.Center.Z + driveway;
        Vector3 Lot(float south) => site.At(Game.Lot.Width / 2 + .8f, driveway + south, y);
        Vector3 Road(float south, float away = 0) => map.Road.At(side * (RoadCourse.HalfWidth + away), z + south, y);
        Span<Vector3> rim = [Lot(-narrow), Road(-narrow, flare), Road(-wide), Road(wide), Road(narrow, flare), Lot(narrow)];
        if (side > 0)
            rim.Reverse();
        for (var i = 1; i < rim.Length - 1; i++)
            mesh.Triangle(rim[0], rim[i + 1], rim[i], finish);
    }
}
