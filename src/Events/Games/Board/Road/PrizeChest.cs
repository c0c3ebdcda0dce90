using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>A chest beside the roads. Here it is only taken; the game's chest window opens it.</summary>
/// <param name="size">The scale of the model, which is four metres wide.</param>
sealed class PrizeChest(float size) : Component
{
    const float Foot = .3f;

    /// <summary>The chest's scale while it is taken, and how far from the middle it may be then.</summary>
    const float Shown = .74f, Aside = 3.9f;

    static readonly MeshShelf<float> Plinths = new();
    static readonly Vector3 Rest = new(0, Foot, 0);

    readonly MeshRenderer _chest = new() { Material = SignPainter.Material };

    public ChestModel Model { set => _chest.Mesh = value.Closed; }

    /// <summary>Whether the chest shakes now and then, because it is the next one or can be opened.</summary>
    public bool IsNext { get; set; }

    Node Body { get; } = new("chest");

    /// <summary>The way to where the chest is shown: over the board, and whole in any window.</summary>
    Vector3 Near => new(Math.Clamp(Transform.LocalPosition.X, -Aside, Aside) - Transform.LocalPosition.X, 1.8f, 4.8f);

    /// <summary>Where the chest is shown for a moment while it is taken.</summary>
    public Vector3 Stage => Transform.LocalPosition + Rest + Near;

    public Sequence Take() => new Sequence(this)
        .Append(Body.MoveLocalTo(Rest + Near, .4f).Ease(Ease.OutBack))
        .Join(Body.ScaleTo(Shown, .4f).Ease(Ease.OutBack))
        .Interval(.1)
        .Append(Body.ScaleTo(.001f, .22f).Ease(Ease.InBack));

    /// <summary>Puts the chest back onto its plinth.</summary>
    public void Stand() => (Body.Transform.LocalPosition, Body.Transform.LocalScale) = (Rest, new(size));

    public void Hop() => Body.PunchPosition(new(0, .5f, 0), .5f, 5, .2f).Unscaled();

    protected override void OnUpdate()
    {
        const double pause = 3.4;
        if (IsNext && (int)(Clock.UnscaledTime / pause) != (int)((Clock.UnscaledTime - Clock.UnscaledDelta) / pause))
            Body.PunchRotation(new(0, 0, 7), .6f, 12).Unscaled();
    }

    protected override void OnCreate()
    {
        Body.Add(_chest);
        Body.Transform.LocalRotation = Rotations.Yaw(-8);
        Stand();
        Node.Add(Body, new Node("plinth") { new MeshRenderer { Material = SignPainter.Material, Mesh = Plinths.Get(size, () => Toys.Build("plinth",
            mesh => mesh.Cylinder(default, size * 2.9f, Foot, Satin(0xFFF0D0), size * 2.6f, 28, .06f))) } });
    }
}
