using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The parts of a raccoon.</summary>
static class Raccoons
{
    static readonly Finish Fur = 0x98A0BA, Dark = 0x353B58, Pale = 0xF4F5FB, Nose = Satin(0x20243A), Inside = 0xE8A8A4;

    /// <summary>A head that looks to the front; about two metres wide.</summary>
    /// <param name="gaze">Where the eyes look.</param>
    /// <param name="smile">From -1, worried, to 1.</param>
    /// <param name="lids">How far the eyes are closed.</param>
    public static void Head(MeshBuilder mesh, Vector2 gaze, float smile = 1, float lids = 0)
    {
        mesh.Ball(default, new(1.14f, .88f, .84f), Fur, 4);
        foreach (var side in new[] { -1, 1 })
        {
            Cheek(mesh, side);
            Eye(mesh, side, gaze, lids);
            mesh.Ball(new(side * .76f, .74f, -.06f), new(.33f, .36f, .17f), Pale, 3).Ball(new(side * .76f, .72f, 0), new(.29f, .31f, .15f), Fur, 3)
                .Ball(new(side * .75f, .69f, .1f), new(.18f, .21f, .08f), Inside);
        }
        mesh.Ball(new(0, .46f, .6f), new(.13f, .36f, .24f), Dark, 3);
        mesh.Ball(new(0, -.3f, .78f), new(.42f, .31f, .4f), Pale, 4).Ball(new(0, -.15f, 1.15f), new(.18f, .13f, .12f), Nose, 3).Ball(new(-.05f, -.1f, 1.25f), new(.05f, .03f, .03f), Lamp(0xFFFFFF), 1);
        mesh.Tube([.. Enumerable.Range(-6, 13).Select(i => new Vector3(i * .05f, -.42f + i * i / 360f * smile, 1.13f - i * i / 360f))], .03f, Nose, sides: 8);
        if (smile > .9f)
            mesh.Box(new(.09f, -.5f, 1.12f), new(.09f, .09f, .04f), 0xFFFFFF, .015f);
    }

    /// <summary>A round belly, from the neck down.</summary>
    public static void Body(MeshBuilder mesh, float height) => mesh
        .Ball(new(0, -height / 2, 0), new(.92f, height * .62f, .62f), Fur, 4).Ball(new(0, -height / 2, .2f), new(.66f, height * .5f, .5f), Pale, 4);

    /// <summary>A hand with its fingers around something.</summary>
    public static void Paw(MeshBuilder mesh)
    {
        mesh.Ball(default, new(.34f, .3f, .26f), Dark, 3);
        for (var finger = 0; finger < 4; finger++)
        {
            var x = -.24f + finger * .16f;
            mesh.Tube([new(x, .08f, .2f), new(x * 1.04f, -.08f, .31f), new(x, -.25f, .26f)], .095f, Dark, .075f, 10).Ball(new(x, -.25f, .26f), new(.075f), Dark, 1);
        }
    }

    static void Cheek(MeshBuilder mesh, int side)
    {
        mesh.Ball(new(side * .74f, -.3f, .16f), new(.5f, .42f, .5f), Pale, 3);
        for (var i = 0; i < 3; i++)
            mesh.Tube([new(side * .72f, -.1f - i * .2f, .2f), new(side * (1.08f - i * .05f), -.14f - i * .24f, .17f), new(side * (1.36f - i * .13f), -.13f - i * .27f, .1f)], .24f, Pale, .015f, 12);
    }

    static void Eye(MeshBuilder mesh, int side, Vector2 gaze, float lids)
    {
        using (mesh.At(side * .44f, .03f, .6f, roll: side * -16))
            mesh.Ball(default, new(.5f, .33f, .29f), Dark, 3);
        using (mesh.At(side * .86f, -.12f, .4f, roll: side * -28))
            mesh.Ball(default, new(.32f, .2f, .25f), Dark, 3);
        using (mesh.At(side * .45f, .4f, .56f, roll: side * -14))
            mesh.Ball(default, new(.42f, .13f, .2f), Pale, 3);
        mesh.Ball(new(side * .36f, .07f, .84f), new(.2f, .235f, .09f), Satin(0xFFFFFF), 3);
        Vector3 eye = new(side * .34f + gaze.X, .06f + gaze.Y, .915f);
        mesh.Ball(eye, new(.13f, .155f, .035f), Satin(0x9A5A22), 3).Ball(eye + new Vector3(0, 0, .022f), new(.085f, .105f, .03f), 0x14162A)
            .Ball(eye + new Vector3(-.05f, .06f, .05f), new(.04f), Lamp(0xFFFFFF), 1);
        if (lids > 0)
            mesh.Ball(new(side * .36f, .305f - lids * .1f, .86f), new(.22f, .05f + lids * .1f, .12f), Dark, 3);
    }
}
