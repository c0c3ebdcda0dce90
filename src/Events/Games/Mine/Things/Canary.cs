using static Engine.Finish;

namespace Events;

/// <summary>The canary in its cage, with a helmet on.</summary>
sealed class Canary : Component
{
    static readonly MeshShelf<string> Meshes = new();

    readonly Node _bird = Part("bird", mesh => mesh
        .Ball(new(0, .17f, 0), new(.11f, .1f, .1f), 0xFFE83A).Ball(new(.06f, .28f, .02f), new(.075f), 0xFFE83A)
        .Ball(new(.06f, .325f, .02f), new(.085f, .05f, .085f), Satin(0xE8392F)).Box(new(.14f, .25f, .04f), new(.07f, .03f, .04f), 0xFF7A1E, .01f)
        .Ball(new(.1f, .29f, .085f), new(.016f), 0x1B2545, 1));

    protected override void OnCreate() => Node.Add(Part("cage", Cage), _bird);

    /// <summary>The cage swings, and the canary hops.</summary>
    public void Worry()
    {
        Transform.KillTweens(completes: true);
        _bird.Transform.KillTweens(completes: true);
        var swing = new Sequence(Transform).Unscaled().Link(Node);
        foreach (var lean in new[] { 14, -11, 8, -5, 0 })
            swing.Append(this.RotateLocalTo(Rotations.Euler(0, 0, lean), .22f).Ease(Ease.InOutSine));
        var hops = new Sequence(_bird.Transform).Unscaled().Link(Node);
        for (var hop = 0; hop < 4; hop++)
            hops.Append(_bird.MoveLocalYTo(.16f - .72f, .11f).Ease(Ease.OutQuad)).Append(_bird.MoveLocalYTo(-.72f, .11f).Ease(Ease.InQuad));
    }

    static void Cage(MeshBuilder mesh)
    {
        mesh.Cylinder(default, .25f, .05f, MineColors.Brass, sides: 18).Ball(new(0, .56f, 0), new(.05f), MineColors.Brass)
            .Tube([new(0, .56f, 0), new(0, .72f, 0)], .015f, MineColors.Soot);
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 10);
            mesh.Tube([new(sin * .24f, 0, cos * .24f), new(sin * .24f, .34f, cos * .24f), new(sin * .14f, .5f, cos * .14f), new(0, .55f, 0)], .011f, MineColors.Brass, sides: 5);
        }
    }

    /// <summary>A part of the cage, hanging from its hook.</summary>
    static Node Part(string name, Action<MeshBuilder> build)
    {
        var part = new Node(name) { new MeshRenderer { CastsShadow = false, Mesh = Meshes.Get(name, () =>
        {
            var mesh = new MeshBuilder { CloseUp = true };
            build(mesh);
            return mesh.Build(name);
        }) } };
        part.Transform.LocalPosition = new(0, -.72f, 0);
        return part;
    }
}
