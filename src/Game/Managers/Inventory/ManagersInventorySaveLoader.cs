namespace Game;

/// <summary>What is saved of a card.</summary>
sealed class ManagerSaveJson
{
    public string ID = "";
    public int Level;
    public int Duplicates;
}

/// <summary>Reads and writes collections of cards.</summary>
static class ManagersInventorySaveLoader
{
    static readonly Logger Log = new(nameof(ManagersInventorySaveLoader));

    public static List<ManagerSaveJson> LoadRecords(string key) => PrefsManager.GetRecord<ListWrapper<ManagerSaveJson>>(key).List;
    public static void SaveRecords(string key, List<ManagerSaveJson> records) => PrefsManager.SetRecord(key, new ListWrapper<ManagerSaveJson>(records));

    public static IEnumerable<ManagerCard> LoadCards(string key, IReadOnlyList<ManagerCardConfig> configs)
    {
        foreach (var saved in LoadRecords(key))
            if (configs.FirstOrDefault(config => config.ID == saved.ID) is { } config)
                yield return new(config, saved.Duplicates, saved.Level);
            else
                Log.Error($"No manager config for saved id {saved.ID} in {key}, card skipped");
    }

    public static void SaveCards(string key, IEnumerable<ManagerCard> cards) =>
        SaveRecords(key, [.. cards.Select(card => new ManagerSaveJson { ID = card.Config.ID, Level = card.Level, Duplicates = card.Duplicates })]);
}
