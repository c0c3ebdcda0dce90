using System.Numerics;
using static System.MathF;

namespace Art;

/// <summary>How legs carry a person along.</summary>
sealed record Gait
{
    /// <summary>Seconds of two steps.</summary>
    public required float Length { get; init; }

    /// <summary>Metres that a foot lands before the hips, and leaves behind them.</summary>
    public required float Reach { get; init; }

    /// <summary>Share of the time that a foot is on the ground.</summary>
    public required float Contact { get; init; }

    /// <summary>Metres that a foot is raised, and that the body goes up and down.</summary>
    public required float Lift { get; init; }
    public required float Bounce { get; init; }

    /// <summary>Metres by which the hips are lowered, so that the legs reach the ground.</summary>
    public required float Crouch { get; init; }

    /// <summary>Metres a second at which the feet don't slide.</summary>
    public float Speed => 2 * Reach / (Contact * Length) * Physique.Scale;

    /// <summary>Where a foot is at a share of the time, and how far its toes point down. It lands at 0.</summary>
    public (Vector3 Place, float Toes) Foot(float time)
    {
        const float landing = -16, leaving = 24;
        time -= Floor(time);
        if (time < Contact)
        {
            var standing = time / Contact;
            // The heel lands first and leaves first.
            return (new(0, 0, float.Lerp(Reach, -Reach, standing)),
                landing * HeadShape.Smooth(.15f, 0, standing) + leaving * HeadShape.Smooth(.6f, 1, standing));
        }
        var flying = (time - Contact) / (1 - Contact);
        var ahead = HeadShape.Smooth(0, 1, flying);
        return (new(0, Lift * Sin(flying * PI), float.Lerp(-Reach, Reach, ahead)),
            float.Lerp(leaving, landing, ahead) + 25 * Sin(flying * PI) * (1 - flying));
    }
}
