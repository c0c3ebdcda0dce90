using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>June and Lily come to a village by night that is on no map. Everybody is terribly polite to June's hat, so that the two run.</summary>
public sealed class CaliforniaLevel3MainTutorial(Studio studio)
    : Episode(studio, PrefKeys.CaliforniaLevel3MainTutorialEnded, new(StateName.California, Level: 2, Business: 3, BusinessLevel: 50))
{
    const int Crowd = 9;

    static readonly TitleCard Later = new("FaderText0", () => Picnic.Lantern.Standing()), Escaped = new("FaderText1", () => Clues.WelcomeSign.ToModel());

    protected override SoundRecipe Theme => Songs.Cult;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, clearing) = (stage.Hero, stage.Girl, stage.Vista(-9.5f, -4, yaw: 0));
        SceneCharacter[] friends = [.. Enumerable.Range(0, Crowd).Select(number => stage.Add(Friend with { Look = Friends.Member(number) }))];
        ClearRoad();
        HideCrew();
        Film(stage.Point(0, Lot.Front + 2, 2.2f), new(19, 13, -5), seconds: 0);
        await Wait.Seconds(.1, token);
        await Meet(stage, token);
        await Talk("california_3_main_1", token,
            new(Lily, "CL_GirlText9", Mood.Calm, TakeNotes),
            new(June, "CL_HeroText8", Mood.Worried, Thinking),
            new(Lily, "CL_GirlText10", Mood.Smile, PointigUp));

        await Show(Later, () =>
        {
            Run.Hold(new SceneLight(Studio, SceneLight.ByTorches));
            Clear(thing => thing.Get<BuildingView>()?.Site.Number is 1 or 3);
            foreach (var (number, (x, z, turn)) in new[] { (-2.3f, -1.2f, 164f), (.05f, -1.5f, 180), (2.6f, -1.7f, 198), (-3.5f, -4.6f, 160),
                (1.35f, -4.3f, 186), (3.7f, -5.4f, 200), (-1.3f, -4.9f, 170), (5, -8.4f, 200), (-5, -7.6f, 160) }.Index())
            {
                friends[number].TeleportTo(clearing.Mark(x, z, turn));
                friends[number].Act("HoldTorch");
            }
            friends[1].Carry(Cushion.Mesh);
            friends[1].Act("Hold");
            Film(clearing.Point(0, 0, 2.9f), clearing.Shot(18, 13) with { ShowsAll = true }, seconds: 0);
            june.TeleportTo(clearing.Mark(.9f, .6f, 180));
            lily.TeleportTo(clearing.Mark(-1, .4f, 180));
        }, token);
        // June and Lily run, and hardly get anywhere: there's so much to look at.
        await Task.WhenAll(june.RunTo(clearing.Mark(1.1f, 3.6f, 236), token), lily.RunTo(clearing.Mark(-1.2f, 4, 176), token));
        june.Act(Waving);
        june.Feel(Mood.Happy);
        await Say(june, "CL_HeroBubbleText4", token);
        await Say(friends[0], "CL_CultistBubbleText0", token);
        june.Feel(Mood.Surprised);
        await Say(friends[1], "CL_CultistBubbleText1", token);
        lily.Feel(Mood.Surprised);
        lily.Act(Stress);
        await Say(lily, "CL_GirlBubbleText1", token);
        june.GoTo(clearing.Mark(3.4f, 15), WalkStyle.Run, token).Detach();
        lily.GoTo(clearing.Mark(1, 15), WalkStyle.Run, token).Detach();
        await Wait.Seconds(1.4, token);

        await Show(Escaped, () =>
        {
            foreach (var friend in friends)
                friend.Hide();
            Film(stage.Point(0, Lot.Front + 2, 1.3f), new(17, 9, -22), seconds: 0);
            june.TeleportTo(stage.Mark(-.9f, Lot.Front + 2.4f, .4f, 20));
            lily.TeleportTo(stage.Mark(.9f, Lot.Front + 2.4f, -.4f, 20));
            june.Act("Cough");
            lily.Act("Kneel");
        }, token);
        await Wait.Seconds(1.6, token);
        await Talk("california_3_main_2", token,
            new(June, "CL_HeroText9", Mood.Worried, Thinking) { Emoji = Emoji.Wow },
            new(Lily, "CL_GirlText11", Mood.Calm) { ApplyToScene = false },
            new(June, "CL_HeroText10", Mood.Sad, HandsUp));
    }

    /// <summary>Ends with the title card of the beginning, which is now about the way home.</summary>
    protected override Task Curtain(CancellationToken token) => Show(Later, () => Studio.Camera.SetMainCamera(), token);
}
