using System.Numerics;
using static Engine.Finish;

namespace Art;

/// <summary>A corn stand under a cob that needs no field.</summary>
sealed class CornModel() : BuildingModel("corn")
{
    static readonly Sign Title = SignPainter.Word("CORN", 2.8f, 1, SignColors.Green);
    static readonly Finish Green = 0x3FA34A, Cream = 0xFFF6D8;

    public override Color Accent => Color.Hex(0x3FA34A);
    protected override Finish Pad => 0xC4B088;
    protected override Sign Promise => Title;

    protected override void Furnish(Lot lot)
    {
        using (lot.At(-.4f, -4.5f, scale: 1.08f))
            House(lot);
        lot.Add(Street.Table(0xFFC62E, Cream), 4.7f, -4.3f);
        lot.Add(Street.Crates, -4.8f, -1.9f);
    }

    protected override void Improvise(MeshBuilder mesh)
    {
        mesh.Cylinder(new(-1.2f, 0, .6f), 1, .9f, 0x59606E, 1.1f, 14, cap: Lamp(0xFFB040));
        for (var i = 0; i < 5; i++)
            using (mesh.At(-1.2f + MathF.Cos(i * 1.26f) * .55f, 1, .6f + MathF.Sin(i * 1.26f) * .55f, roll: 18))
                mesh.Ball(default, new(.2f, .55f, .2f), Satin(0xFFD030), 1);
        mesh.Person(8, Move.Serve, -1.2f, -1).Person(6, Move.Cheer, 1.8f, 1.2f, 220);
    }

    static void House(Lot lot)
    {
        var mesh = lot.Mesh;
        mesh.House(7.2f, 4.2f, 3, 0xFFE08A, Green, 0xA8C878, 0x8A7A4A);
        using (mesh.At(z: 2.1f))
            mesh.Hatch(-.5f, 3.4f, 0x2C7A38, Cream).Awning(-2.9f, 1.9f, 2.88f, .75f, .2f, Green, Cream).Door(2.8f, 0x2C7A38, .85f, 1.95f)
                .Board(Title, 0, 3.1f, .15f, 0x1E5A34, .2f, legs: false);
        using (mesh.At(-.3f, 3.1f, -.3f, scale: 2.18f, pitch: 8, roll: -12))
            lot.Emblem(Cob);
        mesh.Vent(2.7f, 3, -.9f);
    }

    static void Cob(MeshBuilder mesh)
    {
        using var _ = mesh.At(scale: 0.55f);
        const int around = 12, up = 11;
        static float Radius(float share) => .82f * MathF.Sqrt(MathF.Max(.04f, 1 - MathF.Pow(MathF.Max(0, share * 1.12f - .12f), 2.6f)));
        mesh.Lathe(new(0, .3f, 0), [.. Enumerable.Range(0, 9).Select(i => (Radius(i / 8f) * .93f, i * .39f))], [Satin(0xE8A018)], 14);
        for (var row = 0; row < up; row++)
            for (var i = 0; i < around; i++)
            {
                var (sin, cos) = MathF.SinCos((i + row % 2 * .5f) * MathF.Tau / around);
                var radius = Radius(row / (up - 1f));
                mesh.Ball(new(cos * radius, .42f + row * .285f, sin * radius), new(.22f, .19f, .22f),
                    Satin((i + row * 3) % 5 == 0 ? 0xFFE878 : 0xFFCC28), 0);
            }
        for (var leaf = 0; leaf < 5; leaf++)
            using (mesh.At(turn: leaf * 72 + 20))
            {
                (Vector3 Rib, float Half)[] shape = [(new(0, 0, .5f), .5f), (new(0, .75f, 1.06f), .72f), (new(0, 1.6f, 1.3f), .52f),
                    (new(0, 2.3f, 1.75f), .03f)];
                for (var i = 1; i < shape.Length; i++)
                {
                    var ((a, wide), (b, narrow)) = (shape[i - 1], shape[i]);
                    Vector3 w = new(wide, 0, -wide * .35f), w2 = new(-wide, 0, -wide * .35f), n = new(narrow, 0, -narrow * .35f),
                        n2 = new(-narrow, 0, -narrow * .35f);
                    mesh.Quad(a, a + w, b + n, b, 0x58B048).Quad(a + w2, a, b, b + n2, 0x74C858).Quad(b, b + n, a + w, a, 0x9CDC74)
                        .Quad(b + n2, b, a, a + w2, 0x9CDC74);
                }
            }
    }
}
