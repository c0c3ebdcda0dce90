namespace Events;

static class SampleField
{
    /// <summary>A field that is half dug up.</summary>
    public static BackyardField HalfDug { get; } = Read(
        [At(Relic.GreatKey, 1, 2), At(Relic.Medal, 2, 0)],
        ".#s#.",
        "##..#",
        "...##",
        "#s#..",
        ".#..#");

    /// <summary>A field with nothing left in it.</summary>
    public static BackyardField Bare { get; } = Read([], "......", "......", "......", "......", "......", "......");

    /// <summary>A field of presents, for which there is no chest.</summary>
    public static BackyardField Presents { get; } = Read(
        [At(new(RewardId.CurrencyShovel, new(2, 2), BackyardIcons.Shovel), 0, 0), At(new(RewardId.CurrencyHammer, new(2, 2), Icon.Hammer), 2, 2)],
        "##.#", "##..", ".#..", "####");

    /// <summary>A field without keys, in which the chest itself lies.</summary>
    public static BackyardField Simple { get; } = Read(
        [At(new(RewardId.ChestVictor3, new(2, 2), RewardLooks.Of(new(RewardId.ChestVictor3, RewardType.Chest, 1)).Icon), 1, 1)],
        "##.#", "#..#", "#s.#", "####");

    static Relic Gems { get; } = new(RewardId.CurrencyGem, new(1, 1), Icon.Gem);

    /// <summary>What the chest beside a field asks for.</summary>
    public static IReadOnlyList<Relic> WantedIn(BackyardField field) => [.. field.Buried.Select(buried => buried.Relic).Where(relic => relic.Picture is null)];

    public static BackyardField Fresh(int side) => side switch
    {
        3 => Read([At(Relic.Key, 1, 1), At(Relic.SmallKey, 0, 0)], "###", "###", "#s#"),
        4 => Read([At(Relic.GreatKey, 0, 2), At(Relic.SmallKey, 3, 0), At(Gems, 3, 3)], "####", "#s##", "####", "###s"),
        _ => Read([At(Relic.GreatKey, 4, 1, isTurned: true), At(Relic.Medal, 1, 2), At(Relic.Key, 0, 0), At(Relic.SmallKey, 3, 5)],
            "##s.##", "######", "#.##s#", "##.#.#", "######", ".##s##"),
    };

    static BuriedRelic At(Relic relic, int x, int y, bool isTurned = false) =>
        new(relic, new(new(x, y), isTurned ? relic.Size.Turned : relic.Size, isTurned));

    /// <param name="rows">The field's rows, from the house to the player, with a letter for each cell: grass, stone, cracked stone, or dug up.</param>
    static BackyardField Read(IReadOnlyList<BuriedRelic> buried, params string[] rows) => new(rows.Length, buried, (
        from y in Enumerable.Range(0, rows.Length)
        from x in Enumerable.Range(0, rows.Length)
        select (Cell: new Cell(x, y), Cover: rows[rows.Length - 1 - y][x] switch { 's' => Turf.Stone, 'c' => Turf.CrackedStone, '.' => Turf.Dug, _ => Turf.Grass }))
        .ToDictionary(place => place.Cell, place => place.Cover));
}
