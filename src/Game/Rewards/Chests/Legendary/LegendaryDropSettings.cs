namespace Game;

/// <summary>How likely a legendary chest is to hold its manager. Each chest without him raises the chance, until he is certain.</summary>
public sealed class LegendaryDropSettings
{
    readonly float _baseChance = 0, _chanceGrowth = 0;
    readonly int _growthStartOpening = 0, _guaranteedAtOpening = 0, _chestsLimit = 0;
    readonly bool _persistentBetweenEvents = false;
    readonly LegendaryDropCounterReset _counterReset = LegendaryDropCounterReset.legendary_from_chest;

    /// <summary>All events count their openings together.</summary>
    public bool PersistentBetweenEvents => _persistentBetweenEvents;

    public LegendaryDropCounterReset CounterReset => _counterReset;

    /// <summary>How many are sold in one event.</summary>
    public int ChestsLimit => _chestsLimit;

    /// <summary>The chance of the next chest, after so many without their manager.</summary>
    public float GetChance(int openings) => _guaranteedAtOpening >= 1 && openings + 1 >= _guaranteedAtOpening
        ? 1
        : Math.Clamp(_baseChance + _chanceGrowth * Math.Max(0, openings + 1 - _growthStartOpening), 0, 1);
}

/// <summary>What sets the count back to zero. Balance documents hold the names.</summary>
public enum LegendaryDropCounterReset { legendary_from_chest }
