using System.Numerics;

namespace Engine;

/// <summary>Tells components of presses, clicks and drags on their nodes, in a fixed order.</summary>
public sealed class Pointers
{
    /// <summary>How far a finger moves before it drags, in canvas units.</summary>
    public const float DragThreshold = 12;

    /// <summary>How far a finger moves on a sign in the world before it moves the world instead.</summary>
    const float SignThreshold = 50;

    /// <summary>Pixels for a notch of the wheel.</summary>
    const float WheelStep = 70;

    /// <summary>Seconds without a finger that count as a break.</summary>
    const double Break = 2.5;

    const int Mouse = 0;

    static readonly Logger Log = Logger.For<Pointers>();

    readonly List<Pointer> _down = [];
    readonly List<Touch> _present = [];
    readonly Input _input;
    readonly Ui _ui;
    readonly Rhythm _rhythm;
    readonly Clock _clock;
    double _touchedAt = double.NegativeInfinity, _beganAt;

    internal Pointers(GameLoop loop, Input input, Ui ui, Clock clock)
    {
        (_input, _ui, _rhythm, _clock) = (input, ui, new(clock), clock);
        loop.On(Phase.Input, Update, nameof(Pointers));
    }

    /// <summary>All that are pressed now.</summary>
    public IReadOnlyList<Pointer> Down => _down;

    /// <summary>Seconds since the last finger was lifted, unscaled; 0 while one is down.</summary>
    public double Rest => _clock.UnscaledTime - _touchedAt;

    /// <summary>Seconds since the player's last break, unscaled.</summary>
    public double Busy => _clock.UnscaledTime - _beganAt;

    /// <summary>The finger whose click is being reported. Null when code has clicked.</summary>
    public Pointer? Clicking { get; internal set; }

    /// <summary>Whether a click would reach something here, in the interface or in the world behind it.</summary>
    public bool IsOverTarget => !_ui.IsHidden && _ui.TopmostAt(_input.Position)?.Node is { } hit && Find<IClickable>(hit) switch
    {
        Button button => button.CanClick && !button.IsBackdrop,
        null => hit.Get<TouchZone>()?.FindsTarget?.Invoke(_input.Position) == true,
        _ => true,
    };

    /// <summary>Scrolls what lies under a point of the screen, in pixels. Answers whether there was something to scroll.</summary>
    public bool Scroll(Vector2 at, Vector2 way)
    {
        var target = Find<IScrollable>(_ui.TopmostAt(at)?.Node);
        if (target is null)
            return false;
        while (target is not null && !target.OnScroll(way))
            target = Find<IScrollable>(((Component)target).Node.Parent);
        return true;
    }

    /// <summary>
    /// Ends all presses without clicks, as when something else covers the game. Fingers that are still down mean nothing
    /// until they are lifted.
    /// </summary>
    public void Cancel()
    {
        foreach (var pointer in _down.ToArray())
        {
            (pointer.HasDragged, pointer.Zone) = (true, null);
            EndDrag(pointer);
            CancelPress(pointer);
        }
    }

    /// <summary>
    /// To be called when the screen changes. Quick taps in the same place were meant for what was there before, and reach nothing until the
    /// player pauses, or has gone on for so long that the taps must be meant for the new.
    /// </summary>
    /// <param name="atMost">Seconds after which taps count again, even without a pause.</param>
    public void LetRest(double atMost = Rhythm.LongestPause) => _rhythm.LetRest(atMost);

    /// <summary>
    /// To be called when something comes that the player hasn't asked for. In its first moment he can't mean it, whatever he taps or presses.
    /// </summary>
    public void LetLook() => _rhythm.LetLook();

    /// <summary>Whether something that came by itself is still so new that nothing is meant for it.</summary>
    public bool IsLooking => _rhythm.IsLooking;

    void Update()
    {
        if (!_ui.IsHidden)
            _rhythm.Show();
        FindPresent();
        if (_down.Count + _present.Count > 0)
        {
            if (Rest >= Break)
                _beganAt = _clock.UnscaledTime;
            _touchedAt = _clock.UnscaledTime;
        }
        for (var i = _down.Count - 1; i >= 0; i--)
            if (!IsPresent(_down[i].Id))
                Release(_down[i]);
        foreach (var touch in _present)
            if (_down.Find(pointer => pointer.Id == touch.Id) is { } pointer)
                Move(pointer, touch.Position);
            else
                Press(touch);
        if (_input.State.Wheel != Vector2.Zero)
            Scroll(_input.Position, _input.State.Wheel * WheelStep);
    }

    void FindPresent()
    {
        _present.Clear();
        if (_input.State.Touches.Count > 0)
            _present.AddRange(_input.State.Touches);
        else if (_input.IsHeld(MouseButton.Left))
            _present.Add(new(Mouse, _input.Position));
    }

    bool IsPresent(int id)
    {
        foreach (var touch in _present)
            if (touch.Id == id)
                return true;
        return false;
    }

    void Press(Touch touch)
    {
        var hit = _ui.TopmostAt(touch.Position);
        var click = Find<IClickable>(hit?.Node);
        var beat = _rhythm.Add(touch.Position, place => Find<IClickable>(_ui.TopmostAt(place)?.Node));
        if (beat.IsOneTooMany || _ui.IsHidden)
        {
            _down.Add(new() { Id = touch.Id, Position = touch.Position, PressPosition = touch.Position });
            return;
        }
        var pointer = new Pointer { Id = touch.Id, Position = touch.Position, PressPosition = touch.Position, Pressed = hit, Beat = beat };
        pointer.Zone = _ui.ZoneAt(touch.Position);
        var target = Find<IPressable>(hit?.Node);
        if (!IsOtherHeld(target))
            (pointer.PressTarget, pointer.ClickTarget) = (target, click);
        _down.Add(pointer);
        Tell(pointer.PressTarget, pointer, static (target, pointer) => target.OnPress(pointer));
        Tell(Find<IDraggable>(hit?.Node), pointer, static (target, pointer) => target.OnDragPossible(pointer));
    }

    /// <summary>One control acts at a time: what is touched while a finger holds another one doesn't feel it.</summary>
    bool IsOtherHeld(IPressable? target)
    {
        foreach (var pointer in _down)
            if ((pointer.PressTarget ?? pointer.DragTarget as object) is Component { IsRunning: true } held && held != target)
                return true;
        return false;
    }

    void Move(Pointer pointer, Vector2 position)
    {
        pointer.Delta = position - pointer.Position;
        pointer.Position = position;
        if (pointer.Zone is { } zone && Vector2.Distance(position, pointer.PressPosition) > SignThreshold * CanvasScale.For(Runtime.Current.Screen.Size))
            HandOver(zone);
        Tell(pointer.PressTarget, pointer, static (target, pointer) => target.OnMove(pointer));
        if (!pointer.HasDragged)
            TryBeginDrag(pointer);
        else if (pointer.Delta != Vector2.Zero)
            Tell(pointer.DragTarget, pointer, static (target, pointer) => target.OnDrag(pointer));
    }

    /// <summary>Signs stand everywhere in the world, and must not keep fingers from dragging and pinching it.</summary>
    void HandOver(TouchZone zone)
    {
        foreach (var pointer in _down)
            if (pointer.Zone == zone && pointer.PressTarget != zone)
            {
                CancelPress(pointer);
                pointer.PressTarget = zone;
                zone.Adopt(pointer);
            }
    }

    void TryBeginDrag(Pointer pointer)
    {
        var way = pointer.Position - pointer.PressPosition;
        if (pointer.Pressed?.Node.GetInParents<Canvas>() is not { } canvas || way.Length() < DragThreshold * canvas.PixelsPerUnit)
            return;
        pointer.HasDragged = true;
        _rhythm.End();
        var target = Find<IDraggable>(pointer.Pressed.Node);
        while (target is not null && !target.Accepts(way))
            target = Find<IDraggable>(((Component)target).Node.Parent);
        if (target is null)
            return;
        if (target.TakesPress)
            CancelPress(pointer);
        pointer.DragTarget = target;
        Tell(target, pointer, static (target, pointer) => target.OnDragBegin(pointer));
        Tell(target, pointer, static (target, pointer) => target.OnDrag(pointer));
    }

    void Release(Pointer pointer)
    {
        _down.Remove(pointer);
        // A mouse may move in the very frame in which its button comes up.
        if (pointer.Id == Mouse && _input.State.Touches.Count == 0 && _input.Position != pointer.Position)
            Move(pointer, _input.Position);
        pointer.Delta = Vector2.Zero;
        var over = Find<IClickable>(_ui.TopmostAt(pointer.Position)?.Node);
        Tell(pointer.PressTarget, pointer, static (target, pointer) => target.OnRelease(pointer));
        if (over == pointer.ClickTarget)
            Tell(pointer.ClickTarget, pointer, static (target, pointer) => target.OnClick(pointer));
        EndDrag(pointer);
    }

    static void CancelPress(Pointer pointer)
    {
        var target = pointer.PressTarget;
        (pointer.PressTarget, pointer.ClickTarget) = (null, null);
        Tell(target, pointer, static (target, pointer) => target.OnCancel(pointer));
    }

    static void EndDrag(Pointer pointer)
    {
        var target = pointer.DragTarget;
        pointer.DragTarget = null;
        Tell(target, pointer, static (target, pointer) => target.OnDragEnd(pointer));
    }

    /// <summary>The nearest running component of a kind, from a node upwards.</summary>
    static T? Find<T>(Node? node) where T : class
    {
        for (; node is not null; node = node.Parent)
            for (var i = 0; i < node.Components.Count; i++)
                if (node.Components[i] is { IsRunning: true } component and T found)
                    return found;
        return null;
    }

    static void Tell<T>(T? target, Pointer pointer, Action<T, Pointer> call) where T : class
    {
        if (target is not Component { IsRunning: true } component)
            return;
        try
        {
            call(target, pointer);
        }
        catch (Exception exception)
        {
            Log.Error(exception, component.ToString());
        }
    }
}
