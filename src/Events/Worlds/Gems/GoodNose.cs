using static Engine.Finish;

namespace Events;

/// <summary>The machine: a case of treasures, and somebody who smells a good stone through any glass.</summary>
static class GoodNose
{
    const float Width = 5.2f, Depth = 3.2f, Floor = 1.9f, Height = 2.9f;

    static readonly Sign Title = SignPainter.Word("GOOD NOSE", 4.6f, 1.15f, SignColors.Pink);
    static readonly Finish Yellow = Satin(0xFFC62E), Violet = Satin(0x8A4AC8);

    static readonly Prop Pane = new("glass", mesh => mesh.Box(new(0, Floor, 0), new(Width, Height, Depth), Glass(0xF0D8FF), 0));

    public static readonly Prop Machine = new("good nose", mesh =>
    {
        PavedLot.Pave(mesh, 10.4f, 10.8f, 0xF0489C);
        using (mesh.At(y: .16f, z: -1.4f, scale: 1.14f))
            Case(mesh);
        // The two who run the quarry keep an eye on him.
        mesh.Person(ManagerLooks.All["m_gem_extraction_p"], Move.Amazed, -3.7f, 3.6f, 165, .16f)
            .Person(ManagerLooks.All["m_gem_extraction_s"], Move.CoolPose, 3.3f, 3.7f, 195, .16f);
    })
    {
        Life = () =>
        [
            Anteater.Sniffing().At(0, 6.45f, -1.5f).Scaled(1.15f), new Node("glass")
            {
                new MeshRenderer { Mesh = Pane.Mesh, Material = SeeThrough.Glass(Color.White.WithAlpha(.16f)), CastsShadow = false },
            }.At(0, .16f, -1.4f).Scaled(1.14f),
            Fx.Glitter(new(5, 2, 1)).Always().At(0, 3.4f, .8f),
        ],
    };

    static void Case(MeshBuilder mesh)
    {
        mesh.Box(default, new(Width + .9f, Floor - .2f, Depth + .8f), Violet, .2f).Box(new(0, Floor - .25f, 0), new(Width + 1.1f, .25f, Depth + 1), Yellow, .08f)
            .Box(new(0, Floor + Height, 0), new(Width + 1.1f, .4f, Depth + 1), Yellow, .12f)
            .Flat(Side.Upright(new(0, Floor, -Depth / 2 + .05f), Width, Height), Lamp(0x7A4AC0)).Board(Title, 0, .36f, Depth / 2 + .5f, 0xFFF4DF, .1f, legs: false)
            .Bulbs(new(0, Floor + Height + .2f, Depth / 2 + .52f), Width + .9f, 0, 10, 0);
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -1, 1 })
                mesh.Box(new(x * (Width / 2 + .1f), Floor, z * (Depth / 2 + .1f)), new(.34f, Height, .34f), Yellow);
        Treasures(mesh);
    }

    /// <summary>A heap that slopes away from the nose.</summary>
    static void Treasures(MeshBuilder mesh)
    {
        var random = new Random(4);
        for (var i = 0; i < 46; i++)
        {
            var (x, z) = ((random.NextSingle() - .5f) * (Width - .9f), (random.NextSingle() - .5f) * (Depth - .9f));
            using (mesh.At(x, Floor + .3f + random.NextSingle() * (.45f + Math.Abs(x) * .5f), z, i * 50, roll: random.Next(-40, 40)))
                mesh.Jewel(.34f + random.NextSingle() * .22f, Lamp(Jewels.Colors[i % Jewels.Colors.Count]).Shade(.85f), 6);
        }
    }
}
