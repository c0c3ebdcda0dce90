namespace Features;

/// <summary>Faces or frames that the player has, and those among them that he hasn't tried on.</summary>
/// <param name="key">Where they are saved.</param>
/// <param name="kind">What the event log calls them.</param>
public sealed class Belongings(string key, string kind, MAnalytics analytics)
{
    readonly Data _data = PrefsManager.GetRecord<Data>(key);

    public int Amount => _data._unlocked.Count;
    public bool HasNew => _data._new.Count > 0;

    public bool Has(string id) => _data._unlocked.Contains(id);
    public bool IsNew(string id) => _data._new.Contains(id);

    /// <summary>Does nothing if the player has it already.</summary>
    public void Add(string id)
    {
        if (Has(id))
            return;
        _data._unlocked.Add(id);
        _data._new.Add(id);
        Save();
        Report("unlock", id);
    }

    public void MarkAsSeen(string id)
    {
        if (_data._new.Remove(id))
            Save();
    }

    public void Report(string action, string id) => analytics.Send("customize_profile", ("type", kind), ("action", action), ("id", id));

    void Save() => PrefsManager.SetRecord(key, _data);

    sealed class Data
    {
        public List<string> _unlocked = [], _new = [];
    }
}
