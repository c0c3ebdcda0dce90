using System.Numerics;

namespace Engine;

/// <summary>A flat side with four corners, named as they are seen from the front.</summary>
public readonly record struct Side(Vector3 BottomLeft, Vector3 BottomRight, Vector3 TopRight, Vector3 TopLeft)
{
    public Vector3 Normal => Vector3.Normalize(Vector3.Cross(BottomRight - BottomLeft, TopLeft - BottomLeft));
    public float Width => Vector3.Distance(BottomLeft, BottomRight);
    public float Height => Vector3.Distance(BottomLeft, TopLeft);

    /// <summary>The point at a share of the width and height, lifted off the side by some metres.</summary>
    public Vector3 Point(float across, float up, float lift = 0) =>
        Vector3.Lerp(Vector3.Lerp(BottomLeft, BottomRight, across), Vector3.Lerp(TopLeft, TopRight, across), up) + Normal * lift;

    /// <summary>The part between the given shares.</summary>
    public Side Part(float left, float bottom, float right, float top) =>
        new(Point(left, bottom), Point(right, bottom), Point(right, top), Point(left, top));

    /// <summary>An upright side that looks to +Z, standing on the middle of its lower edge.</summary>
    public static Side Upright(Vector3 foot, float width, float height)
    {
        var half = new Vector3(width / 2, 0, 0);
        var up = new Vector3(0, height, 0);
        return new(foot - half, foot + half, foot + half + up, foot - half + up);
    }

    /// <summary>A side that lies on the ground and is read from the south.</summary>
    public static Side Lying(Vector3 center, float width, float depth)
    {
        Vector3 right = new(width / 2, 0, 0), south = new(0, 0, depth / 2);
        return new(center - right + south, center + right + south, center + right - south, center - right - south);
    }
}
