using R3;

namespace Game;

/// <summary>Stands at the side of the main screen while the player has a gem booster, in stock or running.</summary>
sealed class BoosterButton(GemBooster booster, MUI ui, FeatureGates gates, Linker level) : ISideButton
{
    public GameScreenScrollElementType Type => GameScreenScrollElementType.Boosters;

    public RoundButton Build(Kit kit)
    {
        var button = kit.RoundEventButton(Icon.GemBooster, RarityLook.Epic.Tones);
        button.Clicked += () => ui.ShowWindowByFade<GemBoosterPopup>(WindowOpenSource.Manual);
        level.Own(booster.Changed.Subscribe(_ =>
        {
            button.Node.ActiveSelf = booster.Active || booster.Amount > 0;
            if (button.Node.ActiveSelf)
                gates.Of("gem-booster").Open();
            button.Badge.Count = booster.Amount;
            button.TimeLeft = booster.Active ? booster.Remaining : null;
        }));
        return button;
    }
}
