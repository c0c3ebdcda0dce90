using R3;

namespace Shared;

/// <summary>The way to all who do something by the road. It shows who works there, and for how long, or that somebody could.</summary>
public sealed class OperationsButton(Lazy<IEnumerable<TimedOperation>> operations, MUI ui, ClocksService clocks) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.Operations;

    /// <summary>For what points at it.</summary>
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
            // Who works comes first, then who could, and then who is up next.
            var shown = there.MinBy(operation => (operation.State.CurrentValue switch { OperationState.Running => 0, OperationState.Ready => 1, _ => 2 }, operation.Left))!;
            var isReady = shown.State.CurrentValue == OperationState.Ready;
            Button.Icon = shown.Card!.Picture;
            Button.Badge.Text = isReady ? "!" : "";
            Button.TimeLeft = isReady ? null : shown.Left;
        }));
        return Button;
    }
}
