using static Engine.Finish;

namespace Events;

/// <summary>A laundry for shirts, and for money, which has come in dirty, too.</summary>
sealed class WashOutModel() : BuildingModel("wash out")
{
    static readonly Sign Title = SignPainter.Word("WASH OUT", 4.4f, 1.1f, SignColors.Blue);
    static readonly Finish Ivory = 0xFFF1DC;

    public override Color Accent => Color.Hex(0x46A8E0);
    protected override Finish Pad => 0x74767F;
    protected override Sign Promise => Title;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -4.7f))
            House(lot);
        using (lot.At(0, DryingShow.Line))
            foreach (var side in new[] { -1, 1 })
                lot.Mesh.Cylinder(new(side * DryingShow.Half, 0, 0), .1f, DryingShow.Height + .1f, 0x5A4A44, sides: 6);
        DryingShow.Rope(lot);
    }

    /// <summary>A tub, a washboard, and a pile that has to be gone by the morning.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        mesh.Cylinder(new(0, 0, .6f), 1, .8f, 0x9A6A44, 1.15f, 14, cap: 0xC8F0FF).Ball(new(-.2f, .85f, .5f), new(.6f, .3f, .5f), 0xFFFFFF, 1)
            .Person(ManagerLooks.All["m_mafia_2"], Move.Wring, 0, -.9f);
        for (var i = 0; i < 16; i++)
            using (mesh.At(2.4f + MathF.Sin(i * 2.4f) * .6f, i * .07f, 1.2f + MathF.Cos(i * 2.4f) * .5f, i * 47))
                DryingShow.Bill(mesh, flat: true);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        mesh.House(8.8f, 3.9f, 3.3f, 0x6A90B4, Ivory, 0x8AA6C0, 0x5A6A8A);
        using (mesh.At(z: 1.95f))
        {
            mesh.Door(2.6f, 0x2E8BFF, 1.1f);
            foreach (var x in new[] { -2.9f, -.5f })
                mesh.Box(new(x, .7f, 0), new(2, 1.5f, .14f), Ivory, .04f).Flat(Side.Upright(new(x, .84f, .08f), 1.7f, 1.22f), Neon(0xE8B45A));
        }
        mesh.Board(Title, -1.8f, 4, 1.75f, 0x20243A, .25f);
        using (mesh.At(2.4f, 3.35f, .1f, turn: -8))
            lot.Emblem(Machine);
    }

    static void Machine(MeshBuilder mesh)
    {
        mesh.Box(default, new(3, 3.1f, 2.2f), Satin(0xFFFFFF), .2f).Box(new(0, 2.5f, .04f), new(2.9f, .5f, 2.2f), Satin(0x46C3E8), .1f);
        using (mesh.At(0, 1.3f, 1.1f, pitch: -90))
            mesh.Lathe(default, [(1.06f, 0), (1.08f, .14f), (.86f, .16f)], [Satin(0xC6CEDC)], 24, cap: Lamp(0x8FE8FF));
        for (var i = 0; i < 7; i++)
            using (mesh.At(MathF.Cos(i * .9f) * .46f, 1.3f + MathF.Sin(i * .9f) * .46f, 1.3f, roll: i * 51))
                mesh.Box(new(0, -.13f, 0), new(.56f, .28f, .04f), i % 2 == 0 ? 0x4CC768 : 0x8FE89A, 0);
    }
}
