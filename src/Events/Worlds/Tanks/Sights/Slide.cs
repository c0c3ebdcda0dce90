using System.Numerics;

namespace Events;

/// <summary>The slide that all traffic comes down, on either lane. The belt beside it takes everybody home.</summary>
static class Slide
{
    /// <summary>Where the slide ends, in metres to the south of the level's origin.</summary>
    public const float Foot = -64.5f;

    /// <summary>Metres from its foot to the platform, and to the curtain behind which tanks appear and disappear.</summary>
    public const float Length = 12, Curtain = 16;

    /// <summary>How far to the east of the slide's middle the belt is.</summary>
    public const float Belt = 5.6f;

    const float High = 5.8f, Half = 1.5f, Left = -4.6f, Right = 7.9f, Middle = (Left + Right) / 2;
    const int Steps = 16;

    static readonly Finish Rubber = 0x4A4C5C, Rib = 0x62657A, Arrow = Finish.Neon(0xFFE24A);

    /// <summary>The height of the slide at a distance from its foot.</summary>
    public static float Height(float along)
    {
        var share = Math.Clamp(along / Length, 0, 1);
        return High * share * share * (3 - 2 * share);
    }

    static readonly Prop Name = new(EventPoster.NameBoard, mesh =>
        mesh.Board(SignPainter.Word("MY TURN!", 5.6f, 1.4f, SignColors.Green), Middle, High + 3.3f, .5f - Curtain, Toy.Cream, .25f, legs: false));

    public static readonly Prop Model = new("slide", mesh =>
    {
        Tower(mesh);
        Way(mesh, -RoadCourse.Lane, Toy.Yellow, Toy.Red);
        Way(mesh, RoadCourse.Lane, Toy.Yellow, Toy.Red);
        Way(mesh, Belt, Rubber, Toy.Mint);
        for (var i = 1; i < Steps; i++)
            Ribs(mesh, i);
        for (var i = 0; i < 8; i++)
            mesh.Rock(new(i * .55f - 3.8f, .05f, .7f + i % 3 * .4f), new(.5f, .2f, .42f), 0xD8B070, i, .2f, 1);
    })
    {
        Life = () => [Name.Standing(), new Node("riders") { new SlideRide() }, .. WayHome.Riders()],
    };

    static void Tower(MeshBuilder mesh)
    {
        const float back = -Curtain, front = -Length + .4f;
        foreach (var x in new[] { Left, Right })
            foreach (var z in new[] { back, front })
                mesh.Box(new(x, 0, z), new(1.1f, High + 3, 1.1f), Toy.Blue, .14f)
                    .Lathe(new(x, High + 3, z), [(1.05f, 0), (1, .15f), (.08f, 1.9f)], [Toy.Red], 14, Caps.Both);
        mesh.Box(new(Middle, High - .62f, (back + front) / 2), new(Right - Left + .4f, .6f, front - back), Toy.Cream, .1f);
        // The curtain.
        mesh.Box(new(Middle, 0, back), new(Right - Left - .8f, High + 3, .5f), Toy.Violet, .1f);
        for (var i = -6; i <= 6; i++)
            mesh.Box(new(Middle + i * .95f, High + 3, back), new(.58f, .7f, .6f), i % 2 == 0 ? Toy.Red : Toy.Cream, .08f)
                .Box(new(Middle + i * .9f, High, back + .3f), new(.5f, 2.7f, .16f), i % 2 == 0 ? Toy.Pink : Toy.Violet, .06f);
    }

    static void Way(MeshBuilder mesh, float middle, Finish bed, Finish rail)
    {
        using (mesh.Soft(40))
            for (var i = 0; i < Steps; i++)
                mesh.Quad(At(i, middle - Half), At(i, middle + Half), At(i + 1, middle + Half), At(i + 1, middle - Half), bed);
        foreach (var side in new[] { -1, 1 })
        {
            var x = middle + side * (Half + .12f);
            mesh.Tube([.. Enumerable.Range(0, Steps + 1).Select(i => At(i, x, .38f))], .3f, rail, sides: 10);
            for (var i = 0; i < Steps; i++)
                if (side * middle > 0)
                {
                    Vector3 a = At(i, x + side * .2f, .3f), b = At(i + 1, x + side * .2f, .3f), c = a with { Y = 0 }, d = b with { Y = 0 };
                    mesh.Quad(c, a, b, d, rail.Shade(.85f)).Quad(a, c, d, b, rail.Shade(.85f));
                }
        }
    }

    /// <summary>A rib across the belt. Every third one has an arrow: it only goes home.</summary>
    static void Ribs(MeshBuilder mesh, int i)
    {
        Vector3 low = At(i, Belt, .04f), high = At(i + .35f, Belt, .04f), across = new(Half, 0, 0), tip = (At(i + 1, Belt) - At(i, Belt)) * .6f;
        mesh.Quad(low - across, low + across, high + across, high - across, Rib);
        if (i % 3 != 1)
            return;
        var (up, wing) = (new Vector3(0, .03f, 0), new Vector3(1.05f, 0, 0));
        mesh.Quad(low - wing + up, low + tip + up, high + tip + tip + up, high - wing + tip + up, Arrow)
            .Quad(low + tip + up, low + wing + up, high + wing + tip + up, high + tip + tip + up, Arrow);
    }

    static Vector3 At(float step, float x, float up = 0)
    {
        var along = step * Length / Steps;
        return new(x, Height(along) + .1f + up, -along);
    }
}
