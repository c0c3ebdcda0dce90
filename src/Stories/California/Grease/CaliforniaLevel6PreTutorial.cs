using static Game.PlayerDialogueAnimation;
using static Stories.Voices;

namespace Stories;

/// <summary>The big pump squeaks, and Dusty is sent for grease. June has 400 gallons of something very smooth.</summary>
public sealed class CaliforniaLevel6PreTutorial(Studio studio)
    : Episode(studio, PrefKeys.CaliforniaLevel6PreTutorialEnded, new(StateName.California, Level: 5, Business: 0, BusinessLevel: 15))
{
    protected override SoundRecipe Theme => Songs.Cult;

    protected override async Task Act(CancellationToken token)
    {
        var stage = Enter();
        var (june, lily, dusty, truck) = (stage.Hero, stage.Girl, stage.Add(Dusty), stage.AddDustysTruck(isWashed: false));
        SceneCharacter[] carriers = [.. Crowd.Workers(Color.Hex(0xE8392F)).Take(3).Select(stage.Add)];
        ClearRoad();
        HideCrew();

        var kerb = new Vista(stage, stage.Site.At(3.4f, Lot.Front + 3), yaw: 52);
        var arrival = truck.ArriveAt(stage.Road.Kerb(8.4f, flow: -1), from: 62, token, speed: 10);
        Film(kerb.Point(-.3f, 0, 1.9f), kerb.Shot(20, 13), seconds: 0);
        await arrival;
        await stage.GetOut(truck.Transform, token, dusty);
        await Task.WhenAll(dusty.WalkTo(kerb.Mark(-1.3f, -.4f, 130), token), june.RunFromTo(stage.Door, kerb.Mark(.9f, -.4f, 230), token));
        await Talk(Model("california_6_pre_1",
            new(Dusty, "CL_TruckerText5", Mood.Worried, HandsUp),
            new(June, "CL_HeroText24", Mood.Smirk, PointigUp),
            new(June, "CL_HeroText25", Mood.Happy) { Interlude = Load },
            new(Dusty, "CL_TruckerText6", Mood.Surprised, Inspect),
            new(Dusty, "CL_TruckerText7", Mood.Sad, HandsUp) { Emoji = Icon.Heart }) with { Blur = .1f }, token);
        await stage.GetIn(truck.Transform, WalkStyle.Walk, token, dusty);
        truck.DriveOff(to: -80, token).Detach();
        await lily.WalkFromTo(stage.Door, kerb.Mark(-.6f, -.2f, 100), token);
        june.RotateToPoint(lily.Transform.Position);
        await Talk(Model("california_6_pre_2",
            new(Lily, "CL_GirlText18", Mood.Surprised, TakeNotes),
            new(June, "CL_HeroText26", Mood.Cool, CoolPose),
            new(June, "CL_HeroText27", Mood.Smirk, Thinking)) with { Blur = .2f }, token);
        stage.Leave(june, lily);

        // Barrel after barrel goes by.
        Task Load(CancellationToken phase) => Task.WhenAll(carriers.Select(async (carrier, place) =>
        {
            await Wait.Seconds(1.4 * place, phase);
            carrier.Carry(SyrupBarrel.Mesh);
            carrier.TeleportTo(kerb.Mark(4.4f, 1.4f, -90));
            await carrier.GoTo(kerb.Mark(-3.3f, 1.2f, -90), WalkStyle.Carry, phase);
            stage.Sounds.Play(Effects.Box, carrier.Transform.Position);
            await carrier.Vanish(phase);
        }));
    }
}
