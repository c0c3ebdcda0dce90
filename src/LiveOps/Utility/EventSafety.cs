using Microsoft.Extensions.Logging;

namespace LiveOps;

/// <summary>Tells listeners of something without letting one that fails stop the others, or the caller.</summary>
static class EventSafety
{
    public static void RaiseSafely(this Action? listeners, ILogger logger) => Raise(listeners, logger, listener => ((Action)listener)());

    public static void RaiseSafely<T>(this Action<T>? listeners, T value, ILogger logger) =>
        Raise(listeners, logger, listener => ((Action<T>)listener)(value));

    static void Raise(Delegate? listeners, ILogger logger, Action<Delegate> call)
    {
        foreach (var listener in listeners?.GetInvocationList() ?? [])
        {
            try
            {
                call(listener);
            }
            catch (Exception error)
            {
                logger.LogError(error, "A listener failed: {Listener}", listener.Method);
            }
        }
    }
}
