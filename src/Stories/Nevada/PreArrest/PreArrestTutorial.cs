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
        foreach (var (x, z, hats) in new[] { (.1f, 9.2f, 15), (-2, 8.9f, 9), (2.1f, 9, 11) })
            stage.Put(HatTower.Of(hats), stage.Mark(x, z, x, 0));
        await Meet(stage, token);
        await Talk(Model("pre_arrest_1",
            new(Lily, "GirlPreArrestText0", Mood.Worried, Thinking) { Object = Picture(Clues.OtherBooks) },
            new(June, "HeroPreArrestText0", Mood.Smirk),
            new(Lily, "GirlPreArrestText1", Mood.Smile, PointigUp) { Object = Icon.Money },
            new(June, "HeroPreArrestText1", Mood.Cool) { Object = Picture(Clues.Plan) },
            new(June, "HeroPreArrestText2", Mood.Happy, CoolPose) { Emoji = Emoji.Satisfied, Interlude = phase => TryOn(stage, phase) },
            new(Lily with { Look = Players.LilyInHat }, "GirlPreArrestText2", Mood.Surprised, HandsUp),
            new(June, "HeroPreArrestText3", Mood.Grin, PointigUp)) with { Blur = .2f }, token);
        stage.Leave(stage.Hero, stage.Girl);
    }

    /// <summary>Lily tries on a copy of June's hat.</summary>
    static async Task TryOn(Stage stage, CancellationToken token)
    {
        stage.Hero.RotateToPoint(stage.Girl.Transform.Position);
        stage.Hero.Act("Point");
        await Wait.Seconds(.6, token);
        Fx.Play(stage.Node, Fx.Puff(), stage.Girl.DialoguePoint.Position);
        stage.Girl.ChangeInto(Players.LilyInHat);
        stage.Girl.Feel(Mood.Surprised);
        await Wait.Seconds(.9, token);
    }
}
