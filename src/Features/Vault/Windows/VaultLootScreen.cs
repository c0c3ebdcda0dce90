namespace Features;

/// <summary>
/// New cards are turned over, one at each tap, and hung on the wall; at last all of them are seen together. It only shows: the cards are the
/// player's already. A tap in the middle of a motion ends that at once, and a button the whole show.
/// </summary>
sealed partial class VaultLootScreen : ModeledWindow<VaultLoot>
{
    QuestEvents _quests;
    Portraits _pictures;
    MAudio _audio;
    MVibration _vibration;
    Tween? _motion;
    bool _seesAll;
    int _next, _turned;
    VaultStanding? _standing;

    public override string WindowType => "VaultLootScreen";
    public override bool IsFullScreen => true;

    /// <summary>What leads on: the whole screen, and a button at the end.</summary>
    public Button ClickHandler => _done.Node.ActiveSelf ? _done : _tap;

    void Construct(QuestEvents quests, Portraits pictures, MAudio audio, MVibration vibration) =>
        (_quests, _pictures, _audio, _vibration) = (quests, pictures, audio, vibration);

    protected override void OnAwakeInner()
    {
        _tap.Clicked += GoOn;
        _done.Clicked += CloseByFade;
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        (_seesAll, _next, _turned, _standing) = (false, 0, 0, Model.Before);
        Dress();
        Play(Arrive());
    }

    protected override void OnClosed()
    {
        _motion?.Kill();
        Clear();
        _quests.OnCardAdding(Model.Count);
    }

    internal void GoOn()
    {
        if (_motion is { IsActive: true })
            _motion.Complete(withCallbacks: true);
        else if (_next < Model.Cards.Count)
            Play(Turn(_next++));
        else if (!_seesAll && Model.Cards.Count > 1)
        {
            _seesAll = true;
            Play(ShowAll());
        }
    }

    /// <summary>One card at a time: so the bar can run through several evolutions.</summary>
    VaultStanding? Count(VaultLootCard loot)
    {
        _turned += loot.Count;
        for (var copy = 0; copy < loot.Count; copy++)
            _standing = _standing?.Next;
        return _standing;
    }

    void Play(Sequence motion) => _motion = motion.Unscaled().Link(Node);
}
