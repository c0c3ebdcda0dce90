using System.Numerics;
using static Engine.Finish;

namespace Events;

/// <summary>The player's spade. It comes down on a cell, levers, and vanishes.</summary>
sealed class Spade : Component
{
    static readonly MeshShelf<string> Shelf = new();
    static readonly Vector3 Away = new(.34f, 1.15f, .5f);

    readonly Node _tool = new("tool") { new MeshRenderer { Material = SignPainter.Material, Moves = true, Mesh = Shelf.Get("spade", Build) } };

    protected override void OnCreate() => Node.Add(_tool);

    public async Task Strike(CancellationToken token)
    {
        _ = _tool.ScaleTo(1, .1f).From(new(.3f)).Unscaled().Link(Node);
        await _tool.MoveLocalTo(default, .2f).From(Away).Ease(Ease.InBackBy(1.2)).Unscaled().Link(Node).Wait(token);
    }

    /// <summary>Throws the earth over the shoulder.</summary>
    public async Task Lift(CancellationToken token)
    {
        _ = _tool.TurnTo(new(-18, 0, 26), .22f).Ease(Ease.OutQuad).Unscaled().Link(Node);
        await _tool.MoveLocalTo(new(.1f, .3f, .1f), .22f).Ease(Ease.OutQuad).Unscaled().Link(Node).Wait(token);
        await _tool.ScaleTo(0, .16f).Ease(Ease.InBack).Unscaled().Link(Node).Wait(token);
    }

    /// <summary>The spade as it stands in the ground, leaning to the right.</summary>
    static Mesh Build()
    {
        var mesh = new MeshBuilder { CloseUp = true };
        using (mesh.At(turn: -24, roll: -24, pitch: 18, scale: 1.25f))
        {
            mesh.Tube([new(0, .3f, 0), new(0, 1.25f, 0)], .035f, 0xC98A4B, sides: 10)
                .Tube([new(-.14f, 1.27f, 0), new(.14f, 1.27f, 0)], .045f, Satin(0xE8392F), sides: 10);
            using (mesh.At(y: .42f, roll: 180))
                mesh.Extrude([new(-.17f, 0), new(.17f, 0), new(.19f, .3f), new(.11f, .46f), new(0, .52f), new(-.11f, .46f), new(-.19f, .3f)], -.02f, .03f, Satin(0xD5DEF0), .015f);
        }
        return mesh.Build("spade");
    }
}
