namespace Events;

partial class BoardGameScreen
{
    /// <summary>A window lies from this width on, against its height. It is measured by its height then.</summary>
    const float LiesFrom = 1.2f, LyingHeight = 1650;

    static readonly TextStyle Small = Letters.Outlined(38) with { Color = Color.Hex(0xB8CCFF) };

    Group _whole, _barTaps;
    Node _place, _frame, _bars;
    Image _dock, _side;
    Label _title, _more, _betHint;
    Pill _timer;
    CurrencyPanel _fuel;
    KitButton _spin, _bet, _close;
    Amount _cost;

    protected override Node Build(Kit kit)
    {
        _frame = Node.Ui("frame").With(
            _title = kit.Text("boardgame_title", Letters.Title(120, 0x8A3404)).Sized(640, 140),
            _timer = kit.Timer(size: 44),
            _close = kit.CloseButton().At(Corner.TopRight, -29, -22),
            _dock = kit.Surface(Surfaces.Dock()),
            _side = kit.Surface(Surfaces.Panel(new(0x42569A, 0x27356A), 60)).Sized(470, 1240).At(Corner.Left, -80, -20),
            _bars = Node.Ui("bars").With(
                _fuel = kit.CurrencyPanel(BoardIcons.Canister, width: 350), _more = kit.Value("", Small).Sized(350, 50),
                _spin = kit.Button(Look.Orange, "boardgame_spin", _cost = kit.Amount(BoardIcons.Canister)).Sized(470, 330),
                _bet = kit.Button(Look.Blue, "x1").Sized(330, 140), _betHint = kit.Text("boardgame_bet", Small).Sized(330, 50)));
        _bars.Add(_barTaps = new());
        _close.Clicked += CloseClicked;
        var whole = Node.Ui("board game").Fill();
        whole.Add(_whole = new());
        return whole.With(_place = Node.Ui("place").Fill(), _frame);
    }

    protected override void OnRectSizeChanged() => Arrange();

    /// <summary>A window that stands has its bar below, one that lies has it at the left.</summary>
    void Arrange()
    {
        if (_frame is null)
            return;
        var lies = Runtime.Current.Screen.Aspect >= LiesFrom;
        var near = lies ? Rect.Height / LyingHeight : 1;
        _frame.Rect.LocalScale = new(near, near, 1);
        _frame.Sized(Rect.Width / near, Rect.Height / near).At(Corner.Center);
        (_dock.Node.ActiveSelf, _side.Node.ActiveSelf) = (!lies, lies);
        _dock.Sized(Rect.Width / near, 330).At(Corner.Bottom);
        _title.At(lies ? Corner.TopLeft : Corner.Top, lies ? 400 : 0, -16);
        _timer.At(Corner.TopLeft, lies ? 30 : 44, -44);
        if (lies)
            StandBar();
        else
            LieBar();
        _stage?.Fit(lies ? new Edges(430 * near, 40 * near, 0, 44 * near) : default, lies);
    }

    /// <summary>Side by side on the lower bar.</summary>
    void LieBar()
    {
        _bars.Sized(1320, 330).At(Corner.Bottom);
        _fuel.At(Corner.TopLeft, 56, -62);
        _more.At(Corner.TopLeft, 56, -172);
        _spin.At(Corner.Bottom, 0, 62);
        _bet.At(Corner.TopRight, -56, -44);
        _betHint.At(Corner.TopRight, -56, -190);
    }

    /// <summary>One above the other on the left one.</summary>
    void StandBar()
    {
        _bars.Sized(390, 1240).At(Corner.Left, 0, -20);
        _fuel.At(Corner.Top, 0, -90);
        _more.At(Corner.Top, 0, -200);
        _spin.At(Corner.Left, 8, 30);
        _bet.At(Corner.Bottom, 0, 190);
        _betHint.At(Corner.Bottom, 0, 120);
    }

    protected override Tween FadeIn() => _whole.FadeTo(1, CoverDelay).From(0).Unscaled();
    protected override Tween FadeOut() => _whole.FadeTo(0, .2f).Unscaled();
}
