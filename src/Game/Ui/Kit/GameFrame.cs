using System.Numerics;

namespace Game;

/// <summary>
/// A page that fits a window of any shape. The game's world fills the whole window. In front of it stand the parts that the player uses. Their units
/// are those of the canvas in a window that stands; in a window that lies, they make its height <see cref="Lying.Height"/>.
/// </summary>
/// <param name="front">Holds the parts in front.</param>
/// <param name="arrange">Places the parts and the world, whenever the window has changed its shape.</param>
public sealed class GameFrame(Node front, Action<PageShape> arrange) : PlaceFrame
{
    /// <summary>Places all parts anew, because something has been added.</summary>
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

/// <param name="Lies">Whether the window is wider than high. Bars stand at its sides then.</param>
/// <param name="Near">The factor by which a unit of the front is larger than one of the canvas.</param>
/// <param name="Size">The size of the front in its own units.</param>
public readonly record struct PageShape(bool Lies, float Near, Vector2 Size);

partial class Kit
{
    /// <param name="parts">The parts of the page, from the back to the front.</param>
    public GameFrame GameFrame(string name, KitButton close, Node front, Action<PageShape> arrange, params ReadOnlySpan<Node> parts) =>
        Make(name, new GameFrame(front, arrange) { CloseButton = close }).Fill().With(parts);
}
