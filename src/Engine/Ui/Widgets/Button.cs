using R3;

namespace Engine;

/// <summary>Does something when it is clicked. Kept pressed, it can do so again and again. Its look is the business of others.</summary>
public class Button : Component, IPressable, IClickable
{
    static readonly Logger Log = Logger.For<Button>();

    Pointer? _finger;
    double _nextRepeat;
    int _repeats;

    /// <summary>False: it shows itself and feels fingers, but can't be clicked.</summary>
    public bool Interactable
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            InteractableChanged?.Invoke(value);
        }
    } = true;

    /// <summary>Counts the groups too in which the button stands.</summary>
    public bool CanClick => Interactable && IsRunning && Group.IsInteractable(Node) && Runtime.Current.Ui.Admits?.Invoke(Node) != false;

    /// <summary>It lies behind everything, and the pointer doesn't call for a click there.</summary>
    public bool IsBackdrop { get; set; }

    /// <summary>With this, a press clicks at once and goes on clicking until the finger leaves.</summary>
    public HoldRepeat? Repeat { get; set; }

    public event Action? Clicked;

    /// <summary>A finger came down, also while the button can't be clicked.</summary>
    public event Action? Pressed;
    public event Action? Released;
    public event Action<bool>? InteractableChanged;

    public Observable<Unit> Clicks => Observable.FromEvent(on => Clicked += on, off => Clicked -= off);

    /// <summary>Clicks as if the player had done it, if the player could.</summary>
    public void Click()
    {
        if (!CanClick || Clicked is null || Runtime.Current.Pointers.Clicking is { } finger && !Takes(finger))
            return;
        Runtime.Current.Ui.TellClicked(this);
        foreach (var listener in Clicked.GetInvocationList())
            try
            {
                ((Action)listener)();
            }
            catch (Exception exception)
            {
                Log.Error(exception, ToString());
            }
    }

    /// <summary>The next click, for flows that wait for the player.</summary>
    public Task NextClick(CancellationToken token = default) => Clicks.FirstAsync(token);

    public void RemoveListeners() => Clicked = null;

    /// <summary>All who listen to clicks.</summary>
    internal Action? Listeners { get => Clicked; set => Clicked = value; }

    /// <summary>Ends a hold without lifting the finger.</summary>
    public void StopRepeating() => _nextRepeat = double.PositiveInfinity;

    void IPressable.OnPress(Pointer pointer)
    {
        if (_finger is not null)
            return;
        _finger = pointer;
        Pressed?.Invoke();
        if (Repeat is null)
            return;
        (_repeats, _nextRepeat) = (0, Clock.Time + Repeat.Wait(0));
        Click(pointer);
    }

    void IPressable.OnRelease(Pointer pointer)
    {
        if (pointer == _finger)
            LetGo();
    }

    void IClickable.OnClick(Pointer pointer)
    {
        if (Repeat is null)
            Click(pointer);
    }

    protected internal override void OnUpdate()
    {
        while (_finger is not null && Repeat is not null && Clock.Time >= _nextRepeat)
        {
            _nextRepeat += Repeat.Wait(++_repeats);
            Click(_finger);
        }
    }

    /// <summary>Whether a finger means this button, when it clicks it or something that passes its clicks on.</summary>
    protected virtual bool Takes(Pointer finger) => true;

    void Click(Pointer finger)
    {
        var pointers = Runtime.Current.Pointers;
        pointers.Clicking = finger;
        try
        {
            Click();
        }
        finally
        {
            pointers.Clicking = null;
        }
    }

    internal override void OnSwitched(bool on)
    {
        if (!on)
            LetGo();
    }

    void LetGo()
    {
        if (_finger is null)
            return;
        _finger = null;
        Released?.Invoke();
    }
}
