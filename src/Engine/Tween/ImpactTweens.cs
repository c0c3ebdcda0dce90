using System.Numerics;

namespace Engine;

/// <summary>Punches, which swing out and back, and shakes. They go out from where a thing rests, and however they end, it rests there again.</summary>
public static class ImpactTweens
{
    /// <param name="vibrato">Swings in a second.</param>
    /// <param name="elasticity">How far it swings past its rest, against the strength.</param>
    public static Tween<Vector3> PunchScale(this IPlaced placed, Vector3 strength, float duration, int vibrato = 10, float elasticity = 1) =>
        placed.Transform.Swing(placed.Transform.RestingScale, strength, duration, Punch(duration, vibrato, elasticity));

    /// <inheritdoc cref="PunchScale(IPlaced, Vector3, float, int, float)"/>
    public static Tween<Vector3> PunchScale(this IPlaced placed, float strength, float duration, int vibrato = 10, float elasticity = 1) =>
        placed.PunchScale(new Vector3(strength), duration, vibrato, elasticity);

    /// <inheritdoc cref="PunchScale(IPlaced, Vector3, float, int, float)"/>
    public static Tween<Vector3> PunchPosition(this IPlaced placed, Vector3 strength, float duration, int vibrato = 10, float elasticity = 1) =>
        placed.Transform.Swing(placed.Transform.RestingPosition, strength, duration, Punch(duration, vibrato, elasticity));

    /// <summary>By pitch, yaw and roll in degrees.</summary>
    /// <inheritdoc cref="PunchScale(IPlaced, Vector3, float, int, float)"/>
    public static Tween<Quaternion> PunchRotation(this IPlaced placed, Vector3 strength, float duration, int vibrato = 10, float elasticity = 1) =>
        placed.Transform.Turn(strength, duration, Punch(duration, vibrato, elasticity));

    /// <param name="strength">How far at most, for each axis.</param>
    /// <param name="vibrato">Changes of direction in a second.</param>
    /// <param name="randomness">Degrees by which a swing may miss the way back; 0 shakes along a line.</param>
    /// <param name="fades">Grows weaker towards the end.</param>
    public static Tween<Vector3> ShakePosition(
        this IPlaced placed, Vector3 strength, float duration, int vibrato = 10, float randomness = 90, bool fades = true) =>
        placed.Transform.Swing(placed.Transform.RestingPosition, strength, duration, Shake(duration, vibrato, randomness, fades));

    /// <summary>By pitch, yaw and roll in degrees.</summary>
    /// <inheritdoc cref="ShakePosition"/>
    public static Tween<Quaternion> ShakeRotation(
        this IPlaced placed, Vector3 strength, float duration, int vibrato = 10, float randomness = 90, bool fades = true) =>
        placed.Transform.Turn(strength, duration, Shake(duration, vibrato, randomness, fades));

    static Tween<Vector3> Swing(this Transform transform, Resting<Vector3> value, Vector3 strength, float duration, Func<float, Vector3> swing) =>
        new Tween<Vector3>(transform, static () => default, value.Displace, strength, duration)
        {
            Returns = true, Path = (_, _, progress) => progress >= 1 ? default : strength * swing((float)progress),
        }.Ease(Ease.Linear);

    static Tween<Quaternion> Turn(this Transform transform, Vector3 degrees, float duration, Func<float, Vector3> swing) =>
        new Tween<Quaternion>(transform, static () => Quaternion.Identity, transform.RestingRotation.Displace, Quaternion.Identity, duration)
        {
            Returns = true, Path = (_, _, progress) => progress >= 1 ? Quaternion.Identity : Rotations.Euler(degrees * swing((float)progress)),
        }.Ease(Ease.Linear);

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
