namespace Events;

/// <summary>A cell of the mine: what fills it, and whether it was dug.</summary>
public sealed record MineCell(BlockKind Kind, MinePrize? Prize = null, bool IsDug = false);

/// <summary>What can be seen in a block: a chest, or the picture of another reward.</summary>
public sealed record MinePrize(ChestModel? Chest, Sprite? Picture = null);
