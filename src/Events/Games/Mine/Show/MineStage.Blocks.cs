using System.Numerics;

namespace Events;

// The blocks, and the rewards that can be seen in them.
partial class MineStage
{
    /// <summary>The scale of a chest in a block.</summary>
    const float ChestSize = .33f;

    static Node MakeBlock(MineCell cell, int seed)
    {
        var block = new Node("block") { new MeshRenderer { Mesh = BlockModel.Of(cell.Kind, seed) } };
        if (cell.Prize is { } prize)
            block.Add(MakePrize(prize));
        if (cell.Kind == BlockKind.Pass)
            block.Add(Pictured("lock", Icon.Lock, new(0, 0, .32f), 1.15f));
        return block;
    }

    static Node MakePrize(MinePrize prize)
    {
        if (prize.Chest is not { } chest)
            return Pictured("prize", prize.Picture!, new(0, -.05f, .36f), 1.2f);
        var node = new Node("prize") { new MeshRenderer { Mesh = chest.Closed, Material = SignPainter.Material } };
        (node.Transform.LocalPosition, node.Transform.LocalRotation, node.Transform.LocalScale) = (new(0, -.62f, .02f), Rotations.Euler(-6, 14), new(ChestSize));
        return node;
    }

    static Node Pictured(string name, Sprite picture, Vector3 place, float size)
    {
        var node = new Node(name) { new SpriteRenderer { Sprite = picture, Size = new(size) } };
        node.Transform.LocalPosition = place;
        return node;
    }
}
