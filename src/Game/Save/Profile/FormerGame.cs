namespace Game;

/// <summary>
/// The game that gave way to another machine's. It is kept until that one has opened a level. If it can't, as when somebody has tampered with it, the
/// player goes on with his former one.
/// </summary>
static class FormerGame
{
    /// <summary>After so many failed starts, the new game is to blame. One that is only broken off, by the player or his machine, says nothing about it.</summary>
    const int MostFailures = 3;

    /// <summary>The player has it back, and hasn't read yet why.</summary>
    public static bool IsBack => Save.GetBool(PrefKeys.IsFormerGameBack);

    /// <summary>The other game didn't open here when it last came.</summary>
    public static bool HasReturned => Save.Has(PrefKeys.IsFormerGameBack);

    /// <summary>The new game hasn't opened a level yet, and may have to give way again.</summary>
    public static bool IsKept => Save.Has(PrefKeys.FailuresOfNewGame);

    static IKeyValueStore Save => PrefsManager.Device;

    /// <summary>To be called before anything of another game is put in place.</summary>
    public static void Keep()
    {
        // One that hasn't opened a level yet is none to come back to. Nor is one in which nothing is built: the player may have lost his save,
        // and the other is all that he has.
        if (IsKept || MLevelStats.IsNewPlayer)
            return;
        PrefsManager.ForceSave();
        Save.KeepCopy();
        Save.SetInt(PrefKeys.FailuresOfNewGame, 0);
        // What he hasn't read yet is about an earlier one.
        Save.Delete(PrefKeys.IsFormerGameBack);
    }

    /// <summary>To be called at each start, before anything is read.</summary>
    public static void ReturnIfNeeded()
    {
        if (Save.GetInt(PrefKeys.FailuresOfNewGame) < MostFailures)
            return;
        Save.TakeBackCopy();
        Save.Delete(PrefKeys.FailuresOfNewGame);
        Save.SetBool(PrefKeys.IsFormerGameBack, true);
        Save.Save();
    }

    /// <summary>The start has failed. A full disk, a missing file or a slow machine would stop any game.</summary>
    public static void Blame(Exception reason)
    {
        if (!IsKept || reason.GetBaseException() is IOException or UnauthorizedAccessException or OperationCanceledException or TimeoutException)
            return;
        Save.SetInt(PrefKeys.FailuresOfNewGame, Save.GetInt(PrefKeys.FailuresOfNewGame) + 1);
        Save.Save();
    }

    /// <summary>The new game has opened a level. To be called before the player can do anything there.</summary>
    public static void Forget()
    {
        if (!IsKept)
            return;
        // In this order: a save may be written in between, and must never ask for a copy that is gone.
        Save.Delete(PrefKeys.FailuresOfNewGame);
        Save.DropCopy();
        Save.SaveInBackground();
    }
}
