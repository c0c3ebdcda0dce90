namespace Engine.Tests;

static class Immediate
{
    /// <summary>The result of a flow that must have ended within the last call.</summary>
    public static T Now<T>(this Task<T> flow)
    {
        Assert.True(flow.IsCompleted);
        return flow.GetAwaiter().GetResult();
    }
}
