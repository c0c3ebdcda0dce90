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
    }
}
