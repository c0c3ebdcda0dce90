using System.Numerics;

namespace Art;

/// <summary>A painted board: its size in metres and its place in <see cref="SignPainter.Texture"/>. It is painted when the first model shows it.</summary>
public sealed class Sign(float width, float height, Func<(Vector2 UpperLeft, Vector2 LowerRight)> paint)
{
    readonly Lazy<(Vector2 UpperLeft, Vector2 LowerRight)> _place = new(paint);

    public float Width => width;
    public float Height => height;
    public Vector2 UpperLeft => _place.Value.UpperLeft;
    public Vector2 LowerRight => _place.Value.LowerRight;
}
