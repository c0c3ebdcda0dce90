namespace Features;

/// <summary>New cards are turned over, one at each tap, and hung on the wall; at last all of them are seen together, and a button ends the show.</summary>
sealed partial class VaultLootScreen : StagedShow<VaultLoot>
{
    Portraits _pictures;
    bool _seesAll;
    int _next, _turned;
    VaultStanding? _standing;

    public override string WindowType => "VaultLootScreen";

    public override Button ClickHandler => _done.Node.ActiveSelf ? _done : base.ClickHandler;

    protected override bool IsOver => _next == Model.Cards.Count && (_seesAll || Model.Cards.Count == 1);

    void Construct(Portraits pictures) => _pictures = pictures;

    protected override void OnAwakeInner()
    {
        base.OnAwakeInner();
        _done.Clicked += CloseByFade;
    }

    protected override void Begin()
    {
        (_seesAll, _next, _turned, _standing) = (false, 0, 0, Model.Before);
        Dress();
        Play(Arrive());
    }

    protected override void ShowNext()
    {
        if (_next < Model.Cards.Count)
            Play(Turn(_next++));
        else
        {
            _seesAll = true;
            Play(ShowAll());
        }
    }

    /// <summary>Only the button ends the show: one tap too many doesn't.</summary>
    protected override void Leave() { }

    internal override void GoBack() => ClickHandler.Click();
    internal override void Confirm() => ClickHandler.Click();

    /// <summary>Counts one card at a time, so that the bar can run through several evolutions.</summary>
    VaultStanding? Count(VaultLootCard loot)
    {
        _turned += loot.Count;
        for (var copy = 0; copy < loot.Count; copy++)
            _standing = _standing?.GetNext();
        return _standing;
    }
}
