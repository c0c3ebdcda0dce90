namespace Engine;

/// <summary>For flows that nobody waits for.</summary>
public static class Flows
{
    static readonly Logger Log = new(nameof(Flows));

    /// <summary>Lets the flow run on its own. Its failure is logged; being cancelled is none.</summary>
    public static async void Forget(this Task flow)
    {
        try
        {
            await flow;
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
    }
}
