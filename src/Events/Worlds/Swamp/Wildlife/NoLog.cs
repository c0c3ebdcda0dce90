using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>Alligators that look like logs. There are no real ones here.</summary>
static class NoLog
{
    static readonly Finish Green = Satin(0x7DA043), Dark = Satin(0x5B7A34);

    static readonly Prop Log = new("log", Back) { IsLively = true }, Eyelids = new("lids", Lids) { IsLively = true };

    /// <summary>A small one that keeps still.</summary>
    public static readonly Prop Young = new("no log", mesh =>
    {
        Back(mesh);
        Lids(mesh);
    });

    /// <summary>One that carries Buck, who explains the wildlife.</summary>
    public static readonly Prop WithBuck = new("log with buck", _ => { })
    {
        Life = () => [Floating(1.3f).Turned(180), Habit.Of(SwampHosts.Buck, "Explain", 5).At(0, SwampWater.Level + .45f, -.3f).Turned(180)],
    };

    /// <summary>One that dives when it is tapped, and comes up in the next of its haunts.</summary>
    /// <param name="haunts">Places to the east and south of where it lies first.</param>
    public static Prop Grown(params Vector2[] haunts) => new("grown log", _ => { }) { Life = () => [Shy(haunts)] };

    static Node Shy(Vector2[] haunts)
    {
        const float deep = -1.6f;
        var (log, tap, dives) = (Floating(1.2f), new MouseClickableObject(RaycastPriority.Ball), 0);
        log.Add(new Node("tap") { tap, new BoxCollider { Center = new(0, .5f, -.5f), Size = new(2.4f, 1.2f, 6) } });
        tap.PointerUpped += () =>
        {
            tap.IsLocked = true;
            var (x, z) = dives++ % (haunts.Length + 1) is var next && next < haunts.Length ? (haunts[next].X, haunts[next].Y) : (0, 0);
            _ = new Sequence(log)
                .Append(log.MoveLocalYTo(deep, .45f).Ease(Ease.InSine))
                .Call(() => log.Transform.LocalPosition = new(x, deep, z)).Interval(.5)
                .Append(log.MoveLocalYTo(0, .8f).Ease(Ease.OutBack))
                .Call(() => tap.IsLocked = false).Link(log);
        };
        return log;
    }

    static Node Floating(float size)
    {
        var (body, lids) = (Log.Moving(), Eyelids.Moving());
        body.Add(lids.Doing(time => new(new(0, time % 4.7f < .2f ? 0 : -.5f, 0), Quaternion.Identity)));
        return new Node("log") { body.Scaled(size).Floating(.05f, 3.4f) };
    }

    static void Back(MeshBuilder mesh)
    {
        const float y = SwampWater.Level;
        mesh.Ball(new(0, y, 0), new(.75f, .4f, 1.9f), Green, 2).Ball(new(0, y + .03f, -2.1f), new(.5f, .26f, .9f), Green, 2);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .36f, y + .4f, -1.3f), new(.3f, .32f, .3f), Green, 1)
                .Ball(new(side * .38f, y + .55f, -1.48f), new(.2f, .2f, .16f), Lamp(0xFFF0A0), 1).Ball(new(side * .38f, y + .59f, -1.62f), new(.06f, .14f, .06f), 0x1B2520, 0)
                .Ball(new(side * .18f, y + .29f, -2.75f), new(.13f), Green, 0);
        for (var i = 0; i < 5; i++)
            mesh.Lathe(new(0, y + .31f - i * .02f, -.5f + i * .5f), [(.2f, 0), (.02f, .3f)], [Dark], 4, Caps.Top);
    }

    static void Lids(MeshBuilder mesh)
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .38f, SwampWater.Level + .57f, -1.47f), new(.25f, .22f, .2f), Dark, 1);
    }
}
