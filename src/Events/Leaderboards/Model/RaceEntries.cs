using LiveOps;

namespace Events;

/// <summary>The runs of an event that the player has joined, and whose prizes he hasn't got yet.</summary>
sealed class RaceEntries(IRace race)
{
    readonly ListWrapper<RaceEntry> _entries = PrefsManager.GetRecord<ListWrapper<RaceEntry>>(race.EntriesKey);

    public IReadOnlyList<RaceEntry> All => _entries.List;

    /// <summary>Saves the player's score in the run that is on, and its prizes. A lower score than before changes nothing.</summary>
    public void Note(EventState run, double score)
    {
        var entry = _entries.List.Find(known => known.ID == run.EvtId);
        if (entry is not null && entry.Score >= score)
            return;
        if (entry is null)
            _entries.List.Add(entry = new() { ID = run.EvtId, ExternalID = run.ExternalId });
        (entry.Score, entry.Prizes) = (score, [.. race.Prizes]);
        Save();
    }

    public int GetPlace(int evtId) => _entries.List.Find(entry => entry.ID == evtId)?.Place ?? 0;

    public void SetPlace(int evtId, int place)
    {
        if (_entries.List.Find(entry => entry.ID == evtId) is not { } seen || seen.Place == place)
            return;
        seen.Place = place;
        Save();
    }

    public void Remove(int evtId)
    {
        if (_entries.List.RemoveAll(entry => entry.ID == evtId) > 0)
            Save();
    }

    void Save() => PrefsManager.SetRecord(race.EntriesKey, _entries);
}

/// <summary>A joined run, as it is saved.</summary>
sealed class RaceEntry
{
    public int ID;
    public string ExternalID = "";
    public double Score;

    /// <summary>The player's place when he last looked.</summary>
    public int Place;

    public List<LeaderboardPrize> Prizes = [];
}
