using System.Numerics;
using Engine;
using static System.MathF;

namespace Game;

/// <summary>The bare head, and what is worn on it.</summary>
static class Heads
{
    /// <summary>Pixels of a face's picture for one height of the head.</summary>
    public const float FaceScale = 800;
    public const int FaceSize = 1024;

    static readonly Vector2 PlainSkin = new(.02f, .02f);

    /// <summary>The round of the head, with the face painted on its front.</summary>
    public static void Skull(Sculptor on)
    {
        const int around = 44, levels = 26;
        using (on.Mesh.Soft(120))
            for (var level = 0; level < levels; level++)
                for (var i = 0; i < around; i++)
                {
                    Vector3 a = Point(i, level), b = Point(i + 1, level), c = Point(i + 1, level + 1), d = Point(i, level + 1);
                    var isFace = Min(Min(a.Z, b.Z), Min(c.Z, d.Z)) > .02f && Abs(a.Y) < .49f;
                    using (on.Mesh.Project(isFace ? OnFace : _ => PlainSkin))
                        on.Mesh.Quad(a, b, c, d, 0xFFFFFF);
                }

        Vector3 Point(int i, int level) => on.Head.At(-PI + i % around * Tau / around, -PI / 2 + level * PI / levels);
    }

    static Vector2 OnFace(Vector3 point) => new Vector2(point.X, -point.Y) * FaceScale / FaceSize + new Vector2(.5f);

    /// <summary>Ears and nose.</summary>
    public static void Features(Sculptor on, PersonLook look)
    {
        Finish skin = look.Skin;
        foreach (var side in new[] { -1, 1 })
        {
            on.Ball(skin, new(side * on.Head.Side, -.03f, -.02f), new Vector3(.075f, .115f, .085f));
            on.Ball(skin.Shade(.84f), new(side * (on.Head.Side + .045f), -.035f, .03f), new Vector3(.03f, .06f, .035f));
        }
        var nose = look.Feminine ? new Vector3(.052f, .045f, .062f) : new Vector3(.072f, .06f, .062f);
        on.Ball(Color.Lerp(look.Skin, Color.Hex(0xF07A5A), .16f), new(0, -.105f, HeadShape.Front * 1.02f), nose);
    }

    public static void Wears(Sculptor on, PersonLook look)
    {
        look.Hair?.Invoke(on, look);
        look.Hat?.Invoke(on, look);
        foreach (var extra in look.Extras)
            extra(on, look);
    }
}
