namespace Stories;

partial class EvidenceFound
{
    const float TableHeight = 1560;

    /// <summary>The table is enlarged, as shadows are made for things of that size.</summary>
    const float Enlarged = 3.5f;

    readonly Node _scene = new("served") { CakeStand.Make() };
    Node _thing, _pins;
    Group _whole, _label;
    Image _dark;
    Label _name, _line, _number;
    Button _tap;

    protected override Node Build(Kit kit)
    {
        _scene.Transform.LocalScale = new(Enlarged);
        var view = Make("table", new ModelView(_scene) { Pitch = 13, FieldOfView = 14, Lighting = CakeStand.Light, Detail = 1.5f, Middle = new(.06f, 7.12f, 0) });
        view.Rect.AnchorMin = Corner.TopLeft;
        view.Rect.AnchorMax = Corner.TopRight;
        view.Rect.Offsets = new(0, 0, 0, -TableHeight);
        view.Node.Add(new WideView(view, 26.83f));
        _name = kit.Text("", Letters.Value(112, 0x4A2415)).Sized(900, 140).At(Corner.TopLeft, 214, -36);
        _line = kit.Text("", Letters.Paragraph(57, 0x6A4226) with { SmallestSize = 36 }).Sized(940, 200).At(Corner.TopLeft, 190, -184);
        var tag = Picture(FoundPapers.Tag, 1180, 440).With(_name, _line);
        tag.Rect.LocalRotation = Rotations.Euler(0, 0, 1.6f);
        _label = Make("label", new Group { BlocksTaps = false }, BackRoom.Width, BackRoom.Height).At(Corner.Center)
            .With(tag.Pinned(664, 1775), Picture(FoundPapers.String, 450, 780).Pinned(340, 1452));
        _pins = Node.Ui("pins").Sized(1200, 90);
        _number = kit.Value("", Letters.Value(190, 0x1B2545)).Fill(new(14, 10));
        var marker = Picture(FoundPapers.Marker, 196, 243).With(_number);
        marker.Rect.LocalRotation = Rotations.Euler(0, 0, 3);
        _tap = kit.TapArea().Fill();
        var front = kit.Upright("front").With(
            marker.Pinned(1192, 1290), _label.Node, _pins.Pinned(660, 2086), kit.Text("evidence_pin_up", Letters.Outlined(60, 0x120E30)).Sized(1000, 80).Pinned(660, 2229),
            kit.Photo(RoomThings.Lamp, 560).Pinned(660, 70), kit.Surface(Surfaces.Halo(0xFFF4C8)).Sized(700, 280).Pinned(660, 170).Shining(.9f),
            kit.Ribbon("evidence_new", new(0xFF6A5C, 0xD92B3A), 0x8A1018, 720, 118).Pinned(660, 275));
        _dark = new() { Color = Color.Hex(0x060418), TakesTaps = false };
        var (whole, dark) = (Make("spotlight", _whole = new()).Fill(), Node.Ui("dark").Fill());
        whole.Node.Add(new Fitted(front));
        dark.Add(_dark);
        return whole.With(kit.Surface(FoundPapers.Spotlight).Fill(), view, kit.Surface(Papers.Night).Fill().Shining(.8f),
            kit.Effect(Ambience.Motes(new(900, 1000), 0xFFE9B8)).At(Corner.Center, 0, 300), front, dark, _tap).Node;
    }

    void Fill()
    {
        var (kit, clue) = (new Kit(), Model.Clue);
        _scene.Add(_thing = CakeStand.Serve(clue));
        _name.Text = clue.Name.Localized().InCapitals();
        _line.SetText(clue.Line);
        _number.Text = $"{Model.Step + 1}";
        // The plan and its end only count once all five clues are found.
        var count = Model.Case.State == StateName.Nevada && Model.Step < 5 ? 5 : Model.Case.Clues.Count;
        var size = Math.Min(84, 1150f / count - 12);
        _pins.Add(kit.Row(size * .3f, [.. Enumerable.Range(0, count).Select(i => kit.NumberPin(i + 1, size).Found(i <= Model.Step).Node)]).Fill());
    }
}

/// <summary>Shows more of a scene in wider windows, and everything in the same size.</summary>
/// <param name="width">Metres that are seen in a window of the game's usual width.</param>
sealed class WideView(ModelView view, float width) : Component
{
    protected override void OnEnable() => OnRectSizeChanged();
    protected override void OnRectSizeChanged() => view.Width = width * Rect.Width / BackRoom.Width;
}
