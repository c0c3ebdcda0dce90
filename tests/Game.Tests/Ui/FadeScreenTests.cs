namespace Game.Tests;

public sealed class FadeScreenTests : IDisposable
{
    readonly UiStage _stage = new();
    readonly List<string> _taps = [];

    public void Dispose() => _stage.Dispose();

    KitButton Button(string name, float x)
    {
        var button = new Kit().Button(Look.Green, name).At(Corner.Center, x);
        button.Clicked += () => _taps.Add(name);
        _stage.Ui.Canvas.Node.Add(button);
        // Over the zone of the world, below the windows.
        button.Node.SiblingIndex = 1;
        return button;
    }

    void TapBoth(KitButton one, KitButton other)
    {
        _taps.Clear();
        _stage.Tap(one);
        _stage.Tap(other);
    }

    [Fact]
    public void Only_what_is_lit_can_be_tapped_and_the_light_stays_with_its_last_target()
    {
        var (shop, map) = (Button("shop", -400), Button("map", 400));
        var screen = _stage.Ui.GetWindow<FadeScreen>();
        screen.SetTarget(FadeMask.Rectangle(shop.Transform, 300, 150, 30));
        screen.OpenByFade();
        _stage.Game.Play(FadeScreen.AppearDur);
        TapBoth(shop, map);
        Assert.Equal(["shop"], _taps);

        screen.AnimateCurrentRectTo(new(300, 150), map.Transform);
        _stage.Game.Play(FadeScreen.RectExpandDur);
        map.Rect.AnchoredPosition = new(400, 500);
        _stage.Game.Screen.Resize(1600, 900);
        _stage.Game.Step();
        TapBoth(shop, map);
        Assert.Equal(["map"], _taps);

        screen.SetAdditionalTarget(FadeMask.Circle(shop.Transform));
        TapBoth(shop, map);
        Assert.Equal(["shop", "map"], _taps);
        screen.Close();
        screen.Open();
        TapBoth(shop, map);
        Assert.Equal(["map"], _taps);
    }

    [Fact]
    public void The_light_is_as_large_as_its_target_also_when_the_window_has_another_size()
    {
        var shop = Button("shop", 0);
        var screen = _stage.Ui.GetWindow<FadeScreen>();
        screen.SetTarget(Highlight.Around(shop.Rect));
        screen.OpenByFade();
        _stage.Game.Play(FadeScreen.AppearDur);
        _stage.Game.Screen.Resize(1600, 900);
        shop.Sized(900, 300);
        _stage.Game.Step();
        Assert.InRange(screen.Node.All<Hole>().Single().Rect.Width, 900, 1000);
    }

    [Fact]
    public void In_a_popup_that_opens_just_now_the_light_has_its_size_at_once()
    {
        _stage.Game.Screen.Resize(1600, 900);
        _stage.Game.Step();
        var button = new Kit().Button(Look.Green, "shop").Sized(700, 205);
        _stage.Ui.Canvas.Node.Add(new Kit().Popup("shop", button));
        var atOnce = Highlight.Of(button.Node, _stage.Ui.Overlay).Mask.Size;
        _stage.Game.Step();
        Assert.InRange(atOnce.X, 900, 1100);
        Assert.Equal(Highlight.Around(button.Rect).Size, atOnce);
    }
}
