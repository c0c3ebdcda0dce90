using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Pictures that have their place and were never seen. A new window needs hundreds of them at once, so all processors draw them
/// together, right before the first is shown.
/// </summary>
sealed class DueDrawings
{
    static readonly Logger Log = new(nameof(Atlas));

    readonly List<(SKBitmap Pixels, Action<SKCanvas> Draw)> _pictures = [];

    /// <summary>Gives the pixels of a picture, which are painted later, on any thread.</summary>
    public SKBitmap Add(int width, int height, Action<SKCanvas> draw)
    {
        var pixels = Texture.Blank(width, height);
        _pictures.Add((pixels, draw));
        return pixels;
    }

    public void Finish()
    {
        if (_pictures.Count == 0)
            return;
        Parallel.ForEach(Partitioner.Create(_pictures, loadBalance: true), static picture => Draw(picture.Pixels, picture.Draw));
        _pictures.Clear();
    }

    /// <summary>One that fails stays as far as it came, and the others don't suffer from it.</summary>
    static void Draw(SKBitmap pixels, Action<SKCanvas> draw)
    {
        try
        {
            Texture.Paint(pixels, draw);
        }
        catch (Exception exception)
        {
            Log.Error(exception, "A picture can't be drawn");
        }
    }
}
