using static Engine.Finish;

namespace Stories;

/// <summary>The forest that is driven away, with the animals that lived there.</summary>
static class ForestLoad
{
    static readonly Finish Snow = 0xF8FAFF;

    /// <summary>The load of each truck, from the last to the first. The deer on the last one looks back.</summary>
    public static readonly IReadOnlyList<Prop> Pieces = [.. Enumerable.Range(0, 8).Select(Piece)];

    static Prop Piece(int truck) => new("piece of forest", mesh =>
    {
        Passenger(mesh, -.5f, .3f, 1.15f, truck * 3 + 1);
        Passenger(mesh, .52f, 1.15f, 1, truck * 3 + 2);
        if (truck == 1)
            QuietLaneSights.Snowman(0xE8392F).AddTo(mesh, -.45f, 2.7f, 160, .72f, 1.2f);
        else if (truck > 0)
            Passenger(mesh, -.4f, 2.6f, 1.1f, truck * 3);
        else
        {
            Deer(mesh, -.42f, 2.55f, -10, 1.05f);
            Suitcase(mesh, .55f, 1.25f, 3, 12, 0x8A52D0);
        }
    });

    /// <summary>A pine in its ball of earth.</summary>
    static void Passenger(MeshBuilder mesh, float x, float z, float size, int variant)
    {
        using (mesh.At(x, 1.2f, z, variant * 50, size, roll: variant % 3 * 3 - 3))
        {
            mesh.Ball(new(0, .2f, 0), new(.62f, .42f, .62f), 0xC89A62, 2).Cylinder(new(0, .45f, 0), .17f, .9f, 0x7A4A30, .13f, 10);
            for (var i = 0; i < 4; i++)
            {
                float radius = 1.02f - i * .2f, y = .95f + i * .62f;
                var skirt = Ring.Shape(y, 16, point => point % 2 == 0 ? radius : radius * .8f);
                for (var point = 0; point < skirt.Length; point += 2)
                    skirt[point].Y -= .13f;
                using (mesh.At(turn: i * 21))
                    mesh.Loft([skirt, Ring.Circle(y + .98f, .05f, 16)], [new Finish(Color.Hex(0x2F8A5C)).Shade(.88f + i * .09f)], smoothing: 30)
                        .Loft([Ring.Circle(y + .5f, radius * .52f, 16), Ring.Circle(y + 1.0f, .06f, 16)], [Snow], smoothing: 40);
            }
        }
    }

    /// <summary>A deer with luggage.</summary>
    static void Deer(MeshBuilder mesh, float x, float z, float turn, float size)
    {
        Finish coat = 0xC8824A, pale = 0xFFF0D8, dark = 0x2E2220;
        using (mesh.At(x, 1.2f, z, turn, size))
        {
            mesh.Ball(new(0, .78f, -.1f), new(.34f, .36f, .56f), coat, 3).Tube([new(0, .95f, .25f), new(0, 1.35f, .42f)], .17f, coat, .14f, 14).Ball(new(0, 1.52f, .5f), new(.21f, .22f, .25f), coat, 3)
                .Ball(new(0, 1.44f, .72f), new(.12f, .1f, .14f), pale, 2).Ball(new(0, 1.49f, .84f), new(.05f, .04f, .04f), dark, 2);
            foreach (var side in new[] { -1, 1 })
            {
                mesh.Ball(new(side * .115f, 1.57f, .67f), new(.05f, .07f, .04f), dark, 2).Ball(new(side * .1f, 1.595f, .705f), new(.018f, .022f, .012f), 0xFFFFFF, 1)
                    .Tube([new(side * .1f, 1.7f, .42f), new(side * .2f, 1.98f, .4f), new(side * .16f, 2.2f, .42f)], .03f, 0xF0D8A8, .02f, 7)
                    .Tube([new(side * .19f, 1.92f, .4f), new(side * .34f, 2.08f, .42f)], .025f, 0xF0D8A8, sides: 6);
                using (mesh.At(side * .24f, 1.64f, .42f, roll: side * -28))
                    mesh.Ball(default, new(.15f, .065f, .05f), coat, 2);
                foreach (var leg in new[] { -.42f, .2f })
                    mesh.Tube([new(side * .17f, .6f, leg), new(side * .17f, 0, leg)], .07f, coat.Shade(.88f), .05f, 8);
            }
        }
    }

    static void Suitcase(MeshBuilder mesh, float x, float y, float z, float turn, int paint)
    {
        using (mesh.At(x, y, z, turn))
            mesh.Box(default, new(.62f, .42f, .22f), Satin(paint), .05f).Box(new(-.16f, -.005f, 0), new(.05f, .43f, .235f), 0xF4D8A0, .01f)
                .Box(new(.16f, -.005f, 0), new(.05f, .43f, .235f), 0xF4D8A0, .01f)
                .Tube([new(-.1f, .42f, 0), new(-.08f, .5f, 0), new(.08f, .5f, 0), new(.1f, .42f, 0)], .022f, 0x5A3426, sides: 7);
    }
}
