using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The slot machine of the harbor, and the Don's most honest employee. He has one arm, and it's in your pocket.</summary>
static class OneArmedBandit
{
    static readonly Finish Suit = Satin(0x2E3A66), Red = Satin(0xE0303A), Gold = Satin(0xFFC24A), Shirt = Satin(0xFFF6E8), Skin = Satin(0xEFAE88);

    static readonly Prop Arm = new("arm", mesh => mesh
        .Tube([default, new(.85f, -.3f, .2f), new(1.05f, .4f, .45f), new(1, 1.2f, .6f)], .42f, Suit, .34f, 12)
        .Tube([new(1.01f, 1.1f, .58f), new(.99f, 1.35f, .62f)], .4f, Shirt, .4f, 12)
        .Ball(new(.98f, 1.6f, .66f), new(.4f), Satin(0xFFFFFF), 2).Cylinder(new(.98f, 1.8f, .66f), .12f, .5f, Gold, sides: 10)
        .Ball(new(.98f, 2.5f, .66f), new(.46f), Red, 2)) { IsLively = true };

    static readonly Prop Hat = new("bandit's hat", mesh => mesh
        .Lathe(new(0, .52f, 0), [(1.95f, -.02f), (2, .06f), (1.3f, .16f)], [Suit], 32, Caps.Both, .92f)
        .Lathe(new(0, .6f, 0), [(1.2f, 0), (1.22f, .34f)], [Red], 28, Caps.None, .95f)
        .Lathe(new(0, .92f, 0), [(1.2f, 0), (1.14f, .55f), (.85f, .85f), (.2f, .76f)], [Suit], 28, Caps.Top, .95f)) { IsLively = true };

    /// <summary>The bandit's head. The moustache knows the result first.</summary>
    static readonly Prop Head = new("bandit's head", mesh =>
    {
        mesh.Ball(default, new(1.2f, 1.1f, 1), Skin, 3).Ball(new(0, -.12f, 1.1f), new(.26f, .24f, .22f), Skin.Shade(1.04f), 2);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .42f, .16f, .86f), new(.24f, .28f, .16f), 0xFFFFFF, 2).Ball(new(side * .38f, .1f, 1), new(.13f, .17f, .07f), 0x1B2545, 2)
                .Tube([new(side * .12f, -.32f, 1.04f), new(side * .5f, -.42f, .98f), new(side * .86f, -.22f, .8f)], .13f, 0x2A2230, .04f, 8)
                .Ball(new(side * 1.18f, 0, 0), new(.2f, .3f, .18f), Skin, 1);
    }) { IsLively = true };

    public static readonly Prop Model = new("one-armed bandit", mesh =>
    {
        mesh.Slab(-5, 5, -6, 5.6f, -.05f, .25f, 1.2f, 0xC4C8D4, .05f).Slab(-4.6f, 4.6f, -5.6f, 5.2f, .1f, .12f, 1, 0x8A2E3C, .005f, smoothing: 170);
        for (var i = 0; i < 11; i++)
            mesh.Ball(new(-4.6f + i * .92f, .3f, 5.35f), new(.16f), Lamp(0xFFD890), 1).Ball(new(-4.78f, .3f, -5.4f + i), new(.16f), Lamp(0xFFD890), 1)
                .Ball(new(4.78f, .3f, -5.4f + i), new(.16f), Lamp(0xFFD890), 1);
        using (mesh.At(0, .2f, -2, scale: 1.3f))
            Body(mesh);
        mesh.Person(4, Move.Amazed, -2.6f, 3.4f, 15, .2f).Person(13, Move.Cheer, 2.7f, 3.3f, -20, .2f);
    })
    {
        Life = () =>
        [
            new Node("bandit")
            {
                new Node("head") { Head.Moving(), Hat.Moving().Doing(time => new(new(0, LonelyGame.Salute(time), 0), Quaternion.Identity)) }
                    .At(0, 4.35f, .1f).Turned(0, 18).Doing(time => new(default, Rotations.Euler(0, MathF.Sin(time * .7f) * 16))),
                Arm.Moving().At(2.15f, 2.7f).Doing(time => new(default, Rotations.Euler(-62 * LonelyGame.Pull(time), 0))),
                Enumerable.Range(0, 3).Select(drum => LonelyGame.Drum.Moving().At(drum * 1.12f - 1.12f, 1.42f, .62f).Doing(time => LonelyGame.Spin(time, drum))).ToArray(),
            }.At(0, .2f, -2).Scaled(1.3f),
        ],
    };

    static readonly Prop Chest = new("bandit's chest", Body);

    public static Node Bust() => new("bandit") { Head.Standing(), Hat.Standing() };

    /// <summary>The bandit without his arm, for those who give him a longer one at his right shoulder.</summary>
    public static Node Armless() => new("bandit")
    {
        Chest.Standing(), Bust().At(0, 4.35f, .1f), Enumerable.Range(0, 3).Select(drum => LonelyGame.Drum.Standing().At(drum * 1.12f - 1.12f, 1.42f, .62f)).ToArray(),
    };

    /// <summary>Shoulders and chest, and a window where others have a waistcoat.</summary>
    static void Body(MeshBuilder mesh)
    {
        mesh.Loft([Ring.Rectangle(0, -2.1f, 2.1f, -1.1f, 1.1f, .6f), Ring.Rectangle(2.6f, -2.35f, 2.35f, -1.2f, 1.2f, .7f), Ring.Rectangle(3.3f, -2, 2, -1, 1, .7f),
            Ring.Rectangle(3.6f, -1.1f, 1.1f, -.7f, .7f, .5f)], [Suit], Caps.Top);
        for (var i = -6; i <= 6; i++)
            if (i != 0)
                mesh.Quad(new(i * .31f - .02f, .1f, 1.115f), new(i * .31f + .02f, .1f, 1.115f), new(i * .345f + .02f, 2.55f, 1.215f),
                    new(i * .345f - .02f, 2.55f, 1.215f), 0x8E9CCB);
        mesh.Quad(new(-.62f, 3.35f, 1.02f), new(0, 2.45f, 1.26f), new(.62f, 3.35f, 1.02f), new(0, 3.6f, .85f), Shirt)
            .Quad(new(-.16f, 3.3f, 1.1f), new(0, 2.5f, 1.3f), new(.16f, 3.3f, 1.1f), new(0, 3.45f, 1.05f), Red)
            .Flat(Side.Upright(new(0, .6f, 1.2f), 3.5f, 1.64f), 0x20243A);
        // Bars of the frame; the drums turn between them.
        foreach (var y in new[] { .48f, 2.2f })
            mesh.Box(new(0, y, 1.3f), new(3.8f, .22f, .5f), Gold, .08f);
        foreach (var x in new[] { -1.82f, 1.82f })
            mesh.Box(new(x, .5f, 1.3f), new(.22f, 1.8f, .5f), Gold, .08f);
    }
}
