namespace Game;

partial class DailyChallengePopup
{
    const float HeadHeight = 540, ListHeight = 1010, LyingListHeight = 680, RowWidth = Kit.PopupInside - 92, WeekHeight = 340;

    /// <summary>Of two rows beside each other, in a window that lies.</summary>
    const float TwoRows = 2 * RowWidth + Kit.Gap;

    ScrollView _list;
    QuestList _quests;
    DailyChallengeRewardsBarView _daily, _weekly;
    Pill _dayLeft, _weekLeft;
    RoundButton _info;

    protected override Node Build(Kit kit)
    {
        var clipboard = kit.Icon(Icon.Quest, 350).At(Corner.TopLeft, Corner.Center, 150, -100);
        clipboard.Transform.LocalRotation = Rotations.Euler(0, 0, 8);
        var title = kit.Text("daily_challenge_title", Letters.Title(84, HeaderLook.Gold.Dark) with { Align = TextAlign.Left })
            .Sized(690, 110).At(Corner.TopLeft, 335, -36);
        var day = Node.Ui("day").Fill().Lies(day => day.Fill(new(0, 0, TwoRows / 2, 0))).With(
            clipboard,
            title,
            _dayLeft = kit.Timer().At(Corner.TopLeft, 340, -160),
            _info = kit.RoundButton(Icon.Info, 84).At(Corner.TopRight, -44, -152),
            _daily = DailyChallengeRewardsBarView.Create(kit, 1060, HeaderLook.Gold.Dark).At(Corner.Bottom, 0, 22));
        _daily.Node.Add(new BalanceTarget(RewardId.CurrencyDailyChallengeToken, _daily.TokenIcon));

        var rows = kit.Grid(0, RowWidth, 205);
        rows.CentersLastRow = false;
        rows.Node.Add(new LayoutItem { Stretch = true });
        rows.Node.Add(_quests = new() { Claim = _challenge.Claim, Leave = Leave });
        _list = kit.List(rows).Fill();
        var quests = Node.Ui("quests").Sized(RowWidth, ListHeight).Lies(quests => quests.Sized(TwoRows, LyingListHeight)).With(_list);

        var purple = HeaderLook.Purple;
        var week = kit.Surface(Surfaces.Panel(purple.Tones, 44, purple.Dark, shadow: false)).Fill().Lies(BesideDay).With(
            kit.Text("daily_challenge_week", Letters.Title(54, purple.Dark) with { Align = TextAlign.Left }).Sized(620, 70).At(Corner.TopLeft, 36, -22),
            _weekLeft = kit.Timer(size: 36).At(Corner.TopRight, -30, -26),
            _weekly = DailyChallengeRewardsBarView.Create(kit, 985, purple.Dark).At(Corner.Bottom, 0, 8));

        var foot = Node.Ui("foot").Sized(RowWidth, WeekHeight).Lies(foot => foot.Sized(RowWidth, 0)).With(week);
        return kit.StagePopup(title, HeadHeight, day, kit.Column(Kit.Gap, quests, foot)).Widening(TwoRows + 92);
    }

    /// <summary>In a window that lies, moves the week up from the foot into the head, beside the day.</summary>
    static void BesideDay(Image week)
    {
        const float scale = .93f;
        week.Sized(RowWidth, WeekHeight).At(Corner.Bottom, (TwoRows - scale * RowWidth) / 2, Kit.Gap + LyingListHeight + 46 + 50).Rect.LocalScale = new(scale);
    }
}
