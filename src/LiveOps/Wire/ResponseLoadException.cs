namespace LiveOps;

/// <summary>A good answer could not be taken in; asking again would not help.</summary>
public sealed class ResponseLoadException(string message, Exception? cause = null) : Exception(message, cause);
