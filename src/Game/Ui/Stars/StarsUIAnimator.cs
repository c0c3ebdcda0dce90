using R3;

namespace Game;

/// <summary>
/// Lets every new star fly to the bar that counts the stars. The bar counts a star when it lands, or at once when the player is looking at something
/// else.
/// </summary>
public sealed class StarsUIAnimator(
    MUI ui, ICurrentLevel current, MLevelStats levelStats, RewardAnimator places, QuestEvents questEvents, MAudio audio,
    MVibration vibration, Linker level)
{
    /// <summary>How high stars rise above the middle, as shares of the screen's height. Each further star rises a step higher.</summary>
    const float Height = .1f, Step = .07f;

    readonly HashSet<StarFlight> _flights = [];

    public bool HasPendingStarFlights => _flights.Count > 0;

    /// <summary>Ends when the last star has landed.</summary>
    public Task WaitForStarFlightsAsync(CancellationToken token) => Wait.Until(() => !HasPendingStarFlights, token);

    public void OnAwake()
    {
        foreach (var building in current.Level.Node.All<BuildingComponent>().ToArray())
            level.Own(building.StarReceived.Subscribe(Launch));
        level.Own(ui.WindowOpened.Subscribe(OnWindowOpened));
        level.Own(Disposable.Create(FlushInFlight));
    }

    void Launch(BuildingComponent from)
    {
        questEvents.OnStarEarned();
        var window = ui.OpenedWindows[^1] as UIBuildingUpgradeWindow;
        if (window is null && ui.OpenedWindows is not [GameScreen])
        {
            levelStats.Stats.IncreaseUILevelStarsAmount();
            return;
        }
        var star = new Kit().GoldStar(420);
        ui.Overlay.Add(star);
        star.Transform.Position = places.PlaceOf(window?.LastStar ?? from.Node);
        var flight = new StarFlight(star, Bar.StarPoint);
        flight.Begin(ui.Canvas, Height + _flights.Count * Step, () => Land(flight));
        _flights.Add(flight);
    }

    LevelProgressBar Bar => ((CoreGameScreen)ui.GetWindow<GameScreen>()).LevelProgressBar;

    void Land(StarFlight flight)
    {
        End(flight);
        audio.Play(Effects.Gem);
        vibration.PlayVibro(HapticType.Success);
        Splash(Bar.StarPoint);
    }

    /// <summary>When another window opens, the stars are counted at once, so that they don't fly over it.</summary>
    void OnWindowOpened(Window window)
    {
        if (window is not (UIBuildingWindow or GameScreen))
            FlushInFlight();
    }

    void FlushInFlight()
    {
        foreach (var flight in _flights.ToArray())
            End(flight);
    }

    void End(StarFlight flight)
    {
        if (!_flights.Remove(flight))
            return;
        flight.Dispose();
        levelStats.Stats.IncreaseUILevelStarsAmount();
    }

    static void Splash(Rect star)
    {
        star.KillTweens(completes: true);
        _ = star.PunchScale(.45f, .4f, 6).Unscaled();
        var glints = Node.Ui("splash");
        var splash = Glints.Splash();
        glints.Add(splash);
        star.Node.Add(glints);
        splash.Emit(14);
        Tween.After(1, glints.Destroy).Unscaled().Link(glints);
    }
}
