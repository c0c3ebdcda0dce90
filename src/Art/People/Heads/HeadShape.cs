using System.Numerics;
using static System.MathF;

namespace Art;

/// <summary>
/// The form of a head of height 1 around its middle, seen from the front: x runs to the viewer's right, z towards the viewer.
/// </summary>
/// <param name="Jaw">How much narrower the chin is than the cheeks.</param>
public readonly record struct HeadShape(float Width = 1, float Jaw = .1f)
{
    public const float HalfHeight = .5f;
    const float HalfWidth = .52f, HalfDepth = .47f;

    public float Side => HalfWidth * Width;
    public static float Front => HalfDepth;

    /// <summary>A point of the surface, or of one around it that is larger by a factor.</summary>
    /// <param name="azimuth">0 in front, positive to the viewer's right.</param>
    /// <param name="latitude">From -pi/2 below the chin to pi/2 on the crown.</param>
    public Vector3 At(float azimuth, float latitude, float size = 1)
    {
        var around = Power(Max(0, Cos(latitude)), .72f);
        var y = HalfHeight * Power(Sin(latitude), .9f);
        var width = Side * (1 + .05f * Exp(-(y + .14f) * (y + .14f) / .03f) - 1.2f * Jaw * Smooth(.1f, -.5f, y) - .05f * Smooth(.1f, .5f, y));
        var depth = HalfDepth * Power(Cos(azimuth), .86f) * around;
        // The chin comes forward a little.
        if (depth > 0)
            depth *= 1 + .03f * Smooth(0, -.4f, y);
        return new Vector3(width * Power(Sin(azimuth), .86f) * around, y, depth) * size;
    }

    /// <summary>The latitude at which the surface has a height.</summary>
    public static float LatitudeAt(float y) => Asin(Power(Math.Clamp(y / HalfHeight, -1, 1), 1 / .9f));

    /// <summary>The point in front at a place of the face, lifted off it by a little.</summary>
    public Vector3 Face(float x, float y, float lift = 0)
    {
        var latitude = LatitudeAt(y);
        float low = -PI / 2, high = PI / 2;
        for (var i = 0; i < 12; i++)
        {
            var middle = (low + high) / 2;
            if (At(middle, latitude).X < x)
                low = middle;
            else
                high = middle;
        }
        return At(low, latitude, 1 + lift / HalfDepth);
    }

    static float Power(float value, float exponent) => CopySign(Pow(Abs(value), exponent), value);

    /// <summary>From 0 at one value to 1 at the other, without a corner.</summary>
    public static float Smooth(float from, float to, float value)
    {
        value = Math.Clamp((value - from) / (to - from), 0, 1);
        return value * value * (3 - 2 * value);
    }
}
