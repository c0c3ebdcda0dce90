using R3;

namespace Features;

/// <summary>
/// Asks as soon as there is something to choose: when a visit begins, or when another machine was quicker. A game that was only left open
/// waits for its player, and then gives way unasked.
/// </summary>
sealed class GameChooser(OtherMachines machines, LiveOpsService online, ClocksService clocks, MUI ui, Linker level)
{
    bool _isBusy, _hasRested, _isPutOff;

    public void OnAwake() => level.Own(clocks.Seconds.Subscribe(_ => Look()));

    void Look()
    {
        if (_isBusy || _isPutOff || !online.IsHosted || !machines.MustChoose)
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
            // Without a choice, he is asked again on the next level, or at the next start.
            _isPutOff = machines.MustChoose;
        }
        finally
        {
            _isBusy = false;
        }
    }
}
