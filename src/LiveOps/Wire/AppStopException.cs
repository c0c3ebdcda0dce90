namespace LiveOps;

/// <summary>The backend wants the game to stop; nothing may be tried again.</summary>
public sealed class AppStopException(string message) : Exception(message);
