using System.Numerics;

namespace Game;

/// <param name="LootData">In the order in which it is shown.</param>
public sealed record LootBoxScreenModel(LootBoxData Chest, IReadOnlyList<Loot> LootData, LootBoxAnimationMode AnimationMode, bool AllowSkip = true);

/// <summary>How a chest comes onto its stage.</summary>
/// <param name="WorldPosition">Of the icon that it grows out of. None: it falls from above.</param>
/// <param name="OpensItself">The player has said already that he wants it open.</param>
public sealed record LootBoxAnimationMode(Vector3? WorldPosition, bool OpensItself = false)
{
    public static readonly LootBoxAnimationMode Default = new(WorldPosition: null);
}
