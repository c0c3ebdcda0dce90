using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>A yellow garage with two gates and a wrench on the roof.</summary>
sealed class CarServiceModel() : BuildingModel("car service")
{
    static readonly Sign Title = SignPainter.Word("SERVICE", 5.6f, 1.35f, SignColors.Red);
    static readonly Finish Yellow = 0xFFB629, Dark = 0x39404F;

    public override Color Accent => Color.Hex(0xFFB629);
    protected override Finish Pad => 0x9C9AA2;
    protected override Sign Promise => Title;
    protected override Finish Lines => 0xFFD23F;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -4.6f))
            House(lot);
        lot.Add(Street.TirePile, 5.6f, -4.5f);
        lot.Add(Street.Barrel(0xE8392F), 5.5f, -6.3f);
        lot.Add(Street.Barrel(0x2E8BFF), 5.5f, -5.5f);
    }

    /// <summary>A car on bricks, and its owner, who was sure that he could do it himself.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        using (mesh.At(-.7f, .35f, -.3f, turn: 250, pitch: -9))
            Cars.Sedan.Build(mesh, 0x46C3E8, 0xFFFFFF);
        mesh.Box(new(-2, 0, .6f), new(.7f, .6f, 1.2f), 0xD8482C).Person(12, Move.Think, 2.7f, .9f, 235);
        mesh.Box(new(1.1f, 0, 2.4f), new(1.1f, .5f, .55f), 0xE8392F).Panel(Side.Lying(new(-.9f, 0, 1.9f), 1.7f, 1.1f), 0x39404F, .5f);
        Street.Tire(mesh, -2.9f, 0, 2.2f, .55f, .34f);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        const float height = 3.7f;
        mesh.House(10.6f, 4.8f, height, Yellow, Dark, 0x8D93A3, 0x5A606E);
        using (mesh.At(z: 2.4f))
        {
            foreach (var x in new[] { -4.125f, -1.375f, 1.375f })
                mesh.Gate(x, 2.15f, 2.6f, 0xFFFFFF);
            mesh.Door(3.5f, Dark, .95f);
            
            for (var i = 0; i < 16; i++)
                {
                var x = i * .64f - 5;
                mesh.Quad(new(x, 3.15f, .012f), new(x + .3f, 3.15f, .012f), new(x + .5f, 3.45f, .012f), new(x + .2f, 3.45f, .012f), Dark);
            }
        }
        mesh.Board(Title, -1.2f, height + .65f, 2.4f, 0xC9211E);
        using (mesh.At(3.5f, height + .4f, .6f, scale: 1.5f, roll: -28))
            lot.Emblem(Wrench);
        mesh.AirUnit(-3.2f, height + .02f, -1).Vent(-1.4f, height, -1.2f);
    }

    static void Wrench(MeshBuilder mesh)
    {
        List<Vector2> outline = [new(.17f, .35f), new(.17f, 1.45f)];
        void Arc(float y, float radius, float from, float to, int steps)
        {
            for (var i = 0; i <= steps; i++)
            {
                var (sin, cos) = MathF.SinCos(float.DegreesToRadians(float.Lerp(from, to, (float)i / steps)));
                outline.Add(new(cos * radius, y + sin * radius));
            }
        }
        Arc(1.85f, .46f, -52, 55, 6);
        outline.AddRange([new(.17f, 2), new(.17f, 1.78f), new(-.17f, 1.78f), new(-.17f, 2)]);
        Arc(1.85f, .46f, 125, 232, 6);
        outline.AddRange([new(-.17f, 1.45f), new(-.17f, .35f)]);
        Arc(.05f, .38f, 128, 412, 10);
        mesh.Extrude([.. outline], -.13f, .13f, Paint(0xDDE3EC), .05f, Satin(0xAEB6C4));
        mesh.Panel(Side.Upright(new(0, -.1f, .13f), .3f, .3f), Dark, .15f);
    }
}
