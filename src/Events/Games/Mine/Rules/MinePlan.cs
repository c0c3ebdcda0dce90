namespace Events;

/// <summary>A mine before anybody has dug in it.</summary>
/// <param name="Number">Counts the mines of a run.</param>
/// <param name="Blocks">Row by row from above. The last one is a row of its own.</param>
sealed record MinePlan(int Number, int Columns, IReadOnlyList<MineBlock> Blocks)
{
    static readonly Cell Ground = new(0, -1);
    static readonly double[] Luck = [.5, .5, 1, 1, 2];

    /// <summary>Stones don't say how much gold is in them: it is mixed anew for each run, and comes to about as much in the end.</summary>
    public MinePlan Mixed(Random luck) => this with
    {
        Blocks = [.. Blocks.Select(block => block.IsSurprise ? block with { Nuggets = (int)Math.Round(block.Nuggets * Luck[luck.Next(Luck.Length)], MidpointRounding.AwayFromZero) } : block)],
    };

    /// <summary>As the player sees it.</summary>
    public MineField Show(IReadOnlyCollection<int> dug, bool hasPass) => new(Columns,
        [.. Blocks.Select((block, index) => new MineCell(block.NeedsPass && !hasPass ? BlockKind.Pass : block.Kind, block.Look, block.IsOpen || dug.Contains(index)))], Number);

    /// <summary>Whether somebody without the pass comes to each block that he may dig, and to the last one.</summary>
    public bool HasWay()
    {
        var field = Show([], hasPass: false);
        while (field.Places.Cast<Cell?>().FirstOrDefault(place => CanDig(field, place!.Value)) is { } next)
            field = field.Dig(next);
        return field.Cells.All(cell => cell.IsDug || cell.Kind == BlockKind.Pass || cell.Kind.StaysPut()) && field[field.Last].IsDug;
    }

    /// <summary>A way leads there, and somebody can dig it.</summary>
    public static bool CanDig(MineField field, Cell block) =>
        field[block] is { IsDug: false, Kind: not BlockKind.Pass and var kind } && !kind.StaysPut() && CanReach(field, block);

    public static bool CanReach(MineField field, Cell block) => field.WayTo(Ground, block).Count > 0;
}

/// <summary>What fills a place of a mine, and what it takes to dig it.</summary>
sealed record MineBlock(BlockKind Kind)
{
    public bool NeedsPass { get; init; }

    /// <summary>There is nothing in its place.</summary>
    public bool IsOpen { get; init; }

    public DigWork Work { get; init; }

    /// <summary>With the golden pass.</summary>
    public DigWork EasyWork { get; init; }

    public int Nuggets { get; init; }

    /// <summary>The first one looks out of the stone.</summary>
    public IReadOnlyList<Reward> Prizes { get; init; } = [];

    public Reward? Prize => Prizes.FirstOrDefault();

    /// <summary>All that is in it, where that is more than nuggets.</summary>
    public IReadOnlyList<Reward> Things => Prizes is [] ? [] : [new(RewardId.CurrencyGoldNugget, RewardType.Currency, Nuggets), .. Prizes];

    /// <summary>Nothing about it tells what is in it.</summary>
    public bool IsSurprise => Prize is null && !NeedsPass && Kind is (BlockKind.Dirt or BlockKind.Slate);

    public MinePrize? Look => Prize is null ? null : new(Prize.Type == RewardType.Chest ? ChestModel.Blue : null, RewardLooks.Of(Prize).Icon);
}

/// <param name="Seconds">That he digs.</param>
/// <param name="Drills">For which it is done at once.</param>
readonly record struct DigWork(int Seconds, int Drills);
