namespace Features;

/// <summary>New cards are turned over, one at each tap, and hung on the wall; at last all of them are seen together.</summary>
sealed partial class VaultLootScreen : StagedShow<VaultLoot>
{
    QuestEvents _quests;
    Portraits _pictures;
    bool _isLaidOut;
    int _next, _turned;
    VaultStanding? _standing;

    public override string WindowType => "VaultLootScreen";

    protected override bool IsOver => _next == Model.Cards.Count && (_isLaidOut || Model.Cards.Count == 1);

    void Construct(QuestEvents quests, Portraits pictures) => (_quests, _pictures) = (quests, pictures);

    protected override void Begin()
    {
        (_isLaidOut, _next, _turned, _standing) = (false, 0, 0, Model.Before);
        Dress();
        Play(Arrive());
    }

    protected override void ShowNext()
    {
        if (_next < Model.Cards.Count)
            Play(Turn(_next++));
        else
        {
            _isLaidOut = true;
            Play(ShowAll());
        }
    }

    protected override void OnClosed()
    {
        base.OnClosed();
        _quests.OnCardAdding(Model.Count);
    }

    /// <summary>One card at a time: so the bar can run through several evolutions.</summary>
    VaultStanding? Count(VaultLootCard loot)
    {
        _turned += loot.Count;
        for (var copy = 0; copy < loot.Count; copy++)
            _standing = _standing?.Next;
        return _standing;
    }
}
