namespace Game;

/// <summary>What is saved of the vault's forge.</summary>
public sealed class VaultForgeSavedData
{
    /// <summary>How many blueprints of each card the player holds.</summary>
    public Dictionary<string, int> _savedData = [];

    /// <summary>Whether the player has looked at them.</summary>
    public Dictionary<string, bool> _viewingData = [];
}
