using Engine;
using R3;

namespace Features;

/// <summary>The player has played on two machines that didn't hear of each other: which game goes on?</summary>
public sealed partial class CloudSelectPopup : ModeledWindow<GameSummary>
{
    OtherMachines _machines;
    MUI _ui;

    public override string WindowType => "CloudSelectSuggestPopup";
    public override QueuedEventType Queue => QueuedEventType.SaveTrouble;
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
        _here.Show(_machines.ThisGame);
        _there.Show(Model);
    }

    async Task Take()
    {
        _here.Chosen.Interactable = _there.Chosen.Interactable = false;
        if (!await _ui.Ask(_machines.TakeNewestAsync(), hasCome => !hasCome, OpenToken) && this.Exists())
            _here.Chosen.Interactable = _there.Chosen.Interactable = true;
    }
}

/// <summary>Asks as soon as there is something to choose: when a visit begins, or when another machine was quicker.</summary>
sealed class GameChooser(OtherMachines machines, LiveOpsService online, ClocksService clocks, MUI ui, Linker level)
{
    bool _isAsking;

    public void OnAwake() => level.Own(clocks.Seconds.Subscribe(_ => Look()));

    void Look()
    {
        if (!_isAsking && online.IsHosted && machines.MustChoose)
            Ask().Detach();
    }

    async Task Ask()
    {
        _isAsking = true;
        try
        {
            if (await machines.FindNewestAsync() is not { } newest || level.Token.IsCancellationRequested)
                return;
            await ui.ShowModeledWindowByFade<CloudSelectPopup, GameSummary>(newest).WaitClosed(level.Token);
        }
        finally
        {
            _isAsking = false;
        }
    }
}
