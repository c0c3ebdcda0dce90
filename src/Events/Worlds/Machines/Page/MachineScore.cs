namespace Events;

/// <summary>What the machine has given in this turn, of one kind.</summary>
sealed class MachineScore : Component
{
    public const float Height = 192;

    readonly Image _icon;
    readonly Label _amount;

    public MachineScore(Kit kit) => (_icon, _amount) = (kit.Icon(Icon.Gem, 104).At(Corner.Center, 0, 44), kit.Value("", Letters.Outlined(72)).Sized(300, 90).At(Corner.Center, 0, -46));

    /// <param name="share">How much of the prize has been seen so far. Gems come in one piece.</param>
    public void Show(Reward prize, float share)
    {
        var look = RewardLooks.Of(prize);
        (_icon.Sprite, _amount.Text, Node.ActiveSelf) = (look.Icon, prize.Type.IsMoney ? look.GetAmountText(prize, share) : $"{prize.GetIntAmount(share):N0}", true);
        Runtime.Current.Tweens.Kill(_amount);
        _amount.ScaleTo(1, .15f).From(new(1.25f)).For(_amount).Unscaled().Link(Node);
    }

    protected override void OnCreate() => Node.Add(_icon.Node, _amount.Node);
}
