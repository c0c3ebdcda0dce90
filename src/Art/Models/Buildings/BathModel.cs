using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>A tub for eight, and a duck for the tub.</summary>
sealed class BathModel() : BuildingModel("bathhouse")
{
    static readonly Sign Title = SignPainter.Word("BATHS", 3.4f, 1, SignColors.Teal);
    static readonly Finish Teal = 0x1FA8A0;

    public override Color Accent => Color.Hex(0x1FA8A0);
    protected override Finish Pad => 0xA8BCC0;
    protected override Sign Promise => Title;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(-.2f, -4.6f, scale: 1.06f))
            House(lot);
        lot.Add(Street.Bench, 4.9f, -2.4f, 180);
    }

    protected override void Improvise(MeshBuilder mesh)
    {
        mesh.Lathe(new(-.8f, 0, .4f), [(1.5f, 0), (1.6f, 1), (1.4f, 1), (1.35f, .8f)], [0xB97A44, 0xB97A44, 0x8A5F3E], 16, cap: Satin(0x58C8E0));
        mesh.Person(16, Move.Wave, -.8f, .4f, 180, .35f).Person(8, Move.Think, 2.4f, 1.4f, 220);
        Animals.Duck.AddTo(mesh, -1.5f, 1, 30, 1, .75f);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        const float height = 3.3f;
        mesh.House(8.6f, 4.3f, height, 0xE8F6F4, Teal, 0x9CD0CC, 0x6A8C94);
        using (mesh.At(z: 2.15f))
        {
            for (var i = 0; i < 14; i++)
                mesh.Flat(Side.Upright(new(i * .6f - 3.9f, .5f, .012f), .56f, .34f), i % 2 == 0 ? Satin(0x2FC9BE) : Satin(0xFFFFFF));
            mesh.Door(0, Teal, 1.3f, 2.1f).Window(-2.4f, 1.3f, 1.3f, 1).Window(2.4f, 1.3f, 1.3f, 1);
        }
        mesh.Board(Title, -2.1f, height + .55f, 1.75f, 0x0B4E4C, .3f);
        using (mesh.At(1.5f, height + .05f, -.1f, turn: -14, scale: 1.3f))
            lot.Emblem(Tub);
    }

    static void Tub(MeshBuilder mesh)
    {
        Finish enamel = Satin(0xFFFFFF), gold = Satin(0xFFC62E);
        mesh.Lathe(new(0, .25f, 0), [(1.1f, 0), (1.55f, .35f), (1.72f, 1.05f), (1.85f, 1.12f), (1.8f, 1.22f), (1.6f, 1.15f)], [enamel], 22,
            depthScale: .62f, cap: Satin(0x48C8E8));
        foreach (var x in new[] { -1, 1 })
            foreach (var z in new[] { -.5f, .5f })
                mesh.Ball(new(x * .95f, .2f, z), new(.2f, .24f, .2f), gold, 0);
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var reach = MathF.Sqrt(i / 16f);
            mesh.Rock(new(cos * reach * 1.35f, 1.45f + i % 3 * .1f, sin * reach * .8f), new Vector3(.34f + i % 3 * .08f), 0xF4FCFF, i, .12f);
        }
        using (mesh.At(-.2f, 1.5f, .25f, turn: 150, scale: 2))
            Animals.Duck.AddTo(mesh, 0, 0);
        mesh.Tube([new(1.6f, 1.2f, 0), new(1.6f, 2, 0), new(1.1f, 2.1f, 0), new(1, 1.8f, 0)], .1f, gold);
    }
}
