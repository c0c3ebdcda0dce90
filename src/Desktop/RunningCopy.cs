using Engine;

namespace Desktop;

/// <summary>Claims a data folder for this copy of the game: two copies would overwrite each other's saves.</summary>
sealed class RunningCopy(FileStream claim) : IDisposable
{
    /// <summary>Null while another copy holds the folder. A crash gives it back too.</summary>
    public static RunningCopy? Claim(DataFolder folder)
    {
        var path = Path.Combine(folder.Path, "running");
        try
        {
            return new(new(path, FileMode.Create, FileAccess.Write, FileShare.None, 1, FileOptions.DeleteOnClose));
        }
        catch (IOException) when (File.Exists(path))
        {
            return null;
        }
    }

    public void Dispose() => claim.Dispose();
}
