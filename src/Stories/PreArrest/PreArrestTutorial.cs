using static Game.PlayerDialogueAnimation;
using static Game.PlayerDialogueConfig;

namespace Stories;

/// <summary>June and Lily plan a delivery: one truck, 900 hats, and a key that nobody takes out.</summary>
public sealed class PreArrestTutorial(Studio studio)
    : Episode(studio, PrefKeys.PreArrestTutorialEnded, new(-1), new(StateName.Nevada, Level: 5, Business: 0, BusinessLevel: 5))
{
    static readonly DialogueLine[] Plan =
    [
        new(PlayerDialogueConfig.Girl, "GirlPreArrestText0", Mood.Worried, Thinking) { Object = Icon.Folder },
        new(HeroLeft, "HeroPreArrestText0", Mood.Smirk),
        new(PlayerDialogueConfig.Girl, "GirlPreArrestText1", Mood.Smile, PointigUp) { Object = Icon.Money },
        new(HeroLeft, "HeroPreArrestText1", Mood.Cool),
        new(HeroLeft, "HeroPreArrestText2", Mood.Happy, CoolPose) { Emoji = Emoji.Satisfied },
        new(PlayerDialogueConfig.Girl, "GirlPreArrestText2", Mood.Surprised, HandsUp),
        new(HeroLeft, "HeroPreArrestText3", Mood.Grin, PointigUp),
    ];

    protected override SoundRecipe Theme => Songs.BadGuy;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter(new TalkContainer(Studio, Business.Site));
        Film(SceneCameraType.FakeWorkersScene, stage.CameraPoint, TalkContainer.Shot);
        await stage.Gather(token);
        await Talk("pre_arrest_1", Plan, token, stage.Hero, stage.Girl);
        stage.Leave(stage.Hero, stage.Girl);
    }
}
