using Engine;
using Game;
using Robot;
using static Game.PlayerDialogueConfig;

namespace Bench;

/// <summary>What the game holds: in the level, with its dearest windows open, after them, after many levels and after many taps.</summary>
static class MemoryFigures
{
    const int Level = 2, LastLevel = 9, Minutes = 20;

    public static async IAsyncEnumerable<Figure> MeasureAsync()
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.LevelNumber, Level);
        save.SetInt(PrefKeys.OverallLevelNumber, Level);
        using var window = new Engine.Window("bench", 720, 1280, hidden: true);
        using var game = new GameHost(save, seed: 1);
        using var renderer = new FrameRenderer(window, game.Runtime);
        game.EnterLevel();
        var ui = game.Level!.Get<MUI>();
        Watch(10);
        yield return new("in the level", Held(), "MB", 350);

        var talk = ui.GetWindow<PlayerDialogueScreen>();
        talk.OpenByFade(new("", new DialogueLine(HeroLeft, "HeroDialogueText12")));
        Watch(5);
        yield return new("in a dialogue", Held(), "MB", 400);
        talk.Close();

        var crew = ui.GetWindow<ManagersScreen>();
        crew.ContinueOpenByFade();
        Watch(5);
        yield return new("on the crew's page", Held(), "MB", 400);
        crew.Close();
        Watch(10);
        yield return new("after both", Held(), "MB", 400);

        var highest = 0d;
        for (var level = Level + 1; level <= LastLevel; level++)
        {
            PrefsManager.SetInt(PrefKeys.LevelNumber, level);
            PrefsManager.SetInt(PrefKeys.OverallLevelNumber, level);
            var scenes = game.Root!.Get<MSceneLoader>();
            for (scenes.LoadNextCoreLevel(); scenes.IsSceneLoading; highest = Math.Max(highest, Held()))
                Frame();
            Watch(2);
        }
        yield return new($"{LastLevel - Level} levels later", Held(), "MB", 400);
        yield return new("  highest on the way", highest, "MB");

        // Seconds between two drawn frames. The rest is only played: drawn whole, the minutes would take as long as they do for a player.
        const double between = 5;
        var (held, next) = (new List<double>(), 0d);
        game.Runtime.FramesASecond = 20;
        TapDrill.Play(game, seed: 1, Minutes, () =>
        {
            if (game.Runtime.Clock.UnscaledTime < next)
                return;
            // Memory of what has been out of sight for a second is freed, as if all frames had been drawn.
            Frame();
            game.Play(1);
            Watch(.1);
            held.Add(Held());
            next = game.Runtime.Clock.UnscaledTime + between;
        });
        yield return new($"highest in {Minutes} minutes of random taps", held.Max(), "MB");
        yield return new("  in their last quarter", held.TakeLast(held.Count / 4).Average(), "MB", 500);

        void Watch(double seconds)
        {
            for (var frame = 0; frame < seconds * 20; frame++)
                Frame();
        }

        void Frame()
        {
            game.Runtime.Step(1 / 20d, draw: true);
            window.Present();
        }
    }

    static double Held() => Environment.WorkingSet / 1048576d;
}
