using Engine;

namespace Game;

/// <summary>Explains things to players who tap them, one at a time.</summary>
public sealed class TipController(MPool pool, MUI ui)
{
    SpammedTip? _tip;

    /// <param name="text">A key, or the text itself.</param>
    public void ShowTip(string text, Rect owner, TipDirection direction = TipDirection.Up)
    {
        _tip?.TryFree();
        _tip = pool.Get(SpammedTip.Template, ui.Overlay);
        _tip.Show(text, owner, direction);
    }
}
