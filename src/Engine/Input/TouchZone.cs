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

    public event Action<Pointer>? Pressed;
    public event Action<Pointer>? Moved;
    public event Action<Pointer>? Released;

    /// <summary>Whether a press at this point of the screen would arrive here.</summary>
    public bool IsUnder(Vector2 pixels) => !IsLocked && Runtime.Current.Ui.TopmostAt(pixels)?.Node == Node;

    /// <summary>Ends what the fingers are doing, as if they had been lifted.</summary>
    public void Forget()
    {
        while (_fingers.Count > 0)
            End(_fingers[^1]);
    }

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

    void IPressable.OnRelease(Pointer pointer) => End(pointer);

    internal override void OnSwitched(bool on)
    {
        if (!on)
            Forget();
    }

    void End(Pointer pointer)
    {
        if (_fingers.Remove(pointer))
            Released?.Invoke(pointer);
    }
}
