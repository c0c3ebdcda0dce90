namespace Events;

/// <summary>Skips what takes days in the visitors' pass.</summary>
sealed class UfoDebugPage(UfoPass pass) : IDebugPage
{
    public string Name => "UFO pass";

    [DebugAction("Finish a quest", "The first that isn't done")]
    public string FinishQuest()
    {
        if (pass.Quests.All.FirstOrDefault(quest => !quest.IsReady && !quest.IsCompleted) is not { } quest)
            return "All are done";
        quest.ForceComplete();
        return quest.Name;
    }

    [DebugAction("New quests", "As if midnight had passed")]
    public void RenewQuests() => pass.Quests.Renew();

    [DebugAction("Open all levels", "Only while the pass is on")]
    public string OpenLevels()
    {
        pass.Add((int)Math.Max(0, pass.Track.Steps[^1].From - pass.Track.Score));
        return $"{pass.Track.Reached} of {pass.Track.Steps.Count}";
    }
}
