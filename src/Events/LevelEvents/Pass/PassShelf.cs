namespace Events;

/// <summary>A step of a pass: its number, the reward for everybody, and the one that is bought.</summary>
sealed class PassShelf : Component
{
    public const float Height = 205;

    static readonly Tones[] Blocks = [new(0xFF6A62, 0xD8343E), new(0x5AA4FF, 0x2E6FE0), new(0xFFD24A, 0xF0A012), new(0x4AD8A0, 0x1FA678), new(0xB98AFF, 0x6E42D8), new(0xFF9AC8, 0xE0508E)];

    readonly Kit _kit = new();
    readonly PrizeCell[] _cells = new PrizeCell[2];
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

    /// <summary>The place of a row's reward, where it flies from.</summary>
    public Node CellOf(int row) => _cells[row].Node;

    public void Show(int step, RewardTrack track)
    {
        (Step, _number.Text, _block.Sprite) = (step, $"{step + 1}", Surfaces.Block(Blocks[step % Blocks.Length], 20));
        foreach (var (row, cell) in _cells.Index())
        {
            var place = new TrackPlace(step, row);
            cell.Show(track.GetReward(place), row, track[place], track.Has(row));
        }
    }

    void Build()
    {
        Node.Add(_kit.Surface(Surfaces.Panel(Tones.Cream, 22)).Sized(100, 100).At(Corner.Left, 10, 4)
            .With(_block = _kit.Surface().Fill(new(12)), _number = _kit.Value("", Letters.Outlined(58)).Fill(new(8))).Node);
        foreach (var row in new[] { 0, 1 })
        {
            var cell = _cells[row] = PrizeCell.Make(_kit, row, PassScreen.CellWidth, 192).At(Corner.Left, PassScreen.CellStart + row * PassScreen.CellStep, 0);
            cell.Clicked += () => Clicked?.Invoke(new(Step, row));
            Node.Add(cell.Node);
        }
    }
}
