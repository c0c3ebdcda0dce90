using System.Numerics;
using static System.MathF;

namespace Game;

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
        time -= Floor(time);
        if (time < Contact)
        {
            var standing = time / Contact;
            // The heel leaves the ground before the toes do.
            var rolling = HeadShape.Smooth(.6f, 1, standing);
            return (new(0, .035f * rolling, float.Lerp(Reach, -Reach, standing)), 22 * rolling - 16 * HeadShape.Smooth(.15f, 0, standing));
        }
        var flying = (time - Contact) / (1 - Contact);
        return (new(0, .035f * (1 - flying) + Lift * Sin(flying * PI), float.Lerp(-Reach, Reach, HeadShape.Smooth(0, 1, flying))),
            float.Lerp(40 * (1 - flying), -16, HeadShape.Smooth(0, 1, flying)));
    }
}
