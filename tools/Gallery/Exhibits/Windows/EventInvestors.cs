namespace Gallery;

/// <summary>The investors of events with a level of their own, as guests on the campaign's.</summary>
sealed class EventInvestors : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return Offer("tanks", new(RewardId.CurrencyManagerCurrencyTanks, 5, PreviousAmount: 2, CurrentAmount: 3, NextAmount: 5, IsLast: false, IsFree: false));
        yield return Offer("star-city", new(RewardId.CurrencyManagerCurrencyStarCity, 3, 0, 0, 2, IsLast: false, IsFree: true));
        yield return Offer("swamp", new(RewardId.CurrencyManagerCurrencySwamp, 8, 5, 12, 9, IsLast: true, IsFree: false));
        yield return Offer("mafia", new(RewardId.CurrencyManagerCurrencyMafia, 120, 10, 15, 24, IsLast: false, IsFree: false));
        yield return Offer("mine", new(RewardId.CurrencyManagerCurrencyGemExtraction, 1, 0, 0, 4, IsLast: false, IsFree: false));
        yield return Visit("investors-waiting", rest: 0);
        yield return Visit("investor-resting", rest: 280);
    }

    static Exhibit Offer(string name, LevelEventInvestorPopupModel offer) =>
        WindowExhibit.Of<LevelEventCurrencyInvestorPopup>((window, _) => window.OpenByFade(offer), $"{name}-investor");

    static Exhibit Visit(string name, int rest) => new LevelExhibit("events", name, level =>
    {
        var guests = level.Child(new(), services => services
            .Instance<CurrencyInvestorSettings>(new(RewardId.CurrencyManagerCurrencyTanks, [new(3, 2, 5)], rest)).AddEventInvestors());
        guests.Get<SLevelEventCurrencyInvestor>().Enable();
        guests.Get<CurrencyInvestorFigure>().OnAwake();
        guests.Get<InvestorNotifications>().OnAwake();
        level.Get<MCamera>().CameraMover.SetTo(level.Get<ICurrentLevel>().Level.Sites[0].At(13, 15), .3f);
        level.Get<MLevelStats>().Stats.Stations.Values.First().UpgradedLevelNumber.Value = 15;
    });
}
