using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>It is very quiet without trees. Lily weighs two hats that are the same, and they aren't.</summary>
public sealed class OregonLevel5PreTutorial(Studio studio)
    : Episode(studio, PrefKeys.OregonLevel5PreTutorialEnded, new(StateName.Oregon, Level: 4, Business: 0, BusinessLevel: 35))
{
    /// <summary>The hat is on the scale.</summary>
    static readonly PersonLook BareHeaded = Cast.June with { Name = "June-bare-headed", Hat = null };

    static readonly PlayerDialogueConfig Weighed = June with { Look = BareHeaded };

    protected override SoundRecipe Theme => Songs.Sabrina;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var ground = Lot.Front + 2.6f;
        stage.Hero.ChangeInto(BareHeaded);
        var scale = stage.Put(Clues.KitchenScale.ToModel(), new(stage.Site.At(0, ground + 1, 1.97f), Rotations.Yaw(0)), .7f);
        stage.Put(KitchenTable.Model.Standing(), new(stage.Site.At(0, ground + 1), Rotations.Yaw(0)));
        await Meet(stage, token);
        await Talk(Model("oregon_5_pre_1",
            new(Weighed, "OL5_HeroText0", Mood.Worried, Thinking),
            new(Lily, "OL5_GirlText0", Mood.Calm),
            new(Weighed, "OL5_HeroText1", Mood.Happy, PointigUp),
            new(Lily, "OL5_GirlText1", Mood.Smirk),
            new(Weighed, "OL5_HeroText2", Mood.Grumpy, Thinking),
            new(Lily, "OL5_GirlText2", Mood.Calm, TakeNotes) { Interlude = Weigh },
            new(Lily, "OL5_GirlText3", Mood.Surprised, Inspect),
            new(Weighed, "OL5_HeroText3", Mood.Starry, SurprisingIdle) { Emoji = Emoji.Wow }) with { Blur = .3f }, token);
        stage.Hero.ChangeInto(Cast.June);
        stage.Leave(stage.Hero, stage.Girl);

        // One of them is lower.
        async Task Weigh(CancellationToken phase)
        {
            Film(stage.Point(scale.Transform.Position), new(15, 13, -5), seconds: 1);
            stage.Girl.Act(Inspect);
            await Wait.Seconds(2.6, phase);
        }
    }
}
