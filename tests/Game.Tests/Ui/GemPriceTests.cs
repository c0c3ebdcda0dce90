namespace Game.Tests;

/// <summary>Gems are only ever taken by a tap that was meant for them.</summary>
public sealed class GemPriceTests : IDisposable
{
    const double Calm = .5, Quick = .125;

    readonly Runtime _game = new();
    readonly Hand _hand = new();
    readonly Kit _kit = new();
    readonly Node _canvas = Node.Ui("canvas");
    int _sold;

    public GemPriceTests()
    {
        _game.Input.Source = _hand;
        _canvas.Add<Canvas>();
        _game.Scenes.Active.Add(_canvas);
        _game.Play(5);
    }

    public void Dispose() => _game.Dispose();

    KitButton Offer(string price = "180")
    {
        var button = _kit.Button(Look.Blue, "buy", _kit.Amount(Icon.Gem, price)).At(Corner.Center);
        button.Clicked += () => _sold++;
        _canvas.Add(button);
        return button;
    }

    /// <summary>Taps the middle of the screen several times.</summary>
    void Tap(int count = 1, double every = Calm)
    {
        for (; count > 0; count--)
        {
            _hand.Press(_game.Screen.Size / 2);
            _game.Step();
            _hand.Release();
            _game.Step();
            _game.Play(every - 2 / 60d);
        }
    }

    [Fact]
    public void Whoever_looked_at_it_buys_with_his_first_tap_and_with_two_quick_ones_once()
    {
        Offer();
        _game.Play(.7);
        Tap();
        Assert.Equal(1, _sold);
        Tap();
        Assert.Equal(2, _sold);
        _game.Play(1);
        Tap(2, Quick);
        Assert.Equal(3, _sold);
    }

    [Theory, InlineData(Calm), InlineData(Quick)]
    public void What_comes_under_a_tapping_finger_sells_nothing_until_the_finger_has_rested(double every)
    {
        var before = _kit.Button(Look.Green, "go on").At(Corner.Center);
        _canvas.Add(before);
        Tap(5, every);
        before.Node.Destroy();
        var offer = Offer();
        Tap(20, every);
        Assert.Equal(0, _sold);
        _game.Play(.7);
        Tap();
        Assert.Equal(1, _sold);

        // Another offer, which was already elsewhere on the screen, moves to the place of the first one.
        var next = Offer().At(Corner.Top);
        _game.Play(3);
        Tap(1, every);
        _sold = 0;
        offer.Node.Destroy();
        next.At(Corner.Center);
        Tap(20, every);
        Assert.Equal(0, _sold);
    }

    [Theory]
    [InlineData(30, 29, 60)]
    [InlineData(1_200, 1_199, 2_400)]
    public void A_price_that_rises_is_a_new_one_and_one_that_falls_is_not(int first, int lower, int higher)
    {
        var price = Offer($"{first:N0}").Gems!;
        _game.Play(2);
        price.Text = $"{lower:N0}";
        Tap();
        Assert.Equal(1, _sold);
        _game.Play(2);
        price.Text = $"{higher:N0}";
        Tap(4);
        Assert.Equal(1, _sold);
    }

    [Fact]
    public void A_picture_that_buys_as_its_button_does_is_no_way_around_it()
    {
        var offer = Offer().At(Corner.Bottom);
        var picture = _kit.TapArea().Sized(400, 400).At(Corner.Center);
        picture.Clicked += offer.Click;
        _canvas.Add(picture);
        Tap();
        Assert.Equal(0, _sold);
        _game.Play(2);
        Tap();
        Assert.Equal(1, _sold);
    }
}
