using System.Numerics;

namespace Engine;

/// <summary>What a camera sees in one frame: its place and the way from the world to the picture.</summary>
public readonly record struct CameraView
{
    readonly Matrix4x4 _inverse;

    public CameraView(Vector3 position, Quaternion rotation, Matrix4x4 projection)
    {
        Position = position;
        Rotation = rotation;
        Projection = projection;
        View = Matrix4x4.CreateTranslation(-position) * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(rotation));
        ViewProjection = View * projection;
        Matrix4x4.Invert(ViewProjection, out _inverse);
    }

    public Vector3 Position { get; }
    public Quaternion Rotation { get; }
    public Matrix4x4 View { get; }
    public Matrix4x4 Projection { get; }
    public Matrix4x4 ViewProjection { get; }
    public Vector3 Forward => Vector3.Transform(-Vector3.UnitZ, Rotation);
    public bool IsPerspective => Projection.M34 != 0;

    /// <summary>How far the ground lies in the middle of the picture: the measure for haze and for what counts as near.</summary>
    public float FocusDistance => Through(new(.5f, .5f)).ToHeight(0) is { } ground ? Math.Min(Vector3.Distance(Position, ground), 1000) : 1000;

    /// <param name="fieldOfView">From the bottom to the top of the picture, in degrees.</param>
    /// <param name="aspect">Width divided by height.</param>
    public static CameraView Perspective(Vector3 position, Quaternion rotation, float fieldOfView, float aspect, float near, float far) =>
        new(position, rotation, Matrix4x4.CreatePerspectiveFieldOfView(fieldOfView * MathF.PI / 180, aspect, near, far));

    /// <param name="size">Half the height of the picture in metres.</param>
    public static CameraView Orthographic(Vector3 position, Quaternion rotation, float size, float aspect, float near, float far) =>
        new(position, rotation, Matrix4x4.CreateOrthographic(2 * size * aspect, 2 * size, near, far));

    /// <summary>Where a point of the world appears: (0, 0) bottom left to (1, 1), and its distance along the line of sight.</summary>
    public Vector3 ToViewport(Vector3 world)
    {
        var clip = Vector4.Transform(world, ViewProjection);
        var depth = Vector3.Dot(world - Position, Forward);
        return new(clip.X / clip.W / 2 + .5f, clip.Y / clip.W / 2 + .5f, depth);
    }

    /// <summary>The part of the picture that a box may touch.</summary>
    public (Vector2 Min, Vector2 Max) ToViewport(Bounds box)
    {
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (var i = 0; i < 8; i++)
        {
            var corner = new Vector3((i & 1) == 0 ? box.Min.X : box.Max.X, (i & 2) == 0 ? box.Min.Y : box.Max.Y, (i & 4) == 0 ? box.Min.Z : box.Max.Z);
            var point = ToViewport(corner);
            if (IsPerspective && point.Z <= 0)
                return (Vector2.Zero, Vector2.One);
            min = Vector2.Min(min, new(point.X, point.Y));
            max = Vector2.Max(max, new(point.X, point.Y));
        }
        return (min, max);
    }

    /// <summary>How large a metre appears at a place, in a picture of a height in pixels.</summary>
    public float PixelsPerMetre(Vector3 at, float pictureHeight)
    {
        var depth = IsPerspective ? Math.Max(.1f, Vector3.Dot(at - Position, Forward)) : 1;
        return Projection.M22 / 2 * pictureHeight / depth;
    }

    /// <summary>True when nobody could tell the two pictures apart.</summary>
    public bool LooksLike(in CameraView other)
    {
        const float tolerance = .0001f;
        for (var corner = 0; corner < 4; corner++)
        {
            var point = Through(new(corner & 1, corner >> 1)).At(FocusDistance);
            var (here, there) = (ToViewport(point), other.ToViewport(point));
            if (!(Math.Abs(here.X - there.X) < tolerance && Math.Abs(here.Y - there.Y) < tolerance && Math.Abs(here.Z - there.Z) < FocusDistance * tolerance))
                return false;
        }
        return true;
    }

    /// <summary>The line of sight through a point of the picture, from the near plane on.</summary>
    public Ray Through(Vector2 viewport)
    {
        var (x, y) = (viewport.X * 2 - 1, viewport.Y * 2 - 1);
        var near = Unproject(x, y, 0);
        return new(near, Vector3.Normalize(Unproject(x, y, 1) - near));
    }

    Vector3 Unproject(float x, float y, float z)
    {
        var point = Vector4.Transform(new Vector4(x, y, z, 1), _inverse);
        return new Vector3(point.X, point.Y, point.Z) / point.W;
    }
}
