using Engine;

namespace Game;

/// <summary>Explains things to players who tap them, one at a time.</summary>
public sealed class TipController(MPool pool, MUI ui, Scope level)
{
    /// <summary>The reason for which whoever hears it is taken to the gems.</summary>
    internal const string MissingGems = "missing_gems";

    /// <summary>Letters of a line that still fits on the screen.</summary>
    const int WrapLength = 38;

    SpammedTip? _tip;

    /// <summary>Takes whoever can't pay to where gems are sold. Until there is a shop, he hears what is missing.</summary>
    /// <param name="text">A key, or the text itself, for whoever knows more than that some are missing.</param>
    public void ShowMissingGems(Rect owner, string text = MissingGems)
    {
        if (level.Find<IShop>() is { IsOpen: true } shop)
            shop.Show(ShopPlace.Gems);
        else
            ShowTip(text, owner);
    }

    /// <summary>Says why something can't be done, or shows how it can.</summary>
    public void Refuse(string reason, Rect owner)
    {
        if (reason == MissingGems)
            ShowMissingGems(owner);
        else if (reason.Length > 0)
            ShowTip(reason, owner);
    }

    /// <param name="text">A key, or the text itself.</param>
    public void ShowTip(string text, Rect owner, TipDirection direction = TipDirection.Up)
    {
        _tip?.TryFree();
        _tip = pool.Get(SpammedTip.Template, ui.Overlay);
        _tip.Show(string.Join('\n', text.LocalizedOrTerm().Split('\n').Select(line => line.WrapString(WrapLength))), owner, direction);
    }
}
