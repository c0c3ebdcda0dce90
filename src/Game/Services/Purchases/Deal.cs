namespace Game;

/// <summary>
/// What the player gets for his money. Many offers share a price, and with it a product of the store; the deal says which of
/// them it is. It is on the disk before he is asked to pay, so that a late payment finds his goods, even after the offer's end.
/// </summary>
/// <param name="Source">Where in the game he found it, for the event log.</param>
public sealed record Deal(string ProductId, string Source)
{
    /// <summary>The name of the <see cref="ISeller"/> who hears of it, if one does.</summary>
    public string Seller { get; init; } = "";

    public string Offer { get; init; } = "";

    /// <summary>The key of the title under which the player knows it, where the product's name doesn't say what it is.</summary>
    [NotSaved] public string Title { get; init; } = "";

    /// <summary>Which of the offer's bundles, where it has several.</summary>
    public string Bundle { get; init; } = "";

    /// <summary>The bundle's name in the event log, where it has another there.</summary>
    [NotSaved] public string Reported { get => field ?? Bundle; init; }

    /// <summary>As they were shown to the player. Without any, and without a seller, the goods are those that the product always has.</summary>
    public Reward[] Rewards { get; init; } = [];

    /// <summary>What else the seller wants to remember.</summary>
    public string Details { get; init; } = "";

    /// <summary>The same thing can't be bought twice at once; two things at the same price can.</summary>
    internal (string, string, string, string) Thing => (ProductId, Seller, Offer, Bundle);

    public bool IsSameAs(Deal? other) => other?.Thing == Thing;
}
