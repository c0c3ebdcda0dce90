using Gallery;

namespace Offers;

sealed class PiggyExhibits : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<PiggyBankScreen>((screen, level) => WithPiggy(screen, level, 3, 520));
        yield return WindowExhibit.Of<PiggyBankScreen>((screen, level) => WithPiggy(screen, level, 1, 60), "piggy-hungry");
        yield return WindowExhibit.Of<PiggyBankScreen>((screen, level) => WithPiggy(screen, level, 8, 1900), "piggy-stuffed");
        yield return WindowExhibit.Of<PiggyBankInfoScreen>();
        yield return WindowExhibit.Of<LevelUpgradeScreen>((screen, level) => WithPiggy(screen, level, 4, 300), "upgrades-with-piggy");
    }

    static void WithPiggy(Window window, Scope level, int piggyLevel, int gems)
    {
        level.Get<PiggyBankOfferService>().Attach(new SamplePiggy(Runtime.Current.Clock.UtcNow.AddHours(53), piggyLevel, gems));
        window.OpenByFade();
    }
}
