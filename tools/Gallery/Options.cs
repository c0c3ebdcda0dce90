namespace Gallery;

/// <summary>How to look at an exhibit.</summary>
/// <param name="Shot">The file, or for several exhibits the folder, that takes the picture. Without one a window opens.</param>
/// <param name="After">Seconds that pass before the picture is taken.</param>
/// <param name="Language">The language of the game. "long" shows whether there is room for any.</param>
/// <param name="Strip">How many pictures are taken, with the same time between them, and put side by side.</param>
/// <param name="Played">Minutes that the robot plays on the level first.</param>
sealed record Options(string? Shot, int Width, int Height, double After, string Language = "en", int Strip = 1, double Played = 0)
{
    /// <summary>Sizes that the window takes after the first one, for a picture in each.</summary>
    public IReadOnlyList<(int Width, int Height)> FurtherSizes { get; init; } = [];

    /// <summary>How much money the player has in a level.</summary>
    public double? Money { get; init; }

    /// <summary>How much of a level is built already, in percent.</summary>
    public double? Built { get; init; }

    /// <summary>The name of a window that is open over a level.</summary>
    public string? Open { get; init; }

    public static (IReadOnlyList<string> Names, Options Options) Parse(string[] args)
    {
        var names = new List<string>();
        var options = new Options(null, 720, 1280, 1);
        for (var i = 0; i < args.Length; i++)
            switch (args[i])
            {
                case "--shot":
                    options = options with { Shot = args[++i] };
                    break;
                case "--size":
                    (int Width, int Height)[] sizes = [.. args[++i].Split(',').Select(size => size.Split('x')).Select(size => (int.Parse(size[0]), int.Parse(size[1])))];
                    options = options with { Width = sizes[0].Width, Height = sizes[0].Height, FurtherSizes = sizes[1..] };
                    break;
                case "--after":
                    options = options with { After = double.Parse(args[++i]) };
                    break;
                case "--language":
                    options = options with { Language = args[++i] };
                    break;
                case "--strip":
                    options = options with { Strip = int.Parse(args[++i]) };
                    break;
                case "--played":
                    options = options with { Played = double.Parse(args[++i]) };
                    break;
                case "--built":
                    options = options with { Built = double.Parse(args[++i]) };
                    break;
                case "--money":
                    options = options with { Money = double.Parse(args[++i]) };
                    break;
                case "--open":
                    options = options with { Open = args[++i] };
                    break;
                default:
                    names.Add(args[i]);
                    break;
            }
        return (names, options);
    }
}
