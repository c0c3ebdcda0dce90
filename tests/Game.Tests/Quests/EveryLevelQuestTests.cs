using R3;

namespace Game.Tests;

/// <summary>Whatever the order in which a player does things, he can finish every quest of the level.</summary>
public sealed class EveryLevelQuestTests
{
    /// <summary>Each level with three players, who look at their quests after each purchase, now and then, or only when nothing is left to buy.</summary>
    public static MatrixTheoryData<int, double> Players => new(Enumerable.Range(0, Campaign.Levels.Count), [1, .02, 0]);

    [Theory, MemberData(nameof(Players))]
    public void Every_quest_is_shown_completed_and_claimed_and_every_chapter_reward_given(int level, double diligence)
    {
        using var player = new Newcomer(Newcomer.SaveOn(level));
        var (random, quests, facts) = (new Random(level), player.Get<MLevelQuest>(), player.Get<QuestEvents>());
        var (upgrades, screen) = (player.Get<MLevelUpgrades>(), player.Ui.GetWindow<GameScreen>());
        var businesses = player.Get<ICurrentLevel>().Level.Node.All<BuildingComponent>().ToList();
        var (claimed, chapterRewards) = (new List<string>(), 0);
        facts.LevelQuestRewardGot.Subscribe(claimed.Add);
        player.Get<RewardService>().Applied.Subscribe(reward => chapterRewards += reward.Source == RewardSource.QuestChapter ? 1 : 0);

        for (var purchases = 0; purchases < 100_000 && BuySomething(); purchases++)
            if (random.NextDouble() < diligence)
                LookAtQuests();
        Assert.True(player.Level.LevelCompleted.CurrentValue);
        for (var look = 0; look < 200 && !quests.Chapters.MaxChapterReached; look++)
            LookAtQuests();

        Assert.Empty(quests.QuestPresenter.ShownQuests.Select(quest => $"{quest.Description} {quest.ProgressText}"));
        Assert.Equal(quests.Quests.Select(quest => quest.PrefsKey).Order(), claimed.Order());
        Assert.Equal((30, 9, true), (claimed.Count, chapterRewards, player.Get<LevelUpPresenter>().CanLevelUp.CurrentValue));

        // The player never pays gems. He only collects income by hand when a quest asks for it.
        bool BuySomething()
        {
            player.Level.SetMoney(new(1e24));
            var steps = businesses.Where(business => business.Building.IsOpen
                ? business.Building.ReactiveCanUpgrade.CurrentValue || business.Building.CanRenovate
                : business.BigUnlocked.Value).ToList();
            var offers = upgrades.UncompletedUpgrades.Where(offer => !offer.Info.CostsGems && upgrades.CanBuy(offer)).ToList();
            if (offers.Count > 0 && (steps.Count == 0 || random.Next(10) == 0))
                return upgrades.TryBuy(offers[random.Next(offers.Count)]);
            if (steps.Count > 0)
                steps[random.Next(steps.Count)].BuyNextStep();
            return steps.Count > 0;
        }

        void LookAtQuests()
        {
            if (quests.QuestPresenter.ShownQuests is not { Count: > 0 } shown)
                return;
            var quest = shown[random.Next(shown.Count)];
            Assert.NotNull(screen.LevelQuestViewContainer.FindPanel(quest.PrefsKey));
            if (quest.Definition.Type == QuestUniqueType.hand_collection && player.Level.Stations.Values.Any(station => !station.AutoCollect.Value))
                facts.OnHandCollected();
            for (var car = 0; car < 100; car++)
                facts.OnVisitorServed();
            facts.OnCardAdding(1);
            player.Level.AddMoney(new(1e22));
            quests.QuestPresenter.Claim(quest);

            // Closing and opening the screen skips the shows between two chapters.
            if (!quests.Chapters.CanStartNewChapter)
                return;
            screen.Close();
            screen.Open();
        }
    }
}
