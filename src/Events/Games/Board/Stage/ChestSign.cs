namespace Events;

/// <summary>A road sign that says how far it is to the next chest.</summary>
sealed class ChestSign : Component
{
    static readonly Tones Green = new(0x36B66A, 0x15804A);

    readonly Label _text = new Kit().Value("", Letters.Outlined(50, 0x0C4A2A)).Sized(412, 66);
    readonly Node _chest = Node.Ui("next").Sized(124, 100);
    ChestModel? _shown;

    /// <summary>Tells what the next chest holds.</summary>
    public Button Tap { get; } = new Kit().TapArea().Fill();

    /// <summary>The number of the next chest.</summary>
    public int Next { get; private set; }

    /// <param name="next">Null when all chests have been reached.</param>
    public void Show(RoadChest? next, int miles)
    {
        _text.Text = next is null ? "boardgame_road_done".Localized() : "boardgame_miles_to_go".Localized(miles);
        _text.Rect.Width = next is null ? 540 : 412;
        (Next, Tap.Interactable) = (next?.Number ?? 0, next is not null);
        if (_shown == next?.Model)
            return;
        _shown = next?.Model;
        _chest.DestroyChildren();
        if (_shown is not null)
            _chest.With(new Kit().ClosedChest(_shown, 124).At(Corner.Center));
    }

    protected override void OnCreate()
    {
        Node.Add(new Image(Surfaces.Panel(Green, 26)) { TakesTaps = false });
        this.With(new Kit().Surface(Surfaces.Card(Green, 0xFFFFFF, 18)).Fill(new(11)), _text.At(Corner.Left, 28, 0), _chest.At(Corner.Right, -20, 8), Tap);
    }
}
