namespace Features;

/// <summary>Lessons and scenes of the story: each can be played now, and all can be ended or begun anew.</summary>
sealed class LessonsPage(BaseTutorialService tutorials, QueuedEventsController queue, MSceneLoader scenes) : IDebugPage
{
    static readonly Logger Log = Logger.For<LessonsPage>();

    public string Name => "Story";

    public IEnumerable<DebugCommand> More =>
        from tutorial in tutorials.Tutorials.OfType<QueuedTutorial>()
        select DebugCommand.Of($"Play {tutorial.GetType().Name.Replace("Tutorial", "")}", tutorial.DebugForcePlay, "As soon as the screen is free.");

    [DebugAction("End all", "Nobody teaches or tells anything on this level any more.")]
    void EndAll() => Mark(isEnded: true);

    [DebugAction("Begin all anew", "They wait for their moments again.")]
    void BeginAll() => Mark(isEnded: false);

    [DebugAction("What has the screen?", "What pops up waits until this is over.")]
    string GetCurrent() => queue.CurrentEventType?.Urgency.ToString() ?? "nothing";

    [DebugAction("Take the screen", "For two seconds, as soon as it is free. The log says when.")]
    void TakeScreen() => queue.AddEvent(new(Urgency.Scene, async token =>
    {
        Log.Info("The test has the screen");
        await Wait.Seconds(2, token);
        Log.Info("The test has given it back");
    }));

    void Mark(bool isEnded)
    {
        PrefsManager.Together(() =>
        {
            foreach (var tutorial in tutorials.Tutorials)
                PrefsManager.SetBool(tutorial.TutorialKeyString, isEnded);
        });
        scenes.ReloadLevel();
    }
}
