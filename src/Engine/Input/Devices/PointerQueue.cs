using System.Numerics;

namespace Engine;

/// <summary>
/// Deals out what mouse and fingers did, frame by frame. However slow the frames are, each press is seen for one frame, at the place where
/// it was made, and no turn of the wheel is lost.
/// </summary>
sealed class PointerQueue
{
    /// <summary>
    /// Presses and releases that may wait for later frames. A player who has hammered on a frozen picture doesn't want all of it done
    /// afterwards.
    /// </summary>
    const int MostWaiting = 8;

    const uint Mouse = 0;

    readonly Queue<Change> _changes = [];
    readonly HashSet<uint> _switched = [], _moved = [];
    Vector2 _wheel;
    float _pinch = 1;
    int _waiting;

    enum Kind { Move, Down, Up }

    /// <summary>The input of the present frame. Positions are the system's own: from the upper left corner of the window.</summary>
    public InputState State { get; } = new();

    public void MoveMouse(Vector2 to) => Add(new(Kind.Move, Mouse, to));
    public void SwitchButton(MouseButton button, bool isDown, Vector2 at) => Add(new(isDown ? Kind.Down : Kind.Up, Mouse, at, button));

    /// <param name="finger">Above 0.</param>
    public void PutFinger(uint finger, Vector2 at) => Add(new(Kind.Down, finger, at));
    public void MoveFinger(uint finger, Vector2 to) => Add(new(Kind.Move, finger, to));
    public void LiftFinger(uint finger) => Add(new(Kind.Up, finger, default));

    public void TurnWheel(Vector2 notches) => _wheel += notches;
    public void Pinch(float factor) => _pinch *= factor;

    public void NextFrame()
    {
        (State.Wheel, State.Pinch, _wheel, _pinch) = (_wheel, _pinch, default, 1);
        _switched.Clear();
        _moved.Clear();
        while (_changes.TryPeek(out var change) && (_waiting > MostWaiting || !HidesAnother(change)))
            Apply(_changes.Dequeue());
    }

    void Add(Change change)
    {
        _changes.Enqueue(change);
        _waiting += change.Kind == Kind.Move ? 0 : 1;
    }

    /// <summary>
    /// Whether this frame would no longer show an earlier change: a press or release of the same pointer, or the last move of a finger that
    /// is lifted.
    /// </summary>
    bool HidesAnother(Change change) =>
        _switched.Contains(change.Pointer) || change is { Kind: Kind.Up, Pointer: not Mouse } && _moved.Contains(change.Pointer);

    void Apply(Change change)
    {
        var (kind, pointer, at, button) = change;
        (kind == Kind.Move ? _moved : _switched).Add(pointer);
        _waiting -= kind == Kind.Move ? 0 : 1;
        if (pointer != Mouse)
        {
            Touch(kind, new((int)pointer, at));
            return;
        }
        State.Position = at;
        if (kind != Kind.Move)
            State.Buttons[button] = kind == Kind.Down;
    }

    void Touch(Kind kind, Touch finger)
    {
        var index = State.Touches.FindIndex(touch => touch.Id == finger.Id);
        if (index < 0 && kind == Kind.Down)
            State.Touches.Add(finger);
        else if (index >= 0 && kind == Kind.Up)
            State.Touches.RemoveAt(index);
        else if (index >= 0)
            State.Touches[index] = finger;
    }

    readonly record struct Change(Kind Kind, uint Pointer, Vector2 At, MouseButton Button = default);
}
