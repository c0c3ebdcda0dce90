using Engine;

namespace Game;

partial class DailyChallengePopup
{
    const float HeadHeight = 540, ListHeight = 1010;

    ScrollView _list;
    DailyChallengeRewardsBarView _daily, _weekly;
    Pill _dayLeft, _weekLeft;
    RoundButton _info;

    protected override Node Build(Kit kit)
    {
        var clipboard = kit.Icon(Icon.Quest, 350).At(Corner.TopLeft, Corner.Center, 150, -100);
        clipboard.Transform.LocalRotation = Rotations.Euler(0, 0, 8);
        var title = kit.Text("daily_challenge_title", Letters.Title(84, HeaderLook.Gold.Dark) with { Align = TextAlign.Left })
            .Sized(690, 110).At(Corner.TopLeft, 335, -36);
        var head = Node.Ui("day").Fill().With(
            clipboard,
            title,
            _dayLeft = kit.Timer().At(Corner.TopLeft, 340, -160),
            _info = kit.RoundButton(Icon.Info, 84).At(Corner.TopRight, -44, -152),
            _daily = DailyChallengeRewardsBarView.Create(kit, 1060, HeaderLook.Gold.Dark).At(Corner.Bottom, 0, 22));
        _daily.Node.Add(new BalanceTarget(RewardId.CurrencyDailyChallengeToken, _daily.TokenIcon));

        _list = kit.List();
        _list.Node.GetOrAdd<LayoutItem>().Height = ListHeight;

        var purple = HeaderLook.Purple;
        var week = kit.Surface(Surfaces.Panel(purple.Tones, 44, purple.Dark, shadow: false)).Sized(1019, 340).With(
            kit.Text("daily_challenge_week", Letters.Title(54, purple.Dark) with { Align = TextAlign.Left }).Sized(620, 70).At(Corner.TopLeft, 36, -22),
            _weekLeft = kit.Timer(size: 36).At(Corner.TopRight, -30, -26),
            _weekly = DailyChallengeRewardsBarView.Create(kit, 985, purple.Dark).At(Corner.Bottom, 0, 8));

        return kit.StagePopup(title, HeadHeight, head, kit.Column(Kit.Gap, _list, week));
    }

    DailyChallengeQuestView AddRow(Sprite icon, Tones tones, string description, Reward tokens)
    {
        var row = DailyChallengeQuestView.Create(new(), icon, tones, description, tokens);
        _list.Content.Node.Add(row);
        return row;
    }
}
