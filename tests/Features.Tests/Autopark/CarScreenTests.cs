using Robot;
using static Game.RewardId;

namespace Features.Tests;

/// <summary>What the player does with one car, and with a load of new ones.</summary>
public class CarScreenTests
{
    [Fact]
    public void Copies_become_a_star_and_come_back_if_the_player_thinks_again()
    {
        using var player = new Newcomer(CarCollector.Save());
        var (inventory, screen) = (player.Get<AutoparkInventory>(), player.Get<MUI>().GetWindow<AutoparkCarScreen>());
        var rusty = Own(inventory, "rusty_67", copies: 5);
        screen.Open(rusty);
        screen.AddStarButton.Click();
        var sheet = screen.StarSheet;
        foreach (var _ in Enumerable.Range(0, 3))
            sheet.Put(rusty);
        sheet.AddStar();
        sheet.TakeBack(1);
        sheet.Put(rusty);
        Assert.Equal((1, 5), (rusty.Stars, rusty.Duplicates));

        sheet.Put(rusty);
        // The slots are full: there is no room for a fifth copy.
        sheet.Put(rusty);
        sheet.AddButton.Click();
        sheet.AddButton.Click();
        Assert.Equal((2, 1, 20), (rusty.Stars, rusty.Duplicates, rusty.MaxLevel));
        player.Game.Play(2);
        sheet.Close();
        Assert.False(sheet.IsUp);
    }

    [Fact]
    public void The_first_star_is_pointed_out_up_to_the_last_tap()
    {
        var save = CarCollector.Save();
        save.SetBool(AutoparkKeys.IsIntroEnded, true);
        save.SetBool(AutoparkKeys.IsUpgradeLessonEnded, true);
        using var game = new GameHost(save, seed: 1, modules: [.. GameModules.In().Where(module => module is not ITutorialModule or AutoparkLessonsModule)], isWatched: false, withTutorials: true);
        game.EnterLevel();
        game.Play(1);
        var (inventory, screen) = (game.Level!.Get<AutoparkInventory>(), game.Level.Get<MUI>().GetWindow<AutoparkCarScreen>());
        var rusty = Own(inventory, "rusty_67", copies: 4);
        game.Level.Get<GameStats>().Get(CurrencyAutoparkParts).Add(100_000);
        inventory.Upgrade(rusty, 9);
        screen.OpenByFade(rusty);
        var pupil = new Pupil(game);
        for (var taps = 0; rusty.Stars == 1; taps++)
        {
            game.Play(1);
            Assert.InRange(taps, 0, 5);
            Assert.True(pupil.FollowArrow());
        }
        game.Play(1);
        Assert.Empty(game.Level.Get<MUI>().Overlay.All<UIArrow>(includeInactive: false));
    }

    [Fact]
    public void Beside_the_car_park_a_missing_car_is_asked_for_and_once_found_upgraded()
    {
        using var player = new Newcomer(CarCollector.Save());
        var (inventory, park) = (player.Get<AutoparkInventory>(), player.Get<MUI>().GetWindow<AutoparkInventoryScreen>());
        player.Game.Runtime.Screen.Resize(1600, 900);
        park.OpenByFade();
        player.Game.Play(1);
        player.Tap(park.Find(inventory["growler"]));
        player.Tap("WHERE IS SHE?");
        Own(inventory, "growler");
        player.Close<AutoparkCarScreen>();
        player.Tap("UPGRADE");
        Assert.Equal("growler", player.Open<AutoparkCarScreen>()?.Car.Id);
    }

    [Fact]
    public void Upgrades_are_for_the_car_that_is_seen()
    {
        using var player = new Newcomer(CarCollector.Save());
        var (inventory, screen) = (player.Get<AutoparkInventory>(), player.Get<MUI>().GetWindow<AutoparkCarScreen>());
        var (rusty, bun) = (Own(inventory, "rusty_67"), Own(inventory, "pappy"));
        player.Get<GameStats>().Get(CurrencyAutoparkParts).Add(1000);
        screen.Open(rusty);
        screen.UpgradeButton.Click();
        screen.Page(1);
        // The sheet still speaks of the first car, and is locked.
        screen.Page(1);
        player.Game.Play(3);
        Assert.Equal((bun, 2, 1), (screen.Car, rusty.Level, bun.Level));
        screen.SetMode(AutoparkUpgradeMode.Max);
        screen.UpgradeButton.Click();
        Assert.Equal((2, 8), (rusty.Level, bun.Level));
    }

    [Fact]
    public void A_quest_for_new_cars_leads_to_where_chests_are_sold_and_ten_are_paid_once()
    {
        using var player = new Newcomer(CarCollector.Save(2));
        var gems = player.Get<GameStats>().Get(CurrencyGem);
        gems.SetAtLeast(1500);
        player.Get<AutoparkGuide>().ShowGuide(Quest.Create(new("test", QuestUniqueType.summon_vault_c, 10, new(CurrencyGem, RewardType.Currency, 5)), player.Get<QuestData>()));
        player.Game.Play(1);
        player.TapTwice(player.Open<CarChestBuyPopup>()!.Node.All<Label>().Single(label => label.Text == "720").Node);
        Assert.Equal((780, 10), (gems.CurrentAmount, player.Get<AutoparkInventory>().Cars.Sum(car => car.Duplicates + (car.IsUnlocked ? 1 : 0))));
    }

    [Theory]
    [InlineData(0, false), InlineData(.3, false), InlineData(1, false), InlineData(0, true), InlineData(.3, true), InlineData(1.5, true), InlineData(2.2, true)]
    public void A_chest_can_be_tapped_through_at_every_moment(double wait, bool hasMany)
    {
        using var player = new Newcomer(CarCollector.Save());
        var inventory = player.Get<AutoparkInventory>();
        string[] ids = hasMany ? ["rusty_67", "pappy", "growler"] : ["growler"];
        var show = player.Get<CarChestShow>().Show([.. ids.Select(id => inventory[id]).Select(car => new AutoparkCarDrop(car, inventory.Add(car)))], chests: ids.Length);
        var screen = player.Get<MUI>().GetWindow<AutoparkChestScreen>();

        var taps = 0;
        for (; screen.State != AutoparkChestScreen.Step.Open && taps < 10; taps++)
        {
            player.Game.Play(wait);
            screen.ClickHandler.Click();
        }
        Assert.InRange(taps, 1, 5);
        screen.ParkButton.Click();
        player.Game.Play(1);
        Assert.True(show.IsCompletedSuccessfully);
    }

    [Fact]
    public void Loads_wait_for_each_other_and_one_press_skips_all_of_a_load()
    {
        using var player = new Newcomer(CarCollector.Save());
        var (inventory, shows) = (player.Get<AutoparkInventory>(), player.Get<CarChestShow>());
        var screen = player.Get<MUI>().GetWindow<AutoparkChestScreen>();
        foreach (var id in new[] { "rusty_67", "pappy" })
            _ = shows.Show([new(inventory[id], inventory.Add(inventory[id]))], chests: 1);
        foreach (var id in new[] { "rusty_67", "pappy" })
        {
            player.Game.Play(.1);
            Assert.Equal(id, screen.Model.Only!.Car.Id);
            screen.SkipButton.Click();
            Assert.Equal(AutoparkChestScreen.Step.Open, screen.State);
            screen.ParkButton.Click();
            player.Game.Play(1);
        }
        Assert.False(screen.IsOpened.CurrentValue);
    }

    static AutoparkCar Own(AutoparkInventory inventory, string id, int copies = 0)
    {
        for (var copy = 0; copy <= copies; copy++)
            inventory.Add(inventory[id]);
        return inventory[id];
    }
}
