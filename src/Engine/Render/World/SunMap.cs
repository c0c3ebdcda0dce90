using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>How far the sun reaches before it meets something, for a piece of the world. It is kept until the view leaves that piece.</summary>
sealed class SunMap(int size) : IDisposable
{
    /// <summary>Metres by which a surface is spared its own shadow.</summary>
    public const float Bias = .2f;

    const float Margin = 1.15f;

    readonly uint _depth = Rlgl.LoadTextureDepth(size, size, false);
    uint _frame;
    Matrix4x4 _turn;
    Vector2 _min, _max;

    public uint Texture => _depth;
    public int Size => size;

    /// <summary>From the world to the map: x and y from -1 to 1, depth from 0 to 1.</summary>
    public Matrix4x4 Projection { get; private set; }

    /// <summary>Metres from the nearest to the farthest depth.</summary>
    public float Reach { get; private set; }

    /// <summary>True while the map shows all of the view's ground, and not much more than that.</summary>
    public bool Fits(in CameraView view, Vector3 toSun)
    {
        if (_turn != Turn(toSun))
            return false;
        var (min, max) = Footprint(view, _turn);
        var (needed, has) = (max - min, _max - _min);
        return min.X >= _min.X && min.Y >= _min.Y && max.X <= _max.X && max.Y <= _max.Y
            && has.X <= needed.X * 1.7f && has.Y <= needed.Y * 1.7f;
    }

    /// <summary>Moves the map to the ground that the view shows, as far as there is anything that casts a shadow.</summary>
    public void Fit(in CameraView view, Vector3 toSun, Bounds casters)
    {
        _turn = Turn(toSun);
        var box = casters.Transformed(_turn);
        var (min, max) = Footprint(view, _turn);
        var (center, half) = ((min + max) / 2, (max - min) / 2 * Margin);
        (_min, _max) = (center - half, center + half);
        min = Vector2.Max(_min, new(box.Min.X - 1, box.Min.Y - 1));
        max = Vector2.Min(_max, new(box.Max.X + 1, box.Max.Y + 1));
        var (near, far) = (-box.Max.Z - 1, -box.Min.Z + 40);
        Projection = _turn * Matrix4x4.CreateOrthographicOffCenter(
            min.X, Math.Max(max.X, min.X + 1), min.Y, Math.Max(max.Y, min.Y + 1), near, far);
        Reach = far - near;
    }

    public void Open()
    {
        if (_frame == 0)
        {
            _frame = Rlgl.LoadFramebuffer();
            Rlgl.FramebufferAttach(_frame, _depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        }
        Rlgl.EnableFramebuffer(_frame);
        Rlgl.Viewport(0, 0, size, size);
        Gpu.DepthTest(true);
        Gpu.DepthWrite(true);
        Rlgl.ClearScreenBuffers();
    }

    /// <summary>The depth goes with the frame that it belongs to.</summary>
    public void Dispose()
    {
        if (_frame != 0)
            Rlgl.UnloadFramebuffer(_frame);
        else
            Rlgl.UnloadTexture(_depth);
    }

    static Matrix4x4 Turn(Vector3 toSun) => Matrix4x4.CreateLookAt(Vector3.Zero, -toSun, Vector3.UnitY);

    /// <summary>The ground within the view, in the axes of the light.</summary>
    static (Vector2 Min, Vector2 Max) Footprint(in CameraView view, in Matrix4x4 turn)
    {
        var reach = view.FocusDistance * 1.6f;
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        for (var corner = 0; corner < 4; corner++)
        {
            var ray = view.Through(new(corner & 1, corner >> 1));
            var distance = ray.ToHeight(0) is { } ground ? Math.Min(Vector3.Distance(ray.Origin, ground), reach) : reach;
            var point = Vector3.Transform(ray.At(distance), turn);
            min = Vector2.Min(min, new(point.X, point.Y));
            max = Vector2.Max(max, new(point.X, point.Y));
        }
        return (min, max);
    }
}
