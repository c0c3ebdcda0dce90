using System.Collections.Concurrent;

namespace Events;

/// <summary>The parts of the salesman that don't move, and his heads.</summary>
static class SalesmanModels
{
    static readonly MeshShelf<(string, Guise?)> Meshes = new();

    static readonly Sign NameTag = SignPainter.Paint(1.7f, .96f, canvas =>
    {
        canvas.Fill(Shape.Box(0, 0, 170, 96), 0xFFFFFF);
        canvas.Fill(Shape.Box(0, 0, 170, 40), 0xE0343E);
        canvas.Text("HELLO, I AM", 85, 28, 23, 0xFFFFFF);
        canvas.Text("1 PERSON", 85, 80, 33, 0x1B2545);
    }, fillsScreen: true);

    public static Mesh Upper(Guise guise) => Build("upper head", guise, mesh =>
    {
        Raccoons.Head(mesh, new(-.07f, .05f));
        guise.Dress(mesh);
    });

    public static Mesh Middle() => Build("middle head", null, mesh => Raccoons.Head(mesh, new(.05f, .05f), .2f));

    /// <summary>The tired head of the raccoon at the bottom, who carries the other two.</summary>
    public static Mesh Lower() => Build("lower head", null, mesh => Raccoons.Head(mesh, new(0, .07f), -.9f, .6f));

    public static Mesh Bodies() => Build("bodies", null, mesh =>
    {
        foreach (var (y, size, height) in new[] { (4.75f, 1.12f, 2.5f), (1.15f, 1.16f, 3), (-3.9f, 1.2f, 2.4f) })
            using (mesh.At(0, y, .1f, scale: size))
                Raccoons.Body(mesh, height);
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(side * 1.42f, -.34f, 1.5f, roll: side * 8, scale: .8f))
                Raccoons.Paw(mesh);
        using (mesh.At(0, 3.35f, 1.02f, roll: -4))
            mesh.Box(new(0, -.53f, -.05f), new(1.82f, 1.08f, .08f), 0xE0343E, .03f).Picture(Side.Upright(new(0, -.47f, .035f), 1.7f, .96f), NameTag.UpperLeft, NameTag.LowerRight, 0xFFFFFF);
    });

    /// <summary>The outside of the coat, as it is seen from behind.</summary>
    public static Mesh Back(Guise guise) => Build("back", guise, mesh =>
    {
        for (var fold = -3; fold <= 3; fold++)
            mesh.Tube([new(fold * .5f, 4.4f, -1.6f), new(fold * .62f, 2, -1.9f), new(fold * .72f, -2, -1.95f), new(fold * .8f, -6.9f, -1.85f)], .62f, guise.Coat, sides: 16);
    });

    static readonly ConcurrentDictionary<Guise, Art.Sign> Boards = [];

    /// <summary>What is around the salesman's back: a string of lamps, and what he calls a price list.</summary>
    public static Mesh Place(Guise guise) => Build("place", guise, mesh =>
    {
        mesh.Quad(new(-2.2f, -7.4f, -1.1f), new(2.2f, -7.4f, -1.1f), new(2.2f, 4.2f, -1.1f), new(-2.2f, 4.2f, -1.1f), guise.Back);
        for (var i = -2; i <= 2; i++)
            mesh.Tube([new(i * .8f, 4, -1.2f), new(i * .84f, -1, -1), new(i * .9f, -7.4f, -1.2f)], .3f, guise.Back.Shade(1.2f), sides: 12);
        mesh.Lights(new(-18, 8.4f, -2.6f), new(-6, 8, -2.6f), .5f, 12).Lights(new(-6, 8, -2.6f), new(6, 8.2f, -2.6f), .6f, 12, 2).Lights(new(6, 8.2f, -2.6f), new(18, 8, -2.6f), .5f, 12, 1);
        var board = Boards.GetOrAdd(guise, _ => SignPainter.Paint(2.5f, 1.34f, canvas =>
        {
            canvas.Fill(Shape.Box(0, 0, 250, 134), 0xFFE2A6, 0xF4BE74);
            canvas.Text("MONEY", 78, 50, 33, 0x8A2A1E);
            canvas.Line(Shape.Path("M16 41 L142 35"), 7, 0xE0343E);
            canvas.Text(guise.Word, 125, 112, 35, 0x8A2A1E);
        }, fillsScreen: true));
        using (mesh.At(-3.28f, 6.35f, -.2f, roll: -4))
        {
            foreach (var x in new[] { -1.05f, 1.05f })
                mesh.Tube([new(x, .6f, 0), new(x, 1.75f, -.6f)], .035f, 0xE9C48A);
            mesh.Box(new(0, -.78f, -.06f), new(2.72f, 1.5f, .16f), 0x8A4E26, .07f).Picture(Side.Upright(new(0, -.7f, .105f), 2.5f, 1.34f), board.UpperLeft, board.LowerRight, 0xFFFFFF);
        }
    });

    static Mesh Build(string name, Guise? guise, Action<MeshBuilder> build) => Meshes.Get((name, guise), () =>
    {
        var mesh = new MeshBuilder { CloseUp = true };
        build(mesh);
        return mesh.Build(name);
    });
}
