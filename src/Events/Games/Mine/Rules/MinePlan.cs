namespace Events;

/// <summary>A mine before anybody has dug in it.</summary>
/// <param name="Number">The mine's number in the run.</param>
/// <param name="Blocks">Row by row from above. The last row is a single block.</param>
sealed record MinePlan(int Number, int Columns, IReadOnlyList<MineBlock> Blocks)
{
    static readonly Cell Ground = new(0, -1);

    /// <summary>The mine with the blocks that were dug.</summary>
    public MineField Show(IReadOnlyCollection<int> dug, bool hasPass) => new(Columns,
        [.. Blocks.Select((block, index) => new MineCell(block.NeedsPass && !hasPass ? BlockKind.Pass : block.Kind, block.Look, block.IsOpen || dug.Contains(index)))], Number);

    /// <summary>Whether a player without the golden pass can reach the last row.</summary>
    public bool HasWay()
    {
        var field = Show([], hasPass: false);
        while (field.Places.Cast<Cell?>().FirstOrDefault(place => CanDig(field, place!.Value)) is { } next)
            field = field.Dig(next);
        return field[field.Last].IsDug;
    }

    /// <summary>Whether a block can be dug now: it can be reached, and isn't too firm or locked.</summary>
    public static bool CanDig(MineField field, Cell block) =>
        field[block] is { IsDug: false, Kind: not BlockKind.Pass and var kind } && !kind.StaysPut() && CanReach(field, block);

    public static bool CanReach(MineField field, Cell block) => field.WayTo(Ground, block).Count > 0;
}

/// <summary>A block of a mine: what it is, what is in it, and what it takes to dig it.</summary>
sealed record MineBlock(BlockKind Kind)
{
    public bool NeedsPass { get; init; }

    /// <summary>The cell is empty from the start.</summary>
    public bool IsOpen { get; init; }

    public DigWork Work { get; init; }

    /// <summary>The work with the golden pass.</summary>
    public DigWork EasyWork { get; init; }

    public int Nuggets { get; init; }

    /// <summary>The rewards in the block. The first one can be seen from outside.</summary>
    public IReadOnlyList<Reward> Prizes { get; init; } = [];

    public Reward? Prize => Prizes.FirstOrDefault();

    /// <summary>All that is in the block, if there is more than nuggets.</summary>
    public IReadOnlyList<Reward> Things => Prizes is [] || Nuggets == 0 ? Prizes : [new(RewardId.CurrencyGoldNugget, RewardType.Currency, Nuggets), .. Prizes];

    public MinePrize? Look => Prize is null ? null : new(Prize.Type == RewardType.Chest ? ChestModel.Blue : null, RewardLooks.Of(Prize).Icon);
}

/// <param name="Seconds">How long the miner digs.</param>
/// <param name="Drills">How many drills dig it at once.</param>
readonly record struct DigWork(int Seconds, int Drills);
