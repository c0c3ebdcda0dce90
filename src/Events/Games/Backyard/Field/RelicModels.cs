using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The models of the golden things in the ground. They lie flat, on cells that are a metre wide.</summary>
static class RelicModels
{
    static readonly Finish Gold = Paint(0xFFBE26), Bright = Paint(0xFFD65A), Deep = Paint(0xE88E14);
    static readonly MeshShelf<Relic> Shelf = new();

    /// <param name="cell">The width of a cell in metres. The caller scales the node with it.</param>
    public static Node Make(Relic relic, float cell)
    {
        if (relic.Picture is not { } picture)
            return new($"{relic.Reward}") { new MeshRenderer { Mesh = MeshOf(relic), Material = SignPainter.Material, Settles = true } };
        var small = new Node("picture") { new SpriteRenderer { Sprite = picture, Size = new(Math.Min(.72f, .62f / cell) * relic.Size.Y) } };
        small.Transform.LocalRotation = Rotations.Euler(90, 0);
        return new($"{relic.Reward}") { small };
    }

    static Mesh MeshOf(Relic relic) => Shelf.Get(relic, () =>
    {
        var mesh = new MeshBuilder { CloseUp = true };
        if (relic.Size.Y > 1)
            Medal(mesh);
        else
            Key(mesh, relic.Size.X);
        return mesh.Build($"{relic.Reward}");
    });

    static void Key(MeshBuilder mesh, int cells)
    {
        var (end, eye, thick) = (cells / 2f - .08f, cells > 1 ? .29f : .21f, cells > 1 ? .09f : .07f);
        var middle = -end + eye + thick;
        mesh.Tube([.. Enumerable.Range(0, 29).Select(i => new Vector3(middle + MathF.Cos(i * MathF.Tau / 28) * eye, 0, MathF.Sin(i * MathF.Tau / 28) * eye))], thick, Gold, sides: 12)
            .Tube([new(middle + eye, 0, 0), new(end, 0, 0)], thick * .9f, Gold, sides: 12)
            .Ball(new(middle + eye + thick * .6f, 0, 0), new(thick * 1.35f), Bright, 2);
        foreach (var (back, length) in new[] { (.09f, .3f), (.32f, .24f) })
            if (end - back * (cells > 1 ? 1 : .7f) is var x && x > middle + eye)
                mesh.Box(new(x, -thick * .7f, length / 2), new(thick * 1.6f, thick * 1.4f, length), Gold, .03f);
    }

    static void Medal(MeshBuilder mesh)
    {
        mesh.Lathe(default, [(.86f, 0), (.93f, .05f), (.93f, .12f), (.84f, .17f), (.75f, .17f), (.72f, .12f)], [Gold, Gold, Bright, Gold, Deep], 44, Caps.Top, cap: Paint(0xF7A41E));
        for (var i = 0; i < 8; i++)
            mesh.Ball(new(MathF.Sin(i * MathF.Tau / 8) * .49f, .13f, MathF.Cos(i * MathF.Tau / 8) * .49f), new(.08f, .055f, .08f), Glass(i % 2 == 0 ? 0xE8392F : 0x2FB4FF), 2);
        mesh.Ball(new(0, .12f, 0), new(.23f, .12f, .23f), Glass(0x3FD08A), 2);
    }
}
