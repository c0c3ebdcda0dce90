namespace Events;

/// <summary>Tyres, painted and half buried, along both edges of the track, with gaps at the driveways.</summary>
static class TyreEdge
{
    const float Aside = RoadCourse.HalfWidth + .55f, Pitch = 1.45f, Turning = 4.2f;

    static readonly Finish[] Paints = [Toy.Red, Toy.Cream, Toy.Blue, Toy.Cream, Toy.Yellow, Toy.Cream];

    /// <param name="gap">Where the ducks cross.</param>
    public static Prop Along(LevelMap map, float gap) => new("tyre edge", mesh =>
    {
        for (var (z, i) = (Slide.Foot + 1.5f, 0); z < map.South; z += Pitch, i++)
            foreach (var side in new[] { -1, 1 })
                if (z - gap is < -4.6f or > 1.7f && !map.Sites.Any(site => (int)site.Plot.Side == side && IsDriveway(site, z)))
                    Tyre(mesh, map.Road, side, z, Paints[(i + (side > 0 ? 3 : 0)) % Paints.Length]);
    });

    static bool IsDriveway(Site site, float z) =>
        new[] { site.Entry, site.Exit, site.WayIn, site.WayOut }.Any(way => MathF.Abs(site.Center.Z + way - z) < Turning);

    static void Tyre(MeshBuilder mesh, RoadCourse road, int side, float z, Finish paint)
    {
        var at = road.At(side * Aside, z);
        using (mesh.At(at.X, .02f, z, turn: 90 - float.RadiansToDegrees(MathF.Atan(road.Slope(z)))))
        using (mesh.At(pitch: 90))
            mesh.Lathe(default, [(.34f, -.2f), (.58f, -.2f), (.66f, -.1f), (.66f, .1f), (.58f, .2f), (.34f, .2f)], [paint], 10, Caps.Both, cap: 0x4A4438);
    }
}
