using System.Numerics;

namespace Offers;

partial class VipPackWindow
{
    Node[] _goods;
    ModelView _bar;
    Node _ice;
    Image _worth;

    protected override Node Build(Kit kit)
    {
        const float card = 300;
        _goods = [.. _pack.Deal.Rewards.Select(reward => kit.RewardPreview(reward, card).Node)];
        _bar = Minibar.Open(kit, Poster.Width, 1260, out _ice).At(Corner.Top, 0, -372);
        var tray = Picture(LimousineCabin.Tray, 1244, 694).At(Corner.Bottom, 0, 84).With(
            kit.Row(60, _goods).Sized(1100, card).At(Corner.Bottom, 0, 318),
            (Price = kit.PurchaseButton(Look.Green)).Sized(1130, 222).At(Corner.Bottom, 0, 56),
            _worth = kit.Worth(_prices.Times(_pack.Deal), "offer_value", 250).At(Corner.Bottom, Corner.Center, 470, 178));
        return kit.Poster(new("vip_pack_title", "vip_pack_joke", 0x3A0A34), LimousineCabin.Picture,
            _bar, kit.Effect(Ambience.Twinkles(new(1000, 500))).At(Corner.Top, 0, -900).Free(), tray);
    }

    /// <summary>The ice falls into its bucket.</summary>
    void Drop()
    {
        var (ice, resting) = (_ice.Transform, _ice.Transform.LocalPosition);
        new Sequence(_bar).Unscaled().Append(Tween.Between(5, 0, .7f, height => ice.LocalPosition = resting + Vector3.UnitY * height).Ease(Ease.OutBounce));
    }
}
