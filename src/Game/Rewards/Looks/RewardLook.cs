namespace Game;

/// <summary>How a kind of reward is shown.</summary>
/// <param name="Name">The key of its name.</param>
public sealed record RewardLook(Sprite Icon, string Name)
{
    /// <summary>The key of what it is, where its name is that of a person or a thing.</summary>
    public string? Kind { get; init; }

    /// <summary>What flies to the panel, where it isn't the icon itself.</summary>
    public Sprite FlyingIcon { get => field ?? Icon; init; }

    /// <summary>Pieces of this that the player gets for one piece of the reward that it replaces.</summary>
    public double Worth { get; init; } = 1;

    public RarityLook Rarity { get; init; } = RarityLook.Common;

    /// <summary>Stands before the amount.</summary>
    public string Prefix { get; init; } = "";

    /// <summary>Stands in place of the amount, as long as there is only one. A key, or the text itself.</summary>
    public string? Single { get; init; }

    /// <summary>Its number doesn't say how many there are, so that <see cref="Single"/> always stands there.</summary>
    public bool IsUncounted { get; init; }
}
