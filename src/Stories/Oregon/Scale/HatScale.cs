using static Engine.Finish;

namespace Stories;

/// <summary>June's hat and its copy, on the arms of a kitchen scale. They are level until it starts to weigh.</summary>
sealed class HatScale : Component
{
    const float Height = .5f, Reach = .56f, Tilt = 17, HatSize = .58f;

    static readonly Finish Enamel = Satin(0xF25A6A), Gold = Paint(0xF5AC2A), Steel = Paint(0xD5DCE8);

    static readonly Prop Foot = new("scale foot", mesh => mesh
        .Lathe(default, [(.3f, 0), (.31f, .05f), (.15f, .1f), (.07f, .17f), (.05f, Height)], [Enamel, Enamel, Enamel, Gold], 28).Ball(new(0, Height, 0), new(.075f, .075f, .09f), Enamel, 3));

    static readonly Prop Beam = new("scale beam", mesh => mesh.Box(new(0, -.035f, 0), new(2 * Reach, .07f, .08f), Gold, .02f));

    /// <summary>The side with June's hat and its label, "1 of 3". On the other side, the copy has a price.</summary>
    static readonly Prop Real = Pan(mesh =>
    {
        JunesHat.Build(mesh);
        using (mesh.At(-.3f, .22f, .82f, roll: -5))
            mesh.Board(SignPainter.Word("1 OF 3", .62f, .26f, new(Color.White, Color.White, Color.Hex(0x1B2545), Color.White)), 0, -.3f, 0, 0xE8392F, .03f, legs: false);
    }), Copy = Pan(mesh =>
    {
        JunesHat.Build(mesh);
        using (mesh.At(.3f, .3f, .84f, turn: 8))
            Timber.Hang(mesh, "$9.99", .2f);
    });

    static readonly Prop Verdict = new("verdict", mesh => mesh.Board(SignPainter.Word("+4 OZ", .62f, .26f, SignColors.Red), 0, -.13f, 0, 0xFFF4DF, .04f, legs: false));

    readonly Node _beam = Beam.Moving().At(0, Height), _real = Real.Moving(), _copy = Copy.Moving(), _verdict = Verdict.Moving().At(0, .15f, .36f).Scaled(0);

    public static HatScale Make()
    {
        var scale = new HatScale();
        _ = new Node("hat scale") { scale, Foot.Moving(), scale._beam, scale._real, scale._copy, scale._verdict };
        scale.Lean(0);
        return scale;
    }

    /// <summary>June's hat sinks. Then the scale shows by how much it is heavier.</summary>
    public async Task Weigh(CancellationToken token)
    {
        await Tween.Between(0, Tilt, 1.9f, Lean, this).Ease(Ease.OutElastic).Link(Node).Wait(token);
        await _verdict.ScaleTo(1, .3f).Ease(Ease.OutBack).Link(Node).Wait(token);
    }

    void Lean(float degrees)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        _beam.Transform.LocalRotation = Rotations.Euler(0, 0, degrees);
        _real.At(-cos * Reach, Height - sin * Reach);
        _copy.At(cos * Reach, Height + sin * Reach);
    }

    static Prop Pan(Action<MeshBuilder> hat) => new("pan", mesh =>
    {
        mesh.Cylinder(default, .025f, .06f, Gold).Lathe(new(0, .05f, 0), [(.12f, 0), (.3f, .04f), (.32f, .07f)], [Steel], 28, cap: Steel);
        using (mesh.At(0, .1f - .27f * HatSize, 0, scale: HatSize))
            hat(mesh);
    })
    { IsCloseUp = true };
}
