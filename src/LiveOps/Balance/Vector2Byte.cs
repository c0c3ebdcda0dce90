using MessagePack;

namespace LiveOps;

/// <summary>A cell of a small grid, in two bytes.</summary>
[MessagePackObject]
public readonly record struct Vector2Byte([property: Key(0)] byte X, [property: Key(1)] byte Y)
{
    public override string ToString() => $"({X}, {Y})";
}
