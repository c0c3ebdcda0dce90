using R3;

namespace Features;

/// <summary>Sets up the speed camera, and counts down while it runs or rests.</summary>
sealed class FlashTrapButton(FlashTrapRun trap, VaultBuffsService vault, ClocksService clocks, Portraits pictures, MUI ui, Linker level) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.TimedOperation;

    public RoundButton Build(Kit kit)
    {
        var button = kit.RoundEventButton(pictures.Of(vault[PrefKeys.FlashTrapVaultCard]), new(0xFFB0E0, 0x7A5CE8));
        button.Clicked += () => ui.ShowWindowByFade<FlashTrapPopup>(WindowOpenSource.Manual);
        level.Own(Observable.Merge(clocks.Seconds.AsUnitObservable(), vault.Changed, trap.State.AsUnitObservable()).Subscribe(_ =>
        {
            button.Node.ActiveSelf = trap.IsThere;
            button.Badge.Text = trap.State.CurrentValue == FlashTrapState.Ready ? "!" : "";
            button.TimeLeft = trap.State.CurrentValue == FlashTrapState.Ready ? null : trap.Left;
        }));
        return button;
    }
}
