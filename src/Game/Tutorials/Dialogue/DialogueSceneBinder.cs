namespace Game;

/// <summary>
/// Lets those who stand in the level act the lines of a talk, until it is disposed. While somebody is large on the dialogue screen, the small
/// figure in the level is hidden.
/// </summary>
public sealed class DialogueSceneBinder : IDisposable
{
    readonly PlayerDialogueScreen _screen;
    readonly IReadOnlyList<SceneCharacter> _actors;
    readonly HashSet<SceneCharacter> _acting = [];

    public DialogueSceneBinder(PlayerDialogueScreen screen, IReadOnlyList<SceneCharacter> actors)
    {
        (_screen, _actors) = (screen, actors);
        screen.LineActionStarted += Act;
        screen.Regrouped += StepForward;
    }

    public void Dispose()
    {
        _screen.LineActionStarted -= Act;
        _screen.Regrouped -= StepForward;
        StepForward([]);
        foreach (var actor in _acting.Where(actor => actor.Exists()))
            actor.Act(PlayerDialogueAnimation.Idle);
    }

    void StepForward(IReadOnlyCollection<PlayerDialogueConfig> speakers)
    {
        var large = speakers.Select(ActorOf).ToArray();
        foreach (var actor in _actors.Where(actor => actor.Exists()))
            actor.IsSeen = !large.Contains(actor);
    }

    void Act(DialogueLine line)
    {
        if (!line.ApplyToScene || ActorOf(line.Speaker) is not { } speaker)
            return;
        _acting.Add(speaker);
        speaker.Feel(line.Mood);
        speaker.Act(line.Animation);
    }

    /// <summary>The figure that acts the speaker's lines. If several have the same part, it is the one who looks like the speaker.</summary>
    SceneCharacter? ActorOf(PlayerDialogueConfig speaker) =>
        _actors.Where(actor => actor.Speaker == speaker.DialoguePlayerType).MaxBy(actor => actor.Look == speaker.Appearance);
}
