using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The city's machine: a clerk who wants the form in triplicate, and has an eye for each copy. The reels are in the eyes.</summary>
static class Clerk
{
    public static readonly Finish White = Satin(0xFFF8EC), Skin = Satin(0x7ED86A), Suit = Satin(0x3D5BA8), Coral = Satin(0xFF5E62), Wood = Satin(0xC98A4B);

    public static readonly Prop Head = new("clerk's head", mesh =>
    {
        mesh.Ball(default, new(3.4f, 1.8f, 1.5f), Skin, 3).Tube(Reel.Arc(.55f, -.14f, new(0, -1.3f, 1.16f)), .08f, Skin.Shade(.5f), sides: 8);
        foreach (var (place, turn) in Reel.Places)
            using (mesh.At(place.X, place.Y, place.Z, turn))
                Reel.Socket(mesh, Skin);
        foreach (var side in new[] { -1, 1 })
            mesh.Tube([new(side * 1.4f, 1.3f, 0), new(side * 1.9f, 2.3f, 0), new(side * 2.4f, 2.7f, 0)], .12f, Skin, sides: 8)
                .Ball(new(side * 2.5f, 2.8f, 0), new(.34f), Neon(0xFF8A3C), 2);
    }) { IsLively = true };

    /// <summary>The stamp is the lever.</summary>
    static readonly Prop Arm = new("clerk's arm", mesh => mesh
        .Tube([default, new(1.1f, .3f, .1f), new(1.2f, 1.8f, .2f)], .26f, Suit, sides: 10).Ball(new(1.2f, 2, .2f), new(.42f), Skin, 2)
        .Cylinder(new(1.2f, 2.3f, .2f), .22f, .8f, Wood, sides: 12).Box(new(1.2f, 1.45f, .2f), new(1.2f, .4f, .8f), Coral, .08f).Ball(new(1.2f, 3.2f, .2f), new(.4f), Wood, 2)) { IsLively = true };

    public static readonly Prop Desk = new("clerk", mesh =>
    {
        mesh.Lathe(default, [(.6f, -3.4f), (1.4f, -2.6f), (3.4f, -1.4f), (5.3f, -.75f), (5.5f, -.45f), (5.5f, -.12f), (5.4f, .02f), (5.1f, .06f)],
            [Neon(0xFFC24A), Satin(0xC9D4E6), Satin(0xC9D4E6), Neon(0x7CF0FF), Coral, White, White], 44, cap: 0xF2DCE4);
        mesh.Loft([Ring.Circle(.07f, 4.7f, 44), Ring.Circle(.07f, 4.45f, 44)], [Coral], Caps.None);
        mesh.Box(new(0, 0, -.6f), new(6, 2.4f, 3), White, .3f).Box(new(0, 2.2f, -.5f), new(6.5f, .36f, 3.4f), Satin(0xFF7A36), .12f)
            .Board(SignPainter.Word("FORM 777", 4.2f, 1.1f, SignColors.Red), 0, .7f, .96f, 0xFFF4DF, .1f, legs: false)
            .Lathe(new(0, 2.4f, -.8f), [(1.9f, 0), (2.1f, .5f), (1.7f, 1.1f)], [Suit], 26, Caps.Top, .62f);
    })
    {
        Life = () =>
        [
            new Node("head") { Head.Moving(), Reel.Eyes() }.At(0, 4.95f, -.7f).Turned(0, 20).Swaying(Vector3.UnitZ, 3, 5.5f),
            Arm.Moving().At(2.9f, 1.6f, -.4f).Doing(time => new(default, Rotations.Euler(Reel.Pull(time) * 34, 0, 0))),
        ],
    };
}
