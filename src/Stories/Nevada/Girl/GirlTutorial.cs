using R3;
using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>The villain's bookkeeper crawls out of the desert with his second set of books, and hires herself.</summary>
public sealed class GirlTutorial(Studio studio, MLevelStats level)
    : StoryScene(studio, PrefKeys.GirlTutorialEnded, new(StateName.Nevada, Level: 1, Business: 0, BusinessLevel: 10), Urgency.Scene)
{
    /// <summary>South of the lot, where no car comes.</summary>
    const float Sand = Lot.Front + 2.6f;

    protected override SoundRecipe Theme => Songs.Girl;

    /// <summary>With the screen of the level's first star. The game may have ended while that was open: then she comes at the next start.</summary>
    protected override Observable<Unit> Due => level.Stats.StarsLevelIndex.CurrentValue > 0 ? Observable.Return(Unit.Default) : Observable
        .FromEvent<Window>(listen => Studio.Ui.WindowClosing += listen, listen => Studio.Ui.WindowClosing -= listen)
        .Where(window => window is ZoneUnlockedScreen).AsUnitObservable();

    protected override async Task Perform(CancellationToken token)
    {
        var stage = Enter();
        Film(stage.Point(.2f, Sand - .5f, 2.1f), new(29, 19, -6));
        // Who skips her arrival has skipped her story too.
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
        stage.Leave(stage.Hero, stage.Girl);
        await Run.Phase(phase => Say(stage.Hero, "HeroBubbleText", phase), skip: () => { });
    }

    async Task Arrive(Stage stage, CancellationToken token)
    {
        var (june, lily, site) = (stage.Hero, stage.Girl, stage.Site);
        await lily.Show(Pose.Facing(site.At(4.6f, Sand - .9f, 0), site.At(0, Sand + .6f)), distance: 4, token);
        lily.RotateToPoint(site.At(-1.5f, Sand + 4));
        lily.Act(HandsUp);
        Say(lily, "GirlBubbleText", token).Detach();
        await Wait.Seconds(1.2, token);
        var rescue = june.RunFromTo(stage.Door, Pose.Facing(site.At(-1.6f, Sand + .2f, 0), site.At(1, Sand + 2.4f)), token);
        await Wait.Seconds(.8, token);
        lily.Act(Stress);
        await rescue;
        await Wait.Seconds(.5, token);
    }
}
