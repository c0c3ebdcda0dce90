using System.Numerics;

namespace Art;

/// <summary>What things of the landscape do all day. Each goes on from where the thing was put.</summary>
static class Antics
{
    /// <param name="speed">Degrees a second, counter-clockwise seen from the tip of its own axis.</param>
    public static Node Turning(this Node thing, Vector3 axis, float speed) => thing.Doing(time => new(default, Around(axis, time * speed)));

    public static Node Swaying(this Node thing, Vector3 axis, float degrees, float period) =>
        thing.Doing(time => new(default, Around(axis, Wave(time, period) * degrees)));

    /// <summary>Up and down, and a little from side to side.</summary>
    public static Node Floating(this Node thing, float metres, float period) =>
        thing.Doing(time => new(new Vector3(Wave(time, period * 2.3f) * .5f, Wave(time, period), 0) * metres, Quaternion.Identity));

    /// <summary>Round an oval, nose first; counter-clockwise seen from above.</summary>
    /// <param name="behind">Degrees of the round that it lags behind others.</param>
    public static Node Circling(this Node thing, Vector2 radii, float period, float behind = 0) => thing.Doing(time =>
    {
        var (sin, cos) = MathF.SinCos((time / period - behind / 360) * MathF.Tau);
        return new(new(cos * radii.X, 0, -sin * radii.Y), Rotations.Look(new(-sin * radii.X, 0, -cos * radii.Y)));
    });

    /// <param name="pose">Where the thing is, seen from its place at rest, by the seconds since it began.</param>
    public static Node Doing(this Node thing, Func<float, Pose> pose)
    {
        var antic = new Antic(new(thing.Transform.LocalPosition, thing.Transform.LocalRotation), pose);
        thing.Add(antic);
        antic.Show();
        return thing;
    }

    /// <summary>An effect that never ends.</summary>
    public static Node Always(this ParticleSystem effect)
    {
        effect.PlaysWhenEnabled = true;
        return new("effect") { effect };
    }

    static float Wave(float time, float period) => MathF.Sin(time / period * MathF.Tau);

    static Quaternion Around(Vector3 axis, float degrees) => Quaternion.CreateFromAxisAngle(axis, float.DegreesToRadians(degrees % 360));

    sealed class Antic(Pose rest, Func<float, Pose> pose) : Component
    {
        /// <summary>Seconds after which all begin again, before a float gets too coarse for a smooth movement.</summary>
        const double Round = 3600;

        double _time;

        protected override void OnUpdate()
        {
            _time = (_time + Delta) % Round;
            Show();
        }

        public void Show()
        {
            var (offset, turn) = pose((float)_time);
            (Transform.LocalPosition, Transform.LocalRotation) = (rest.Position + offset, rest.Rotation * turn);
        }
    }
}
