using System.Numerics;
using Engine;

namespace Game;

/// <summary>The house and the lot of a business, in the look that it has reached.</summary>
public sealed class BuildingView : Component
{
    readonly MeshRenderer _renderer = new() { Material = SignPainter.Material };

    BuildingView(Site site, BuildingLook look) => (Site, Look) = (site, look);

    public Site Site { get; }

    public BuildingLook Look
    {
        get;
        set
        {
            field = value;
            _renderer.Mesh = Site.Model.Mesh(Site.Plot.Side, value);
        }
    }

    public static Node Of(Site site, BuildingLook look = BuildingLook.Built)
    {
        var view = new BuildingView(site, look);
        var node = new Node($"{site.Plot.Business} lot") { view, view._renderer };
        node.Transform.LocalPosition = site.Center;
        return node;
    }

    /// <summary>The new look shoots up out of a cloud of dust.</summary>
    public void Grow(BuildingLook look)
    {
        Look = look;
        Transform.LocalScale = new(1, .05f, 1);
        _ = this.ScaleTo(1, .6f).Ease(Ease.OutBack).Link(Node);
        Fx.Play(Node.Parent!, Fx.Dust(new(Lot.Width, .4f, Lot.Back + Lot.Front), Color.Hex(0xE8D0B0)), Site.Center);
        foreach (var side in new[] { -1, 1 })
            Fx.Play(Node.Parent!, Fx.Confetti(Site.Model.Accent, Color.Hex(0xFFD84A)), Site.At(side * 4.5f, -5));
    }

    /// <summary>The house is worked on for a while behind a scaffold, and comes out in its new look.</summary>
    public void Rebuild(BuildingLook look, float seconds)
    {
        const float rise = .5f;
        var scaffold = Scaffold.Make(Site.Model.Accent);
        scaffold.Transform.LocalPosition = new(0, Lot.Floor, 0);
        scaffold.Transform.LocalScale = new(1, 0, 1);
        Node.Add(scaffold);
        foreach (var side in new[] { -1, 1 })
        {
            var work = new Node("work") { Fx.Smoke(Color.Hex(0xF4E4CC), 1.1f), Fx.Sparks() };
            work.Transform.LocalPosition = new(side * 3, 3, -2.2f);
            scaffold.Add(work);
            foreach (var effect in work.All<ParticleSystem>())
                effect.Play();
        }
        _ = new Sequence(scaffold)
            .Append(scaffold.ScaleTo(1, rise).Ease(Ease.OutBack))
            .Interval(seconds)
            .Call(() =>
            {
                scaffold.Destroy();
                Grow(look);
            });
    }
}
