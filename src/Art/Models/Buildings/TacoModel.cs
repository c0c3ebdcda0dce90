using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>A taco as long as a car, over a turquoise kitchen.</summary>
sealed class TacoModel() : BuildingModel("taco")
{
    static readonly Sign Pole = SignPainter.Word("TACOS", 2.1f, 1, SignColors.Pink);
    static readonly Finish Pink = 0xFF5E8A, Cream = 0xFFE9B0;

    public override Color Accent => Color.Hex(0x21B08A);
    protected override Finish Pad => 0xE0B387;
    protected override Sign Promise => SignPainter.Word("TACOS", 3, 1, SignColors.Teal);

    protected override void Furnish(Lot lot)
    {
        using (lot.At(-1.3f, -4.8f, scale: 1.08f))
            House(lot);
        lot.Add(Street.Table(Pink, Cream), 4.3f, -4.3f);
        using (lot.At(4.2f, -6.5f))
            lot.Mesh.Totem(Pole, 2.6f, 0xB02A5C);
        lot.Add(Street.Bin(Pink), 3.3f, -2.1f);
    }

    /// <summary>A cart.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        mesh.Box(new(-.8f, .45f, .4f), new(3, 1, 1.4f), 0x21B08A, .1f, top: 0xFFF4DF).Cylinder(new(-1.6f, 1.4f, .4f), .06f, 1.5f, 0xFFFFFF, sides: 5);
        using (mesh.At(-.8f, .55f, 1.15f, turn: 90))
            mesh.Axle(default, .55f, .14f, 0xE8392F, 12, cap: 0xFFC62E);
        using (mesh.At(-1.6f, 0, .4f))
            Street.Parasol(mesh, 2.7f, 1.5f, 0xF26D9B, 0xFFC62E);
        mesh.Person(9, Move.Wave, 2, .8f, 200);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        mesh.House(6.8f, 4, 3, 0x2FB9B0, 0xFFC62E, 0x6FD0C4, 0xE0705A);
        using (mesh.At(z: 2))
            mesh.Hatch(-.5f, 3.3f, 0x17726E, 0xFFF4DF)
                .Awning(-2.9f, 1.7f, 2.88f, .75f, .2f, Pink, Cream)
                .Door(2.65f, Pink, .8f, 1.95f);
        using (mesh.At(-.2f, 3.12f, 0, scale: 1.7f, pitch: 10))
            lot.Emblem(Taco);
        mesh.Vent(2.6f, 3, -1);
    }

    static void Taco(MeshBuilder mesh)
    {
        Vector2[] shell = [.. Enumerable.Range(0, 15).Select(i => new Vector2(MathF.Cos(i * MathF.PI / 14) * 1.25f, MathF.Sin(i * MathF.PI / 14) * 1.02f))];
        Finish face = Satin(0xFFC24A), edge = Satin(0xE79A2C);
        mesh.Extrude(shell, .2f, .38f, face, .06f, edge);
        using (mesh.At(turn: 180))
            mesh.Extrude(shell, .2f, .38f, face, .06f, edge);
        ReadOnlySpan<Finish> filling = [0x7BC943, 0xE6402C, 0x8A4B2A, 0x8FDB50, 0xFFF3D6, 0x6BB53A];
        for (var i = 0; i < 15; i++)
        {
            var (sin, cos) = MathF.SinCos((i + .5f) * MathF.PI / 15);
            mesh.Rock(new(cos * 1.16f, sin * .97f, .05f * (i % 3 - 1)), new(.24f, .22f, .24f), Satin(filling[i % 6]), i, .25f);
        }
        // Browned spots on the shell.
        foreach (var (x, y, size) in new[] { (-.6f, .4f, .16f), (.2f, .62f, .12f), (.66f, .3f, .18f), (-.1f, .2f, .1f) })
            mesh.Panel(Side.Upright(new(x, y, .38f), size, size * .8f), edge, size / 2);
    }
}
