using System.Numerics;
using static Engine.Finish;

namespace Features;

/// <summary>A lane with its gate, and the convoy that waits there.</summary>
sealed class Lane
{
    /// <summary>Metres from one lane to the next, and to where the gates stand. Zero is the first car's place.</summary>
    public const float Apart = 4.7f, GateZ = 4.6f;

    /// <summary>The most cars of a waiting convoy that can be seen.</summary>
    const int Row = 8;

    const float Way = 46, CarsApart = 6.6f, Raised = 78;

    static readonly Prop Bar = new("gate bar", mesh =>
    {
        for (var i = 0; i < 8; i++)
            mesh.Box(new(.43f + i * .46f, -.15f, 0), new(.47f, .3f, .16f), i % 2 == 0 ? Satin(0xF0303A) : Satin(0xFFFFFF), .02f);
    });

    static readonly Prop Post = new("gate post", mesh => mesh
        .Box(default, new(.5f, 1.25f, .5f), Satin(0xFFB42E), .08f).Ball(new(0, 1.42f, 0), new(.2f), Lamp(0xFF5A3A)).Cylinder(new(4.1f, 0, 0), .1f, 1.1f, 0xFFFFFF, sides: 8));

    readonly Node _row = new("convoy"), _served = new("served"), _bar = Bar.Moving();

    /// <param name="side">-1 to 1, from the left.</param>
    public Lane(int side)
    {
        var post = Post.Standing();
        post.Transform.LocalPosition = new(-2.05f, 0, GateZ);
        _bar.Transform.LocalPosition = new(0, 1.07f, 0);
        post.Add(_bar);
        Node = new("lane") { post, _row, _served };
        Node.Transform.LocalPosition = new(side * Apart, 0, 0);
    }

    public Node Node { get; }

    /// <summary>Companies roll up and ask for the gate.</summary>
    /// <param name="company">None: the lane stays empty.</param>
    /// <param name="delay">Seconds after which the company comes.</param>
    public void Wait(Company? company, double delay)
    {
        Clear();
        _bar.Transform.LocalRotation = Quaternion.Identity;
        if (company is not null)
            RollUp(company, Row, Way, delay);
    }

    /// <summary>The gate opens, and all who wait there drive out below the picture.</summary>
    public Task Leave(CancellationToken token)
    {
        _ = _bar.RotateLocalTo(Rotations.Euler(0, 0, Raised), .3f).Ease(Ease.OutBack).Unscaled().Link(_bar);
        return _row.MoveLocalZTo(Way, 1.1f).Ease(Ease.InQuad).Delay(.15).Unscaled().Link(_row).Wait(token);
    }

    /// <summary>The gate is open, and the convoy drives through it one by one.</summary>
    public void Pass(Company company, int waiting, int served)
    {
        Clear();
        _bar.Transform.LocalRotation = Rotations.Euler(0, 0, Raised);
        // Served cars stand on both sides beyond the gate, where there is room.
        for (var i = 0; i < served; i++)
            _served.Add(Park(company, (i % 2 * 2 - 1) * Apart * .72f, GateZ + 3.6f + i / 2 * CarsApart));
        RollUp(company, waiting, CarsApart, delay: 0);
    }

    void Clear()
    {
        _row.DestroyChildren();
        _served.DestroyChildren();
        Runtime.Current.Tweens.Kill(_row.Transform);
    }

    void RollUp(Company company, int count, float way, double delay)
    {
        for (var i = 0; i < count; i++)
            _row.Add(Park(company, 0, -i * CarsApart));
        _row.Transform.LocalPosition = new(0, 0, -way);
        _ = _row.MoveLocalZTo(0, 1.1f).Ease(Ease.OutQuart).Delay(delay).Unscaled().Link(_row);
        // The loads nod a little later than the cars brake.
        foreach (var load in _row.Children.SelectMany(car => car.Children))
            _ = load.RotateLocalTo(Rotations.Euler(-7, 0), .22f).Repeat(2, Loop.BackAndForth).Ease(Ease.InOutSine).Delay(delay + .75).Unscaled().Link(load);
    }

    static Node Park(Company company, float x, float z)
    {
        var (kind, load) = (company.Car, company.Load.Moving());
        var paint = new CarPaint(Color.Hex(company.Tones.Bottom), Color.White);
        load.Transform.LocalPosition = kind.Model.Rack ?? new(0, kind.Height, 0);
        var car = new Node(company.Key) { new MeshRenderer { Mesh = kind.Model.Mesh(paint), Material = SignPainter.Material, Tint = paint.Body, Moves = true }, load };
        (car.Transform.LocalPosition, car.Transform.LocalRotation) = (new(x, .02f, z), Rotations.Yaw(180));
        return car;
    }
}
