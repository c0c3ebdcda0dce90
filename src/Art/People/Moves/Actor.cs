using System.Numerics;

namespace Art;

/// <summary>Turns a movement, told by its stances, into curves for the joints.</summary>
static class Actor
{
    const int KeysPerSecond = 24;

    public static Clip Play(string name, float length, bool loops, Func<float, Stance> at, params ClipEvent[] events)
    {
        var count = Math.Max(2, (int)MathF.Ceiling(length * KeysPerSecond));
        var clip = new Clip(Physique.Rig, name, length, loops) { Events = events };
        // A loop ends with its first stance, so that not the smallest step shows where it closes.
        var stances = Enumerable.Range(0, count + 1).Select(key => at(loops && key == count ? 0 : length * key / count)).ToArray();
        var poses = stances.Select(Posture.Of).ToArray();
        foreach (var joint in Physique.Rig.Joints)
        {
            var turns = Unwound(poses.Select(pose => pose.GetValueOrDefault(joint, Quaternion.Identity)));
            clip[joint] = new()
            {
                Pitch = Line(key => -turns[key].X), Yaw = Line(key => -turns[key].Y), Roll = Line(key => turns[key].Z),
                X = joint == Physique.Body ? Line(key => stances[key].Body.X) : null,
                Y = joint == Physique.Body ? Line(key => stances[key].Body.Y) : null,
                Z = joint == Physique.Body ? Line(key => -stances[key].Body.Z) : null,
            };
        }
        return clip;

        Curve? Line(Func<int, float> value)
        {
            var points = Enumerable.Range(0, count + 1).Select(key => (Time: length * key / count, Value: value(key))).ToArray();
            var first = points[0].Value;
            if (!Array.TrueForAll(points, point => Math.Abs(point.Value - first) < 1e-3f))
                return Curve.Through(points, loops);
            return Math.Abs(first) < 1e-3f ? null : new(new CurveKey(0, first));
        }
    }

    /// <summary>Degrees around the axes. Of the ways to write a turn, each takes the one nearest to the last.</summary>
    static Vector3[] Unwound(IEnumerable<Quaternion> turns)
    {
        var last = Vector3.Zero;
        return [.. turns.Select(turn => last = Nearest(turn, last))];

        static Vector3 Nearest(Quaternion turn, Vector3 last)
        {
            var axis = new Vector3(turn.X, turn.Y, turn.Z);
            if (axis.Length() < 1e-5f)
                return last.Length() > 180 ? Vector3.Normalize(last) * 360 : Vector3.Zero;
            var angle = float.RadiansToDegrees(2 * MathF.Atan2(axis.Length(), turn.W));
            axis = Vector3.Normalize(axis);
            var (near, far) = (axis * angle, axis * (angle - 360));
            return Vector3.Distance(near, last) <= Vector3.Distance(far, last) ? near : far;
        }
    }
}
