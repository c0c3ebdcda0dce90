namespace LiveOps;

/// <summary>Keeps the states of the client within the saved game, so that they travel with it.</summary>
public interface IClientStateStorage
{
    string GetOfferState();
    void SetOfferState(string state);
    string GetMailboxState();
    void SetMailboxState(string state);
    string GetEventState();
    void SetEventState(string state);

    /// <summary>What is written inside reaches the disk in one step. False when the disk doesn't take it.</summary>
    bool TrySave(Action write)
    {
        write();
        return true;
    }
}
