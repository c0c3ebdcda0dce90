using System.Numerics;
using static Engine.Finish;

namespace Stories;

static class NewsBalloon
{
    /// <summary>Lets Larry's balloon float over a place.</summary>
    public static Node Fly(Stage stage, Vector3 place)
    {
        var balloon = stage.Put(Model.Standing(), new(place, Rotations.Yaw(-10)), 1.25f);
        stage.Add(Voices.Larry).TeleportTo(new(balloon.Transform.ToWorld(new(0, .05f, .1f)), Rotations.Yaw(170)));
        return balloon;
    }

    /// <summary>Larry's balloon, with the names of his sponsors. The basket's floor is at 0.</summary>
    public static readonly Prop Model = new("news balloon", mesh =>
    {
        const int gores = 32;
        const float middle = 5.25f;
        Finish[] cloth = [Lamp(0xF0463A), Lamp(0xFFE8C0), Lamp(0xFFB02E), Lamp(0xFFE8C0)];
        (float Radius, float Height)[] outline = [(.5f, -2.35f), (.85f, -1.9f), (1.5f, -1.05f), (1.95f, -.2f), (2.05f, .45f), (1.85f, 1.1f), (1.3f, 1.7f), (.6f, 2.02f), (.05f, 2.1f)];
        var rings = outline.Select(ring => Ring.Shape(ring.Height + middle, gores, i => ring.Radius * (i % 4 == 0 ? .965f : 1))).ToArray();
        using (mesh.Soft(60))
            for (var ring = 1; ring < rings.Length; ring++)
                for (var i = 0; i < gores; i++)
                    mesh.Quad(rings[ring - 1][i], rings[ring][i], rings[ring][(i + 1) % gores], rings[ring - 1][(i + 1) % gores], ring == 1 ? Satin(0x8A4E2C) : cloth[i / 4 % 4]);
        foreach (var (text, y, wide, colors) in new[] { ("ROY'S TIRES", middle - .95f, 2.1f, SignColors.Blue) })
            using (mesh.At(0, y, 0))
                mesh.Board(SignPainter.Word(text, wide, .62f, colors), 0, -.3f, 2.0f, 0xFFF4DF, .06f, legs: false);
        Finish wicker = 0xD89A54, dark = 0xA86A34, rope = 0xF0D8A8;
        mesh.Loft([Ring.Rectangle(0, -.62f, .62f, -.5f, .5f, .16f), Ring.Rectangle(.85f, -.72f, .72f, -.6f, .6f, .18f)], [wicker], Caps.Bottom)
            .Loft([Ring.Rectangle(.85f, -.62f, .62f, -.5f, .5f, .15f), Ring.Rectangle(.1f, -.55f, .55f, -.43f, .43f, .13f)], [dark], Caps.None);
        for (var row = 0; row < 4; row++)
            mesh.Loft([Ring.Rectangle(.1f + row * .19f, -.645f - row * .02f, .645f + row * .02f, -.525f - row * .02f, .525f + row * .02f, .17f),
                Ring.Rectangle(.17f + row * .19f, -.65f - row * .02f, .65f + row * .02f, -.53f - row * .02f, .53f + row * .02f, .17f)], [dark], Caps.None);
        var rim = Ring.Rectangle(.88f, -.72f, .72f, -.6f, .6f, .18f);
        mesh.Tube([.. rim, rim[0]], .07f, Satin(0x8A4E2C), sides: 10);
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -1, 1 })
                mesh.Tube([new(x * .66f, .9f, z * .54f), new(x * .5f, middle - 2.3f, z * .4f)], .028f, rope, sides: 6);
        mesh.Cylinder(new(0, 2.42f, 0), .12f, .16f, Paint(0x9AA4B8), sides: 14)
            .Ball(new(0, 2.82f, 0), new(.13f, .3f, .13f), Neon(0xFFB62E), 2).Ball(new(0, 2.76f, 0), new(.07f, .18f, .07f), Neon(0xFFF6C0), 2);
        // A rope ladder that ends a little early.
        foreach (var side in new[] { -1, 1 })
            mesh.Tube([new(.34f + side * .14f, .9f, .66f), new(.34f + side * .14f, -.72f, .7f)], .022f, rope, sides: 6);
        for (var i = 0; i < 4; i++)
            mesh.Tube([new(.2f, .45f - i * .3f, .68f), new(.48f, .45f - i * .3f, .68f)], .026f, wicker, sides: 6);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .52f, .42f, .66f), new(.13f, .2f, .12f), 0xC89A62, 2).Tube([new(side * .52f, .6f, .66f), new(side * .52f, .88f, .62f)], .018f, rope, sides: 5);
    });
}
