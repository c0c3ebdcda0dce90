using System.Numerics;
using R3;
using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>Nevada is done, and June has nothing to do tomorrow. The phone whistles: somebody knows a road without a pump.</summary>
public sealed class OregonTransitionTutorial(Studio studio, LevelUpPresenter levelUp, MPool pool)
    : Episode(studio, PrefKeys.OregonTransitionTutorialEnded, new(StateName.Nevada, Level: 5, Business: 6, BusinessLevel: int.MaxValue))
{
    public override bool IsEvidence => false;
    protected override SoundRecipe Theme => Songs.Sabrina;

    /// <summary>Nothing is left to do on the level.</summary>
    protected override Observable<Unit> Due => levelUp.CanLevelUp.Where(can => can).AsUnitObservable();

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        await Meet(stage, token);
        await Talk("oregon_transition_1", token,
            new(Lily, "GirlOregonTransitionText0", Mood.Worried, Thinking),
            new(June, "HeroOregonTransitionText0", Mood.Sad, Stress));
        await Ring(stage.Hero, token, Effects.NobodyCalls, halfSeconds: 4);
        await Talk("oregon_transition_2", token,
            new(Nobody, "AnonymousOregonTransitionText0", null, UsePhone) { Object = Icon.Music },
            new(June, "HeroOregonTransitionText1", Mood.Starry, UsePhone),
            new(Nobody, "AnonymousOregonTransitionText1", null, UsePhone));
        await Pack(stage, token);
        await Talk("oregon_transition_3", token,
            new(June, "HeroOregonTransitionText2", Mood.Grin) { ApplyToScene = false },
            new(Lily, "GirlOregonTransitionText3", Mood.Smirk, CoolPose) { Object = Picture(Suitcase.Packed) },
            new(June, "HeroOregonTransitionText3", Mood.Starry, SurprisingIdle) { Emoji = Emoji.InLove });
        stage.Leave(stage.Hero, stage.Girl);
    }

    /// <summary>A nozzle, for one never knows. The hose won't go in.</summary>
    static async Task Pack(Stage stage, CancellationToken token)
    {
        var june = stage.Hero;
        june.PickUpPhone(false);
        june.Act("PickUp");
        june.Feel(Mood.Starry);
        await Wait.Seconds(.6, token);
        june.Carry(Suitcase.Carried);
        june.Act("Hold");
        await Wait.Seconds(1.3, token);
    }

    /// <summary>The way to Oregon.</summary>
    protected override Task Close(CancellationToken token)
    {
        var button = levelUp.Button;
        var arrow = pool.Get(UIArrow.Template, Studio.Ui.Overlay);
        arrow.SetFollowTarget(button.Transform, new Vector2(0, button.Rect.Height / 2 + 10));
        button.Clicked += Free;
        return Task.CompletedTask;

        void Free()
        {
            button.Clicked -= Free;
            arrow.TryFree();
        }
    }
}
