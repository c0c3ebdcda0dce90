using Engine;

namespace Desktop;

/// <summary>Claims a data folder for this copy of the game: two copies would overwrite each other's saves.</summary>
sealed class RunningCopy(FileStream claim) : IDisposable
{
    /// <summary>A crash gives the folder back too.</summary>
    /// <exception cref="GameIsOpenException">Another copy holds the folder.</exception>
    public static RunningCopy Claim(DataFolder folder)
    {
        try
        {
            return new(new(Path.Combine(folder.Path, "running"), FileMode.Create, FileAccess.Write, FileShare.None, 1, FileOptions.DeleteOnClose));
        }
        catch (IOException error) when (error.IsFileInUse)
        {
            throw new GameIsOpenException();
        }
    }

    public void Dispose() => claim.Dispose();
}

sealed class GameIsOpenException() : IOException("The game is open already. Please look for its other window.");
