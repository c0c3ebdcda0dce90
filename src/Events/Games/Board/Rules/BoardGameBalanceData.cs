namespace Events;

/// <summary>The document with all numbers of a run of the board game, including the stops of the board.</summary>
public sealed class BoardGameBalanceData
{
    [NotSaved] IReadOnlyList<BoardStop>? _stops;

    /// <summary>The miles of one piece of road.</summary>
    public int SegmentCost { get; init; }

    /// <summary>What a spin costs with a bet of 1.</summary>
    public int FuelPerSpin { get => Math.Max(1, field); init; }
    public int StartFuel { get; init; }
    public List<int> BetMultipliers { get; init; } = [];

    /// <summary>See <see cref="BoardGameCellsFormat"/>.</summary>
    public string Cells { get; init; } = "";

    /// <summary>The rewards of each chest, in the order in which the chests are reached.</summary>
    public List<List<RewardData>> ChestRewards { get; init; } = [];

    [NotSaved] internal IReadOnlyList<BoardStop> Stops => _stops ??= BoardGameCellsFormat.Parse(Cells);

    /// <summary>The run's document from the server if it can be played, or else the game's own.</summary>
    /// <param name="balanceKeys">The keys that the run names.</param>
    internal static BoardGameBalanceData Load(MRemoteConfig remote, IReadOnlyList<string> balanceKeys) =>
        EventDocuments.OfRun<BoardGameBalanceData>(remote, balanceKeys.ElementAtOrDefault(1) ?? "", "board_game_balance", (document, report) => document.Check(report));

    internal void Check(BalanceReport report)
    {
        report.Require(SegmentCost > 0, $"Board game balance has no segment cost: {SegmentCost}.");
        report.Require(StartFuel >= 0, "the road game takes fuel away");
        report.Require(BetMultipliers.Count > 0, "Board game balance has no bet multipliers.");
        report.Require(BetMultipliers.TrueForAll(bet => bet > 0), "a bet of the board game is free");
        report.Require(Stops.Count > 0, "Board game balance has no cells.");
        report.Require(Stops.All(stop => stop.Value > 0), "a stop of the board game holds nothing");
        // Otherwise, a spin could show a colour that no stop has.
        report.Require(Enum.GetValues<StopColor>().All(color => Stops.Any(stop => stop.Color == color)), "the wheel of the board game has a color without a stop");
        report.Require(ChestRewards.Count == BoardGameProgress.Chests.Count && ChestRewards.TrueForAll(chest => chest.Count > 0), "Board game balance has no chest rewards.");
        report.CheckRewards(ChestRewards.SelectMany(chest => chest), "the board game");
    }
}
