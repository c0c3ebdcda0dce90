using System.Numerics;

namespace Game;

/// <summary>A window that stands on the ground, and the part of the screen in which it ought to be. Corners in pixels.</summary>
public readonly record struct PopupFit(Vector2 Min, Vector2 Max, Vector2 SafeMin, Vector2 SafeMax)
{
    const float BoundarySnapTolerance = .01f, Tiny = 1e-6f;

    /// <summary>How far the window has to move to the right and up. If it is too large, only its left and lower edges count.</summary>
    public Vector2 Overflow => OverflowAfter(default);

    /// <summary>The ground to look at so that the window is inside, or as much of it as the limits allow.</summary>
    /// <param name="right">The distance on the ground that one pixel to the right stands for, at the window's foot.</param>
    /// <param name="up">The distance on the ground that one pixel upwards stands for.</param>
    public Vector2 GetTarget(Vector2 current, Vector2 right, Vector2 up, PanArea limits)
    {
        var desired = current - right * Overflow.X - up * Overflow.Y;
        var (clamped, area) = (limits.Clamp(desired), right.X * up.Y - right.Y * up.X);
        if (Vector2.Distance(clamped, desired) < BoundarySnapTolerance || Math.Abs(area) < Tiny)
            return clamped;
        var rest = Overflow - Moved(clamped);
        if (rest.LengthSquared() < 1)
            return clamped;

        // The nearest point of a slanting edge is seldom the best one: a bit further along, more of the window may be seen.
        Vector2[] steps =
        [
            default, right * rest.X + up * rest.Y, right * rest.X, up * rest.Y,
            new(Along(rest.X, up.Y / area), 0), new(0, Along(rest.Y, right.X / area)),
        ];
        var fit = this;
        return steps.Select(step => limits.Clamp(clamped - step)).MinBy(target => fit.OverflowAfter(Moved(target)).LengthSquared());

        Vector2 Moved(Vector2 target)
        {
            var way = current - target;
            return new Vector2(way.X * up.Y - way.Y * up.X, way.Y * right.X - way.X * right.Y) / area;
        }

        static float Along(float pixels, float pixelsPerMetre) => Math.Abs(pixelsPerMetre) > Tiny ? pixels / pixelsPerMetre : 0;
    }

    Vector2 OverflowAfter(Vector2 moved) =>
        new(Missing(Min.X + moved.X, Max.X + moved.X, SafeMin.X, SafeMax.X), Missing(Min.Y + moved.Y, Max.Y + moved.Y, SafeMin.Y, SafeMax.Y));

    static float Missing(float min, float max, float from, float to) => min < from ? from - min : max > to ? to - max : 0;
}
