using System.Numerics;

namespace Engine.Tests;

public sealed class MPoolTests : IDisposable
{
    readonly Runtime _game = new();
    readonly Scope _scope = Scope.Create(new(), services => services.Single<MPool>().Single<Till>());
    readonly Template<Coin> _coin = new("coin", () => Make(new Coin()));
    readonly MPool _pool;

    public MPoolTests() => _pool = _scope.Get<MPool>();

    public void Dispose()
    {
        _scope.Dispose();
        _game.Dispose();
    }

    sealed class Till;

    sealed class Coin : PooledBehaviour
    {
        public Till? Till;
        public bool Refuses;
        void Construct(Till till) => Till = till;
        protected internal override bool BeforeReturnToPool() => !Refuses;

        protected internal override void OnReturnToPool()
        {
            base.OnReturnToPool();
            Assert.False(TryFree());
        }
    }

    static Coin Make(Coin coin)
    {
        _ = new Node("") { coin, new Node("shine") };
        coin.Transform.LocalScale = new(2);
        return coin;
    }

    [Fact]
    public void Instances_come_back_as_the_template_made_them()
    {
        var hand = _game.Scenes.Active.Add(new("hand"));
        var coin = _pool.Get(_coin, hand, position: new(1, 2, 3), data: new Dictionary<string, object> { ["worth"] = 5 });
        Assert.True(coin is { IsNew: true, Till: not null, IsRunning: true });
        Assert.Equal(5, coin.GetDataValue("worth", 0));
        Assert.Equal(new(1, 2, 3), coin.Transform.Position);

        var heard = 0;
        coin.Spawned += _ => heard++;
        var flow = Wait.Seconds(9, coin.Use.Token);
        coin.ScaleTo(9, 1);
        coin.Node.Children[0].MoveXTo(9, 1);
        _game.Step(.5);
        Assert.True(coin.TryFree());
        Assert.False(coin.Node.IsActive);
        Assert.True(flow.IsCanceled);

        Assert.Same(coin, _pool.Get(_coin));
        _game.Step(.5);
        Assert.False(coin.IsNew);
        Assert.Equal(0, heard);
        Assert.Equal(0, coin.GetDataValue("worth", 0));
        Assert.Equal(new Vector3(2), coin.Transform.LocalScale);
        Assert.Equal(0, coin.Node.Children[0].Transform.LocalPosition.X);
    }

    [Fact]
    public void A_button_forgets_the_listeners_of_its_last_use_and_keeps_its_own()
    {
        var heard = new List<string>();
        var template = new Template<Coin>("coin", () =>
        {
            var coin = Make(new Coin());
            coin.Node.Add<Button>().Clicked += () => heard.Add("own");
            return coin;
        });
        foreach (var use in new[] { "first", "second" })
        {
            var coin = _pool.Get(template);
            coin.Get<Button>()!.Clicked += () => heard.Add(use);
            coin.Get<Button>()!.Click();
            coin.TryFree();
        }
        Assert.Equal(["own", "first", "own", "second"], heard);
    }

    [Fact]
    public void Only_what_really_returned_is_handed_out_again()
    {
        var coin = _pool.Get(_coin);
        coin.Refuses = true;
        _pool.Free(coin);
        Assert.True(coin.Node.IsActive);
        Assert.NotSame(coin, _pool.Get(_coin));
        coin.Refuses = false;
        _pool.Free(coin);
        _pool.Free(coin);
        Assert.Same(coin, _pool.Get(_coin));
        Assert.NotSame(coin, _pool.Get(_coin));
    }

    [Fact]
    public void Whoever_hears_of_a_return_gets_another_instance()
    {
        Coin? next = null;
        var coin = _pool.Get(_coin);
        coin.InstanceReturned = () => next = _pool.Get(_coin);
        _pool.Free(coin);
        Assert.Equal((false, true), (coin.Node.IsActive, next!.Node.IsActive));
    }

    [Fact]
    public void An_early_return_ends_the_timeout()
    {
        var coin = _pool.Get(_coin);
        coin.FreeTimeout = 1;
        _game.Step(.6);
        coin.TryFree();
        coin.FreeAfterTime = false;
        _pool.Get(_coin);
        _game.Step(.6);
        Assert.True(coin.Node.IsActive);
        coin.FreeTimeout = 1;
        _game.Step(1);
        Assert.False(coin.Node.IsActive);
    }

    [Fact]
    public void Objects_of_a_scene_end_with_it()
    {
        var scene = _game.Scenes.Add(new("level"));
        var parent = new MPoolObjectsParent();
        scene.Add(new("pool") { parent });
        _pool.OnSceneStarted(parent, _scope);
        _pool.Prepare(_coin, 2);
        Assert.Equal(2, parent.Node.Children.Count);
        var used = _pool.Get(_coin);
        Assert.True(used.IsNew);
        _game.Scenes.Unload(scene);
        var next = new MPoolObjectsParent();
        _game.Scenes.Add(new("next level")).Add(new("pool") { next });
        _pool.OnSceneStarted(next, _scope);
        Assert.Empty(used.Shelf!.Free);
        Assert.True(_pool.Get(_coin).Exists());
    }
}
