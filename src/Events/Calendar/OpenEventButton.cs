using R3;
using static Game.CalendarEventState;

namespace Events;

/// <summary>
/// The button of a live event, at the side of the main screen. It comes and goes with the event, and shows the time left; the event answers its
/// clicks. It can also stand for several events that take turns: then it shows the one that is on, or else the next.
/// </summary>
public sealed class OpenEventButton(GameScreenScrollElementType type, Tones tones, params IReadOnlyList<(LiveEvent Event, Func<Sprite> Icon)> events) : ISideButton
{
    static readonly Color Shadow = Color.Hex(0x33406A);

    /// <summary>Where the button stands for several events, it shows the one whose state comes first here.</summary>
    static readonly CalendarEventState[] Order = [Active, StartingSoon, Locked, Inactive, Undefined];

    RoundButton _button;
    Image _mark;
    AnimatableLock _padlock;

    /// <summary>The player wants to see the event, whatever its state is.</summary>
    public event Action? Clicked;

    public GameScreenScrollElementType Type => type;

    /// <summary>Null where the button stands for several events: they may open at different times, and the button is there from the first one on.</summary>
    public FeatureGate? Gate => events is [var only] ? only.Event.Gate : null;

    /// <summary>For lessons that point at the button, and for coins that fly to it.</summary>
    public RoundButton Button => _button;

    /// <summary>The event owes the player a prize. The button stays until he has it, even after the event's end.</summary>
    public bool HasPrize { get; set => Set(ref field, value); }

    /// <summary>
    /// Where the button stands for several events: the one that owes the player a prize, or soon will. Its icon is shown unless another event is on.
    /// </summary>
    public LiveEvent? Debtor { get; set; }

    /// <summary>The event is over, and the player's prize is still being worked out. The button stays meanwhile.</summary>
    public bool IsCounting { get; set => Set(ref field, value); }

    /// <summary>The backend answers. Otherwise, the button says that the player is offline.</summary>
    public bool IsKnown { get; set => Set(ref field, value); } = true;

    /// <summary>The player has won all there is in this run.</summary>
    public bool IsCompleted { get; set => Set(ref field, value); }

    /// <summary>The player can take something now.</summary>
    public bool HasNews { get; set => Set(ref field, value); }

    /// <summary>The event is on, and the player has to earn his way in.</summary>
    public bool IsBarred
    {
        get;
        set
        {
            if (field == value)
                return;
            if (value)
                _padlock.Show();
            else
                _padlock.AnimateUnlock();
            Set(ref field, value);
        }
    }

    public RoundButton Build(Kit kit)
    {
        _button = kit.RoundEventButton(Icon.Flag, tones).With(_mark = kit.Icon(Icon.Done, 58).At(Corner.TopLeft, Corner.Center, 18, -18), _padlock = kit.AnimatableLock(80));
        _padlock.Node.ActiveSelf = false;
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
        // Only the icon that is shown is made, so that it is there sooner.
        if (_button.Node.ActiveSelf && icon is not null)
            _button.Icon = icon();
        _button.Picture.Color = (state == Locked && !HasPrize && !IsCounting ? Shadow : Color.White) with { A = IsBarred ? .45f : 1 };
        // If the player can't take part yet, the button says when the event begins. If it is on without him, no time is known.
        var isLate = state == Locked && live?.Run is not { IsActive: false };
        _button.Text = HasPrize ? "claim".Localized() : IsCounting || isLate ? (IsKnown ? "event_soon" : "event_offline").Localized() : left.FormatTimeEV4Max2();
        _button.Badge.Text = HasPrize || HasNews && !IsCounting && !IsBarred ? "!" : "";
    }
}
