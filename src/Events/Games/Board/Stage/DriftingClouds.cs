using System.Numerics;
using static Art.Shape;

namespace Events;

/// <summary>Clouds that cross the sky. A cloud that has left comes in again at the other side.</summary>
sealed class DriftingClouds : Component
{
    const int Count = 4;
    const float Width = 320;

    static readonly Sprite[] Shapes =
    [
        Icon.Draw(canvas => Draw(canvas, Path("M12 62 A14 14 0 0 1 20 36 A20 20 0 0 1 54 24 A16 16 0 0 1 80 36 A14 14 0 0 1 86 62 Z")), "long cloud"),
        Icon.Draw(canvas => Draw(canvas, Path("M22 60 A12 12 0 0 1 30 38 A18 18 0 0 1 64 34 A14 14 0 0 1 76 60 Z")), "short cloud"),
    ];

    readonly Drift[] _clouds;

    public DriftingClouds()
    {
        var random = new Random(3);
        // At first, there is one cloud in each quarter of the way.
        _clouds = [.. Enumerable.Range(0, Count).Select(number => new Drift(
            new Kit().Icon(Shapes[number % Shapes.Length], Width * Between(.6f, .78f)), (number + random.NextSingle()) / Count, random.NextSingle(),
            Between(18, 38), Between(20, 30), Between(4, 6), Between(1.5f, 3)))];

        float Between(float least, float most) => float.Lerp(least, most, random.NextSingle());
    }

    protected override void OnCreate() => Node.Add([.. _clouds.Select(cloud => cloud.Image.Node)]);

    protected override void OnUpdate()
    {
        var way = Rect.Width + Width;
        foreach (var cloud in _clouds)
        {
            var sway = MathF.Sin((float)(Clock.UnscaledTime / cloud.Period % 1) * MathF.Tau + cloud.Start * MathF.Tau);
            var x = (float)((cloud.Start * way + Clock.UnscaledTime * cloud.Speed) % way) - way / 2;
            cloud.Image.Rect.AnchoredPosition = new(x, (cloud.Height - .5f) * Rect.Height + cloud.Bob * sway);
            cloud.Image.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(cloud.Tilt) * sway);
        }
    }

    static void Draw(SkiaSharp.SKCanvas canvas, SkiaSharp.SKPath shape) => canvas.Fill(shape, 0xFFFFFF, 0xE4E2F6);

    /// <param name="Start">Where it is at first, as a share of the way.</param>
    /// <param name="Speed">In canvas units a second.</param>
    /// <param name="Bob">How far it moves up and down, in canvas units.</param>
    /// <param name="Tilt">How far it tilts, in degrees.</param>
    sealed record Drift(Image Image, float Start, float Height, float Speed, float Bob, float Period, float Tilt);
}
