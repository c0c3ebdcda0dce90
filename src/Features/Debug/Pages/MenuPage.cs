namespace Features;

/// <summary>Settings of the menu itself. They show when it is built anew: on the next level, or after a restart.</summary>
sealed class MenuPage(DebugTools tools) : IDebugPage
{
    const string Places = "Left, top, width and height in percent of the window, as \"50 0 50 100\". From the next level or restart on.";

    public string Name => "This menu";

    [DebugAction("Its place", Places)]
    string SetPlace(string text) => Keep(text, (menu, place) => menu with { MenuPosition = place });

    [DebugAction("Size of what is in it", "In percent, from 50 to 100.")]
    void SetScale(double percent) => tools.Menu = tools.Menu with { ContentScale = (float)Math.Clamp(percent, 50, 100) / 100 };

    [DebugAction("Place of its button", Places)]
    string SetButtonPlace(string text) => Keep(text, (menu, place) => menu with { ButtonPosition = place });

    [DebugAction("Text on its button")]
    void SetButtonText(string text) => tools.Menu = tools.Menu with { ButtonText = text };

    [DebugAction("Size of that text", "From 10 to 100; 40 is usual.")]
    void SetButtonFontSize(int size) => tools.Menu = tools.Menu with { ButtonFontSize = Math.Clamp(size, 10, 100) };

    [DebugAction("All as usual")]
    void Reset() => tools.Menu = new();

    string Keep(string text, Func<DebugMenuSettings, DebugMenuPlace, DebugMenuSettings> with)
    {
        if (DebugMenuPlace.Parse(text) is not { } place)
            return "four numbers, please";
        tools.Menu = with(tools.Menu, place);
        return "";
    }
}
