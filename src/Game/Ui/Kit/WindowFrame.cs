using Engine;
using R3;

namespace Game;

/// <summary>What windows stand in: it comes in, goes, and has a button to close it.</summary>
public abstract class WindowFrame : Component
{
    public KitButton CloseButton { get; internal init; }

    /// <summary>The bar with the ways to all pages stays in sight above it, as above a page.</summary>
    public bool HasBar { get; set; }

    /// <summary>Seconds for which the world still shows through it when it comes in.</summary>
    internal virtual float FadingIn => 0;

    /// <summary>Its picture fills the whole screen just now: the world below is neither drawn nor heard.</summary>
    internal ReactiveProperty<bool> HidesWorld { get; } = new();

    /// <summary>Stands as it is, without a motion.</summary>
    internal abstract void Rest();
    internal abstract Tween Open();
    internal abstract Tween Close();
}
