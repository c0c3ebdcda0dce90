namespace Engine.Tests;

public sealed class ScopeTests
{
    static readonly List<string> Calls = [];

    interface IPaid;
    sealed class Till : IPaid, IDisposable
    {
        public Till() => Calls.Add("till");
        public void Dispose() => throw new InvalidOperationException("stuck");
    }

    sealed class Clerk : IPaid, IDisposable
    {
        public Clerk(Till till) => Calls.Add("clerk");
        public void Dispose() => Calls.Add("clerk leaves");
    }

    class Counter : Component
    {
        public Till? Till;
        void Construct(Till till) => Till = till;
    }

    sealed class BusyCounter : Counter
    {
        public int Paid;
        void Construct(IEnumerable<IPaid> paid) => Paid = Till is null ? -1 : paid.Count();
    }

    [Fact]
    public void Services_live_and_end_with_their_scope()
    {
        using var game = new Runtime();
        Calls.Clear();
        var outer = Scope.Create(new(), services => services.SingleWithInterfaces<Till>());
        var inner = outer.Child(new(), services => services.SingleWithInterfaces<Clerk>());
        Assert.Equal(["till", "clerk"], Calls);
        Assert.Same(outer.Get<Till>(), inner.Get<Till>());
        Assert.Null(outer.Find<Clerk>());

        var counter = new BusyCounter();
        game.Scenes.Add(new("shop", inner)).Add(new Node("counter") { counter });
        Assert.Equal(2, counter.Paid);

        var flow = Wait.Seconds(100, inner.Linker.Token);
        outer.Dispose();
        Assert.True(flow.IsCanceled);
        Assert.Equal(["till", "clerk", "clerk leaves"], Calls);
    }
}
