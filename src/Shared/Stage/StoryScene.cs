using R3;

namespace Shared;

/// <summary>
/// A scene of the story. Usually it counts as seen from its first moment: a player who leaves in the middle isn't made to sit through it again.
/// Only one scene at a time is prepared or played, and a level's later scenes wait for the earlier ones.
/// </summary>
/// <param name="moment">When the scene is due.</param>
public abstract partial class StoryScene(Studio studio, string endedKey, SceneMoment moment, Urgency urgency = Urgency.Scene)
    : QueuedTutorial(studio.Tutorials, endedKey, urgency), IEvidenceTutorial
{
    bool _isOnStage, _endsWithCut;

    public StateName State => moment.State;
    public int TutorialLevelIndex => moment.Level;
    public int TutorialStationIndex => moment.Business;
    public int TutorialStationLevel => moment.BusinessLevel;
    public virtual bool IsEvidence => true;

    /// <summary>The business at which the scene plays, by its place in the level's order: June's pumps, if no other.</summary>
    public virtual int Place => 0;

    /// <summary>The name by which letters can wait for the scene.</summary>
    protected virtual string SceneId => TutorialKeyString;

    /// <summary>False for scenes that decide themselves when they count as seen.</summary>
    protected virtual bool CountsAtOnce => true;

    protected sealed override bool KeepsScreen => true;
    protected Studio Studio => studio;

    protected Forecourt Forecourt => studio.Forecourt;

    protected WaystallBuilding Business => BusinessAt(Place);

    /// <summary>
    /// The scene's pictures are full to their edges, so that wide windows show all of them. In other scenes, wide windows bring the camera
    /// nearer to the people.
    /// </summary>
    protected virtual bool ShowsAll => false;

    /// <summary>Seconds of quiet on the road before the scene sets up its stage.</summary>
    protected virtual int Calm => 0;

    /// <summary>The scene's own music. None: the level's music plays on.</summary>
    protected virtual SoundRecipe? Theme => null;

    public override void Subscribe()
    {
        var level = studio.Stats.LevelNumber % Campaign.LevelsInState;
        if (studio.Stats.StateNumber != (int)State || level < moment.Level)
            return;
        if (level > moment.Level)
        {
            End();
            return;
        }
        if (SeenFrom is { } early)
            Reaches(early).Take(1).Subscribe(_ => Enter()).AddTo(Disposable);
        Due.Take(1).Subscribe(_ => Begin(InOrder, Calm).Detach()).AddTo(Disposable);
    }

    public sealed override void DebugForcePlay() => Begin(_ => true, calm: 0).Detach();

    /// <summary>Fires when the player has come far enough.</summary>
    protected virtual Observable<Unit> Due => Reaches(moment.BusinessLevel);

    /// <inheritdoc cref="SceneMoment.SeenFrom"/>
    protected virtual int? SeenFrom => moment.SeenFrom;

    /// <summary>Places people who wait for their scene, and says how they pass the time.</summary>
    protected virtual void Linger(Stage stage) { }

    /// <summary>Brings the traffic to where the scene needs it, while the player plays on.</summary>
    protected virtual Task Prepare(CancellationToken token) => Task.CompletedTask;

    /// <summary>What happens on the screen, from the first moment to the last.</summary>
    protected abstract Task Perform(CancellationToken token);

    /// <summary>What happens once the level is the player's again.</summary>
    protected virtual Task Close(CancellationToken token) => Task.CompletedTask;

    protected sealed override async Task Play(CancellationToken token)
    {
        if (moment.IsPlanned && studio.EvidencePlans.Only() is { } plan)
            await Await(plan, token);
        if (CountsAtOnce)
            End();
        Run.HideInvestor();
        Run.HideWorldUI();
        Run.LockInteractive();
        Run.LockCamera();
        Run.HideGameScreen();
        studio.Bubbles.FreeAll();
        var view = Run.Undo(() => studio.Camera.SetMainCamera(seconds: _endsWithCut ? 0 : MCamera.BlendTime));
        using (Run.ShowCinemaBars())
        using (Run.Hold(studio.Boosters.Pause()))
        using (Theme is { } theme ? Run.Take(() => studio.Music.FadeTo(theme), studio.Music.FadeToBack) : null)
            await Perform(token);
        // A cut comes at the end of the run, together with the evidence. Any sooner, the road would flash up.
        if (!_endsWithCut)
        {
            view.Dispose();
            await studio.Camera.WaitForBlend(token);
        }
        EndRun();
        studio.QuestEvents.OnCutSceneWatched(moment.OverallLevel);
        studio.QuestEvents.OnCutsceneFinished(SceneId);
        if (IsEvidence && studio.EvidencePlans.Only() is { } board)
            await board.ShowEvidenceAsync(this, Run.Token);
        await Close(Run.Token);
        studio.Ads.After(AdMoment.SceneEnded).Detach();
    }

    /// <summary>Waits until the player has executed the plan on the board.</summary>
    async Task Await(IEvidencePlan plan, CancellationToken token)
    {
        using var asking = Tutorials.BeginRun();
        using var leaving = token.Register(asking.Dispose);
        await plan.ExecuteAsync(this, asking);
    }

    Observable<Unit> Reaches(int level) => BusinessAt(moment.Business).Building.ReactiveCurrentLvl.Where(reached => reached >= level).AsUnitObservable();

    WaystallBuilding BusinessAt(int number) => studio.Infos.All<WaystallBuilding>().First(business => business.Site.Number == number);

    /// <summary>No earlier scene is still to be told.</summary>
    bool InOrder(StoryScene other) => !other.IsNotEnded || !other.Moment.IsBefore(moment);

    SceneMoment Moment => moment;

    /// <summary>
    /// Prepares the scene, and then asks for the screen. If something fails, all that was taken for it is given back, and it comes at the next
    /// start.
    /// </summary>
    async Task Begin(Func<StoryScene, bool> isTold, int calm)
    {
        if (_isOnStage)
            return;
        try
        {
            Run.Hold(studio.Exit.Keep());
            var others = Tutorials.Tutorials.OfType<StoryScene>().Where(scene => scene != this).ToArray();
            await Wait.Until(() => Array.TrueForAll(others, other => !other._isOnStage && isTold(other)), Run.Token);
            if (_isOnStage)
                return;
            Run.Take(() => _isOnStage = true, () => _isOnStage = false);
            // A player who is done with the level doesn't have to wait for quiet.
            if (calm > 0)
                await Tutorials.Pause.Quiet(calm).Merge(studio.Exit.IsDone.Where(done => done).AsUnitObservable()).FirstAsync(Run.Token);
            // The last scene's music is heard to its end.
            await Wait.Until(() => !studio.Music.IsFinaleHeard, Run.Token);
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
