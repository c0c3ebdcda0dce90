namespace Game;

/// <summary>Shows short texts that explain something, one at a time.</summary>
public sealed class TipController(MPool pool, MUI ui, MAudio audio, Scope level)
{
    /// <summary>A reason for <see cref="Refuse"/> that leads the player to where gems are sold.</summary>
    internal const string MissingGems = "missing_gems";

    /// <summary>The number of letters after which a line is wrapped. Korean ones are wider.</summary>
    static int WrapLength => Texts.Language == "ko" ? 26 : 38;

    SpammedTip? _tip;

    /// <summary>Whether the player is reading one.</summary>
    public bool IsShown => _tip?.Anchor is not null;

    Window? Top => ui.OpenedWindows.LastOrDefault(static window => window is { IsClosing: false } and not FadeScreen);

    /// <summary>Opens the shop at the gems. While there is no shop yet, the player is only told that gems are missing.</summary>
    /// <param name="text">What the player is told then: a key, or the text itself.</param>
    public void ShowMissingGems(Rect owner, string text = MissingGems)
    {
        audio.Play(Effects.Error);
        if (level.Find<IShop>() is { IsOpen: true } shop)
            shop.Show(ShopPlace.Gems);
        else
            ShowTip(text, owner);
    }

    /// <summary>Tells the player why something can't be done. If he lacks gems, the shop opens instead.</summary>
    public void Refuse(string reason, Rect owner)
    {
        if (reason == MissingGems)
            ShowMissingGems(owner);
        else if (reason.Length > 0)
        {
            audio.Play(Effects.Error);
            ShowTip(reason, owner);
        }
    }

    /// <param name="text">A key, or the text itself.</param>
    public void ShowTip(string text, Rect owner, TipDirection direction = TipDirection.Up)
    {
        if (_tip?.Anchor != owner)
        {
            _tip?.TryFree();
            _tip = pool.Get(SpammedTip.Template, ui.Overlay);
        }
        var place = Top;
        _tip.IsLeft = () => Top is { } top and not GameScreen && top != place && !owner.Node.IsIn(top.Node)
            || place is { IsClosing: true } && owner.Node.IsIn(place.Node);
        _tip.Show(string.Join('\n', text.LocalizedOrTerm().Split('\n').Select(line => line.WrapString(WrapLength))), owner, direction);
    }

    /// <summary>To be called when what a tip says there is no longer true.</summary>
    public void HideTip(Rect owner)
    {
        if (_tip?.Anchor == owner)
            _tip.TryFree();
    }
}
