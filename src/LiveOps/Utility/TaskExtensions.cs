using System.Runtime.CompilerServices;

namespace LiveOps;

/// <summary>Ways to wait.</summary>
static class TaskExtensions
{
    /// <summary>Waits for the end, whichever it is; for pauses that somebody may cut short.</summary>
    public static ConfiguredTaskAwaitable Quietly(this Task task) =>
        task.ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing | ConfigureAwaitOptions.ContinueOnCapturedContext);
}
