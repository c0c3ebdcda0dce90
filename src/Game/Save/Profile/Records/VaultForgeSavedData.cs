namespace Game;

/// <summary>What is saved of the vault's forge.</summary>
public sealed class VaultForgeSavedData
{
    /// <summary>The blueprints of each card that the player holds.</summary>
    public Dictionary<string, int> _savedData = [];

    /// <summary>Whether he has looked at them.</summary>
    public Dictionary<string, bool> _viewingData = [];
}
