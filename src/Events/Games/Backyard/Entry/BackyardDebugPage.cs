namespace Events;

/// <summary>Digs in Victor's garden without shovels.</summary>
sealed class BackyardDebugPage(Excavation digs, BackyardGame game) : IDebugPage
{
    public string Name => "Victor's backyard";

    [DebugAction("Next bed", "Without a chest. Close the garden before.")]
    public void GoOn()
    {
        digs.Check();
        digs.GoOn();
    }

    [DebugAction("Go to bed", "From 1. Close the garden before.")]
    public void GoTo(int bed)
    {
        digs.Begin();
        while (--bed > 0 && !digs.IsOver)
            digs.GoOn();
    }

    [DebugAction("All jobs are done", "And wait to be claimed.")]
    public void DoJobs()
    {
        foreach (var job in game.Jobs.All)
            job.ForceComplete();
    }

    [DebugAction("Forget that stones were explained", "The next one is again.")]
    public void ForgetStones() => PrefsManager.DeleteKey(BackyardKeys.StoneExplained);

    [DebugAction("Last bed", "Only one key is missing. Close the garden before.")]
    public void GoToLast()
    {
        digs.Begin();
        while (digs.Numbers.Levels[^1] != digs.Level)
            digs.GoOn();
        while (digs.Treasures.Count(treasure => digs.Level.IsWanted(treasure.What) && !digs.Field.IsFree(treasure.Lying)) > 1)
            digs.Strike(digs.Guess()!.Value);
    }

    [DebugAction("Bury everything again", "With the scene at the beginning.")]
    public void Begin()
    {
        PrefsManager.DeleteKey(BackyardKeys.Opened);
        PrefsManager.DeleteKey(BackyardKeys.LessonEnded);
        digs.Begin();
    }

    [DebugAction("Enter the garden")]
    public void Enter() => game.EnterAsync().Detach();
}
