using R3;

namespace Game;

/// <summary>The gem booster in close-up: how many there are, how long it still runs, and the button that starts one more.</summary>
public sealed partial class GemBoosterPopup : Window
{
    GemBooster _booster;
    QuestEvents _events;
    TipController _tips;
    MAudio _audio;

    public override QueuedEventType Queue { get; } = new(Urgency.Popup);

    void Construct(GemBooster booster, QuestEvents events, TipController tips, MAudio audio) =>
        (_booster, _events, _tips, _audio) = (booster, events, tips, audio);

    protected override void OnAwakeInner() => _activate.Clicked += Activate;

    protected override void SubscribeEvents() => WhileOpen(_booster.Changed.Subscribe(_ => UpdateView()));

    void Activate()
    {
        if (!_booster.TryActivate())
        {
            _tips.ShowTip("No bonuses available", _activate.Rect);
            return;
        }
        // The second tap of a double click starts no second one.
        Runtime.Current.Pointers.LetRest();
        _events.OnGemMultiplicatorUsed();
        _audio.PlaySound(AudioEvent.GetGem);
        _burst.Emit(50);
    }

    void UpdateView()
    {
        _stock.Value = $"{_booster.Amount}";
        _timer.Text = _booster.Remaining.FormatTimeEV4Max2();
        _timer.Node.ActiveSelf = _booster.Active;
        _rays.ActiveSelf = _booster.Active || _booster.Amount > 0;
        _activate.Look = _booster.Amount > 0 ? Look.Green : Look.Disabled;
        _activate.Text = _booster.Active ? "booster_extend" : "booster_activate";
    }
}
