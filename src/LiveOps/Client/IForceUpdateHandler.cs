namespace LiveOps;

/// <summary>The game's screens for what the backend asks of the whole game. The client waits until they are done.</summary>
public interface IForceUpdateHandler
{
    Task ShowUpdateRequiredAsync(ApplicationUpdateType type, ForceUpdateService service);

    /// <summary>Tells the player that a saved game is put in place of his, and does it.</summary>
    Task ShowProfileUpdateAsync(byte[] profile, ForceUpdateService service);
}
