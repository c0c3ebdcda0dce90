using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The fossils at the bottom of the mines, and the chests that they have swallowed.</summary>
static class Fossils
{
    static readonly Finish Bone = 0xFFF0D0, Shade = 0xE8CFA4, Tooth = 0xFFFFFF, Hollow = 0x3A2440;
    static readonly MeshShelf<int> Meshes = new();
    static readonly Action<MeshBuilder>[] Kinds = [Dinosaur, Fish, Mole];

    /// <summary>Where the chest lies, from the middle of the last row.</summary>
    public static readonly Vector3 Lunch = new(.45f, -.47f, .02f);

    public static Mesh Of(int mine) => Meshes.Get(mine % Kinds.Length, () =>
    {
        var mesh = new MeshBuilder { CloseUp = true };
        using (mesh.At(.15f, .05f))
            Kinds[mine % Kinds.Length](mesh);
        using (mesh.At(3.72f, -.98f, .3f, roll: 2))
        {
            var sign = MineSigns.Last[mine % MineSigns.Last.Count];
            mesh.Box(new(0, -.05f, -.05f), new(2.42f, .6f, .1f), 0x8A4E26, .04f)
                .Picture(Side.Upright(new(0, 0, .06f), 2.3f, .5f), sign.UpperLeft, sign.LowerRight, Sign(0xFFFFFF));
        }
        return mesh.Build("fossil");
    });

    public static ChestModel Chest(int mine) => (mine % 3) switch { 0 => ChestModel.Red, 1 => ChestModel.Gold, _ => ChestModel.Violet };

    /// <summary>Ribs around the chest, closed at the bottom.</summary>
    static void Ribs(MeshBuilder mesh, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var x = 1.62f - i * .42f;
            var drop = 1.15f - MathF.Abs(i - 3) * .1f;
            var top = .74f - MathF.Abs(i - 2.5f) * .03f;
            mesh.Tube([new(x, top, .12f), new(x - .1f, top - .2f, .62f), new(x - .16f, top - drop * .6f, .72f), new(x - .05f, top - drop, .5f), new(x + .05f, top - drop - .1f, .25f)],
                .075f, Bone, .05f, 10);
        }
    }

    static void Spine(MeshBuilder mesh, params Vector3[] spine)
    {
        mesh.Tube(spine, .07f, Shade, .11f, 10);
        for (var i = 0; i < 26; i++)
        {
            var t = i / 25f * (spine.Length - 1.01f);
            var p = Vector3.Lerp(spine[(int)t], spine[(int)t + 1], t - (int)t);
            var size = .08f + .1f * MathF.Sin(i / 25f * MathF.PI);
            mesh.Ball(p, new(size * .8f, size, size), Bone).Box(p + new Vector3(0, size * .6f, 0), new(.07f, size * 1.5f, .1f), Bone, .03f);
        }
    }

    static void Eye(MeshBuilder mesh, Vector3 at) => mesh.Ball(at, new(.15f, .17f, .08f), Hollow).Ball(at + new Vector3(-.03f, .02f, .06f), new(.045f), Neon(0xFFD87A), 1);

    static void Dinosaur(MeshBuilder mesh)
    {
        Spine(mesh, new(4.75f, .1f, .1f), new(4.1f, -.2f, .1f), new(3.3f, -.12f, .1f), new(2.4f, .32f, .1f),
            new(1.3f, .72f, .1f), new(.1f, .78f, .1f), new(-1, .62f, .1f), new(-1.9f, .42f, .1f), new(-2.5f, .4f, .1f));
        Ribs(mesh, 7);
        mesh.Tube([new(1.9f, .5f, .3f), new(2.5f, -.2f, .55f), new(1.95f, -.72f, .5f), new(2.2f, -.95f, .5f), new(1.8f, -.98f, .55f)], .12f, Bone, .08f, 10)
            .Tube([new(-1.35f, .42f, .35f), new(-1.7f, 0, .6f), new(-1.95f, .1f, .6f), new(-2.1f, -.05f, .6f)], .07f, Bone, .05f, 10);
        // The skull, with a smile.
        mesh.Ball(new(-2.95f, .42f, .22f), new(.52f, .42f, .32f), Bone, 3).Box(new(-3.75f, .12f, .22f), new(1.3f, .4f, .48f), Bone, .14f, new(.9f, .85f));
        using (mesh.At(-3.55f, -.34f, .22f, roll: 9))
            mesh.Box(default, new(1.5f, .2f, .42f), Shade, .09f);
        for (var i = 0; i < 8; i++)
        {
            var x = -4.3f + i * .17f;
            using (mesh.At(x, .15f, .42f, roll: 180))
                mesh.Cylinder(default, .06f, .2f, Tooth, .005f, 8, 0);
            mesh.Cylinder(new(x + .06f, -.28f + (x + 3.55f) * .158f, .4f), .05f, .17f, Tooth, .005f, 8, 0);
        }
        Eye(mesh, new(-3.05f, .52f, .5f));
        mesh.Ball(new(-4.2f, .42f, .44f), new(.05f, .06f, .05f), Hollow, 1);
    }

    /// <summary>A fish.</summary>
    static void Fish(MeshBuilder mesh)
    {
        Spine(mesh, new(3.4f, .1f, .1f), new(2.2f, .35f, .1f), new(.8f, .68f, .1f), new(-.6f, .7f, .1f), new(-1.8f, .4f, .1f), new(-2.4f, .2f, .1f));
        Ribs(mesh, 8);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 5; i++)
                mesh.Tube([new(3.3f, .1f, .15f), new(3.9f + i * .08f, .1f + side * (.25f + i * .14f), .2f), new(4.5f - i * .04f, .1f + side * (.4f + i * .2f), .2f)], .06f, Bone, .03f, 8);
        for (var i = 0; i < 7; i++)
            mesh.Tube([new(1.4f - i * .34f, .8f, .1f), new(1.5f - i * .34f, 1.1f - MathF.Abs(i - 3) * .04f, .12f)], .05f, Shade, .02f, 8);
        // The skull, with an open mouth.
        mesh.Ball(new(-2.85f, .3f, .2f), new(.8f, .62f, .38f), Bone, 3);
        foreach (var (y, lean, stone) in new[] { (.3f, -12f, Bone), (-.34f, 22, Shade) })
            using (mesh.At(-3.72f, y, .22f, roll: lean))
                mesh.Box(default, new(1.25f, .22f, .46f), stone, .1f, new(.95f, .9f));
        for (var i = 0; i < 6; i++)
        {
            var x = -4.18f + i * .19f;
            using (mesh.At(x, .42f - i * .035f, .42f, roll: 180))
                mesh.Cylinder(default, .05f, .18f, Tooth, .005f, 8, 0);
            mesh.Cylinder(new(x + .08f, -.3f + i * .075f, .4f), .05f, .2f, Tooth, .005f, 8, 0);
        }
        Eye(mesh, new(-2.75f, .5f, .58f));
    }

    /// <summary>A mole that still wears its helmet.</summary>
    static void Mole(MeshBuilder mesh)
    {
        Spine(mesh, new(3.2f, -.4f, .1f), new(2.6f, .1f, .1f), new(1.4f, .68f, .1f), new(.1f, .8f, .1f), new(-1.1f, .62f, .1f), new(-2, .3f, .1f));
        Ribs(mesh, 7);
        foreach (var (x, y) in new[] { (2.3f, .3f), (-1.5f, .4f) })
        {
            mesh.Tube([new(x, y, .3f), new(x - .3f, y - .7f, .6f), new(x - .7f, -.8f, .6f)], .13f, Bone, .1f, 10);
            for (var claw = -2; claw <= 2; claw++)
                mesh.Tube([new(x - .7f, -.8f, .6f), new(x - 1.15f + MathF.Abs(claw) * .08f, -.85f + claw * .12f, .64f)], .06f, Tooth, .015f, 8);
        }
        mesh.Ball(new(-2.6f, .1f, .22f), new(.66f, .48f, .38f), Bone, 3);
        using (mesh.At(-3.1f, -.06f, .22f, roll: 90))
            mesh.Cylinder(default, .3f, .95f, Bone, .1f, 14);
        mesh.Ball(new(-4.08f, -.06f, .22f), new(.13f), 0xF2A0A8).Ball(new(-2.45f, .45f, .22f), new(.6f, .34f, .46f), Satin(0xFFC62E), 3)
            .Cylinder(new(-2.5f, .36f, .22f), .72f, .06f, Satin(0xFFC62E), sides: 24);
        mesh.Ball(new(-2.9f, .62f, .56f), new(.13f), Neon(0xFFF3B0), 2);
        Eye(mesh, new(-2.85f, .14f, .54f));
    }
}
