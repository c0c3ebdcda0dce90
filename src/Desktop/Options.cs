using LiveOps;

namespace Desktop;

/// <summary>How the game was asked to open.</summary>
/// <param name="Data">The folder that keeps the player's game.</param>
/// <param name="Shots">Where a picture is saved every few seconds, if anywhere.</param>
/// <param name="Backend">Takes the place of the backend within the game.</param>
sealed record Options(string Data, string? Shots, BackendAccess? Backend)
{
    /// <summary>The size of the window in pixels; null when the player hasn't asked for one.</summary>
    public (int Width, int Height)? Size { get; init; }

    /// <summary>Whether the developers' menu can be opened.</summary>
    public bool Debug { get; init; }

    /// <summary>What <see cref="MachineLink"/> is asked for, if anything.</summary>
    public string? Link { get; init; }

    public const string Help = """
        --data FOLDER    keep the player's game there
        --size 720x1280  open the window in this size
        --shots FOLDER   save a picture of the game there every few seconds
        --debug          for developers: F1 or the wrench at the left opens a menu that gives, skips and starts anything,
                         F2 leaves nothing but the world on the screen, and F3 saves a picture in the folder debug
        --backend URL    play with the backend there, over https unless it is on this machine;
                         BACKEND_APIKEY and BACKEND_SECRETKEY in the environment hold its keys
        --link new       with --backend: print a code that brings this game to another machine
        --link CODE      with --backend: go on with the game behind the code, in place of this machine's
        """;

    /// <summary>Null when an option is unknown or incomplete.</summary>
    public static Options? Parse(string[] args)
    {
        // No check yet whether this folder can be used: the player may name another.
        var home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        var options = new Options(Path.Combine(home, "Marrowgate Highway"), null, null);
        options = options with { Debug = args.Contains("--debug") };
        args = [.. args.Where(arg => arg != "--debug")];
        for (var i = 0; i + 1 < args.Length; i += 2)
            switch (args[i])
            {
                case "--data":
                    options = options with { Data = args[i + 1] };
                    break;
                case "--size" when args[i + 1].Split('x') is [var width, var height] && int.TryParse(width, out var x) && int.TryParse(height, out var y)
                    && x > 0 && y > 0:
                    options = options with { Size = (x, y) };
                    break;
                case "--shots":
                    options = options with { Shots = args[i + 1] };
                    break;
                case "--backend" when FindBackend(args[i + 1]) is { } backend:
                    options = options with { Backend = backend };
                    break;
                case "--link":
                    options = options with { Link = args[i + 1] };
                    break;
                default:
                    return null;
            }
        return args.Length % 2 == 0 && options is not { Link: not null, Backend: null } ? options : null;
    }

    /// <summary>The keys come from the environment, for everybody on the machine can read the arguments of a program.</summary>
    static BackendAccess? FindBackend(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && BackendAddress.IsSafe(uri)
        && Environment.GetEnvironmentVariable("BACKEND_APIKEY") is { Length: > 0 } apiKey
        && Environment.GetEnvironmentVariable("BACKEND_SECRETKEY") is { Length: > 0 } secretKey
            ? new(BackendAddress.OnNetwork(uri), apiKey, secretKey)
            : null;
}
