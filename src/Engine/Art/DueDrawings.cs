using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Pictures that have a place in the atlas but aren't painted yet. A new window needs hundreds of them at once, so all processors paint
/// them together: right before the first is shown, or in the background while the game still shows the old picture.
/// </summary>
sealed class DueDrawings
{
    /// <summary>Up to so many pixels are painted within a frame, more in the background.</summary>
    const int Few = 100_000;

    static readonly Logger Log = new(nameof(Atlas));

    readonly List<(SKBitmap Pixels, Action<SKCanvas> Draw)> _pictures = [];
    Task? _beside;

    /// <summary>Returns the pixels of a picture, which are painted later, on any thread.</summary>
    public SKBitmap Add(int width, int height, Action<SKCanvas> draw)
    {
        var pixels = Texture.Blank(width, height);
        _pictures.Add((pixels, draw));
        return pixels;
    }

    /// <summary>Paints everything that is due, unless it is being painted in the background. Answers whether all pictures are complete.</summary>
    public bool Finish()
    {
        if (_beside is { IsCompleted: false })
            return false;
        if (_pictures.Count > 0)
            Draw(_pictures);
        _pictures.Clear();
        return true;
    }

    /// <summary>Starts painting in the background if it is too much for a frame, and answers whether that is still under way.</summary>
    public bool DrawsBeside()
    {
        if (_beside is { IsCompleted: false })
            return true;
        if (_pictures.Sum(static picture => picture.Pixels.Width * picture.Pixels.Height) < Few)
            return false;
        var pictures = _pictures.ToArray();
        _pictures.Clear();
        _beside = Task.Run(() => Draw(pictures));
        return true;
    }

    /// <summary>Waits until the painting in the background is done.</summary>
    public void FinishBeside()
    {
        _beside?.Wait();
        _beside = null;
    }

    static void Draw(IList<(SKBitmap Pixels, Action<SKCanvas> Draw)> pictures) =>
        Parallel.ForEach(Partitioner.Create(pictures, loadBalance: true), static picture => Draw(picture.Pixels, picture.Draw));

    /// <summary>A drawing that fails is left unfinished, and the others are still painted.</summary>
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
