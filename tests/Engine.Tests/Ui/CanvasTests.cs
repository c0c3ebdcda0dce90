using System.Collections.Concurrent;
using System.Numerics;

namespace Engine.Tests;

public sealed class CanvasTests : IDisposable
{
    readonly Stage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Theory]
    [InlineData(720, 1280, 1320, 2346.67f)]
    [InlineData(400, 900, 1320, 2970)]
    [InlineData(600, 1000, 1408.2f, 2347)]
    [InlineData(650, 1000, 1525.55f, 2347)]
    [InlineData(1600, 900, 4172.44f, 2347)]
    public void A_resized_window_refits_everything(int width, int height, float canvasWidth, float canvasHeight)
    {
        var corner = _stage.Box(0, 0, 100, 100);
        corner.Rect.AnchorTo(Vector2.One);
        var told = 0;
        _stage.Game.Screen.SizeChanged += () => told++;

        _stage.Game.Screen.Resize(width, height);

        var size = _stage.Canvas.Rect.Size;
        Assert.Equal(canvasWidth, size.X, .1f);
        Assert.Equal(canvasHeight, size.Y, .1f);
        var place = Hand.PlaceOf(corner.Rect);
        Assert.Equal(width, place.X, .01f);
        Assert.Equal(height, place.Y, .01f);
        Assert.Equal(1, told);
    }

    [Fact]
    public void A_resting_canvas_is_neither_drawn_anew_nor_allocates()
    {
        var atlas = new Atlas();
        var label = _stage.Add(new Label("Hello", new()), 0, 0, 400, 80);
        for (var i = 0; i < 50; i++)
            _stage.Add(new Image(), i * 10, 0, 20, 20);
        Frame();
        Frame();
        var version = Batch().Version;

        Assert.Equal(0, Garbage.Of(() => Frame()));
        Assert.Equal(version, Batch().Version);

        foreach (var change in new Action[]
        {
            () => label.Text = "Goodbye",
            () => label.Rect.AnchoredPosition += Vector2.One,
            () => label.Node.MoveToFront(),
            () => label.Color = Color.Black,
            () => _stage.Canvas.Add(new Group { Alpha = .5f }),
            () => label.Node.ActiveSelf = false,
        })
        {
            change();
            Frame();
            Assert.NotEqual(version, version = Batch().Version);
        }

        void Frame()
        {
            _stage.Game.Step();
            _stage.Game.Ui.Paint(atlas, static _ => { });
        }

        QuadBatch Batch() => _stage.Canvas.Require<Canvas>().Paint(atlas);
    }

    [Fact]
    public void Masks_and_fading_reach_into_canvases_inside()
    {
        var window = _stage.Box(0, 0, 100, 100);
        window.Add<Mask>();
        window.Add(new Group { Alpha = .5f });
        var inner = _stage.Box(0, 0, 400, 100, window);
        inner.Add(new Canvas { Order = 5 });
        inner.Add<Image>();

        var batch = inner.Require<Canvas>().Paint(new());

        Assert.Equal(128u, batch.Corners[0].Color >> 24);
        Assert.Equal(new(50, 50), batch.Runs[0].Clip.Max);
        Assert.Same(inner, _stage.Game.Ui.TopmostAt(new(330, 586))?.Node);
        Assert.Null(_stage.Game.Ui.TopmostAt(new(370, 586)));

        // What is still seen beyond the edge can be tapped, too.
        window.Require<Mask>().Reach = new(0, 0, 40, 0);
        Assert.Same(inner, _stage.Game.Ui.TopmostAt(new(370, 586))?.Node);
    }

    [Fact]
    public void A_long_list_draws_only_the_cards_that_were_scrolled_to()
    {
        var list = _stage.Box(0, 0, 400, 400);
        list.Add<Mask>();
        var cards = _stage.Box(0, 0, 400, 4000, list);
        ConcurrentBag<int> drawn = [];
        for (var i = 0; i < 10; i++)
        {
            var number = i;
            _stage.Add(new Image(new("card", new Drawing(50, 50, _ => drawn.Add(number)) { Bleed = new(10) })), 0, -i * 125, 100, 100, cards);
        }

        Show();
        // The third card ends outside, but its shadow reaches in.
        Assert.Equal([0, 1, 2], drawn.Order());

        cards.Rect.AnchoredPosition = new(0, 9 * 125);
        Show();
        Assert.Equal([0, 1, 2, 7, 8, 9], drawn.Order());

        void Show()
        {
            foreach (var run in _stage.Canvas.Require<Canvas>().Paint(_stage.Game.World.Atlas).Runs)
                run.Texture?.TakeStamps();
        }
    }

    [Fact]
    public void Particles_fly_between_widgets()
    {
        _stage.Add(new Image(), 0, 0, 50, 50);
        var particles = _stage.Add(new ParticleSystem { StartSize = 30, StartSpeed = 0, Lifetime = .1f }, 100, 0, 50, 50);
        _stage.Add(new Image(), 0, 0, 50, 50);
        Assert.Equal(2, Quads().Count);

        particles.Emit(3);
        _stage.Game.Step();
        Assert.Equal(5, Quads().Count);
        Assert.Equal(30, Quads().Corners[5].Position.X - Quads().Corners[4].Position.X, .01f);
        _stage.Game.Play(.2);
        Assert.Equal(2, Quads().Count);

        QuadBatch Quads() => _stage.Canvas.Require<Canvas>().Paint(_stage.Game.World.Atlas);
    }
}
