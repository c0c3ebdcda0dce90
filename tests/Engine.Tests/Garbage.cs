namespace Engine.Tests;

static class Garbage
{
    /// <summary>Bytes that some calls allocate. The least of several tries counts: a collection beside them falsifies the count.</summary>
    public static long Of(Action call) => Enumerable.Range(0, 5).Min(_ =>
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++)
            call();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    });
}
