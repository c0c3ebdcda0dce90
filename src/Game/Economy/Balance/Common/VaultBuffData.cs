namespace Game;

/// <summary>A card of the vault as the game's balance describes it.</summary>
public sealed class VaultBuffData
{
    /// <summary>A stat that has left the game, but not all documents.</summary>
    const string RemovedStat = "expeditions_time";

    readonly string _id = "", _n = "", _d = "";
    readonly VaultBuffRarity _r = default;

    /// <summary>For each stat its id, the number of its values, and the values: "ufo_income;2;1,5;2;". After "#;" come the golden stats.</summary>
    readonly string _data = "";

    public string ID => _id;
    public VaultBuffRarity Rarity => _r;

    /// <summary>The keys of the card's texts.</summary>
    public (string Name, string StoryDescription) Texts => (_n, _d);

    /// <exception cref="FormatException">A value is missing, or is no number.</exception>
    [field: NotSaved] public IReadOnlyList<VaultBuffStat> Stats => field ??= [.. ReadStats()];

    internal bool HasRemovedStat => Stats.Any(stat => stat.ID == RemovedStat);

    IEnumerable<VaultBuffStat> ReadStats()
    {
        var (items, isGolden) = (new Queue<string>(_data.Split(';', StringSplitOptions.RemoveEmptyEntries)), false);
        while (items.TryDequeue(out var id))
            if (id == "#")
                isGolden = true;
            else
                yield return new(id, isGolden, [.. Enumerable.Range(0, Next<int>()).Select(_ => Next<float>())]);

        T Next<T>() => items.TryDequeue(out var item) ? (T)CsvCell.GetValue(typeof(T), item) : throw new FormatException($"the card {_id} ends too early");
    }
}

/// <summary>One thing that a card does.</summary>
/// <param name="Values">One for each level of the card.</param>
public sealed record VaultBuffStat(string ID, bool IsGolden, IReadOnlyList<float> Values);
