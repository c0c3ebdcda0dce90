using LiveOps;

namespace Game;

/// <summary>Asked when the backend knows the player, before any progress is sent.</summary>
public interface IStartLogin
{
    /// <summary>True when another saved game is being put in place.</summary>
    Task<bool> TryRestoreAsync(LoginService login, byte[] profile);
}
