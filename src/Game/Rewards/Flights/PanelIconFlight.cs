using System.Numerics;

namespace Game;

/// <summary>A button that is to fly from the middle of the screen to its place.</summary>
public sealed class PanelIconFlight : IDisposable
{
    const float AppearDuration = .4f, HoldDuration = .25f, FlightDuration = .5f, StartScale = 2.2f;

    readonly Node _button, _overlay, _slot;
    readonly MAudio _audio;
    readonly Func<CancellationToken, Task> _begin;
    readonly Group _group;
    readonly bool _isNew;
    readonly Vector3 _place;

    /// <param name="begin">Notes that it has flown, and brings its place into view.</param>
    internal PanelIconFlight(Node button, Node overlay, MAudio audio, bool isNew, Func<CancellationToken, Task> begin)
    {
        (_button, _overlay, _audio, _isNew, _begin, _slot) = (button, overlay, audio, isNew, begin, button.Parent!);
        _place = button.Transform.LocalPosition;
        _group = button.GetOrAdd<Group>();
        if (isNew)
            Show(false);
    }

    /// <summary>Ends at once when the button has flown before, or when its feature has hidden it by now.</summary>
    public async Task Play(CancellationToken token)
    {
        if (!_isNew || !_button.Exists() || !_button.ActiveSelf)
            return;
        await _begin(token);
        if (!_button.Exists())
            return;
        // The button itself flies, above all that would hide it.
        var blocker = Node.Ui("blocker").Fill();
        blocker.Add(new Image { Color = Color.Clear });
        _overlay.Add(blocker);
        _button.SetParent(_overlay, Keep.World);
        try
        {
            var transform = _button.Transform;
            transform.Position = _overlay.Transform.Position;
            _group.Alpha = 1;
            await _button.ScaleTo(StartScale, AppearDuration).From(default).Ease(Ease.OutBack).Unscaled().Wait(token);
            var start = transform.Position;
            await new Sequence(transform).Unscaled().Delay(HoldDuration)
                .Join(Tween.Between(0, 1, FlightDuration, way => transform.Position = Vector3.Lerp(start, _slot.Transform.ToWorld(_place), way))
                    .Ease(Ease.InOutSine))
                .Join(_button.ScaleTo(1, FlightDuration).Ease(Ease.InOutSine))
                .Wait(token);
            _audio.Play(Effects.Unlock);
        }
        finally
        {
            blocker.Destroy();
            Land();
        }
        await _button.PunchScale(.25f, .3f, 4).Unscaled().Wait(token);
    }

    public void Dispose() => Show(true);

    /// <summary>Back into its slot, which may be gone by now.</summary>
    void Land()
    {
        if (!_slot.Exists())
        {
            _button.Destroy();
            return;
        }
        _button.SetParent(_slot, Keep.Local);
        (_button.Transform.LocalPosition, _button.Transform.LocalScale) = (_place, Vector3.One);
        Show(true);
    }

    void Show(bool isShown) => (_group.Alpha, _group.Interactable) = (isShown ? 1 : 0, isShown);
}
