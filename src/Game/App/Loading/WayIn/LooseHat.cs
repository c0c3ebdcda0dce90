using System.Numerics;

namespace Game;

/// <summary>June's hat, which the wind takes off her head on the way to an event.</summary>
static class LooseHat
{
    /// <summary>Seconds until the hat has left June's head, and from one tumble to the next.</summary>
    const float Leaving = .7f, Tumble = 3.4f;

    static readonly Prop Hat = new("loose hat", mesh => Art.Hat.Cowboy(new(mesh, Cast.June.Head, new(1, 1), fine: true), Cast.June)) { IsCloseUp = true };

    /// <param name="head">Where the hat was.</param>
    /// <param name="away">The way that the hat flies from there.</param>
    public static Node Flying(Vector3 head, Vector3 away, float size) => Hat.Moving().At(head.X, head.Y, head.Z).Scaled(size).Doing(time =>
    {
        var gone = 1 - MathF.Pow(1 - Math.Min(1, time / Leaving), 3);
        var (sin, cos) = MathF.SinCos(time / Tumble * MathF.Tau);
        return new(away * gone + new Vector3(cos * .3f, sin * .45f, 0) * gone, Rotations.Euler(-30 * gone + 10 * sin, 20 * gone, (-24 + 9 * cos) * gone));
    });
}
