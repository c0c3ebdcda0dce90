using System.Numerics;

namespace Shared;

/// <summary>What is one operation's own.</summary>
/// <param name="Name">Begins the keys of its texts.</param>
/// <param name="Card">Whose card makes it possible, by its key.</param>
/// <param name="Timer">Where it is saved when it began.</param>
/// <param name="Seen">Where it is saved that the player has seen it on this level.</param>
/// <param name="InvestorsACar">What a car pays, in gifts of the investor. A run makes a minute or two of the level's income.</param>
public sealed record OperationPlan(string Name, string Card, string Timer, string Seen, double InvestorsACar)
{
    /// <summary>What the log of events calls it.</summary>
    public string Report { get; init; } = $"{Name}_card_activation";
}

/// <summary>What every operation works with.</summary>
public sealed record OperationDesk(
    IEnumerable<IOperationCards> Cards, Lazy<IEnumerable<TimedOperation>> All, InvestorRewardCalculator Investor, MLevelStats LevelStats, GameStats Stats, ICurrentLevel Current,
    SStationIncome Incomes, MCamera Camera, FairClock Time, ClocksService Clocks, IncomeBoostersPauseService Boosters, MAnalytics Analytics, Linker Lifetime);

/// <summary>A card that the player has.</summary>
/// <param name="Level">From 1 on.</param>
/// <param name="Income">By which it multiplies what cars pay.</param>
public sealed record OperationCard(int Level, double Income, Sprite Picture);

/// <summary>Where such cards are kept.</summary>
public interface IOperationCards
{
    /// <summary>None while the player doesn't have it.</summary>
    OperationCard? Find(string key);

    /// <summary>He has one of them, and with it a use for charging cells.</summary>
    bool HasAny { get; }

    /// <summary>It can be raised now.</summary>
    bool CanUpgrade(string key);

    /// <summary>Shows the player what it does, and what its next level takes. One that he lacks can be looked at, too.</summary>
    void Show(string key);

    /// <summary>Throws the dice for a car, and shows there that it was lucky.</summary>
    bool Doubles(Vector3 car);
}
