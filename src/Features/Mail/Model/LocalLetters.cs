using LiveOps;

namespace Features;

/// <summary>The letters that the game itself has written.</summary>
sealed class LocalLetters : ILocalLetters
{
    readonly ListWrapper<SavedLetter> _letters = PrefsManager.GetRecord<ListWrapper<SavedLetter>>(MailKeys.LocalMailsData);
    readonly FairClock _clock;

    public LocalLetters(FairClock clock, MRemoteConfig remote)
    {
        _clock = clock;
        foreach (var saved in _letters.List.Where(letter => letter.ReasonId == "").ToArray())
            if (EarlierLetters.Find(saved, remote) is { } letter)
                Complete(saved, letter);
    }

    public event Action? Changed;

    /// <summary>What nobody can read any more stays in the save, for a version that can.</summary>
    public IEnumerable<MailBoxLetter> All => _letters.List.Where(letter => letter.ReasonId != "").Select(letter => letter.Open(_clock.Now));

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

    /// <summary>False when it is none of these.</summary>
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

    /// <summary>Of two about the same, the one counts with which more was done.</summary>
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
