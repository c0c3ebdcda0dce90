using R3;
using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>Nevada is done, and June has nothing to do tomorrow. The phone whistles: somebody knows a road without a pump.</summary>
public sealed class OregonTransitionTutorial(Studio studio, LevelUpPresenter levelUp, Signpost signpost, Linker level)
    : Episode(studio, PrefKeys.OregonTransitionTutorialEnded, new(StateName.Nevada, Level: 5, Business: 6, BusinessLevel: int.MaxValue), Urgency.PatientScene)
{
    public override bool IsEvidence => false;
    protected override SoundRecipe Theme => Songs.Sabrina;

    /// <summary>Comes when nothing is left to do on the level.</summary>
    protected override Observable<Unit> Due => Studio.Exit.IsDone.Where(done => done).AsUnitObservable();

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, ground) = (stage.Hero, stage.Girl, stage.Foreground());
        ClearRoad();
        HideCrew();
        Film(ground.Point(0, 0, 1.9f), ground.Shot(13, 8), seconds: 0);
        var way = ComeOut(stage, ground.Mark(-.8f, 0, 172), ground.Mark(.85f, -.1f, 200), token);
        june.Feel(Mood.Sad);
        await way;
        lily.Feel(Mood.Worried);
        await Wait.Seconds(.6, token);
        await Talk("oregon_transition_1", token,
            new(Lily, "GirlOregonTransitionText0", Mood.Worried, Thinking),
            new(June, "HeroOregonTransitionText0", Mood.Sad, Stress));
        await Ring(june, token, Effects.NobodyCalls, halfSeconds: 4);
        await Talk("oregon_transition_2", token,
            new(Nobody, "AnonymousOregonTransitionText0", null, UsePhone) { Object = Icon.Music },
            new(June, "HeroOregonTransitionText1", Mood.Starry, UsePhone),
            new(Nobody, "AnonymousOregonTransitionText1", null, UsePhone));
        june.Carry(Suitcase.Mesh);
        await Talk("oregon_transition_3", token,
            new(June, "HeroOregonTransitionText2", Mood.Grin) { ApplyToScene = false, Interlude = Pack },
            new(Lily, "GirlOregonTransitionText3", Mood.Smirk, CoolPose) { Object = Picture(Suitcase.Packed) },
            new(June, "HeroOregonTransitionText3", Mood.Starry, SurprisingIdle) { ApplyToScene = false, Emoji = Emoji.InLove });
        stage.Leave(june, lily);

        // June packs a suitcase, and a nozzle.
        async Task Pack(CancellationToken phase)
        {
            june.Act("Hold");
            june.Feel(Mood.Grin);
            lily.RotateToPoint(ground.At(-.8f, 1.2f));
            Film(ground.Point(-.25f, 0, 1.4f), ground.Shot(9, 6), seconds: .8f);
            await Wait.Seconds(2.6, phase);
        }
    }

    /// <summary>From then on, a sign points to the button that leads to Oregon.</summary>
    protected override Task Close(CancellationToken token)
    {
        level.Own(signpost.PointAt(() => Studio.Ui.OpenedWindows is [GameScreen] ? levelUp.Button.Node : null));
        return Task.CompletedTask;
    }
}
