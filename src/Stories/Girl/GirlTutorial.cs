using R3;
using static Game.PlayerDialogueAnimation;
using static Game.PlayerDialogueConfig;

namespace Stories;

/// <summary>The villain's bookkeeper crawls out of the desert with his second set of books, and hires herself.</summary>
public sealed class GirlTutorial(Studio studio, MLevelStats level)
    : StoryScene(studio, PrefKeys.GirlTutorialEnded, QueuedEventType.GirlTutorial, new(StateName.Nevada, Level: 1, Business: 0, BusinessLevel: 10))
{
    static readonly SceneShot Shot = new(29, 19, -6);
    static readonly PlayerDialogueConfig Lily = PlayerDialogueConfig.Girl;

    static readonly DialogueLine[] Interview =
    [
        new(HeroLeft, "HeroDialogueText10", Mood.Worried, Surprising1) { Emoji = Emoji.Wow },
        new(Lily, "GirlDialogueText0", Mood.Sad, Stress),
        new(Lily, "GirlDialogueText1", Mood.Smirk, PointigUp) { Object = Icon.Folder },
        new(HeroLeft, "HeroDialogueText11", Mood.Starry, SurprisingIdle) { Emoji = Emoji.InLove },
        new(Lily, "GirlDialogueText2", Mood.Angry, FistShake) { Emoji = Emoji.ExplodingHead },
        new(HeroLeft, "HeroDialogueText12", Mood.Happy),
        new(Lily, "GirlDialogueText3", Mood.Happy, BlowKiss) { Emoji = Emoji.BlowingKiss },
    ];

    protected override SoundRecipe Theme => Songs.Girl;

    /// <summary>With the screen of the level's first star. The game may have ended while that was open: then she comes at the next start.</summary>
    protected override Observable<Unit> Due => level.Stats.StarsLevelIndex.CurrentValue > 0 ? Observable.Return(Unit.Default) : Observable
        .FromEvent<Window>(listen => Studio.Ui.WindowClosing += listen, listen => Studio.Ui.WindowClosing -= listen)
        .Where(window => window is ZoneUnlockedScreen).AsUnitObservable();

    protected override async Task Perform(CancellationToken token)
    {
        var stage = Enter(new GirlTutorialContainer(Studio, Business.Site));
        Film(SceneCameraType.GirlScene, stage.CameraPoint, Shot);
        // Who skips her arrival has skipped her story too.
        if (await Run.Phase(phase => Arrive(stage, phase), skip: stage.Dispose))
            return;
        await Talk("girl_l2_1", Interview, stage.Hero, stage.Girl);
        stage.Leave(stage.Hero, stage.Girl);
        await Run.Phase(phase => Say(stage.Hero, "HeroBubbleText", 2.5, phase), skip: () => { });
    }

    async Task Arrive(GirlTutorialContainer stage, CancellationToken token)
    {
        var girl = stage.Girl;
        await stage.ShowGirl(token);
        girl.Act(HandsUp);
        Say(girl, "GirlBubbleText", 3, token).Detach();
        await Wait.Seconds(1.2, token);
        var rescue = stage.ShowHero(token);
        await Wait.Seconds(.8, token);
        girl.Act(Stress);
        await rescue;
        await Wait.Seconds(.5, token);
    }
}
