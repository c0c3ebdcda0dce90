using System.Collections.Concurrent;
using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>A box with a new worker in it, who can't wait to be let out.</summary>
public sealed class BuildingBoxUI : Component
{
    static readonly Finish Wood = 0xD9A05A, Plank = 0xB97A3C;

    static readonly ConcurrentDictionary<Color, Prop> Crates = [];

    Button _button;

    public event Action? Clicked;

    /// <summary>What is tapped: arrows can point at it.</summary>
    public Transform Center => _button.Transform;

    /// <param name="tip">Where the pin over the box ends.</param>
    public static BuildingBoxUI Make(Vector3 tip, Color accent)
    {
        var box = new BuildingBoxUI { _button = new Kit().Pin(Icon.Worker) };
        var crate = Crates.GetOrAdd(accent, color => new("crate", mesh => Build(mesh, color)) { IsLively = true }).Moving();
        crate.Add(new GroundShadow());
        crate.Add(new HighlightController(crate.Require<MeshRenderer>()));
        var sign = WorldSign.Of(WorldObjectRenderType.BuildingBoxUi, box._button);
        sign.Place = tip;
        _ = new Node("worker box") { box, crate, sign };
        box._button.Clicked += box.ForceClick;
        return box;
    }

    /// <summary>Does what a tap of the player does.</summary>
    public void ForceClick() => Clicked?.Invoke();

    protected override void OnEnable()
    {
        var crate = Node.Find("crate")!;
        crate.Transform.LocalScale = new(0, 0, 0);
        crate.Require<HighlightController>().StartAnimation(pause: 1.4f);
        _ = new Sequence(crate).Append(crate.ScaleTo(1, .4f).Ease(Ease.OutBack)).Link(Node);
        _ = new Sequence(crate).Interval(1.4).Append(crate.PunchRotation(new(0, 0, 7), .6f, 14)).Forever().Link(Node);
    }

    static void Build(MeshBuilder mesh, Color accent)
    {
        const float size = 1.25f;
        mesh.Box(default, new(size, size, size), Wood, .05f);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Box(new(side * (size / 2 - .09f), 0, 0), new(.2f, size + .03f, size + .08f), Plank, .02f);
            mesh.Box(new(0, side > 0 ? size - .17f : 0, 0), new(size + .08f, .2f, size + .1f), Plank, .02f);
        }
        mesh.Panel(Side.Upright(new(0, .3f, size / 2 + .06f), .66f, .62f), Satin(accent), .12f);
        mesh.Panel(Side.Upright(new(0, .64f, size / 2 + .07f), .22f, .22f), 0xFFFFFF, .11f)
            .Panel(Side.Upright(new(0, .38f, size / 2 + .07f), .38f, .22f), 0xFFFFFF, .1f);
    }
}
