namespace Shared;

/// <summary>A scene that a single skip ends, wherever it is. Whatever it has begun ends with it, so that its script needs to say only what happens.</summary>
public abstract class Episode(Studio studio, string endedKey, QueuedEventType kind, SceneMoment moment) : StoryScene(studio, endedKey, kind, moment)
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

    /// <summary>A wide window sees less of the height, so the camera steps back: the joke is often at the edge.</summary>
    protected override void Film(SceneCameraType camera, Transform target, SceneShot shot) =>
        base.Film(camera, target, shot with { Distance = shot.Distance * ScreenFit.Magnification(Studio.Camera.WorldCamera.Aspect) });

    protected Task Talk(string id, IReadOnlyList<DialogueLine> lines, CancellationToken token, params SceneCharacter[] actors) =>
        Talk(Model(id, lines), token, actors);

    protected async Task Talk(PlayerDialogueScreenModel talk, CancellationToken token, params SceneCharacter[] actors)
    {
        await Studio.Dialogue.PlayAsync(talk, token, actors);
        await Wait.Seconds(.4, token);
    }
}
