using static Engine.Finish;

namespace Game;

/// <summary>Dottie puts everything on the burger.</summary>
static class TallBurger
{
    const float Table = .86f, Seconds = .34f;

    static readonly Finish Steel = Satin(0xC9CFD8);

    /// <summary>From the plate upwards, each with its height.</summary>
    static readonly (float Height, Action<MeshBuilder> Build)[] Layers =
    [
        (.1f, mesh => Disc(mesh, .34f, .1f, 0xF0A144)), (.03f, Lettuce), (.09f, Patty), (.025f, Cheese), (.03f, Tomato), (.09f, Patty),
        (.025f, Cheese), (.2f, mesh => Street.Tire(mesh, 0, 0, 0, .38f, .2f)), (.09f, Patty), (.03f, Lettuce),
        (.46f, mesh => Plants.PricklyPear.AddTo(mesh, 0, 0, scale: .5f)), (.09f, Patty),
        (.28f, mesh =>
        {
            using (mesh.At(turn: 70, scale: .17f))
                Cars.Hatchback.Build(mesh, 0x2E8BFF, 0xFFFFFF);
        }),
        (.25f, Bun),
    ];

    public static void Play(Film film)
    {
        film.Sky = new(0x4FB4F4, 0xFFE3B0);
        film.Roadside(Land.Nevada, 14);
        film.Place(Buildings.Burgers, .4f, -5);
        film.Place(mesh =>
        {
            mesh.Lathe(new(0, 0, 4.2f), [(.3f, 0), (.26f, .05f), (.06f, .1f), (.06f, Table - .08f), (.9f, Table - .06f), (.9f, Table)],
                [Steel, Steel, Steel, Satin(0xE8392F), Satin(0xFFF4DF)], 40);
            mesh.Lathe(new(0, Table, 4.2f), [(.3f, 0), (.5f, .035f), (.47f, .035f), (.3f, .015f)], [0xFFFFFF], 32);
        });
        var dottie = film.Place(Cast.Dottie, -.58f, 3.1f, 174, 1.1f);
        dottie.Feel(Mood.Happy);
        dottie.Speak(true);

        var height = Stack(film);
        film.Look(0, new(new(0, 1.6f, 4), 2.3f, 0, 10));
        film.Say(.3, 1);
        film.Look(1.8, new(new(.1f, 1 + height / 2, 4), 3.1f, -6, 2), 3.4f);
        film.Say(2.9, 2);
        film.At(3, () => dottie.Speak(false));
        film.At(5.2, () => dottie.Feel(Mood.Starry));
        film.At(5.2, () => dottie.Do("Cheer"));
    }

    /// <summary>One layer falls upon the other. Answers how high they reach.</summary>
    static float Stack(Film film)
    {
        var tower = film.Place(new Node("tower"), 0, 4.2f, y: Table + .03f);
        var (top, second) = (0f, .4);
        foreach (var (height, build) in Layers)
        {
            var mesh = new MeshBuilder { CloseUp = true };
            build(mesh);
            var layer = new Node("layer") { new MeshRenderer { Mesh = mesh.Build("layer"), Material = SignPainter.Material, Moves = true } };
            layer.Transform.LocalPosition = new(0, 40, 0);
            tower.Add(layer);
            film.At(second, layer.MoveLocalYTo(top, Seconds).From(top + 4).Ease(Ease.InQuad));
            film.Sound(second + Seconds, Effects.Tap);
            top += height;
            second += Seconds;
        }
        film.During(2, 6, t => tower.Transform.LocalRotation = Rotations.Euler(0, 0, MathF.Sin(t * 26) * 2.5f * t));
        return top;
    }

    static void Disc(MeshBuilder mesh, float radius, float height, Finish finish) =>
        mesh.Lathe(default, [(radius * .9f, 0), (radius, height * .25f), (radius, height * .75f), (radius * .9f, height)],
            [Satin(finish.Shade(.88f)), Satin(finish)], 28);

    static void Patty(MeshBuilder mesh) => Disc(mesh, .36f, .09f, 0x7C4327);
    static void Tomato(MeshBuilder mesh) => Disc(mesh, .33f, .03f, 0xE6402C);
    static void Cheese(MeshBuilder mesh) => mesh.Slab(-.31f, .31f, -.31f, .31f, 0, .025f, .02f, Satin(0xFFC81E), .005f);

    static void Lettuce(MeshBuilder mesh) =>
        mesh.Loft([Ring.Shape(0, 36, i => .34f + i % 2 * .05f), Ring.Shape(.03f, 36, i => .36f + i % 2 * .05f)], [Satin(0x7BC943)], cap: Satin(0x8FDB50));

    static void Bun(MeshBuilder mesh)
    {
        mesh.Lathe(default, [(.32f, 0), (.36f, .03f), (.35f, .1f), (.28f, .18f), (.17f, .23f), (.05f, .25f)],
            [Satin(0xD98A35), Satin(0xF0A144), Satin(0xF0A144), Satin(0xF5AE55), Satin(0xF8B862)], 28, Caps.Top);
        for (var i = 0; i < 22; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var radius = .05f + .24f * MathF.Sqrt(i / 22f);
            mesh.Ball(new(cos * radius, .255f - 1.35f * radius * radius, sin * radius), new(.018f, .01f, .012f), 0xFFF3D6, 1);
        }
    }
}
