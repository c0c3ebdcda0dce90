using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>
/// How far the light of the sun reaches before it meets something, for a piece of the world. The map is kept until the view leaves that
/// piece.
/// </summary>
sealed class SunMap : IDisposable
{
    /// <summary>How much more ground is mapped than the view shows, so that it can move on.</summary>
    const float Margin = 1.15f;

    /// <summary>The lowest ground on which shadows fall, in metres below whatever casts them.</summary>
    const float Depth = 40;

    readonly uint _frame = Rlgl.LoadFramebuffer();
    Matrix4x4 _turn;
    Bounds _casters;
    Vector2 _min, _max;

    public SunMap(int size)
    {
        Size = size;
        Texture = Gpu.CoarseDepths(size);
        Rlgl.FramebufferAttach(_frame, Texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        Gpu.ExpectNoColors(_frame);
    }

    public int Size { get; }
    public uint Texture { get; }

    /// <summary>From the world to the map: x and y from -1 to 1, depth from 0 to 1.</summary>
    public Matrix4x4 Projection { get; private set; }

    /// <summary>The depth by which a surface is spared its own shadow: coarse maps need more of it.</summary>
    public float Bias { get; private set; }

    /// <summary>True while the map shows all of the view's ground, and not much more than that.</summary>
    public bool Fits(in CameraView view, Vector3 toSun)
    {
        if (_turn != Turn(toSun))
            return false;
        var (min, max) = Footprint(view, _turn);
        var (needed, mapped) = (max - min, _max - _min);
        return min.X >= _min.X && min.Y >= _min.Y && max.X <= _max.X && max.Y <= _max.Y
            && mapped.X <= needed.X * 1.7f && mapped.Y <= needed.Y * 1.7f;
    }

    public bool Holds(Bounds casters) => _casters.Union(casters) == _casters;

    /// <summary>Moves the map to the ground that the view shows, as far as there is anything that casts a shadow.</summary>
    public void Fit(in CameraView view, Vector3 toSun, Bounds casters)
    {
        _turn = Turn(toSun);
        _casters = casters;
        var box = casters.Transformed(_turn);
        var (min, max) = Footprint(view, _turn);
        var (center, half) = ((min + max) / 2, (max - min) / 2 * Margin);
        (_min, _max) = (center - half, center + half);
        min = Vector2.Max(_min, new(box.Min.X - 1, box.Min.Y - 1));
        max = Vector2.Max(min + Vector2.One, Vector2.Min(_max, new(box.Max.X + 1, box.Max.Y + 1)));
        var reach = box.Size.Z + Depth;
        Bias = (.1f + 2.2f * Math.Max(max.X - min.X, max.Y - min.Y) / Size) / reach;
        Projection = _turn * Matrix4x4.CreateOrthographicOffCenter(min.X, max.X, min.Y, max.Y, -box.Max.Z - 1, -box.Max.Z - 1 + reach);
    }

    /// <summary>Begins to draw the part of the map that a change touches, and answers what can be seen there.</summary>
    public Frustum Open(Bounds changed)
    {
        var box = changed.Transformed(Projection);
        var border = new Vector2(4f / Size);
        var min = Vector2.Clamp(new Vector2(box.Min.X, box.Min.Y) - border, new(-1), new(1 - border.X));
        var max = Vector2.Clamp(new Vector2(box.Max.X, box.Max.Y) + border, min + border, Vector2.One);
        var (left, bottom) = ((int)((min.X + 1) / 2 * Size), (int)((min.Y + 1) / 2 * Size));
        var (right, top) = ((int)((max.X + 1) / 2 * Size), (int)((max.Y + 1) / 2 * Size));

        Rlgl.EnableFramebuffer(_frame);
        Rlgl.Viewport(0, 0, Size, Size);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(left, bottom, right - left, top - bottom);
        Gpu.DepthTest(true);
        Gpu.DepthWrite(true);
        Rlgl.EnableBackfaceCulling();
        Rlgl.ClearScreenBuffers();
        return new(Projection * Frustum.Crop(min, max));
    }

    /// <summary>The texture goes with the frame that it belongs to.</summary>
    public void Dispose() => Rlgl.UnloadFramebuffer(_frame);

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
