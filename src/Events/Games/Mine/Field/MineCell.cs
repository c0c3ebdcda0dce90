namespace Events;

/// <summary>A cell of the mine as it stands.</summary>
public sealed record MineCell(BlockKind Kind, MinePrize? Prize = null, bool IsDug = false);

/// <summary>What looks out of a block: a chest, or the picture of anything else.</summary>
public sealed record MinePrize(ChestModel? Chest, Sprite? Picture = null);
