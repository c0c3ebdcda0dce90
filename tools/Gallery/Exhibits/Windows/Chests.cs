namespace Gallery;

/// <summary>Chests, before and while they are opened.</summary>
sealed class Chests : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<LootBoxScreen>((screen, level) => Open(screen, level, LootBoxType.epic, taps: 0));
        yield return WindowExhibit.Of<ManagerChestOpenScreen>((screen, _) => screen.OpenByFade(new(Chest(LootBoxType.tutorial_lilly))));
        yield return WindowExhibit.Of<ManagerChestBuyScreen>((screen, _) => screen.OpenByFade(new(Chest(LootBoxType.epic), 250)));
        yield return WindowExhibit.Of<ManagerChestInfoScreen>((screen, _) => screen.OpenByFade(new(Chest(LootBoxType.mafia_legendary))));
        yield return WindowExhibit.Of<ManagerChestOpenFreeScreen>((screen, level) =>
        {
            level.Get<ManagerFreeChestController>().RedeemFreeChest();
            screen.OpenByFade(new(Chest(LootBoxType.common)));
        });
        yield return Opening("chest-opening", LootBoxType.epic, taps: 9);
        yield return Opening("chest-legendary-card", LootBoxType.mafia_legendary, taps: 1, Card("manager_legendary_1", 1, isNew: true));
        yield return Opening("chest-of-a-feature", LootBoxType.victor_chest_2, taps: 4,
            new(new(RewardId.CurrencyGem, RewardType.Currency, 40), LootMode.CacheAndApplyInTheEnd),
            new(new(RewardId.CurrencyHammer, RewardType.Currency, 6), LootMode.CacheAndApplyInTheEnd),
            new(LootBoxType.common.AsReward(RewardSource.LootBox), LootMode.CacheAndApplyInTheEnd));
        yield return new LevelExhibit("chests", "legendary-banner", level =>
        {
            var banner = new Kit().LegendaryChestBanner().Sized(1232, 400);
            level.Get<MUI>().Overlay.Add(banner);
            banner.Show(new(LootBoxType.mafia_legendary, TimeSpan.FromHours(31), 7, 10));
        });
        yield return new LevelExhibit("chests", "station-chest", level =>
        {
            var business = level.Get<ICurrentLevel>().Level.Node.All<BuildingComponent>().First();
            business.Unlock();
            level.Get<ManagerOnboardingState>().RevealSlot();
            var chest = BuildingChestUI.Make(new(), business.Business.Site);
            business.Node.Add(chest.Node);
            chest.AnimateShowing(ChestLook.Wooden.Icon);
        });
        yield return new LevelExhibit("chests", "chest-from-a-quest", level => level.Get<RewardService>()
            .ApplyReward(LootBoxType.sub_chapter_1.AsReward(RewardSource.QuestChapter), Corner(level)).Detach());
    }

    static LootBoxDataToOpen Chest(LootBoxType type) => new(type.GetBoxData(), RewardSource.None, 5, 5, LootBoxOpenMode.AllInventory);

    static Node Corner(Scope level)
    {
        var place = Node.Ui("quest").At(Engine.Corner.TopRight, -300, -300);
        level.Get<MUI>().Overlay.Add(place);
        return place;
    }

    static Exhibit Opening(string name, LootBoxType type, int taps, params Loot[] loot) =>
        new LevelExhibit("chests", name, level => Open(level.Get<MUI>().GetWindow<LootBoxScreen>(), level, type, taps, loot));

    /// <summary>Taps as soon as there is nothing left to watch.</summary>
    static void Open(LootBoxScreen screen, Scope level, LootBoxType type, int taps, params Loot[] loot)
    {
        if (loot.Length == 0)
            loot = [new(ManagerResourceType.Bourbon.AsLoot(240), LootMode.Apply), Card(ManagersConfig.WinstonCardID, 9),
                Card(ManagersConfig.AlexCardID, 4), Card("manager_epic_refuel", 1, isNew: true)];
        foreach (var item in loot.Where(item => item.LootMode == LootMode.Apply))
            level.Get<RewardService>().ApplyRewardImmediate(item.Reward);
        screen.Show(new(type.GetBoxData(), loot, LootBoxAnimationMode.Default));
        Tap().Detach();

        async Task Tap()
        {
            for (var i = 0; i < taps; i++)
            {
                await Wait.Until(() => !screen.IsBusy);
                await Wait.Seconds(.3);
                screen.ClickHandler.Click();
            }
        }
    }

    static Loot Card(string id, int amount, bool isNew = false) =>
        new(new(RewardIdHelper.Managers[id], RewardType.Manager, amount, RewardSource.LootBox), LootMode.Apply)
        {
            Manager = ManagersConfig.GetCardConfig(id), IsNew = isNew,
        };
}
