using System.Runtime.CompilerServices;
using Robot;

namespace Game.Tests;

/// <summary>These tests run alone, because they measure the memory of the whole process.</summary>
[CollectionDefinition(nameof(GameHostTests), DisableParallelization = true)]
[Collection(nameof(GameHostTests))]
public class GameHostTests
{
    [Fact]
    public void Levels_and_runs_leave_nothing_behind()
    {
        List<WeakReference> levels = [];
        var listeners = new Listeners();
        using var game = new GameHost(new MemoryStore(), seed: 1, modules: [.. GameModules.In(), listeners], isWatched: false);
        game.EnterLevel();
        var memory = Play(5);
        var before = listeners.CountBetweenLevels(game);

        // It may well shrink: pools and idle threads let go of what earlier tests left with them.
        Assert.InRange(Play(120), 0, memory + 4e6);
        Assert.Equal(1, levels.Count(level => level.IsAlive));
        Assert.Equal(before, listeners.CountBetweenLevels(game));

        long Play(int changes)
        {
            for (var i = 0; i < changes; i++)
                levels.Add(Change(game, restarts: i % 6 == 0));
            return GC.GetTotalMemory(forceFullCollection: true);
        }
    }

    /// <summary>A method of its own, because the test itself would keep the levels in memory.</summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference Change(GameHost game, bool restarts)
    {
        if (restarts)
            game.Restart();
        else
            Leave(game);
        game.EnterLevel();
        return new(game.Level);
    }

    /// <summary>Leaves the level as a player does: from within an event that has the screen.</summary>
    static void Leave(GameHost game)
    {
        var (scenes, level) = (game.Root!.Get<MSceneLoader>(), game.Level!);
        level.Get<QueuedEventsController>().AddEvent(new(Urgency.Page, _ =>
        {
            scenes.LoadNextCoreLevel();
            return Task.CompletedTask;
        }, level.Get<LevelUpPresenter>()));
        while (!scenes.IsSceneLoading)
            game.Runtime.Step();
    }

    [Fact]
    public void The_gems_on_the_way_to_the_next_level_are_the_players_even_if_the_game_is_killed_there()
    {
        var disk = new CrashingDisk();
        IReadOnlyDictionary<string, object> killed;
        int before;
        using (var game = new GameHost(disk, isWatched: false))
        {
            game.EnterLevel();
            before = CountGems(game);
            game.Root!.Get<MSceneLoader>().LoadNextCoreLevel();
            game.Play(.2);
            killed = disk.States[^1];
            game.EnterLevel();
            Assert.Equal(before + 4, CountGems(game));
        }
        using var next = new GameHost(new CrashingDisk(killed), isWatched: false);
        next.EnterLevel();
        Assert.Equal(before + 4, CountGems(next));

        static int CountGems(GameHost game) => game.Root!.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;
    }

    [Fact]
    public void The_screen_of_an_event_covers_the_level_before_it_ends()
    {
        var fair = new TankFair();
        using var game = new GameHost(new MemoryStore(), modules: [.. GameModules.In(), fair], isWatched: false);
        game.EnterLevel();
        var (before, cover) = (game.Level, 0f);

        game.Root!.Get<MSceneLoader>().LoadLevelEventLevel(fair.Event);
        while (game.Level == before)
        {
            cover = game.Runtime.Scenes.Lasting.All<SceneFader>().SingleOrDefault()?.Node.Require<Group>().Alpha ?? 0;
            game.Runtime.Step();
        }
        game.EnterLevel();

        // The last picture before is seen until the next level is there.
        Assert.Equal(1, cover);
        Assert.NotSame(before, game.Level);
        Assert.Empty(game.Runtime.Scenes.Lasting.All<SceneFader>());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_restart_at_any_moment_on_the_way_to_a_level_leads_into_one(bool fromAnother)
    {
        using var game = new GameHost(new MemoryStore(), isWatched: false);
        foreach (var frames in new[] { 1, 3, 5, 20, 40, 110, 130, 145 })
        {
            if (fromAnother)
            {
                game.EnterLevel();
                game.Root!.Get<MSceneLoader>().LoadNextCoreLevel();
            }
            for (var i = 0; i < frames; i++)
                game.Runtime.Step();
            game.Restart();
        }
        game.EnterLevel();

        Assert.Empty(game.Runtime.Scenes.All<SceneFader>());
        Assert.Equal(["lasting", "Core"], game.Runtime.Scenes.Loaded.Select(scene => scene.Name));
    }
}
