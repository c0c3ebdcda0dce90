using Offers;
using Robot;

namespace Features.Tests;

public class AchievementTests
{
    /// <summary>What the player does, and by how much the badge's count grows.</summary>
    static readonly (string Badge, int Gain, Action<Newcomer> Play)[] Deeds =
    [
        ("build_f_station", 1, player => player.Business(2).Unlock()),
        ("build_station", 2, player => Array.ForEach([0, 1], number => player.Business(number).Unlock())),
        ("earn_star", 1, player => Patience.Until(() => player.Business(0).Building.Stars > 0, player.Business(0).Upgrade, 100)),
        ("hire_worker", 1, player => Buy(player, upgrade => upgrade.Info.Type == LevelUpgradeType.buy_station_employee)),
        ("buy_lvl_upgr", 1, player => Buy(player, upgrade => upgrade.Info.Type != LevelUpgradeType.buy_station_employee && !upgrade.Info.CostsGems)),
        ("hire_managers", 1, player =>
        {
            player.Get<RewardService>().ApplyReward(new(RewardIdHelper.Managers[ManagersConfig.AlexCardID], RewardType.Manager, 1, RewardSource.Free)).Detach();
            player.HearTheNews();
        }),
        ("break_piggy", 1, player =>
        {
            player.Get<PiggyBankOfferService>().Attach(new SamplePiggy(player.Game.Runtime.Clock.UtcNow.AddDays(2), 1, 250));
            player.Get<PiggyBankSale>().Buy().Detach();
            player.Game.Play(1);
            Runtime.Current.Scenes.All<StoreSheet>().Single().Node.All<KitButton>()
                .Single(button => button.Node.All<Label>().Any(label => label.Text.StartsWith("BUY FOR"))).Click();
        }),
        ("collect_vlt_c", 2, player =>
        {
            var vault = player.Get<VaultBuffsService>();
            vault.Give([vault[PrefKeys.HotDogVaultCard], vault[PrefKeys.OldTiresVaultCard], vault[PrefKeys.HotDogVaultCard]], RewardSource.Free);
        }),
        ("upgrade_vlt_c", 1, player =>
        {
            player.Get<GameStats>().Get(RewardId.CurrencyHammer).Add(100);
            Assert.True(player.Get<VaultBuffsService>().Upgrade(player.Get<VaultBuffsService>()[PrefKeys.HotDogVaultCard]));
        }),
        ("collect_all_vlt_c", 1, player =>
        {
            var vault = player.Get<VaultBuffsService>();
            var last = vault.Cards.First(card => !card.IsOwned && !card.IsForgeable);
            foreach (var card in vault.Cards.Where(card => !card.IsOwned && card != last))
                card.Add(1);
            vault.Give([last], RewardSource.Free);
        }),
        ("get_promo", 1, player => player.Get<PromoCodeController>().TryReceivePromoCode("PLUMWAYTEKNOBVAX", 100)),
        ("collect_evidence", 1, player =>
        {
            var evidence = player.Get<Stories.Evidence>();
            PrefsManager.SetBool(evidence.Case.Clues[0].Scene, true);
            evidence.Claim(evidence.Ready, _ => null).Detach();
        }),
        // Races, detours and festivals are played elsewhere.
        ("race_podium", 1, player => Array.ForEach([4, 3], place => player.Get<QuestEvents>().OnLeaderboardPlaceAchieved("StarCity", place))),
        ("event_pass", 1, player => player.Get<QuestEvents>().OnLevelEventBattlePassCompleted(LevelEventType.StarCity)),
        ("festival_step", 1, player => player.Get<QuestEvents>().OnHybridEventRewardClaimed(ConcreteCalendarEventType.BurningFest)),
        ("find_v_ch", 1, player => player.Get<QuestEvents>().OnVictorChestFound()),
        ("comp_card_madn", 4, player => player.Get<QuestEvents>().OnCardMadnessCompleted(3)),
        ("Dig_g_cell", 1, player => player.Get<QuestEvents>().OnGoldRushCellDug()),
        ("claim_b_pass", 1, player => player.Get<QuestEvents>().OnBattlePassRewardClaimed(ConcreteCalendarEventType.SpaceInvadersEvent)),
        ("login_daily", 1, player => player.Get<DailyRewardService>().BeginDay(player.Get<DailyRewardService>().Today.CurrentValue.Day + 1)),
        ("complete_level", 1, LevelUp),
        ("complete_state", 1, player => Patience.Until(() => player.Get<GameStats>().LevelNumber == Campaign.LevelsInState, () => LevelUp(player), 6)),
    ];

    [Fact]
    public void Every_badge_is_earned_by_playing()
    {
        Assert.Equal(Badges.All.Select(badge => badge.Id).Order(), Deeds.Select(deed => deed.Badge).Append("watch_cutscene").Order());
        using var player = new Newcomer();
        player.Level.SetMoney(new(1e9));
        foreach (var (id, gain, play) in Deeds)
        {
            var badge = Badges.All.Single(badge => badge.Id == id);
            var before = player.Get<GameAchievementService>().AmountOf(badge);
            play(player);
            player.Game.Play(5);
            var achievements = player.Get<GameAchievementService>();
            Assert.Equal((id, before + gain), (id, achievements.AmountOf(badge)));
            Assert.Equal((id, badge.TierAt(before + gain)), (id, achievements.TierOf(badge)));
        }
    }

    [Fact]
    public void A_scene_counts_when_it_is_over()
    {
        using var show = new Screening("victor");
        show.PlayUpToIt();
        Assert.Equal(0, Watched());
        show.Pupil.Attend();
        Assert.Equal(1, Watched());

        int Watched() => show.Get<GameAchievementService>().TierOf(Badges.All.Single(badge => badge.Id == "watch_cutscene"));
    }

    [Fact]
    public void In_the_level_of_an_event_the_wallet_shows_the_same_badges_and_frames()
    {
        using var player = new Newcomer(Newcomer.SaveOn(Campaign.LevelsInState));
        var before = Look();
        player.Game.EnterWorld("tanks_playground");
        Assert.Equal(before, Look());

        string[] Look() =>
        [
            .. Badges.All.Select(badge => $"{badge.Id} {player.Get<GameAchievementService>().AmountOf(badge)}"),
            .. player.Get<Wardrobe>().ShownFrames.Select(frame => frame.Id).Order(),
        ];
    }

    [Fact]
    public void Businesses_count_that_were_built_before_there_were_badges()
    {
        using var player = new Newcomer(Newcomer.SaveOn(1));
        player.Business(0).Unlock();
        PrefsManager.DeleteKey(AchievementKeys.BuildStationAmount);
        player.Reload();
        Assert.Equal(LonelyPump.Plan.Plots.Count + 1, player.Get<GameAchievementService>().AmountOf(Badges.All[0]));
    }

    [Fact]
    public void A_new_badge_is_told_until_the_player_has_looked_at_it()
    {
        using var player = new Newcomer(Newcomer.SaveOn(6));
        player.HearTheNews();
        var (gear, achievements, badge) = (player.Ui.GetWindow<GameScreen>().SettingsButton, player.Get<GameAchievementService>(), Badges.All[0]);
        foreach (var known in Badges.All)
            achievements.OnSeen(known);
        var before = gear.Badge.Text;
        achievements.Give(badge, badge.Amounts.Count);
        player.Game.Play(1.1);
        Assert.Equal("New badge: Room for One More", player.Tip);
        player.Ui.ShowWindowByFade<ProfileScreen>();
        player.Game.Play(1);
        Assert.NotEqual(before, gear.Badge.Text);
        player.Open<ProfileScreen>()!.Node.All<Button>().First(button => button.Node.Parent!.Name == badge.Id).Click();
        Assert.Equal(before, gear.Badge.Text);
    }

    [Fact]
    public void The_badge_for_finished_stops_is_told_at_the_next_one()
    {
        using var player = new Newcomer(Newcomer.SaveOn(7));
        LevelUp(player);
        player.HearTheNews();
        Assert.Equal("New badge: Next Exit", player.Tip);
    }

    [Fact]
    public void Whoever_collects_cars_gets_no_badge_of_the_workshop()
    {
        using var player = new Newcomer();
        player.Get<CollectionChoice>().Decide(CollectionKind.Cars);
        var (vault, badge) = (player.Get<VaultBuffsService>(), Badges.All.Single(badge => badge.Id == "upgrade_vlt_c"));
        var saucer = vault[PrefKeys.SpaceInvadersVaultCard];
        player.Get<GameStats>().Get(RewardId.CurrencyChargingCell).Add(100);
        saucer.Add(10);
        Assert.True(Array.TrueForAll([1, 2, 3], _ => vault.Upgrade(saucer)));
        Assert.Equal((3, 0), (player.Get<GameAchievementService>().AmountOf(badge), player.Get<GameAchievementService>().TierOf(badge)));
    }

    [Fact]
    public void One_is_no_plural()
    {
        using var player = new Newcomer();
        foreach (var badge in Badges.All.Where(badge => badge.Amounts[0] == 1))
        {
            var popup = player.Ui.ShowModeledWindowByFade<BadgePopup, BadgeCard>(new(badge, 1, IsOwn: false));
            Assert.DoesNotContain(popup.Node.All<Label>(), label => label.Text.Contains("1 "));
            popup.Close();
        }
    }

    static void Buy(Newcomer player, Func<LevelUpgrade, bool> isMeant)
    {
        var upgrades = player.Get<MLevelUpgrades>();
        Assert.True(upgrades.TryBuy(upgrades.UncompletedUpgrades.First(upgrade => isMeant(upgrade) && upgrades.CanBuy(upgrade))));
    }

    static void LevelUp(Newcomer player)
    {
        player.Get<LevelUpService>().LevelUp();
        player.Game.Play(3);
        player.Game.Root!.Get<MSceneLoader>().LoadNextCoreLevel();
        player.Game.EnterLevel();
    }
}
