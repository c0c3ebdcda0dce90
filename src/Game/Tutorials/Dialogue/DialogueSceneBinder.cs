using Engine;

namespace Game;

/// <summary>Lets those who stand in the level act the lines that the dialogue screen shows, until it is disposed.</summary>
public sealed class DialogueSceneBinder : IDisposable
{
    readonly PlayerDialogueScreen _screen;
    readonly IReadOnlyList<SceneCharacter> _actors;

    public DialogueSceneBinder(PlayerDialogueScreen screen, IReadOnlyList<SceneCharacter> actors)
    {
        (_screen, _actors) = (screen, actors);
        screen.LineActionStarted += Act;
    }

    public void Dispose()
    {
        _screen.LineActionStarted -= Act;
        foreach (var actor in _actors.Where(actor => actor.Exists()))
            actor.Act(PlayerDialogueAnimation.Idle);
    }

    void Act(DialogueLine line)
    {
        // Of several who share a name, the one who looks like it.
        var speakers = _actors.Where(actor => actor.Speaker == line.Speaker.DialoguePlayerType);
        if (!line.ApplyToScene || speakers.MaxBy(actor => actor.Look == line.Speaker.Appearance) is not { } speaker)
            return;
        speaker.Feel(line.Mood);
        speaker.Act(line.Animation);
    }
}
