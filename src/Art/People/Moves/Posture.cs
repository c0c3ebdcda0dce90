using System.Numerics;

namespace Art;

/// <summary>Bends arms and legs so that hands and feet are where a stance wants them.</summary>
static class Posture
{
    /// <summary>Where hands hang when nobody thinks of them, seen from the shoulder: (out, up, ahead).</summary>
    static readonly Vector3 HangingHand = new(.06f, -.395f, .03f);

    const float Reach = .998f;

    /// <summary>The turn of every joint that isn't at rest.</summary>
    public static Dictionary<string, Quaternion> Of(Stance stance)
    {
        var body = Tilt(stance.BodyTilt);
        var pose = new Dictionary<string, Quaternion>
        {
            [Physique.Body] = body, [Physique.Chest] = Tilt(stance.Chest), [Physique.Head] = Tilt(stance.Head),
        };
        AddArm(pose, -1, stance.LeftHand, stance.Elbows.Left, stance.LeftWrist, stance.LeftFist);
        AddArm(pose, 1, stance.RightHand, stance.Elbows.Right, stance.RightWrist, stance.RightFist);
        AddLeg(pose, -1, stance, stance.LeftFoot, stance.Toes.Left);
        AddLeg(pose, 1, stance, stance.RightFoot, stance.Toes.Right);
        return pose;
    }

    static void AddArm(Dictionary<string, Quaternion> pose, int side, Vector3 hand, float elbow, Vector3 wrist, (float Fingers, float Pointer) fist)
    {
        var target = Seen(HangingHand + hand, side);
        var away = Seen(new(.3f + elbow, -.5f + .8f * elbow, -.8f + .5f * elbow), side);
        var (upper, lower) = Bend(target, Physique.UpperArm, Physique.Forearm, away, 1);
        pose[Physique.Arm(side)] = upper;
        pose[Physique.Elbow(side)] = lower;
        pose[Physique.Hand(side)] = Tilt(new(wrist.X, side * wrist.Y, side * wrist.Z));
        // Palms look inwards.
        pose[Physique.Fingers(side)] = Rotations.Euler(0, 0, -side * 100 * fist.Fingers);
        pose[Physique.Pointer(side)] = Rotations.Euler(0, 0, -side * 100 * fist.Pointer);
    }

    static void AddLeg(Dictionary<string, Quaternion> pose, int side, Stance stance, Vector3 foot, float toes)
    {
        var body = Tilt(stance.BodyTilt);
        var ground = Physique.Hip(side) - new Vector3(0, Physique.Thigh + Physique.Shin, 0) + Seen(foot + Rolled(toes), side) - Seen(stance.Body, 1);
        var target = Vector3.Transform(ground, Quaternion.Conjugate(body)) - Physique.Hip(side);
        var (thigh, shin) = Bend(target, Physique.Thigh, Physique.Shin, -Vector3.UnitZ, -1);
        pose[Physique.Leg(side)] = thigh;
        pose[Physique.Knee(side)] = shin;
        // The sole stays level, however the leg is bent.
        pose[Physique.Foot(side)] = Quaternion.Conjugate(body * thigh * shin) * Tilt(new(toes, 0, 0));
    }

    /// <summary>How the ankle moves when the foot rolls over its ball, or over the heel, instead of through the ground.</summary>
    static Vector3 Rolled(float toes)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(toes));
        var ball = toes > 0 ? Physique.Ball : -Physique.Heel;
        return new(0, ball * sin + Physique.Ankle * (cos - 1), ball * (1 - cos) + Physique.Ankle * sin);
    }

    /// <summary>Two bones that hang down at rest, meeting a target. The joint between them moves away to one side.</summary>
    /// <param name="hinge">1 if the lower bone bends ahead, -1 if back.</param>
    static (Quaternion Upper, Quaternion Lower) Bend(Vector3 target, float upper, float lower, Vector3 away, int hinge)
    {
        var distance = Math.Clamp(target.Length(), Math.Abs(upper - lower) + .02f, (upper + lower) * Reach);
        var direction = Vector3.Normalize(target);
        var aside = Vector3.Normalize(away - direction * Vector3.Dot(away, direction));
        var cos = (upper * upper + distance * distance - lower * lower) / (2 * upper * distance);
        var first = direction * cos + aside * MathF.Sqrt(Math.Max(0, 1 - cos * cos));
        var second = Vector3.Normalize(direction * distance - first * upper);

        var x = Vector3.Normalize(Vector3.Cross(aside, direction)) * hinge;
        var z = Vector3.Cross(x, -first);
        var turn = Quaternion.CreateFromRotationMatrix(new(x.X, x.Y, x.Z, 0, -first.X, -first.Y, -first.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
        return (turn, Quaternion.CreateFromAxisAngle(Vector3.UnitX, hinge * MathF.Acos(Math.Clamp(Vector3.Dot(first, second), -1, 1))));
    }

    /// <summary>From (out, up, ahead) of one side to the axes of the world.</summary>
    static Vector3 Seen(Vector3 place, int side) => new(side * place.X, place.Y, -place.Z);

    /// <summary>From (bow, turn right, lean right).</summary>
    static Quaternion Tilt(Vector3 degrees) => Rotations.Euler(degrees.X, degrees.Y, -degrees.Z);
}
