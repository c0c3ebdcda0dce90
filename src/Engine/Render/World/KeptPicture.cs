using System.Numerics;

namespace Engine;

/// <summary>
/// The resting world as a camera sees it, with depth. Only parts that changed are drawn again: at once in a simple way, and
/// finely, a few in each frame, as soon as they rest.
/// </summary>
sealed class KeptPicture : IDisposable
{
    const int FinePerFrame = 4;

    /// <summary>
    /// For pictures that are always completed within one frame: the pixels along each side of a part, and the number of parts along each
    /// side that are drawn in one walk over the scene.
    /// </summary>
    const int SmallPart = 48, PartsAtOnce = GraphicsDevice.BrushSize / SmallPart;

    readonly GraphicsDevice _device;
    readonly RestingWorld _world;
    readonly ScenePass _pass;
    readonly int _width, _height, _columns, _rows, _atOnce;
    readonly State[] _parts;
    readonly GpuBrush? _ownBrush;
    readonly DrawList _visible = new();
    readonly QuadBatch _sky = new();
    IReadOnlyList<Color> _heaven = [];

    /// <param name="atOnce">The picture is always completed within one frame.</param>
    public KeptPicture(GraphicsDevice device, RestingWorld world, ScenePass pass, int width, int height, bool atOnce)
    {
        (_device, _world, _pass, _width, _height) = (device, world, pass, width, height);
        (_columns, _rows, _atOnce) = atOnce ? ((width + SmallPart - 1) / SmallPart, (height + SmallPart - 1) / SmallPart, PartsAtOnce) : (4, 8, 1);
        _parts = new State[_columns * _rows];
        _ownBrush = atOnce ? null : new(width / _columns + 1, height / _rows + 1);
        Picture = new(width, height);
    }

    enum State : byte { Wrong, Simple, Fine }

    public GpuTarget Picture { get; }
    GpuBrush Brush => _ownBrush ?? _device.Brush;
    public bool IsFine => Array.TrueForAll(_parts, part => part == State.Fine);

    public void ForgetAll() => Array.Clear(_parts);

    /// <summary>Marks the parts of the picture that show an area of the world as wrong.</summary>
    public void Forget(Bounds area, in CameraView camera)
    {
        var (min, max) = camera.ToViewport(area);
        var parts = new Vector2(_columns, _rows);
        var from = Vector2.Clamp(new Vector2(min.X, 1 - max.Y) * parts, Vector2.Zero, parts);
        var to = Vector2.Clamp(new Vector2(max.X, 1 - min.Y) * parts, Vector2.Zero, parts);
        var (left, right) = ((int)from.X, (int)MathF.Ceiling(to.X));
        for (var y = (int)from.Y; y < to.Y && left < right; y++)
            _parts.AsSpan(y * _columns + left, right - left).Fill(State.Wrong);
    }

    /// <summary>Draws what is due, and answers whether there was anything.</summary>
    /// <param name="heaven">What appears behind everything, from the top to the bottom.</param>
    /// <param name="refine">Some of the parts that were drawn simply may be drawn finely now.</param>
    /// <param name="hurry">Leaves nothing for later frames.</param>
    /// <param name="once">Draws only the wrong parts, with fine shadows, but with one sample for each pixel.</param>
    public bool Update(in CameraView camera, Lighting lighting, IReadOnlyList<Color> heaven, bool refine, bool hurry, bool once)
    {
        if (IsFine)
            return false;
        _heaven = heaven;
        if (!hurry || once)
        {
            var wrong = Find(State.Wrong, new(0, 0, _columns, _rows));
            if (wrong is { } parts)
                Draw(parts, camera, lighting, fine: once, State.Simple);
            if (once)
                return wrong is not null;
            refine &= wrong is null;
        }
        var left = hurry ? _parts.Length : refine ? FinePerFrame : 0;
        for (var y = 0; y < _rows; y += _atOnce)
            for (var x = 0; x < _columns && left > 0; x += _atOnce)
                if (Find(State.Simple, new(x, y, Math.Min(_atOnce, _columns - x), Math.Min(_atOnce, _rows - y))) is { } parts)
                {
                    Draw(parts, camera, lighting, fine: true, State.Fine);
                    left--;
                }
        return true;
    }

    public void Dispose()
    {
        _ownBrush?.Dispose();
        Picture.Dispose();
    }

    /// <summary>The smallest rectangle around all parts that are no better than a state, within another rectangle.</summary>
    Parts? Find(State worst, Parts within)
    {
        int left = _columns, top = _rows, right = 0, bottom = 0;
        for (var y = within.Y; y < within.Y + within.Height; y++)
            for (var x = within.X; x < within.X + within.Width; x++)
                if (_parts[y * _columns + x] <= worst)
                    (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x + 1), Math.Max(bottom, y + 1));
        return right == 0 ? null : new(left, top, right - left, bottom - top);
    }

    /// <param name="fine">With soft shadow edges and grain.</param>
    void Draw(Parts parts, in CameraView camera, Lighting lighting, bool fine, State result)
    {
        for (var y = parts.Y; y < parts.Y + parts.Height; y++)
            _parts.AsSpan(y * _columns + parts.X, parts.Width).Fill(result);
        var (left, top) = (parts.X * _width / _columns, parts.Y * _height / _rows);
        var (right, bottom) = ((parts.X + parts.Width) * _width / _columns, (parts.Y + parts.Height) * _height / _rows);
        var crop = Frustum.Crop(
            new(left * 2f / _width - 1, 1 - bottom * 2f / _height), new(right * 2f / _width - 1, 1 - top * 2f / _height));
        var view = camera.ViewProjection * crop;

        if (result == State.Fine)
            _device.Open(Brush, 0, 0, right - left, bottom - top);
        else
            _device.Open(Picture, left, top, right - left, bottom - top);
        _device.Clear(_heaven[0]);
        if (_heaven.Count > 1)
            DrawHeaven(crop);
        _world.List(new(view), _visible);
        _pass.Draw(_visible, camera, view, lighting, fine);
        if (result == State.Fine)
            _device.Copy(Brush, Picture, left, top, right - left, bottom - top);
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
