namespace Game;

// What the player does, step by step.
partial class StartTutorial
{
    const int TaughtLevel = 3;

    /// <summary>What the first worker costs in the opening, before the level's factors.</summary>
    static readonly SafeDouble WorkerPrice = new(10);

    Task Build() => BuyAtStation(BuildingUIType.Unlock, "hint_build", level: 1);
    Task Upgrade() => BuyAtStation(BuildingUIType.Upgrade, "hint_upgrade", TaughtLevel, () => quests.ActivePanel);

    async Task BuyAtStation(BuildingUIType step, string hint, int level, Func<Node?>? quest = null)
    {
        _station.OnlyStep = step;
        await _guide.Lead(() => _station.UI.Button?.Node, () => IsReached() || Popup() is not null, hint, quest);
        await _guide.Lead(() => Popup()?.BuyButton, IsReached);
        _station.OnlyStep = BuildingUIType.None;
        Popup()?.CloseByFade();

        bool IsReached() => _station.Building.CurrentLvl >= level;
        UIBuildingWindow? Popup() => ui.Open<UIBuildingWindow>();
    }

    async Task CollectIncome()
    {
        var pin = _station.Node.All<CarStationCollectionPin>(includeInactive: false).First();
        await _guide.Lead(() => pin.VisualCenter.Node, () => !income.CanCollectSafe(_station.Station.Type), "hint_collect", () => quests.ActivePanel);
    }

    async Task Hire()
    {
        var worker = _station.FirstWorker ?? throw new InvalidOperationException($"The level sells no worker for {_station.Station.Type}.");
        worker.SetTutorialCost(WorkerPrice);
        // The fund for him notes what happens to the money, not to his price.
        if (levelStats.Stats.Money.CurrentValue < worker.Cost)
            levelStats.Stats.SetMoney(worker.Cost);

        var list = ui.GetWindow<LevelUpgradeScreen>();
        await _guide.Lead(() => upgradesTab.Tab.Node, () => list.IsOpened.CurrentValue, "hint_upgrades", () => quests.ActivePanel);
        // The list's close button, which is deaf for now, has the same place.
        _settings.Dispose();
        await _guide.Lead(() => list.ButtonOf(worker)?.Node, () => _station.FirstWorker is null);
        Report(TutorialKey.EmployeeBought);
        await _guide.LeadOut(list);
        await _guide.Settle();
        _guide.Allow(ui.GetWindow<GameScreen>().SettingsButton.Node);
    }

    async Task Unpack()
    {
        await _guide.Lead(() => Box()?.Center.Node, () => Box() is null, "hint_unpack");
        await _guide.Expect(() => !_station.Business.IsEligibleForNoWorkerIcon);

        BuildingBoxUI? Box() => boxes.GetBoxUI(_station.Station.Type);
    }
}
