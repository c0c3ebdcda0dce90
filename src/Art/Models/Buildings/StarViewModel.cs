using static Engine.Finish;

namespace Art;

/// <summary>An observatory. By day it watches the parking lot.</summary>
sealed class StarViewModel() : BuildingModel("star view")
{
    static readonly Sign Title = SignPainter.Word("STAR VIEW", 4.2f, 1, SignColors.Blue);
    static readonly Finish Navy = 0x25408C;

    public override Color Accent => Color.Hex(0x2458C8);
    protected override Finish Pad => 0xA4A8BC;
    protected override Sign Promise => Title;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -4.6f, scale: 1.06f))
            House(lot);
    }

    protected override void Improvise(MeshBuilder mesh)
    {
        for (var i = 0; i < 3; i++)
            using (mesh.At(-.8f, 0, .4f, turn: i * 120))
                mesh.Tube([new(0, 0, .8f), new(0, 1.5f, 0)], .07f, 0x39404F, sides: 3);
        mesh.Tube([new(.1f, 1.2f, .6f), new(-1.6f, 2.6f, 0)], .2f, Satin(0xFFFFFF), .42f, 8).Person(7, Move.PointUp, 1.4f, 1, 220);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        const float height = 3;
        mesh.House(8.8f, 4.3f, height, 0xE8ECF8, Navy, 0x8C98C0, 0x5A6280);
        using (mesh.At(z: 2.15f))
            mesh.Door(0, Navy, 1.2f, 2.1f).Window(-2.5f, 1.1f, 1.6f, 1.1f).Window(2.5f, 1.1f, 1.6f, 1.1f);
        mesh.Board(Title, 0, height - .15f, 2.4f, 0x123C8A, .25f, legs: false);
        using (mesh.At(0, height + .1f, -.6f, scale: 1.25f))
            lot.Emblem(Dome);
    }

    static void Dome(MeshBuilder mesh)
    {
        mesh.Cylinder(default, 1.6f, .7f, 0xFFFFFF, sides: 20)
            .Lathe(new(0, .7f, 0), [.. Enumerable.Range(0, 8).Select(i =>
                (MathF.Cos(i * MathF.PI / 14.5f) * 1.62f, MathF.Sin(i * MathF.PI / 14.5f) * 1.5f))], [Satin(0x4F6BED)], 22);
        // The light is on inside, and the telescope looks far out of the open roof.
        using (mesh.At(0, .8f, 0, pitch: 38))
            mesh.Box(new(0, -.25f, 1.42f), new(1.1f, 1.5f, .3f), Lamp(0xFFE08A), .06f);
        using (mesh.At(0, .95f, .2f, pitch: -50))
            mesh.Cylinder(default, .34f, 1.5f, Satin(0xFFF4DF), sides: 14).Cylinder(new(0, 1.4f, 0), .46f, 1.2f, Satin(0xFFFFFF), .5f, 14)
                .Cylinder(new(0, 1.35f, 0), .52f, .2f, Satin(0xFFC62E), sides: 14).Cylinder(new(0, 2.45f, 0), .58f, .22f, Satin(0xFFC62E), sides: 14, cap: Lamp(0x58D8FF));
    }
}
