using LiveOps;

namespace Features;

/// <summary>The letters that the game itself has written.</summary>
sealed class LocalLetters : ILocalLetters
{
    readonly ListWrapper<SavedLetter> _letters = PrefsManager.GetRecord<ListWrapper<SavedLetter>>(MailKeys.LocalMailsData);
    readonly HashSet<string> _withdrawn = [];
    readonly FairClock _clock;

    public LocalLetters(FairClock clock, MRemoteConfig remote)
    {
        _clock = clock;
        foreach (var saved in _letters.List.Where(letter => letter.ReasonId == "").ToArray())
            if (EarlierLetters.Find(saved, remote) is { } letter)
                Complete(saved, letter);
    }

    public event Action? Changed;

    /// <summary>Letters that this version can't read are missing, but stay in the save for a version that can.</summary>
    public IEnumerable<MailBoxLetter> All =>
        _letters.List.Where(letter => letter.ReasonId != "" && !_withdrawn.Contains(letter.ReasonId)).Select(letter => letter.Open());

    /// <summary>Whoever wrote letters of this kind can mend them or take them back, as long as they aren't claimed.</summary>
    /// <param name="find">The letter as it is now. Null keeps it out of sight until it is back.</param>
    public void Revise(string kind, Func<string, LocalLetter?> find)
    {
        foreach (var saved in _letters.List.Where(saved => saved.Kind == kind && saved.Status != MailboxItemStatus.Claimed).ToArray())
            if (find(saved.ReasonId) is { } letter)
            {
                saved.Write(letter);
                Save();
            }
            else
                _withdrawn.Add(saved.ReasonId);
    }

    public bool TryAdd(LocalLetter letter)
    {
        if (Find(letter.ReasonId) is not null)
            return false;
        var saved = new SavedLetter { GeneratedTime = _clock.Now.ParseForSaves() };
        saved.Write(letter);
        _letters.List.Add(saved);
        Save();
        return true;
    }

    /// <summary>False when the letter isn't one of the game's own.</summary>
    public bool TryMark(string reasonId, MailboxItemStatus status)
    {
        if (Find(reasonId) is not { } letter)
            return false;
        letter.Status = status;
        Save();
        return true;
    }

    public void DeleteAllClaimed()
    {
        if (_letters.List.RemoveAll(letter => letter.Status == MailboxItemStatus.Claimed && letter.ReasonId != "") > 0)
            Save();
    }

    /// <summary>Gives an old letter its text. If there is another one about the same, only the status remains with which more was done.</summary>
    void Complete(SavedLetter saved, LocalLetter letter)
    {
        if (Find(letter.ReasonId) is { } other)
        {
            other.Status = saved.Status > other.Status ? saved.Status : other.Status;
            _letters.List.Remove(saved);
        }
        else
            saved.Write(letter);
        Save();
    }

    SavedLetter? Find(string reasonId) => _letters.List.Find(letter => letter.ReasonId == reasonId);

    void Save()
    {
        PrefsManager.SetRecord(MailKeys.LocalMailsData, _letters);
        Changed?.Invoke();
    }
}
