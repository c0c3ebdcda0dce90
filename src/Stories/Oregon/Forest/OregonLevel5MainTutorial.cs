using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>Eight trucks stop all traffic, and on them is the forest. Six phones whistle, and it drives on, into a road on no map.</summary>
public sealed class OregonLevel5MainTutorial(Studio studio)
    : Episode(studio, PrefKeys.OregonLevel5MainTutorialEnded, new(StateName.Oregon, Level: 4, Business: 5, BusinessLevel: 100))
{
    /// <summary>How much is blurred behind a dialogue: little, so that the trucks are still seen.</summary>
    const float Blur = .2f;

    static readonly PlayerDialogueConfig OnThePhone = PlayerDialogueConfig.HeroRight, OnTheAir = Larry with { Align = DialogueAlign.Left };

    protected override SoundRecipe Theme => Songs.Sabrina;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily) = (stage.Hero, stage.Girl);
        SceneCharacter[] jacks = [stage.Add(Jack), stage.Add(SecondJack), .. Enumerable.Range(2, 4).Select(number => stage.Add(Jack with { Look = Cast.Jack(number) }))];
        ClearRoad();
        HideCrew();
        Clear(thing => thing.Name == "billboard");
        var convoy = new Convoy(stage);

        var roadside = stage.Vista(7.4f, 26, yaw: -14);
        Film(roadside.Point(0, 0, 4), roadside.Shot(25, 17), seconds: 0);
        var arrival = convoy.Arrive(token);
        foreach (var (place, one) in jacks.Index())
        {
            one.TeleportTo(roadside.Mark(-3.6f, 2 - place * 1.5f, 90));
            one.GoTo(roadside.Mark(place < 2 ? -.7f + place * 1.2f : -4 + place * 1.15f, place < 2 ? 1.6f - place * .3f : -1.2f - place % 2 * .5f, 176), WalkStyle.Walk, token).Detach();
        }
        await Wait.Seconds(1.6, token);
        await Task.WhenAll(arrival, june.RunFromTo(roadside.Offstage(4.7f, .6f), roadside.Mark(1.9f, 1.4f, 215), token),
            lily.RunFromTo(roadside.Offstage(5.7f, .4f), roadside.Mark(3.1f, .9f, 220), token));
        await Talk(Model("oregon_5_main_1",
            new(Jack, "OL5_LumberjackText0", Mood.Happy),
            new(June, "OL5_HeroText4", Mood.Surprised, HandsUp) { Emoji = Emoji.Wow },
            new(Jack, "OL5_LumberjackText1", Mood.Smile),
            new(Lily with { Align = DialogueAlign.Left }, "OL5_GirlText4", Mood.Worried, TakeNotes),
            new(June, "OL5_HeroText5", Mood.Angry, FistShake) { Emoji = Emoji.AngryLow }) with { Blur = Blur }, token);

        using (new Ringing(Studio, jacks))
            await Wait.Seconds(2.6, token);
        await Task.WhenAll(jacks.Select(async one =>
        {
            await one.RunTo(roadside.Mark(-3.6f, 0, -90), token);
            await one.Vanish(token);
        }));
        convoy.Leave(token).Detach();
        await stage.ShowFeeling(Icon.Question, token, june, lily);
        await Talk(Model("oregon_5_main_2", new DialogueLine(June, "OL5_HeroText6", Mood.Worried, Thinking) { Object = Icon.Music }) with { Blur = Blur }, token);

        // June calls Larry, who has seen it all from his balloon.
        june.PickUpPhone(true);
        using (Studio.Bubbles.Show(june.DialoguePoint, new(Icon: Icon.Phone)))
            await Wait.Seconds(2, token);
        var balloon = NewsBalloon.Fly(stage, roadside.At(-1.5f, -9, 9));
        Film(stage.Point(balloon.Transform.Position + System.Numerics.Vector3.UnitY * 1.2f), roadside.Shot(24, 22));
        await Wait.Seconds(2.4, token);
        await Talk(Model("oregon_5_main_3",
            new(OnThePhone, "OL5_HeroText7", Mood.Happy, UsePhone),
            new(OnTheAir, "OL5_LarryText0", Mood.Grin, HandsUp),
            new(OnThePhone, "OL5_HeroText8", Mood.Worried, UsePhone),
            new(OnTheAir, "OL5_LarryText1", Mood.Surprised, PointigUp),
            new(OnThePhone, "OL5_HeroText9", Mood.Surprised, UsePhone),
            new(OnTheAir, "OL5_LarryText2", Mood.Calm, Thinking),
            new(OnThePhone, "OL5_HeroText10", Mood.Worried, UsePhone),
            new(OnTheAir, "OL5_LarryText3", Mood.Grin),
            new(OnThePhone, "OL5_HeroText11", Mood.Grumpy, UsePhone),
            new(OnThePhone, "OL5_HeroText12", Mood.Worried, UsePhone),
            new(OnTheAir, "OL5_LarryText4", Mood.Surprised, PointigUp),
            new(OnTheAir, "OL5_LarryText5", Mood.Worried, HandsUp)) with { Blur = Blur }, token);

        june.PickUpPhone(false);
        june.TeleportTo(roadside.Mark(1.9f, 1, 168));
        lily.TeleportTo(roadside.Mark(3.2f, .9f, 195));
        Film(roadside.Point(2.55f, .8f, 2), roadside.Shot(13.5f, 11), seconds: 0);
        await stage.ShowFeeling(Icon.Question, token, june);
        await Talk("oregon_5_main_4", token,
            new(June, "OL5_HeroText13", Mood.Worried, Thinking) { Object = Icon.Map },
            new(Lily, "OL5_GirlText5", Mood.Worried, PointigUp));
        stage.Leave(june, lily);
    }
}
