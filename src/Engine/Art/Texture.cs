using SkiaSharp;

namespace Engine;

/// <summary>A picture that materials and widgets can use. It lives in memory; the renderer keeps the copy on the graphics card.</summary>
public sealed class Texture(string name, int width, int height)
{
    const float LongestFrame = .2f;

    readonly Lock _stamping = new();

    /// <summary>Pieces on their way to the graphics card, which alone keeps the whole picture.</summary>
    readonly List<(SKPointI Corner, SKBitmap Pixels)> _stamps = [];

    public string Name => name;
    public int Width => width;
    public int Height { get; } = height;
    public bool Mipmaps { get; init; }
    public bool Repeat { get; init; }

    /// <summary>Premultiplied RGBA. None for a texture that a camera draws into, or that is made of stamps.</summary>
    public SKBitmap? Pixels { get; init; }

    /// <summary>Makes the pixels each time the graphics card needs them, so that a picture that is seldom seen takes no memory in between.</summary>
    public Func<SKBitmap>? Unpack { get; set; }

    /// <summary>How much of it is painted, from the top. The graphics card keeps no more; only meshes can show such a texture.</summary>
    public int Rows { get; set; } = height;

    /// <summary>
    /// A white sheet whose stamps outlive the window. When a window closes, the next one gets the pixels that only the graphics card had.
    /// </summary>
    public bool IsSheet { get; init; }

    /// <summary>Whether something on the screen was to show it, and had no picture yet.</summary>
    public bool IsAwaited { get; internal set; }

    /// <summary>The sum of <see cref="Age"/> since the texture was last drawn.</summary>
    internal float SecondsUnseen { get; set; }

    /// <summary>
    /// Adds the time that has passed to the seconds unseen, and returns them. A texture that the last frame showed isn't old even after a
    /// long break.
    /// </summary>
    internal float Age(float passed) => SecondsUnseen += SecondsUnseen == 0 ? Math.Min(passed, LongestFrame) : passed;

    /// <summary>
    /// Called before the stamps are taken, so that they can be made only when the texture is needed. Answers whether they are ready.
    /// </summary>
    public Func<bool>? Completing { get; init; }

    internal event Action? Freed;

    /// <summary>Paints over a part of a texture that has no pixels of its own, from any thread. The piece is the texture's from now on.</summary>
    public void Stamp(SKPointI corner, SKBitmap piece)
    {
        using var alone = _stamping.EnterScope();
        // A place that is stamped again and again while the texture isn't shown keeps only its last piece.
        if (_stamps is [.., var last] && last.Corner == corner && last.Pixels.Info.Size == piece.Info.Size)
        {
            last.Pixels.Dispose();
            _stamps.RemoveAt(_stamps.Count - 1);
        }
        _stamps.Add((corner, piece));
    }

    /// <summary>Brings back what only the graphics card had. Whatever was stamped meanwhile lies over it.</summary>
    internal void Restore(SKBitmap picture)
    {
        using var alone = _stamping.EnterScope();
        _stamps.Insert(0, (default, picture));
    }

    /// <summary>The pieces are the caller's to dispose.</summary>
    internal IReadOnlyList<(SKPointI Corner, SKBitmap Pixels)> TakeStamps()
    {
        if (Completing?.Invoke() == false || _stamps.Count == 0)
            return [];
        using var alone = _stamping.EnterScope();
        var taken = _stamps.ToArray();
        _stamps.Clear();
        return taken;
    }

    /// <summary>Gives back the memory of a large picture that is never shown again, without waiting for the collector.</summary>
    public void Free()
    {
        Pixels?.Dispose();
        foreach (var stamp in TakeStamps())
            stamp.Pixels.Dispose();
        Freed?.Invoke();
        Freed = null;
    }

    /// <summary>A texture with the given content, drawn in pixels.</summary>
    public static Texture Draw(string name, int width, int height, Action<SKCanvas> draw, bool mipmaps = false, bool repeats = false)
    {
        var pixels = Blank(width, height);
        Paint(pixels, draw);
        return new(name, width, height) { Pixels = pixels, Mipmaps = mipmaps, Repeat = repeats };
    }

    /// <summary>Room for pixels as textures have them.</summary>
    internal static SKBitmap Blank(int width, int height) => new(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));

    internal static void Paint(SKBitmap pixels, Action<SKCanvas> draw)
    {
        using var canvas = new SKCanvas(pixels);
        canvas.Clear();
        draw(canvas);
    }
}
