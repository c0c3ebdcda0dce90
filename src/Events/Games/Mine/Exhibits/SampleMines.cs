using Events;

namespace Gallery;

/// <summary>Mines in different states.</summary>
static class SampleMines
{
    public static readonly Cell Vein = new(2, 2), Gem = new(3, 2);

    public static readonly MineField Begun = Read(0, "bs..r", "s..ob", "g.Gpo", "rsgbv", "osbsg");
    public static readonly MineField New = Read(1, "bsgh", "sobv", "hbsg", "gsvb", "btus", "sgvo", "obsh", "gvsr");

    public static readonly MineField Deep = Read(1, ".sgh", ".obv", "..sg", "g.vb", "b..s", "s.vo");
    public static readonly MineField Ended = Read(2, "bs..", "so.v", "hb.g", "g..b", "b.hs", "o..s");

    /// <summary>The mine's rows, with a letter for each cell. A dot is a cell that was dug.</summary>
    static MineField Read(int number, params string[] rows) =>
        new(rows[0].Length, [.. rows.SelectMany(row => row).Select((letter, place) => Of(letter, place)), new(BlockKind.Slate, number == 2 ? null : new(null, Icon.Gem))], number);

    static MineCell Of(char letter, int place) => letter switch
    {
        's' => new(BlockKind.Slate),
        'o' => new(BlockKind.Crystal),
        'g' or 'G' => new(BlockKind.Gold),
        'r' => new(BlockKind.Dirt, new(place % 2 == 0 ? ChestModel.Violet : ChestModel.Blue)),
        'p' => new(BlockKind.Slate, new(null, Icon.Gem)),
        'v' => new(BlockKind.Pass),
        'h' => new(BlockKind.Shell),
        't' => new(BlockKind.Tree),
        'u' => new(BlockKind.Bush),
        _ => new(BlockKind.Dirt, IsDug: letter == '.'),
    };
}
