using R3;

namespace Game;

/// <summary>Tells the player when the game can't be saved, and when it can again. Until then, every batch tries anew.</summary>
sealed class SaveTroubleTeller(MUI ui, ClocksService clocks, Linker level)
{
    /// <summary>Failures in a row before the player is told: a single one may pass by itself.</summary>
    const int WorthTelling = 2;

    bool _isTold;

    public void OnAwake() => level.Own(clocks.Seconds.Subscribe(_ => Look()));

    void Look()
    {
        var trouble = PrefsManager.Device.Trouble;
        if (_isTold ? trouble is not null : trouble is not { Failures: >= WorthTelling })
            return;
        _isTold = !_isTold;
        if (ui.GetWindow<SaveTroublePopup>() is { IsOpened.CurrentValue: true } outdated)
            outdated.Close();
        ui.ShowModeledWindowByFade<SaveTroublePopup, SaveTrouble?>(trouble, WindowOpenSource.AutoTrigger);
    }
}
