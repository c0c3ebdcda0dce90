using System.Numerics;

namespace Engine;

/// <summary>Punches, which swing out and back, and shakes. Both end exactly at rest.</summary>
public static class ImpactTweens
{
    /// <param name="vibrato">Swings in a second.</param>
    /// <param name="elasticity">How far it swings past its rest, against the strength.</param>
    public static Tween<Vector3> PunchScale(this IPlaced placed, Vector3 strength, float duration, int vibrato = 10, float elasticity = 1) =>
        placed.ScaleTo(strength, duration).Swing(Punch(duration, vibrato, elasticity));

    /// <inheritdoc cref="PunchScale(IPlaced, Vector3, float, int, float)"/>
    public static Tween<Vector3> PunchScale(this IPlaced placed, float strength, float duration, int vibrato = 10, float elasticity = 1) =>
        placed.PunchScale(new Vector3(strength), duration, vibrato, elasticity);

    /// <inheritdoc cref="PunchScale(IPlaced, Vector3, float, int, float)"/>
    public static Tween<Vector3> PunchPosition(this IPlaced placed, Vector3 strength, float duration, int vibrato = 10, float elasticity = 1) =>
        placed.Offset(strength, duration).Swing(Punch(duration, vibrato, elasticity));

    /// <summary>By pitch, yaw and roll in degrees.</summary>
    /// <inheritdoc cref="PunchScale(IPlaced, Vector3, float, int, float)"/>
    public static Tween<Quaternion> PunchRotation(this IPlaced placed, Vector3 strength, float duration, int vibrato = 10, float elasticity = 1) =>
        placed.Swing(strength, duration, Punch(duration, vibrato, elasticity));

    /// <summary>Swells and shrinks like jelly, ever less.</summary>
    /// <param name="damping">How quickly it calms down.</param>
    /// <param name="stretch">Quarters of a swing in a second.</param>
    public static Tween<Vector3> WobbleScale(this IPlaced placed, float strength, float duration, float damping, float stretch) =>
        placed.ScaleTo(strength, duration).Swing(share =>
            new(MathF.Exp(-damping * (share * duration + .64f)) * MathF.Sin(stretch * MathF.PI / 2 * share * duration)));

    /// <param name="strength">How far at most, for each axis.</param>
    /// <param name="vibrato">Changes of direction in a second.</param>
    /// <param name="randomness">Degrees by which a swing may miss the way back; 0 shakes along a line.</param>
    /// <param name="fades">Grows weaker towards the end.</param>
    public static Tween<Vector3> ShakePosition(
        this IPlaced placed, Vector3 strength, float duration, int vibrato = 10, float randomness = 90, bool fades = true) =>
        placed.Offset(strength, duration).Swing(Shake(duration, vibrato, randomness, fades));

    /// <summary>By pitch, yaw and roll in degrees.</summary>
    /// <inheritdoc cref="ShakePosition"/>
    public static Tween<Quaternion> ShakeRotation(
        this IPlaced placed, Vector3 strength, float duration, int vibrato = 10, float randomness = 90, bool fades = true) =>
        placed.Swing(strength, duration, Shake(duration, vibrato, randomness, fades));

    /// <summary>Interface objects move from their anchors, so that a resized window doesn't leave them beside their place.</summary>
    static Tween<Vector3> Offset(this IPlaced placed, Vector3 strength, float duration) => placed.Transform is Rect rect
        ? new(rect, () => new(rect.AnchoredPosition, 0), value => rect.AnchoredPosition = new(value.X, value.Y), strength, duration)
        : placed.MoveLocalTo(strength, duration);

    static Tween<Vector3> Swing(this Tween<Vector3> tween, Func<float, Vector3> swing)
    {
        tween.Path = (rest, strength, progress) => progress >= 1 ? rest : rest + strength * swing((float)progress);
        return tween.Ease(Ease.Linear);
    }

    static Tween<Quaternion> Swing(this IPlaced placed, Vector3 degrees, float duration, Func<float, Vector3> swing)
    {
        var tween = placed.RotateBy(degrees, duration);
        tween.Path = (rest, _, progress) => progress >= 1 ? rest : rest * Rotations.Euler(degrees * swing((float)progress));
        return tween.Ease(Ease.Linear);
    }

    static Func<float, Vector3> Punch(float duration, int vibrato, float elasticity)
    {
        var swings = Math.Max(1, (int)(vibrato * duration) - 1);
        return t =>
        {
            // The first swing is the quickest and reaches the full strength; each further one is weaker.
            var phase = t * (2 - t) * swings;
            var swing = MathF.Sin(MathF.PI * phase) * (1 - (int)phase / (float)swings);
            return new(swing < 0 ? swing * elasticity : swing);
        };
    }

    static Func<float, Vector3> Shake(float duration, int vibrato, float randomness, bool fades)
    {
        var random = Runtime.Current.Random;
        var points = new Vector3[Math.Max(2, (int)(vibrato * duration)) + 1];
        var (turn, tilt) = (random.Range(0, 360f), random.Range(0, 360f));
        for (var i = 1; i < points.Length - 1; i++)
        {
            turn += 180 + random.Range(-randomness, randomness);
            tilt += 180 + random.Range(-randomness, randomness);
            var strength = fades ? 1 - (i - 1f) / (points.Length - 1) : 1;
            points[i] = strength * new Vector3(Cos(turn), Cos(turn - 90), Cos(tilt));
        }
        return t =>
        {
            var place = t * (points.Length - 1);
            var index = Math.Clamp((int)place, 0, points.Length - 2);
            var share = place - index;
            return Vector3.Lerp(points[index], points[index + 1], share * share * (3 - 2 * share));
        };
    }

    static float Cos(float degrees) => MathF.Cos(float.DegreesToRadians(degrees));
}
