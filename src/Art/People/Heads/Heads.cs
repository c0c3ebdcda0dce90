using System.Numerics;
using static System.MathF;

namespace Art;

/// <summary>Shapes the bare head. In close-up its face is painted; on the street it is a few dark spots.</summary>
static class Heads
{
    /// <summary>Pixels of a face's picture for one height of the head.</summary>
    public const float FaceScale = 600;
    public const int FaceSize = 768;

    static readonly Vector2 PlainSkin = new(.02f, .02f);
    static readonly Finish Dark = 0x241F2E;

    /// <summary>The round of the head, with the face's picture on its front.</summary>
    public static void Skull(Sculptor on, Finish color)
    {
        int around = on.Corners(44, 12), levels = on.Corners(26, 8);
        using (on.Mesh.Soft(120))
            for (var level = 0; level < levels; level++)
                for (var i = 0; i < around; i++)
                {
                    Vector3 a = Point(i, level), b = Point(i + 1, level), c = Point(i + 1, level + 1), d = Point(i, level + 1);
                    var isFace = on.IsFine && Min(Min(a.Z, b.Z), Min(c.Z, d.Z)) > .02f && Abs(a.Y) < .49f;
                    using (on.Mesh.Project(isFace ? OnFace : _ => PlainSkin))
                        on.Mesh.Quad(a, b, c, d, color);
                }

        Vector3 Point(int i, int level) => on.Head.At(-PI + i % around * Tau / around, -PI / 2 + level * PI / levels);
    }

    static Vector2 OnFace(Vector3 point) => new Vector2(point.X, -point.Y) * FaceScale / FaceSize + new Vector2(.5f);

    /// <summary>Neck, ears and nose.</summary>
    public static void Features(Sculptor on, PersonLook look)
    {
        on.Mesh.Lathe(new(0, -.66f, 0), [(.165f, 0), (.16f, .14f), (.17f, .3f)], [look.Skin.Shade(.93f)], on.IsFine ? 18 : 5, Caps.None);
        foreach (var side in Physique.Sides)
        {
            on.Ball(look.Skin, new(side * on.Head.Side, -.03f, -.02f), new Vector3(.075f, .115f, .085f));
            if (on.IsFine)
                on.Ball(look.Skin.Shade(.84f), new(side * (on.Head.Side + .045f), -.035f, .03f), new Vector3(.03f, .06f, .035f));
        }
        var nose = look.Feminine ? new Vector3(.052f, .045f, .062f) : new Vector3(.072f, .06f, .062f);
        on.Ball(look.Skin with { Color = Color.Lerp(look.Skin.Color, Color.Hex(0xF07A5A), .16f) }, new(0, -.105f, HeadShape.Front * 1.02f), nose);
    }

    /// <summary>Eyes, brows and a smile that can be read from above a whole street.</summary>
    public static void StreetFace(Sculptor on)
    {
        foreach (var side in Physique.Sides)
        {
            Spot(on, Dark, side * .19f, .01f, .072f, .115f, on.Corners(0, 10), .012f);
            if (!on.Mesh.FromAfar)
                Spot(on, 0xFFFFFF, side * .19f - .025f, .05f, .026f, .032f, 6, .02f);
            Line(on, Dark, .05f, (side * .19f - .09f, side > 0 ? .185f : .175f), (side * .19f, .215f), (side * .19f + .09f, side > 0 ? .175f : .185f));
        }
        Line(on, 0x8A3B32, .035f, (-.12f, -.235f), (-.06f, -.275f), (.06f, -.275f), (.12f, -.235f));
    }

    static void Spot(Sculptor on, Finish color, float x, float y, float width, float height, int corners, float lift)
    {
        var center = on.Head.Face(x, y, lift);
        for (var i = 0; i < corners; i++)
            on.Mesh.Triangle(center, Rim(i), Rim(i + 1), color);

        Vector3 Rim(int i)
        {
            var (sin, cos) = SinCos(i % corners * Tau / corners);
            return on.Head.Face(x + cos * width, y + sin * height, lift);
        }
    }

    static void Line(Sculptor on, Finish color, float width, params ReadOnlySpan<(float X, float Y)> points)
    {
        var step = on.Mesh.FromAfar ? points.Length - 1 : 1;
        for (var i = step; i < points.Length; i += step)
        {
            var (a, b) = (points[i - step], points[i]);
            on.Mesh.Quad(At(a, -width / 2), At(b, -width / 2), At(b, width / 2), At(a, width / 2), color);
        }

        Vector3 At((float X, float Y) point, float up) => on.Head.Face(point.X, point.Y + up, .012f);
    }
}
