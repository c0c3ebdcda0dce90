namespace Game.Tests;

public sealed class MultiplierBadgeTests : IGameModule, IIncomeBoost
{
    public float Multiplier { get; private set; } = 1;

    void IGameModule.Gameplay(ScopeBuilder services) => services.Instance<IIncomeFactor>(this);

    [Fact]
    public void The_money_says_by_how_much_a_boost_multiplies_it()
    {
        using var game = new GameHost(new MemoryStore(), modules: [this, .. GameModules.In()], isWatched: false);
        game.EnterLevel();
        var badge = game.Level!.Get<MUI>().GetWindow<GameScreen>().Node.All<MultiplierBadge>().First();
        foreach (var (multiplier, shown) in new[] { (2, "x2"), (1.01f, ""), (1.5f, "x1.5") })
        {
            Multiplier = multiplier;
            game.Play(.1);
            Assert.Equal(shown, string.Concat(badge.Node.All<Label>(includeInactive: false).Select(label => label.Text)));
        }
    }
}
