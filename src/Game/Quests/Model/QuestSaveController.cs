using System.Globalization;

namespace Game;

/// <summary>Where a set of quests is saved.</summary>
/// <param name="Main">Holds 1 once there is a save.</param>
/// <param name="AllQuests">Holds the state of all quests.</param>
public sealed record QuestKeys(string Main, string AllQuests);

/// <summary>What is saved of a quest.</summary>
/// <param name="Share">Of the goal; may be above 1.</param>
public readonly record struct SavedQuest(double Share, int Loops, bool WasRewardGot);

/// <summary>Keeps a set of quests in one small record: of a finished quest only its key, of an untouched one nothing.</summary>
sealed class QuestSaveController(QuestKeys keys)
{
    AllQuestsSavedDataOptimized _saved = new();
    bool _isLocked;

    public bool HasSave => PrefsManager.GetBool(keys.Main);

    public IEnumerable<string> AllKeys => _saved._cmp.Concat(_saved._prg.Select(quest => quest.Key));

    public int CompletedCount => _saved._cmp.Count;

    /// <summary>What can't be read is taken for a fresh start.</summary>
    public void Load() => _saved = HasSave ? PrefsManager.GetRecord<AllQuestsSavedDataOptimized>(keys.AllQuests) : new();

    public SavedQuest GetData(string key) =>
        _saved._cmp.Contains(key) ? new(1, 0, true)
        : _saved._prg.Find(quest => quest.Key == key) is { } running ? new(Parse(running.Prc), running.Lps, false)
        : default;

    public void Save(Quest quest)
    {
        var share = (quest.RequiredAmount > 0 ? quest.GainedAmount / quest.RequiredAmount : 1).ToString("F4", CultureInfo.InvariantCulture);
        _saved._prg.RemoveAll(running => running.Key == quest.PrefsKey);
        if (!quest.WasRewardGot && (quest.CompletedLoops > 0 || Parse(share) > 0))
            _saved._prg.Add(new() { Key = quest.PrefsKey, Prc = share, Lps = quest.CompletedLoops });
        else if (quest.WasRewardGot && !_saved._cmp.Contains(quest.PrefsKey))
            _saved._cmp.Add(quest.PrefsKey);
        SaveAll();
    }

    /// <summary>Saves these quests as done and paid, and all others as not begun.</summary>
    public void SaveAsGot(IEnumerable<string> quests)
    {
        _saved = new() { _cmp = [.. quests] };
        SaveAll();
    }

    public void SaveAll()
    {
        if (_isLocked)
            return;
        PrefsManager.SetRecord(keys.AllQuests, _saved);
        PrefsManager.SetBool(keys.Main, true);
    }

    public void ClearData()
    {
        PrefsManager.DeleteKey(keys.Main);
        PrefsManager.DeleteKey(keys.AllQuests);
    }

    public void LockSaving() => _isLocked = true;

    static double Parse(string share) => double.TryParse(share, CultureInfo.InvariantCulture, out var value) && double.IsFinite(value) ? value : 0;
}
