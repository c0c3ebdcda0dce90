using static Game.PlayerDialogueAnimation;
using static Game.PlayerDialogueConfig;
using static Stories.Voices;

namespace Stories;

/// <summary>Victor steals 900 hats, none of which crackles, and is arrested for a turn signal.</summary>
public sealed class ArrestTutorial(Studio studio)
    : Episode(studio, PrefKeys.ArrestTutorialEnded, new(StateName.Nevada, Level: 5, Business: 5, BusinessLevel: 60) { IsPlanned = true }, Urgency.PatientScene)
{
    static readonly SceneShot Street = new(23.8f, 20.5f, -3), Near = new(21.5f, 18, -3), Reading = new(15.5f, 6, 7);
    static readonly TitleCard Later = new("ArrestLabel0", ArrestModels.TwoSlices), Closed = new("ArrestLabel1", ArrestModels.Closed);

    bool _isVictorSeen;

    protected override bool ShowsAll => true;
    protected override SoundRecipe Theme => Songs.BadGuy;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter(new ArrestTutorialContainer(Studio, Business.Site));
        var (june, lily) = (stage.Hero, stage.Girl);
        ClearRoad();
        Run.Hold(HideBow());
        Film(stage.CameraPoint, Street, seconds: 0);
        stage.ShowHeroes();
        await Wait.Seconds(2, token);
        await Say(lily, "GirlArrestBubbleText0", token);
        await Say(june, "HeroArrestBubbleText0", token);
        await stage.HeroesLeave(token);

        await Show(Later, () =>
        {
            stage.ShowGang();
            _isVictorSeen = true;
            Film(stage.PleaseDont, Reading, seconds: 0);
        }, token);
        await Wait.Seconds(2.2, token);
        Film(stage.CameraPoint, Street);
        await Wait.Seconds(1.6, token);
        await Talk(Model("arrest_1",
            new(BadGuy, "VictorArrestText0", Mood.Grin, HandsUp),
            new(Alvin, "GoonArrestText0", Mood.Worried, PointigUp),
            new(BadGuy, "VictorArrestText1", Mood.Smirk, CoolPose)) with { Blur = .15f }, token);
        await stage.Rummage(token);
        await stage.MoveInCops(token);
        await Say(stage.Turner, "OfficerBubbleText0", token);
        await stage.ShowGangFromCars(token);
        await Say(stage.Turner, "OfficerBubbleText1", token);
        await Talk("arrest_2", token,
            new(BadGuy, "VictorArrestText2", Mood.Angry, FistShake) { Emoji = Emoji.AngryAir },
            new(Turner, "OfficerArrestText0", Mood.Grumpy, TakeNotes));

        stage.ArrestAll();
        Film(stage.ClosePoint, Near);
        // June and Lily watch it with their pie, as at the movies.
        await stage.MoveInHeroes(token);
        await Wait.Seconds(.5, token);
        await Say(stage.Victor, "VictorBubbleText1", token);
        await Wait.Seconds(.3, token);
        await stage.ShowFeeling(Emoji.Angry, token, stage.Victor);
        await Say(stage.Turner, "OfficerBubbleText2", token);
        Film(stage.CameraPoint, Street);
        await Say(june, "HeroArrestBubbleText1", token);
        await Talk("arrest_3", token,
            new(June, "HeroArrestText0", Mood.Happy, EatPie),
            new(Turner, "OfficerArrestText1", Mood.Grumpy, TakeNotes),
            new(Turner, "OfficerArrestText2", Mood.Calm, TakeNotes));

        Studio.Music.FadeTo(Songs.Theme, loops: false);
        using (stage.Emote(Emoji.Cool, june))
            await stage.Escort(token);
        await stage.ShowFeeling(Emoji.Laughing, token, june, lily);
        await Talk("arrest_4", token,
            new(June, "HeroArrestBubbleText2", Mood.Happy, HandsUp),
            new(Lily, "GirlArrestBubbleText1", Mood.Smile, PointigUp),
            new(June, "HeroArrestBubbleText3", Mood.Starry, SurprisingIdle) { Emoji = Emoji.InLove },
            new(Lily, "GirlArrestBubbleText2", Mood.Kiss, BlowKiss),
            new(June, "HeroArrestBubbleText4", Mood.Worried),
            new(Lily, "GirlArrestBubbleText3", Mood.Worried, Thinking));
    }

    /// <summary>Takes away the nearest bow of light: a police car comes from where its foot stands.</summary>
    IDisposable HideBow()
    {
        var bow = Studio.Current.Level.Node.Find("neon bow");
        bow?.ActiveSelf = false;
        return R3.Disposable.Create(() => bow?.ActiveSelf = true);
    }

    /// <summary>
    /// Behind the title card, the street is swept and the traffic comes back. Whoever skips before Victor has come is back at once: there is
    /// nothing to celebrate yet.
    /// </summary>
    protected override Task Curtain(CancellationToken token) => _isVictorSeen ? Show(Closed, () => { }, token) : Task.CompletedTask;
}
