using System.Numerics;
using SkiaSharp;

namespace Engine.Tests;

public sealed class AtlasTests
{
    readonly Atlas _atlas = new();
    readonly Quad[] _quads = new Quad[9];
    readonly HashSet<Texture> _textures = [];
    int _drawn;

    Sprite Icon() => new("icon", new Drawing(100, 100, canvas =>
    {
        Interlocked.Increment(ref _drawn);
        canvas.Clear(SKColors.Red);
    }));

    [Fact]
    public void A_picture_is_drawn_once_for_a_scale_and_costs_nothing_after()
    {
        var icon = Icon();
        Draw(icon, 50, 1);
        Draw(icon, 55, 1);
        Assert.Equal(1, _drawn);

        Assert.Equal(0, Garbage.Of(() => Draw(icon, 50, 1)));

        Draw(icon, 50, 3);
        Assert.Equal(2, _drawn);
    }

    [Fact]
    public void A_stretched_sprite_keeps_its_corners_and_reaches_beyond_its_rectangle()
    {
        var panel = new Sprite("panel", new Drawing(40, 40, _ => { }) { Border = new(10), Bleed = new(4) });
        var count = _atlas.Slice(panel, new(200, 80), 1, _quads, out _);

        Assert.Equal(9, count);
        Assert.Equal((new Vector2(-4), new Vector2(10)), (_quads[0].Min, _quads[0].Max));
        Assert.Equal((new Vector2(190, 70), new Vector2(204, 84)), (_quads[8].Min, _quads[8].Max));

        _atlas.Slice(panel, new(10, 80), 1, _quads, out _);
        Assert.Equal(_quads[0].Max.X, _quads[2].Min.X);
    }

    [Fact]
    public void What_was_out_of_sight_longest_makes_room_but_what_is_on_screen_stays()
    {
        const int onePicture = 610 * 610;
        Sprite old = Icon(), recent = Icon(), shown = Icon();
        Frames(onePicture, old, recent, shown);
        Assert.Equal((0, 3), (_atlas.Generation, _drawn));

        Frames(3 * onePicture, recent, shown);
        Frames(3 * onePicture, shown);
        Frames(2 * onePicture, shown);
        Frames(2 * onePicture, recent, shown);
        Assert.Equal((1, 3), (_atlas.Generation, _drawn));

        Frames(2 * onePicture, old);
        Assert.Equal(4, _drawn);

        void Frames(int room, params Sprite[] icons)
        {
            for (var frame = 0; frame < 60; frame++)
            {
                _atlas.Trim(room, 1 / 60f);
                foreach (var icon in icons)
                    Draw(icon, 400, 1);
            }
        }
    }

    [Fact]
    public void Pages_of_which_little_is_seen_are_packed_anew()
    {
        const int room = 10 * 640 * 640, pages = 40;
        var icons = Enumerable.Range(0, pages * 9).Select(_ => Icon()).ToArray();
        // A ninth of each page.
        var seen = icons.Where((_, place) => place % 9 == 0).ToArray();
        Show(icons, seconds: 1);
        Show(seen, seconds: 3 * pages);
        Assert.InRange(_textures.Count, 1, 10);

        var drawn = _drawn;
        Show(seen, seconds: 3 * pages);
        Assert.Equal(drawn, _drawn);

        void Show(Sprite[] icons, int seconds)
        {
            for (var frame = 0; frame < seconds * 4; frame++)
            {
                _atlas.Trim(room, 1 / 4f);
                _textures.Clear();
                foreach (var icon in icons)
                    _textures.Add(Draw(icon, 100, 1));
            }
        }
    }

    [Fact]
    public void Pictures_of_all_shapes_share_a_page_without_touching()
    {
        var (random, page) = (new Random(1), new AtlasPage(512, 512, new()));
        List<SKRectI> placed = [];
        for (var i = 0; i < 300; i++)
        {
            var size = new SKSizeI(random.Next(4, 90), random.Next(4, 90));
            if (page.Add(size.Width, size.Height, _ => { }) is not { } corner)
                continue;
            var box = SKRectI.Create(corner, size);
            Assert.True(SKRectI.Create(512, 512).Contains(box) && !placed.Exists(box.IntersectsWith), $"{box}");
            placed.Add(box);
        }
        Assert.InRange(placed.Sum(box => box.Width * box.Height) / (512d * 512), .7, 1);
    }

    [Fact]
    public void A_strip_that_is_pulled_across_the_screen_takes_little_room()
    {
        _atlas.Slice(new("shade", new Drawing(8, 64, _ => { }) { Detail = .5f }), new(1320, 400), 1, _quads, out var page);
        Assert.InRange((_quads[0].UvMax.Y - _quads[0].UvMin.Y) * page.Height, 0, 512);
    }

    [Fact]
    public void A_picture_that_fails_harms_no_other()
    {
        _atlas.Slice(new("broken", new Drawing(100, 100, _ => throw new InvalidOperationException())), new(50), 1, _quads, out _);
        _atlas.Slice(Icon(), new(50), 1, _quads, out var page);

        Assert.Equal(SKColors.Red, page.TakeStamps()[^1].Pixels.GetPixel(50, 50));
    }

    /// <summary>Takes the pictures from the page, as the graphics card does.</summary>
    Texture Draw(Sprite sprite, float size, float scale)
    {
        _atlas.Slice(sprite, new(size), scale, _quads, out var page);
        foreach (var (_, pixels) in page.TakeStamps())
            pixels.Dispose();
        page.SecondsUnseen = 0;
        return page;
    }
}
