namespace Gallery;

/// <summary>The quests of a level, of the day and of events.</summary>
sealed class Quests : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<CoreGameScreen>((_, level) => Collect(level, 5), "level-quests");
        yield return new LevelExhibit("quests", "quest-claim", level => level.Get<LevelQuestPresenter>().Claim(Collect(level, 2)));
        yield return new LevelExhibit("quests", "quest-guide", Guide);
        yield return new LevelExhibit("quests", "quests-done", Finish);
        yield return new LevelExhibit("quests", "quest-progress", Announce);
        yield return WindowExhibit.Of<DailyChallengePopup>(OpenChallenge);
        yield return WindowExhibit.Of<DailyChallengeInfoPopup>();
    }

    static void Guide(Scope level)
    {
        level.Get<MLevelStats>().Stats.SetStationLevel(StationType.GasStation, 2);
        level.Get<GuidedQuestController>().TryProcess(level.Get<MLevelQuest>().Quests[1]);
    }

    static void Finish(Scope level) => level.Get<MUI>().GetWindow<GameScreen>().LevelQuestViewContainer
        .AnimateMapTransition(level.Get<LevelUpPresenter>().Button, level.Linker.Token).Detach();

    static void OpenChallenge(DailyChallengePopup popup, Scope level)
    {
        var challenge = level.Get<MDailyChallengeEvent>();
        challenge.Gate.Open();
        challenge.Progress.Add(25);
        challenge.Progress.ClaimAllAvailable(challenge.Progress.Daily);
        challenge.Progress.Add(39);
        var facts = level.Get<QuestEvents>();
        facts.OnGameTimePassed(540);
        facts.OnOfflineIncomeClaimed(new(7200));
        facts.OnAdWatched(AdWatchType.RewardedWatched);
        popup.OpenByFade();
    }

    static void Announce(Scope level)
    {
        var gems = new Reward(RewardId.CurrencyGem, RewardType.Currency, 15);
        QuestDefinition[] quests = [new("cars", QuestUniqueType.serve_visitors, 40, gems), new("ads", QuestUniqueType.watch_ad, 3, gems) { Loops = 5 }];
        foreach (var quest in quests.Select(definition => Quest.Create(definition, level.Get<QuestData>())))
        {
            quest.ApplySavedProgress(new(quest.Loops > 0 ? .67 : 1, 2, false));
            level.Get<QuestProgressAnnounceSystem>().AddElement(quest, 1);
        }
    }

    /// <summary>Collects a number of quests, and leaves the next one done.</summary>
    static Quest Collect(Scope level, int amount)
    {
        var presenter = level.Get<LevelQuestPresenter>();
        for (var i = 0; ; i++)
        {
            var quest = presenter.ShownQuests[0];
            quest.ForceComplete();
            if (i == amount)
                return quest;
            presenter.Claim(quest);
            Runtime.Current.Play(3);
        }
    }
}
