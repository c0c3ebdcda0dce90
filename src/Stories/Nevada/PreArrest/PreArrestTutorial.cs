using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>June and Lily plan a delivery: one truck, 900 hats, and a key that nobody takes out.</summary>
public sealed class PreArrestTutorial(Studio studio)
    : Episode(studio, PrefKeys.PreArrestTutorialEnded, new(StateName.Nevada, Level: 5, Business: 0, BusinessLevel: 5), Urgency.PatientScene)
{
    protected override SoundRecipe Theme => Songs.BadGuy;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        await Meet(stage, token);
        await Talk("pre_arrest_1", token,
            new(Lily, "GirlPreArrestText0", Mood.Worried, Thinking) { Object = Icon.Folder },
            new(June, "HeroPreArrestText0", Mood.Smirk),
            new(Lily, "GirlPreArrestText1", Mood.Smile, PointigUp) { Object = Icon.Money },
            new(June, "HeroPreArrestText1", Mood.Cool),
            new(June, "HeroPreArrestText2", Mood.Happy, CoolPose) { Emoji = Emoji.Satisfied },
            new(Lily, "GirlPreArrestText2", Mood.Surprised, HandsUp),
            new(June, "HeroPreArrestText3", Mood.Grin, PointigUp));
        stage.Leave(stage.Hero, stage.Girl);
    }
}
