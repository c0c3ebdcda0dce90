using Robot;
using SkiaSharp;

namespace Gallery;

/// <summary>Shows exhibits in a window, or takes their pictures.</summary>
sealed class Showroom(Options options) : IDisposable
{
    readonly Engine.Window _window = new("Gallery", options.Width, options.Height, hidden: options.Shot is not null);

    public void Dispose() => _window.Dispose();

    /// <summary>Shows an exhibit until the window is closed, or saves a picture of it.</summary>
    public void Show(Exhibit exhibit, bool alone)
    {
        var shot = alone ? options.Shot : options.Shot is { } folder ? Path.Combine(folder, exhibit.Name + ".png") : null;
        if (exhibit is LevelExhibit shown)
        {
            using var level = Enter(shown);
            shown.Open(level.Level!);
            Show(level.Runtime, shot);
            return;
        }
        if (exhibit is SceneExhibit scene)
        {
            using var screening = scene.Begin(options, readsItself: shot is not null);
            Show(screening.Game.Runtime, shot);
            return;
        }
        using var game = new Runtime();
        Texts.Language = options.Language;
        Prepare(game);
        exhibit.Build(game);
        Show(game, shot);
    }

    /// <summary>Starts the game, and ends when the player stands in a level.</summary>
    public GameHost EnterLevel(int number, bool withTutorials = false)
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.LevelNumber, number);
        save.SetInt(PrefKeys.OverallLevelNumber, number);
        save.SetInt(PrefKeys.StateNumber, (int)Campaign.State(number));
        save.SetInt(PrefKeys.NewCardsShownLevel, number);
        save.SetString(PrefKeys.UsedLanguage, options.Language);
        var game = new GameHost(save, modules: [.. GameModules.In(), new TankFair()], withTutorials: withTutorials);
        Prepare(game.Runtime);
        game.EnterLevel();
        return game;
    }

    /// <summary>The level in which an exhibit can be seen.</summary>
    public GameHost Enter(LevelExhibit exhibit) => exhibit.Event is { } id ? EnterEvent(id) : EnterLevel(0);

    /// <summary>The same in the level of an event.</summary>
    public GameHost EnterEvent(string id, bool withTutorials = false)
    {
        var game = EnterLevel(1, withTutorials);
        GoToEvent(game, id, withTutorials);
        return game;
    }

    public static void GoToEvent(GameHost game, string id, bool withTutorials = false)
    {
        game.Root!.Get<MSceneLoader>().LoadLevelEventLevel(game.Root.All<IEventLevel>().Single(level => level.Id == id));
        game.EnterLevel();
        // A lesson or a sign may have the screen first.
        for (var second = 0; second < 10 && !withTutorials && game.Level!.Get<QueuedEventsController>().HasCurrentEvent; second++)
            game.Play(1);
    }

    /// <summary>Shows a running game, or takes a picture of it some seconds later.</summary>
    public void Show(Runtime game, string? shot)
    {
        using var renderer = Render(game);
        if (shot is null)
        {
            // The robot stops playing here, and the viewer's own input counts.
            game.Input.Source = new DeviceInput(_window);
            while (!_window.IsClosing)
                Frame(game);
        }
        else
        {
            using var picture = options.Strip > 1 ? Strip.Join([.. Enumerable.Range(0, options.Strip).Select(_ => Picture(game))]) : Picture(game);
            picture.SaveAs(shot);
            Console.WriteLine(shot);
            foreach (var (width, height) in options.FurtherSizes)
            {
                Resize(width, height);
                using var other = Picture(game);
                other.SaveAs(Path.ChangeExtension(shot, $".{width}x{height}{Path.GetExtension(shot)}"));
            }
            Resize(options.Width, options.Height);
        }
    }

    public void Frame(Runtime game)
    {
        game.Step(draw: true);
        _window.Present();
    }

    /// <summary>Asks for another size of the window. The system takes its time for that, or refuses.</summary>
    void Resize(int width, int height)
    {
        if ((_window.Width, _window.Height) == (width, height))
            return;
        _window.Resize(width, height);
        for (var i = 0; i < 100 && (_window.Width, _window.Height) != (width, height); i++)
        {
            Thread.Sleep(10);
            _window.Poll();
        }
        // The new size only holds once a picture has been shown.
        _window.Present();
    }

    public FrameRenderer Render(Runtime game) => new(_window, game) { Patient = options.Shot is not null };

    /// <summary>Plays on for a moment, then takes a picture. The game must have a renderer.</summary>
    public SKBitmap Picture(Runtime game, double? after = null)
    {
        // Things that were just built throw a shadow only after a moment at rest.
        var seconds = after ?? options.After;
        var settling = seconds > 2 && options.Strip > 1 ? 1 : 0;
        game.Play(seconds - settling);
        if (settling > 0)
            game.Step(draw: true);
        game.Play(settling);
        while (game.Scenes.All<Portraits>().Any(portraits => portraits.IsBusy))
            game.Step(draw: true);
        // Read before the window takes the picture.
        game.Step(draw: true);
        // Without any interface, what is shown is drawn by a camera into a texture.
        var texture = game.Ui.Canvases is [] ? game.Scenes.All<Camera>().FirstOrDefault()?.Target : null;
        return texture is null ? _window.Device.Capture() : _window.Device.Capture(texture);
    }

    void Prepare(Runtime game) => game.Screen.Resize(options.Width, options.Height);
}
