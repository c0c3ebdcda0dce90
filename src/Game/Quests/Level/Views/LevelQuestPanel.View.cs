namespace Game;

partial class LevelQuestPanel
{
    public const float Width = 446, Height = 186;
    const float Radius = 36;

    Image _back, _aura, _guideMark, _rewardIcon, _chest, _cover, _blink, _arrow;
    Node _shield;
    QuestTile _tile;
    Label _description, _rewardAmount;
    Bar _bar;
    Pill _claim;
    ParticleSystem _sparks;

    internal static LevelQuestPanel Create(Kit kit, float width = Width)
    {
        var panel = new LevelQuestPanel();
        var node = Node.Ui("quest").Sized(width, Height);
        node.Add(panel);
        panel.Build(kit, width);
        return panel.Lockable();
    }

    void Build(Kit kit, float width)
    {
        var face = Node.Ui("face").Fill().With(
            _aura = kit.Surface(Surfaces.Aura(0xB6FF6A, Radius)).Fill(),
            _back = kit.Surface(Surfaces.Panel(Tones.Paper, Radius)).Fill(),
            (_tile = kit.QuestTile(86).At(Corner.TopLeft, 18, -17))
                .With(_guideMark = kit.Icon(Icon.Search, 46).At(Corner.BottomRight, Corner.Center, -6, 12)),
            _description = kit.Value("", Letters.Paragraph(35) with { Font = Font.Black, Align = TextAlign.Left, LineHeight = 1 }).Fill(TextMargins(besideChest: false)),
            _bar = kit.Bar(Tones.Sky, width: 206, height: 46).At(Corner.BottomLeft, 18, 17),
            _claim = kit.Tag("", new(Tones.Green, Look.Green.Text, 0xFFFFFF), 40, 56, width: 206)
                .At(Corner.BottomLeft, Corner.Center, 122, 39).Stirring(Bounce.Invitation),
            _rewardIcon = kit.Icon(Icon.Money, 70).At(Corner.BottomLeft, Corner.Center, 268, 40),
            _rewardAmount = kit.Value("", Letters.Value(38, Letters.LightBrown) with { Align = TextAlign.Left }).Sized(width - 322, 50).At(Corner.BottomLeft, 306, 14),
            _chest = kit.Icon(Icon.Chest, 82).At(Corner.TopRight, Corner.Center, -26, -10),
            _cover = kit.Surface(Surfaces.Plate(Tones.Gold, Radius)).Fill(),
            _blink = kit.Surface(Surfaces.Plate(Tones.White, Radius)).Fill());
        _aura.Node.Add(new Pulse(_aura, period: 1.4f));
        _claim.Label.SetText("claim");

        var content = Node.Ui("content").Sized(width, Height).With(face);
        content.Add(new Image { Color = Color.Clear });
        content.Add(Button = new());
        content.ActiveSelf = false;
        Button.ShrinkWhilePressed(face, .95f);

        var sparks = Node.Ui("sparks");
        sparks.Add(_sparks = Glints.Scatter());
        _arrow = kit.Icon(Icon.Pointer, 150).At(Corner.Top, Corner.Bottom, 0, 30).Stirring(new Nudge(new(0, -28)));
        _arrow.Node.ActiveSelf = false;
        _shield = Node.Ui("shield").Fill();
        _shield.Add(new Image { Color = Color.Clear });
        _shield.ActiveSelf = false;
        Node.Add(content, sparks, _arrow.Node, _shield);
    }

    static Edges TextMargins(bool besideChest) => new(122, 10, besideChest ? 64 : 14, 80);

    void SwitchVisual(LevelQuestPanelState state)
    {
        var isDone = state == LevelQuestPanelState.Completed;
        _back.Sprite = Surfaces.Panel(isDone ? new(0xF4FFDC, 0xC2EE94) : Quest is { Definition.Special: true } ? new(0xFFF3B8, 0xFFD25C) : Tones.Paper, Radius);
        _aura.Node.ActiveSelf = _claim.Node.ActiveSelf = isDone;
        _bar.Node.ActiveSelf = !isDone;
        _arrow.Node.ActiveSelf = isDone && IsLast && Bound;
        _guideMark.Alpha = isDone ? 0 : 1;
    }
}
