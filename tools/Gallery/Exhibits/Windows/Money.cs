namespace Gallery;

/// <summary>Money that comes to the player by itself.</summary>
sealed class Money : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<OfflineIncomePopup>((window, _) => window.OpenByFade(new(new(128_400), 5400, 7200)));
        yield return new WindowExhibit(typeof(WhileAway), "while-away", level => Bring(level, 10));
        yield return new WindowExhibit(typeof(WhileAway), "while-away-one", level => Bring(level, 1));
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

    /// <summary>Friends stand before the door with prizes, one for each.</summary>
    static void Bring(Scope level, int prizes)
    {
        level.Get<RewardService>().GivenAtStart = new Reward[]
        {
            new(RewardId.CurrencyGem, RewardType.Currency, 120), new(RewardId.ChestEpic, RewardType.Chest, 1), new(RewardId.CurrencyBourbon, RewardType.Currency, 300),
            new(RewardId.CurrencyHammer, RewardType.Currency, 12), new(RewardId.CurrencyAdTicket, RewardType.Currency, 2),
            new(RewardId.ChestRare, RewardType.Chest, 1), new(RewardId.ManagerRandomRare, RewardType.ManagerRandom, 25), new(RewardId.MoneyBoosterX2For20, RewardType.MoneyBooster, 1),
            new(RewardId.CurrencyDailyChallengeToken, RewardType.Currency, 40), new(RewardId.ChestLegendary, RewardType.Chest, 1),
        }[..prizes];
        level.Get<MUI>().ShowWindowByFade<WhileAway>();
    }
}
