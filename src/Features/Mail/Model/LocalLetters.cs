using LiveOps;

namespace Features;

/// <summary>The letters that the game itself has written.</summary>
sealed class LocalLetters(FairClock clock) : ILocalLetters
{
    readonly ListWrapper<SavedLetter> _letters = PrefsManager.GetRecord<ListWrapper<SavedLetter>>(MailKeys.LocalMailsData);

    public event Action? Changed;

    public IEnumerable<MailBoxLetter> All => _letters.List.Select(letter => letter.Open(clock.Now));

    public bool TryAdd(LocalLetter letter)
    {
        if (Find(letter.ReasonId) is not null)
            return false;
        _letters.List.Add(SavedLetter.Of(letter, clock.Now));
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
        if (_letters.List.RemoveAll(letter => letter.Status == MailboxItemStatus.Claimed) > 0)
            Save();
    }

    SavedLetter? Find(string reasonId) => _letters.List.Find(letter => letter.ReasonId == reasonId);

    void Save()
    {
        PrefsManager.SetRecord(MailKeys.LocalMailsData, _letters);
        Changed?.Invoke();
    }
}
