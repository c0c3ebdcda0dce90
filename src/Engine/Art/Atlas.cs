using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Turns drawings and glyphs into pixels when they are first shown, at the resolution they are shown in, and packs them into
/// a few shared textures.
/// </summary>
public sealed class Atlas
{
    const int PageSize = 640, LongestSide = 2048;

    /// <summary>A picture with more pixels gets a page to itself, which can be freed when its window has closed.</summary>
    const int LargestShared = 256 * 256;

    /// <summary>Pixels drawn for each one on the screen in such large pictures. They have few edges, so fewer are enough.</summary>
    const float LargeDetail = 1.5f;

    /// <summary>Seconds for which a page must have been out of sight before it may go.</summary>
    const float ShortestRest = .5f;

    /// <summary>Shared pages that are enough for any window, and the factor by which their number may grow before all are packed anew.</summary>
    const int FewPages = 8;
    const float Growth = 1.25f;

    /// <summary>Least seconds between two packings. Each takes as long as opening a window.</summary>
    const float PackingInterval = 5;

    /// <summary>
    /// If many pages were needed right after a packing, that number counts as enough for so many seconds. By then other windows are open.
    /// </summary>
    const float Renewal = 30;

    /// <summary>Pixels around each picture, which are drawn too, so that filtering doesn't mix in its neighbours.</summary>
    const int Margin = 1;

    /// <summary>
    /// Sliced drawings that are shown higher than this are stretched: panels of that size have nothing in them that would look distorted.
    /// </summary>
    const float HighestSlice = 900;

    readonly Dictionary<Sprite, List<Region>> _regions = [];
    readonly List<AtlasPage> _pages = [];
    readonly DueDrawings _due = new();
    readonly GlyphImages _glyphs;
    int _enough = FewPages;
    float _sincePacking = PackingInterval;
    string _language = Font.Language;

    public Atlas() => _glyphs = new(this);

    internal GlyphImages Glyphs => _glyphs;

    /// <summary>Rises when pictures are dropped: places in the atlas that were found before may be invalid then.</summary>
    public int Generation { get; private set; }

    /// <summary>Writes the one to nine quads that show a sprite at a size, and answers with their number.</summary>
    /// <param name="pixelsPerUnit">
    /// Screen pixels for a canvas unit. Leave out what a tween does to the scale, or each step of it asks for new pixels.
    /// </param>
    public int Slice(Sprite sprite, Vector2 size, float pixelsPerUnit, Span<Quad> quads, out Texture texture)
    {
        var region = sprite.Drawing is null
            ? new Region(sprite.Texture!, sprite.UvMin, sprite.UvMax, sprite.Size, 1)
            : Find(sprite, sprite.Drawing, size, pixelsPerUnit);
        texture = region.Texture;
        return SpriteSlices.Write(sprite, region, size, quads);
    }

    /// <summary>Drops the pages that have been out of sight longest, until the rest fits. Called between two frames.</summary>
    /// <param name="room">In pixels. What is in sight stays, even if it is more.</param>
    /// <param name="passed">Seconds since the last time.</param>
    public void Trim(int room, float passed)
    {
        if (_language != Font.Language)
        {
            // The pictures may have words on them.
            _language = Font.Language;
            _pages.ToList().ForEach(Drop);
        }
        foreach (var page in _pages)
        {
            page.Texture.Age(passed);
            room -= page.Area;
        }
        while (room < 0 && LongestUnseen() is { } page)
        {
            Drop(page);
            room += page.Area;
        }
        Pack(room < 0, passed);
    }

    /// <inheritdoc cref="DueDrawings.DrawsBeside"/>
    internal bool DrawsBeside() => _due.DrawsBeside();

    /// <inheritdoc cref="DueDrawings.FinishBeside"/>
    internal void FinishBeside() => _due.FinishBeside();

    /// <summary>Finds a free place of a size in pixels. The drawing is painted there later, before it is first shown.</summary>
    internal (Texture Texture, Vector2 UvMin, Vector2 UvMax) Add(int width, int height, Action<SKCanvas> draw)
    {
        var (wide, high) = (width + 2 * Margin, height + 2 * Margin);
        var isLarge = wide * high > LargestShared || Math.Max(wide, high) > PageSize;
        for (var i = isLarge ? _pages.Count : 0; ; i++)
        {
            if (i == _pages.Count)
                _pages.Add(isLarge ? new(wide, high, _due) : new(PageSize, PageSize, _due) { IsShared = true });
            if (_pages[i].Add(wide, high, Inset) is not { } corner)
                continue;
            var texture = _pages[i].Texture;
            Vector2 min = new(corner.X + Margin, corner.Y + Margin), whole = new(texture.Width, texture.Height);
            return (texture, min / whole, (min + new Vector2(width, height)) / whole);
        }

        void Inset(SKCanvas canvas)
        {
            canvas.Translate(Margin, Margin);
            draw(canvas);
        }
    }

    /// <summary>
    /// One small picture in sight keeps a whole page. When there are too many pages, all are dropped, and the pictures that are still in
    /// sight are drawn again, close together.
    /// </summary>
    void Pack(bool isFull, float passed)
    {
        var shared = 0;
        foreach (var page in _pages)
            shared += page.IsShared ? 1 : 0;
        if (_sincePacking == 0)
            _enough = Math.Max(FewPages, shared);
        if ((_sincePacking += passed) > Renewal)
            _enough = FewPages;
        if (!isFull || _sincePacking < PackingInterval || shared <= _enough * Growth)
            return;
        _pages.FindAll(static page => page.IsShared).ForEach(Drop);
        _sincePacking = 0;
    }

    AtlasPage? LongestUnseen()
    {
        AtlasPage? found = null;
        foreach (var page in _pages)
            if (page.Texture.SecondsUnseen > (found?.Texture.SecondsUnseen ?? ShortestRest))
                found = page;
        return found;
    }

    void Drop(AtlasPage page)
    {
        foreach (var (sprite, regions) in _regions)
            if (regions.RemoveAll(region => region.Texture == page.Texture) > 0 && regions.Count == 0)
                _regions.Remove(sprite);
        _glyphs.Forget(page.Texture);
        _pages.Remove(page);
        page.Texture.Free();
        Generation++;
    }

    Region Find(Sprite sprite, Drawing drawing, Vector2 size, float pixelsPerUnit)
    {
        var native = drawing.Size;
        var sliced = drawing.Border != default;
        var drawn = sliced ? native with { Y = Math.Clamp(size.Y, Math.Max(1, drawing.Border.Top + drawing.Border.Bottom), HighestSlice) } : native;
        var (wider, higher) = (size.X / native.X, size.Y / native.Y);
        // A thin strip that is stretched across the screen is drawn at a lower resolution: it would fill a page with pixels that are all alike.
        var shown = sliced ? 1 : Math.Min(Math.Max(wider, higher), Math.Max(1, Math.Min(wider, higher)) * 2);
        var bleed = drawing.Bleed;
        var whole = drawn + new Vector2(bleed.Left + bleed.Right, bleed.Top + bleed.Bottom);
        var scale = Math.Min(pixelsPerUnit * drawing.Detail * shown, (LongestSide - 4f) / Math.Max(whole.X, whole.Y));
        if (drawing.Detail > LargeDetail && whole.X * whole.Y * scale * scale > LargestShared)
            scale *= LargeDetail / drawing.Detail;

        if (!_regions.TryGetValue(sprite, out var regions))
            _regions[sprite] = regions = [];
        foreach (var region in regions)
            if (region.Scale > scale * .75f && region.Scale < scale * 1.3f && Math.Abs(region.Size.Y - drawn.Y) <= drawn.Y * .06f)
                return region;

        var made = Render(drawing, drawn, whole, scale);
        regions.Add(made);
        return made;
    }

    /// <summary>A method of its own, because the closure in it would cost memory in every call of <see cref="Find"/>.</summary>
    Region Render(Drawing drawing, Vector2 drawn, Vector2 whole, float scale)
    {
        var pixels = Vector2.Max(whole * scale, Vector2.One);
        var (width, height) = ((int)MathF.Ceiling(pixels.X), (int)MathF.Ceiling(pixels.Y));
        var (texture, min, max) = Add(width, height, canvas =>
        {
            canvas.Scale(width / whole.X, height / whole.Y);
            canvas.Translate(drawing.Bleed.Left, drawing.Bleed.Top);
            drawing.Draw(canvas, drawn);
        });
        return new(texture, min, max, drawn, scale);
    }

    /// <summary>Where a picture lies, the size it was drawn for and its pixels for a canvas unit.</summary>
    internal readonly record struct Region(Texture Texture, Vector2 UvMin, Vector2 UvMax, Vector2 Size, float Scale);
}
