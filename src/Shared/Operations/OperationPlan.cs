using System.Numerics;

namespace Shared;

/// <summary>What tells one operation from another.</summary>
/// <param name="Name">The beginning of the keys of its texts.</param>
/// <param name="Card">The key of the card that the player needs for it.</param>
/// <param name="Timer">The key under which its beginning is saved.</param>
/// <param name="Seen">The key under which is saved that the player has started it on this level.</param>
/// <param name="InvestorsACar">What a car pays, as a share of the investor's gift. A whole run is worth a minute or two of the level's income.</param>
public sealed record OperationPlan(string Name, string Card, string Timer, string Seen, double InvestorsACar)
{
    /// <summary>The operation's name in the event log.</summary>
    public string Report { get; init; } = $"{Name}_card_activation";
}

/// <summary>The services that every operation needs.</summary>
public sealed record OperationDesk(
    IEnumerable<IOperationCards> Cards, Lazy<IEnumerable<TimedOperation>> All, InvestorRewardCalculator Investor, MLevelStats LevelStats, GameStats Stats, ICurrentLevel Current,
    SStationIncome Incomes, StationSounds Sounds, MCamera Camera, FairClock Time, ClocksService Clocks, IncomeBoostersPauseService Boosters, MAnalytics Analytics, Linker Lifetime);

/// <summary>The player's card for an operation.</summary>
/// <param name="Level">From 1 on.</param>
/// <param name="Income">How many times as much cars pay with it.</param>
public sealed record OperationCard(int Level, double Income, Sprite Picture);

/// <summary>The collection in which the cards for operations are.</summary>
public interface IOperationCards
{
    /// <summary>None while the player doesn't have the card.</summary>
    OperationCard? Find(string key);

    /// <summary>The player has a card for at least one operation, and so a use for charging cells.</summary>
    bool HasAny { get; }

    /// <summary>The card can be raised to its next level now.</summary>
    bool CanUpgrade(string key);

    /// <summary>Shows the player what the card does, and what its next level takes, also if he doesn't have it yet.</summary>
    void Show(string key);

    /// <summary>Decides by chance whether a car pays double, and shows it there if so.</summary>
    bool Doubles(Vector3 car);
}
