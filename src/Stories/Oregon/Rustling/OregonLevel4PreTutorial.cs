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
        var (june, lily, ground) = (stage.Hero, stage.Girl, stage.Foreground());
        ClearRoad();
        HideCrew();
        Film(ground.Point(0, 0, 2), ground.Shot(14, 9), seconds: 0);
        await ComeOut(stage, ground.Mark(-.8f, 0, 168), ground.Mark(.85f, -.1f, 205), token);
        var hat = JunesHat.Loosen(june);
        june.ActivateMap(true);
        await Wait.Seconds(1, token);
        await Talk("oregon_4_pre_1", token,
            new(June, "OL4_HeroText0", Mood.Worried) { Object = Picture(Clues.TreasureMap), ApplyToScene = false },
            new(June, "OL4_HeroText1", Mood.Surprised) { ApplyToScene = false },
            new(Lily, "OL4_GirlText0", Mood.Happy, Inspect) { Interlude = phase => Rustle(crackles: 3, phase) },
            new(June, "OL4_HeroText2", Mood.Grumpy, Thinking) { Interlude = phase => Rustle(crackles: 4, phase) },
            new(June, "OL4_HeroText3", Mood.Angry, FistShake) { Emoji = Emoji.AngryLow },
            new(Lily, "OL4_GirlText1", Mood.Worried, CoolPose));
        await Rustle(crackles: 2, token);
        stage.Leave(june, lily);

        // The hat crackles. Lily sees where the sound comes from; June looks everywhere else.
        async Task Rustle(int crackles, CancellationToken phase)
        {
            Film(ground.Point(-.05f, 0, 1.6f), ground.Shot(10.2f, 6), seconds: .7f);
            june.Feel(Mood.Worried);
            june.Act("LookAround");
            lily.Act(Idle);
            lily.Feel(Mood.Surprised);
            lily.RotateToPoint(ground.At(-.8f, 1.3f));
            await Wait.Seconds(.6, phase);
            for (var crackle = 0; crackle < crackles; crackle++)
            {
                var crown = hat.Transform.ToWorld(new(0, 1.05f, 0));
                stage.Sounds.Play(Effects.Card, crown);
                var glitter = Fx.Glitter(new(1.5f, .5f, .1f));
                (glitter.StartSize, glitter.Rate) = ((.2f, .5f), 18);
                Fx.Play(stage.Node, glitter, crown);
                Hop(hat, crackle % 2 == 0 ? 14 : -14);
                await Wait.Seconds(.55, phase);
            }
            await Wait.Seconds(.3, phase);
        }
    }

    static void Hop(Node hat, float tilt)
    {
        const float height = .2f, time = .17f;
        _ = new Sequence().Link(hat)
            .Append(hat.MoveLocalTo(new(0, height, 0), time).Ease(Ease.OutQuad)).Join(hat.RotateLocalTo(Rotations.Euler(0, 0, tilt), time))
            .Append(hat.MoveLocalTo(Vector3.Zero, time).Ease(Ease.InQuad)).Join(hat.RotateLocalTo(Quaternion.Identity, time));
    }
}
