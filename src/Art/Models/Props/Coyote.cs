using System.Numerics;

namespace Art;

/// <summary>All ears and tail. It wags while it stands, and trots by its animator's "Speed".</summary>
public static class Coyote
{
    const float Hip = .5f, Stride = .36f;

    static readonly Finish Fur = 0xC98A4B, Pale = 0xFFF0CE, Dark = 0x4A2E22;
    static readonly string[] Legs = ["front left", "front right", "hind left", "hind right"];
    static readonly Rig Rig = new(["body", "tail", .. Legs]);

    static readonly Prop Body = new("body", mesh =>
    {
        mesh.Ball(new(0, .15f, 0), new(.27f, .27f, .58f), Fur).Ball(new(0, .14f, -.4f), new(.23f, .26f, .24f), Pale, 1)
            .Ball(new(0, .52f, -.58f), new(.29f, .26f, .27f), Fur)
            .Tube([new(0, .46f, -.72f), new(0, .42f, -1.08f)], .15f, Pale, .07f, 8).Ball(new(0, .44f, -1.09f), new(.07f), Dark, 1);
        foreach (var side in new[] { -1, 1 })
            mesh.Tube([new(side * .15f, .66f, -.54f), new(side * .25f, 1.08f, -.52f)], .13f, Fur.Shade(.8f), .01f)
                .Ball(new(side * .13f, .6f, -.8f), new(.04f, .055f, .03f), Dark, 1);
    });
    static readonly Prop Tail = new("tail", mesh => mesh.Ball(new(0, .05f, .3f), new(.14f, .14f, .36f), Fur, 1).Ball(new(0, .05f, .6f), new(.1f, .1f, .16f), Pale, 1));
    static readonly Prop Leg = new("leg", mesh => mesh.Tube([new(0, .1f, 0), new(0, .05f - Hip, 0)], .1f, Fur, .06f).Ball(new(0, .06f - Hip, -.04f), new(.08f, .06f, .12f), Dark, 1));

    static readonly AnimatorController Controller = new(Rig, [new("Speed", ParameterKind.Float)],
        new AnimatorLayer("gait", [new("Gait", new ClipBlend("Speed", (0, Gait("stand", .7f, 0)), (3, Gait("trot", Stride, 1))))], []));

    public static Node Make()
    {
        var body = Joint(Body, "body", new(0, Hip, 0));
        body.Add(Joint(Tail, "tail", new(0, .22f, .48f)));
        for (var i = 0; i < Legs.Length; i++)
            body.Add(Joint(Leg, Legs[i], new(i % 2 == 0 ? -.16f : .16f, 0, i < 2 ? -.34f : .34f)));
        return new("coyote") { body, new Animator(Controller) };
    }

    static Node Joint(Prop prop, string name, Vector3 place)
    {
        var node = prop.Moving();
        (node.Name, node.Transform.LocalPosition) = (name, place);
        return node;
    }

    /// <summary>Legs that lie across from each other swing together.</summary>
    static Clip Gait(string name, float seconds, float vigour)
    {
        var clip = new Clip(Rig, name, seconds, loops: true) { ["body"] = new() { Y = Swing(.04f * vigour) }, ["tail"] = new() { Yaw = Swing(28 - 18 * vigour) } };
        for (var i = 0; i < Legs.Length; i++)
            clip[Legs[i]] = new() { Pitch = Swing((i is 0 or 3 ? 42 : -42) * vigour) };
        return clip;

        Curve Swing(float far) => Curve.Through([(0, far), (seconds / 2, -far), (seconds, far)], loops: true);
    }
}
