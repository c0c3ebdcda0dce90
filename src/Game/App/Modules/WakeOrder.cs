namespace Game;

/// <summary>Wakes what the modules of a scope have attached to its steps, one after the other.</summary>
public static class WakeOrder
{
    public static async Task Run<TStep>(Scope scope, CancellationToken token) where TStep : Enum
    {
        // The sort is stable: within a step, the order of registration holds.
        foreach (var wake in scope.All<Wake<TStep>>().OrderBy(wake => wake.Step))
        {
            token.ThrowIfCancellationRequested();
            try
            {
                await wake.Call(scope, token);
            }
            catch (Exception exception) when (exception is not OperationCanceledException)
            {
                throw new InvalidOperationException($"{wake.Service} can't start: {exception.Message}", exception);
            }
        }
    }
}
