namespace Events;

/// <summary>Who builds a road with the player, and how many pieces of it stand. A tap plays for this one.</summary>
sealed class PartnerSign(BoardRoad road, bool isPlayed) : Component
{
    public const float Width = 284, Height = 350;

    static readonly Tones Mine = new(0xFFE45C, 0xFF9F0F), Other = new(0x4A5FA8, 0x27356A), Free = new(0xF2D9A6, 0xD9B57A);

    public Button Tap { get; } = new Kit().TapArea().Fill();

    protected override void OnCreate()
    {
        var kit = new Kit();
        var name = road.Partner?.Name ?? "boardgame_partner_wanted".Localized();
        var dark = isPlayed ? 0x7A3204u : road.Partner is null ? 0x6A4A1Eu : 0x141C40u;
        var plate = kit.Surface(Surfaces.Panel(isPlayed ? Mine : road.Partner is null ? Free : Other, 30)).Sized(Width, 126).At(Corner.Bottom).With(
            kit.Value(name, Letters.Outlined(road.Partner is null ? 42 : 46, dark)).Sized(Width - 24, 56).At(Corner.Top, 0, -8), Pieces(kit).At(Corner.Bottom, 0, 16));
        Node.Add(Tap.Node);
        if (isPlayed)
            Node.Add(kit.Surface(Surfaces.Aura(0xFFF3A0, 60)).Sized(270, 292).At(Corner.Bottom, 0, 84).Node);
        if (road.Partner is { } partner)
            Node.Add(kit.Avatar(200).Show(partner.Profile).At(Corner.Bottom, 0, 106).Node);
        Node.Add(plate.Node);
        Tap.ShrinkWhilePressed(this, .95f);
    }

    /// <summary>Full ones, the one that is being built, and those to come.</summary>
    RowLayout Pieces(Kit kit)
    {
        const float width = 57, height = 38;
        return kit.Row(6, [.. Enumerable.Range(0, BoardRoad.Pieces).Select(piece =>
        {
            var full = Math.Clamp(road.Built * BoardRoad.Pieces - piece, 0, 1);
            var cell = kit.Surface(Surfaces.Card(new(0x1B2545, 0x2A3560), 0x10183A, 10)).Sized(width, height);
            if (full > 0)
                cell.With(kit.Surface(Surfaces.Card(full < 1 ? new(0xFFE45C, 0xFF9F0F) : new(0x9CF05C, 0x2FB53A), 0x10183A, 10)).Sized(Math.Max(22, width * full), height).At(Corner.Left));
            return cell.Node;
        })]).Sized(Width, height);
    }
}
