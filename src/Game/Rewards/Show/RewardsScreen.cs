namespace Game;

/// <summary>Everything that the player gets at once. Use <see cref="RewardPresenter"/>, which gives it to him too.</summary>
public sealed partial class RewardsScreen : ModeledWindow<RewardsScreenModel>
{
    const float CardDelay = .12f, CardFlight = .55f;

    readonly List<RewardPreview> _previews = [];
    Group _whole;
    Label _title, _hint;
    GridLayout _cards;
    TreasureChest _chest;
    RowLayout _panels;
    Button _tap;
    MAudio _audio;

    public override bool IsFullScreen => true;
    public override float CoverDelay => .18f;

    void Construct(MAudio audio) => _audio = audio;

    private protected override Button Anywhere => _tap;

    /// <summary>The player has seen enough.</summary>
    public Task WaitTap(CancellationToken token) => _tap.NextClick(token);

    /// <summary>Where the icons of a reward fly from, if it has a card.</summary>
    public Node? GetStartPoint(Reward reward) =>
        _previews.Find(preview => ReferenceEquals(preview.Reward, reward) || preview.Reward.SharesCardWith(reward))?.Node;

    /// <summary>The purse comes in, and the cards are ticked off.</summary>
    public void Collect()
    {
        _panels.SlideYTo(-29, .3f).From(200).Ease(Ease.OutBack).Unscaled();
        _panels.Node.ActiveSelf = true;
        _title.FadeTo(0, .2f).Unscaled();
        _hint.Node.ActiveSelf = false;
        foreach (var preview in _previews)
            preview.SetTaken();
    }

    /// <summary>Leaves the empty stage to what comes next.</summary>
    public void Clear()
    {
        const float clearing = .26f;
        _panels.SlideYTo(200, clearing).Ease(Ease.InBack).Unscaled();
        _cards.ScaleTo(0, clearing).Ease(Ease.InBack).Unscaled();
        _chest.ScaleTo(0, clearing).Ease(Ease.InBack).Unscaled();
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _title.SetText(Model.Title);
        _title.Alpha = 1;
        _panels.Node.ActiveSelf = false;
        _hint.Node.ActiveSelf = true;
        var shown = Model.Rewards.AsCards();
        var size = shown.Count switch { 1 => 560, 2 => 450, 3 => 375, _ => 310 };
        _cards.Cell = new(size);
        foreach (var reward in shown)
            _previews.Add(new Kit().RewardPreview(reward, size));
        _cards.With([.. _previews.Select(preview => preview.Node)]);
        OnRectSizeChanged();
        _panels.With(new Kit().Purse(Model.Rewards));
        // The fanfare of the next level is still heard.
        if (!Model.EndsLevel)
            _audio.Play(Effects.Reward);
        Runtime.Current.Ui.LayOut(Rect);
        _chest.Open();
        for (var i = 0; i < _previews.Count; i++)
            Deal(_previews[i], i);
    }

    /// <summary>In a window that lies there is room beside the cards, but little above the chest.</summary>
    protected override void OnRectSizeChanged() =>
        _cards?.Columns = Lying.IsNow ? Math.Max(5, (_previews.Count + 1) / 2) : _previews.Count == 4 ? 2 : 3;

    protected override void OnClosed()
    {
        base.OnClosed();
        _cards.Node.DestroyChildren();
        _panels.Node.DestroyChildren();
        _previews.Clear();
        Runtime.Current.Tweens.KillIn(Node);
    }

    protected override Tween FadeIn() => _whole.FadeTo(1, CoverDelay).From(0).Unscaled();

    /// <summary>A chest among the rewards comes next, on a stage of its own. This one stays until that covers it.</summary>
    protected override Tween FadeOut() =>
        _whole.FadeTo(0, .22f).Delay(Model.Rewards.All(static reward => reward.CanBeAppliedSimultaneously) ? 0 : .3f).Unscaled();

    void Deal(RewardPreview card, int index) => card.FlyIn(_chest.Transform.Position, CardFlight)
        .Delay(TreasureChest.OpeningTime + index * CardDelay)
        .OnStart(() => _audio.Play(Effects.Coin, index));
}

/// <param name="Title">A key, or the text itself.</param>
/// <param name="EndsLevel">The player moves on afterwards.</param>
public sealed record RewardsScreenModel(string Title, IReadOnlyList<Reward> Rewards, bool EndsLevel = false);
