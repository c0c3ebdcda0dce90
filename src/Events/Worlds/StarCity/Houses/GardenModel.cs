using static Engine.Finish;

namespace Events;

/// <summary>The only flower for nine light years. It likes visitors, and the gardener counts them.</summary>
sealed class GardenModel() : DishModel("star garden", SignPainter.Word("GARDEN", 4.4f, 1.25f, SignColors.Pink))
{
    static readonly Finish Pink = Satin(0xFF6FA0), Green = 0x4CB858, Glow = Neon(0xFFE24A);

    public override Color Accent => Color.Hex(0xFF6FA0);

    protected override void Furnish(Lot lot)
    {
        var mesh = lot.Mesh;
        using (lot.At(0, -4.6f))
        {
            mesh.Lathe(default, [(3.7f, 0), (3.8f, .5f), (3.5f, .75f)], [White, Pink], 32, cap: 0x8A5F4A, depthScale: .6f);
            for (var i = 0; i < 22; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.4f);
                var out_ = .45f + i % 5 * .13f;
                mesh.Rock(new(cos * 3.3f * out_, .85f, sin * 1.9f * out_), new(.5f, .42f + i % 3 * .12f, .42f), i % 2 == 0 ? Green : 0x6CC868, i, .2f, 1);
                if (i % 3 == 0)
                    mesh.Ball(new(cos * 3.2f * out_, 1.35f, sin * 1.85f * out_), new(.17f), Neon(i % 2 == 0 ? 0x7CF0FF : 0xFFD86A), 1);
            }
            mesh.Board(Promise, -.6f, .1f, 2.35f, Cream, .2f, legs: false);
            using (mesh.At(0, .8f, -.2f, scale: 1.15f))
                lot.Emblem(Flower);
        }
    }

    /// <summary>The flower is still small, and already has opinions.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        mesh.Cylinder(new(-.6f, 0, -.4f), .7f, .8f, Satin(0xE8784C), .95f, 16, cap: 0x8A5F4A);
        using (mesh.At(-.6f, .7f, -.4f, scale: .5f))
            Flower(mesh);
        mesh.Person(Aliens.Of(3), Move.Startled, 1.4f, .9f, 230);
    }

    static void Flower(MeshBuilder mesh)
    {
        mesh.Tube([default, new(.35f, 1.2f, .1f), new(-.1f, 2.3f, .2f), new(0, 3.2f, .5f)], .22f, Green, .16f, 10);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .85f, 1.1f + side * .25f, .1f), new(.75f, .13f, .36f), Green, 2);
        using (mesh.At(0, 3.5f, .6f, pitch: -52))
        {
            for (var i = 0; i < 9; i++)
                using (mesh.At(turn: i * 40))
                    mesh.Ball(new(0, 0, 1.25f), new(.52f, .16f, .85f), i % 2 == 0 ? Pink : Satin(0xFF8FB8), 2);
            mesh.Lathe(new(0, -.1f, 0), [(1, 0), (1.05f, .3f), (.78f, .42f), (.5f, .2f)], [Glow, Satin(0xFFC83A), 0x8A1E4A], 22, cap: 0x5A1438);
            for (var i = 0; i < 10; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
                mesh.Cylinder(new(cos * .72f, .3f, sin * .72f), .13f, .34f, 0xFFFFFF, .02f, 6);
            }
            foreach (var side in new[] { -1, 1 })
                mesh.Ball(new(side * .48f, .5f, -.95f), new(.3f, .36f, .3f), 0xFFFFFF, 2).Ball(new(side * .48f, .74f, -.82f), new(.15f), 0x1B2545, 1);
        }
    }
}
