using System.Runtime.InteropServices;
using Backend;
using Desktop;
using Engine;
using Game;

if (Options.Parse(args) is not { } options)
{
    Console.Error.WriteLine(Options.Help);
    return 1;
}
var data = new DataFolder(options.Data);
using var copy = RunningCopy.Claim(data);
if (copy is null)
{
    Console.Error.WriteLine("The game is open already.");
    return 1;
}

using var log = new LogFile(Path.Combine(data.Path, "log.txt"), TimeProvider.System);
try
{
    Play();
    return 0;
}
catch (Exception exception)
{
    new Logger("Desktop").Error(exception);
    Console.Error.WriteLine(exception.Message);
    return 1;
}

void Play()
{
    using var window = new Engine.Window("Marrowgate Highway", options.Width, options.Height);
    window.FitScreen();
    using var ownBackend = new InProcessBackend(data, TimeProvider.System);
    var backend = options.Backend ?? ownBackend.Access;
    using var game = new GameHost(
        new KeyValueStore(data, "save", new Logger(nameof(KeyValueStore)).Error), TimeProvider.System, withTutorials: true,
        modules: [.. GameModules.In(), new BackendModule(backend, data.Folder("cache").Folder(backend.Address.Uri.Authority.Replace(':', '-')))]);
    game.Runtime.Host = new DesktopHost(data);
    game.Runtime.Input.Source = new GamepadCursor(new DeviceInput(window), new());
    using var loop = new WindowLoop(game.Runtime, window);
    if (options.Shots is { } shots)
        new Photographer(window, game.Runtime.Clock, shots).Join(game.Runtime.Loop);
    using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, Close);
    using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close);
    loop.Run();
    game.Quit();

    void Close(PosixSignalContext signal)
    {
        signal.Cancel = true;
        window.Close();
    }
}
