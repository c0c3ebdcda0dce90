namespace Game;

/// <summary>Marks a key that belongs to the device, not to the player. It is kept in <see cref="PrefsManager.Device"/>.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class GlobalPrefKeyAttribute : Attribute;

/// <summary>Marks a switch of the debug tools, kept in <see cref="PrefsManager.Device"/>.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class DebugPrefKeyAttribute : Attribute;
