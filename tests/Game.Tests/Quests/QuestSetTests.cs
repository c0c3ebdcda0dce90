using R3;
using static Game.QuestUniqueType;

namespace Game.Tests;

public sealed class QuestSetTests : IDisposable
{
    static readonly QuestKeys Keys = new(PrefKeys.VictorBackyardEventMainQuestKey, PrefKeys.VictorBackyardEventAllQuestKey);

    readonly Newcomer _player = new();

    QuestEvents Facts => _player.Get<QuestEvents>();

    [Fact]
    public void A_set_goes_on_where_its_save_ends_with_the_same_share_of_a_changed_goal()
    {
        var set = Enable(Define("half", push_employee, 4), Define("got", push_employee, 1), Define("ready", push_employee, 2),
            Define("untouched", forge_vault, 3));
        Facts.OnCharacterPushed();
        Facts.OnCharacterPushed();
        set.CurrentQuests[1].GetReward();
        set.Disable();
        Facts.OnCharacterPushed();
        Assert.Equal("""{"_cmp":["got"],"_prg":[{"Prc":"0.5000","Key":"half","Lps":0},{"Prc":"1.0000","Key":"ready","Lps":0}]}""",
            PrefsManager.GetString(Keys.AllQuests));

        var later = Enable(Define("half", push_employee, 30), Define("got", push_employee, 9), Define("ready", push_employee, 2));
        Assert.Equal([(15, false, false), (9, false, true), (2, true, false)],
            later.CurrentQuests.Select(quest => ((int)quest.GainedAmount, quest.IsReady, quest.WasRewardGot)));

        later.Disable();
        PrefsManager.SetString(Keys.AllQuests, "{\"_cmp\": [\"go");
        later.Enable();
        Assert.All(later.CurrentQuests, quest => Assert.Equal((0, true), (quest.GainedAmount, quest.IsStarted)));
    }

    [Fact]
    public void A_quest_that_is_done_at_its_start_stops_and_none_counts_double()
    {
        _player.Level.SetStationLevel(StationType.GasStation, 5);
        var set = Enable(Define("done", upgrade_spec_build, 3) with { Subject = "GasStation" }, Define("cars", serve_visitors, 9),
            Define("unseen", serve_visitors, 9) with { StartWhenVisible = true });
        set.Enable();
        set.CurrentQuests[1].StartQuest();
        set.CurrentQuests[0].Completed += _ => Assert.Fail("It was completed before.");
        _player.Level.SetStationLevel(StationType.GasStation, 6);
        Facts.OnVisitorServed();
        Assert.Equal([(5, false), (1, true), (0, false)], set.CurrentQuests.Select(quest => ((int)quest.GainedAmount, quest.IsStarted)));
    }

    [Theory]
    [InlineData(1, false, "0/2", 1, false)]
    [InlineData(3, false, "2/2", 3, true)]
    [InlineData(0, true, "0/1", 0, false)]
    [InlineData(1, true, "1/1", 1, true)]
    public void Loops_begin_anew_until_the_last_and_a_big_boss_is_left_no_dead_one(int claims, bool becomesBigBoss, string progress, int loops, bool isOver)
    {
        var set = Enable(Define("ads", watch_ad, 2) with { Loops = 3, BigBossAmount = 1 });
        for (var claim = 0; claim < claims; claim++)
        {
            for (var ad = 0; ad < 3; ad++)
                Facts.OnAdWatched(AdWatchType.RewardedWatched);
            Assert.Equal((true, false), (set.CurrentQuests[0].IsReady, set.CurrentQuests[0].IsCompleted));
            set.CurrentQuests[0].GetReward();
        }

        if (becomesBigBoss)
            set.SetBigBossForAdQuests();
        for (var start = 0; start < 2; start++, set.Enable())
        {
            var quest = set.CurrentQuests[0];
            Assert.Equal((progress, loops, isOver, !isOver), (quest.ProgressText, quest.CompletedLoops, quest.WasRewardGot, quest.IsStarted));
        }
    }

    [Fact]
    public void A_profile_holds_the_ends_of_all_ids_and_loses_only_what_the_game_has_forgotten()
    {
        var ids = _player.Get<IKnownQuests>().Ids.ToList();
        Assert.Equal(ids.Count, ids.Select(id => id[^7..]).Distinct().Count());

        var profiles = _player.Get<UserProfileManager>();
        var saved = Records.ToText(new AllQuestsSavedDataOptimized { _cmp = [ids[0], ids[1]], _prg = [new() { Key = ids[^1], Prc = "0.5000" }] });
        var (name, travelling) = profiles.MakeOptimized(new Dictionary<string, string> { [PrefKeys.CoreLevelQuestAllQuestKey] = saved }).Single();
        Assert.DoesNotContain("Quest", travelling);
        Assert.Equal(saved, Restore(travelling));
        Assert.Equal(saved.Replace($"\"{ids[0]}\",", ""), Restore(travelling.Replace(ids[0][^7..], "unknown")));

        string? Restore(string text) => profiles.MakeOriginal(new Dictionary<string, string> { [name] = text })[PrefKeys.CoreLevelQuestAllQuestKey];
    }

    [Fact]
    public void Progress_is_announced_on_one_card_for_each_quest_which_runs_to_the_newest_amount()
    {
        var announcer = _player.Get<QuestProgressAnnounceSystem>();
        var quests = Enable(Define("pushes", push_employee, 40), Define("time", play_game, 600), Define("untouched", forge_vault, 3)).CurrentQuests;
        _player.Game.Play(2);
        Push();
        Assert.Equal("0/40", Card()!.ProgressText);
        _player.Game.Play(1.2);
        Push();
        _player.Game.Play(1);
        Assert.Equal("2/40", Card()!.ProgressText);

        _player.Game.Play(.8);
        Push();
        Assert.Equal((QuestProgressViewState.MovingOut, "2/40"), (Card()!.State, Card()!.ProgressText));
        _player.Game.Play(.5);
        Assert.Null(Card());

        QuestProgressView? Card() => _player.Ui.Overlay.All<QuestProgressView>().SingleOrDefault();

        void Push()
        {
            Facts.OnCharacterPushed();
            foreach (var quest in quests)
                announcer.AddElement(quest, quest.GainedAmount);
        }
    }

    [Fact]
    public void A_quest_that_is_done_while_people_talk_is_announced_after_them()
    {
        var quest = Enable(Define("pushes", push_employee, 1)).CurrentQuests[0];
        _player.Get<DialogueService>().HeroSaysAsync(default, "hint_daily").Detach();
        _player.Game.Play(2);
        Facts.OnCharacterPushed();
        _player.Get<QuestProgressAnnounceSystem>().AddElement(quest, oldProgress: 0);
        Assert.Empty(_player.Ui.Overlay.All<QuestProgressView>());
        _player.Open<PlayerDialogueScreen>()!.CloseByFade();
        _player.Game.Play(1);
        Assert.Single(_player.Ui.Overlay.All<QuestProgressView>());
    }

    public void Dispose() => _player.Dispose();

    static QuestDefinition Define(string key, QuestUniqueType kind, double goal) => new(key, kind, goal, new(RewardId.CurrencyGem, RewardType.Currency, 1));

    MQuest Enable(params QuestDefinition[] quests)
    {
        var set = new MQuest(Keys, quests, _player.Get<QuestData>());
        set.Enable();
        return set;
    }
}
