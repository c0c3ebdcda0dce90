using static Game.ObjectAnimation;

namespace Game;

/// <summary>The house and the lot of a business, in the look that it has reached.</summary>
public sealed class BuildingView : Component
{
    static readonly Color Dust = Color.Hex(0xE8D0B0), Gold = Color.Hex(0xFFD84A);

    readonly MeshRenderer _renderer = new() { Material = SignPainter.Material, Settles = true };
    readonly Land _land;
    readonly Node _house;
    Node? _bunting, _balloon;

    BuildingView(Site site, Land land)
    {
        (Site, _land, _house) = (site, land, new("house") { _renderer });
        _renderer.Tint = land.Shoulder;
    }

    public Site Site { get; }

    /// <summary>None on an empty lot.</summary>
    public EmblemView? Emblem { get; private set; }

    /// <summary>Whether somebody is being served here.</summary>
    public Func<bool>? IsAtWork { get; set; }

    public BuildingLook Look
    {
        get;
        set
        {
            field = value;
            _renderer.Mesh = Site.Model.Lot(Site.Plot.Side, value);
            var emblem = Site.Model.Emblem(Site.Plot.Side, value);
            Emblem?.Node.Destroy();
            Emblem = emblem is null ? null : EmblemView.Make(emblem, ServiceKind.Of(Site.Plot.Business.Type).Emblem, .8f + .13f * (int)value);
            if (Emblem is not null)
            {
                Emblem.IsAlive = () => IsAtWork?.Invoke() == true;
                Node.Add(Emblem.Node);
            }
            if (value >= BuildingLook.Decorated && _bunting is null)
            {
                _house.Add(_bunting = Site.Model.Bunting.Standing());
                // High above the ground, each little flag would leave a stray spot on the road.
                _bunting.Require<MeshRenderer>().CastsShadow = false;
            }
            if (value == BuildingLook.Renovated && _balloon is null)
            {
                _house.Add(Garden.Beside(Site.ToRoad, _land));
                Node.Add(_balloon = Balloon.Make(Site.Model.Accent));
                _balloon.Transform.LocalPosition = Site.At(-5.6f, -6.2f) - Site.Center;
            }
        }
    }

    public static Node Of(Site site, Land land)
    {
        var view = new BuildingView(site, land);
        var node = new Node($"{site.Plot.Business} lot") { view, view._house };
        node.Transform.LocalPosition = site.Center;
        return node;
    }

    /// <summary>The new look shoots up out of a cloud of dust, and its emblem drops onto the roof.</summary>
    public void Grow(BuildingLook look)
    {
        Look = look;
        if (Emblem is not { } emblem)
            return;
        _house.Transform.LocalScale = new(1, .05f, 1);
        new ObjectAnimator(
        [
            new(() => _ = _house.ScaleTo(1, .6f).Ease(Ease.OutBack).Link(Node)),
            BurstParticle(Node, Fx.Dust(new(Lot.Width, .4f, Lot.Back + Lot.Front), Dust), Site.Center),
            FallWithBounce(emblem.Node).After(.5f),
            BurstParticle(Node, Fx.Confetti(Site.Model.Accent, Gold), Site.At(-4.5f, -5)).After(.3f),
            BurstParticle(Node, Fx.Confetti(Site.Model.Accent, Gold), Site.At(4.5f, -5)),
            RotateWithBounce(emblem.Node, new(0, 0, 9)),
            new(emblem.Shine),
            .. _balloon is null ? [] : new[] { ScaleUp(_balloon, Site.Center, height: 2).After(.2f) },
        ]).Play(emblem.Token).Detach();
    }

    /// <summary>The house is worked on for a while behind a scaffold, and comes out in its new look.</summary>
    public void Rebuild(BuildingLook look, float seconds)
    {
        const float fade = .4f;
        var scaffold = Scaffold.Make(Site.Model.Accent);
        scaffold.Transform.LocalPosition = new(0, Lot.Floor, 0);
        Node.Add(scaffold);
        foreach (var side in new[] { -1, 1 })
        {
            var work = new Node("work") { Fx.Smoke(Color.Hex(0xF4E4CC), 1.8f), Fx.Sparks() };
            work.Transform.LocalPosition = new(side * 4.6f, 4.4f, -1.2f);
            scaffold.Add(work);
            foreach (var effect in work.All<ParticleSystem>())
                effect.PlaysWhenEnabled = true;
        }
        new ObjectAnimator(
            FallWithBounce(scaffold),
            MaterialFade(scaffold.Require<MeshRenderer>(), fade).After(seconds),
            new ObjectAnimation(scaffold.Destroy).After(fade),
            new(() => Grow(look))).Play(Token).Detach();
    }
}
