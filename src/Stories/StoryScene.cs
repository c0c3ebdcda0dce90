using R3;

namespace Stories;

/// <summary>
/// A scene of the story, played at the first business of its level. It counts as seen from its first moment: a player who
/// leaves in the middle isn't made to sit through it again.
/// </summary>
/// <param name="levelIndex">Counted from 0 within the state.</param>
/// <param name="stationLevel">That the business has when the scene is due.</param>
public abstract class StoryScene(Studio studio, string endedKey, QueuedEventType kind, int levelIndex, int stationLevel)
    : QueuedTutorial(studio.Tutorials, endedKey, kind), IEvidenceTutorial
{
    public StateName State => StateName.Nevada;
    public int TutorialLevelIndex => levelIndex;
    public int TutorialStationIndex => 0;
    public int TutorialStationLevel => stationLevel;
    public virtual bool IsEvidence => true;

    protected sealed override bool KeepsScreen => true;
    protected Studio Studio => studio;
    protected WaystallBuilding Business => studio.Infos.All<WaystallBuilding>().First(business => business.Site.Number == TutorialStationIndex);

    /// <summary>None: the level's music plays on.</summary>
    protected virtual SoundRecipe? Theme => null;

    public sealed override void Subscribe()
    {
        var level = studio.Stats.LevelNumber % Campaign.LevelsInState;
        if (studio.Stats.StateNumber != (int)State || level < levelIndex)
            return;
        if (level > levelIndex)
            End();
        else
            Due.Take(1).Subscribe(_ => Begin().Detach()).AddTo(Disposable);
    }

    public sealed override void DebugForcePlay() => Begin().Detach();

    /// <summary>Fires when the player has come far enough.</summary>
    protected virtual Observable<Unit> Due => Business.Building.ReactiveCurrentLvl.Where(level => level >= stationLevel).AsUnitObservable();

    /// <summary>Brings the traffic to where the scene needs it, while the player plays on.</summary>
    protected virtual Task Prepare(CancellationToken token) => Task.CompletedTask;

    /// <summary>What happens between the bars.</summary>
    protected abstract Task Perform(CancellationToken token);

    protected sealed override async Task Play(CancellationToken token)
    {
        End();
        Run.HideInvestor();
        Run.HideWorldUI();
        Run.LockInteractive();
        Run.LockCamera();
        Run.HideGameScreen();
        studio.Bubbles.FreeAll();
        using (Run.ShowCinemaBars())
        using (Run.Hold(studio.Boosters.Pause()))
        using (Run.Undo(() => studio.Camera.SetMainCamera()))
        using (Theme is { } theme ? Run.Take(() => studio.Music.FadeTo(theme), studio.Music.FadeToBack) : null)
            await Perform(token);
        await studio.Camera.WaitForBlend(token);
        EndRun();
        studio.QuestEvents.OnCutSceneWatched(levelIndex);
        studio.QuestEvents.OnCutsceneFinished(TutorialKeyString);
        if (studio.EvidencePlans.Only() is { } board)
            await board.ShowEvidenceAsync(this, Run.Token);
        studio.Ads.After(AdMoment.SceneEnded).Detach();
    }

    /// <summary>Builds the stage. It goes with the scene.</summary>
    protected T Enter<T>(T stage) where T : TutorialContainer
    {
        Run.Hold(stage);
        return stage;
    }

    protected void Film(SceneCameraType camera, Transform target, SceneShot shot) => studio.Camera.SetSceneCamera(camera, target, shot);

    protected Task Say(SceneCharacter speaker, string key, double seconds, CancellationToken token) =>
        studio.Bubbles.SayAsync(speaker.DialoguePoint, key, seconds, token);

    /// <summary>A dialogue as a part of the scene: a skip ends only the talk.</summary>
    protected async Task Talk(string id, IReadOnlyList<DialogueLine> lines, params SceneCharacter[] actors)
    {
        var talk = new PlayerDialogueScreenModel(id, lines) { AppearDelay = .1f, SkipButtonHolder = studio.Ui.GetWindow<SkipTutorialWindow>() };
        var token = Run.Token;
        await Run.Phase(phase => studio.Dialogue.PlayAsync(talk, phase, actors), skip: () => { });
        await Wait.Seconds(.4, token);
    }

    /// <summary>A scene that can't be prepared gives back what it has taken, and comes at the next start.</summary>
    async Task Begin()
    {
        try
        {
            await Prepare(Run.Token);
        }
        catch
        {
            Dispose();
            throw;
        }
        CreateEvent();
    }
}
