namespace Gallery;

/// <summary>The windows of managers, for a player who has gathered a crew.</summary>
sealed class Crew : IExhibits
{
    const string June = "manager_legendary_1", Dottie = "manager_rare_entertainment";

    static readonly (string Id, int Level, int Duplicates)[] Collection =
    [
        (June, 2, 12), ("manager_epic_refuel", 3, 1), (ManagersConfig.AlexCardID, 4, 2), (Dottie, 5, 9),
        ("manager_rare_hospitality", 3, 1), ("manager_epic_vehicular", 5, 1),
        ("manager_common_refuel", 19, 0), (ManagersConfig.WinstonCardID, 7, 6),
    ];

    public IEnumerable<Exhibit> List()
    {
        yield return With<ManagersScreen>((window, _) => window.ContinueOpenByFade());
        yield return With<ManagersScreen>((window, _) =>
        {
            window.ContinueOpenByFade();
            window.Node.All<Tabs>().Single().Node.Children[4].Require<Button>().Click();
        }, "ManagersScreen-deals");
        yield return With<ManagerUpgradeCardScreen>((_, level) => level.Get<ManagersScreenPresenter>().DisplayManagersWindow(Card(level, Dottie)).Detach());
        yield return With<ManagerUpgradeCardScreen>((window, level) => window.OpenByFade(new(Card(level, June))), "ManagerUpgradeCardScreen-legend");
        yield return With<ManagerUpgradeCardScreen>((window, level) => window.OpenByFade(new(Card(level, "manager_common_refuel"))),
            "ManagerUpgradeCardScreen-max");
        yield return With<ManagerUpgradeCardScreen>((window, _) => window.OpenByFade(new(new(Config("manager_epic_grayzone_2")), PreviewOnly: true)),
            "ManagerUpgradeCardScreen-preview");
        yield return With<MissingResourcesWindow>((window, _) =>
            window.OpenByFade(new(new(Config(Dottie), 9, 30), () => false)));
        yield return With<ManagerLevelUpAnimationScreen>((window, level) => window.OpenByFade(new(new(Config(Dottie), 40, 4), Card(level, Dottie))));
        yield return With<ManagersAssignScreen>((window, _) => window.OpenByFade(StationType.GasStation));
        yield return With<ManagersAssignScreen>((window, _) => window.OpenByFade(StationType.CarWash), "ManagersAssignScreen-empty");
        yield return With<ManagerGivenCardsScreen>((window, level) => window.OpenByFade(new([new(Card(level, "manager_epic_refuel"), 5, IsNew: true)])));
        yield return With<ManagerFoundCardsScreen>((window, _) => window.OpenByFade(new([Config("manager_common_grayzone")])));
        yield return With<NewVersionManagersAnnounceScreen>((window, _) => window.OpenByFade([.. ManagersConfig.NewLegendaryManagers.Select(Config)]));
        yield return new LevelExhibit("crew", "manager-signs", Gather);
        yield return new LevelExhibit("crew", "manager-row", level =>
        {
            Gather(level);
            level.Get<UIBuildingWindowProvider>().Show<UIBuildingUpgradeWindow>(level.Get<ICurrentLevel>().Level.BuildingOf(StationType.GasStation));
        });
        yield return new LevelExhibit("crew", "bourbon-offers", level =>
        {
            var kit = new Kit();
            var offers = Enum.GetValues<CurrencyOfferAmountType>()
                .Select((type, i) => kit.CurrencyOfferButton(CurrencyOffer.Bourbon(type, 250 << 2 * i, 50 << 2 * i)).Node);
            level.Get<MUI>().Overlay.Add(kit.Row([.. offers]).Sized(1232, 257));
        });
    }

    static Exhibit With<T>(Action<T, Scope> open, string? name = null) where T : Game.Window => WindowExhibit.Of<T>((window, level) =>
    {
        Gather(level);
        open(window, level);
    }, name);

    public static void Gather(Scope level)
    {
        var (inventory, onboarding) = (level.Get<MManagersInventory>(), level.Get<ManagerOnboardingState>());
        onboarding.RevealSlot();
        onboarding.UnlockManagersButton();
        PrefsManager.SetBool(PrefKeys.ManagerUpgradeTutorialEnded, true);
        inventory.ApplyCompensationUpdate([.. Collection.Select(card => new ManagerCard(Config(card.Id), card.Duplicates, card.Level))]);
        level.Get<GameStats>().Get(RewardId.CurrencyBourbon).Add(2480);
        level.Get<GameStats>().Get(RewardId.CurrencyGem).Add(1250);
        foreach (var station in level.Get<MLevelStats>().Stats.Stations.Values)
            station.UpgradedLevelNumber.Value = 8;
        level.Get<StationCrews>().Assign(Card(level, ManagersConfig.AlexCardID), StationType.GasStation);
        level.Get<StationCrews>().Assign(Card(level, June), StationType.Toilet);
    }

    static ManagerCardConfig Config(string id) => ManagersConfig.GetCardConfig(id)!;
    static ManagerCard Card(Scope level, string id) => level.Get<MManagersInventory>().GetActiveCardByID(id);
}
