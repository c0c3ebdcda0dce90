namespace Game;

/// <summary>
/// The game that gave way to another machine's. It is kept until that one has opened a level. If it can't, as when somebody has tampered with it, the
/// player goes on with his former one.
/// </summary>
static class FormerGame
{
    /// <summary>Starts after which the new game is to blame. A few may be broken off by the player or his machine.</summary>
    const int MostStarts = 3;

    /// <summary>The player has it back, and hasn't read yet why.</summary>
    public static bool IsBack => Save.GetBool(PrefKeys.IsFormerGameBack);

    static IKeyValueStore Save => PrefsManager.Device;
    static bool IsKept => Save.Has(PrefKeys.StartsOfNewGame);

    /// <summary>To be called before anything of another game is put in place.</summary>
    public static void Keep()
    {
        // A game that hasn't opened a level yet is none to come back to.
        if (IsKept)
            return;
        PrefsManager.ForceSave();
        Save.KeepCopy();
        Save.SetInt(PrefKeys.StartsOfNewGame, 0);
    }

    /// <summary>To be called at each start, before anything is read.</summary>
    public static void ReturnIfNeeded()
    {
        if (!IsKept)
            return;
        if (Save.GetInt(PrefKeys.StartsOfNewGame) is var starts && starts < MostStarts)
            Save.SetInt(PrefKeys.StartsOfNewGame, starts + 1);
        else
        {
            Save.TakeBackCopy();
            Save.SetBool(PrefKeys.IsFormerGameBack, true);
        }
        Save.Save();
    }

    /// <summary>The start has failed. A full disk, a missing file or a slow machine would stop any game.</summary>
    public static void Blame(Exception reason)
    {
        if (!IsKept || reason.GetBaseException() is IOException or UnauthorizedAccessException or OperationCanceledException or TimeoutException)
            return;
        Save.SetInt(PrefKeys.StartsOfNewGame, MostStarts);
        Save.Save();
    }

    /// <summary>The new game has opened a level.</summary>
    public static void Forget()
    {
        if (!IsKept)
            return;
        Save.DropCopy();
        Save.Delete(PrefKeys.StartsOfNewGame);
        Save.SaveInBackground();
    }
}
