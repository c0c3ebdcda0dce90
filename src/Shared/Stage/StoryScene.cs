using R3;

namespace Shared;

/// <summary>
/// A scene of the story. It counts as seen from its first moment: a player who leaves in the middle isn't made to sit through it
/// again. One scene at a time is prepared or played, and a level's later scenes wait for the earlier ones.
/// </summary>
/// <param name="moment">When it is due.</param>
public abstract class StoryScene(Studio studio, string endedKey, QueuedEventType kind, SceneMoment moment)
    : QueuedTutorial(studio.Tutorials, endedKey, kind), IEvidenceTutorial
{
    static readonly Sprite[] PhoneSprites = [Icon.Phone, Icon.Bell];

    bool _isOnStage;

    public StateName State => moment.State;
    public int TutorialLevelIndex => moment.Level;
    public int TutorialStationIndex => moment.Business;
    public int TutorialStationLevel => moment.BusinessLevel;
    public virtual bool IsEvidence => true;

    /// <summary>The business at which it plays, by its place in the level's order: June's pumps, if no other.</summary>
    public virtual int Place => 0;

    protected sealed override bool KeepsScreen => true;
    protected Studio Studio => studio;

    protected WaystallBuilding Business => BusinessAt(Place);

    /// <summary>None: the level's music plays on.</summary>
    protected virtual SoundRecipe? Theme => null;

    public sealed override void Subscribe()
    {
        var level = studio.Stats.LevelNumber % Campaign.LevelsInState;
        if (studio.Stats.StateNumber != (int)State || level < moment.Level)
            return;
        if (level > moment.Level)
            End();
        else
            Due.Take(1).Subscribe(_ => Begin(InOrder).Detach()).AddTo(Disposable);
    }

    public sealed override void DebugForcePlay() => Begin(_ => true).Detach();

    /// <summary>Fires when the player has come far enough.</summary>
    protected virtual Observable<Unit> Due =>
        BusinessAt(moment.Business).Building.ReactiveCurrentLvl.Where(level => level >= moment.BusinessLevel).AsUnitObservable();

    /// <summary>Brings the traffic to where the scene needs it, while the player plays on.</summary>
    protected virtual Task Prepare(CancellationToken token) => Task.CompletedTask;

    /// <summary>The scene has its turn, but the player has a word in it. Until this ends, the scene isn't told.</summary>
    protected virtual Task Open(CancellationToken token) => Task.CompletedTask;

    /// <summary>What happens between the bars.</summary>
    protected abstract Task Perform(CancellationToken token);

    /// <summary>The level is the player's again.</summary>
    protected virtual Task Close(CancellationToken token) => Task.CompletedTask;

    protected sealed override async Task Play(CancellationToken token)
    {
        await Open(token);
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
        studio.QuestEvents.OnCutSceneWatched(moment.OverallLevel);
        studio.QuestEvents.OnCutsceneFinished(TutorialKeyString);
        if (IsEvidence && studio.EvidencePlans.Only() is { } board)
            await board.ShowEvidenceAsync(this, Run.Token);
        await Close(Run.Token);
        studio.Ads.After(AdMoment.SceneEnded).Detach();
    }

    /// <summary>Builds the stage. It goes with the scene, and the scene with it: without its people, the script would wait for ever.</summary>
    protected T Enter<T>(T stage) where T : TutorialContainer
    {
        var run = Run;
        run.Hold(stage);
        stage.Lost += run.Dispose;
        return stage;
    }

    protected virtual void Film(SceneCameraType camera, Transform target, SceneShot shot) => studio.Camera.SetSceneCamera(camera, target, shot);

    protected Task Say(SceneCharacter speaker, string key, double seconds, CancellationToken token) =>
        studio.Bubbles.SayAsync(speaker.DialoguePoint, key, seconds, token);

    /// <summary>A dialogue as a part of the scene: a skip ends only the talk.</summary>
    protected async Task Talk(string id, IReadOnlyList<DialogueLine> lines, params SceneCharacter[] actors)
    {
        var token = Run.Token;
        await Run.Phase(phase => studio.Dialogue.PlayAsync(Model(id, lines), phase, actors), skip: () => { });
        await Wait.Seconds(.4, token);
    }

    protected PlayerDialogueScreenModel Model(string id, IReadOnlyList<DialogueLine> lines) =>
        new(id, lines) { AppearDelay = .1f, SkipButtonHolder = studio.Ui.GetWindow<SkipTutorialWindow>() };

    /// <summary>Shows a card between two parts of the scene.</summary>
    /// <param name="change">Happens behind it.</param>
    protected async Task Show(TitleCard card, Action change, CancellationToken token)
    {
        await studio.Ui.GetWindow<TutorialFader>().WaitClosed(token);
        var fader = studio.Ui.GetWindow<TutorialFader>();
        fader.OpenByFade(card);
        try
        {
            await fader.ArriveAsync(token);
            change();
        }
        finally
        {
            fader.CloseByFade();
        }
    }

    /// <summary>It rings until she takes it.</summary>
    protected async Task Ring(Hero hero, CancellationToken token, SoundRecipe? tone = null)
    {
        using var bubble = studio.Bubbles.Show(hero.DialoguePoint, new(Icon: PhoneSprites[0]));
        hero.Feel(Mood.Surprised);
        for (var ring = 0; ring < 6; ring++)
        {
            bubble?.ChangeIcon(PhoneSprites[ring % PhoneSprites.Length]);
            if (ring % 3 == 0)
                studio.Sounds.Play(tone ?? Effects.Ring, hero.Transform.Position);
            if (ring == 4)
                hero.PickUpPhone(true);
            await Wait.Seconds(.5, token);
        }
    }

    WaystallBuilding BusinessAt(int number) => studio.Infos.All<WaystallBuilding>().First(business => business.Site.Number == number);

    /// <summary>Nobody else is on the stage, and what happened before this has been told.</summary>
    bool InOrder(StoryScene other) => !other.IsNotEnded || !other.Moment.IsBefore(moment);

    SceneMoment Moment => moment;

    /// <summary>A scene that can't be prepared gives back what it has taken, and comes at the next start.</summary>
    async Task Begin(Func<StoryScene, bool> isTold)
    {
        if (_isOnStage)
            return;
        try
        {
            var others = Tutorials.Tutorials.OfType<StoryScene>().Where(scene => scene != this).ToArray();
            await Wait.Until(() => Array.TrueForAll(others, other => !other._isOnStage && isTold(other)), Run.Token);
            if (_isOnStage)
                return;
            Run.Take(() => _isOnStage = true, () => _isOnStage = false);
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
