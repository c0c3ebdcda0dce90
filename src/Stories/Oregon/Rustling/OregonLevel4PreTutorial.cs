using System.Numerics;
using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>June and Lily study the map. Something rustles, and it isn't the map.</summary>
public sealed class OregonLevel4PreTutorial(Studio studio)
    : Episode(studio, PrefKeys.OregonLevel4PreTutorialEnded, new(StateName.Oregon, Level: 3, Business: 0, BusinessLevel: 30))
{
    protected override SoundRecipe Theme => Songs.Sabrina;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        await Meet(stage, token);
        stage.Hero.ActivateMap(true);
        await Talk("oregon_4_pre_1", token,
            new(June, "OL4_HeroText0", Mood.Worried) { Object = Icon.Map, ApplyToScene = false },
            new(June, "OL4_HeroText1", Mood.Surprised) { ApplyToScene = false },
            new(Lily, "OL4_GirlText0", Mood.Happy, Inspect) { Interlude = phase => Rustle(stage, phase) },
            new(June, "OL4_HeroText2", Mood.Grumpy, Thinking) { Interlude = phase => Rustle(stage, phase) },
            new(June, "OL4_HeroText3", Mood.Angry, FistShake) { Emoji = Emoji.AngryLow },
            new(Lily, "OL4_GirlText1", Mood.Worried, CoolPose));
        stage.Leave(stage.Hero, stage.Girl);
    }

    /// <summary>Lily has put the map away. It comes from under the hat.</summary>
    static async Task Rustle(Stage stage, CancellationToken token)
    {
        var hat = stage.Hero.DialoguePoint.Position - Vector3.UnitY * .25f;
        stage.Hero.Act("LookAround");
        for (var crackle = 0; crackle < 3; crackle++)
        {
            stage.Sounds.Play(Effects.Card, hat);
            Fx.Play(stage.Node, Fx.Glitter(new(.7f, .2f, .7f)), hat);
            await Wait.Seconds(.5, token);
        }
    }
}
