using System.Numerics;

namespace Game;

/// <summary>How the road looks: asphalt with wheel tracks, a double yellow line and pale edges.</summary>
static class RoadView
{
    /// <summary>Metres that it runs on where the traffic ends, below the picture.</summary>
    const float Beyond = 24;

    public static Node Make(LevelMap map) =>
        new("road") { new MeshRenderer { Mesh = Build(map), Material = SignPainter.Material, CastsShadow = false } };

    static Mesh Build(LevelMap map)
    {
        var mesh = new MeshBuilder();
        var (road, from, to) = (map.Road, map.RoadNorth, map.South + Beyond);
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
        if (map.Plan.Land.Road.IsWorn)
            RoadWear.Add(mesh, map, from, to);
        return mesh.Build("road");

        void Line(float east, float halfWidth, Finish finish) => mesh.Lay(road, east - halfWidth, east + halfWidth, from, to, .065f, finish);
    }

    /// <summary>The ways between lots and road.</summary>
    public static Mesh Approaches(LevelMap map, IReadOnlyList<Site> sites, bool paved)
    {
        var mesh = new MeshBuilder();
        Finish dirt = map.Plan.Land.Shoulder, surface = map.Plan.Land.Road.Surface;
        foreach (var site in sites)
        {
            foreach (var driveway in new[] { site.Parking.North, site.Parking.South })
            {
                mesh.Approach(map, site, driveway, .03f, dirt, border: .45f);
                if (paved)
                    mesh.Approach(map, site, driveway, .05f, surface);
                else
                    mesh.Trail(map, site, driveway, dirt);
            }
            if (paved)
                using (mesh.At(site.Center.X, 0, site.Center.Z))
                    new Lot(mesh, site.Plot.Side).Driveways(site.Parking, site.Flow, surface);
        }
        return mesh.Build(paved ? "approaches" : "dirt approaches");
    }

    /// <summary>The ruts that cars leave on an unpaved way, over a tongue of dirt that reaches into the lot.</summary>
    static void Trail(this MeshBuilder mesh, LevelMap map, Site site, float driveway, Finish dirt)
    {
        var kerb = site.At(Lot.Width / 2, driveway, 0);
        var way = MathF.Abs(map.Road.At((int)site.Plot.Side * RoadCourse.HalfWidth, kerb.Z).X - kerb.X);
        using (mesh.At(kerb.X, 0, kerb.Z))
        {
            using (mesh.At(-1.3f * site.ToRoad))
                mesh.Loft([Ring.Shape(.055f, 18, i => 2.1f + .12f * MathF.Sin(i * .7f), .78f)], [dirt], Caps.Top);
            foreach (var wheel in new[] { -.66f, .66f })
                foreach (var (from, to, start, end) in new[] { (-2.9f, -1.4f, .04f, .2f), (-1.4f, way - .5f, .2f, .2f), (way - .5f, way, .2f, .1f) })
                {
                    var (west, east) = site.ToRoad > 0 ? ((from, start), (to, end)) : ((-to, end), (-from, start));
                    mesh.Quad(Rim(west, 1), Rim(east, 1), Rim(east, -1), Rim(west, -1), dirt.Shade(.89f));

                    Vector3 Rim((float X, float Half) at, int side) => new(at.X, .062f, wheel + at.Half * side);
                }
        }
    }

    /// <summary>The ground between a driveway and the road. It widens in a round sweep where cars turn into it.</summary>
    static void Approach(this MeshBuilder mesh, LevelMap map, Site site, float driveway, float y, Finish finish, float border = 0)
    {
        const float narrow = 1.15f, sweep = 1.5f;
        const int steps = 8;
        var z = site.Center.Z + driveway;
        var lot = site.At(Lot.Width / 2 + .1f - border, 0).X;
        var way = MathF.Abs(lot - Edge(z));
        var (north, south) = (Rim(0, -1), Rim(0, 1));
        for (var i = 1; i <= steps; i++)
        {
            // Close together at the road, where the curve is.
            var share = MathF.Pow((float)i / steps, 2);
            var (nextNorth, nextSouth) = (Rim(share, -1), Rim(share, 1));
            if (site.Plot.Side == RoadSide.East)
                mesh.Quad(south, nextSouth, nextNorth, north, finish);
            else
                mesh.Quad(nextSouth, south, north, nextNorth, finish);
            (north, south) = (nextNorth, nextSouth);
        }

        Vector3 Rim(float share, int side)
        {
            var left = Math.Max(0, sweep - share * way);
            var at = z + side * (narrow + border + sweep - MathF.Sqrt(sweep * sweep - left * left));
            return new(float.Lerp(Edge(at), lot, share), y, at);
        }

        float Edge(float at) => map.Road.At((int)site.Plot.Side * (RoadCourse.HalfWidth - .05f), at).X;
    }
}
