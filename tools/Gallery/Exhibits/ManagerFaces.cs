namespace Gallery;

/// <summary>The portraits of all managers, side by side.</summary>
sealed class ManagerFaces : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return new("faces", "managers", game => Show(game, "manager_"));
        yield return new("faces", "event-managers", game => Show(game, "m_"));
    }

    static void Show(Runtime game, string prefix)
    {
        var (kit, portraits) = (new Kit(), Portraits.Open(game));
        game.Scenes.Active.Add(new Node("camera") { new Camera { Backdrop = Backdrop.Color, BackdropColor = Color.Hex(0x7FA8E8) } });
        var canvas = Node.Ui("canvas");
        canvas.Add<Canvas>();
        var faces = ManagerLooks.All.Where(card => card.Key.StartsWith(prefix)).Select(card => kit.Icon(portraits.Of(card.Value)).Node);
        game.Scenes.Active.Add(canvas.With(kit.Grid(5, 240, 240, [.. faces]).Fill()));
    }
}
