using R3;

namespace Shared;

/// <summary>The way to the rest stop. It shows which operation runs and for how long, or that one could be started.</summary>
public sealed class OperationsButton(Lazy<IEnumerable<TimedOperation>> operations, MUI ui, ClocksService clocks) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.Operations;

    /// <summary>For tips that point at this button.</summary>
    public RoundButton Button { get; private set; }

    public RoundButton Build(Kit kit)
    {
        var all = operations.Value.ToArray();
        Button = kit.RoundEventButton(Icon.Video, new(0xFFB0E0, 0x7A5CE8));
        Button.Clicked += () => ui.ShowWindowByFade<RestStop>(WindowOpenSource.Manual);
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
            Button.TimeLeft = isReady ? null : shown.Left;
        }));
        return Button;
    }
}
