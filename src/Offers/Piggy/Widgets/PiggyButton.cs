using R3;

namespace Offers;

/// <summary>Stands at the side of the main screen while a piggy bank is on offer. It sparkles when that can be bought.</summary>
sealed class PiggyButton(PiggyBankOfferService piggy, PiggyBankSale sale, MUI ui, ClocksService clocks, FeatureGates gates, Runtime game, Linker level) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.Piggy;

    public RoundButton Build(Kit kit)
    {
        var button = kit.RoundEventButton(PiggyIcons.PiggyBank, new(0x7FE0D0, 0x1E9C94));
        var stars = Ambience.Twinkles(new(110));
        stars.StartSize = (16, 36);
        var lights = kit.Effect(stars);
        button.Picture.With(lights);
        button.Clicked += () => ui.ShowWindowByFade<PiggyBankScreen>(WindowOpenSource.Manual);
        level.Own(piggy.Detail.AsUnitObservable().Merge(clocks.Seconds.AsUnitObservable()).Subscribe(_ =>
        {
            button.Node.ActiveSelf = piggy.Detail.CurrentValue is not null;
            if (piggy.Detail.CurrentValue is not { } detail)
                return;
            gates.Of("piggy-bank").Open();
            button.Icon = PiggySkin.Of(detail.Bundle).Icon;
            lights.Node.ActiveSelf = detail.CanBuy && sale.GetProduct(detail) is not null;
            button.TimeLeft = detail.TimeLeft(game.Clock);
        }));
        return button;
    }
}
