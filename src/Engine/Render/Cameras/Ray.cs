using System.Numerics;

namespace Engine;

/// <summary>A half line through the world. The direction has length 1.</summary>
public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 At(float distance) => Origin + Direction * distance;

    /// <summary>The point where the ray meets the horizontal plane at a height, or none if it leads away from it.</summary>
    public Vector3? ToHeight(float y)
    {
        var distance = (y - Origin.Y) / Direction.Y;
        return distance >= 0 && float.IsFinite(distance) ? At(distance) : null;
    }
}
