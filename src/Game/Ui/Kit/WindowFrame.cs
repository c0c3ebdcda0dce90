using R3;

namespace Game;

/// <summary>The outer part of a window, with its close button. It plays the motions for opening and closing.</summary>
public abstract class WindowFrame : Component
{
    public KitButton CloseButton { get; internal init; }

    /// <summary>Whether the bar with the tabs of all pages stays visible above the window, as it does above a page.</summary>
    public bool HasBar { get; set; }

    /// <summary>Seconds for which the world is still seen through a window that opens.</summary>
    internal virtual float FadingIn => 0;

    /// <summary>Whether the window's picture fills the whole screen at the moment. The world below is neither drawn nor heard then.</summary>
    internal ReactiveProperty<bool> HidesWorld { get; } = new();

    /// <summary>Puts everything into its final place, without a motion.</summary>
    internal abstract void Rest();
    internal abstract Tween Open();
    internal abstract Tween Close();
}
