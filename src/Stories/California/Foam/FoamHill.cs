using static System.MathF;

namespace Stories;

/// <summary>What a fire crew leaves of a torchlight procession. White, loud and good-humoured.</summary>
static class FoamHill
{
    static readonly Finish White = new(Color.White, (Surface)76);

    public static readonly IReadOnlyList<(Prop Hill, float X, float Z)> All =
    [
        (new("foam hill", mesh => Heap(mesh, 2.75f, 1.35f, 260, 3, .78f)), .1f, -1.6f), (new("foam bank", mesh => Heap(mesh, 1.5f, .8f, 150, 8, .7f)), -2.4f, .4f),
        (new("foam bank", mesh => Heap(mesh, 1.6f, .9f, 150, 5, .7f)), 2.6f, -.2f), (new("foam bank", mesh => Heap(mesh, 1.7f, .9f, 230, 12, .66f)), .15f, .75f), (new("flecks", Flecks), 0, 1.6f),
    ];

    static void Heap(MeshBuilder mesh, float radius, float height, int count, int seed, float size = 1)
    {
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            var (turn, out_) = (i * 2.399f, Sqrt((i + .5f) / count));
            var up = height * Pow(Max(0, 1 - out_ * out_), .7f);
            var ball = (.2f + random.NextSingle() * .26f) * size * (1.15f - .4f * out_) * Min(1, radius);
            mesh.Ball(new(Cos(turn) * out_ * radius, up * (.75f + random.NextSingle() * .4f), Sin(turn) * out_ * radius * .8f), new(ball, ball * .88f, ball), White, 1);
        }
    }

    static void Flecks(MeshBuilder mesh)
    {
        var random = new Random(4);
        for (var i = 0; i < 26; i++)
        {
            var size = .07f + random.NextSingle() * .16f;
            mesh.Ball(new(random.NextSingle() * 6.4f - 3.2f, 0, random.NextSingle() * 4.4f - 1.6f), new(size * 1.3f, size * .6f, size), White, 2);
        }
    }
}
