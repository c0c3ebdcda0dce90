namespace Events;

/// <summary>The end of the pass's bar: the next step's number and reward. Chests are drawn too full to close, and a tap tells what is in them.</summary>
sealed class NextStep : Button
{
    const float Width = 208, Height = 176;

    /// <summary>How many seconds the hint stays.</summary>
    const double Stay = 4;

    static readonly Tones Done = new(0xFFE27A, 0xFFB01E);

    readonly Kit _kit = new();
    Image _ground, _icon, _cards, _coins;
    Label _amount, _number;
    Node _block, _hint;
    RowLayout _contents;
    LootGenerator _loot;
    GameStats _stats;
    RewardTrack _track;
    TrackPlace? _shown;

    void Construct(LootGenerator loot, GameStats stats) => (_loot, _stats) = (loot, stats);

    public static NextStep Make(Kit kit)
    {
        var next = Kit.Make("next step", new NextStep(), Width, Height);
        next.Build(kit);
        return next;
    }

    public void Show(RewardTrack track)
    {
        _track = track;
        var isDone = track.Reached == track.Steps.Count && !track.Ready.Any();
        var place = track.Ready.Select(ready => (TrackPlace?)ready).FirstOrDefault() ?? new(Math.Min(track.Reached, track.Steps.Count - 1), track.Has(1) ? 1 : 0);
        var reward = track.GetReward(place);
        var look = RewardLooks.Of(reward);
        (_icon.Sprite, _amount.Text) = isDone ? (Icon.Trophy, "") : (look.Icon, look.GetAmountText(reward));
        _ground.Sprite = Surfaces.Block(isDone ? Done : track.Ready.Any() ? PrizeCell.Ready : PrizeCell.Free, 34);
        _number.Text = $"{place.Step + 1}";
        _block.ActiveSelf = !isDone;
        _cards.Node.ActiveSelf = _coins.Node.ActiveSelf = !isDone && BaseLootBoxConfig.Find(reward) is ManagerLootBoxData;
        // The pass changes with all money that comes, which mustn't close the hint.
        if (_shown != place)
            _hint.ActiveSelf = false;
        _shown = place;
    }

    /// <summary>Shows what is in the chest. For other rewards, a tap opens the pass.</summary>
    public void Tell()
    {
        if (_track.Reached == _track.Steps.Count || _track.Ready.Any() || BaseLootBoxConfig.Find(_track.GetReward(_shown!.Value)) is not ManagerLootBoxData chest)
        {
            Node.Parent!.GetInParents<Button>()?.Click();
            return;
        }
        var promise = _loot.GetPromise(LootBoxDataToOpen.Of(chest, RewardSource.None, _stats));
        _contents.Node.DestroyChildren();
        _contents.With(_kit.Text("pass_in_chest", Letters.Outlined(44)).Sized(150, 60).Node,
            _kit.Icon(Icon.Cards, 84).Node, _kit.Value($"x{promise.Loot.DuplicatesTotal}", Letters.Outlined(50)).Sized(90, 60).Node,
            _kit.Icon(RewardLooks.Of(promise.Resource.AsLoot(0)).Icon, 84).Node, _kit.Value($"x{promise.Loot.BourbonMin}", Letters.Outlined(50)).Sized(110, 60).Node);
        _hint.Transform.KillTweens();
        _hint.ActiveSelf = true;
        _hint.ScaleTo(1, .25f).From(default).Ease(Ease.OutBack).Unscaled();
        Tween.After(Stay, () => _hint.ActiveSelf = false).For(_hint.Transform).Unscaled();
    }

    protected override void OnCreate()
    {
        Clicked += Tell;
        this.ShrinkWhilePressed(this, .94f);
    }

    void Build(Kit kit)
    {
        Node.Add(new Image { Color = Color.Clear });
        _contents = kit.Row(8).Fill(new(26, 0));
        var tail = kit.Icon(Surfaces.TipTail()).Sized(55, 37).At(Corner.TopRight, Corner.Top, -104, -8);
        tail.Transform.LocalRotation = Rotations.Euler(0, 0, 180);
        _hint = kit.Surface(Surfaces.Panel(Tones.Navy, 40)).Sized(620, 112).At(Corner.BottomRight, Corner.TopRight, 0, -34).With(_contents.Node, tail.Node).Node;
        this.With(_ground = kit.Surface().Fill(),
            _cards = kit.Icon(Icon.Cards, 84).At(Corner.Top, Corner.Center, -42, -14), _coins = kit.Icon(Icon.Gem, 66).At(Corner.Top, Corner.Center, 34, -14),
            _icon = kit.Icon(Icon.Gift, 132).At(Corner.Center, 0, 16), _amount = kit.Value("", Letters.Outlined(50)).Sized(Width - 66, 60).At(Corner.BottomRight, -10, 8));
        _cards.Transform.LocalRotation = Rotations.Euler(0, 0, 16);
        _coins.Transform.LocalRotation = Rotations.Euler(0, 0, -14);
        _block = kit.Surface(Surfaces.Block(new(0xFF6A62, 0xD8343E), 18)).Sized(74, 74).At(Corner.BottomLeft, Corner.Center, 10, 26)
            .With(_number = kit.Value("", Letters.Outlined(46)).Fill(new(6))).Node;
        Node.Add(_block, _hint);
    }
}
