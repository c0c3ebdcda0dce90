using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The miner's pickaxe and drill. The one with which he works is in his fists; otherwise, the pickaxe is on his back.</summary>
sealed class MinerTools : Component
{
    /// <summary>The distance from the wrist to the middle of the fist, and the height at which hands hang.</summary>
    const float Grip = .055f, Hanging = .42f;

    static readonly Vector3 OnBack = new(-.04f, .12f, .21f);
    static readonly MeshShelf<string> Meshes = new();

    readonly Node _pickaxe = Tool("pickaxe", Pickaxe), _drill = Tool("drill", Drill);
    Transform _left, _right, _chest;
    Animator _animator;

    protected override void OnCreate()
    {
        _animator = Node.Require<Animator>();
        (_left, _right, _chest) = (Node.Find(Physique.Hand(-1))!.Transform, Node.Find(Physique.Hand(1))!.Transform, Node.Find(Physique.Chest)!.Transform);
        Node.Add(_pickaxe, _drill);
    }

    protected override void OnLateUpdate()
    {
        var move = _animator.StateOf();
        _drill.ActiveSelf = move is MinerMoves.Drill or MinerMoves.DrillDown;
        var fists = (_left.ToWorld(new(0, -Grip, 0)) + _right.ToWorld(new(0, -Grip, 0))) / 2;
        if (_drill.ActiveSelf)
            Hold(_drill, fists, Pointing(move == MinerMoves.Drill ? -4 : -62) * Rotations.Euler(0, 0, (float)(Clock.UnscaledTime * 1500 % 360)));
        // The higher the hands, the further the blade is behind him.
        if (move is MinerMoves.Strike or MinerMoves.Stoop)
            Hold(_pickaxe, fists, Pointing(-42 + 285 * (Transform.ToLocal(fists).Y - Hanging)));
        else
            Hold(_pickaxe, _chest.ToWorld(OnBack), Quaternion.Conjugate(Transform.Rotation) * _chest.Rotation * Rotations.Look(new(.62f, .78f, 0), new(-.78f, .62f, 0)));
    }

    /// <summary>Places a tool in the miner's own space, which may be mirrored.</summary>
    void Hold(Node tool, Vector3 place, Quaternion turn) => (tool.Transform.LocalPosition, tool.Transform.LocalRotation) = (Transform.ToLocal(place), turn);

    /// <param name="rise">The angle above the direction in which he looks, in degrees.</param>
    static Quaternion Pointing(float rise)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(rise));
        return Rotations.Look(new(0, sin, -cos), new(0, -cos, -sin));
    }

    static void Pickaxe(MeshBuilder mesh) => mesh
        .Tube([new(0, 0, .2f), new(0, 0, -.62f)], .036f, MineColors.Wood, sides: 10).Box(new(0, -.08f, -.6f), new(.1f, .16f, .14f), Satin(0x6F7C98), .03f)
        .Tube([new(0, .56f, -.38f), new(0, .3f, -.54f), new(0, 0, -.6f)], .012f, Satin(0xDCE4F2), .07f, 10).Box(new(0, -.24f, -.6f), new(.11f, .2f, .13f), Satin(0xDCE4F2), .03f);

    static void Drill(MeshBuilder mesh)
    {
        using (mesh.At(pitch: 90, scale: 1.35f))
        {
            mesh.Lathe(new(0, -.2f, 0), [(.1f, 0), (.15f, .06f), (.15f, .34f), (.11f, .42f)], [Satin(0xFFB21E), Satin(0xFFC93A), Satin(0x4A5878)], 16);
            // The drill's thread, ring by ring.
            for (var ring = 0; ring < 6; ring++)
                mesh.Cylinder(new(0, .22f + ring * .08f, 0), .135f - ring * .02f, .08f, Satin(ring % 2 == 0 ? 0xF4F7FC : 0x8FA2C2), .1f - ring * .018f, 12, .01f);
        }
    }

    static Node Tool(string name, Action<MeshBuilder> build) => new(name) { new MeshRenderer { Moves = true, Mesh = Meshes.Get(name, () =>
    {
        var mesh = new MeshBuilder { CloseUp = true };
        build(mesh);
        return mesh.Build(name);
    }) } };
}
