using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>Three golden balls over the door, and a ring that somebody could not afford after all.</summary>
sealed class PawnShopModel() : BuildingModel("pawn shop")
{
    static readonly Sign Title = SignPainter.Word("PAWN", 3.4f, 1.1f, new(Color.Hex(0x3E52B0), Color.Hex(0x25306E), Color.Hex(0xFFD95A), Color.Hex(0x141A40)));
    static readonly Finish Navy = 0x4656A8, Gold = Paint(0xF5AC2A);

    public override Color Accent => Color.Hex(0x4656A8);
    protected override Finish Pad => 0xB4A9A6;
    protected override Sign Promise => Title;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(-.9f, -4.7f, scale: 1.06f))
            House(lot);
        lot.Add(Street.Crates, 4.4f, -4.6f, 10);
        lot.Add(Street.Bin(Navy), 4.2f, -2.2f);
    }

    /// <summary>A yard sale.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        mesh.Flat(Side.Lying(new(0, .02f, 1.6f), 5.6f, 2.6f), 0xFFD95A).Flat(Side.Lying(new(0, .04f, 1.6f), 5.2f, 2.2f), 0xB02848);
        mesh.Box(new(-1.6f, 0, 1.5f), new(1.3f, 1, .9f), 0x8A5A3A).Panel(Side.Upright(new(-1.7f, .15f, 1.95f), .85f, .7f), 0x8FE0F0, .15f);
        mesh.Cylinder(new(.2f, 0, 1.3f), .06f, 1.5f, 0xFFC93A, sides: 5).Cylinder(new(.2f, 1.4f, 1.3f), .55f, .6f, Finish.Lamp(0xFFB8C8), .3f, 10);
        mesh.Lathe(new(1.7f, 0, 1.8f), [(.25f, 0), (.48f, .5f), (.18f, 1), (.32f, 1.25f)], [0xFFFFFF, 0x2E8BFF, 0xFFFFFF], 10);
        Street.Table(0x4656A8, 0xFFD95A).AddTo(mesh, -2.6f, -1.2f, scale: 1.1f);
        Street.Crates.AddTo(mesh, 2.2f, -1.2f, scale: 1.2f);
        mesh.Person(17, Move.Explain, .2f, -.7f);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        const float height = 3.2f;
        mesh.House(7.4f, 4.3f, height, 0xE9D3B4, Navy, 0xA8A2B8, 0x6E5A50);
        using (mesh.At(z: 2.15f))
        {
            mesh.Door(0, Navy, 1).Window(-2.3f, .85f, 2.1f, 1.25f, 0xF5AC2A).Window(2.3f, .85f, 2.1f, 1.25f, 0xF5AC2A);
            Guitar(mesh);
            // A television that still shows something.
            mesh.Panel(Side.Upright(new(2.35f, .9f, .085f), 1.05f, .8f), 0x2B2E38, .08f)
                .Panel(Side.Upright(new(2.25f, 1, .095f), .7f, .58f), Lamp(0x9CE8FF), .1f);
            foreach (var (x, y) in new[] { (-.42f, 2.78f), (.42f, 2.78f), (0f, 2.42f) })
                mesh.Ball(new(x, y, .5f), new(.24f, .24f, .24f), Gold);
            mesh.Box(new(0, 2.98f, .3f), new(1.3f, .12f, .5f), 0x2B2E38);
        }
        mesh.Board(Title, -1.5f, height + .75f, 1.7f, 0x25306E);
        using (mesh.At(2f, height + .1f, .3f, turn: 14))
            lot.Emblem(DiamondRing);
    }

    static void Guitar(MeshBuilder mesh)
    {
        using (mesh.At(-2.45f, 1.25f, .085f, roll: -38))
            mesh.Panel(Side.Upright(new(0, -.42f, 0), .62f, .56f), 0xE8792E, .28f)
                .Panel(Side.Upright(new(0, -.02f, .002f), .46f, .42f), 0xE8792E, .2f)
                .Panel(Side.Upright(new(0, -.1f, .006f), .2f, .2f), 0x3A2418, .1f)
                .Flat(Side.Upright(new(0, .1f, .008f), .09f, .8f), 0x6E3A22);
    }

    static void DiamondRing(MeshBuilder mesh)
    {
        const int steps = 20;
        var band = new Vector3[steps + 1];
        for (var i = 0; i <= steps; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / steps);
            band[i] = new(sin * .95f, 1.05f - cos * .95f, 0);
        }
        mesh.Tube(band, .2f, Gold, sides: 8);
        mesh.Cylinder(new(0, 1.95f, 0), .3f, .3f, Gold, .5f, 8);
        mesh.Lathe(new(0, 2.1f, 0), [(.12f, 0), (.82f, .62f), (.56f, .95f)], [Glass(0x7FE0FF), Glass(0xC8F4FF)], 8, cap: Glass(0xE8FCFF), smoothing: 0);
    }
}
