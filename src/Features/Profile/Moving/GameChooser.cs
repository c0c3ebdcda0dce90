using R3;

namespace Features;

/// <summary>
/// Asks as soon as there is something to choose: when a visit begins, or when another machine was quicker. A game that was only left open
/// waits for its player, and then gives way unasked.
/// </summary>
sealed class GameChooser(OtherMachines machines, LiveOpsService online, ClocksService clocks, MUI ui, Linker level)
{
    bool _isBusy, _hasRested;

    public void OnAwake() => level.Own(clocks.Seconds.Subscribe(_ => Look()));

    void Look()
    {
        if (_isBusy || !online.IsHosted || !machines.MustChoose)
            return;
        if (machines.IsResting)
            _hasRested = true;
        else
            Choose().Detach();
    }

    async Task Choose()
    {
        _isBusy = true;
        try
        {
            if (_hasRested && await machines.TakeNewestAsync())
                return;
            _hasRested = false;
            if (await machines.FindNewestAsync() is not { } newest || level.Token.IsCancellationRequested)
                return;
            await ui.ShowModeledWindowByFade<CloudSelectPopup, GameSummary>(newest).WaitClosed(level.Token);
        }
        finally
        {
            _isBusy = false;
        }
    }
}
