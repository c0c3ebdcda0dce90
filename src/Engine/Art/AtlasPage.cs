using SkiaSharp;

namespace Engine;

/// <summary>One texture of the atlas, filled in shelves: rows of pictures of about the same height.</summary>
sealed class AtlasPage(string name, int size)
{
    readonly List<Shelf> _shelves = [];
    int _used;

    public Texture Texture { get; } = new(name, size, size) { Stamps = [] };

    /// <summary>Finds room for a picture, draws it there and answers with its corner, or with none when the page is full.</summary>
    public SKPointI? Add(int width, int height, Action<SKCanvas> draw)
    {
        if (Place(width, height) is not { } corner)
            return null;
        Texture.Stamps!.Enqueue((corner, Texture.Draw(name, width, height, draw).Pixels!));
        return corner;
    }

    public void Clear()
    {
        Texture.Stamps!.Clear();
        _shelves.Clear();
        _used = 0;
    }

    SKPointI? Place(int width, int height)
    {
        Shelf? best = null;
        foreach (var shelf in _shelves)
            if (shelf.Height >= height && shelf.Used + width <= Texture.Width && (best is null || shelf.Height < best.Height))
                best = shelf;
        // A low picture would waste most of a high shelf, so it opens its own while there is room.
        if ((best is null || best.Height > height * 1.3f + 8) && _used + height <= Texture.Height && width <= Texture.Width)
        {
            best = new(_used, height);
            _shelves.Add(best);
            _used += height;
        }
        if (best is null)
            return null;
        var corner = new SKPointI(best.Used, best.Top);
        best.Used += width;
        return corner;
    }

    sealed class Shelf(int top, int height)
    {
        public int Top => top;
        public int Height => height;
        public int Used;
    }
}
