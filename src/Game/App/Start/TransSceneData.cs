namespace Game;

/// <summary>Why the running level was loaded. It outlives the scopes of both levels.</summary>
public sealed class TransSceneData
{
    public bool IsFromLevelUp { get; set; }
    public bool IsFromLanguageChange { get; set; }

    /// <summary>Called when the new level has been told.</summary>
    internal void Reset() => IsFromLevelUp = IsFromLanguageChange = false;
}
