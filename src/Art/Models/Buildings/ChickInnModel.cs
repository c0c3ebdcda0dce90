using static Engine.Finish;

namespace Art;

/// <summary>An inn for breakfast. The landlady is a hen, and sits on the roof.</summary>
sealed class ChickInnModel() : BuildingModel("chick inn")
{
    static readonly Sign Title = SignPainter.Word("CHICK INN", 4.2f, 1.05f, SignColors.Yellow);
    static readonly Finish Yellow = 0xFFB81E, Cream = 0xFFF8E4;

    public override Color Accent => Color.Hex(0xF0A010);
    protected override Finish Pad => 0xCDB490;
    protected override Sign Promise => Title;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(-.3f, -4.7f, scale: 1.07f))
            House(lot);
        lot.Add(Street.Table(0xE8392F, Cream), 4.8f, -4.2f);
        lot.Add(Animals.Hen, -5, -2.2f, 160, 1.3f);
        lot.Add(Animals.Hen, 3.9f, -2, 200, 1.1f);
    }

    protected override void Improvise(MeshBuilder mesh)
    {
        mesh.Box(new(-1, 0, .2f), new(2.2f, 1.5f, 1.5f), 0xB97A44, .05f, new(1, 1)).Flat(Side.Upright(new(-1, .1f, .96f), .8f, 1), 0x4A2E1E);
        foreach (var (x, z, turn) in new[] { (1.2f, .8f, 150), (2.2f, -.4f, 30), (.6f, 2.2f, 210), (-2.4f, 2, 180) })
            Animals.Hen.AddTo(mesh, x, z, turn, 1.3f);
        mesh.Person(12, Move.Think, 3, 1.8f, 220);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        mesh.House(7.8f, 4.3f, 3.1f, Cream, 0xE8392F, 0xE8C070, 0xA8684A);
        using (mesh.At(z: 2.15f))
            mesh.Hatch(-.8f, 3.4f, 0xB8442A, Cream).Awning(-3, 1.4f, 2.95f, .75f, .2f, Yellow, Cream).Door(2.85f, 0xE8392F, .9f, 1.95f);
        mesh.Board(Title, -.1f, 3.3f, 2.3f, 0xC87A0A, .25f, legs: false);
        using (mesh.At(0, 3.3f, -.5f, scale: 2.27f))
            lot.Emblem(Hen);
    }

    static void Hen(MeshBuilder mesh)
    {
        using var _ = mesh.At(scale: 0.55f);
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 13);
            using (mesh.At(cos * 1.45f, .3f + i / 13 * .28f, sin * 1.15f, turn: i * 37))
                mesh.Box(default, new(1.1f, .22f, .26f), i % 3 == 0 ? 0xD8A040 : 0xF0C060, 0);
        }
        Finish white = 0xFFFFFF;
        mesh.Ball(new(0, 1.35f, 0), new(1.35f, 1.05f, 1.1f), white).Ball(new(.15f, 2.5f, .35f), new(.72f, .72f, .68f), white);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * 1.2f, 1.5f, .1f), new(.35f, .62f, .75f), 0xF0E4D8, 1)
                .Ball(new(.15f + side * .3f, 2.65f, .95f), new(.13f, .17f, .1f), 0x1B2545, 1);
        mesh.Lathe(new(.15f, 2.35f, .98f), [(.2f, 0), (.2f, .02f), (0, .02f)], [Satin(0xFF9416)], 6);
        using (mesh.At(.15f, 2.42f, .92f, pitch: -90))
            mesh.Lathe(default, [(.22f, 0), (0, .5f)], [Satin(0xFF9416)], 6);
        for (var i = 0; i < 3; i++)
            mesh.Ball(new(.15f, 3.22f - i % 2 * .02f + (i == 1 ? .14f : 0), .62f - i * .34f), new(.15f, .32f, .22f), Satin(0xE8392F), 1);
        mesh.Ball(new(.15f, 2.05f, 1), new(.14f, .26f, .1f), Satin(0xE8392F), 1);
    }
}
