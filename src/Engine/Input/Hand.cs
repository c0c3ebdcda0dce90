using System.Numerics;

namespace Engine;

/// <summary>A player made of code: tests and the robot touch the game through it, and the game can't tell the difference.</summary>
public sealed class Hand : IInputSource
{
    static readonly Key[] Keys = Enum.GetValues<Key>();

    readonly List<Touch> _touches = [];
    readonly InputState _held = new();
    Held<Key> _before;

    /// <summary>What else is held and pointed at: the mouse, keys, the gamepad. Wheel, pinch, strikes and text last for one frame.</summary>
    public InputState State => _held;

    public void Press(Vector2 pixels, int finger = 1)
    {
        Release(finger);
        _touches.Add(new(finger, pixels));
    }

    public void Move(Vector2 pixels, int finger = 1)
    {
        var index = _touches.FindIndex(touch => touch.Id == finger);
        if (index >= 0)
            _touches[index] = new(finger, pixels);
    }

    public void Release(int finger = 1) => _touches.RemoveAll(touch => touch.Id == finger);

    /// <summary>Taps where a player would: on the middle of what is visible there.</summary>
    public async Task Tap(Node node, CancellationToken token = default)
    {
        Press(PlaceOf(node.Rect));
        await Wait.NextFrame(token);
        Release();
        await Wait.NextFrame(token);
    }

    /// <summary>The middle of a rectangle on the screen.</summary>
    public static Vector2 PlaceOf(Rect rect) => rect.Node.GetInParents<Canvas>() is { } canvas
        ? canvas.Root.ToScreen(rect.ToWorld(new(rect.Center, 0)))
        : throw new InvalidOperationException($"{rect.Node} isn't on a canvas.");

    void IInputSource.Read(InputState state)
    {
        (state.Position, state.Wheel, state.Pinch, state.Text) = (_held.Position, _held.Wheel, _held.Pinch, _held.Text);
        (state.Buttons, state.Keys, state.Gamepad) = (_held.Buttons, _held.Keys, _held.Gamepad);
        (state.LeftStick, state.RightStick) = (_held.LeftStick, _held.RightStick);
        state.Touches.AddRange(_touches);
        state.Strikes.AddRange(_held.Strikes);
        foreach (var key in Keys)
            if (_held.Keys[key] && !_before[key])
                Strike(key, state);
        _before = _held.Keys;
        _held.Strikes.Clear();
        (_held.Wheel, _held.Pinch, _held.Text) = (default, 1, "");
    }

    /// <summary>Notes that a key went down after the frame's text, unless <see cref="State"/> says already when it did.</summary>
    void Strike(Key key, InputState state)
    {
        if (!state.Strikes.Exists(strike => strike.Key == key))
            state.Strikes.Add(new(key, _held.Text.Length));
    }
}
