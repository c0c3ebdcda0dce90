using System.Numerics;
using R3;
using static Game.PlayerDialogueAnimation;
using static Game.PlayerDialogueConfig;

namespace Stories;

/// <summary>Nevada is done, and June has nothing to do tomorrow. The phone whistles: somebody knows a road without a pump.</summary>
public sealed class OregonTransitionTutorial(Studio studio, LevelUpPresenter levelUp, MPool pool)
    : Episode(studio, PrefKeys.OregonTransitionTutorialEnded, new(-1), new(StateName.Nevada, Level: 5, Business: 6, BusinessLevel: int.MaxValue))
{
    static readonly PlayerDialogueConfig Nobody = new(DialogueAlign.Right, DialoguePlayerType.Anon);

    static readonly DialogueLine[] Tomorrow =
    [
        new(PlayerDialogueConfig.Girl, "GirlOregonTransitionText0", Mood.Worried, Thinking),
        new(HeroLeft, "HeroOregonTransitionText0", Mood.Sad, Stress),
    ];

    static readonly DialogueLine[] Call =
    [
        new(Nobody, "AnonymousOregonTransitionText0", null, UsePhone) { Emoji = Icon.Music },
        new(HeroLeft, "HeroOregonTransitionText1", Mood.Starry, UsePhone),
        new(Nobody, "AnonymousOregonTransitionText1", null, UsePhone),
    ];

    static readonly DialogueLine[] Departure =
    [
        new(HeroLeft, "HeroOregonTransitionText2", Mood.Grin),
        new(PlayerDialogueConfig.Girl, "GirlOregonTransitionText3", Mood.Smirk, CoolPose),
        new(HeroLeft, "HeroOregonTransitionText3", Mood.Starry, SurprisingIdle) { Emoji = Emoji.InLove },
    ];

    public override bool IsEvidence => false;
    protected override SoundRecipe Theme => Songs.Sabrina;

    /// <summary>Nothing is left to do on the level.</summary>
    protected override Observable<Unit> Due => levelUp.CanLevelUp.Where(can => can).AsUnitObservable();

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter(new TalkContainer(Studio, Business.Site));
        Film(SceneCameraType.FakeWorkersScene, stage.CameraPoint, TalkContainer.Shot);
        await stage.Gather(token);
        await Talk("oregon_transition_1", Tomorrow, token, stage.Hero, stage.Girl);
        await Ring(stage.Hero, token, Effects.NobodyCalls);
        await Talk("oregon_transition_2", Call, token, stage.Hero);
        stage.Hero.PickUpPhone(false);
        await Talk("oregon_transition_3", Departure, token, stage.Hero, stage.Girl);
        stage.Leave(stage.Hero, stage.Girl);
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
