using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>An Italian restaurant, with a portion that nobody refuses.</summary>
sealed class RedSauceModel() : BuildingModel("red sauce")
{
    static readonly Sign Title = SignPainter.Word("RED SAUCE", 5, 1.05f, SignColors.Red);
    static readonly Finish Green = 0x2F8A5E, Cream = 0xFFF6E4, Steel = Satin(0xDDE4F0);

    public override Color Accent => Color.Hex(0xE0382A);
    protected override Finish Pad => 0x74767F;
    protected override Sign Promise => Title;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(0, -4.7f))
            House(lot);
        lot.Add(Street.Table(0xE0382A, Cream), -5, -2);
    }

    /// <summary>Nonna's pot. It has always been this full.</summary>
    protected override void Improvise(MeshBuilder mesh)
    {
        mesh.Cylinder(default, 1.1f, 1.1f, Steel, 1.2f, 16, cap: 0xE0382A).Person(ManagerLooks.All["m_mafia_3"], Move.Serve, 0, -1.6f)
            .Person(2, Move.EatPie, -2.6f, .8f, 120).Person(8, Move.EatPie, 2.6f, .8f, 240);
        for (var i = 0; i < 6; i++)
            mesh.Ball(new(MathF.Sin(i * 2.4f) * .6f, 1.15f, MathF.Cos(i * 2.4f) * .6f), new(.26f), 0x8A4A2E, 1);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        mesh.House(8.8f, 3.9f, 3.5f, 0xC0644E, Cream, 0xA87464, 0x6A4A4A);
        using (mesh.At(z: 1.95f))
            mesh.Hatch(1.3f, 3.8f, 0x5A2A26, Cream).Door(-2.7f, 0x2F7F66, 1.1f).Awning(-4.2f, 4.2f, 2.8f, 1.1f, .2f, Green, Cream, .76f)
                .Board(Title, 0, 2.75f, .4f, 0x20243A, .2f, legs: false);
        using (mesh.At(.2f, 3.55f, -.1f, pitch: 14, scale: 2.1f))
            lot.Emblem(Spaghetti);
    }

    static void Spaghetti(MeshBuilder mesh)
    {
        Finish pasta = Satin(0xFFD470);
        mesh.Lathe(default, [(.43f, 0), (1, .14f), (1.05f, .2f), (.86f, .15f)], [Satin(0xFFFFFF), Satin(0xE0382A), Satin(0xFFFFFF)], 28, Caps.Both);
        for (var i = 0; i < 18; i++)
            mesh.Tube([.. Enumerable.Range(0, 7).Select(step => Strand(i, step))], .065f, i % 3 == 0 ? pasta.Shade(1.1f) : pasta, sides: 5);
        mesh.Ball(new(0, .55f, 0), new(.48f, .2f, .46f), Satin(0xE0382A), 2);
        foreach (var (x, z, size) in new[] { (-.15f, .15f, .25f), (.27f, .05f, .21f), (.02f, -.24f, .19f) })
            mesh.Ball(new(x, .78f, z), new(size), Satin(0x8A4A2E), 2);
        mesh.Tube([new(.43f, .62f, -.2f), new(.95f, 1.45f, -.43f)], .055f, Steel, sides: 6);

        static Vector3 Strand(int number, int step)
        {
            var (sin, cos) = MathF.SinCos(number * 2.1f + step * .75f);
            var radius = .66f - number * .016f - step * .02f;
            return new(cos * radius, .24f + number * .019f + MathF.Sin(step * 1.5f + number) * .06f, sin * radius);
        }
    }
}
