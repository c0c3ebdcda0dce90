using System.Numerics;
using static Engine.Finish;

namespace Offers;

/// <summary>A pig on wheels with an open back for the gems. It looks along the Z axis.</summary>
static class PiggyModel
{
    /// <summary>Where the heap of gems stands.</summary>
    public static readonly Vector3 Trunk = new(0, 3.05f, -.35f);

    static readonly Finish Skin = Satin(0xFF8FB0), Snout = Satin(0xF26D9B), Tyre = 0x2A2F3E, Chrome = Paint(0xE6EDF8), Dark = Glass(0x1B2545);

    public static Mesh Heap => field ??= BuildHeap();

    public static Mesh Build(PiggySkin.Kind kind, Finish paint, Finish trim)
    {
        var mesh = new MeshBuilder { CloseUp = true };
        Pig(mesh);
        Chassis(mesh, Paint(paint), Paint(trim), kind);
        return mesh.Build("piggy bank");
    }

    static void Pig(MeshBuilder mesh)
    {
        mesh.Ball(new(0, 1.85f, 0), new(1.6f, 1.42f, 1.95f), Skin, 3);
        using (mesh.At(0, 1.8f, 1.72f, pitch: -90))
            mesh.Cylinder(default, .56f, .5f, Snout, sides: 24, bevel: .14f);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Ball(new(side * .2f, 1.8f, 2.21f), new(.09f, .17f, .04f), 0xA8305E);
            mesh.Ball(new(side * .62f, 2.48f, 1.5f), new(.2f, .26f, .14f), Dark);
            mesh.Ball(new(side * .62f - .05f, 2.58f, 1.61f), new(.07f), Lamp(0xFFFFFF));
            using (mesh.At(side * .95f, 2.85f, .95f, pitch: -22, roll: side * 26))
                mesh.Lathe(default, [(.48f, -.2f), (.42f, .25f), (.2f, .62f), (.03f, .76f)], [Snout], depthScale: .45f);
        }
        mesh.Tube([.. Enumerable.Range(0, 14)
            .Select(i => new Vector3(MathF.Sin(i * .8f) * .17f, 2.2f + MathF.Cos(i * .8f) * .17f + i * .02f, -1.85f - i * .035f))], .07f, Snout);
        mesh.Lathe(Trunk with { Y = 2.8f }, [(.98f, 0), (1.04f, .42f), (.96f, .5f), (.84f, .44f)], [Paint(0xF5AC2A)], 28, cap: 0x5A1E3E);
    }

    static void Chassis(MeshBuilder mesh, Finish paint, Finish trim, PiggySkin.Kind kind)
    {
        mesh.Box(new(0, .45f, 0), new(3.3f, .95f, 4), paint, .4f);
        mesh.Box(new(0, .42f, 2.02f), new(2.9f, .3f, .3f), Chrome, .13f);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Ball(new(side * 1.05f, 1.02f, 1.95f), new(.25f, .23f, .13f), Lamp(0xFFF3B0));
            foreach (var end in new[] { -1.25f, 1.25f })
                mesh.Axle(new(side * 1.6f, .56f, end), .56f, .5f, Tyre, 22, .14f).Axle(new(side * 1.63f, .56f, end), .3f, .52f, Chrome, bevel: .06f);
            for (var i = 0; i < 4; i++)
                if (kind == PiggySkin.Kind.Taxi)
                    mesh.Box(new(side * 1.63f, .75f + i % 2 * .22f, i * .26f - .39f), new(.1f, .22f, .26f), trim, .01f);
                else if (kind != PiggySkin.Kind.Racer)
                    mesh.Ball(new(side * 1.64f, .82f + i % 2 * .24f, i * .27f - .4f), new(.05f, .13f, .13f), trim);
            if (kind == PiggySkin.Kind.Racer)
                mesh.Box(new(side * .8f, 1.3f, -1.95f), new(.16f, 1.5f, .3f), trim, .05f).Ball(new(side * 1.64f, .92f, 0), new(.05f, .32f, .32f), trim);
        }
        if (kind == PiggySkin.Kind.Racer)
            mesh.Box(new(0, 2.75f, -2.05f), new(3.1f, .16f, .75f), paint, .07f);
        else if (kind == PiggySkin.Kind.Taxi)
            mesh.Box(new(0, 2.95f, 1.05f), new(.9f, .48f, .34f), Sign(0xFFD84A), .1f);
        else if (kind == PiggySkin.Kind.Van)
            Flower(mesh, trim);
        else
            foreach (var side in new[] { -1, 1 })
                mesh.Tube([new(side * .25f, 3, 1), new(side * .4f, 3.8f, 1.3f)], .05f, Tyre).Ball(new(side * .4f, 3.85f, 1.3f), new(.16f), paint);
    }

    static void Flower(MeshBuilder mesh, Finish heart)
    {
        var middle = new Vector3(0, 3.1f, 1.25f);
        mesh.Ball(middle + new Vector3(0, 0, .06f), new(.17f), heart);
        for (var i = 0; i < 6; i++)
            mesh.Ball(middle + new Vector3(MathF.Sin(i * MathF.Tau / 6), MathF.Cos(i * MathF.Tau / 6), 0) * .28f, new(.16f, .16f, .08f), 0xFFFFFF);
    }

    static Mesh BuildHeap()
    {
        var mesh = new MeshBuilder { CloseUp = true };
        for (var i = 0; i < 13; i++)
        {
            var (reach, height) = i < 7 ? (.58f, .32f) : i < 12 ? (.36f, .72f) : (0, 1.15f);
            using (mesh.At(MathF.Sin(i * 2.4f) * reach, height, MathF.Cos(i * 2.4f) * reach, i * 50, pitch: i * 37 % 60 - 30))
                mesh.Gem(default, .42f, 0x2FA4FF);
        }
        return mesh.Build("gems");
    }
}
