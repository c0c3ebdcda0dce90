using System.Numerics;
using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>June joins the Friends under a foam head, so the hat stays with Lily. There it crackles.</summary>
public sealed class CaliforniaLevel6MainTutorial(Studio studio)
    : Episode(studio, PrefKeys.CaliforniaLevel6MainTutorialEnded, new(StateName.California, Level: 5, Business: 4, BusinessLevel: 100) { IsPlanned = true })
{
    static readonly PlayerDialogueConfig Disguised = June with { Look = Cast.JuneUnmasked };

    static readonly TitleCard
        Later = new("CaliforniaLabel0", () => new("head") { Foam.Loose().Turned(180) }),
        Opened = new("CaliforniaLabel1", () => new("lining") { Picnic.OpenHat.Standing(), Picnic.Scissors.Standing().At(-.9f, .75f, .3f).Scaled(1.8f) });

    protected override bool ShowsAll => true;

    protected override async Task Act(CancellationToken token)
    {
        using var music = Run.Take(() => Studio.Music.FadeTo(Songs.Cult), Studio.Music.FadeToBack);
        var stage = Enter();
        var (june, lily, car) = (stage.Hero, stage.Girl, stage.AddJunesCamper());
        ClearRoad();
        HideCrew();
        Film(stage.Point(0, Lot.Front + 2, 2.2f), new(19, 13, -5), seconds: 0);
        await Wait.Seconds(.1, token);
        await Meet(stage, token);
        june.ChangeInto(Cast.JuneUnmasked);
        lily.Carry(LooseHat.Mesh);
        lily.Act("Hold");
        var arrival = car.ArriveAt(stage.Road.Kerb(14, flow: -1), from: 60, token);
        await Talk("california_6_main_1", token,
            new(Disguised, "CL_HeroText28", Mood.Happy, HandsUp),
            new(Lily, "CL_GirlText19", Mood.Surprised, Wring) { ApplyToScene = false });
        lily.Act("Hold");
        await arrival;
        stage.Sounds.Play(Effects.Horn, car.Transform.Position);
        Fx.Play(stage.Node, Fx.Puff(), june.DialoguePoint.Position);
        june.ChangeInto(Cast.JuneInDisguise);
        await Wait.Seconds(1, token);
        await stage.GetIn(car.Transform, WalkStyle.Run, token, june);
        car.DriveOff(to: -80, token).Detach();
        await Wait.Seconds(1, token);

        var conrad = stage.Add(Conrad);
        SceneCharacter[] friends = [.. Enumerable.Range(1, 4).Select(number => stage.Add(Friends.Member(number)))];
        Field field = null!;
        await Show(Later, () =>
        {
            lily.Hide();
            Clear(Field.IsInTheWay);
            field = new(stage);
            Gather(field.View, conrad, friends);
            Film(field.View.Point(-3.85f, -13.5f, 1.9f), field.View.Shot(12.5f, 6), seconds: 0);
        }, token);
        // Leaves time to read the sign.
        await Wait.Seconds(2.2, token);
        Film(field.View.Point(0, 0, 4.1f), field.View.Shot(23, 9));
        await Wait.Seconds(1.4, token);
        await Betray(stage, field, conrad, friends, token);

        music.Dispose();
        Studio.Music.FadeTo(Songs.ConradAtHome, loops: false);
        await Show(Opened, () =>
        {
            field.Dispose();
            Array.ForEach([conrad, .. friends], person => person.Hide());
            Run.Hold(new SceneLight(Studio, PicnicTable.Evening));
            var table = PicnicTable.Set(stage);
            Film(table.Point(0, 0, 2.85f), table.Shot(13.4f, 4), seconds: 0);
        }, token);
        await Wait.Seconds(7, token);
    }

    static void Gather(Vista field, SceneCharacter conrad, SceneCharacter[] friends)
    {
        conrad.TeleportTo(field.Mark(1.5f, 3.4f, 200));
        foreach (var (number, (x, z, turn)) in new[] { (-2.4f, .6f, 150f), (2.3f, -3.2f, 206), (-1.2f, -3.6f, 170), (.7f, -5.2f, 186) }.Index())
        {
            friends[number].TeleportTo(field.Mark(x, z, turn));
            friends[number].Act("HoldTorch");
        }
    }

    async Task Betray(Stage stage, Field field, SceneCharacter conrad, SceneCharacter[] friends, CancellationToken token)
    {
        var (june, view) = (stage.Hero, field.View);
        var arriving = june.WalkFromTo(view.Mark(-12, 4.6f), view.Mark(-.6f, 3.2f, 180), token);
        conrad.Feel(Mood.Happy);
        conrad.Act("Cheer");
        await Say(conrad, "CL_ConradBubbleText1", token);
        conrad.Act(PointigUp);
        await Wait.Seconds(.4, token);
        await Say(conrad, "CL_ConradBubbleText2", token);
        await arriving;
        conrad.RotateToPoint(june.Transform.Position);
        conrad.Act("Point");
        await Say(conrad, "CL_ConradBubbleText3", token);

        field.Alarm();
        await field.Swallow(token);
        field.Behead(june);
        june.Feel(Mood.Surprised);
        june.Act(Surprising1);
        foreach (var friend in friends)
        {
            friend.Act(Idle);
            friend.RotateToPoint(june.Transform.Position);
        }
        foreach (var friend in friends)
        {
            // Long enough for all four to ask at once.
            Studio.Bubbles.SayAsync(friend.DialoguePoint, "CL_QuestionBubble", 2.3, token).Detach();
            await Wait.Seconds(.35, token);
        }
        await Wait.Seconds(2, token);

        june.Feel(Mood.Happy);
        june.Act(HandsUp);
        await Say(june, "CL_HeroBubbleText10", token);
        june.GoTo(view.Mark(-8, 6), WalkStyle.Run, token).Detach();
        field.Spout();
        await Wait.Seconds(1.2, token);
        conrad.RotateToPoint(view.At(0, 20));
        conrad.Act(Thinking);
        conrad.Feel(Mood.Calm);
        Film(stage.Point(conrad.Transform.Position + Vector3.UnitY * 2.4f), view.Shot(16, 8), seconds: 1.2f);
        await Wait.Seconds(1, token);
        await Say(conrad, "CL_ConradBubbleText4", token);
        await Wait.Seconds(1.8, token);
    }
}
