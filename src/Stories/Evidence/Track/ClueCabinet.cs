using R3;

namespace Stories;

/// <summary>A cabinet with gems for clues: a free drawer for each, and a top secret one that is bought.</summary>
public sealed partial class ClueCabinet : Window
{
    Evidence _evidence;
    EvidencePass _pass;
    NextClue _next;
    GemBooster _booster;
    TipController _tips;
    MAudio _audio;

    public override string WindowType => "EvidenceRewardTrack";
    public override bool IsFullScreen => true;

    public PurchaseButton Price => _price;

    /// <summary>The button of the first drawer that can be emptied.</summary>
    public Node? FirstClaim => _evidence.Ready.Select(drawer => Find(drawer).Claim.Node).FirstOrDefault();

    void Construct(Evidence evidence, EvidencePass pass, NextClue next, GemBooster booster, TipController tips, MAudio audio) =>
        (_evidence, _pass, _next, _booster, _tips, _audio) = (evidence, pass, next, booster, tips, audio);

    protected override void OnAwakeInner()
    {
        foreach (var drawer in _drawers)
        {
            drawer.Claim.Clicked += () => Claim([drawer.Drawer]);
            drawer.Front.Clicked += () =>
            {
                if (_evidence[drawer.Drawer] == DrawerState.Ready)
                    Claim([drawer.Drawer]);
                else
                    _tips.ShowTip(WhyNot(drawer.Drawer), drawer.Rect);
            };
        }
        _claimAll.Refusing(() => WhyNot(_evidence.Drawers.FirstOrDefault(drawer => _evidence[drawer] == DrawerState.Closed))).Clicked += () => Claim(_evidence.Ready);
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        ScrollToFirst();
    }

    protected override void SubscribeEvents() => WhileOpen(_evidence.Changed.Merge(_booster.Turned).Subscribe(_ => Refresh()));

    void Claim(IEnumerable<Drawer> drawers)
    {
        _audio.Play(Effects.Door);
        _evidence.Claim(drawers, drawer => Find(drawer).Node).Detach();
    }

    /// <summary>Why there is nothing to take from a drawer.</summary>
    string WhyNot(Drawer drawer) => _evidence[drawer] switch
    {
        DrawerState.Locked or DrawerState.Closed when drawer.IsSecret && !_evidence.HasPass => "TipElite",
        DrawerState.Closed => "TipFree level {0}".Localized(_next.LevelOf(drawer.Step)),
        _ => "evidence_drawer_empty",
    };

    DrawerView Find(Drawer drawer) => _drawers.First(view => view.Drawer == drawer);

    void Refresh()
    {
        foreach (var view in _drawers)
            view.Show(_evidence[view.Drawer], view.Drawer.Step == 0 ? DrawerState.Closed : _evidence[view.Drawer with { Step = view.Drawer.Step - 1 }],
                _evidence.GetReward(view.Drawer).GetIntAmount(), view.Drawer.IsSecret && !_evidence.HasPass);
        foreach (var (i, pin) in _pins.Index())
            pin.Found(i < _evidence.Found);
        foreach (var (i, photo) in _photos.Index())
            (photo.Found.ActiveSelf, photo.Missing.ActiveSelf) = (i < _evidence.Found, i >= _evidence.Found);
        _rope.Fill = Math.Max(0, _evidence.Found - 1) / (float)Math.Max(1, _evidence.Case.Clues.Count - 1);
        (_offer.ActiveSelf, _claimAll.Node.ActiveSelf) = (!_evidence.HasPass, _evidence.HasPass);
        _claimAll.Interactable = _evidence.Ready.Any();
        if (_evidence.HasPass)
            return;
        _price.Offer(_pass.Deal, _drawers.First(view => view.Drawer == new Drawer(0, IsSecret: true)).Node);
        var now = _evidence.GetGems(_pass.Now);
        _worth.SetText("evidence_secret_worth", $"{now:N0}", $"{now + _evidence.GetPlainGems(_evidence.Drawers.Where(drawer => drawer.IsSecret).Except(_pass.Now)):N0}");
    }
}
