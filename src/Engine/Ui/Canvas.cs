using System.Numerics;

namespace Engine;

/// <summary>
/// What an interface is drawn on. At the root of a tree it takes the size of the screen, in units that keep the game's
/// proportions; further down it only gives its part of the tree a place of its own in the drawing order.
/// </summary>
public sealed class Canvas : Component
{
    readonly CanvasPicture _picture;

    public Canvas() => _picture = new(this);

    /// <summary>Canvases with higher numbers lie over those with lower ones.</summary>
    public int Order
    {
        get;
        set
        {
            field = value;
            Runtime.Running?.Ui.SortCanvases();
        }
    }

    /// <summary>Stands in the world like a sign, with its node's place and scale, instead of filling the screen. Set before it comes alive.</summary>
    public bool InWorld { get; init; }

    public bool IsRoot => Node.Parent is not { IsUi: true };

    /// <summary>The canvas that fits the screen, which may be this one.</summary>
    public Canvas Root
    {
        get
        {
            var root = this;
            for (var node = Node; node is { IsUi: true }; node = node.Parent)
                root = node.Get<Canvas>() ?? root;
            return root;
        }
    }

    public Vector2 Size => Root.Rect.Size;

    /// <summary>Screen pixels for a canvas unit.</summary>
    public float PixelsPerUnit => Root.InWorld ? DensityInWorld : CanvasScale.For(Runtime.Current.Screen.Size);

    /// <summary>In steps, so that a camera on its way doesn't ask for new pictures all the time.</summary>
    float DensityInWorld
    {
        get
        {
            if (Runtime.Current.World.MainCamera is not { } camera)
                return 1;
            var density = camera.View.PixelsPerMetre(Transform.Position, camera.PixelSize.Y) * Math.Abs(Transform.Scale.Y);
            return CanvasScale.InWorld(Runtime.Current.Screen.Size, MathF.Pow(2, MathF.Ceiling(MathF.Log2(density) * 2) / 2));
        }
    }

    /// <summary>From a point of the screen to that of the canvas, whose middle is 0.</summary>
    public Vector2 FromScreen(Vector2 pixels) => (pixels - Runtime.Current.Screen.Size / 2) / PixelsPerUnit;

    /// <summary>From a point of the interface to the screen, in pixels from the lower left corner.</summary>
    public Vector2 ToScreen(Vector3 point)
    {
        if (InWorld && Runtime.Current.World.MainCamera?.WorldToScreen(point) is { } seen)
            return new(seen.X, seen.Y);
        var shown = Vector4.Transform(new Vector4(point, 1), View);
        return (new Vector2(shown.X, shown.Y) / shown.W + Vector2.One) / 2 * Runtime.Current.Screen.Size;
    }

    /// <summary>The line that runs through a point of the screen into the interface.</summary>
    public Ray Through(Vector2 pixels)
    {
        if (InWorld)
            return Runtime.Current.World.MainCamera?.ScreenToRay(pixels) ?? default;
        // It begins before all that turns out of the interface.
        return new(new Vector3(FromScreen(pixels), Size.Y), -Vector3.UnitZ);
    }

    /// <summary>From the interface to the screen, whose corners are -1 and 1.</summary>
    internal Matrix4x4 View => CanvasScale.View(Size);

    /// <summary>What the canvas shows now. Costs nothing while nothing has changed.</summary>
    /// <param name="keepsSeen">Keeps what is seen now, until <see cref="Seen"/> is asked for the new.</param>
    internal QuadBatch Paint(Atlas atlas, bool keepsSeen = false) => _picture.Update(atlas, keepsSeen);

    /// <summary>What was painted last, or what was kept as long as the new may not be seen.</summary>
    internal QuadBatch Seen(bool isNew) => _picture.Seen(isNew);

    internal void Fit()
    {
        if (IsRoot && !InWorld)
            Rect.Size = Runtime.Current.Screen.Size / PixelsPerUnit;
    }

    internal override void OnSwitched(bool on)
    {
        Rect.Canvas = on ? this : null;
        if (on)
        {
            Runtime.Current.Ui.Add(this);
            Fit();
        }
        else
            Runtime.Current.Ui.Remove(this);
    }
}
