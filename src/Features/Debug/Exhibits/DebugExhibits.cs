using Gallery;

namespace Features;

sealed class DebugExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return new LevelExhibit("windows", "DebugMenu", level => Open(level, ""));
        yield return new LevelExhibit("windows", "DebugMenu-search", level => Open(level, "level"));
    }

    static void Open(Scope level, string search)
    {
        var module = new DebugModule(_ => { });
        var tools = level.Child(new(), services =>
        {
            module.Process(services);
            module.Gameplay(services);
            module.Core(services);
        });
        var menu = level.Get<Scene>().Add(DebugMenu.Create(tools)).Require<DebugMenu>();
        menu.Toggle();
        menu.Node.All<TextInput>().First().Text = search;
    }
}
