using System.Numerics;

namespace Events;

/// <summary>The chest between its owners. It comes by parachute, and leaves when the next one comes.</summary>
sealed class SavingsChest(ChestModel model) : Component
{
    public static readonly Vector3 Place = new(0, .3f, -3.25f);

    const float Scale = .34f, Height = 7.5f, LidAngle = 104;

    static readonly Color Dust = Color.Hex(0xEADFC8);

    readonly Node _body = new("body") { new MeshRenderer { Mesh = model.Open, Material = SignPainter.Material, Settles = true } };
    readonly Node _lid = new("lid") { new MeshRenderer { Mesh = model.Lid, Material = SignPainter.Material, Settles = true } };

    /// <summary>The chest has touched the ground.</summary>
    public event Action? Landed;

    public static SavingsChest On(Node stage, ChestModel model)
    {
        var chest = new SavingsChest(model);
        stage.Add(new Node(model.Name) { chest });
        chest.Rest(isOpen: false);
        return chest;
    }

    protected override void OnCreate()
    {
        _lid.Transform.LocalPosition = ChestModel.Hinge;
        _body.Add(_lid);
        Node.Add(_body);
    }

    public void Rest(bool isOpen)
    {
        _body.Transform.KillTweens();
        Transform.KillTweens();
        (Transform.LocalPosition, Transform.LocalRotation, Transform.LocalScale) = (Place, Quaternion.Identity, new(Scale));
        _body.Transform.LocalScale = Vector3.One;
        Lift(isOpen ? LidAngle : 0);
    }

    /// <summary>Brings the chest down from the sky.</summary>
    public async Task Land(float seconds, CancellationToken token)
    {
        var silk = Parachute.Make();
        Node.Parent!.Add(silk);
        try
        {
            Sink(0);
            await Tween.Between(0, 1, seconds, Sink, this).Ease(Ease.OutSine).Unscaled().Link(Node).Wait(token);
            Thud();
            _ = silk.MoveLocalTo(Place + new Vector3(0, -1.6f, -.5f), .3f).Ease(Ease.InQuad).Unscaled().Link(Node);
            await silk.ScaleTo(new Vector3(1.3f, .25f, 1.3f), .3f).Ease(Ease.InQuad).Unscaled().Link(Node).Wait(token);
        }
        finally
        {
            silk.Destroy();
        }

        void Sink(float share)
        {
            // The wind carries it to the left and back again.
            var (drift, sway) = (MathF.Sin(share * MathF.PI), MathF.Cos(share * MathF.PI) * (1 - share));
            Transform.LocalPosition = Place + new Vector3(drift * -1.25f, (1 - share) * Height, 0);
            Transform.LocalRotation = Rotations.Euler(0, 0, sway * 12);
            silk.Transform.SetPose(Transform.ToWorld(new(0, 2.6f, 0)), Rotations.Euler(0, share * 40, sway * 8));
        }
    }

    /// <summary>Opens the chest, with a fountain of coins.</summary>
    public async Task Open(CancellationToken token)
    {
        await _body.ScaleTo(new Vector3(1.1f, .82f, 1.05f), .2f).Ease(Ease.OutQuad).Unscaled().Link(Node).Wait(token);
        _ = _body.ScaleTo(1, .6f).Ease(Ease.OutElastic).Unscaled().Link(Node);
        Play(Fx.Fountain(Icon.Coin, 26, .45f), .7f);
        await Tween.Between(0, LidAngle, .55f, Lift, this).Ease(Ease.OutBackBy(1.4)).Unscaled().Link(Node).Wait(token);
    }

    /// <summary>Lets the chest vanish, to make room for the next.</summary>
    public async Task Leave(CancellationToken token)
    {
        await this.ScaleTo(Scale * .2f, .4f).Ease(Ease.InBack).Unscaled().Link(Node).Wait(token);
        Node.ActiveSelf = false;
    }

    void Thud()
    {
        (Transform.LocalPosition, Transform.LocalRotation) = (Place, Quaternion.Identity);
        var dust = Fx.Dust(new(1.9f, .1f, .9f), Dust);
        (dust.StartSize, dust.StartSpeed) = ((.15f, .42f), (.3f, 1.1f));
        Play(dust, 0);
        Landed?.Invoke();
        _body.PunchScale(new Vector3(.12f, -.3f, .12f), .5f, 8).Unscaled().Link(Node);
    }

    void Play(ParticleSystem effect, float height) => Fx.Play(Node.Parent!, effect, Node.Parent!.Transform.ToWorld(Place + new Vector3(0, height, 0)));

    void Lift(float degrees) => _lid.Transform.LocalRotation = Rotations.Euler(degrees, 0);
}
