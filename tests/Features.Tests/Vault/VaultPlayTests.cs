using Robot;
using static Game.PrefKeys;

namespace Features.Tests;

/// <summary>The workshop under a player's finger, in a game that can be killed at any moment.</summary>
public class VaultPlayTests
{
    /// <summary>A player who has left the first level without the box finds it on the next.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_lesson_gives_the_first_card_once_wherever_it_is_broken_off(int level)
    {
        var disk = new CrashingDisk();
        disk.SetBool(HasSceneReplay, true);
        disk.SetInt(LevelNumber, level);
        disk.SetInt(NewCardsShownLevel, level);
        disk.SetBool(VaultTutorial0Ended, level == 0);
        Learn(disk);
        Assert.InRange(disk.States.Count, 3, 40);
        foreach (var state in disk.States)
            Learn(new(state));

        static void Learn(CrashingDisk disk)
        {
            using var game = new GameHost(disk, seed: 1, modules: [.. GameModules.In().Where(module => module is not ITutorialModule or VaultTutorialModule)],
                isWatched: false, withTutorials: true);
            game.EnterLevel();
            new Pupil(game).Attend();
            game.Play(32);
            new Pupil(game).Attend();
            Assert.Equal((HotDogVaultCard, 1), game.Level!.Get<VaultBuffsService>().Cards.Where(card => card.IsOwned).Select(card => (card.Key, card.Copies + card.Level)).Single());
            Assert.True(game.Level!.Get<VaultButton>().Round.Node.IsActive);
            Assert.False(game.Level!.Get<BaseTutorialService>().Tutorials.OfType<VaultTutorial>().Single().IsNotEnded);
        }
    }

    [Fact]
    public void Who_has_bought_cards_before_the_lesson_is_not_asked_whether_he_would_rather_have_a_car()
    {
        var save = Newcomer.SaveOn(1);
        save.SetBool(HasSceneReplay, true);
        save.SetInt(NewCardsShownLevel, 1);
        using var game = new GameHost(save, seed: 1, modules: [.. GameModules.In().Where(module => module is not ITutorialModule or VaultTutorialModule)],
            isWatched: false, withTutorials: true);
        game.EnterLevel();
        new Pupil(game).Attend();
        game.Level!.Get<VaultBuffsService>().Buy(VaultPack.One);
        game.Play(32);
        Assert.False(new Pupil(game).IsTaught);
        Assert.False(game.Level.Get<VaultTutorial>().IsNotEnded);
    }

    [Fact]
    public void Cards_are_bought_turned_over_raised_and_melted_by_hand_and_a_kill_loses_none()
    {
        using var player = new Newcomer();
        player.Get<GameStats>().Get(RewardId.CurrencyGem).Add(190);
        Open().Tap("10 CARDS");
        player.Tap(player.WaitFor<VaultLootScreen>().ClickHandler.Node);
        player.Game.Restart();
        player.Game.EnterLevel();
        player.Game.Play(1);

        var (vault, stats) = (player.Get<VaultBuffsService>(), player.Get<GameStats>());
        Assert.Equal((10, 10), (vault.Cards.Sum(card => card.Copies), stats.Get(RewardId.CurrencyGem).CurrentAmount));
        var (postcard, tires) = (vault[MonumentValleyPostcardVaultCard], vault[OldTiresVaultCard]);
        vault.Give([.. vault.GetIngredients(postcard), postcard, tires, tires], RewardSource.Free);
        stats.Get(RewardId.CurrencyHammer).Add(50);

        Open().Tap(player.Open<VaultScreen>()!.Find(tires)!.Node);
        player.Tap(player.WaitFor<VaultCardPopup>().UpgradeButton.Node);
        Assert.Equal(1, tires.Level);
        player.Close<VaultCardPopup>();

        player.Tap("FORGE");
        player.Tap(player.WaitFor<VaultForgeScreen>().ForgeButton.Node);
        // For some of the ingredients this is the player's last copy.
        var warning = player.WaitFor<VaultMeltPopup>();
        Assert.False(postcard.IsOwned);
        player.Tap(warning.YesButton.Node);
        Assert.True(postcard.IsOwned);
        var loot = player.WaitFor<VaultLootScreen>();
        Patience.Until(() => !loot.IsOpened.CurrentValue, () => player.Tap(loot.ClickHandler.Node), 10);
        Assert.False(player.Open<VaultForgeScreen>()!.ForgeButton.CanClick && vault.CanForge(postcard));

        Newcomer Open()
        {
            player.Ui.ShowWindowByFade<VaultScreen>();
            player.WaitFor<VaultScreen>();
            return player;
        }
    }

    [Fact]
    public void What_was_melted_no_longer_lies_on_the_bench_of_a_wide_window()
    {
        using var player = new Newcomer();
        var vault = player.Get<VaultBuffsService>();
        var postcard = vault[MonumentValleyPostcardVaultCard];
        vault.Give([.. vault.GetIngredients(postcard), postcard], RewardSource.Free);
        player.Game.Runtime.Screen.Resize(1440, 900);
        player.Ui.ShowWindowByFade<VaultScreen>();
        player.Game.Play(1);
        vault.Forge(postcard);
        Assert.Equal(postcard, player.Open<VaultScreen>()!.Node.All<ChosenThing>().Single().Card);
    }

    [Fact]
    public void The_chances_are_told_also_to_a_player_who_is_beyond_a_servers_shorter_list()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        var vault = player.Get<VaultBuffsService>();
        vault.Give([.. Enumerable.Repeat(vault[OldTiresVaultCard], 60)], RewardSource.Free);
        player.Serve(("game_balance", """{ "_version": 9, "_vaultEvolutionLevelDatas": [{ "List": [{ "_k": "Common", "_v": 75 }, { "_k": "Rare", "_v": 25 }] }] }"""));
        player.Ui.ShowModeledWindowByFade<VaultEvolutionPopup, VaultEvolutionNews>(new(), WindowOpenSource.Manual);
        Assert.NotNull(player.Open<VaultEvolutionPopup>());
    }

    [Fact]
    public void The_news_of_a_better_box_goes_by_itself()
    {
        using var player = new Newcomer();
        player.Ui.ShowModeledWindowByFade<VaultEvolutionPopup, VaultEvolutionNews>(new(0));
        Assert.NotNull(player.Open<VaultEvolutionPopup>());
        player.Game.Play(4);
        Assert.Null(player.Open<VaultEvolutionPopup>());
    }

    [Fact]
    public void Whoever_lacks_hammers_for_a_card_buys_them_on_the_spot()
    {
        using var player = new Newcomer();
        var (vault, stats) = (player.Get<VaultBuffsService>(), player.Get<GameStats>());
        var tires = vault[OldTiresVaultCard];
        vault.Give([tires, tires, tires], RewardSource.Free);
        stats.Get(RewardId.CurrencyHammer).Nullify();
        stats.Get(RewardId.CurrencyGem).SetAtLeast(200);
        player.Ui.ShowModeledWindowByFade<VaultCardPopup, VaultBuff>(tires);
        var upgrade = player.WaitFor<VaultCardPopup>().UpgradeButton;
        player.Tap(upgrade.Node);
        player.WaitFor<UIScaleRewardsProgressPopup>();
        player.Tap("150");
        player.Game.Play(3);
        player.Close<UIScaleRewardsProgressPopup>();
        player.Tap(upgrade.Node);
        Assert.Equal((1, 50), (tires.Level, stats.Get(RewardId.CurrencyGem).CurrentAmount));
    }

    [Fact]
    public void A_commercial_that_comes_unasked_waits_until_he_leaves_the_workshop()
    {
        using var player = new Newcomer();
        player.Serve(("ads_placement_after_card_upgraid", true));
        player.Pass(TimeSpan.FromMinutes(3));
        var (vault, ads) = (player.Get<VaultBuffsService>(), player.Get<MAds>());
        vault.Give([vault[OldTiresVaultCard]], RewardSource.Free);
        player.Get<GameStats>().Get(RewardId.CurrencyHammer).SetAtLeast(50);
        player.Ui.ShowWindowByFade<VaultScreen>();
        player.Tap(player.WaitFor<VaultScreen>().Find(vault[OldTiresVaultCard])!.Node);
        player.Tap(player.WaitFor<VaultCardPopup>().UpgradeButton.Node);
        player.Close<VaultCardPopup>();
        player.Game.Play(1);
        Assert.False(ads.AdsShowing.CurrentValue);
        player.Close<VaultScreen>();
        player.Game.Play(1);
        Assert.True(ads.AdsShowing.CurrentValue);
    }

    [Fact]
    public void Sponsors_pay_hammers_as_soon_as_there_is_a_card_to_raise()
    {
        using var player = new Newcomer();
        var (vault, stats) = (player.Get<VaultBuffsService>(), player.Get<GameStats>());
        stats.Get(RewardId.CurrencyAdTicket).Add(1);
        player.Ui.ShowWindowByFade<VaultScreen>();
        var sponsor = player.WaitFor<VaultScreen>().Node.All<ScaleRewardButton>().First().Node;
        Assert.False(sponsor.IsActive);

        vault.Give([vault[OldTiresVaultCard]], RewardSource.Free);
        player.Game.Play(1);
        player.Tap(sponsor);
        player.Game.Play(3);
        Assert.Equal((5, 0), (stats.Get(RewardId.CurrencyHammer).CurrentAmount, stats.Get(RewardId.CurrencyAdTicket).CurrentAmount));
    }

    [Fact]
    public void Its_button_calls_when_gems_begin_to_suffice_for_a_card_until_he_has_been_there()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        var (vault, gems) = (player.Get<VaultBuffsService>(), player.Get<GameStats>().Get(RewardId.CurrencyGem));
        vault.Give([vault[OldTiresVaultCard]], RewardSource.Free);
        Visit();
        var price = vault.GetPrice(VaultPack.One);
        gems.Add(price);
        Assert.True(IsCalling());
        Visit();
        gems.Add(1);
        Assert.False(IsCalling());
        gems.Spend(gems.CurrentAmount);
        gems.Add(price);
        Assert.True(IsCalling());

        void Visit()
        {
            player.Ui.ShowWindowByFade<VaultScreen>();
            player.WaitFor<VaultScreen>();
            player.Close<VaultScreen>();
            Assert.False(IsCalling());
        }

        bool IsCalling() => player.Get<VaultButton>().Round.Node.All<Game.Badge>(includeInactive: false).Any(badge => badge.Text == "!");
    }

    [Fact]
    public void A_mark_is_on_each_pack_that_his_gems_suffice_for()
    {
        using var player = new Newcomer();
        var (vault, gems) = (player.Get<VaultBuffsService>(), player.Get<GameStats>().Get(RewardId.CurrencyGem));
        vault.Buy(VaultPack.One);
        player.Ui.ShowWindowByFade<VaultScreen>();
        var workshop = player.WaitFor<VaultScreen>();
        foreach (var (balance, marks) in new[] { (vault.GetPrice(VaultPack.One) - 1, 0), (vault.GetPrice(VaultPack.One), 1), (vault.GetPrice(VaultPack.Ten), 2) })
        {
            gems.SetAtLeast(balance);
            Assert.Equal(marks, workshop.BuyButton.Node.Parent!.All<Game.Badge>(includeInactive: false).Count());
        }
    }

    [Theory]
    [InlineData(OldTiresVaultCard, RewardId.CurrencyHammer)]
    [InlineData(FlashTrapVaultCard, RewardId.CurrencyChargingCell)]
    public void What_raises_a_card_shows_on_it_when_it_comes_while_he_looks_at_the_wall(string key, RewardId currency)
    {
        using var player = new Newcomer();
        var (vault, card) = (player.Get<VaultBuffsService>(), player.Get<VaultBuffsService>()[key]);
        vault.Give([.. Enumerable.Repeat(card, vault.GetCost(card)!.Copies + 1)], RewardSource.Free);
        player.Ui.ShowWindowByFade<VaultScreen>();
        player.Game.Play(1);
        var before = Look();
        player.Get<GameStats>().Get(currency).Add(50);
        Assert.True(vault.CanUpgrade(card));
        Assert.NotEqual(before, Look());

        Sprite?[] Look() => [.. player.Open<VaultScreen>()!.Find(card)!.Node.All<Image>().Select(image => image.Sprite)];
    }
}
