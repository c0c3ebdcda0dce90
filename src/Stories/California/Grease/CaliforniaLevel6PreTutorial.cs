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
        truck.Park(kerb.Mark(-4.6f, -3.8f, -90));
        Film(kerb.Point(0, 0, 1.8f), kerb.Shot(15, 11), seconds: 0);
        // The barrels wait where nobody sees them yet.
        foreach (var (carrier, (x, z)) in carriers.Zip([(3.4f, -2.3f), (4.7f, -2.3f), (3.6f, -.8f)]))
        {
            carrier.Carry(SyrupBarrel.Mesh);
            carrier.TeleportTo(kerb.Offstage(x, z, -90));
            carrier.Act("Hold");
        }
        await Task.WhenAll(dusty.WalkFromTo(kerb.Mark(-1.5f, -1.2f), kerb.Mark(-1.05f, 0, 140), token), june.RunFromTo(kerb.Mark(3, .5f), kerb.Mark(1.05f, 0, 220), token));
        Stow(carriers[0]).Detach();
        await Talk(Model("california_6_pre_1",
            new(Dusty, "CL_TruckerText5", Mood.Worried, HandsUp),
            new(June, "CL_HeroText24", Mood.Smirk, PointigUp),
            new(June, "CL_HeroText25", Mood.Happy) { Interlude = Load },
            new(Dusty, "CL_TruckerText6", Mood.Surprised, Inspect) { Object = Picture(Clues.EmptyBarrel) },
            new(Dusty, "CL_TruckerText7", Mood.Sad, HandsUp) { Emoji = Icon.Heart }) with { Blur = .1f }, token);
        Depart().Detach();
        await lily.RunFromTo(kerb.Offstage(-3.6f, 1.6f), kerb.Mark(-1.05f, .2f, 140), token);
        june.RotateToPoint(lily.Transform.Position);
        await Talk(Model("california_6_pre_2",
            new(Lily, "CL_GirlText18", Mood.Surprised, TakeNotes),
            new(June, "CL_HeroText26", Mood.Cool, CoolPose),
            new(June, "CL_HeroText27", Mood.Smirk, Thinking)) with { Blur = .2f }, token);

        // Barrel after barrel goes by behind the two. One is put down in front, for all to read.
        async Task Load(CancellationToken phase)
        {
            Stow(carriers[1]).Detach();
            await carriers[2].GoTo(kerb.Mark(0, -.5f, 180), WalkStyle.Carry, phase);
            carriers[2].Act(Idle);
            var barrel = kerb.Put(Clues.EmptyBarrel.ToModel(), 0, .5f, size: .44f, height: .5f);
            stage.Sounds.Play(Effects.Box, barrel.Transform.Position);
            _ = barrel.PunchScale(.2f, .5f, 4).Link(barrel);
            await Wait.Seconds(1.6, phase);
            carriers[2].GoTo(kerb.Mark(13, -1.5f, 90), WalkStyle.Walk, token).Detach();
        }

        async Task Stow(SceneCharacter carrier)
        {
            await carrier.GoTo(kerb.Mark(-2.6f, -2.3f, -90), WalkStyle.Carry, token);
            stage.Sounds.Play(Effects.Box, carrier.Transform.Position);
            await carrier.Vanish(token);
        }

        async Task Depart()
        {
            await dusty.WalkTo(kerb.Mark(-3.6f, -2, -90), token);
            await dusty.Vanish(token);
            await truck.Drive(new PathPen(truck.Transform.Position, truck.Transform.Forward).To(kerb.At(-16, -3.8f), truck.Transform.Forward).Done(), 7, Ease.InQuad, token);
        }
    }
}
