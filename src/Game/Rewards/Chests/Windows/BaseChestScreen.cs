namespace Game;

/// <param name="Price">Gems, where the chest is for sale.</param>
public sealed record ChestScreenModel(LootBoxDataToOpen Chest, int Price = 0);

/// <summary>Shows a chest with what it may hold, and asks whether the player wants it. It opens and charges nothing; whoever asked does.</summary>
public abstract class BaseChestScreen : ModeledWindow<ChestScreenModel>
{
    Popup _popup;
    Node _stage;
    ChestElement _chestElement;
    bool _isAccepted;

    /// <summary>The answer, when the screen has closed.</summary>
    public async Task<bool> OnResultAsync(CancellationToken token)
    {
        await WaitClosed(token);
        return _isAccepted;
    }

    /// <summary>The popup with the chest, from which screens build their view.</summary>
    protected Popup Frame(Kit kit, string title, params ReadOnlySpan<Node> buttons)
    {
        var heading = kit.Text(title, Letters.Value(77));
        return _popup = kit.StagePopup(heading, 540, _stage = Node.Ui("stage").Fill(),
            [kit.Column(0, kit.Space(56), heading), _chestElement = kit.ChestElement(), .. buttons]);
    }

    /// <summary>The screen is gone at once, so that the chest can take its place.</summary>
    protected void Accept()
    {
        _isAccepted = true;
        Close();
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _isAccepted = false;
        ShowChest(new(), Model.Chest.LootBoxData);
        _chestElement.Show(Model.Chest);
    }

    protected override void OnClosed() => _chestElement.Clear();

    /// <summary>Stands the chest in the popup's head, larger than that, and colours the head by the chest's rarity.</summary>
    void ShowChest(Kit kit, LootBoxData chest)
    {
        var rarity = chest.Rarity;
        _popup.Look = HeaderLook.Of(rarity);
        var model = Node.Ui("chest").At(Corner.Center, 0, 85).With(kit.ClosedChest(chest.Look.Model, 720).Stirring(new Wobble(.05f, 3, 2)));
        var ribbon = kit.Ribbon(chest.Name, rarity.Tones, rarity.Dark, 720, 110).At(Corner.Bottom, Corner.Center);
        var stars = new (float X, float Y, float Size)[] { (-450, 130, 84), (-410, -90, 48), (420, 110, 56), (460, -60, 92) }
            .Select((star, i) => Node.Ui("star").At(Corner.Center, star.X, star.Y)
                .With(kit.Icon(Surfaces.Sparkle(0xFFFFFF), star.Size).Stirring(new Bounce(.4f, 1 + i * .37f))));
        Node[] parts = [model, ribbon, .. stars];
        _stage.Holding(parts);
        parts.PopIn(.1f, .1f, .4f).Link(model);
    }
}
