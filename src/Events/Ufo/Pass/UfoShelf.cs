namespace Events;

/// <summary>A level of the visitors' pass, with its three rewards. The next level can be bought here.</summary>
sealed class UfoShelf : Component
{
    public const float Height = 224, CellStart = 207, CellStep = 363, CellWidth = 356;

    static readonly Tones Ready = new(0xFFFFFF, 0xD2F0FF), Taken = new(0x6274B4, 0x475892), Green = new(0x8CF08A, 0x2EA85A), Violet = new(0x6A5CC8, 0x34267E);

    static readonly (Tones Ground, uint Letters)[] Journeys = [(new(0x64B8F8, 0x2F7EDC), 0x123C8A), (new(0xDCCFFF, 0xAE98EE), 0x4A2E9E), (new(0xFFD25E, 0xFFA62E), 0x8A4A0E)];

    readonly Kit _kit = new();
    readonly Cell[] _cells = new Cell[Journeys.Length];
    Image _lane, _stop, _glow;
    Label _number;
    KitButton _buy;

    /// <summary>Counted from 0.</summary>
    public int Level { get; private set; }

    public event Action<TrackPlace>? Clicked;
    public event Action<KitButton>? Bought;

    /// <param name="price">What a level costs, in gems.</param>
    public static UfoShelf Make(int price)
    {
        var shelf = Kit.Make("level", new UfoShelf(), 1320, Height);
        shelf.Build(price);
        return shelf;
    }

    /// <summary>The place of a row's reward, where it flies from.</summary>
    public Node CellOf(int row) => _cells[row].Tap.Node;

    public void Show(int level, RewardTrack track)
    {
        var isReached = level < track.Reached;
        (Level, _number.Text) = (level, $"{level + 1}");
        _stop.Sprite = Surfaces.Disc(isReached ? Green : Violet, 116);
        _lane.Sprite = Surfaces.Panel(isReached ? Green : new(0x2A1E6E, 0x2A1E6E), 8, width: 5, shadow: false);
        _glow.Node.ActiveSelf = level == track.Reached - 1;
        _buy.Node.ActiveSelf = level == track.Reached;
        _stop.Rect.AnchoredPosition = new(107, level == track.Reached ? 46 : 0);
        foreach (var (row, cell) in _cells.Index())
        {
            var place = new TrackPlace(level, row);
            var (state, reward) = (track[place], track.GetReward(place));
            var (look, isTaken) = (RewardLooks.Of(reward), state == TrackPlaceState.Taken);
            (cell.Icon.Sprite, cell.Amount.Text) = (look.Icon, look.GetAmountText(reward));
            cell.Amount.Style = Letters.Outlined(56, state == TrackPlaceState.Ready ? 0x1B3F8A : Journeys[row].Letters);
            cell.Ground.Sprite = Surfaces.Block(state switch { TrackPlaceState.Ready => Ready, TrackPlaceState.Taken => Taken, _ => Journeys[row].Ground }, 30);
            cell.Icon.Alpha = cell.Amount.Alpha = isTaken ? .5f : 1;
            cell.Done.Node.ActiveSelf = isTaken;
            cell.Lock.Node.ActiveSelf = !track.Has(row) && !isTaken;
        }
    }

    void Build(int price)
    {
        _lane = _kit.Surface().Sized(46, Height + 10).At(Corner.Left, Corner.Center, 107, 0);
        _stop = _kit.Surface().Sized(116, 116).At(Corner.Left, Corner.Center, 107, 0).With(_number = _kit.Value("", Letters.Outlined(56)).Fill(new(10)));
        _glow = _kit.Surface(Surfaces.Panel(new(0xB8F88A, 0x6CD86A), 44, 0x3A9A4A, 4, shadow: false)).Fill(new(CellStart - 12, 0, 14, 0));
        _buy = _kit.PriceButton(Look.Blue, Icon.Gem, $"{price}").Sized(186, 92).At(Corner.BottomLeft, 14, 2);
        _buy.Clicked += () => Bought?.Invoke(_buy);
        this.With(_lane, _glow);
        foreach (var row in Enumerable.Range(0, _cells.Length))
        {
            var cell = _cells[row] = new(_kit.TapArea(), _kit.Surface(), _kit.Icon(Icon.Gift, 124), _kit.Value(""), _kit.Icon(Icon.Done, 70), _kit.Icon(Icon.Lock, 66));
            cell.Tap.Sized(CellWidth, 206).At(Corner.Left, CellStart + row * CellStep, 0).With(
                cell.Ground.Fill(), cell.Icon.At(Corner.Left, 26, 4), cell.Amount.Sized(182, 90).At(Corner.Right, -16, 4),
                cell.Done.At(Corner.TopRight, -4, 0), cell.Lock.At(Corner.TopRight, -4, 0));
            cell.Tap.Clicked += () => Clicked?.Invoke(new(Level, row));
            cell.Tap.ShrinkWhilePressed(cell.Tap, .96f);
            this.With(cell.Tap);
        }
        this.With(_stop, _buy);
    }

    sealed record Cell(Button Tap, Image Ground, Image Icon, Label Amount, Image Done, Image Lock);
}
