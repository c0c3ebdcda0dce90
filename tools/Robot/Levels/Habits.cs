namespace Robot;

/// <summary>
/// What a player who uses everything with measure has of the features around a level. The levels' prices reckon with it. So
/// when a feature comes that is listed here, say that it stands, and let
/// <c>dotnet run -c Release --project tools/Balance -- assets/balance --prices 1-18</c> fit them: each level keeps its days.
/// </summary>
public static class Habits
{
    const bool Stands = true, Comes = false;

    static readonly (Habit Habit, double Amount, bool Stands)[] Table =
    [
        (Habit.InvestorsAVisit, 1, Stands),
        (Habit.SecondsOfDoubledIncomeAVisit, 300, Stands),
        (Habit.SecondsOfIncomeADay, 480, Stands),
        (Habit.BourbonADay, 80, Stands),
        (Habit.CommonChestsADay, 2, Stands),
        (Habit.RareChestsADay, .6, Comes),
        (Habit.BoostersADay, .2, Stands),
        (Habit.Collection, 1, Stands),
    ];

    /// <summary>By how much the cards of the vault, or the cars, multiply the income of each level.</summary>
    static readonly double[] CollectionFactors =
        [1, 1.02, 1.04, 1.06, 1.08, 1.1, 1.1, 1.13, 1.16, 1.19, 1.22, 1.25, 1.27, 1.33, 1.36, 1.39, 1.42, 1.48];

    /// <summary>How often the player does it, or how much he gets; 0 while the feature isn't in the game.</summary>
    public static double Of(Habit habit) => Table.Single(row => row.Habit == habit) is { Stands: true, Amount: var amount } ? amount : 0;

    public static double CollectionFactor(int level) => Of(Habit.Collection) > 0 ? CollectionFactors[Math.Min(level, CollectionFactors.Length - 1)] : 1;
}

/// <summary>Something that a player does or gets again and again.</summary>
public enum Habit
{
    /// <summary>Visits of the investor, each for a commercial.</summary>
    InvestorsAVisit,

    /// <summary>Double income, for a commercial, too.</summary>
    SecondsOfDoubledIncomeAVisit,

    /// <summary>Money from gifts, large and small.</summary>
    SecondsOfIncomeADay,

    BourbonADay,
    CommonChestsADay,
    RareChestsADay,

    /// <summary>Boosters, each of which doubles the income of a whole visit.</summary>
    BoostersADay,

    /// <summary>The cards of the vault, or the cars.</summary>
    Collection,
}
