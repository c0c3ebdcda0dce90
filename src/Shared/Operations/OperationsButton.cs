using R3;

namespace Shared;

/// <summary>The way to the rest stop. It shows which operation runs and for how long, that one could be started, or that all could be woken.</summary>
public sealed class OperationsButton(Lazy<IEnumerable<TimedOperation>> operations, MUI ui, ClocksService clocks) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.Operations;

    /// <summary>For tips that point at this button.</summary>
    public RoundButton Button { get; private set; }

    public RoundButton Build(Kit kit)
    {
        var all = operations.Value.ToArray();
        Button = kit.RoundEventButton(Icon.Video, new(0xFFB0E0, 0x7A5CE8));
        // Whoever has looked in since all went to rest isn't called again.
        var (canWake, hasLooked) = (kit.Badge("!", 48, Tones.Navy).At(Corner.TopRight, Corner.Center, -18, -18), false);
        Button.With(canWake).Clicked += () =>
        {
            canWake.IsHushed = hasLooked = true;
            ui.ShowWindowByFade<RestStop>(WindowOpenSource.Manual);
        };
        Button.Own(Observable.Merge(all.Select(operation => operation.State.AsUnitObservable())).Merge(clocks.Seconds.AsUnitObservable()).Prepend(Unit.Default).Subscribe(_ =>
        {
            var there = all.Where(operation => operation.IsThere).ToArray();
            Button.Node.ActiveSelf = there.Length > 0;
            if (there.Length == 0)
                return;
            // An operation that runs comes first, then one that could start, and then the next to wake up.
            var shown = there.MinBy(operation => (operation.State.CurrentValue switch { OperationState.Running => 0, OperationState.Ready => 1, _ => 2 }, operation.Left))!;
            var isReady = shown.State.CurrentValue == OperationState.Ready;
            Button.Icon = shown.Card!.Picture;
            Button.Badge.Text = isReady ? "!" : "";
            var allRest = shown.State.CurrentValue == OperationState.Resting;
            hasLooked &= allRest;
            canWake.IsHushed = !allRest || hasLooked;
            Button.TimeLeft = isReady ? null : shown.Left;
        }));
        return Button;
    }
}
