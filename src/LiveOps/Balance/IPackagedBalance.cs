namespace LiveOps;

/// <summary>The balance that came with the game.</summary>
public interface IPackagedBalance
{
    /// <summary>The bytes of one item by its path, such as "GameBalance/Filter"; null when there is none.</summary>
    Task<byte[]?> LoadAsync(string path);
}
