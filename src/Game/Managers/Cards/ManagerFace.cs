namespace Game;

/// <summary>The round picture of a manager, or the place for one. An arrow says that there is something to improve.</summary>
public abstract class ManagerFace : Button
{
    protected const float Size = 112;

    Portraits _portraits;
    Image _disc, _portrait, _canImprove;

    void Construct(Portraits portraits) => _portraits = portraits;

    internal virtual void Build(Kit kit)
    {
        var sitting = Node.Ui("sitting").Sized(Size - 14, Size - 14).With(_portrait = kit.Icon(Icon.Manager));
        sitting.Add(new Mask { Shape = Surfaces.RoundWindow });
        Node.Add(_disc = new());
        this.Sized(Size, Size).With(sitting, _canImprove = kit.UpgradeBadge(46).At(Corner.TopRight, Corner.Center, -14, -14).Stirring(new Bounce()));
    }

    protected override void OnCreate() => this.ShrinkWhilePressed(this, .92f);

    protected void Show(ManagerCardConfig? manager, bool canImprove)
    {
        _disc.Sprite = Surfaces.Disc(manager?.Colors.Tones ?? Tones.Locked, Size);
        (_portrait.Sprite, _portrait.Color) = manager is null ? (Icon.Manager, Color.Hex(0xFFFFFF, .55f)) : (_portraits.Of(manager), Color.White);
        _portrait.Material = null;
        _portrait.Rect.Size = new(manager is null ? Size * .76f : Size * 1.12f);
        _portrait.Rect.AnchoredPosition = new(0, manager is null ? -12 : 2);
        _canImprove.Node.ActiveSelf = canImprove;
    }

    /// <summary>Shows a manager whom the player hasn't found yet, as through a haze.</summary>
    protected void ShowMissing(ManagerCardConfig manager)
    {
        Show(manager, canImprove: false);
        (_disc.Sprite, _portrait.Material) = (Surfaces.Disc(Tones.Locked, Size), ManagerUINotFoundCard.Haze);
    }
}
