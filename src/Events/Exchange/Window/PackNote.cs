namespace Events;

/// <summary>A pack as it is pinned to the salesman's back: what is in it, and its price.</summary>
sealed class PackNote : Component
{
    public const float Width = 1010, Height = 370;

    readonly Image _paper;

    /// <param name="discount">In percent.</param>
    /// <param name="tilt">In degrees: the salesman can't see what he pins to his back.</param>
    public PackNote(Kit kit, Deal pack, int discount, float tilt)
    {
        Node[] goods = [.. pack.Rewards.Select(reward => Good(kit, reward))];
        var price = kit.PurchaseButton(Look.Green);
        price.Offer(pack, goods);
        _paper = kit.Surface(Surfaces.Card(Tones.Paper, 0xB98A54, 30, true)).Fill().With(
            kit.Row(6, goods).Sized(670, 300).At(Corner.Left, 20, -8), price.Button.Sized(280, 160).At(Corner.Right, -26, -6),
            kit.Tag($"-{discount}%", TagLook.Red, 46, 76).At(Corner.TopRight, Corner.Center, -166, -8),
            kit.Surface(Surfaces.Disc(new(0xFF7A6A, 0xC8283A), 62)).Sized(62, 62).At(Corner.Top, Corner.Center, 0, -12));
        _paper.Transform.LocalRotation = Rotations.Euler(0, 0, tilt);
    }

    protected override void OnCreate() => Node.Add(_paper);

    static Node Good(Kit kit, Reward reward)
    {
        var look = RewardLooks.Of(reward);
        return Node.Ui("good").Sized(216, 290).With(
            kit.Icon(look.Icon, 196).At(Corner.Top, 0, -6),
            kit.AmountOf(reward, Letters.Outlined(64)).Sized(216, 80).At(Corner.Bottom, 0, 6)).Telling(reward);
    }
}
