using Engine;

namespace Game;

/// <summary>How a kind of reward is shown.</summary>
/// <param name="Name">The key of its name.</param>
public sealed record RewardLook(Sprite Icon, string Name)
{
    /// <summary>What flies to the panel, where it isn't the icon itself.</summary>
    public Sprite FlyingIcon { get => field ?? Icon; init; }

    public RarityLook Rarity { get; init; } = RarityLook.Common;
}
