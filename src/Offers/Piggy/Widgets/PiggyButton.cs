using R3;

namespace Offers;

/// <summary>Stands at the side of the main screen while a piggy bank is on offer.</summary>
sealed class PiggyButton(PiggyBankOfferService piggy, MUI ui, ClocksService clocks, FeatureGates gates, Runtime game, Linker level) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.Piggy;

    public RoundButton Build(Kit kit)
    {
        var button = kit.RoundEventButton(PiggyIcons.PiggyBank, new(0x7FE0D0, 0x1E9C94));
        button.Clicked += () => ui.ShowWindowByFade<PiggyBankScreen>(WindowOpenSource.Manual);
        level.Own(piggy.Detail.AsUnitObservable().Merge(clocks.Seconds.AsUnitObservable()).Subscribe(_ =>
        {
            button.Node.ActiveSelf = piggy.Detail.CurrentValue is not null;
            if (piggy.Detail.CurrentValue is not { } detail)
                return;
            gates.Of("piggy-bank").Open();
            button.Icon = PiggySkin.Of(detail.Bundle).Icon;
            button.TimeLeft = detail.TimeLeft(game.Clock);
        }));
        return button;
    }
}
