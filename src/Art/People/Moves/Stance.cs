using System.Numerics;

namespace Art;

/// <summary>
/// A person at one moment, as an actor would describe it. Places are (right, up, ahead) in metres, those of hands and feet
/// (out, up, ahead) from where they hang or stand; tilts are (bow, turn right, lean right) in degrees.
/// </summary>
sealed record Stance
{
    enum Part
    {
        Body, BodyTilt, Chest, Head, LeftHand, RightHand, LeftWrist, RightWrist, LeftFoot, RightFoot, Elbows, Toes, LeftFist, RightFist, Count,
    }

    static readonly (float, float) Relaxed = (.3f, .2f);

    readonly Vector3[] _parts;

    public Stance()
    {
        _parts = new Vector3[(int)Part.Count];
        (LeftFist, RightFist) = (Relaxed, Relaxed);
    }

    Stance(Stance other) => _parts = [.. other._parts];

    Stance(Vector3[] parts) => _parts = parts;

    public Vector3 Body { get => this[Part.Body]; init => this[Part.Body] = value; }
    public Vector3 BodyTilt { get => this[Part.BodyTilt]; init => this[Part.BodyTilt] = value; }
    public Vector3 Chest { get => this[Part.Chest]; init => this[Part.Chest] = value; }
    public Vector3 Head { get => this[Part.Head]; init => this[Part.Head] = value; }

    public Vector3 LeftHand { get => this[Part.LeftHand]; init => this[Part.LeftHand] = value; }
    public Vector3 RightHand { get => this[Part.RightHand]; init => this[Part.RightHand] = value; }
    public Vector3 LeftWrist { get => this[Part.LeftWrist]; init => this[Part.LeftWrist] = value; }
    public Vector3 RightWrist { get => this[Part.RightWrist]; init => this[Part.RightWrist] = value; }
    public Vector3 LeftFoot { get => this[Part.LeftFoot]; init => this[Part.LeftFoot] = value; }
    public Vector3 RightFoot { get => this[Part.RightFoot]; init => this[Part.RightFoot] = value; }

    /// <summary>How far the left and right elbow are raised, from 0 to 1.</summary>
    public (float Left, float Right) Elbows { get => Two(Part.Elbows); init => this[Part.Elbows] = new(value.Left, value.Right, 0); }

    /// <summary>Degrees by which the toes point down.</summary>
    public (float Left, float Right) Toes { get => Two(Part.Toes); init => this[Part.Toes] = new(value.Left, value.Right, 0); }

    /// <summary>How far fingers and pointer are bent, from 0, spread, to 1, a fist.</summary>
    public (float Fingers, float Pointer) LeftFist { get => Two(Part.LeftFist); init => this[Part.LeftFist] = new(value.Fingers, value.Pointer, 0); }
    public (float Fingers, float Pointer) RightFist { get => Two(Part.RightFist); init => this[Part.RightFist] = new(value.Fingers, value.Pointer, 0); }

    /// <summary>The way through some moments. Extremes are held for a breath, nothing swings beyond them.</summary>
    public static Func<float, Stance> Through(bool loops, params (float Time, Stance Stance)[] moments)
    {
        var curves = new Curve[(int)Part.Count * 3];
        for (var i = 0; i < curves.Length; i++)
            curves[i] = Curve.Through([.. moments.Select(moment => (moment.Time, moment.Stance._parts[i / 3][i % 3]))], loops);
        return time =>
        {
            var parts = new Vector3[(int)Part.Count];
            for (var i = 0; i < curves.Length; i++)
                parts[i / 3][i % 3] = curves[i].At(time);
            return new(parts);
        };
    }

    Vector3 this[Part part]
    {
        get => _parts[(int)part];
        init => _parts[(int)part] = value;
    }

    (float, float) Two(Part part) => (this[part].X, this[part].Y);
}
