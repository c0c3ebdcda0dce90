namespace Game;

/// <summary>What a manager's next level takes, beside what the player has.</summary>
public readonly record struct ManagerUpgradeCost(ManagerNeed Duplicates, ManagerNeed Currency)
{
    public bool IsEnough => Duplicates.IsEnough && Currency.IsEnough;

    /// <summary>What it costs to buy all that is missing.</summary>
    public int Gems => Duplicates.Gems + Currency.Gems;

    public IReadOnlyList<ManagerNeed> Missing => [.. new[] { Duplicates, Currency }.Where(need => !need.IsEnough)];
}

/// <summary>One of the two things that a level takes.</summary>
/// <param name="Coefficient">Gems for each piece that is missing.</param>
public readonly record struct ManagerNeed(ManagerResourceType Type, int Held, int Needed, float Coefficient)
{
    public bool IsEnough => Held >= Needed;
    public int Deficit => Math.Max(0, Needed - Held);

    /// <summary>However little is missing, it is never free.</summary>
    public int Gems => IsEnough ? 0 : Math.Max(1, (int)MathF.Round(Coefficient * Deficit));
}
