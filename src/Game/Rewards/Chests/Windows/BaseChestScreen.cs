using Engine;

namespace Game;

/// <param name="Price">Gems, where the chest is for sale.</param>
public sealed record ChestScreenModel(LootBoxDataToOpen Chest, int Price = 0);

/// <summary>Shows a chest with what it may hold, and asks whether the player wants it. It opens and charges nothing; whoever asked does.</summary>
public abstract class BaseChestScreen : ModeledWindow<ChestScreenModel>
{
    ChestElement _chestElement;
    bool _isAccepted;

    /// <summary>The answer, when the screen has closed.</summary>
    public async Task<bool> OnResultAsync(CancellationToken token)
    {
        await WaitClosed(token);
        return _isAccepted;
    }

    /// <summary>Belongs into the view.</summary>
    protected Popup Frame(Kit kit, string title, params ReadOnlySpan<Node> buttons) =>
        kit.Popup(title, HeaderLook.Purple, [_chestElement = kit.ChestElement(), .. buttons]);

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
        _chestElement.Show(Model.Chest);
    }

    protected override void OnClosed() => _chestElement.Clear();
}
