namespace Features;

/// <summary>Something that cards of the vault change, and how several of them add up.</summary>
/// <param name="id">As the game's balance names it.</param>
public sealed class VaultStat(string id, VaultStatKind kind, Sprite icon)
{
    public string Id => id;
    public Sprite Icon => icon;

    /// <summary>Without any card.</summary>
    public float Default => kind == VaultStatKind.Factor ? 1 : 0;

    public float Combine(IEnumerable<float> values) => kind switch
    {
        VaultStatKind.Factor => Math.Max(1, 1 + values.Sum(value => value - 1)),
        VaultStatKind.Chance => values.Aggregate(0f, (all, chance) => all + (100 - all) * chance / 100),
        _ => Math.Max(0, values.Sum()),
    };

    /// <summary>"x1.25", or "12%".</summary>
    public string Format(float value) => kind == VaultStatKind.Factor ? "x" + value.AmountText() : value.AmountText() + "%";

    /// <summary>What it means to the player.</summary>
    public string Title => Describe("");

    /// <summary>The same, with the value in it.</summary>
    public string Describe(float value) => Describe(Format(value));

    string Describe(string value) => ("vault_stat_" + id).Localized(value).Trim();
}

public enum VaultStatKind
{
    /// <summary>What is above 1 adds up.</summary>
    Factor,

    /// <summary>In percent. Each card draws on its own, so that together they never reach certainty.</summary>
    Chance,

    /// <summary>Simply adds up.</summary>
    Percent,
}
