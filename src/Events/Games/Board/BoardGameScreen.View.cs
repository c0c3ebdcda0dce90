using LiveOps;

namespace Events;

partial class BoardGameScreen
{
    static readonly TextStyle Small = Letters.Outlined(38) with { Color = Color.Hex(0xB8CCFF) };

    GameFrame _frame;
    Group _barTaps;
    Node _place, _bars;
    Image _dock, _side;
    Label _title, _more, _betHint, _rest;
    CurrencyPanel _fuel;
    KitButton _spin, _bet;
    Amount _cost;
    RoundButton _rules;
    Node _offers;
    (OfferState Offer, RoundButton Button)[] _offered = [];

    protected override Node Build(Kit kit)
    {
        var close = kit.CloseButton().At(Corner.TopRight, -29, -22);
        var front = Node.Ui("front").With(
            _title = kit.Value("", Letters.Title(120, 0)).Sized(640, 140),
            Time = kit.Timer(size: 44, width: 286),
            close,
            _rules = kit.RoundButton(Icon.Info, 96),
            _offers = Node.Ui("offers").Fill(),
            _dock = kit.Surface(Surfaces.Dock()),
            _side = kit.Surface(Surfaces.Panel(new(0x42569A, 0x27356A), 60)).Sized(470, 1240).At(Corner.Left, -80, -20),
            _bars = Node.Ui("bars").With(
                _fuel = kit.Tokens(RewardId.Fuel, width: 350, tip: TipDirection.Up), _more = kit.Value("", Small).Sized(350, 50),
                _spin = kit.Button(Look.Orange, "boardgame_spin", _cost = kit.Amount(BoardIcons.Canister)).Sized(470, 330),
                _bet = kit.Button(Look.Blue, "x1").Sized(330, 140), _betHint = kit.Text("boardgame_bet", Small).Sized(330, 50),
                _rest = kit.Text("boardgame_fuel_rest", Small with { Wrap = true }).Sized(350, 230)));
        _bars.Add(_barTaps = new());
        _rest.Node.ActiveSelf = false;
        return _frame = kit.GameFrame("board game", close, front, Arrange, _place = Node.Ui("place").Fill(), front, kit.VisitingPurse());
    }

    /// <summary>Puts the bar below in a portrait window, and at the left in a landscape window.</summary>
    void Arrange(PageShape shape)
    {
        var (lies, near) = (shape.Lies, shape.Near);
        (_dock.Node.ActiveSelf, _side.Node.ActiveSelf) = (!lies, lies);
        _dock.Sized(shape.Size.X, 330).At(Corner.Bottom);
        _title.At(lies ? Corner.TopLeft : Corner.Top, lies ? 470 : 0, -16);
        Time.At(Corner.TopLeft, lies ? 30 : 44, -44);
        _rules.At(Corner.TopLeft, lies ? 338 : 44, lies ? -40 : -160);
        foreach (var (place, (_, button)) in _offered.Index())
            button.At(lies ? Corner.TopRight : Corner.Left, lies ? -260 - place * 170 : 6, lies ? -30 : 700 - place * 180);
        if (lies)
            StandBar();
        else
            LieBar();
        _stage?.Fit(lies ? new Edges(430 * near, 40 * near, 0, 44 * near) : default, lies);
    }

    /// <summary>Puts the bar's parts side by side, for the lower edge.</summary>
    void LieBar()
    {
        _bars.Sized(1320, 330).At(Corner.Bottom);
        _fuel.At(Corner.TopLeft, 56, -62);
        _more.At(Corner.TopLeft, 56, -172);
        _spin.At(Corner.Bottom, 0, 62);
        _bet.At(Corner.TopRight, -56, -44);
        _betHint.At(Corner.TopRight, -56, -190);
        _rest.At(Corner.TopRight, -46, -36);
    }

    /// <summary>Puts the bar's parts one above the other, for the left edge.</summary>
    void StandBar()
    {
        _bars.Sized(390, 1240).At(Corner.Left, 0, -20);
        _fuel.At(Corner.Top, 0, -90);
        _more.At(Corner.Top, 0, -200);
        _spin.At(Corner.Left, 8, 30);
        _bet.At(Corner.Bottom, 0, 190);
        _betHint.At(Corner.Bottom, 0, 120);
        _rest.At(Corner.Bottom, 0, 110);
    }
}
