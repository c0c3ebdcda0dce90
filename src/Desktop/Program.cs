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

var time = new WallClock();
using var log = new LogFile(data, time);
using var window = new Window("Marrowgate Highway", options.Width, options.Height);
using var game = new GameHost(new KeyValueStore(data, "save", new Logger(nameof(KeyValueStore)).Error), time);
using var renderer = new FrameRenderer(window, game.Runtime) { Detail = 2 };
new Player(game.Runtime, window, time, options.Shots).Play();
return 0;
