using System.Numerics;

namespace Engine;

/// <summary>
/// Shows what is below its node only inside the node's rectangle, or inside a shape that fills it. Taps outside don't reach
/// it either.
/// </summary>
public sealed class Mask : Component, IDrawn
{
    static readonly Texture Everything = Texture.Draw("everything", 4, 4, canvas => canvas.Clear(SkiaSharp.SKColors.White));

    /// <summary>Its opaque part is what remains visible. None: the whole rectangle.</summary>
    public Texture? Shape
    {
        get;
        set
        {
            field = value;
            Version++;
        }
    }

    /// <summary>How far beyond the rectangle things remain visible: room for outlines and shadows.</summary>
    public Edges Reach
    {
        get;
        set
        {
            field = value;
            Version++;
        }
    }

    /// <summary>Over what length things fade towards the sides, and towards top and bottom. Only without a shape.</summary>
    public Vector2 Softness { get; init; }

    internal int Version { get; private set; }

    /// <summary>With all that its reach adds.</summary>
    (Vector2 Min, Vector2 Max) Area => (Rect.Min - new Vector2(Reach.Left, Reach.Bottom), Rect.Max + new Vector2(Reach.Right, Reach.Top));

    internal override void OnSwitched(bool on) => Rect.Mask = on ? this : null;

    /// <summary>Whether things are visible there, and can be tapped.</summary>
    internal bool Shows(Vector2 point)
    {
        var (min, max) = Area;
        return point.X >= min.X && point.Y >= min.Y && point.X <= max.X && point.Y <= max.Y;
    }

    internal void Push(QuadBatch batch)
    {
        var place = Rect.WorldMatrix;
        var (min, max) = Area;
        var isUpright = place.M12 == 0 && place.M21 == 0 && place.M13 == 0 && place.M23 == 0 && place.M11 > 0 && place.M22 > 0;
        if (Shape is null && isUpright)
        {
            batch.PushClip(Corner(min), Corner(max), Softness);
            return;
        }
        // From the shape, whose corners are (0, 0) top left and (1, 1), to the canvas, and back.
        var origin = Corner(new(min.X, max.Y));
        var (across, down) = (Corner(max) - origin, Corner(min) - origin);
        Matrix3x2.Invert(new(across.X, across.Y, down.X, down.Y, origin.X, origin.Y), out var toShape);
        batch.PushMask(Shape ?? Everything, toShape);

        Vector2 Corner(Vector2 local)
        {
            var point = Vector3.Transform(new Vector3(local, 0), place);
            return new(point.X, point.Y);
        }
    }
}
