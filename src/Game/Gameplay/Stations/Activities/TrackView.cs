using System.Numerics;

namespace Game;

/// <summary>How the track of a business looks: a bed of gravel between low banks, with what its cars have to get over.</summary>
static class TrackView
{
    static readonly Finish Gravel = 0xB58E66, Bank = 0xD9B486, Wood = 0xB97A44;
    static readonly Vector2[] Bed = [new(-1.7f, -.08f), new(1.7f, -.08f)];
    static readonly Vector2[] Edge = [new(-.4f, -.2f), new(-.1f, .04f), new(.1f, .04f), new(.4f, -.2f)];

    public static Node Of(Site site, RoadCourse road)
    {
        var mesh = new MeshBuilder();
        foreach (var path in site.Track)
        {
            mesh.Sweep(path, Bed, Gravel);
            foreach (var side in new[] { -1.9f, 1.9f })
                mesh.Sweep(path, [.. Edge.Select(point => point + new Vector2(side, 0))], Bank);
        }
        Mouth(mesh, site, road);
        foreach (var stone in GroundStone.Along(site))
            mesh.Rock(stone.Position, new(.5f, .26f, .42f), 0x8D8A88, (int)(stone.Position.X * 10));
        if (site.Plot.Activity == ActivityKind.Jump)
            Pit(mesh, site);
        if (site.Plot.Activity == ActivityKind.Bridge)
            Bridge(mesh, site);
        return new("track") { new MeshRenderer { Mesh = mesh.Build("track"), Material = SignPainter.Material } };
    }

    /// <summary>Widens towards the road, where tracks end a little short of it.</summary>
    static void Mouth(MeshBuilder mesh, Site site, RoadCourse road)
    {
        const float half = 1.9f, sweep = 1.6f, end = 6.3f;
        var z = site.Center.Z + (site.Plot.Activity == ActivityKind.Jump ? site.Entry : site.Exit);
        (float X, float Half) track = (site.At(end, 0).X, half), edge = (road.At((int)site.Plot.Side * (RoadCourse.HalfWidth + .05f), z).X, half + sweep);
        var (west, east) = track.X < edge.X ? (track, edge) : (edge, track);
        mesh.Quad(Corner(west, 1), Corner(east, 1), Corner(east, -1), Corner(west, -1), Gravel);

        Vector3 Corner((float X, float Half) at, int south) => new(at.X, .04f, z + at.Half * south);
    }

    static void Pit(MeshBuilder mesh, Site site)
    {
        var middle = site.At(-6.5f, site.Entry, .1f);
        mesh.Panel(Side.Lying(middle, 11.6f, 4.6f), 0x5A3A2A, 2).Panel(Side.Lying(middle, 10.4f, 3.5f), Finish.Neon(0xFF6A1E), 1.6f, .03f);
        var ramp = site.At(.4f, site.Entry, 0);
        using (mesh.At(ramp.X, 0, ramp.Z, roll: -16 * site.ToRoad))
            mesh.Box(default, new(2.4f, .3f, 3), Wood);
    }

    static void Bridge(MeshBuilder mesh, Site site)
    {
        mesh.Panel(Side.Lying(site.At(-3, site.Exit, .05f), 8, 8), Finish.Satin(0x46C3E8), 3);
        for (var x = -7f; x <= 1; x += .8f)
            mesh.Box(site.At(x, site.Exit, .04f), new(.7f, .14f, 4.2f), Wood, .03f);
    }
}
