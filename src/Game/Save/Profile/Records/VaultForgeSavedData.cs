namespace Game;

/// <summary>What is saved of the vault's forge.</summary>
public sealed class VaultForgeSavedData
{
    /// <summary>How often each recipe was used.</summary>
    public Dictionary<string, int> _savedData = [];

    /// <summary>Whether the player has seen each recipe.</summary>
    public Dictionary<string, bool> _viewingData = [];
}
