using static Game.PlayerDialogueAnimation;
using static Game.PlayerDialogueConfig;

namespace Stories;

/// <summary>Victor steals 900 hats, none of which crackles, and is arrested for a turn signal.</summary>
public sealed class ArrestTutorial(Studio studio, Forecourt forecourt)
    : Episode(studio, PrefKeys.ArrestTutorialEnded, new(-1), new(StateName.Nevada, Level: 5, Business: 5, BusinessLevel: 60))
{
    static readonly SceneShot Street = new(23.8f, 20.5f, -3), Near = new(17, 17, -3);
    static readonly TitleCard Later = new("ArrestLabel0", ArrestModels.TwoSlices), Closed = new("ArrestLabel1", ArrestModels.Closed);

    static readonly PlayerDialogueConfig Alvin = new(DialogueAlign.Right, DialoguePlayerType.Goon), Turner = new(DialogueAlign.Right, DialoguePlayerType.Cop);

    static readonly DialogueLine[] Temptation =
    [
        new(BadGuy, "VictorArrestText0", Mood.Grin, HandsUp),
        new(Alvin, "GoonArrestText0", Mood.Worried, PointigUp),
        new(BadGuy, "VictorArrestText1", Mood.Smirk, CoolPose),
    ];

    static readonly DialogueLine[] Complaint =
    [
        new(BadGuy, "VictorArrestText2", Mood.Angry, FistShake) { Emoji = Emoji.AngryAir },
        new(Turner, "OfficerArrestText0", Mood.Grumpy, TakeNotes),
    ];

    static readonly DialogueLine[] Charges =
    [
        new(HeroLeft, "HeroArrestText0", Mood.Happy, EatPie),
        new(Turner, "OfficerArrestText1", Mood.Grumpy, TakeNotes),
        new(Turner, "OfficerArrestText2", Mood.Calm, TakeNotes),
    ];

    static readonly DialogueLine[] Victory =
    [
        new(HeroLeft, "HeroArrestBubbleText2", Mood.Happy, HandsUp),
        new(PlayerDialogueConfig.Girl, "GirlArrestBubbleText1", Mood.Smile, PointigUp),
        new(HeroLeft, "HeroArrestBubbleText3", Mood.Starry, SurprisingIdle) { Emoji = Emoji.InLove },
        new(PlayerDialogueConfig.Girl, "GirlArrestBubbleText2", Mood.Kiss, BlowKiss),
        new(HeroLeft, "HeroArrestBubbleText4", Mood.Worried),
        new(PlayerDialogueConfig.Girl, "GirlArrestBubbleText3", Mood.Worried, Thinking),
    ];

    IDisposable _closedRoad;

    protected override SoundRecipe Theme => Songs.BadGuy;

    /// <summary>The player has planned it, so he says when.</summary>
    protected override async Task Open(CancellationToken token)
    {
        if (Studio.EvidencePlans.Only() is not { } board)
            return;
        using var asking = Tutorials.BeginRun();
        using var leaving = token.Register(asking.Dispose);
        await board.ExecuteAsync(this, asking);
    }

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter(new ArrestTutorialContainer(Studio, Business.Site));
        _closedRoad = Run.Hold(forecourt.HideTraffic());
        using (Studio.Camera.SetCustomBlendTime(0, SceneCameraType.MainCamera, SceneCameraType.ArrestScene))
        {
            Film(SceneCameraType.ArrestScene, stage.CameraPoint, Street);
            stage.ShowHeroes();
            await Wait.Seconds(2, token);
        }
        await Say(stage.Girl, "GirlArrestBubbleText0", 3, token);
        await Say(stage.Hero, "HeroArrestBubbleText0", 3, token);
        await stage.HeroesLeave(token);

        await Show(Later, stage.ShowGang, token);
        await Talk("arrest_1", Temptation, token, stage.Victor, stage.Alvin);
        await stage.Rummage(token);
        await stage.MoveInCops(token);
        stage.ShowCops();
        await Say(stage.Turner, "OfficerBubbleText0", 1.4, token);
        await stage.ShowGangFromCars(token);
        await Say(stage.Turner, "OfficerBubbleText1", 3, token);
        await Talk("arrest_2", Complaint, token, stage.Victor, stage.Turner);

        stage.ArrestAll();
        Film(SceneCameraType.ArrestSceneClose, stage.ClosePoint, Near);
        await Wait.Seconds(1.5, token);
        using (stage.Emote(stage.Victor, Emoji.Angry))
            await Say(stage.Victor, "VictorBubbleText1", 3.4, token);
        await Say(stage.Turner, "OfficerBubbleText2", 2.6, token);
        Film(SceneCameraType.ArrestScene, stage.CameraPoint, Street);
        await stage.MoveInHeroes(token);
        await Say(stage.Hero, "HeroArrestBubbleText1", 2.6, token);
        await Talk("arrest_3", Charges, token, stage.Hero, stage.Turner);

        Studio.Music.FadeTo(Songs.Theme, loops: false);
        await stage.Escort(token);
        await Wait.Seconds(1, token);
        await Talk("arrest_4", Victory, token, stage.Hero, stage.Girl);
    }

    /// <summary>Behind it, the street is swept and the traffic comes back.</summary>
    protected override Task Curtain(CancellationToken token) => Show(Closed, () =>
    {
        _closedRoad.Dispose();
        Studio.Camera.SetMainCamera();
    }, token);
}
