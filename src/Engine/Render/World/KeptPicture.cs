using System.Numerics;

namespace Engine;

/// <summary>
/// The resting world as a camera sees it, with depth. Only parts that changed are drawn again: at once in a simple way, and
/// finely, a few in each frame, as soon as they rest.
/// </summary>
sealed class KeptPicture : IDisposable
{
    const int FinePerFrame = 4;

    /// <summary>Pixels drawn for each one that is kept, along both axes.</summary>
    const int FineScale = 2;

    readonly GraphicsDevice _device;
    readonly RestingWorld _world;
    readonly ScenePass _pass;
    readonly int _width, _height, _columns, _rows;
    readonly State[] _parts;
    readonly GpuTarget? _ownBrush;
    readonly DrawList _visible = new();
    readonly QuadBatch _sky = new();
    IReadOnlyList<Color> _heaven = [];

    /// <param name="atOnce">It is always drawn in a hurry.</param>
    public KeptPicture(GraphicsDevice device, RestingWorld world, ScenePass pass, int width, int height, bool atOnce)
    {
        (_device, _world, _pass, _width, _height) = (device, world, pass, width, height);
        const int part = GraphicsDevice.BrushSize / FineScale;
        // Cut up further, it would take the time of many walks over the scene.
        (_columns, _rows) = atOnce ? ((width + part - 1) / part, (height + part - 1) / part) : (4, 8);
        _parts = new State[_columns * _rows];
        _ownBrush = atOnce ? null : new((width / _columns + 1) * FineScale, (height / _rows + 1) * FineScale);
        Picture = new(width, height);
    }

    enum State : byte { Wrong, Simple, Fine }

    public GpuTarget Picture { get; }
    GpuTarget Brush => _ownBrush ?? _device.Brush;
    public bool IsFine => Array.TrueForAll(_parts, part => part == State.Fine);

    public void ForgetAll() => Array.Clear(_parts);

    /// <summary>Marks what shows a part of the world.</summary>
    public void Forget(Bounds area, in CameraView camera)
    {
        var (min, max) = camera.ToViewport(area);
        for (var part = 0; part < _parts.Length; part++)
        {
            var (left, top) = (part % _columns / (float)_columns, part / _columns / (float)_rows);
            if (left < max.X && left + 1f / _columns > min.X && top < 1 - min.Y && top + 1f / _rows > 1 - max.Y)
                _parts[part] = State.Wrong;
        }
    }

    /// <summary>Draws what is due, and answers whether there was anything.</summary>
    /// <param name="heaven">What appears behind everything, from the top to the bottom.</param>
    /// <param name="refine">Some of the parts that were drawn simply may be drawn finely now.</param>
    /// <param name="hurry">Leaves nothing for later frames.</param>
    public bool Update(in CameraView camera, Lighting lighting, IReadOnlyList<Color> heaven, bool refine, bool hurry)
    {
        if (IsFine)
            return false;
        _heaven = heaven;
        if (!hurry && Array.Exists(_parts, part => part == State.Wrong))
        {
            RepairWrong(camera, lighting);
            refine = false;
        }
        var left = hurry ? _parts.Length : refine ? FinePerFrame : 0;
        for (var part = 0; part < _parts.Length && left > 0; part++)
        {
            if (_parts[part] == State.Fine)
                continue;
            Draw(new(part % _columns, part / _columns, 1, 1), camera, lighting, fine: true);
            _parts[part] = State.Fine;
            left--;
        }
        return true;
    }

    public void Dispose()
    {
        _ownBrush?.Dispose();
        Picture.Dispose();
    }

    void RepairWrong(in CameraView camera, Lighting lighting)
    {
        int left = _columns, top = _rows, right = 0, bottom = 0;
        for (var part = 0; part < _parts.Length; part++)
        {
            if (_parts[part] != State.Wrong)
                continue;
            var (x, y) = (part % _columns, part / _columns);
            (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x + 1), Math.Max(bottom, y + 1));
        }
        Draw(new(left, top, right - left, bottom - top), camera, lighting, fine: false);
        for (var y = top; y < bottom; y++)
            _parts.AsSpan(y * _columns + left, right - left).Fill(State.Simple);
    }

    void Draw(Parts parts, in CameraView camera, Lighting lighting, bool fine)
    {
        var (left, top) = (parts.X * _width / _columns, parts.Y * _height / _rows);
        var (right, bottom) = ((parts.X + parts.Width) * _width / _columns, (parts.Y + parts.Height) * _height / _rows);
        var crop = Frustum.Crop(
            new(left * 2f / _width - 1, 1 - bottom * 2f / _height), new(right * 2f / _width - 1, 1 - top * 2f / _height));
        var view = camera.ViewProjection * crop;

        if (fine)
            _device.Open(Brush, 0, 0, (right - left) * FineScale, (bottom - top) * FineScale);
        else
            _device.Open(Picture, left, top, right - left, bottom - top);
        _device.Clear(_heaven[0]);
        if (_heaven.Count > 1)
            DrawHeaven(crop);
        _world.List(new(view), _visible);
        _pass.Draw(_visible, camera, view, lighting, fine);
        if (fine)
            Settle(left, top, right - left, bottom - top);
    }

    /// <summary>Shrinks what was drawn with the brush into its place.</summary>
    void Settle(int left, int top, int wide, int high)
    {
        _device.Open(Picture, left, top, wide, high);
        _device.Clear(Color.Clear);
        var program = _device.Program("screen_settle");
        program.Set("texture0", Brush.Color);
        program.SetTexture("depths", Brush.Depth);
        program.Set("part", new Vector2(wide * FineScale / (float)Brush.Width, high * FineScale / (float)Brush.Height));
        _device.Fill(depth: true);
    }

    void DrawHeaven(in Matrix4x4 crop)
    {
        _sky.Clear();
        _sky.View = crop;
        for (var band = 1; band < _heaven.Count; band++)
        {
            var (top, bottom) = (1 - 2f * (band - 1) / (_heaven.Count - 1), 1 - 2f * band / (_heaven.Count - 1));
            var (upper, lower) = (_heaven[band - 1], _heaven[band]);
            _sky.Add(null,
                new(new(-1, top, 0), default, default, upper), new(new(1, top, 0), default, default, upper),
                new(new(1, bottom, 0), default, default, lower), new(new(-1, bottom, 0), default, default, lower));
        }
        _device.Draw(_sky);
    }

    readonly record struct Parts(int X, int Y, int Width, int Height);
}
