using System.Numerics;
using Engine;
using static Engine.Finish;

namespace Game;

/// <summary>Tells the whole highway that a business is as good as new.</summary>
static class Balloon
{
    const float Radius = 1.45f;

    static readonly Vector3 Middle = new(0, 9.6f, 0);

    static readonly Prop Model = new("balloon", mesh =>
    {
        Finish cloth = Satin(new Finish(Color.White) { Tinted = true }), white = Satin(0xFFFFFF);
        mesh.Tube([new(0, -1, 0), Middle], .035f, 0xFFF4DF, sides: 4);
        mesh.Lathe(Middle, [(.16f, -1.95f), (.12f, -1.7f), (.8f, -1.15f), (1.3f, -.5f), (1.44f, -.1f), (Radius, .3f), (1.28f, .85f), (.8f, 1.33f), (.2f, 1.52f)],
            [Satin(0xFFC93A), cloth, cloth, Satin(0xFFC93A), white, cloth], 16);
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
