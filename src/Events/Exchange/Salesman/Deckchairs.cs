using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The salesman on vacation. One person, three deckchairs.</summary>
static class Deckchairs
{
    static readonly Finish Wood = 0xC98A50, Paw = 0x353B58, Shades = Satin(0x20243A);

    static readonly Prop Beach = new("three deckchairs", mesh =>
    {
        mesh.Ball(new(0, -.24f, .5f), new(4.8f, .3f, 2.4f), 0xF4D594, 5);
        foreach (var (place, paint, smile) in new[] { (-1, 0xFF5E62, 1f), (0, 0x2E9BFF, .2f), (1, 0xFFB43A, -.9f) })
            using (mesh.At(place * 2.75f, 0, MathF.Abs(place) * .5f, place * -12))
                Guest(mesh, paint, smile);
        mesh.Ball(new(-1.35f, .42f, 2), new(.42f), Satin(0xFF8AC2), 3).Ball(new(-1.35f, .42f, 2), new(.2f, .43f, .43f), Satin(0xFFFFFF), 3);
    });

    public static ModelView View() => new(Beach.Standing()) { Lighting = Lighting.Portrait, Width = 10.6f, Middle = new(0, 1.55f, 0), Pitch = 9 };

    static void Guest(MeshBuilder mesh, int paint, float smile)
    {
        for (var stripe = -2; stripe <= 2; stripe++)
            mesh.Tube([new(stripe * .4f, 3.1f, -1.3f), new(stripe * .4f, 1, .1f), new(stripe * .4f, .75f, 1.2f)], .21f, stripe % 2 == 0 ? Satin(paint) : 0xFFF8E8, sides: 10);
        foreach (var side in new[] { -1, 1 })
            mesh.Tube([new(side * 1.14f, 3.3f, -1.4f), new(side * 1.14f, 0, 1)], .09f, Wood).Tube([new(side * 1.14f, 0, -1.3f), new(side * 1.14f, .8f, 1.4f)], .09f, Wood)
                .Ball(new(side * .42f, .95f, 1.55f), new(.27f, .34f, .22f), Paw, 3).Ball(new(side * .52f, 1.6f, .85f), new(.25f, .22f, .2f), Paw, 3);
        using (mesh.At(0, 2.35f, .1f, scale: .9f))
            Raccoons.Body(mesh, 1.7f);
        using (mesh.At(0, 2.95f, .1f, scale: .88f))
        {
            Raccoons.Head(mesh, default, smile);
            foreach (var side in new[] { -1, 1 })
                mesh.Ball(new(side * .4f, .08f, .93f), new(.34f, .25f, .1f), Shades, 3).Ball(new(side * .4f - .1f, .16f, 1.02f), new(.09f, .05f, .02f), Lamp(0xFFFFFF), 1);
            mesh.Tube([new(-.2f, .12f, 1), new(.2f, .12f, 1)], .045f, Shades);
        }
    }
}
