using Robot;

namespace Features.Tests;

public sealed class MiniOrdersLessonTests
{
    [Fact]
    public void An_arrow_shows_the_first_companies_whenever_the_road_is_free_until_the_player_has_been_there()
    {
        using var log = new ErrorLog();
        using var game = Begin();
        game.EnterLevel();
        Assert.False(IsShown(game));
        BringCompanies(game);
        Assert.True(IsShown(game));
        Assert.False(new Pupil(game).IsTaught);
        var ui = game.Level!.Get<MUI>();
        ui.ShowWindowByFade<SettingsPopup>();
        Assert.False(IsShown(game));
        ui.CloseWindowByFade<SettingsPopup>();
        Assert.True(IsShown(game));
        Visit(game);
        Assert.False(IsShown(game));
        game.Restart();
        game.EnterLevel();
        Assert.False(IsShown(game));
        Assert.Empty(log.Errors);
    }

    [Fact]
    public void Whoever_finds_the_companies_by_himself_needs_no_arrow()
    {
        using var game = Begin();
        game.EnterLevel();
        BringCompanies(game);
        Visit(game);
        Assert.False(IsShown(game));
    }

    [Fact]
    public void On_a_new_level_the_gates_are_locked_until_its_first_business_has_got_somewhere()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Game.Play(1.5);
        player.Ui.GetWindow<GameScreen>().ColumnOf(GameScreenScrollElementType.MiniOrders).Focus(GameScreenScrollElementType.MiniOrders, default).Detach();
        player.Game.Play(1);
        player.Tap(player.Get<MiniOrdersButton>().Button.Node);
        Assert.EndsWith("level 11", player.Tip);
        Assert.Null(player.Open<MiniOrdersWindow>());
    }

    /// <summary>Without the document, they begin on the first level.</summary>
    [Theory]
    [InlineData(0, 80, MiniOrdersState.Locked, null)]
    [InlineData(2, 39, MiniOrdersState.Locked, "level 40")]
    [InlineData(2, 40, MiniOrdersState.Ready, null)]
    [InlineData(3, 10, MiniOrdersState.Locked, "level 11")]
    [InlineData(3, 11, MiniOrdersState.Ready, null)]
    public void A_server_says_from_when_on_there_are_convoys(int level, int business, MiniOrdersState state, string? padlock)
    {
        using var player = new Newcomer(Newcomer.SaveOn(level));
        player.Serve(("mini_orders_config", """{ "UnlockLevel": 3, "UnlockStationLevel": 40 }"""));
        var (first, orders) = (player.Business(0).Station, player.Get<MiniOrdersService>());
        player.Level.SetStationLevel(first, business);
        player.Level.AddEmployee(first, 0);
        player.Game.Play(1.5);
        Assert.Equal((state, padlock is not null), (orders.State.CurrentValue, orders.AreAhead));
        Assert.EndsWith(padlock ?? "", orders.WhenTheyBegin);
    }

    static void Visit(GameHost game)
    {
        var ui = game.Level!.Get<MUI>();
        ui.ShowWindowByFade<MiniOrdersWindow>();
        game.Play(1);
        ui.CloseWindowByFade<MiniOrdersWindow>();
    }

    static bool IsShown(GameHost game)
    {
        game.Play(12);
        return game.Level!.Get<MUI>().Overlay.All<UIArrow>(includeInactive: false).Any();
    }

    static GameHost Begin() => new(new MemoryStore(), seed: 1,
        modules: [.. GameModules.In().Where(module => module is not ITutorialModule or MiniOrdersLessonModule)], isWatched: false, withTutorials: true);

    static void BringCompanies(GameHost game)
    {
        game.Level!.Get<MLevelStats>().Stats.SetStationLevel(StationType.GasStation, 80);
        game.Level.Get<MLevelStats>().Stats.AddEmployee(StationType.GasStation, 0);
    }
}
