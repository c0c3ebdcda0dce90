namespace Features;

/// <summary>Something that cards of the vault change, and how several of them add up.</summary>
/// <param name="id">As the game's balance names it.</param>
public sealed class VaultStat(string id, VaultStatKind kind, Sprite icon)
{
    public string Id => id;
    public Sprite Icon => icon;

    /// <summary>The value without any card.</summary>
    public float Default => kind == VaultStatKind.Factor ? 1 : 0;

    public float Combine(IEnumerable<float> values) => kind switch
    {
        VaultStatKind.Factor => Math.Max(1, 1 + values.Sum(value => value - 1)),
        VaultStatKind.Chance => values.Aggregate(0f, (all, chance) => all + (100 - all) * chance / 100),
        _ => Math.Max(0, values.Sum()),
    };

    /// <summary>"x1.045", or "12%". The next level of a common card adds only some thousandths to a factor.</summary>
    public string Format(float value) => kind == VaultStatKind.Factor ? "x" + value.AmountText(3) : value.AmountText() + "%";

    /// <summary>What it means to the player.</summary>
    public string Title => Describe("");

    /// <summary>The same, with the value in it.</summary>
    public string Describe(float value) => Describe(Format(value));

    string Describe(string value) => ("vault_stat_" + id).Localized(value).Trim();
}

public enum VaultStatKind
{
    /// <summary>A multiplier. Only what cards have above 1 is added up.</summary>
    Factor,

    /// <summary>In percent. Each card has its own draw, so that together they never reach certainty.</summary>
    Chance,

    /// <summary>In percent. Cards simply add up.</summary>
    Percent,
}
