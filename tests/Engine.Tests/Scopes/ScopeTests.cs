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

    [Fact]
    public void Services_can_be_lazy()
    {
        Calls.Clear();
        using (var scope = Scope.Create(new(), services => services
            .Lazy<Clerk>(typeof(IPaid)).Instance(new Till())))
        {
            Assert.Equal(["till"], Calls);
            Assert.Same(scope.Get<IPaid>(), scope.Get<Clerk>());
            Calls.Clear();
        }
        Assert.Equal(["clerk leaves"], Calls);
    }

    interface INumbered { int Number { get; } }
    sealed class First : INumbered { public int Number => 1; }
    sealed class Second : INumbered { public int Number => 2; }
    sealed class Third : INumbered { public int Number => 3; }

    [Fact]
    public void All_of_an_interface_come_in_the_order_of_registration()
    {
        using var outer = Scope.Create(new(), services => services.SingleWithInterfaces<First>().Single<Second>(typeof(INumbered)));
        using var inner = outer.Child(new(), services => services.SingleWithInterfaces<Third>());
        Assert.Equal([1, 2], outer.All<INumbered>().Select(item => item.Number));
        Assert.Equal([1, 2, 3], inner.All<INumbered>().Select(item => item.Number));
    }

    [Fact]
    public void A_subscription_that_is_made_while_a_scope_ends_ends_too()
    {
        var linker = new Linker();
        var late = new R3.BooleanDisposable();
        linker.Own(R3.Disposable.Create(() => linker.Own(late)));
        linker.Dispose();
        Assert.True(late.IsDisposed && linker.Token.IsCancellationRequested);
    }
}
