namespace Features;

/// <summary>The player has played on two machines that didn't hear of each other: which game goes on?</summary>
public sealed partial class CloudSelectPopup : ModeledWindow<GameSummary>
{
    OtherMachines _machines;
    MUI _ui;

    public override string WindowType => "CloudSelectSuggestPopup";
    public override QueuedEventType Queue { get; } = new(Urgency.SaveTrouble);
    public override bool Temporary => true;

    void Construct(OtherMachines machines, MUI ui) => (_machines, _ui) = (machines, ui);

    protected override void OnAwakeInner()
    {
        _here.Chosen.Clicked += () =>
        {
            _machines.KeepThisGame();
            CloseByFade();
        };
        _there.Chosen.Clicked += () => Take().Detach();
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _popup.CloseButton.Node.ActiveSelf = _machines.CanChooseLater;
        _here.Show(_machines.ThisGame);
        _there.Show(Model);
        Refresh().Detach();
    }

    protected override void CloseClicked()
    {
        _machines.ChooseLater();
        base.CloseClicked();
    }

    /// <summary>The player may have gone on playing on the other machine while this window waited for its turn.</summary>
    async Task Refresh()
    {
        if (await _machines.FindNewestAsync() is { } newest && this.Exists())
            _there.Show(newest);
    }

    async Task Take()
    {
        _here.Chosen.Interactable = _there.Chosen.Interactable = false;
        if (!await _ui.Ask(_machines.TakeNewestAsync(), hasCome => !hasCome, OpenToken) && this.Exists())
            _here.Chosen.Interactable = _there.Chosen.Interactable = true;
    }
}
