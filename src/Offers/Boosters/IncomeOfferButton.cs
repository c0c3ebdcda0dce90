using R3;

namespace Offers;

/// <summary>Stands at the side of the main screen once the player has seen what his first star brings, and shows how long commercials still raise the income.</summary>
sealed class IncomeOfferButton(IncomeBoostOffer boost, IPerks perks, MUI ui, FeatureGates gates, MLevelStats levelStats, Linker level) : ISideButton
{
    const int LastSeconds = 30;

    public GameScreenScrollElementType Type => GameScreenScrollElementType.IncomeOffer;

    FeatureGate ISideButton.Gate => gates.Of("double-income");

    public RoundButton Build(Kit kit)
    {
        var gate = gates.Of("double-income");
        var news = ui.WindowClosing.Where(window => window is ZoneUnlockedScreen).AsUnitObservable();
        level.Own((levelStats.Stats.StarsLevelIndex.CurrentValue > 0 ? Observable.ReturnUnit() : news).Take(1).Subscribe(_ => gate.Open()));
        var button = kit.RoundEventButton(Icon.DoubleProfit, Tones.Green);
        button.Clicked += () => ui.ShowWindowByFade<IncomeOfferPopup>(WindowOpenSource.Manual);
        level.Own(boost.Changed.Merge(perks.Changed).Subscribe(_ =>
        {
            button.Icon = boost.Strength < 3 ? Icon.DoubleProfit : Icon.TripleProfit;
            button.Text = boost.IsActive ? boost.Remaining.TotalSeconds.FormatTimeMMSS() : "";
            button.IsUrgent = boost.IsActive && boost.Remaining.TotalSeconds < LastSeconds;
            button.Badge.Text = boost.IsFirst ? "1" : "";
        }));
        return button;
    }
}
