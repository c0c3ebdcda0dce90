using System.Numerics;

namespace Engine;

/// <summary>Tweens of a place. Each belongs to the transform, whichever part of the object it was started on.</summary>
public static class PlaceTweens
{
    public static Tween<Vector3> MoveTo(this IPlaced placed, Vector3 end, float duration)
    {
        var transform = placed.Transform;
        return new(transform, () => transform.Position, value => transform.Position = value, end, duration);
    }

    public static Tween<float> MoveXTo(this IPlaced placed, float end, float duration) => placed.Transform.MoveAxisTo(0, end, duration);
    public static Tween<float> MoveYTo(this IPlaced placed, float end, float duration) => placed.Transform.MoveAxisTo(1, end, duration);

    static Tween<float> MoveAxisTo(this Transform transform, int axis, float end, float duration) =>
        new(transform, () => transform.Position[axis], value =>
        {
            var position = transform.Position;
            position[axis] = value;
            transform.Position = position;
        }, end, duration);

    public static Tween<Vector3> MoveLocalTo(this IPlaced placed, Vector3 end, float duration)
    {
        var transform = placed.Transform;
        return new(transform, () => transform.LocalPosition, value => transform.LocalPosition = value, end, duration);
    }

    public static Tween<float> MoveLocalXTo(this IPlaced placed, float end, float duration) => placed.Transform.MoveLocalAxisTo(0, end, duration);
    public static Tween<float> MoveLocalYTo(this IPlaced placed, float end, float duration) => placed.Transform.MoveLocalAxisTo(1, end, duration);
    public static Tween<float> MoveLocalZTo(this IPlaced placed, float end, float duration) => placed.Transform.MoveLocalAxisTo(2, end, duration);

    static Tween<float> MoveLocalAxisTo(this Transform transform, int axis, float end, float duration) =>
        new(transform, () => transform.LocalPosition[axis], value =>
        {
            var position = transform.LocalPosition;
            position[axis] = value;
            transform.LocalPosition = position;
        }, end, duration);

    /// <summary>From the first point to the last, drawn towards the one or two between them.</summary>
    public static Tween<Vector3> MoveAlong(this IPlaced placed, float duration, params Vector3[] points)
    {
        var transform = placed.Transform;
        return new(transform, () => points[0], value => transform.Position = value, points[^1], duration)
        {
            Path = (_, _, progress) => Bezier.At(points, (float)progress),
        };
    }

    /// <summary>The whole length of a path in the world. An ease that overshoots goes straight on beyond its ends.</summary>
    /// <param name="turns">Looks where it goes.</param>
    public static Tween<float> MoveAlong(this IPlaced placed, BezierPath path, float duration, bool turns = false)
    {
        var transform = placed.Transform;
        return Tween.Between(0, path.Length, duration, distance =>
        {
            transform.Position = path.PointAt(distance, goesOn: true);
            if (turns)
                transform.Rotation = path.RotationAt(distance);
        }, transform);
    }

    public static Tween<Vector3> ScaleTo(this IPlaced placed, float end, float duration) => placed.ScaleTo(new Vector3(end), duration);

    public static Tween<Vector3> ScaleTo(this IPlaced placed, Vector3 end, float duration)
    {
        var transform = placed.Transform;
        return new(transform, () => transform.LocalScale, value => transform.LocalScale = value, end, duration);
    }

    /// <summary>The shortest way, in the world.</summary>
    public static Tween<Quaternion> RotateTo(this IPlaced placed, Quaternion end, float duration)
    {
        var transform = placed.Transform;
        return new(transform, () => transform.Rotation, value => transform.Rotation = value, end, duration);
    }

    /// <summary>The shortest way, relative to the parent.</summary>
    public static Tween<Quaternion> RotateLocalTo(this IPlaced placed, Quaternion end, float duration)
    {
        var transform = placed.Transform;
        return new(transform, () => transform.LocalRotation, value => transform.LocalRotation = value, end, duration);
    }

    /// <summary>About its own axes by pitch, yaw and roll in degrees, through every full turn.</summary>
    public static Tween<Quaternion> RotateBy(this IPlaced placed, Vector3 degrees, float duration)
    {
        var transform = placed.Transform;
        return new(transform, () => transform.LocalRotation, value => transform.LocalRotation = value, default, duration)
        {
            Path = (start, _, progress) => start * Rotations.Euler(degrees * (float)progress),
        };
    }

    /// <summary>To pitch, yaw and roll in degrees relative to the parent, through every full turn on the way there. It starts from -180 to 180.</summary>
    public static Tween<Vector3> TurnTo(this IPlaced placed, Vector3 degrees, float duration)
    {
        var transform = placed.Transform;
        return new(transform, () => Signed(transform.LocalRotation.ToEuler()), value => transform.LocalRotation = Rotations.Euler(value), degrees, duration);
    }

    static Vector3 Signed(Vector3 degrees) => new(MathF.IEEERemainder(degrees.X, 360), MathF.IEEERemainder(degrees.Y, 360), MathF.IEEERemainder(degrees.Z, 360));
}
