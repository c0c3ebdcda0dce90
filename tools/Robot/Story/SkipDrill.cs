using System.Numerics;
using Engine;
using Game;
using R3;

namespace Robot;

/// <summary>Plays a scene again and again in one game, skips it a little later each time, and looks whether the level is the player's again.</summary>
public static class SkipDrill
{
    const double LongestScene = 120;

    public static int Report(IReadOnlyList<string> scenes)
    {
        var failed = false;
        Logger.Written += entry =>
        {
            if (entry.Level != LogLevel.Error)
                return;
            Console.Error.WriteLine(entry);
            failed = true;
        };
        foreach (var scene in scenes.Count > 0 ? scenes : [.. Screening.Scenes.Keys])
        {
            var (skipped, faults) = Run(scene, step: .5);
            Console.WriteLine($"{scene,-10} skipped at {skipped} moments, {faults.Count} faults");
            faults.ForEach(Console.Error.WriteLine);
            failed |= faults.Count > 0;
        }
        return failed ? 1 : 0;
    }

    /// <param name="step">Seconds between the moments that are tried.</param>
    public static (int Skipped, List<string> Faults) Run(string scene, double step)
    {
        using var show = new Screening(scene, isReplay: true);
        show.PlayUpToIt();
        var faults = new List<string>();
        for (var round = 0; ; round++)
        {
            // In some rounds the player skips everything, and in others only one part.
            var isSkipped = Watch(show, round * step, mostSkips: round % 2 == 0 ? int.MaxValue : 1);
            faults.AddRange(FindKept(show).Select(kept => $"After a skip at {round * step} s: {kept}"));
            if (!isSkipped)
                return (round, faults);
            show.Scene.DebugForcePlay();
            show.Work(() => show.Get<MCamera>().CameraMover.Locked);
        }
    }

    /// <summary>Plays on until new cars have been served at every place, and names what the scene hasn't given back.</summary>
    public static IEnumerable<string> FindKept(Screening show)
    {
        var (ui, camera, served) = (show.Get<MUI>(), show.Get<MCamera>(), new List<WaystallStation>());
        if (!show.Business.Building.IsOpen)
            show.Open();
        var visitors = show.Get<MLevelStats>().Stats.VisitorAmount.CurrentValue;
        using (show.Get<StationProcessor>().IncomeGranted.Subscribe(service => served.Add(service.Station)))
            show.Work(() => served.Count > visitors && served.Distinct().Count() >= Math.Min(visitors, show.Business.Building.OpenStations));
        show.Pupil.Attend();
        camera.CameraMover.SetTo(show.Business.Site.Center);
        // A tap right after a collected coin would still be meant for the coin.
        show.Game.Play(.6);
        var lot = camera.WorldCamera.WorldToScreen(show.Business.Site.At(4, 6));
        (string Name, bool IsBack)[] things =
        [
            ("the screen", ui.OpenedWindows is [CoreGameScreen]),
            ("the camera", !camera.CameraMover.Locked && camera.WorldCamera.Get<CameraBrain>()!.Live!.Node == camera.CameraMover.Node),
            ("the view", camera.WorldCamera is { Blur: 0, Layers: ~0u }),
            ("the stage", !show.Get<ICurrentLevel>().Level.Node.All<SceneCharacter>().Any()),
            ("the cars", show.Get<Infos>().All<TrafficCar>().All(car => car is { ForceStopped: false, CanMoveFromStation: true })),
            ("the workers", show.Business.UniqueEmployees.TrueForAll(worker => worker.CharacterInfo.Style == WalkStyle.Walk)),
            ("taps on the level", Opens<UIBuildingWindow>(new(lot.X, lot.Y))),
            ("the buttons", Opens<SettingsPopup>(Hand.PlaceOf(ui.GetWindow<GameScreen>().SettingsButton.Rect))),
        ];
        return things.Where(thing => !thing.IsBack).Select(thing => thing.Name);

        bool Opens<T>(Vector2 pixels) where T : Game.Window
        {
            show.Pupil.Tap(pixels);
            show.Game.Play(1);
            var window = ui.OpenedWindows.OfType<T>().FirstOrDefault();
            window?.Close();
            return window is not null;
        }
    }

    /// <returns>Whether there was anything left to skip.</returns>
    static bool Watch(Screening show, double moment, int mostSkips)
    {
        var (clock, skips) = (show.Game.Runtime.Clock, 0);
        for (var start = clock.RealTime; show.Pupil.IsTaught;)
        {
            if (clock.RealTime > start + LongestScene)
                throw new TimeoutException($"The scene doesn't end after a skip at {moment} s.");
            if (clock.RealTime >= start + moment && skips < mostSkips && show.SkipButton is { } skip)
            {
                show.Pupil.Tap(skip);
                skips++;
            }
            else
                show.Pupil.Step();
        }
        return skips > 0;
    }
}
