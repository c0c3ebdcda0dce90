using System.Numerics;

namespace Events;

/// <summary>The elephant that tidies up. What it can see, it wants.</summary>
static class Elephant
{
    static readonly Finish Skin = Finish.Satin(0x6FA8F0), Fold = Finish.Satin(0x5A92DE), Ink = 0x1B2545;

    /// <summary>The head without its ears, which flap.</summary>
    public static readonly Prop Head = new("elephant", mesh =>
    {
        using (mesh.Soft())
            mesh.Ball(new(0, .1f, 0), new(1.55f, 1.35f, 1.35f), Skin, 3);
        foreach (var side in new[] { -1, 1 })
            mesh.Ball(new(side * .56f, .52f, 1.08f), new(.4f, .46f, .26f), 0xFFFFFF, 2).Ball(new(side * .5f, .34f, 1.3f), new(.2f, .25f, .12f), Ink, 2)
                .Ball(new(side * .5f - .07f, .45f, 1.41f), new(.07f, .07f, .04f), Finish.Lamp(0xFFFFFF), 1)
                .Tube([new(side * .95f, .92f, 1), new(side * .55f, 1.14f, 1.12f), new(side * .18f, 1.02f, 1.22f)], .09f, Fold.Shade(.6f), .06f, 6)
                .Tube([new(side * .72f, -.45f, .95f), new(side * .8f, -.8f, 1.3f), new(side * .74f, -.82f, 1.7f)], .17f, 0xFFFDF2, .05f, 8);
        for (var i = -1; i <= 1; i++)
            mesh.Tube([new(i * .1f, 1.35f, .1f), new(i * .28f, 1.78f, .2f), new(i * .5f, 1.95f, .3f)], .08f, 0x39404F, .02f, 5);
    }) { IsLively = true };

    public static readonly Prop LeftEar = Ear(-1), RightEar = Ear(1);

    /// <summary>The long trunk, which hangs down before the case of toys.</summary>
    public static readonly Prop Trunk = new("trunk", mesh =>
    {
        Vector3[] way =
        [
            new(0, .1f, 0), new(0, -.3f, .75f), new(.02f, -1.1f, 1), new(.04f, -1.9f, .75f), new(-.1f, -2.7f, .6f), new(.1f, -3.4f, .65f), new(0, -4, .8f),
        ];
        for (var i = 0; i + 1 < way.Length; i++)
            mesh.Tube([way[i], way[i + 1]], .42f - i * .02f, i % 2 == 0 ? Skin : Fold, .4f - i * .02f, 12);
        mesh.Lathe(new(0, -4.5f, .85f), [(.62f, 0), (.66f, .1f), (.4f, .5f)], [Toy.Pink], 16);
    }) { IsLively = true };

    /// <summary>A trunk for small pictures of the head, above buttons and quests.</summary>
    public static readonly Prop ShortTrunk = new("short trunk", mesh =>
    {
        Vector3[] way = [new(0, .1f, .9f), new(.02f, -.2f, 1.62f), new(.08f, -.8f, 1.86f), new(.04f, -1.4f, 1.84f), new(-.12f, -1.95f, 1.8f), new(-.2f, -2.35f, 1.82f)];
        for (var i = 0; i + 1 < way.Length; i++)
            mesh.Tube([way[i], way[i + 1]], .44f - i * .02f, i % 2 == 0 ? Skin : Fold, .42f - i * .02f, 14);
        mesh.Lathe(new(-.22f, -2.7f, 1.82f), [(.6f, 0), (.64f, .1f), (.38f, .42f)], [Toy.Pink], 18);
    });

    static Prop Ear(int side) => new("ear", mesh => mesh
        .Ball(new(side * .85f, 0, 0), new(1.08f, 1.24f, .16f), Skin.Shade(.92f), 2).Ball(new(side * .85f, -.02f, .1f), new(.8f, .92f, .12f), Toy.Pink, 2)) { IsLively = true };
}
