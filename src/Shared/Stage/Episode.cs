namespace Shared;

/// <summary>A scene that a single skip ends, wherever it is. Whatever it has begun ends with it, so that its script needs to say only what happens.</summary>
public abstract class Episode(Studio studio, string endedKey, SceneMoment moment, Urgency urgency = Urgency.Scene)
    : StoryScene(studio, endedKey, moment, urgency)
{
    /// <summary>What happens between the bars.</summary>
    /// <param name="token">For everything that is waited for, and all that runs beside it.</param>
    protected abstract Task Act(CancellationToken token);

    protected sealed override async Task Perform(CancellationToken token)
    {
        await Run.Phase(Act, skip: () => { });
        await Curtain(token);
    }

    /// <summary>Seen by those who skip, too.</summary>
    protected virtual Task Curtain(CancellationToken token) => Task.CompletedTask;

    protected Task Talk(string id, CancellationToken token, params DialogueLine[] lines) => Talk(Model(id, lines), token);

    protected async Task Talk(PlayerDialogueScreenModel talk, CancellationToken token)
    {
        await Play(talk, token);
        await Wait.Seconds(.4, token);
    }
}
