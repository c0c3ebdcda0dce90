using Engine;
using Game;

namespace Robot;

/// <summary>A level from its first minute to its last, as somebody plays it who looks in four times a day.</summary>
public static class Playthrough
{
    const int VisitsADay = 4, VisitMinutes = 8;

    /// <summary>Whoever needs longer is stuck.</summary>
    const int MostDays = 12;

    static readonly TimeSpan Away = TimeSpan.FromDays(1) / VisitsADay - TimeSpan.FromMinutes(VisitMinutes);

    public static LevelRecord Run(int level)
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.LevelNumber, level);
        using var game = new GameHost(save, seed: level, modules: [.. GameModules.In(), new WatchesAds()], isWatched: false);
        game.EnterLevel();
        var player = new Visitor(game, new AskedCrew());
        for (var second = 0; !player.IsDone && second < MostDays * VisitsADay * VisitMinutes * 60; second++)
        {
            if (second > 0 && second % (VisitMinutes * 60) == 0)
                Leave(game, player);
            game.Play(1);
            player.Act(second / 60d);
        }
        return new(Campaign.Level(level).Id, player.IsDone, (player.Purchases.LastOrDefault()?.Minute ?? 0) / (VisitsADay * VisitMinutes),
            game.Level!.Get<MLevelStats>().Stats.LevelStarsAmount.CurrentValue, player.Purchases);
    }

    static void Leave(GameHost game, Visitor player)
    {
        game.Runtime.Application.Pause();
        ((SimulatedTime)game.Runtime.Clock.Provider).Advance(Away);
        game.Runtime.Application.Resume();
        game.Play(2);
        player.Return();
    }
}
