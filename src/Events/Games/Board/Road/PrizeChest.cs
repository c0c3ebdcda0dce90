using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>A chest beside the road.</summary>
sealed class PrizeChest : Component
{
    const float LidAngle = 104, Foot = .3f;

    /// <summary>How large it is while it is opened, and how far from the middle at most.</summary>
    const float Shown = .74f, Aside = 3.9f;

    static readonly MeshShelf<float> Plinths = new();

    readonly Node _closed, _open, _lid;

    /// <param name="size">Of a chest that is four metres wide.</param>
    public PrizeChest(RoadChest chest, float size)
    {
        Size = size;
        _lid = new("lid") { new MeshRenderer { Mesh = chest.Model.Lid, Material = SignPainter.Material } };
        _lid.Transform.LocalPosition = ChestModel.Hinge;
        _open = new("open") { new MeshRenderer { Mesh = chest.Model.Open, Material = SignPainter.Material }, _lid };
        _closed = new("closed") { new MeshRenderer { Mesh = chest.Model.Closed, Material = SignPainter.Material } };
        _open.ActiveSelf = false;
    }

    public float Size { get; }

    /// <summary>Seconds until the gold flies out.</summary>
    public const float OpeningTime = .75f;

    /// <summary>It leaps over the road, the lid flies up, and when all has been seen, it goes back.</summary>
    public Sequence Open() => new Sequence(this)
        .Append(Body.MoveLocalTo(Rest + Near, .4f).Ease(Ease.OutBack))
        .Join(Body.ScaleTo(Shown, .4f).Ease(Ease.OutBack))
        .Append(Body.ScaleTo(new Vector3(1.1f, .8f, 1.1f) * Shown, .14f).Ease(Ease.OutQuad))
        .Call(() => (_closed.ActiveSelf, _open.ActiveSelf) = (false, true))
        .Append(Body.ScaleTo(Shown, .5f).Ease(Ease.OutElastic))
        .Insert(.56, Tween.Between(0, LidAngle, .5f, Lift).Ease(Ease.OutBackBy(1.4)))
        .Interval(.7)
        .Append(Body.MoveLocalTo(Rest, .35f).Ease(Ease.InOutSine))
        .Join(Body.ScaleTo(Size, .35f).Ease(Ease.InOutSine))
        .Join(Tween.Between(LidAngle, 0, .3f, Lift));

    /// <summary>Its prize has been taken.</summary>
    public void Close()
    {
        (_closed.ActiveSelf, _open.ActiveSelf) = (true, false);
        (Body.Transform.LocalPosition, Body.Transform.LocalScale) = (Rest, new(Size));
        Lift(0);
    }

    /// <summary>The road leads to it next: it can't stand still.</summary>
    public bool IsNext { get; set; }

    public void Hop() => Body.PunchPosition(new(0, .5f, 0), .5f, 5, .2f).Unscaled();

    protected override void OnUpdate()
    {
        const double pause = 3.4;
        if (IsNext && (int)(Clock.UnscaledTime / pause) != (int)((Clock.UnscaledTime - Clock.UnscaledDelta) / pause))
            Body.PunchRotation(new(0, 0, 7), .6f, 12).Unscaled();
    }

    static Vector3 Rest => new(0, Foot, 0);

    /// <summary>Over the road, and whole in any window.</summary>
    Vector3 Near => new(Math.Clamp(Transform.LocalPosition.X, -Aside, Aside) - Transform.LocalPosition.X, .7f, 4.8f);

    /// <summary>While it is opened, it hangs here over the road.</summary>
    public Vector3 Stage => Transform.LocalPosition + Rest + Near;

    Node Body { get; } = new("chest");

    protected override void OnCreate()
    {
        Body.Add(_closed, _open);
        Body.Transform.LocalPosition = Rest;
        Body.Transform.LocalRotation = Rotations.Yaw(-8);
        Body.Transform.LocalScale = new(Size);
        Node.Add(Body, new Node("plinth") { new MeshRenderer { Material = SignPainter.Material, Mesh = Plinths.Get(Size, () => Toys.Build("plinth",
            mesh => mesh.Cylinder(default, Size * 2.9f, Foot, Satin(0xFFF0D0), Size * 2.6f, 28, .06f))) } });
    }

    void Lift(float degrees) => _lid.Transform.LocalRotation = Rotations.Euler(degrees, 0);
}
