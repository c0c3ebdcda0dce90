using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>A giant alligator whose mouth all traffic comes out of. He has been told that it's a job.</summary>
static class Kevin
{
    /// <summary>South of the level's origin: right before the northernmost lots.</summary>
    public const float Place = -33.2f;

    /// <summary>Metres from his mouth to where boats can't be seen in him any more.</summary>
    public const float Throat = 11;

    const float Hinge = -9, Gape = 17, Palate = 1.6f;

    static readonly Finish Green = Satin(0x7DB043), Dark = Satin(0x5B8A34), Belly = Satin(0xE9DC92), Gums = Satin(0xE8707A), Tooth = Satin(0xFFFBEA);

    static readonly Prop UpperJaw = new("upper jaw", Build), Eye = new("eye", mesh => mesh
        .Ball(default, new(1.2f, 1.2f, 1.15f), Lamp(0xFFF0A0), 3).Ball(new(0, .25f, .9f), new(.3f, .8f, .36f), 0x1B2520, 2)
        .Ball(new(-.16f, .85f, 1.05f), new(.16f, .18f, .14f), Lamp(0xFFFFFF), 1));

    /// <summary>All of him. A player who comes here first takes him for a hill, until it opens its eyes, and its mouth.</summary>
    public static readonly Prop Gate = new("kevin", mesh =>
    {
        LowerJaw(mesh);
        Body(mesh);
    })
    {
        Life = () => [Jaw()],
    };

    /// <summary>His head alone, for places without room for the rest.</summary>
    public static readonly Prop Face = new("kevin's face", LowerJaw) { Life = () => [Jaw()] };

    static Node Jaw()
    {
        var jaw = UpperJaw.Standing();
        foreach (var side in new[] { -1, 1 })
            jaw.Add(Eye.Standing().At(side * 2.2f, 2.9f, 2.7f).Arriving(Debut.OpensEyes), Lid(side, side * 1.3f));
        return jaw.At(0, Palate, Hinge).Turned(0, Gape).Arriving(Debut.Lifts(new(-Gape, 0, 0)));
    }

    /// <summary>The lower jaw, so flat that boats glide over his tongue.</summary>
    static void LowerJaw(MeshBuilder mesh)
    {
        mesh.Slab(-4.9f, 4.9f, -9, 3, -.5f, .735f, 2.8f, Belly, .02f).Slab(-3.9f, 3.9f, -8, 2.3f, 0, .25f, 2, Gums, .01f);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Tube([new(side * 2.9f, .1f, 2.5f), new(side * 4.2f, .25f, 1.3f), new(side * 4.45f, .5f, -1.5f), new(side * 4.5f, .8f, -9)], .45f, Belly, .7f, 8);
            for (var i = 0; i < 6; i++)
                mesh.Lathe(new(side * (4.15f + i * .05f), .5f, 1.1f - i * 1.5f), [(.42f, 0), (.28f, .6f), (.03f, 1.2f)], [Tooth], 8, Caps.Top);
        }
    }

    static void Build(MeshBuilder mesh)
    {
        mesh.Loft([Snout(0, -.35f), Snout(.35f, 0), Snout(1.1f, -.05f), Snout(1.75f, -.7f), Snout(2, -1.5f)], [Green], Caps.Both);
        for (var i = 0; i < 6; i++)
            foreach (var side in new[] { -1, 1 })
                Fang(mesh, side * (3.2f + .12f * i), 10.6f - i * 1.5f);
        for (var i = -1; i <= 1; i++)
            Fang(mesh, i * 1.5f, 11.4f);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Ball(new(side * 1.35f, 2.05f, 10.1f), new(.85f, .6f, .8f), Green, 2).Ball(new(side * 1.4f, 2.35f, 10.5f), new(.3f, .2f, .3f), 0x2F4A1E, 1);
            mesh.Ball(new(side * 2.2f, 2.5f, 2.1f), new(1.55f, 1.6f, 1.5f), Green, 3);
            for (var row = 0; row < 6; row++)
                mesh.Ball(new(side * .7f, 2.1f, 4.6f + row * .95f), new(.32f, .22f, .34f), Dark, 1);
        }
    }

    /// <summary>An eyelid. He blinks with one eye at a time: somebody has to look after the boats.</summary>
    static Node Lid(int side, float later) => new Prop("lid", mesh => mesh.Lathe(default, [(1.6f, .1f), (1.58f, .5f), (1.15f, 1.1f), (.1f, 1.45f)], [Dark], 20, Caps.Top))
        .Moving().At(side * 2.22f, 2.75f, 2.35f).Doing(time => new(default, Rotations.Euler((time + later + 5) % 5.2f < .22f ? -70 : 4, 0, side * 8)));

    static void Fang(MeshBuilder mesh, float x, float z)
    {
        using (mesh.At(x, .2f, z, pitch: 180))
            mesh.Lathe(default, [(.42f, 0), (.3f, .6f), (.03f, 1.3f)], [Tooth], 8, Caps.Top);
    }

    /// <summary>From the hinge forwards: wide cheeks, and a round nose.</summary>
    static Vector3[] Snout(float y, float grow) => [.. Ring.Circle(y, 1, 28).Select(point =>
    {
        var back = (1 - point.Z) / 2;
        var wide = back < .5f ? float.Lerp(3.5f, 3, back * 2) : float.Lerp(3, 4.6f, back * 2 - 1);
        return new Vector3(point.X * (wide + grow), y, 5.8f + point.Z * (6.2f + grow));
    })];

    /// <summary>His long back, which bends aside so that one sees it.</summary>
    static void Body(MeshBuilder mesh)
    {
        const float wide = 4.9f, deep = -.6f, step = 3;
        const int joints = 20;
        Vector3[] spine = [.. Enumerable.Range(0, joints).Select(i => new Vector3(MathF.Pow(i * step / 36, 2.5f) * 14, deep, Hinge + 1 - i * step))];
        mesh.Tube(spine, wide, Green, sides: 20);
        for (var i = 1; i < spine.Length - 1; i++)
        {
            if (i % 2 == 0)
                mesh.Tube([Vector3.Lerp(spine[i], spine[i - 1], .3f), spine[i], Vector3.Lerp(spine[i], spine[i + 1], .3f)], wide + .05f, Green.Shade(.84f), sides: 20);
            foreach (var side in new[] { -1, 1 })
                mesh.Lathe(spine[i] + new Vector3(side * 1.5f, wide - .5f, 0), [(.75f, 0), (.5f, .5f), (.05f, 1.3f)], [Dark], 5, Caps.Top);
        }
        var tail = spine[^1] - spine[^2];
        mesh.Tube([spine[^1], spine[^1] + tail * 4, spine[^1] + tail * 9 + new Vector3(0, 0, 8)], wide, Green, .4f, 16);
    }
}
