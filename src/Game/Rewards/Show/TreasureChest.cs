using System.Numerics;

namespace Game;

/// <summary>A chest that opens before the player's eyes.</summary>
public sealed class TreasureChest : Component
{
    internal const float LidAngle = 104;

    internal ModelView View { get; init; }
    internal Node Lid { get; init; }
    internal Image Shadow { get; init; }
    internal Image Glow { get; init; }
    internal ParticleSystem Sparks { get; init; }

    /// <summary>From here on things can fly out of it, as long as it was shaken before.</summary>
    public const float OpeningTime = .45f;

    public void Close()
    {
        Runtime.Current.Tweens.Kill(this);
        LiftLid(0);
        Glow.Alpha = 0;
    }

    public void Turn(float degrees) => View.Model.Transform.LocalRotation = Rotations.Yaw(-degrees);

    public void LiftLid(float degrees) => Lid.Transform.LocalRotation = Rotations.Euler(degrees, 0);

    /// <summary>It crouches, jumps, and the lid flies up.</summary>
    public Tween Open()
    {
        Close();
        return new Sequence(this).Unscaled()
            .Append(this.ScaleTo(new Vector3(1.08f, .86f, 1), .16f).From(Vector3.One).Ease(Ease.OutQuad))
            .Append(this.ScaleTo(1, .5f).Ease(Ease.OutElastic))
            .Insert(.16, Tween.Between(0, LidAngle, .55f, LiftLid).Ease(Ease.OutBackBy(1.4)))
            .Insert(.2, Glow.FadeTo(.9f, .35f).Ease(Ease.OutQuad))
            .Call(.22, () => Sparks.Emit(26));
    }

    protected override void OnDisable() => Runtime.Current.Tweens.Kill(this);
}

partial class Kit
{
    public TreasureChest TreasureChest(ChestModel model, float size = 1000)
    {
        var lid = new Node("lid") { new MeshRenderer { Mesh = model.Lid } };
        var chest = new Node(model.Name) { new MeshRenderer { Mesh = model.Open }, lid };
        lid.Transform.LocalPosition = ChestModel.Hinge;
        lid.Transform.LocalRotation = Rotations.Euler(Game.TreasureChest.LidAngle, 0);
        // With room for turning, and for a lid that swings too far.
        const float room = 1.2f;
        var view = Make(model.Name, new ModelView(chest) { Pitch = 16, Lighting = ChestModel.Light, Detail = 1.5f }, size * room, size * room);
        view.Frame(1);
        view.Width *= room;
        var shadow = Picture(Surfaces.Halo(0x1A0A40), size * 1.1f, size * .2f).At(Corner.Bottom, Corner.Center, 0, size * .1f);
        shadow.Alpha = .6f;
        var glow = Picture(Surfaces.Halo(0xFFF3A0), size * 1.25f, size * .9f).At(Corner.Center, 0, size * .12f);
        var sparks = Make("sparks", Glints.Fountain()).At(Corner.Center, 0, size * .05f);
        return Make("chest", new TreasureChest { View = view, Lid = lid, Shadow = shadow, Glow = glow, Sparks = sparks }, size, size)
            .With(shadow, glow, view, sparks);
    }

    /// <summary>A chest that is on offer, seen a little from the side.</summary>
    public ModelView ClosedChest(ChestModel model, float width)
    {
        const float aspect = 1.25f;
        var view = new ModelView(new(model.Name) { new MeshRenderer { Mesh = model.Closed } }) { Pitch = 18, Yaw = 20, Lighting = ChestModel.Light };
        Make(model.Name, view, width, width / aspect).Frame(aspect);
        return view;
    }
}
