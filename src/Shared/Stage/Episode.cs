namespace Shared;

/// <summary>
/// A scene that a single skip ends, wherever it is. All that it has begun ends with it, so that its script only has to say what happens.
/// </summary>
public abstract class Episode(Studio studio, string endedKey, SceneMoment moment, Urgency urgency = Urgency.Scene)
    : StoryScene(studio, endedKey, moment, urgency)
{
    /// <summary>What happens on the screen, from the first moment to the last.</summary>
    /// <param name="token">Cancelled by a skip. Everything that the scene waits for takes it.</param>
    protected abstract Task Act(CancellationToken token);

    protected sealed override async Task Perform(CancellationToken token)
    {
        await Run.Phase(Act, skip: () => { });
        await Curtain(token);
    }

    /// <summary>The end of the scene, which is also shown to those who skip.</summary>
    protected virtual Task Curtain(CancellationToken token) => Task.CompletedTask;

    protected Task Talk(string id, CancellationToken token, params DialogueLine[] lines) => Talk(Model(id, lines), token);

    protected async Task Talk(PlayerDialogueScreenModel talk, CancellationToken token)
    {
        await Play(talk, token);
        await Wait.Seconds(.4, token);
    }
}
