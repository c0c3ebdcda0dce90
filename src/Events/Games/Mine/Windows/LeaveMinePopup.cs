namespace Events;

/// <summary>Asks players who go on to the next mine while blocks are left in this one. If only the golden pass would open those, the popup sells it.</summary>
public sealed class LeaveMinePopup : QuestionPopup, IPartOf<MineScreen>
{
    public override string WindowType => "GoldenPassUndugPopup";

    GoldMine _mine;
    GoldRushStall _stall;
    Node _pass;
    Label _text;

    void Construct(GoldMine mine, GoldRushStall stall) => (_mine, _stall) = (mine, stall);

    protected override Node Build(Kit kit)
    {
        var (presents, price) = kit.PassDeal(_stall.Pass, 176);
        price.Purchased += _ => CloseByFade();
        return kit.PicturePopup("mine_leave", HeaderLook.Gold, kit.Person(Miner.Look, "Thinking"), kit.Tag("mine_leave_tag".Localized(), TagLook.Brown),
            _text = kit.Paragraph(""),
            _pass = kit.Row([kit.RewardCard(MineIcons.Pass, "x1", RarityLook.Legendary, 176), .. presents, price.Button.Sized(250, 140)]),
            Answers(kit, "mine_stay", "mine_next")).ClosedByBackdrop();
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _text.Text = "mine_leave_text".Localized(_mine.Plan.Number + 1);
        _pass.ActiveSelf = !_mine.HasPass && !_mine.IsFresh;
    }
}
