using System.Numerics;

namespace Engine;

/// <summary>
/// Hears the fingers that come down on its node. Spread beneath the whole interface, it hands on what is meant for the
/// world: nothing that began on a button or a window ever gets there.
/// </summary>
public sealed class TouchZone : Component, IPressable
{
    readonly List<Pointer> _fingers = [];

    /// <summary>The fingers that came down here and are still down, in their order.</summary>
    public IReadOnlyList<Pointer> Fingers => _fingers;

    /// <summary>A locked zone forgets its fingers and hears no new ones.</summary>
    public bool IsLocked
    {
        get;
        set
        {
            field = value;
            if (value)
                Forget();
        }
    }

    /// <summary>Whether a click on a point of the screen would reach something in the world.</summary>
    public Func<Vector2, bool>? FindsTarget { get; set; }

    public event Action<Pointer>? Pressed;
    public event Action<Pointer>? Moved;

    /// <summary>A finger was lifted. Fingers that were forgotten aren't reported.</summary>
    public event Action<Pointer>? Released;

    /// <summary>Whether nothing but the world and its signs is at this point of the screen.</summary>
    public bool IsUnder(Vector2 pixels) => Runtime.Current.Ui.ZoneAt(pixels) == this;

    /// <summary>Takes over a finger that came down on a sign. It is never reported as pressed, so it taps nothing.</summary>
    internal void Adopt(Pointer pointer)
    {
        if (!IsLocked)
            _fingers.Add(pointer);
    }

    /// <summary>Ignores the fingers that are down now until they come down again.</summary>
    void Forget() => _fingers.Clear();

    void IPressable.OnPress(Pointer pointer)
    {
        if (IsLocked)
            return;
        _fingers.Add(pointer);
        Pressed?.Invoke(pointer);
    }

    void IPressable.OnMove(Pointer pointer)
    {
        if (_fingers.Contains(pointer))
            Moved?.Invoke(pointer);
    }

    void IPressable.OnRelease(Pointer pointer)
    {
        if (_fingers.Remove(pointer))
            Released?.Invoke(pointer);
    }

    void IPressable.OnCancel(Pointer pointer) => _fingers.Remove(pointer);

    internal override void OnSwitched(bool on)
    {
        if (!on)
            Forget();
    }
}
