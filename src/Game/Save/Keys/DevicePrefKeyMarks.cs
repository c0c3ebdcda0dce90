namespace Game;

/// <summary>Belongs to the device, not to the player, and is kept in <see cref="PrefsManager.Device"/>.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class GlobalPrefKeyAttribute : Attribute;

/// <summary>A switch of the debug tools, kept in <see cref="PrefsManager.Device"/>.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DebugPrefKeyAttribute : Attribute;
