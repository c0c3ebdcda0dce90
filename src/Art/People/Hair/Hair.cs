using System.Numerics;
using static System.MathF;

namespace Art;

/// <summary>Haircuts. A hat hides what would stand up under it.</summary>
public static partial class Hair
{
    /// <summary>The usual way round the head: over the forehead, down before the ears, low in the neck.</summary>
    static float Around(float azimuth, float front)
    {
        const float ear = .06f, neck = -.27f;
        var away = Abs(azimuth);
        return away < 1.72f
            ? float.Lerp(front, ear, HeadShape.Smooth(.98f, 1.3f, away))
            : float.Lerp(ear, neck, HeadShape.Smooth(1.72f, 2.25f, away));
    }

    /// <summary>Where hair begins on the forehead; a hat presses it down.</summary>
    static float Forehead(PersonLook look) => look.Hat is null ? .24f : .3f;

    /// <summary>A lock that sweeps over the forehead to the viewer's right.</summary>
    static void Sweep(Sculptor on, Finish color, float size = 1) =>
        on.Strand(color,
            [new(-.33f, .43f, .2f), new(-.1f, .47f, .37f), new(.17f, .38f, .43f), new(.41f, .17f, .36f)],
            [.08f * size, .12f * size, .11f * size, .045f * size], sides: 10);

    /// <summary>The inside of hanging hair, which is seen past the neck.</summary>
    static void Curtain(Sculptor on, PersonLook look, float length)
    {
        if (on.IsFine)
            on.Ball(Strands(look).Shade(.7f), new(0, -length / 2, -.24f), new Vector3(on.Head.Side + .05f, length * .62f, .2f));
    }

    static Finish Strands(PersonLook look) => look.HairColor with { Surface = Surface.Hair };
}
