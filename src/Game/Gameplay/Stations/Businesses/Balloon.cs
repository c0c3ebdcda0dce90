using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>Tells the whole highway that a business is as good as new.</summary>
static class Balloon
{
    const float Radius = 1.45f;

    static readonly Vector3 Middle = new(0, 9.6f, 0);

    static readonly Prop Model = new("balloon", mesh =>
    {
        const int gores = 12;
        Finish cloth = Satin(new Finish(Color.White) { Tinted = true }), white = Satin(0xFFF8EC), gold = Satin(0xFFC93A);
        mesh.Tube([new(0, -1, 0), Middle - new Vector3(0, 2.7f, 0)], .035f, 0xFFF4DF, sides: 4);
        using (mesh.At(Middle.X, Middle.Y, Middle.Z))
        {
            (float Radius, float Height)[] outline = [(.42f, -1.65f), (.8f, -1.15f), (1.3f, -.4f), (Radius, .25f), (1.3f, .85f), (.8f, 1.33f), (.25f, 1.52f)];
            var rings = outline.Select(ring => Ring.Circle(ring.Height, ring.Radius, gores)).ToArray();
            using (mesh.Soft(60))
                for (var ring = 1; ring < rings.Length; ring++)
                    for (var i = 0; i < gores; i++)
                        mesh.Quad(rings[ring - 1][i], rings[ring][i], rings[ring][(i + 1) % gores], rings[ring - 1][(i + 1) % gores],
                            ring == 1 ? gold : i / 2 % 2 == 0 ? cloth : white);
            mesh.Cylinder(new(0, 1.5f, 0), .27f, .08f, gold, sides: 8);
            mesh.Box(new(0, -2.7f, 0), new(.52f, .45f, .52f), 0xB97A44, .06f);
            foreach (var side in new[] { -1, 1 })
                mesh.Tube([new(side * .24f, -2.3f, .2f), new(side * .36f, -1.6f, .2f)], .03f, 0x5E463C, sides: 3);
        }
    });

    public static Node Make(Color color)
    {
        var balloon = Model.Moving();
        balloon.Require<MeshRenderer>().Tint = color;
        balloon.Add(new SphereCollider { Center = Middle, Radius = Radius * 1.3f });
        balloon.Add(new DampenedObject(Middle, Radius));
        return new("mooring") { balloon };
    }
}
