namespace Game;

/// <summary>A key of the player's save.</summary>
/// <param name="ShortName">Its name in the profile; empty when it stays on the device.</param>
/// <param name="Coder">A <see cref="KeyCoder"/> that shortens its value on the way.</param>
/// <param name="FormerName">Its name in the profiles of earlier versions, if that was another.</param>
public sealed record PrefKey(string Name, PrefKeyType Type, string ShortName, Type? Coder, string? FormerName = null);
