using Engine;
using Game;
using Robot;

namespace Bench;

/// <summary>What the levels of live events take beside the campaign's: a frame in the middle of business, and the way there and back.</summary>
static class EventFigures
{
    const int Number = 3, Frames = 100;

    /// <summary>The level to which half of the businesses are raised before a frame is measured.</summary>
    const int BusinessLevel = 25;

    /// <summary>Seconds until cars have found their way to the open businesses.</summary>
    const double RushHour = 45;

    /// <summary>What a frame there may take, in frames of the campaign.</summary>
    const double Share = 1.25;

    public static async IAsyncEnumerable<Figure> MeasureAsync()
    {
        await Task.CompletedTask;
        var save = new MemoryStore();
        save.SetInt(PrefKeys.LevelNumber, Number);
        save.SetInt(PrefKeys.OverallLevelNumber, Number);
        save.SetInt(PrefKeys.NewCardsShownLevel, Number);
        using var window = new Engine.Window("bench", 720, 1280, hidden: true);
        using var game = new GameHost(save, seed: 1);
        using var renderer = new FrameRenderer(window, game.Runtime);
        var pupil = new Pupil(game);
        game.EnterLevel();
        // Time is simulated here, so that the renderer would take any machine for a quick one.
        game.Runtime.Display.SetQuality(QualityLevel.Low.Name);
        var campaign = MeasureFrame();
        yield return new("a frame of the campaign, on all processors", campaign, "ms");
        foreach (var one in game.Root!.All<IEventLevel>())
        {
            var loader = game.Root!.Get<MSceneLoader>();
            yield return new($"the way to {one.Id}, with what is built beside it", MeasureWay(() => loader.LoadLevelEventLevel(one)), "ms", 3000);
            yield return new("  a frame there", MeasureFrame(), "ms", campaign * Share);
            yield return new("  the way home", MeasureWay(loader.ReturnFromLevelEventLevel), "ms", 3000);
        }

        double MeasureWay(Action leave)
        {
            var start = ProcessorTime.OfThisThread;
            leave();
            while (game.Root!.Get<MSceneLoader>().IsSceneLoading)
                Frame();
            return (ProcessorTime.OfThisThread - start).TotalMilliseconds;
        }

        double MeasureFrame()
        {
            var businesses = game.Runtime.Scenes.Active.All<BuildingComponent>().OrderBy(business => business.Business.Site.Number).ToArray();
            foreach (var business in businesses[..(businesses.Length / 2)])
            {
                business.Unlock();
                while (business.Building.CurrentLvl < BusinessLevel)
                    business.Building.Stat.UpgradedLevelNumber.Value++;
            }
            game.Play(RushHour);
            pupil.Attend();
            for (var i = 0; i < Frames / 3; i++)
                Frame();
            var start = Environment.CpuUsage.TotalTime;
            for (var i = 0; i < Frames; i++)
                Frame();
            return (Environment.CpuUsage.TotalTime - start).TotalMilliseconds / Frames;
        }

        void Frame()
        {
            game.Runtime.Step(1 / 20d, draw: true);
            window.Present();
        }
    }
}
