using SkiaSharp;

namespace Engine;

/// <summary>A picture that materials and widgets can use. It lives in memory; the renderer keeps the copy on the graphics card.</summary>
public sealed class Texture(string name, int width, int height)
{
    public string Name => name;
    public int Width => width;
    public int Height => height;
    public bool Mipmaps { get; init; }
    public bool Repeat { get; init; }

    /// <summary>Premultiplied RGBA. None for a texture that a camera draws into, or that is made of stamps.</summary>
    public SKBitmap? Pixels { get; init; }

    /// <summary>Pieces on their way to the graphics card, which alone keeps the whole picture.</summary>
    internal Queue<(SKPointI Corner, SKBitmap Pixels)>? Stamps { get; init; }

    internal event Action? Freed;

    /// <summary>Rises with every change of the pixels.</summary>
    public int Version { get; private set; }

    /// <summary>The pixels changed since <see cref="Uploaded"/>, so that a large page is not sent whole for one new glyph.</summary>
    public SKRectI Changed { get; private set; }

    public void Touch() => Touch(new(0, 0, width, height));

    public void Touch(SKRectI area)
    {
        Changed = Changed.IsEmpty ? area : SKRectI.Union(Changed, area);
        Version++;
    }

    /// <summary>Called by the renderer once the graphics card has the pixels.</summary>
    public void Uploaded() => Changed = SKRectI.Empty;

    /// <summary>Gives back the memory of a large picture that is never shown again, without waiting for the collector.</summary>
    public void Free()
    {
        Pixels?.Dispose();
        Freed?.Invoke();
    }

    /// <summary>A texture with the given content, drawn in pixels.</summary>
    public static Texture Draw(string name, int width, int height, Action<SKCanvas> draw, bool mipmaps = false, bool repeats = false)
    {
        var pixels = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(pixels))
        {
            canvas.Clear();
            draw(canvas);
        }
        return new(name, width, height) { Pixels = pixels, Mipmaps = mipmaps, Repeat = repeats };
    }
}
