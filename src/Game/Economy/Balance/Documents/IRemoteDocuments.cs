namespace Game;

/// <summary>Documents that a server may have sent.</summary>
public interface IRemoteDocuments
{
    /// <summary>Empty when there is none.</summary>
    string GetFeatureFlagString(string key);
}
