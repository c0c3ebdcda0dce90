using R3;

namespace Offers;

/// <summary>The piggy bank above the level's upgrades, each of which drops a few gems into it.</summary>
sealed class MiniPiggyBankView(PiggyBankOfferService piggy, PiggyBankGemController gems, PiggyRewardProvider flights, MUI ui) : IUpgradesCompanion
{
    PiggyBankIcon _bank;

    bool IsActive => piggy.Detail.CurrentValue is not null;

    public Node Build(Kit kit)
    {
        var bar = kit.PiggyMilestoneBar(530);
        var open = kit.TapArea().Fill().Free();
        var info = kit.RoundButton(Icon.Info, 84);
        var view = kit.Card(270, _bank = kit.PiggyBank(290), bar, open, kit.Space(), info);
        open.Clicked += () =>
        {
            ui.CloseWindowByFade<LevelUpgradeScreen>();
            ui.ShowWindowByFade<PiggyBankScreen>(WindowOpenSource.Manual);
        };
        info.Clicked += () => ui.ShowWindowByFade<PiggyBankInfoScreen>();
        view.Own(piggy.Detail.Subscribe(detail =>
        {
            view.Node.ActiveSelf = detail is not null;
            if (detail is null)
                return;
            _bank.UpdateView(detail);
            bar.UpdateView(detail);
        }));
        return view;
    }

    public Node? BuildTag(Kit kit) => !IsActive ? null : kit.Icon(PiggyIcons.PiggyBank, 76)
        .With(kit.Value($"+{gems.PerUpgrade}", Letters.Outlined(38)).Sized(70, 50).At(Corner.BottomRight, 14, -12)).Node;

    public void OnBought(Node button)
    {
        if (IsActive)
            flights.Fly(gems.PerUpgrade, button, _bank.Rect, _bank.DoBankAnimation).Detach();
        else
            gems.Add(gems.PerUpgrade);
    }
}
