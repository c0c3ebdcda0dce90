using static Engine.Finish;

namespace Events;

/// <summary>The tower over the mine, with the wheel that lets the bucket down.</summary>
sealed class Headframe : Component
{
    /// <summary>The height of the wheel, and where the rope hangs beside its axle.</summary>
    const float Axle = 2.15f, RopeX = .64f, RopeZ = -.55f;

    static readonly MeshShelf<string> Meshes = new();

    readonly Node _wheel = Part("wheel", Wheel), _rope = Part("rope", mesh => mesh.Tube([default, new(0, -1, 0)], .025f, MineColors.Soot)), _bucket = Part("bucket", Bucket);
    float _depth;

    /// <summary>How deep the bucket hangs, in metres below the ground.</summary>
    public float Depth
    {
        get => _depth;
        set
        {
            _depth = value;
            _bucket.Transform.LocalPosition = new(RopeX, -value, RopeZ);
            _rope.Transform.LocalScale = new(1, Axle + value - .78f, 1);
            _wheel.Transform.LocalRotation = Rotations.Euler(0, 0, -value * 70);
        }
    }

    protected override void OnCreate()
    {
        _wheel.Transform.LocalPosition = new(0, Axle, -1.2f);
        _rope.Transform.LocalPosition = new(RopeX, Axle, RopeZ);
        Node.Add(Part("tower", Tower), _wheel, _rope, _bucket);
        Depth = 1.9f;
    }

    /// <summary>The board with the mine's name, on two posts in the middle of the ground.</summary>
    public static Node Board() => Part("board", mesh =>
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Box(new(side * 2.08f, 0, -.12f), new(.24f, 2.1f, .2f), MineColors.Wood, .05f).Ball(new(side * 2.08f, 2.1f, -.12f), new(.17f), MineColors.Wood.Shade(1.2f), 2);
        using (mesh.At(0, .72f, .02f, roll: -1.6f))
        {
            mesh.Box(new(0, -.05f, -.06f), new(4.86f, 1.28f, .16f), MineColors.Wood.Shade(.75f), .06f);
            mesh.Picture(Side.Upright(new(0, 0, .105f), 4.7f, 1.16f), MineSigns.Name.UpperLeft, MineSigns.Name.LowerRight, Sign(0xE8D8D8));
            foreach (var side in new[] { -1, 1 })
                mesh.Ball(new(side * 2.2f, .58f, .1f), new(.07f), MineColors.Iron, 1);
        }
    });

    static void Tower(MeshBuilder mesh)
    {
        foreach (var side in new[] { -1, 1 })
            mesh.Tube([new(side * 1.2f, 0, -1.2f), new(side * .5f, Axle, -1.2f)], .14f, MineColors.Wood, sides: 8)
                .Tube([new(side * 1.2f, 0, -2.4f), new(side * .5f, Axle, -1.4f)], .12f, MineColors.Wood.Shade(.8f), sides: 8);
    }

    static void Wheel(MeshBuilder mesh)
    {
        using (mesh.At(turn: 90))
        {
            mesh.Axle(default, .62f, .12f, Satin(0xE8392F), 28, .03f).Axle(default, .5f, .16f, 0x5A3A4E, 28, .02f).Axle(default, .14f, .3f, MineColors.Iron, 14);
            for (var i = 0; i < 4; i++)
                using (mesh.At(pitch: i * 45))
                    mesh.Box(new(0, -.5f, 0), new(.18f, 1, .07f), Satin(0xE8392F), .02f);
        }
    }

    static void Bucket(MeshBuilder mesh)
    {
        mesh.Tube([new(-.3f, .42f, 0), new(0, .78f, 0), new(.3f, .42f, 0)], .025f, MineColors.Soot)
            .Lathe(default, [(.22f, 0), (.3f, .42f), (.33f, .42f), (.33f, .48f)], [Satin(0x7E8CB8), Satin(0xC3CAD8)], 20);
        Lump.Heap(mesh, new(0, .54f, 0), new(.17f), .12f, 9);
    }

    static Node Part(string name, Action<MeshBuilder> build) => new(name) { new MeshRenderer { Material = SignPainter.Material, Mesh = Meshes.Get(name, () =>
    {
        var mesh = new MeshBuilder { CloseUp = true };
        build(mesh);
        return mesh.Build(name);
    }) } };
}
