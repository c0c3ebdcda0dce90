using Art;
using Backend;
using Desktop;
using Engine;
using Features;
using Game;

if (args is [KnownStart.Rehearsal])
{
    KnownStart.Rehearse();
    return 0;
}
if (Options.Parse(args) is not { } options)
{
    Terminal.End(Options.Help);
    return args is [.., "--help"] ? 0 : 1;
}
if (options.Link is not null)
    Terminal.Open();
const string title = "Flat tire!", retry = "Try again", quit = "Quit";
if (!Installation.HasOpenSsl)
{
    const string text = "The game needs OpenSSL, which isn't installed here. Please install the package openssl.";
    Console.Error.WriteLine(text);
    TryOpen(window => new PlainMessage(window, title, text, quit).Ask() == quit);
    return 1;
}
// Opening the window leaves the other processors idle.
var badFile = Task.Run(Installation.FindBadFile);
var modules = Task.Run(GameModules.In);
Task.Run(async () => GameHost.Rehearse(await modules)).Detach();
Task.Run(() => Campaign.Levels[0].PrepareCars()).Detach();
Task.Run(() => People.Controller).Detach();
DataFolder data;
string logPath;
KnownStart known;
while (true)
    try
    {
        data = new(options.Data);
        using var copy = RunningCopy.Claim(data);
        known = new(data.Folder("cache"));
        using var log = new LogFile(logPath = Path.Combine(data.Path, "log.txt"), TimeProvider.System);
        var save = new KeyValueStore(data, "save", new Logger(nameof(KeyValueStore)).Error);
        return TryOpen(window => IsInstalled(window) && TryPlay(window, save), WindowMemory.Read(save)) ? 0 : 1;
    }
    catch (Exception exception) when (FolderTrouble.Explains(exception))
    {
        Report(exception);
        if (!TryOpen(window => new PlainMessage(window, title, FolderTrouble.Explain(exception, options.Data), retry, quit).Ask() == retry))
            return 1;
    }

bool TryOpen(Func<Engine.Window, bool> use, WindowShape? last = null)
{
    try
    {
        var usual = new WindowShape(720, 1280, false);
        var (width, height) = options.Size ?? ((last ?? usual).Width, (last ?? usual).Height);
        using var window = new Engine.Window("Marrowgate Highway", width, height);
        if (options.Size is null)
            window.FitScreen(usual, last);
        window.ShowIcon(Installation.Icon);
        Endings.Lead(window);
        return use(window);
    }
    catch (Exception exception)
    {
        new Logger("Desktop").Error(exception);
        PlainMessage.TellWithoutWindow(exception.GetBaseException().Message);
        return false;
    }
}

bool IsInstalled(Engine.Window window)
{
    for (; badFile.GetAwaiter().GetResult() is { } file; badFile = Task.Run(Installation.FindBadFile))
    {
        Report(new FileNotFoundException($"{file} is missing or damaged."));
        var text = $"A file of the game is missing or damaged:\n{file}\n\nInstalling the game again brings it back. Your progress is safe.";
        if (new PlainMessage(window, title, text, retry, quit).Ask() != retry)
            return false;
    }
    return true;
}

bool TryPlay(Engine.Window window, KeyValueStore save)
{
    try
    {
        Play(window, save);
        return true;
    }
    catch (Exception exception)
    {
        Report(exception);
        var text = FolderTrouble.Explains(exception)
            ? FolderTrouble.Explain(exception, options.Data)
            : $"{exception.GetBaseException().Message}\n\nIf it happens again, install the game anew. The details are in {logPath}";
        new PlainMessage(window, title, text, quit).Ask();
        return false;
    }
}

void Play(Engine.Window window, KeyValueStore save)
{
    if (!SaveVersion.TryClaim(save))
    {
        new PlainMessage(window, title, "A newer version of the game was played here.\n\nPlease open that one: this one would lose what it doesn't know. Nothing was changed.", quit).Ask();
        return;
    }
    if (save.LostFile is { } lost)
        save.SetString(PrefKeys.LostSave, lost);
    var early = options.Debug ? new EarlyTime(data) : null;
    var time = early ?? TimeProvider.System;
    using var ownBackend = new InProcessBackend(data, time);
    var backend = options.Backend ?? ownBackend.Access;
    var cache = data.Folder("cache").Folder(backend.Address.Uri.Authority.Replace(':', '-'));
    using var game = new GameHost(
        save, time, withTutorials: true,
        modules: [.. modules.GetAwaiter().GetResult(), known, new MachineLink(options.Link), new BackendModule(backend, cache), .. early is null ? [] : (IGameModule[])[new DebugModule(early.Pass)]],
        host: new DesktopHost(data));
    game.Runtime.Input.Source = new GamepadCursor(new DeviceInput(window), new());
    using var loop = new WindowLoop(game.Runtime, window);
    if (options.Shots is { } shots)
        new Photographer(window, game.Runtime.Clock, shots).Join(game.Runtime.Loop);
    loop.Run();
    if (options.Size is null && window.Shape is { } shape)
        WindowMemory.Keep(save, shape);
    game.Quit();
    if (game.Runtime.Application.Breakdown is { } reason)
        throw new InvalidOperationException($"The game can't go on: {reason.Message}", reason);
}

static void Report(Exception exception)
{
    new Logger("Desktop").Error(exception);
    Console.Error.WriteLine(exception.Message);
}
