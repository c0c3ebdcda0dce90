using System.Numerics;

namespace Events;

/// <summary>Vivian's roses. They cover the bed until Victor digs them out.</summary>
sealed class RoseBed : Component
{
    const int Columns = 4, Rows = 3;

    static readonly Vector2 Plot = new(FlowerBed.Size / Columns, FlowerBed.Size / Rows);
    static readonly MeshShelf<int> Shelf = new();

    readonly List<(Node Bush, Node Earth)> _plots = [];

    /// <summary>Builds the models of all roses.</summary>
    public static object Rehearse() => Enumerable.Range(0, Columns * Rows).Select(rose => (BushOf(rose), EarthOf())).ToArray();

    /// <summary>Puts each rose into its place.</summary>
    public void Plant()
    {
        Clear();
        for (var i = 0; i < Columns * Rows; i++)
        {
            var place = new Vector3((i % Columns - (Columns - 1) / 2f) * Plot.X, 0, (i / Columns - (Rows - 1) / 2f) * Plot.Y);
            _plots.Add((Add("rose", BushOf(i), place), Add("earth", EarthOf(), place)));
        }
    }

    public void Clear()
    {
        Node.DestroyChildren();
        _plots.Clear();
    }

    /// <summary>Throws the roses out one by one, the nearest first.</summary>
    /// <param name="digger">Where somebody digs.</param>
    public Task Uproot(Vector3 digger, CancellationToken token) => Task.WhenAll(_plots.Select(async plot =>
    {
        var (bush, earth) = plot;
        var place = bush.Transform.LocalPosition;
        await Wait.UnscaledSeconds((Vector3.Distance(place, digger) - 1) * .26, token);
        foreach (var (what, count) in new[] { (Clods.Earth, 16), (Clods.Petals, 8) })
            Fx.Play(Node, Clods.Burst(what, Plot.X, count), Node.Transform.ToWorld(place + new Vector3(0, .3f, 0)));
        _ = earth.ScaleTo(new Vector3(1, 0, 1), .2f).Ease(Ease.Linear).Unscaled().Link(Node);
        // They fly away from him, and over the player's head.
        var aside = place.X * .5f + .3f;
        _ = bush.TurnTo(new(120, 40, aside * -140), .7f).Ease(Ease.Linear).Unscaled().Link(Node);
        _ = bush.ScaleTo(.1f, .7f).Ease(Ease.InCubic).Unscaled().Link(Node);
        await bush.MoveLocalTo(place + new Vector3(aside, 2.4f, .6f), .7f).Ease(Ease.OutCubic).Unscaled().Link(Node).Wait(token);
        bush.ActiveSelf = earth.ActiveSelf = false;
    }));

    Node Add(string name, Mesh mesh, Vector3 place)
    {
        var part = new Node(name) { new MeshRenderer { Mesh = mesh, Material = SignPainter.Material, Settles = true } };
        Node.Add(part);
        part.Transform.LocalPosition = place;
        return part;
    }

    static Mesh EarthOf() => Shelf.Get(-1, () =>
    {
        // They overlap a little, so that no grass is seen between them.
        var half = Plot / 2 + new Vector2(.004f);
        return new MeshBuilder { CloseUp = true }.Slab(-half.X, half.X, -half.Y, half.Y, 0, .19f, .001f, TurfModels.DeepSoil, .001f).Build("earth");
    });

    static Mesh BushOf(int rose) => Shelf.Get(rose, () =>
    {
        var (mesh, random) = (new MeshBuilder { CloseUp = true }, new Random(rose + 2));
        // What sticks to its roots is seen when it flies.
        mesh.Rock(new(0, .14f, 0), new(.24f, .16f, .24f), TurfModels.DeepSoil, rose, .2f).Rock(new(0, .52f, 0), new(.4f, .36f, .4f), 0x4C8450, rose, .16f, 2);
        const int roses = 9;
        for (var i = 0; i < roses; i++)
        {
            var (x, z) = MathF.SinCos(i * 2.4f + random.NextSingle() * .4f);
            var height = 1 - i / (float)roses;
            var wide = MathF.Sqrt(1 - height * height);
            Hedges.Rose(mesh, new Vector3(x * wide * .4f, .52f + height * .38f, z * wide * .4f), random, 1);
        }
        return mesh.Build("rose");
    });
}
