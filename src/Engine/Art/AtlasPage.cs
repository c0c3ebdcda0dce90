using SkiaSharp;

namespace Engine;

/// <summary>One texture of the atlas. Each picture lies as high up as those before it allow.</summary>
/// <param name="due">Pictures that have their place and are still to be drawn.</param>
sealed class AtlasPage(int pageWidth, int pageHeight, DueDrawings due)
{
    /// <summary>The lower edge of what is taken, in level stretches from left to right.</summary>
    readonly List<Ledge> _edge = [new(0, 0)];

    public Texture Texture { get; } = new("atlas", pageWidth, pageHeight) { Completing = due.Finish };
    public bool IsShared { get; init; }
    public int Area => pageWidth * pageHeight;

    /// <summary>Finds room for a picture and answers with its corner, or with none when the page is full.</summary>
    public SKPointI? Add(int width, int height, Action<SKCanvas> draw)
    {
        if (FindRoom(width, height) is not { } corner)
            return null;
        Take(corner.X, corner.X + width, corner.Y + height);
        Texture.Stamp(corner, due.Add(width, height, draw));
        return corner;
    }

    SKPointI? FindRoom(int width, int height)
    {
        SKPointI? best = null;
        for (var first = 0; first < _edge.Count && _edge[first].Left + width <= pageWidth; first++)
        {
            var (left, top) = (_edge[first].Left, 0);
            for (var i = first; i < _edge.Count && _edge[i].Left < left + width; i++)
                top = Math.Max(top, _edge[i].Bottom);
            if (top + height <= pageHeight && top < (best?.Y ?? pageHeight))
                best = new(left, top);
        }
        return best;
    }

    void Take(int left, int right, int bottom)
    {
        var rest = _edge.FindLast(ledge => ledge.Left <= right) with { Left = right };
        var first = _edge.FindIndex(ledge => ledge.Left == left);
        _edge.RemoveAll(ledge => ledge.Left >= left && ledge.Left <= right);
        _edge.InsertRange(first, [new(left, bottom), rest]);
    }

    /// <summary>Reaches to where the next one begins.</summary>
    readonly record struct Ledge(int Left, int Bottom);
}
