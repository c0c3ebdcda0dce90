using R3;

namespace Events;

/// <summary>Writes to the event log how far the player comes in an event with a level of its own.</summary>
sealed class LevelEventLog(LevelEvents events, EventPasses passes, QuestEvents facts, LevelQuestChapters quests, BaseTutorialService tutorials, LevelEventParticipationService visits,
    MAnalytics analytics, PlayTimeService playTime, Linker level)
{
    static readonly string[] Lines = ["left", "middle", "right"];

    /// <summary>The lessons' names in the log, by their save keys.</summary>
    static readonly Dictionary<string, string> Steps = new()
    {
        [OpeningKeys.Shown] = "lte_ftue_narrative", [LessonKeys.Pass] = "lte_ftue_battle_pass", [MachineKeys.LessonEnded] = "lte_ftue_arcade_machine",
        [LessonKeys.Managers] = "lte_ftue_global_managers",
    };

    public void OnAwake()
    {
        level.Own(facts.BattlePassEventLevelAchieved
            .Subscribe(reached => Send(one => one.Kind == reached.Event, "lte_milestone_reached", ("lte_milestone_level", reached.Level))));
        level.Own(facts.LeaderboardPlaceAchieved
            .Subscribe(result => Send(one => one.ExternalId == result.Event, "lte_leaderboard_place", ("place", result.Place))));
        if (events.Here is not { } here)
            return;
        // Where everybody begins, so that it can be seen how many get no further.
        if (visits.IsFirstVisit)
            Send(here, "lte_milestone_reached", ("lte_milestone_level", passes[here].Track?.Reached ?? 0));
        level.Own(facts.LevelQuestRewardGot.Subscribe(quest => TellQuest(here, quest)));
        foreach (var lesson in tutorials.Tutorials.OfType<QueuedTutorial>())
            if (Steps.TryGetValue(lesson.TutorialKeyString, out var name))
                lesson.Moved += status => TellLesson(here, name, status);
        // The game was closed during a lesson.
        if (PrefsManager.HasKey(LessonKeys.Running) && Steps.Values.ElementAtOrDefault(PrefsManager.GetInt(LessonKeys.Running)) is { } broken)
            TellLesson(here, broken, "fail");
    }

    void TellLesson(LevelEvent here, string name, string status)
    {
        var (step, now) = (Steps.Values.ToList().IndexOf(name), playTime.PlayTime.CurrentValue);
        Send(here, "lte_tutorial_step", ("step_id", step), ("status", status), ("step_name", $"{name}_{status}"),
            ("time_from_last_step", Math.Max(0, now - PrefsManager.GetFloat(LessonKeys.LastStep, now))), ("user_event_number", visits.ParticipationCount));
        PrefsManager.SetFloat(LessonKeys.LastStep, now);
        if (status == "start")
            PrefsManager.SetInt(LessonKeys.Running, step);
        else
            PrefsManager.DeleteKey(LessonKeys.Running);
    }

    /// <summary>Reports a finished quest with its line and its number in that line.</summary>
    void TellQuest(LevelEvent here, string quest)
    {
        var all = quests.Config.AllQuests;
        var (number, first) = (1, all.First(known => known.PrefsKey == quest));
        for (; all.FirstOrDefault(known => known.PrefsKey == first.LinkedQuest) is { } before; number++)
            first = before;
        var line = all.Where(known => known.LinkedQuest.Length == 0).ToList().IndexOf(first);
        Send(here, "lte_quest_finished",
            ("quest_id", quests.Quests.First(known => known.PrefsKey == quest).Name), ("quest_pipeline", Lines.ElementAtOrDefault(line) ?? Lines[0]), ("quest_number", number));
    }

    void Send(Func<LevelEvent, bool> isMeant, string name, (string, object?) detail)
    {
        if (events.All.FirstOrDefault(isMeant) is { } one)
            Send(one, name, detail);
    }

    void Send(LevelEvent one, string name, params IEnumerable<(string, object?)> details) =>
        analytics.Send(name, [("id_lte_event", one.ExternalId), ("liveops_event_id", one.Run), .. details]);
}
