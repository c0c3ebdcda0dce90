using Engine;
using Game;

namespace Gallery;

/// <summary>A made-up debug menu: a list of pages, each with a button that closes it.</summary>
sealed class SampleDebugMenu : IDebugMenu
{
    Node _pages, _page;

    public event Action? CloseClicked;

    public bool HotKeysEnabled { get; set; } = true;

    public Node Build(Kit kit)
    {
        var close = kit.Button(Look.Green, "ok");
        close.Clicked += () => CloseClicked?.Invoke();
        (_page = close).ActiveSelf = false;
        _pages = kit.List(Page(Icon.Money, "Money"), Page(Icon.Car, "Traffic"), Page(Icon.Manager, "Crew"), Page(Icon.Quest, "Quests"),
            Page(Icon.Clock, "Time"), Page(Icon.Folder, "Saves"));
        return kit.Column(_pages, _page);

        Node Page(Sprite icon, string name)
        {
            var open = kit.Button(Look.Blue, "go");
            open.Clicked += () => (_pages.ActiveSelf, _page.ActiveSelf) = (false, true);
            return kit.ListRow(icon, RarityLook.Epic.Tones, name, open);
        }
    }

    public bool TryGoBack()
    {
        var isOnPage = _page.ActiveSelf;
        (_pages.ActiveSelf, _page.ActiveSelf) = (true, false);
        return isOnPage;
    }
}
