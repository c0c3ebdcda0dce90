namespace Features;

/// <summary>An achievement, in up to ten tiers that all read one count.</summary>
/// <param name="Number">Saved and sent as part of each tier's id, so it never changes.</param>
/// <param name="Id">Its name is the text <c>badge_ID</c>; what it is given for, <c>badge_ID_for</c>.</param>
/// <param name="Amounts">What the count must reach for each tier.</param>
public sealed record Badge(int Number, string Id, Sprite Icon, Tones Enamel, params IReadOnlyList<int> Amounts)
{
    public const int MostTiers = 10;

    public string Name => $"badge_{Id}";

    public string Purpose => $"badge_{Id}_for";

    public Func<BadgeCounts, BadgeCount> Count { get; init; }

    public BadgeKind Kind { get; init; } = BadgeKind.Global;

    /// <summary>Needs vault cards, so players who collect cars can never earn it.</summary>
    public bool NeedsVault { get; init; }

    /// <param name="tier">From 1.</param>
    public int IdOf(int tier) => (Number - 1) * MostTiers + tier;

    /// <summary>The highest tier among the given ids; 0 for none.</summary>
    public int TierIn(IEnumerable<int> ids) => ids.Where(Owns).Select(id => id - IdOf(0)).DefaultIfEmpty().Max();

    public bool Owns(int id) => id > IdOf(0) && id <= IdOf(Amounts.Count);

    /// <summary>The tier that an amount reaches.</summary>
    public int TierAt(int amount) => Amounts.Count(needed => needed <= amount);
}

/// <summary>Of each kind, players show one badge off. Their profiles name them in this order. The kind's name is the text <c>badges_KIND</c>.</summary>
public enum BadgeKind
{
    /// <summary>For the way through the states, and what there is to see on it.</summary>
    Expedition,

    /// <summary>For races, detours, festivals and games.</summary>
    Event,

    /// <summary>For what there is to do on every day.</summary>
    Global,
}
