namespace LiveOps;

/// <summary>The game's side of saved games that come from the backend.</summary>
public interface IUserLoginHandler
{
    /// <summary>From now on, the player has this id.</summary>
    void ReplaceUserId(Guid userId);

    /// <summary>Whether the game can load this saved game.</summary>
    bool ValidateProfile(byte[] profile);

    /// <summary>Keeps the progress on this machine, in case that the game can't go on with what takes its place.</summary>
    void KeepGame();

    /// <summary>Puts a saved game in place of the progress on this machine, and starts the level anew.</summary>
    void ReloadProfile(byte[] profile);

    /// <summary>Gets the saved game that the backend has for a new machine; null when there is none. Called once a run at most.</summary>
    void ApplyInitialProfile(byte[]? profile);
}
