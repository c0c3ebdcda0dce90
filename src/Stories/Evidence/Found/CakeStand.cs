using System.Numerics;
using static System.MathF;
using static Engine.Finish;

namespace Stories;

/// <summary>A round table with a cake stand, on which a new clue is served like dinner.</summary>
static class CakeStand
{
    /// <summary>The height of the plate.</summary>
    const float Top = 1.34f;

    /// <summary>How wide and how high a clue may be.</summary>
    const float Room = 5.8f, Head = 3.1f;

    static readonly MeshShelf<string> Shelf = new();

    public static readonly Lighting Light = Lighting.Display with
    {
        ToSun = new(-.2f, 1, .62f), Sun = new Vector3(1, .9f, .76f) * 3.1f, Sky = new Vector3(.56f, .6f, 1) * .7f, Bounce = new Vector3(1, .66f, .5f) * .62f,
        ContactShadows = false, Surfaces = new(.92f), Rim = 1.1f,
    };

    public static Node Make() => new("table") { new MeshRenderer { Mesh = Shelf.Get("cake stand", Build), Material = SignPainter.Material } };

    /// <summary>Puts the clue onto the plate, turned to the viewer, and as large as there is room for.</summary>
    public static Node Serve(Clue clue)
    {
        var thing = clue.Thing.ToModel();
        var turn = Rotations.Euler(0, -clue.Thing.Yaw);
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (var position in thing.All<MeshRenderer>().SelectMany(part => part.Mesh!.Positions))
        {
            var point = Vector3.Transform(position, turn);
            (min, max) = (Vector3.Min(min, point), Vector3.Max(max, point));
        }
        var size = max - min;
        var scale = Math.Min(Room / size.X, Head / (size.Y * (1 - clue.Overhang)));
        thing.Transform.SetPose(new Vector3(-(min.X + max.X) / 2, -min.Y - size.Y * clue.Overhang, -(min.Z + max.Z) / 2) * scale + new Vector3(0, Top, 0), turn);
        thing.Transform.LocalScale = new(scale);
        return thing;
    }

    static Mesh Build()
    {
        const float radius = 4.5f;
        const int around = 60;
        Finish felt = 0x1E9A80, rim = Satin(0x6A4038), silver = Paint(0xC8D2E4), bright = Paint(0xE4EAF6), line = Satin(0xFFD27A);
        var mesh = new MeshBuilder { CloseUp = true };
        mesh.Lathe(new(0, -.04f, 0), [(radius, 0), (radius - .02f, .04f)], [felt], around, cap: felt)
            .Lathe(default, [(radius - .05f, -.42f), (radius + .2f, -.34f), (radius + .26f, -.1f), (radius + .18f, .06f),
                (radius - .04f, .09f), (radius - .06f, -.02f)], [rim, Satin(0x7E5040)], 72, Caps.None);
        foreach (var ring in new[] { 4.08f, 3.94f })
            mesh.Lathe(default, [(ring - .025f, .004f), (ring + .02f, .006f)], [line], 72, Caps.None);
        // The cake stand.
        mesh.Lathe(default, [(1.15f, .02f), (1.2f, .08f), (.9f, .2f), (.34f, .38f), (.22f, .62f), (.3f, .82f), (.24f, .96f), (.5f, 1.16f)],
            [silver, silver, bright, silver, bright, silver, bright], 56, Caps.None)
            .Lathe(new(0, 1.1f, 0), [(.4f, 0), (1.62f, .1f), (1.86f, .18f), (1.9f, .25f), (1.84f, .29f), (1.6f, .22f), (.1f, .2f)], [silver, silver, bright, bright, silver, bright], 64, Caps.None);
        for (var i = 0; i < 40; i++)
            mesh.Ball(new(Cos(i * Tau / 40) * 1.87f, 1.26f, Sin(i * Tau / 40) * 1.87f), new(.085f), bright, 1);
        return mesh.Build("cake stand");
    }
}
