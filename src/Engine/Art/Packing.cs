using SkiaSharp;

namespace Engine;

/// <summary>Finds places for pictures on a page. Each lies as high up as those before it allow.</summary>
public sealed class Packing(int pageWidth, int pageHeight)
{
    /// <summary>The lower edge of what is taken, in level stretches from left to right.</summary>
    readonly List<Ledge> _edge = [new(0, 0)];

    /// <summary>Answers with the corner of the place, or with none when the page is full.</summary>
    public SKPointI? Add(int width, int height)
    {
        if (FindRoom(width, height) is not { } corner)
            return null;
        Take(corner.X, corner.X + width, corner.Y + height);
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
