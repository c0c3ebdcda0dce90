namespace Events;

/// <summary>Sells the golden pass: it opens the golden frames, and Clem digs twice as fast.</summary>
public sealed class GoldPassPopup : Window, IPartOf<MineScreen>
{
    public override string WindowType => "GoldenPassPopup";

    GoldRushStall _stall;

    void Construct(GoldRushStall stall) => _stall = stall;

    protected override Node Build(Kit kit)
    {
        var (presents, price) = kit.PassDeal(_stall.Pass, 260);
        price.Purchased += _ => CloseByFade();
        return kit.PicturePopup("mine_pass", HeaderLook.Gold, kit.Person(Miner.Look, "Cheer"), kit.Tag("mine_pass_gain".Localized(), TagLook.Brown),
            kit.Paragraph("mine_pass_text"), kit.Row([.. presents]), kit.Hint("game_leftovers"), price.Button.Large()).ClosedByBackdrop();
    }
}
