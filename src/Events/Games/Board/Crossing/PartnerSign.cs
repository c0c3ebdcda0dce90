namespace Events;

/// <summary>The sign of a road: who builds it with the player, and how many pieces are finished. A tap moves the player there.</summary>
sealed class PartnerSign : Component
{
    public const float Width = 284, Height = 350;

    const float Cell = 57, CellHeight = 38, Smallest = 22;

    static readonly Tones Mine = new(0xFFE45C, 0xFF9F0F), Other = new(0x4A5FA8, 0x27356A), Free = new(0xF2D9A6, 0xD9B57A);

    readonly Node _shown = Node.Ui("shown").Fill();
    Image[] _pieces = [];
    (RoadPartner? Partner, bool IsPlayed)? _who;

    public Button Tap { get; } = new Kit().TapArea().Fill();

    public void Show(BoardRoad road, bool isPlayed)
    {
        if (_who != (road.Partner, isPlayed))
        {
            _who = (road.Partner, isPlayed);
            _shown.DestroyChildren();
            Build(road.Partner, isPlayed);
        }
        foreach (var (piece, full) in _pieces.Index())
        {
            var share = Math.Clamp(road.Built * BoardRoad.Pieces - piece, 0, 1);
            full.Node.ActiveSelf = share > 0;
            full.Sprite = Surfaces.Card(share < 1 ? Mine : new(0x9CF05C, 0x2FB53A), 0x10183A, 10);
            full.Rect.Width = Math.Max(Smallest, Cell * share);
        }
    }

    protected override void OnCreate()
    {
        Node.Add(Tap.Node, _shown);
        Tap.ShrinkWhilePressed(this, .95f);
    }

    void Build(RoadPartner? partner, bool isPlayed)
    {
        var kit = new Kit();
        if (isPlayed)
            _shown.Add(kit.Surface(Surfaces.Aura(0xFFF3A0, 60)).Sized(270, 292).At(Corner.Bottom, 0, 84).Node);
        if (partner is not null)
            _shown.Add(kit.Avatar(200).Show(partner.Profile).At(Corner.Bottom, 0, 106).Node);
        var dark = isPlayed ? 0x7A3204u : partner is null ? 0x6A4A1Eu : 0x141C40u;
        // The finished pieces, the one that is being built, and the others.
        _pieces = [.. Enumerable.Range(0, BoardRoad.Pieces).Select(_ => kit.Surface(Surfaces.Card(Mine, 0x10183A, 10)).Sized(Smallest, CellHeight).At(Corner.Left))];
        _shown.Add(kit.Surface(Surfaces.Panel(isPlayed ? Mine : partner is null ? Free : Other, 30)).Sized(Width, 126).At(Corner.Bottom).With(
            kit.Value(partner?.Name ?? "boardgame_partner_wanted".Localized(), Letters.Outlined(partner is null ? 42 : 46, dark)).Sized(Width - 24, 56).At(Corner.Top, 0, -8),
            kit.Row(6, [.. _pieces.Select(piece => kit.Surface(Surfaces.Card(new(0x1B2545, 0x2A3560), 0x10183A, 10)).Sized(Cell, CellHeight).With(piece).Node)])
                .Sized(Width, CellHeight).At(Corner.Bottom, 0, 16)).Node);
    }
}
