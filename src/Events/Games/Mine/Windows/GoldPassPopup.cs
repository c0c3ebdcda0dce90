namespace Events;

/// <summary>Sells the golden pass: it opens the golden frames, and Clem digs twice as fast.</summary>
public sealed class GoldPassPopup : Window, IPartOf<MineScreen>
{
    GoldRushStall _stall;

    void Construct(GoldRushStall stall) => _stall = stall;

    protected override Node Build(Kit kit)
    {
        var deal = _stall.Pass;
        Node[] presents = [.. deal.Rewards.Where(reward => reward.HasPreview).Select(reward => kit.RewardCard(RewardLooks.Of(reward).Icon, reward.Description, RewardLooks.Of(reward).Rarity, 260).Node)];
        var price = kit.PurchaseButton(Look.Green);
        price.Offer(deal, presents);
        price.Purchased += _ => CloseByFade();
        return kit.PicturePopup("mine_pass", HeaderLook.Gold, kit.Person(Miner.Look, "Cheer"), kit.Tag("mine_pass_gain".Localized(), TagLook.Brown),
            kit.Paragraph("mine_pass_text"), kit.Row([.. presents]), price.Button.Large()).ClosedByBackdrop();
    }
}
