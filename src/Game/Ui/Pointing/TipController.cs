using Engine;

namespace Game;

/// <summary>Explains things to players who tap them, one at a time.</summary>
public sealed class TipController(MPool pool, MUI ui)
{
    /// <summary>Letters of a line that still fits on the screen.</summary>
    const int WrapLength = 38;

    SpammedTip? _tip;

    /// <param name="text">A key, or the text itself.</param>
    public void ShowTip(string text, Rect owner, TipDirection direction = TipDirection.Up)
    {
        _tip?.TryFree();
        _tip = pool.Get(SpammedTip.Template, ui.Overlay);
        text = text.LocalizedOrTerm();
        _tip.Show(text.Contains('\n') ? text : text.WrapString(WrapLength), owner, direction);
    }
}
