using System.Collections.Concurrent;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Pictures that have their place and were never seen. A new window needs hundreds of them at once, so all processors draw them
/// together: right before the first is shown, or beside the frames that can do without.
/// </summary>
sealed class DueDrawings
{
    /// <summary>So many pixels are drawn within a frame.</summary>
    const int Few = 100_000;

    static readonly Logger Log = new(nameof(Atlas));

    readonly List<(SKBitmap Pixels, Action<SKCanvas> Draw)> _pictures = [];
    Task? _beside;

    /// <summary>Gives the pixels of a picture, which are painted later, on any thread.</summary>
    public SKBitmap Add(int width, int height, Action<SKCanvas> draw)
    {
        var pixels = Texture.Blank(width, height);
        _pictures.Add((pixels, draw));
        return pixels;
    }

    /// <summary>Draws what is due now, unless it is being drawn beside the frames. Answers whether all is there.</summary>
    public bool Finish()
    {
        if (_beside is { IsCompleted: false })
            return false;
        if (_pictures.Count > 0)
            Draw(_pictures);
        _pictures.Clear();
        return true;
    }

    /// <summary>Lets other processors draw what would hold the frame up, and answers whether they are still at it.</summary>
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

    /// <summary>Waits for them.</summary>
    public void FinishBeside()
    {
        _beside?.Wait();
        _beside = null;
    }

    static void Draw(IList<(SKBitmap, Action<SKCanvas>)> pictures) =>
        Parallel.ForEach(Partitioner.Create(pictures, loadBalance: true), static picture => Draw(picture.Item1, picture.Item2));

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
