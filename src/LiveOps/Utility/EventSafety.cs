using Engine;

namespace LiveOps;

/// <summary>Tells listeners of something without letting one that fails stop the others, or the caller.</summary>
static class EventSafety
{
    static readonly Logger Log = new("LiveOps.EventSafety");

    public static void RaiseSafely(this Action? listeners) => Raise(listeners, listener => ((Action)listener)());

    public static void RaiseSafely<T>(this Action<T>? listeners, T value) =>
        Raise(listeners, listener => ((Action<T>)listener)(value));

    static void Raise(Delegate? listeners, Action<Delegate> call)
    {
        foreach (var listener in listeners?.GetInvocationList() ?? [])
        {
            try
            {
                call(listener);
            }
            catch (Exception error)
            {
                Log.Error(error, $"A listener failed: {listener.Method}");
            }
        }
    }
}
