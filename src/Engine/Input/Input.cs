using System.Numerics;

namespace Engine;

/// <summary>What the player does in this frame, and what began or ended with it.</summary>
public sealed class Input
{
    readonly List<Touch> _touches = [], _touchesBefore = [];

    /// <summary>Fingers that came while only another one counted. They mean nothing until they are lifted.</summary>
    readonly List<int> _late = [];

    InputState _now = new(), _before = new();
    bool _isEnterTaken;

    internal Input(GameLoop loop) => loop.On(Phase.Input, Read, nameof(Input));

    /// <summary>Can be exchanged at any time; what was held is then released.</summary>
    public IInputSource? Source { get; set; }

    /// <summary>False: only one finger counts, until it is lifted.</summary>
    public bool IsMultiTouch { get; set; } = true;

    public InputState State => _now;
    public Vector2 Position => _now.Position;

    /// <summary>The fingers on the screen, in the order in which they came, and what each has done since the last frame.</summary>
    public IReadOnlyList<Touch> Touches => _touches;

    public bool IsHeld(MouseButton button) => _now.Buttons[button];
    public bool IsPressed(MouseButton button) => _now.Buttons[button] && !_before.Buttons[button];

    public bool IsHeld(Key key) => _now.Keys[key];
    public bool IsPressed(Key key) => _now.Keys[key] && !_before.Keys[key];
    public bool IsReleased(Key key) => !_now.Keys[key] && _before.Keys[key];

    public bool IsPressed(GamepadButton button) => _now.Gamepad[button] && !_before.Gamepad[button];

    void Read()
    {
        (_now, _before) = (_before, _now);
        _now.Clear();
        Source?.Read(_now);
        FindScreenKey();
        LeaveOutLate();
        FollowTouches();
    }

    void LeaveOutLate()
    {
        for (var i = _late.Count - 1; i >= 0; i--)
            if (Find(_now.Touches, _late[i]) is { } touch)
                _now.Touches.Remove(touch);
            else
                _late.RemoveAt(i);
        for (var i = _now.Touches.Count - 1; i > 0 && !IsMultiTouch; i--)
        {
            _late.Add(_now.Touches[i].Id);
            _now.Touches.RemoveAt(i);
        }
    }

    /// <summary>
    /// Alt and Enter together count as F11, and Enter as nothing else until it is released. In a slow frame, Alt may be up already.
    /// </summary>
    void FindScreenKey()
    {
        _isEnterTaken = _now.Keys[Key.Enter] && (_isEnterTaken || _now.Keys[Key.Alt] || _before.Keys[Key.Alt]);
        if (!_isEnterTaken)
            return;
        _now.Keys[Key.Enter] = false;
        _now.Keys[Key.F11] = true;
    }

    void FollowTouches()
    {
        _touchesBefore.Clear();
        _touchesBefore.AddRange(_touches);
        _touches.Clear();
        foreach (var old in _touchesBefore)
            if (old.Phase != TouchPhase.Ended && Find(_now.Touches, old.Id) is null)
                _touches.Add(old with { Delta = default, Phase = TouchPhase.Ended });
        foreach (var (id, position, _, _) in _now.Touches)
            _touches.Add(Find(_touchesBefore, id) is not { Phase: not TouchPhase.Ended } old ? new(id, position)
                : new(id, position, position - old.Position, position == old.Position ? TouchPhase.Resting : TouchPhase.Moved));
    }

    static Touch? Find(List<Touch> touches, int id)
    {
        foreach (var touch in touches)
            if (touch.Id == id)
                return touch;
        return null;
    }
}
