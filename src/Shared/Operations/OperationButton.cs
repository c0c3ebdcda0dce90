using R3;

namespace Shared;

/// <summary>Lets an operation begin, and counts down while it runs or rests.</summary>
/// <param name="picture">None: that of its card.</param>
public abstract class OperationButton<TPopup>(TimedOperation operation, GameScreenScrollElementType type, Tones tones, MUI ui, ClocksService clocks, Sprite? picture = null)
    : ISideButton where TPopup : OperationPopup
{
    public GameScreenScrollElementType Type => type;

    public RoundButton Build(Kit kit)
    {
        var button = kit.RoundEventButton(picture ?? Icon.Video, tones);
        button.Clicked += () => ui.ShowWindowByFade<TPopup>(WindowOpenSource.Manual);
        button.Own(clocks.Seconds.AsUnitObservable().Merge(operation.State.AsUnitObservable()).Prepend(Unit.Default).Subscribe(_ =>
        {
            var isReady = operation.State.CurrentValue == OperationState.Ready;
            button.Node.ActiveSelf = operation.IsThere;
            button.Icon = picture ?? operation.Card?.Picture ?? button.Icon;
            button.Badge.Text = isReady ? "!" : "";
            button.TimeLeft = isReady ? null : operation.Left;
        }));
        return button;
    }
}
