using System.Numerics;
using static Game.PlayerDialogueAnimation;

namespace Stories;

/// <summary>
/// The stage of the arrest: the road beside June's pumps. Places are metres east of its middle, and south of the middle of the lot.
/// </summary>
sealed class ArrestTutorialContainer : Stage
{
    /// <summary>Hats within so many metres of Victor are squeezed flat.</summary>
    const float Squeezing = 3.1f;

    static readonly CarPaint Teal = new(Color.Hex(0x2FA89C), Color.White), White = new(Color.Hex(0xF4F6FC), Color.White);
    static readonly CarPaint Purple = new(Color.Hex(0x6A3CC0), Color.Hex(0xF5B62A));

    /// <summary>Where each police car stops, and which way; where it comes from, and on which side of the road.</summary>
    static readonly (float East, float South, float Heading, float From, float Lane)[] Patrol =
        [(-3.1f, -6.1f, 138, -70, -1.8f), (3.5f, -5.2f, 318, 62, 4.6f), (-2.6f, -15, 160, -84, -2.4f), (2.4f, -15.5f, 205, -84, 1.6f)];

    /// <summary>
    /// Where the officers stand, and how far behind the middle of his car each gets out. Turner comes first, with the second car; the next one comes
    /// with the first, and so on by turns.
    /// </summary>
    static readonly (float East, float South, float Seat)[] Officers =
    [
        (2.6f, -3.2f, .2f), (-1.2f, -5.4f, -.5f), (1.4f, -5.6f, -.6f), (-4.3f, -3, 0), (4.5f, -2.2f, 1), (-5, -.4f, .8f), (5.2f, .3f, 1.8f), (-.75f, -7.5f, .4f),
    ];

    readonly SceneCar _truck, _jeep;
    readonly SceneCar[] _patrol;
    readonly SceneCharacter[] _officers;
    readonly Node _load;

    public ArrestTutorialContainer(Studio studio, Site site) : base(studio, site)
    {
        (Victor, Alvin, Driver) = (Add(Victor.Make()), Add(Voices.Alvin), Add(Players.Driver));
        _officers = [Add(Voices.Turner), .. Enumerable.Range(1, Officers.Length - 1).Select(i => Add(Players.Officer(i)))];
        _truck = Add(new(new HatTruckModel()), Teal).Park(Road.Parked(1.7f, -11.8f, 42));
        _truck.Body.Add(_load = ArrestModels.Show(ArrestModels.Load));
        _jeep = Add(new(Cars.Suv), Purple);
        _patrol = [.. Patrol.Select(_ => Add(new(new PoliceCarModel()), White))];
        foreach (var car in _patrol)
            car.Node.Add(PoliceLight.Make(studio.Camera.WorldCamera));
        Put(ArrestModels.Show(ArrestModels.PleaseDont), Road.Parked(-1.95f, -11.4f, -6), .86f);
        PleaseDont = Point(Road.At(-1.75f, -11.4f) + Vector3.UnitY * 2.5f);
        CameraPoint = Point(Road.At(-.3f, -2.4f) + Vector3.UnitY * 2.9f);
        ClosePoint = Point(Road.At(.3f, .8f) + Vector3.UnitY * 2.1f);
    }

    public Victor Victor { get; }
    public SceneCharacter Alvin { get; }
    public SceneCharacter Driver { get; }
    public SceneCharacter Turner => _officers[0];

    /// <summary>What the camera looks at: the whole street, or only the people in its middle.</summary>
    public Transform CameraPoint { get; }
    public Transform ClosePoint { get; }

    /// <summary>The sign on the truck, which the camera shows before anybody reads it.</summary>
    public Transform PleaseDont { get; }

    static Vector2 VictorsPlace => new(0, 1.2f);
    Pose AlvinsPlace => Place(2.7f, .7f, .4f, 3.6f);
    Pose DriversPlace => Place(3.8f, -.4f, .4f, 3.6f);

    public void ShowHeroes()
    {
        Hero.TeleportTo(Place(-1.1f, 1.4f, .3f, 3.2f));
        Girl.TeleportTo(Place(.5f, 1.2f, -.6f, 3.2f));
        Girl.Act(Thinking);
    }

    /// <summary>June and Lily walk to the diner, without looking back.</summary>
    public async Task HeroesLeave(CancellationToken token)
    {
        Hero.RotateToPoint(Girl.Transform.Position);
        await Wait.Seconds(.4, token);
        await Task.WhenAll(Hero.WalkTo(Place(-6, 3.4f, -9, 3.4f), token), Girl.WalkTo(Place(-5, 4.6f, -9, 4.6f), token));
    }

    public void ShowGang()
    {
        Hero.Hide();
        Girl.Hide();
        _jeep.Park(Road.Parked(-2.2f, -19, 186));
        Victor.TeleportTo(Place(-.4f, 1.1f, .8f, 3.6f));
        Alvin.TeleportTo(Place(1.2f, .6f, -.2f, 3));
        Driver.TeleportTo(Place(2.7f, -.4f, 0, 3));
    }

    /// <summary>Victor and Alvin search every hat. Those that don't crackle fly away.</summary>
    public async Task Rummage(CancellationToken token)
    {
        await Task.WhenAll(Victor.RunTo(Place(.2f, -8.6f, 1.2f, -11), token), Alvin.RunTo(Place(-1, -10, 1, -11.6f), token));
        Victor.Act("Search");
        Alvin.Act("Search");
        await Scatter(token);
    }

    /// <summary>All police cars arrive at once, and the officers take their places.</summary>
    public async Task MoveInCops(CancellationToken token)
    {
        HearSiren();
        await Task.WhenAll(_patrol.Zip(Patrol, (car, way) =>
            car.ArriveAt(Road.Parked(way.East, way.South, way.Heading), way.From, token, speed: 18, way.Lane)));
        Sounds.Play(Effects.Door, ClosePoint.Position);
        foreach (var (number, (officer, place)) in _officers.Zip(Officers).Index())
        {
            var car = _patrol[(number + 1) % 2].Transform;
            var side = MathF.Sign(car.ToLocal(Road.At(place.East, place.South)).X);
            officer.TeleportTo(Pose.Facing(car.ToWorld(new(side * 1.5f, 0, place.Seat)), car.Position));
            officer.Act("ExitingCar");
        }
        await Wait.Seconds(1.2, token);
        await Task.WhenAll(_officers.Zip(Officers, (officer, place) => officer.RunTo(Place(place.East, place.South, 0, 4), token)));
    }

    public async Task ShowGangFromCars(CancellationToken token)
    {
        await Task.WhenAll(Victor.WalkTo(Place(VictorsPlace.X, VictorsPlace.Y, .2f, 4), token), Turner.WalkTo(Place(1.5f, 1, .4f, 3.4f), token),
            Alvin.RunTo(AlvinsPlace, token), Driver.WalkTo(DriversPlace, token));
    }

    /// <summary>Victor is arrested, and goes on wringing his hands.</summary>
    public void ArrestAll()
    {
        Node.Add(Searchlight.Make(Road.At(VictorsPlace.X, VictorsPlace.Y)));
        Victor.Act(Wring);
        Victor.Feel(Mood.Angry);
        Turner.Act(TakeNotes);
        foreach (var goon in new[] { Alvin, Driver })
            goon.Act("Scared");
    }

    /// <summary>June and Lily come back with the rest of their pie.</summary>
    public async Task MoveInHeroes(CancellationToken token)
    {
        await Task.WhenAll(Hero.RunFromTo(Offstage(Place(-6.5f, 3.6f, 0, 3)), Place(-2.1f, 1.8f, -.6f, 4), token),
            Girl.RunFromTo(Offstage(Place(-7.6f, 2.4f, 0, 2)), Place(-1.15f, 1, -.2f, 4), token));
        Hero.Act(EatPie);
        Girl.Act(EatPie);
    }

    /// <summary>The prisoners are led into the cars, which drive off one after the other, and signal.</summary>
    public async Task Escort(CancellationToken token)
    {
        await Task.WhenAll(
            Lead(Victor, _officers[1], 2.2f, -3.4f), Lead(Alvin, _officers[2], 2.6f, -3.6f), Lead(Driver, _officers[4], 3, -3.2f), Lead(Turner, null, 2.3f, -3),
            Lead(_officers[6], null, 4.6f, -3.2f), Lead(_officers[3], null, -3.9f, -4.2f), Lead(_officers[5], null, -4.3f, -3.9f), Lead(_officers[7], null, -1.5f, -6.9f));
        HearSiren();
        // The cars drive around those who are left in the middle.
        _patrol[1].DriveOff(70, token, speed: 13, (4.6f, 4)).Detach();
        _patrol[0].DriveOff(70, token, speed: 13, (-4.6f, 4)).Detach();

        async Task Lead(SceneCharacter prisoner, SceneCharacter? officer, float east, float south)
        {
            await Task.WhenAll(prisoner.GoTo(Place(east, south, east, south - 2), officer is null ? WalkStyle.Walk : WalkStyle.Sad, token),
                officer?.WalkTo(Place(east + .7f, south, east, south), token) ?? Task.CompletedTask);
            await prisoner.Vanish(token);
            if (officer is not null)
                await officer.Vanish(token);
        }
    }

    /// <summary>The sirens belong to the music. Whoever has switched that off doesn't hear them.</summary>
    void HearSiren()
    {
        if (Runtime.Current.Audio.MusicVolume > 0)
            Sounds.Play(Effects.Siren, ClosePoint.Position);
    }

    /// <summary>Each hat flies to a place where no other lies, and nobody stands.</summary>
    async Task Scatter(CancellationToken token)
    {
        var (random, taken) = (new Random(5), new List<Vector2>());
        for (var i = 0; i < 1400 && taken.Count < 46; i++)
        {
            var place = new Vector2(random.NextSingle() * 8.4f - 4.2f, random.NextSingle() * 12.5f - 7.5f);
            if (taken.Any(other => Vector2.Distance(other, place) < .8f) || IsStoodOn(place))
                continue;
            taken.Add(place);
            var isFlat = Vector2.Distance(place, VictorsPlace) < Squeezing || taken.Count % 4 == 0;
            Throw(isFlat ? ArrestModels.Squeezed : ArrestModels.Hat, Road.At(place.X, place.Y), random.Next(360));
            await Wait.Seconds(.07, token);
        }
        _load.ActiveSelf = false;
    }

    static bool IsStoodOn(Vector2 place) =>
        new[] { VictorsPlace, new(1.5f, 1), new(2.7f, .7f), new(3.8f, -.4f), new(-2.1f, 1.8f), new(-1.15f, 1) }.Any(stands => Vector2.Distance(stands, place) < .75f)
        || Patrol.Any(car => Vector2.Distance(new(car.East, car.South), place) < 2.3f);

    void Throw(Mesh mesh, Vector3 to, float turn)
    {
        var hat = ArrestModels.Show(mesh);
        Node.Add(hat);
        var from = _truck.Transform.ToWorld(new(0, 2.4f, 1.4f));
        hat.Transform.SetPose(from, Rotations.Yaw(turn));
        _ = Tween.Between(0, 1, .8f, way =>
        {
            hat.Transform.Position = Vector3.Lerp(from, to, way) + Vector3.UnitY * 9 * way * (1 - way);
            hat.Transform.Rotation = Rotations.Euler(0, turn + 360 * way, 0);
        }, hat).Ease(Ease.Linear).Link(hat);
    }

    Pose Place(float east, float south, float lookEast, float lookSouth) => Road.Mark(east, south, lookEast, lookSouth);
}
