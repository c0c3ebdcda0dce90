namespace Events;

/// <summary>A step of a pass: its number on a block, and beside it what everybody gets, and what is bought.</summary>
sealed class PassShelf : Component
{
    public const float Height = 205;

    static readonly Tones Free = new(0x64B4F6, 0x2F78DC), Paid = new(0xFFC04A, 0xF08A1E), Ready = new(0xD8FF9A, 0x9AE85A), Taken = new(0x8C9CC4, 0x63749E);
    static readonly Tones[] Blocks = [new(0xFF6A62, 0xD8343E), new(0x5AA4FF, 0x2E6FE0), new(0xFFD24A, 0xF0A012), new(0x4AD8A0, 0x1FA678), new(0xB98AFF, 0x6E42D8), new(0xFF9AC8, 0xE0508E)];

    readonly Kit _kit = new();
    readonly Cell[] _cells = new Cell[2];
    Image _block;
    Label _number;

    public int Step { get; private set; }

    public event Action<TrackPlace>? Clicked;

    public static PassShelf Make()
    {
        var shelf = Kit.Make("shelf", new PassShelf(), PassScreen.ShelfWidth, Height);
        shelf.Build();
        return shelf;
    }

    /// <summary>From where its reward flies.</summary>
    public Node CellOf(int row) => _cells[row].Tap.Node;

    public void Show(int step, RewardTrack track)
    {
        (Step, _number.Text, _block.Sprite) = (step, $"{step + 1}", Surfaces.Block(Blocks[step % Blocks.Length], 20));
        foreach (var (row, cell) in _cells.Index())
        {
            var place = new TrackPlace(step, row);
            var (state, reward) = (track[place], track.GetReward(place));
            var look = RewardLooks.Of(reward);
            (cell.Icon.Sprite, cell.Amount.Text) = (look.Icon, look.GetAmountText(reward));
            cell.Ground.Sprite = Surfaces.Block(state switch { TrackPlaceState.Ready => Ready, TrackPlaceState.Taken => Taken, _ => row == 0 ? Free : Paid }, 24);
            cell.Icon.Alpha = cell.Amount.Alpha = state == TrackPlaceState.Taken ? .5f : 1;
            cell.Done.Node.ActiveSelf = state == TrackPlaceState.Taken;
            cell.Lock.Node.ActiveSelf = row > 0 && !track.Has(row) && state != TrackPlaceState.Taken;
        }
    }

    void Build()
    {
        Node.Add(_kit.Surface(Surfaces.Panel(Tones.Cream, 22)).Sized(100, 100).At(Corner.Left, 10, 4)
            .With(_block = _kit.Surface().Fill(new(12)), _number = _kit.Value("", Letters.Outlined(58)).Fill(new(8))).Node);
        foreach (var row in new[] { 0, 1 })
        {
            var cell = _cells[row] = new(_kit.TapArea(), _kit.Surface(), _kit.Icon(Icon.Gift, 138), _kit.Value("", Letters.Outlined(66, row == 0 ? 0x1B3F8A : 0x8A4A0Eu)), _kit.Icon(Icon.Done, 70), _kit.Icon(Icon.Lock, 70));
            cell.Tap.Sized(PassScreen.CellWidth, 192).At(Corner.Left, PassScreen.CellStart + row * PassScreen.CellStep, 0).With(
                cell.Ground.Fill(), cell.Icon.At(Corner.Left, 40, 2), cell.Amount.Sized(250, 100).At(Corner.Right, -32, 2),
                cell.Done.At(Corner.TopRight, -6, 4), cell.Lock.At(Corner.TopRight, -8, 6));
            cell.Tap.Clicked += () => Clicked?.Invoke(new(Step, row));
            cell.Tap.ShrinkWhilePressed(cell.Tap, .96f);
            Node.Add(cell.Tap.Node);
        }
    }

    sealed record Cell(Button Tap, Image Ground, Image Icon, Label Amount, Image Done, Image Lock);
}
