using Game;

namespace Gallery;

/// <summary>Money that comes to the player by itself.</summary>
sealed class Money : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<OfflineIncomePopup>((window, _) => window.OpenByFade(new(new(128_400), 5400, 7200)));
        yield return WindowExhibit.Of<OfflineIncomePopup>((window, _) => window.OpenByFade(new(new(171_200), 9000, 7200)), "welcome-back-full");
        yield return WindowExhibit.Of<InvestorPopup>((window, _) => window.OpenByFade(new(new(21_600), 1.2f, IsFree: false, AllAutomated: false, new(38_400))));
        yield return WindowExhibit.Of<OfflineIncomePopup>((window, _) => window.OpenByFade(new(new(128_400), 5400, 7200)), "welcome-back-swamp", "swamp");
        yield return WindowExhibit.Of<InvestorPopup>((window, _) => window.OpenByFade(new(new(21_600), 1.2f, IsFree: false, AllAutomated: false, new(38_400))), "investor-swamp", "swamp");
        yield return new LevelExhibit("stars", "investor", level =>
        {
            level.Get<MCamera>().CameraMover.SetTo(level.Get<ICurrentLevel>().Level.Sites[0].At(4, -4), 0);
            level.Get<MLevelStats>().Stats.Stations.Values.First().UpgradedLevelNumber.Value = 15;
        });
    }
}
