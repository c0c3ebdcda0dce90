using System.Numerics;

namespace Game;

/// <summary>The chest that hops on the lot of a business until the player takes it.</summary>
public sealed class BuildingChestUI : Component
{
    const float MaxShowDur = .3f, MaxHideDur = .2f;

    Node _popup;
    Image _picture;

    /// <summary>What is tapped: arrows can point at it.</summary>
    public Button Button { get; private init; }

    public bool Opened { get; private set; }

    public static BuildingChestUI Make(Kit kit, Site site)
    {
        var ui = new BuildingChestUI { Button = kit.TapArea().Lockable(), _picture = kit.Icon(Icon.Chest, 140) };
        ui._popup = Node.Ui("chest").Sized(170, 170).With(
            kit.Icon(Surfaces.Halo(0xFFF3A0), 300),
            kit.Icon(Surfaces.Rays(0xFFFFFF, 300, 10), 300).Stirring(new Spin(30)),
            ui._picture.Stirring(new Jump(22, 1.2f, .36f, 2), new Wobble(.06f, 7, 1.2f, .36f, 2)),
            ui.Button.Fill());
        ui._popup.Transform.LocalScale = Vector3.Zero;
        ui._popup.ActiveSelf = false;
        var sign = WorldSign.Of(WorldObjectRenderType.AutoPushBadge, ui._popup);
        // On the bay that opens last, where it is in nobody's way.
        sign.Place = site.At(site.Parking.Bays[^1].X, site.Parking.Bays[^1].Z, 1.2f);
        sign.Node.Add(ui);
        return ui;
    }

    public void AnimateShowing(Sprite icon)
    {
        _picture.Sprite = icon;
        if (Opened)
            return;
        Opened = _popup.ActiveSelf = true;
        ScaleTo(1, (1 - _popup.Transform.LocalScale.X) * MaxShowDur, Ease.OutBack);
    }

    public void AnimateHiding()
    {
        if (!Opened)
            return;
        Opened = false;
        ScaleTo(0, _popup.Transform.LocalScale.X * MaxHideDur, Ease.InSine).OnComplete(() => _popup.ActiveSelf = false);
    }

    Tween ScaleTo(float scale, float duration, Ease ease)
    {
        _popup.Transform.KillTweens();
        return _popup.ScaleTo(scale, Math.Max(0, duration)).Ease(ease);
    }
}
