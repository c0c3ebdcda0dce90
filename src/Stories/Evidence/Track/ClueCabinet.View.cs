namespace Stories;

partial class ClueCabinet
{
    const float Top = 500, LyingTop = 244, ListHeight = 1512, Inside = 1250;

    readonly List<DrawerView> _drawers = [];
    readonly List<Image> _pins = [];
    readonly List<(Node Found, Node Missing)> _photos = [];
    ScrollView _list;
    Image _rope;
    Node _offer;
    Label _worth;
    PurchaseButton _price;
    KitButton _claimAll;

    protected override Node Build(Kit kit)
    {
        var clues = _evidence.Case.Clues;
        var height = clues.Count * TrackParts.RowHeight + 50;
        _rope = Picture(Line, 20, (clues.Count - 1) * TrackParts.RowHeight);
        _rope.FillFrom = FillFrom.Top;
        var cabinet = Node.Ui("cabinet").Sized(Inside, height).With(
            Picture(Cork, 262, height).At(Corner.TopLeft), Picture(Steel, Inside - 268, height).At(Corner.TopRight),
            Picture(Surfaces.Plate(new(0x6A5A58, 0x6A5A58), 8), 18, (clues.Count - 1) * TrackParts.RowHeight).At(Corner.TopLeft, 46, -76), _rope.At(Corner.TopLeft, 45, -76));
        foreach (var (i, clue) in clues.Index())
            cabinet.Add(Row(kit, clue, i).At(Corner.Top, 0, -22 - i * TrackParts.RowHeight));
        _list = kit.List(0, cabinet).Sized(Inside, ListHeight).At(Corner.Top, 0, -Top).Lies(list => list.Sized(Inside, Lying.Height - LyingTop).At(Corner.BottomRight, -35, 0));
        _price = kit.PurchaseButton(Look.Green);
        _worth = kit.Text("", Letters.Outlined(42, 0x8A3E04) with { Align = TextAlign.Left }).Sized(600, 60).At(Corner.BottomLeft, 284, 44);
        _offer = kit.Surface(Surfaces.Block(new(0xFFD84A, 0xFF9416), 50)).Sized(1240, 226).At(Corner.Bottom, 0, 44)
            .Lies(offer => Beside(offer, 44, 1240)).With(kit.Icon(Icon.Key, 150).At(Corner.Left, 40, 8),
            kit.Text("evidence_open_secret", Letters.Outlined(68, 0x8A3E04) with { Align = TextAlign.Left }).Sized(660, 90).At(Corner.TopLeft, 206, -30),
            kit.Icon(Icon.Gem, 70).At(Corner.BottomLeft, 204, 40), _worth, _price.Button.Sized(310, 150).At(Corner.Right, -30, 4)).Node;
        _claimAll = kit.Button(Look.Green, "evidence_claim_all").Sized(1000, 200).At(Corner.Bottom, 0, 50).Lies(claim => Beside(claim, 50, 1000));
        var (first, last) = _evidence.Levels;
        return BackRoom.Make(kit, [],
            [
                Lying.Place(() => Node.Ui("june").With(kit.Person(Cast.June, "Explain").Sized(1000, 1044).At(Corner.Bottom, 0, 215))), _list,
                Head(kit, "evidence_free", new(0x6FB4FF, 0x2E6FE0), 0x123C8A, 520),
                Head(kit, "evidence_secret", new(0xFFD84A, 0xFF9416), 0x8A3E04, 1030).With(kit.Icon(Icon.Crown, 84).At(Corner.Left, Corner.Center, 30, 12)),
                kit.EnamelSign("evidence_track", 700, 164, "evidence_track_joke").Pinned(660, 322)
                    .Lies(sign => sign.At(Corner.TopLeft, Corner.Center, PlaceWidth / 2, -236)),
                kit.Balance(RewardId.CurrencyGem, width: 340).At(Corner.TopLeft, 56, -29),
                kit.Text("evidence_levels".Localized($"state_{_evidence.Case.State}".Localized(), first, last), Letters.Outlined(36, 0x0E1230))
                    .Sized(1100, 48).At(Corner.Bottom, 0, 282).Lies(levels => levels.At(Corner.TopLeft, Corner.Center, PlaceWidth / 2, -360)),
                _offer, _claimAll,
            ]);
    }

    /// <summary>The width left of the cabinet, in a window that lies.</summary>
    static float PlaceWidth => Lying.Width - Kit.PageWidth;

    /// <param name="width">The part's width. The part is scaled down where there is less room.</param>
    static void Beside<T>(T part, float y, float width) where T : IPlaced
    {
        var scale = Math.Min(1, (PlaceWidth - 60) / width);
        part.At(Corner.BottomLeft, Corner.Bottom, PlaceWidth / 2, y).Transform.LocalScale = new(scale, scale, 1);
    }

    static Image Head(Kit kit, string text, Tones tones, uint outline, float x) =>
        Picture(Surfaces.Block(tones, 20), 470, 84).With(kit.Text(text, Letters.Outlined(50, outline)).Fill(new(84, 2, 16, 2)))
            .Pinned(x, 458).Lies(head => head.At(Corner.TopRight, Corner.Center, x - Kit.PageWidth, 42 - LyingTop));

    /// <summary>A clue and its two drawers.</summary>
    Node Row(Kit kit, Clue clue, int step)
    {
        var photo = Node.Ui("photo").Sized(190, 172).At(Corner.TopLeft, 62, -4);
        photo.Rect.LocalRotation = Rotations.Euler(0, 0, step % 2 == 0 ? -3 : 3);
        var (found, missing) = (kit.Photograph(clue, 190, 172).Node, Picture(Papers.Photograph, 190, 172).With(kit.Surface(Surfaces.Card(new(0x8C7468, 0x6A5650), 0xD8CCB8, 6)).Fill(new(10))
            .With(kit.Value("?", Letters.Value(120, 0xB8A294)).Fill())).Node);
        _photos.Add((found, missing));
        _pins.Add(kit.NumberPin(step + 1, 70).At(Corner.TopLeft, Corner.Center, 54, -52));
        DrawerView[] drawers = [kit.Drawer(new(step, IsSecret: false)), kit.Drawer(new(step, IsSecret: true))];
        _drawers.AddRange(drawers);
        return Node.Ui("row").Sized(Inside, TrackParts.RowHeight).With(photo.With(found, missing), _pins[^1], drawers[0].At(Corner.TopLeft, 282, 0), drawers[1].At(Corner.TopLeft, 768, 0));
    }

    /// <summary>Scrolls to the first drawer that can be emptied, or else to the next clue.</summary>
    void ScrollToFirst()
    {
        var step = _evidence.Ready.Select(drawer => drawer.Step).DefaultIfEmpty(_evidence.Found).First();
        _list.Offset = new(0, Math.Clamp((step - 2) * TrackParts.RowHeight, 0, Math.Max(0, _list.Content.Height - _list.Rect.Height)));
    }

    static readonly Sprite Line = new("track rope", new Drawing(20, 100, (canvas, size) =>
    {
        canvas.Fill(Shape.Box(0, 0, 20, size.Height, 8), 0xA01224);
        canvas.Fill(Shape.Box(4, 0, 10, size.Height, 5), 0xF0404A);
    }) { Border = new(9) });

    static readonly Sprite Cork = new("track cork", new Drawing(262, 400, (canvas, size) =>
    {
        using var strip = Shape.Box(0, 0, size.Width, size.Height, 10);
        canvas.Outline(strip, 5, 0x2E1620);
        canvas.Fill(strip, 0xA87458, 0x7A4C3C, bevel: 4);
        canvas.Fill(Shape.Box(16, 16, size.Width - 32, size.Height - 32, 4), 0xD6A074, 0xB47A50);
    }) { Border = new(40), Bleed = new(8), Detail = 1 });

    static readonly Sprite Steel = new("cabinet steel", new Drawing(982, 400, (canvas, size) =>
    {
        using var body = Shape.Box(0, 0, size.Width, size.Height, 14);
        canvas.Shadow(body, 20, 20, .6f);
        canvas.Outline(body, 6);
        canvas.Fill(body, 0x7E92C8, 0x4C5E92, bevel: 5);
    }) { Border = new(40), Bleed = new(50), Detail = 1 });
}
