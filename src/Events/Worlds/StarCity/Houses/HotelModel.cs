using static Engine.Finish;

namespace Events;

/// <summary>A hotel whose rooms all have a view of everything. Breakfast is in orbit.</summary>
sealed class HotelModel() : DishModel("star hotel", SignPainter.Word("HOTEL", 4.6f, 1.4f, SignColors.Yellow))
{
    static readonly Finish Coral = Satin(0xFF5E62), Steel = Satin(0x8E9BB4);

    public override Color Accent => Color.Hex(0xFFC83A);

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -4.6f))
        {
            lot.Mesh.Cylinder(default, 2.4f, 1.5f, Steel, 1.9f, 28).Lathe(new(0, 1.5f, 0), [(1.6f, 0), (1.5f, .1f)], [Neon(0xFFB04A)], 24, cap: Neon(0xFFD070));
            using (lot.Mesh.At(-.4f, 1.75f, 2, scale: .82f))
                lot.Mesh.Board(Promise, 0, 0, 0, Cream, .3f, legs: false);
            using (lot.Mesh.At(y: 1.6f, scale: .72f))
                lot.Emblem(Rocket);
        }
        foreach (var (x, z, paint) in new[] { (-4.1f, -3.2f, 0x35D0B0), (3.9f, -3.4f, 0xFF5E62) })
            using (lot.At(x, z))
                Luggage(lot.Mesh, paint);
    }

    /// <summary>No rooms yet, but beds under the stars.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        foreach (var (x, turn, paint) in new[] { (-1.5f, -12, 0xFF5E62), (1.4f, 10, 0x35D0B0) })
            using (mesh.At(x, 0, -.2f, turn))
                mesh.Box(default, new(1.7f, .5f, 3), White, .1f).Box(new(0, .45f, .5f), new(1.74f, .2f, 2), Satin(paint), .08f)
                    .Box(new(0, .5f, -1), new(1.2f, .24f, .6f), 0xFFFFFF, .1f);
        mesh.Person(Aliens.Of(4), Move.Stretch, 0, 1.9f, 190);
    }

    static void Luggage(MeshBuilder mesh, int paint) => mesh.Box(default, new(1.1f, .8f, .6f), Satin(0xC98A4B), .1f)
        .Box(new(0, .8f, 0), new(.85f, .5f, .5f), Satin(paint), .08f).Box(new(.05f, 1.3f, 0), new(.5f, .34f, .4f), Satin(0xFFC83A), .06f);

    static void Rocket(MeshBuilder mesh)
    {
        mesh.Lathe(new(0, .5f, 0), [(1, 0), (1.7f, .6f), (2, 1.9f), (2.02f, 3.3f), (1.8f, 4.6f), (1.35f, 5.6f)], [Coral, White], 30)
            .Lathe(new(0, 6.1f, 0), [(1.35f, 0), (.95f, .8f), (.4f, 1.5f), (.06f, 1.9f)], [Coral], 30, Caps.Top).Ball(new(0, 8.1f, 0), new(.26f), Neon(0xFFE24A), 1);
        for (var i = 0; i < 4; i++)
            using (mesh.At(turn: i * 90 + 45))
                mesh.Extrude([new(1.4f, 2.4f), new(2.9f, .9f), new(3.1f, 0), new(2.4f, .3f), new(1.2f, .9f)], -.16f, .16f, Coral, .06f);
        for (var floor = 0; floor < 3; floor++)
            for (var i = 0; i < 8; i++)
                using (mesh.At(0, 1.85f + floor * 1.25f, 0, turn: (i + floor % 2 * .5f) * 45))
                {
                    var radius = floor switch { 0 => 1.97f, 1 => 2.04f, _ => 1.84f };
                    mesh.Panel(Side.Upright(new(0, 0, radius), .9f, .9f), Steel, .45f, .1f)
                        .Panel(Side.Upright(new(0, .12f, radius), .66f, .66f), Neon(0xFFC83A), .33f, .13f);
                }
    }
}
