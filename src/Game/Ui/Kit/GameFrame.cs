using System.Numerics;
using Engine;

namespace Game;

/// <summary>
/// A page in a window of any shape. The game's world fills it all. What the player holds lies before that: drawn for a width of 1320 units in
/// a window that stands, and for a height of 1650 in one that lies.
/// </summary>
/// <param name="front">What the player holds.</param>
/// <param name="arrange">Puts its parts, and the world, where they belong.</param>
public sealed class GameFrame(Node front, Action<PageShape> arrange) : PlaceFrame
{
    /// <summary>Once more: there is something new to be placed.</summary>
    public void Arrange()
    {
        if (Rect.Height < 1)
            return;
        var lies = Rect.Width >= Rect.Height * Lying.From;
        var near = lies ? Rect.Height / Lying.Height : 1;
        front.Sized(Rect.Width / near, Rect.Height / near).At(Corner.Center);
        front.Rect.LocalScale = new(near, near, 1);
        arrange(new(lies, near, Rect.Size / near));
    }

    protected override void OnEnable() => Arrange();
    protected override void OnRectSizeChanged() => Arrange();
}

/// <param name="Lies">The window is wider than high: bars stand at its sides.</param>
/// <param name="Near">How much larger a unit of the front is than one of the canvas.</param>
/// <param name="Size">Of the front, in its own units.</param>
public readonly record struct PageShape(bool Lies, float Near, Vector2 Size);

partial class Kit
{
    /// <param name="parts">From the world to what the player holds.</param>
    public GameFrame GameFrame(string name, KitButton close, Node front, Action<PageShape> arrange, params ReadOnlySpan<Node> parts) =>
        Make(name, new GameFrame(front, arrange) { CloseButton = close }).Fill().With(parts);
}
