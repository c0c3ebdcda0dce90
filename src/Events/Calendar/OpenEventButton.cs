using R3;
using static Game.CalendarEventState;

namespace Events;

/// <summary>
/// The way into a live event, at the side of the main screen. It comes and goes with the event, and says how long that is; the event
/// answers its clicks. It can also stand for several that take turns: then it shows the one that is on, or else the next.
/// </summary>
public sealed class OpenEventButton(GameScreenScrollElementType type, Tones tones, params IReadOnlyList<(LiveEvent Event, Func<Sprite> Icon)> events) : ISideButton
{
    static readonly Color Shadow = Color.Hex(0x33406A);

    /// <summary>The first of them is shown.</summary>
    static readonly CalendarEventState[] Order = [Active, StartingSoon, Locked, Inactive, Undefined];

    RoundButton _button;
    Image _mark;

    /// <summary>The player wants to see the event, whatever its state.</summary>
    public event Action? Clicked;

    public GameScreenScrollElementType Type => type;

    /// <summary>Several events may open at different times: then their button is there from the first one on.</summary>
    public FeatureGate? Gate => events is [var only] ? only.Event.Gate : null;

    /// <summary>For what points at it or flies to it.</summary>
    public RoundButton Button => _button;

    /// <summary>The event owes the player something. Until he has it, the button stays, also after the end.</summary>
    public bool HasPrize { get; set => Set(ref field, value); }

    /// <summary>Where the button stands for several events: the one that owes him something, or is about to. It is seen unless another one is on.</summary>
    public LiveEvent? Debtor { get; set; }

    /// <summary>The event is over, and what it owes the player is still being worked out. The button waits with him.</summary>
    public bool IsCounting { get; set => Set(ref field, value); }

    /// <summary>Somebody answers who knows how it goes on.</summary>
    public bool IsKnown { get; set => Set(ref field, value); } = true;

    /// <summary>The player has won all there is, and the event goes on without him.</summary>
    public bool IsCompleted { get; set => Set(ref field, value); }

    /// <summary>Something can be taken now.</summary>
    public bool HasNews { get; set => Set(ref field, value); }

    public RoundButton Build(Kit kit)
    {
        _button = kit.RoundEventButton(Icon.Flag, tones).With(_mark = kit.Icon(Icon.Done, 58).At(Corner.TopLeft, Corner.Center, 18, -18));
        _button.Clicked += () => Clicked?.Invoke();
        _button.Own(Observable.Merge(events.SelectMany(shown => new[] { shown.Event.State.AsUnitObservable(), shown.Event.SecondsLeft.AsUnitObservable() }))
            .Prepend(Unit.Default).Subscribe(_ => Refresh()));
        return _button;
    }

    void Set(ref bool field, bool value)
    {
        field = value;
        if (_button is not null)
            Refresh();
    }

    void Refresh()
    {
        var (live, icon) = events.Where(shown => shown.Event.Gate.State.CurrentValue != GateState.Hidden)
            .OrderBy(shown => Array.IndexOf(Order, shown.Event.State.CurrentValue)).ThenBy(shown => shown.Event.SecondsLeft.CurrentValue).FirstOrDefault();
        var (state, left) = live is null ? (Inactive, 0) : (live.State.CurrentValue, live.SecondsLeft.CurrentValue);
        _button.Node.ActiveSelf = HasPrize || IsCounting || state is StartingSoon or Active or Locked;
        var mark = HasPrize ? Icon.Gift : IsCounting ? Icon.Hourglass : IsCompleted ? Icon.Done : state switch { StartingSoon => Icon.Hourglass, Locked => Icon.Question, _ => null };
        (_mark.Sprite, _mark.Node.ActiveSelf) = (mark, mark is not null);
        if (state != Active && Debtor is not null)
            icon = events.First(shown => shown.Event == Debtor).Icon;
        // Only of the one that is shown, which comes the sooner for it.
        if (_button.Node.ActiveSelf && icon is not null)
            _button.Icon = icon();
        _button.Picture.Color = state == Locked && !HasPrize && !IsCounting ? Shadow : Color.White;
        // Whoever may not come in yet learns when it begins. Of one that is on, he can't know.
        var isLate = state == Locked && live?.Run is not { IsActive: false };
        _button.Text = HasPrize ? "claim".Localized() : IsCounting || isLate ? (IsKnown ? "event_soon" : "event_offline").Localized() : TimeSpan.FromSeconds(left).FormatTimeShort();
        _button.Badge.Text = HasPrize || HasNews && !IsCounting ? "!" : "";
    }
}
