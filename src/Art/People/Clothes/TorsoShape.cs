using System.Numerics;
using static System.MathF;

namespace Art;

/// <summary>The form of a body from the belt to the neck, in heights of the head, seen from the front.</summary>
public sealed class TorsoShape(float height, float width, float shoulders = 1)
{
    const float Depth = .76f;

    static readonly (float Up, float Radius)[] Profile =
        [(0, .375f), (.38f, .385f), (.62f, .4f), (.76f, .39f), (.87f, .35f), (.95f, .27f), (1, .17f)];

    public float Height => height;

    /// <summary>Half the width at a share of the height.</summary>
    public float RadiusAt(float up)
    {
        var next = Math.Clamp(Array.FindIndex(Profile, point => point.Up >= up), 1, Profile.Length - 1);
        var (low, high) = (Profile[next - 1], Profile[next]);
        return float.Lerp(low.Radius, high.Radius, (up - low.Up) / (high.Up - low.Up)) * width * float.Lerp(1, shoulders, HeadShape.Smooth(0, .7f, up));
    }

    /// <summary>A place on the front, lifted off it by a little.</summary>
    public Vector3 Front(float x, float up, float lift = 0)
    {
        var radius = RadiusAt(up);
        return new(x, up * height, Sqrt(Max(.001f, radius * radius - x * x)) * Depth + lift);
    }

    /// <summary>A line around the body, wider by a lift and moved up by a rise.</summary>
    public Vector3[] Ring(float up, int sides, float lift = 0, float rise = 0) =>
        Engine.Ring.Circle(up * height + rise, RadiusAt(up) + lift, sides, Depth);

    public static IEnumerable<float> Levels => Profile.Select(point => point.Up);
}
