using static Engine.Finish;

namespace Art;

/// <summary>A fairground gallery: tin ducks on the shelf, a target on the roof.</summary>
sealed class ShootingRangeModel() : BuildingModel("shooting range")
{
    static readonly Sign Title = SignPainter.Word("RANGE", 4, .95f, SignColors.Orange);
    static readonly Finish Red = 0xE0343A, Wood = 0xC98A4B, White = 0xFFFFFF;

    public override Color Accent => Color.Hex(0xE0703A);
    protected override Finish Pad => 0xD2AE86;
    protected override Sign Promise => SignPainter.Word("RANGE", 3.6f, 1, SignColors.Orange);

    protected override void Furnish(Lot lot)
    {
        using (lot.At(-.4f, -5.2f, scale: 1.08f))
            House(lot);
        lot.Add(Street.Barrel(Wood), 5, -3.2f);
        lot.Add(Street.Barrel(Wood), 5.1f, -2.4f);
    }

    /// <summary>Cans on a fence. So far they are safe.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        foreach (var x in new[] { -3.2f, -.2f })
            mesh.Box(new(x, 0, -1), new(.25f, 1.2f, .25f), 0x8A5F3E, 0);
        mesh.Box(new(-1.7f, 1.1f, -1), new(3.8f, .18f, .5f), 0xC98A4B);
        foreach (var (i, paint) in new[] { 0xE8392F, 0x2E8BFF, 0x21B08A, 0xFFC62E }.Index())
            mesh.Cylinder(new(-3 + i * .85f, 1.28f, -1), .24f, .6f, paint, sides: 8, bevel: 0, cap: 0xE6EAF0);
        mesh.Box(new(2.4f, 0, -1), new(2, 1.9f, 1), 0xF0C858, .2f).Person(15, Move.Think, .4f, 2.2f, 215);
        for (var i = 0; i < 4; i++)
            mesh.Panel(Side.Upright(new(2.4f, .15f + i * .2f, -.5f), 1.6f - i * .4f, 1.6f - i * .4f), i % 2 == 0 ? 0xFFFFFF : 0xE8392F, .8f - i * .2f,
                .02f + i * .02f);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        const float height = 3.3f;
        mesh.House(8, 3.4f, height, 0xD9975A, 0x8E3B2A, 0xC9A27A, 0x6E4A34);
        using (mesh.At(z: 1.7f))
        {
            // Boards of the wall.
            for (var i = 0; i < 13; i++)
                mesh.Flat(Side.Upright(new(i * .64f - 3.84f, .46f, .006f), .04f, 2.7f), 0xB97A44);
            mesh.Box(new(0, .95f, .02f), new(6.7f, 1.75f, .14f), 0x8E3B2A, .04f);
            mesh.Flat(Side.Upright(new(0, 1.1f, .1f), 6.4f, 1.45f), 0x2F4F8F);
            mesh.Flat(Side.Upright(new(0, 1.1f, .105f), 6.4f, .5f), 0x2FA8D8);
            for (var i = 0; i < 5; i++)
                Duck(mesh, i * 1.25f - 2.5f, 1.42f, i % 2 == 0 ? 0xFFC62E : 0xFF7A2E);
            mesh.Box(new(0, .92f, .32f), new(7, .16f, .8f), White, .05f);
            mesh.Awning(-3.6f, 3.6f, 3.1f, .95f, .34f, Red, White);
            for (var i = 0; i < 3; i++)
                mesh.Tube([new(i * 2 - 1.9f, 1.14f, .62f), new(i * 2 - 1.2f, 1.16f, .2f)], .05f, 0x39404F, sides: 5);
        }
        mesh.Board(Title, -1.7f, height + .75f, 1.7f, 0xA84A12);
        using (mesh.At(2.2f, height + .1f, .2f))
            lot.Emblem(Target);
    }

    static void Duck(MeshBuilder mesh, float x, float y, Finish finish)
    {
        using (mesh.At(x, y, .13f))
            mesh.Panel(Side.Upright(new(0, 0, 0), .62f, .36f), finish, .18f)
                .Panel(Side.Upright(new(.2f, .22f, .003f), .32f, .32f), finish, .16f)
                .Triangle(new(.34f, .33f, .004f), new(.5f, .37f, .004f), new(.34f, .43f, .004f), 0xE0343A)
                .Panel(Side.Upright(new(.22f, .37f, .006f), .07f, .07f), 0x1B2545, .035f);
    }

    static void Target(MeshBuilder mesh)
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Tube([new(side * .9f, 0, .1f), new(side * .25f, 2.2f, -.15f)], .09f, Wood, sides: 6);
        mesh.Tube([new(0, 0, -1), new(0, 2.2f, -.2f)], .09f, Wood, sides: 6);
        using (mesh.At(0, 1.75f, .1f, pitch: -82))
        {
            mesh.Cylinder(default, 1.45f, .22f, Satin(Red), sides: 24, bevel: .05f);
            foreach (var (radius, finish) in new (float, Finish)[] { (1.14f, White), (.84f, Red), (.54f, White), (.26f, Red) })
                mesh.Loft([Ring.Circle(.235f - radius * .01f, radius, 24)], [Satin(finish)], Caps.Top);
            using (mesh.At(.3f, .2f, .35f, roll: -12))
                mesh.Cylinder(default, .035f, .8f, Wood, sides: 6).Box(new(0, .62f, 0), new(.3f, .26f, .03f), 0x2E8BFF);
        }
    }
}
