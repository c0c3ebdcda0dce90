namespace Events;

/// <summary>The way into a live event, at the side of the main screen. The event says which face it wears, and answers its clicks.</summary>
public sealed class OpenEventButton(GameScreenScrollElementType type, Sprite icon, Tones tones) : ISideButton
{
    static readonly Color Shadow = Color.Hex(0x33406A);

    RoundButton _button;
    Image _mark;
    AnimatableLock _lock;
    bool _showsTime;

    public event Action? Clicked;

    /// <summary>The player wonders what the teaser is about.</summary>
    public event Action? HookClicked;

    public GameScreenScrollElementType Type => type;

    /// <summary>For what points at it or flies to it.</summary>
    public RoundButton Button => _button;

    public bool IsHookViewActive { get; private set; }

    public bool IsLockedForTutorial => _lock.Node.ActiveSelf;

    /// <summary>Hidden until its event shows it.</summary>
    public RoundButton Build(Kit kit)
    {
        _button = kit.RoundEventButton(icon, tones).With(
            _mark = kit.Icon(Icon.Done, 58).At(Corner.TopLeft, Corner.Center, 18, -18),
            _lock = kit.AnimatableLock(92));
        _button.Clicked += () => (IsHookViewActive ? HookClicked : Clicked)?.Invoke();
        _button.Node.ActiveSelf = _lock.Node.ActiveSelf = false;
        UpdateView(CalendarEventState.Undefined);
        return _button;
    }

    public void SetActive(bool isShown) => _button.Node.ActiveSelf = isShown;

    public void UpdateView(CalendarEventState state) => Wear(
        state switch { CalendarEventState.StartingSoon => Icon.Hourglass, CalendarEventState.Locked => Icon.Lock, _ => null },
        caption: state is CalendarEventState.StartingSoon or CalendarEventState.Active ? null : "");

    /// <summary>The player has won all there is, and the event goes on without him.</summary>
    public void SwitchToCompleted() => Wear(Icon.Done, caption: null);

    public void SetRewardView() => Wear(Icon.Gift, "claim");

    /// <summary>Only its shadow is seen, before the player may enter.</summary>
    public void SetHookView() => Wear(Icon.Question, "event_soon", isHook: true);

    public void UpdateNotification(bool hasNews) => _button.Badge.Text = hasNews ? "!" : "";

    public void UpdateTimer(double seconds)
    {
        if (_showsTime)
            _button.Text = seconds.FormatTimeEV4Max2();
    }

    public void LockForTutorial() => _lock.Show();

    public Tween AnimateUnlocking() => _lock.AnimateUnlock();

    /// <param name="caption">None: the time that is left.</param>
    void Wear(Sprite? mark, string? caption, bool isHook = false)
    {
        (IsHookViewActive, _showsTime) = (isHook, caption is null);
        (_mark.Sprite, _mark.Node.ActiveSelf) = (mark, mark is not null);
        _button.Picture.Color = isHook ? Shadow : Color.White;
        _button.Text = caption.Localized();
    }
}
