using System.Text.Json;

namespace Game;

public enum LootBoxAdditionType { ToTheEnd, ToTheStart }

/// <summary>The chests that the player hasn't opened yet. Every change is saved.</summary>
public sealed class LootBoxInventory
{
    static readonly Logger Log = Logger.For<LootBoxInventory>();

    readonly string _mainKey, _temporaryKey;
    readonly List<LootBoxDataToOpen> _mainBoxes, _temporaryBoxes;

    LootBoxInventory(string mainKey, string temporaryKey) =>
        (_mainKey, _temporaryKey, _mainBoxes, _temporaryBoxes) = (mainKey, temporaryKey, Load(mainKey), Load(temporaryKey));

    public static LootBoxInventory OfCore() => new(PrefKeys.LootBoxMainInventory, PrefKeys.LootBoxTemporaryInventory);
    public static LootBoxInventory OfLevelEvents() => new(PrefKeys.LevelEventLootBoxInventoryMain, PrefKeys.LevelEventLootBoxInventoryTemporary);

    /// <summary>The next to be opened.</summary>
    public LootBoxDataToOpen? FirstDataToOpen => _mainBoxes.FirstOrDefault();

    /// <summary>All unopened chests, with those that were put aside.</summary>
    public int BoxAmount => _mainBoxes.Count + _temporaryBoxes.Count;

    public void AddNew(LootBoxDataToOpen chest, int amount, LootBoxAdditionType addition)
    {
        if (amount <= 0)
            return;
        _mainBoxes.InsertRange(addition == LootBoxAdditionType.ToTheStart ? 0 : _mainBoxes.Count, Enumerable.Repeat(chest, amount));
        Save();
    }

    public void Remove(LootBoxDataToOpen chest)
    {
        _mainBoxes.Remove(chest);
        Save();
    }

    /// <summary>Keeps a chest out of the way of the others until the next level wakes.</summary>
    public void PutAside(LootBoxDataToOpen chest)
    {
        if (_mainBoxes.Remove(chest))
            _temporaryBoxes.Add(chest);
        Save();
    }

    /// <summary>Puts the chests that were put aside back among those that can be opened.</summary>
    public void MergeBoxes()
    {
        if (_temporaryBoxes.Count == 0)
            return;
        _temporaryBoxes.Reverse();
        _mainBoxes.AddRange(_temporaryBoxes);
        _temporaryBoxes.Clear();
        Save();
    }

    /// <summary>The chests that can be opened only in one event.</summary>
    public IReadOnlyList<LootBoxDataToOpen> Of(RewardContext place) => [.. _mainBoxes.Concat(_temporaryBoxes).Where(chest => chest.LootBoxData.RewardContext == place)];

    /// <summary>Takes them out, for when that event is over.</summary>
    public IReadOnlyList<LootBoxDataToOpen> TakeAll(RewardContext place)
    {
        MergeBoxes();
        var chests = Of(place);
        foreach (var chest in chests)
            Remove(chest);
        return chests;
    }

    /// <summary>Takes over the chests of another inventory that can be opened anywhere.</summary>
    public void Sync(LootBoxInventory other) => PrefsManager.Together(() =>
    {
        other.MergeBoxes();
        foreach (var chest in other._mainBoxes.FindAll(chest => chest.LootBoxData.RewardContext == RewardContext.Everywhere))
        {
            other.Remove(chest);
            AddNew(chest, 1, LootBoxAdditionType.ToTheEnd);
        }
    });

    void Save() => PrefsManager.Together(() =>
    {
        Save(_mainKey, _mainBoxes);
        Save(_temporaryKey, _temporaryBoxes);
    });

    static void Save(string key, List<LootBoxDataToOpen> chests)
    {
        if (chests.Count == 0)
            PrefsManager.DeleteKey(key);
        else
            PrefsManager.SetString(key, JsonSerializer.Serialize(chests.Select(chest => new InventoryLootBoxData(
                chest.LootBoxData.ID, chest.LootBoxSource.Value, chest.ChestLevel, chest.CardsLevel, chest.LootBoxOpenMode, chest.Bonus.Managers, chest.Bonus.Resource))));
    }

    /// <summary>Drops chests that can't be read, which would otherwise block all others for ever.</summary>
    static List<LootBoxDataToOpen> Load(string key)
    {
        var chests = new List<LootBoxDataToOpen>();
        try
        {
            foreach (var saved in JsonSerializer.Deserialize<InventoryLootBoxData?[]>(PrefsManager.GetString(key, "[]")) ?? [])
                if (BaseLootBoxConfig.Find(saved?.Id) is { } data)
                    chests.Add(new(data, new(saved!.LootBoxSource ?? ""), saved.GivenLevel, saved.CardsLevel, saved.LootBoxOpenMode) { Bonus = new(saved.MoreManagers, saved.MoreResource) });
                else
                    Log.Error($"There is no chest '{saved?.Id}'; it is dropped");
        }
        catch (JsonException error)
        {
            Log.Error(error, key);
        }
        return chests;
    }

    sealed record InventoryLootBoxData(
        string? Id, string? LootBoxSource, int GivenLevel, int CardsLevel, LootBoxOpenMode LootBoxOpenMode, int MoreManagers = 0, int MoreResource = 0);
}
