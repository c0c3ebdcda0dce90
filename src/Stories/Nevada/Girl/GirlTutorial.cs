using R3;
using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>The villain's bookkeeper crawls out of the desert with his second set of books, and hires herself.</summary>
public sealed class GirlTutorial(Studio studio, MLevelStats level)
    : StoryScene(studio, PrefKeys.GirlTutorialEnded, new(StateName.Nevada, Level: 1, Business: 0, BusinessLevel: 10), Urgency.Scene)
{
    /// <summary>How far south of the lot they talk, where no car comes.</summary>
    const float Sand = Lot.Front + 2.6f;

    protected override SoundRecipe Theme => Songs.Girl;

    /// <summary>She comes when the screen of the level's first star closes. If the game was closed before that, she comes at the next start.</summary>
    protected override Observable<Unit> Due => level.Stats.StarsLevelIndex.CurrentValue > 0 ? Observable.Return(Unit.Default)
        : Studio.Ui.WindowClosing.Where(window => window is ZoneUnlockedScreen).AsUnitObservable();

    protected override async Task Perform(CancellationToken token)
    {
        var stage = Enter();
        Film(stage.Point(0, Sand - .4f, 2.7f), new(18, 12, -6));
        // A player who skips her arrival skips her story, too.
        if (await Run.Phase(phase => Arrive(stage, phase), skip: stage.Dispose))
            return;
        await Talk("girl_l2_1",
            new(June, "HeroDialogueText10", Mood.Worried, Surprising1) { Emoji = Emoji.Wow },
            new(Lily, "GirlDialogueText0", Mood.Sad, Stress),
            new(Lily, "GirlDialogueText1", Mood.Smirk, PointigUp) { Object = Icon.Folder },
            new(June, "HeroDialogueText11", Mood.Starry, SurprisingIdle) { Emoji = Emoji.InLove },
            new(Lily, "GirlDialogueText2", Mood.Angry, FistShake) { Emoji = Emoji.ExplodingHead },
            new(June, "HeroDialogueText12", Mood.Happy),
            new(Lily, "GirlDialogueText3", Mood.Happy, BlowKiss) { Emoji = Emoji.BlowingKiss });
        await Run.Phase(phase => Say(stage.Hero, "HeroBubbleText", phase), skip: () => { });
        stage.Leave(stage.Hero, stage.Girl);
    }

    async Task Arrive(Stage stage, CancellationToken token)
    {
        var (june, lily, site) = (stage.Hero, stage.Girl, stage.Site);
        var rescue = Rescue();
        await lily.Show(Pose.Facing(site.At(2.9f, Sand - .3f, 0), site.At(0, Sand + .6f)), distance: 2.1f, token);
        lily.RotateToPoint(site.At(-.6f, Sand + 5));
        lily.Act(HandsUp);
        await Task.WhenAll(Say(lily, "GirlBubbleText", token), rescue);

        async Task Rescue()
        {
            await Wait.Seconds(4, token);
            await june.RunFromTo(stage.Door, Pose.Facing(site.At(-1, Sand + .2f, 0), site.At(.4f, Sand + 3)), token);
            june.Feel(Mood.Surprised);
        }
    }
}
