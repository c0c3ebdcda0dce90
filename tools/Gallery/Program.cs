using Gallery;
using Robot;

// dotnet run --project tools/Gallery -- list
// dotnet run --project tools/Gallery -- NAME... [--shot FILE] [--size 720x1280,900x900...] [--after SECONDS] [--language CODE] [--strip PICTURES]
// dotnet run --project tools/Gallery -- sheet --shot FILE [--language CODE]
// dotnet run --project tools/Gallery -- album --shot FILE
// dotnet run --project tools/Gallery -- openings [NAME...]
// dotnet run --project tools/Gallery -- taps [NAME...]
// dotnet run --project tools/Gallery -- program-icon --shot src/Desktop
// dotnet run --project tools/Gallery -- outlooks N|tank_fair --shot FILE [--size 720x1280]
// dotnet run --project tools/Gallery -- rushes SCENE... --shot FOLDER [--size 720x1280] [--language CODE]
// dotnet run --project tools/Gallery -- storyboard --shot FOLDER [--played MINUTES]
// dotnet run --project tools/Gallery -- untranslated CODE [FILE...]
// dotnet run --project tools/Gallery -- level N|tank_fair [--shot FILE] [--size 720x1280] [--after SECONDS] [--built PERCENT] [--played MINUTES] [--money M] [--open WINDOW]
// dotnet run --project tools/Gallery -- welcome N|tank_fair [--shot FILE --strip PICTURES --after SECONDS]
var (names, options) = Options.Parse(args);
if (names is ["untranslated", var language, ..])
    return Untranslated.Print(language, [.. names.Skip(2)]) ? 0 : 1;

if (names is ["sheet" or "album" or "rushes" or "outlooks" or "storyboard" or "program-icon", ..] && options.Shot is null)
{
    Console.Error.WriteLine("Say where to save the pictures: --shot NAME");
    return 1;
}

if (names is ["program-icon"] && options.Shot is { } icons)
{
    ProgramIcon.Save(icons);
    return 0;
}

var exhibits = Exhibit.All();
LongLanguage.Teach();

if (options.Open is { } wanted && !exhibits.OfType<LevelExhibit>().Any(exhibit => exhibit.Name == wanted))
{
    Console.Error.WriteLine($"No window is called {wanted}. See: list");
    return 1;
}

if (names is ["level", var place])
{
    using var window = new Showroom(options);
    using var game = int.TryParse(place, out var number) ? window.EnterLevel(number) : window.EnterEvent(place);
    if (options.Built is { } percent)
        Shortcut.Build(game, percent / 100);
    new Schooling(game, new Pupil(game), game.Level!.Get<LevelKeys>().IsCore ? new AskedCrew() : null).Play(options.Played);
    if (options.Money is { } money)
        game.Level!.Get<MLevelStats>().Stats.SetMoney(new(money));
    if (options.Open is { } open)
        exhibits.OfType<LevelExhibit>().Single(exhibit => exhibit.Name == open).Open(game.Level!);
    window.Show(game.Runtime, options.Shot);
    return 0;
}

if (names is ["welcome", var first])
{
    using var window = new Showroom(options);
    using var game = int.TryParse(first, out var arriving) ? window.EnterLevel(arriving, withTutorials: true) : window.EnterEvent(first, withTutorials: true);
    if (options.Shot is not null)
        SceneExhibit.Read(game.Level!.Get<MUI>().GetWindow<PlayerDialogueScreen>()).Detach();
    window.Show(game.Runtime, options.Shot);
    return 0;
}

if (names is ["rushes", ..] && options.Shot is { } rushes)
{
    using var window = new Showroom(options);
    foreach (var scene in names.Skip(1))
        Rushes.Save(window, scene, Path.Combine(rushes, scene), options);
    return 0;
}

if (names is ["album"] && options.Shot is { } album)
{
    using var window = new Showroom(options);
    Album.Save(window, album);
    return 0;
}

if (names is ["outlooks", var level] && options.Shot is { } outlooks)
{
    using var window = new Showroom(options);
    Outlooks.Save(window, level, outlooks);
    return 0;
}

if (names is ["storyboard"] && options.Shot is { } folder)
{
    using var window = new Showroom(options);
    Storyboard.Save(window, folder, options.Played);
    return 0;
}

if (names is ["sheet"] && options.Shot is { } file)
    return new Sheet(exhibits).Save(file, args) ? 0 : 1;

if (names is ["sheet", var share] && options.Shot is { } pieces)
{
    using var window = new Showroom(options);
    return new Sheet(exhibits).SaveShare(window, int.Parse(share), pieces) ? 0 : 1;
}

if (names is ["openings", ..])
{
    using var window = new Showroom(options);
    new Openings(window).Print(names.Count == 1
        ? exhibits.OfType<WindowExhibit>().DistinctBy(exhibit => exhibit.Window)
        : exhibits.OfType<WindowExhibit>().Where(exhibit => names.Contains(exhibit.Name)));
    return 0;
}

if (names is ["taps", ..])
{
    var isSafe = true;
    foreach (var window in exhibits.OfType<WindowExhibit>().Where(exhibit => names.Count == 1 || names.Contains(exhibit.Name)))
        foreach (var purchase in SteadyFinger.Play(window, seconds: 30, onlyPrices: false))
        {
            isSafe = false;
            Console.WriteLine(purchase);
        }
    return isSafe ? 0 : 1;
}

if (names is [] or ["list"])
{
    foreach (var group in exhibits.GroupBy(exhibit => exhibit.Group))
        Console.WriteLine($"{group.Key}: {string.Join(' ', group.Select(exhibit => exhibit.Name))}");
    return 0;
}

if (names.FirstOrDefault(name => !exhibits.Any(exhibit => exhibit.IsCalled(name))) is { } unknown)
{
    Console.Error.WriteLine($"Nothing is called {unknown}. See: list");
    return 1;
}
var chosen = exhibits.Where(exhibit => names.Any(exhibit.IsCalled)).ToArray();
using var showroom = new Showroom(options);
foreach (var exhibit in chosen)
    showroom.Show(exhibit, alone: chosen.Length == 1);
return 0;
