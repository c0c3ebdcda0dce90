using System.Numerics;
using static Game.PlayerDialogueAnimation;

namespace Stories;

/// <summary>
/// The stage of the arrest: the road beside June's pumps. Places are metres east of its middle, and south of the middle of the lot.
/// </summary>
sealed class ArrestTutorialContainer : TutorialContainer
{
    const float RoadHeight = .06f;

    /// <summary>The nearer to Victor, the flatter: within so many metres.</summary>
    const float Squeezing = 3.1f;

    static readonly CarPaint Teal = new(Color.Hex(0x2FA89C), Color.White), White = new(Color.Hex(0xF4F6FC), Color.White);
    static readonly CarPaint Purple = new(Color.Hex(0x6A3CC0), Color.Hex(0xF5B62A));

    /// <summary>Where each police car comes from, its last metres, and which way it stops. Degrees clockwise from north.</summary>
    static readonly (float East, float From, float To, float StopsAt, float Heading)[] Patrol =
        [(-1.8f, -70, -6.1f, -3.1f, 138), (2, 62, -5.2f, 3.5f, 318), (-2.4f, -84, -15, -2.6f, 160), (1.6f, -84, -15.5f, 2.4f, 205)];

    /// <summary>Turner comes first.</summary>
    static readonly (float East, float South)[] Officers =
        [(1.5f, 1), (-1.2f, -5.4f), (1.4f, -5.6f), (-4.3f, -3), (4.5f, -2.2f), (-5, -.4f), (5.2f, .3f), (-.1f, -7.6f)];

    readonly RoadCourse _road;
    readonly SceneCar _truck, _jeep;
    readonly SceneCar[] _patrol;
    readonly SceneCharacter[] _officers;
    readonly Camera _camera;
    readonly Node _load;

    public ArrestTutorialContainer(Studio studio, Site site) : base(studio, site)
    {
        (_road, _camera) = (studio.Current.Level.Map.Road, studio.Camera.WorldCamera);
        Girl = Add(Girl.Make());
        Victor = Add(Victor.Make());
        Alvin = Add(SceneCharacter.Make<SceneCharacter>(DialoguePlayerType.Goon));
        Driver = Add(SceneCharacter.Extra(Players.Driver));
        _officers = [Add(SceneCharacter.Make<SceneCharacter>(DialoguePlayerType.Cop)), .. Enumerable.Range(1, Officers.Length - 1).Select(i => Add(SceneCharacter.Extra(Players.Officer(i))))];
        _truck = Park(SceneCar.Make(new(new HatTruckModel()), Teal), 1.7f, -11.8f, 42);
        _truck.Body.Add(_load = ArrestModels.Show(ArrestModels.Load));
        _jeep = Park(SceneCar.Make(new(Cars.Suv), Purple), -2.2f, -19, 186);
        _jeep.Node.ActiveSelf = false;
        _patrol = [.. Patrol.Select(_ => Add(SceneCar.Make(new(new PoliceCarModel()), White)))];
        foreach (var car in _patrol)
        {
            car.Node.ActiveSelf = false;
            car.Node.Add(PoliceLight.Make(_camera));
        }
        var sign = ArrestModels.Show(ArrestModels.PleaseDont);
        sign.Transform.SetPose(On(-1.95f, -11.4f), Rotations.Yaw(-6));
        sign.Transform.LocalScale = new(.86f);
        Node.Add(sign);
        CameraPoint = Point(On(-.3f, -2.4f) + Vector3.UnitY * 2.9f);
        ClosePoint = Point(On(.1f, .8f) + Vector3.UnitY * 1.9f);
    }

    public Girl Girl { get; }
    public Victor Victor { get; }
    public SceneCharacter Alvin { get; }
    public SceneCharacter Driver { get; }
    public SceneCharacter Turner => _officers[0];

    /// <summary>The whole street, and those who matter on it.</summary>
    public Transform CameraPoint { get; }
    public Transform ClosePoint { get; }

    static Vector2 VictorsPlace => new(0, 1.2f);

    public void ShowHeroes()
    {
        Hero.TeleportTo(Place(-1.1f, 1.4f, .3f, 3.2f));
        Girl.TeleportTo(Place(.5f, 1.2f, -.6f, 3.2f));
        Girl.Act(Thinking);
    }

    /// <summary>To the diner, without looking back.</summary>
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
        _jeep.Node.ActiveSelf = true;
        Victor.TeleportTo(Place(-.4f, 1.1f, .8f, 3.6f));
        Alvin.TeleportTo(Place(1.2f, .6f, -.2f, 3));
        Driver.TeleportTo(Place(2.7f, -.4f, 0, 3));
    }

    /// <summary>They look into every single one. What doesn't crackle flies.</summary>
    public async Task Rummage(CancellationToken token)
    {
        await Task.WhenAll(Victor.RunTo(Place(.2f, -8.6f, 1.2f, -11), token), Alvin.RunTo(Place(-1, -10, 1, -11.6f), token));
        Victor.Act("Search");
        Alvin.Act("Search");
        await Scatter(token);
    }

    public async Task MoveInCops(CancellationToken token)
    {
        Sounds.Play(Effects.Siren, ClosePoint.Position);
        await Task.WhenAll(_patrol.Zip(Patrol, async (car, way) =>
        {
            car.Node.ActiveSelf = true;
            var heading = Vector3.Transform(-Vector3.UnitZ, Rotations.Yaw(way.Heading));
            var (start, end) = (On(way.East, way.From), On(way.StopsAt, way.To));
            var ahead = new Vector3(0, 0, MathF.Sign(way.To - way.From));
            var turn = On(way.East, way.To - ahead.Z * 9);
            await car.Drive(new PathPen(start, ahead).To(turn, ahead).To(end, heading).Done(), 3.2f + MathF.Abs(way.To) * .05f, Ease.OutQuad, token);
        }));
    }

    /// <summary>All at once, and with their hands on their hips.</summary>
    public void ShowCops()
    {
        Sounds.Play(Effects.Door, ClosePoint.Position);
        foreach (var (officer, place) in _officers.Zip(Officers))
            officer.TeleportTo(Place(place.East, place.South, 0, 4));
        Turner.TeleportTo(Place(2.6f, -3.2f, 0, 1));
    }

    public async Task ShowGangFromCars(CancellationToken token)
    {
        foreach (var goon in new[] { Alvin, Driver })
            goon.Act("Scared");
        await Task.WhenAll(Victor.WalkTo(Place(VictorsPlace.X, VictorsPlace.Y, .2f, 4), token), Turner.WalkTo(Place(1.5f, 1, .4f, 3.4f), token));
    }

    /// <summary>He can't stop. The handcuffs are in his way.</summary>
    public void ArrestAll()
    {
        Victor.Act(Wring);
        Victor.Feel(Mood.Angry);
        Turner.Act(TakeNotes);
        Alvin.TeleportTo(Place(2.7f, .7f, .4f, 3.6f));
        Alvin.Act("Scared");
        Driver.TeleportTo(Place(3.8f, -.4f, .4f, 3.6f));
        Driver.Act("Scared");
    }

    /// <summary>With what is left of the pie.</summary>
    public async Task MoveInHeroes(CancellationToken token)
    {
        await Task.WhenAll(Hero.RunFromTo(Place(-6.5f, 3.6f, 0, 3), Place(-2.5f, 1.8f, -.6f, 4), token),
            Girl.RunFromTo(Place(-7.6f, 2.4f, 0, 2), Place(-1.4f, 1.1f, -.2f, 4), token));
        Hero.Act(EatPie);
        Girl.Act(EatPie);
    }

    /// <summary>One after the other into the cars, and they signal.</summary>
    public async Task Escort(CancellationToken token)
    {
        await Task.WhenAll(
            Lead(Victor, _officers[1], 2.2f, -3.4f), Lead(Alvin, _officers[2], 2.6f, -3.6f), Lead(Driver, _officers[4], 3, -3.2f), Lead(Turner, null, 2.3f, -3));
        foreach (var officer in _officers)
            officer.Hide();
        Sounds.Play(Effects.Siren, ClosePoint.Position);
        Depart(_patrol[1], 70, token).Detach();
        Depart(_patrol[0], 70, token).Detach();

        async Task Lead(SceneCharacter prisoner, SceneCharacter? officer, float east, float south)
        {
            officer?.WalkTo(Place(east + .7f, south, east, south), token).Detach();
            await prisoner.GoTo(Place(east, south, east, south - 2), officer is null ? WalkStyle.Walk : WalkStyle.Sad, token);
            await prisoner.Vanish(token);
        }
    }

    Task Depart(SceneCar car, float south, CancellationToken token)
    {
        var start = car.Transform.Position;
        var forward = Vector3.Transform(-Vector3.UnitZ, car.Transform.Rotation);
        var side = start.X < _road.X(start.Z) ? -1 : 1;
        var path = new PathPen(start, forward).To(On(side * 4.6f, 4), Vector3.UnitZ).To(On(-1.8f, 20), Vector3.UnitZ).Straight(On(-1.8f, south)).Done();
        return car.Drive(path, 6, Ease.InQuad, token);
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
            Throw(isFlat ? ArrestModels.Squeezed : ArrestModels.Hat, On(place.X, place.Y), random.Next(360));
            await Wait.Seconds(.07, token);
        }
        _load.ActiveSelf = false;
    }

    static bool IsStoodOn(Vector2 place) =>
        new[] { VictorsPlace, new(1.5f, 1), new(2.7f, .7f), new(3.8f, -.4f), new(-2.5f, 1.8f), new(-1.4f, 1.1f) }.Any(stands => Vector2.Distance(stands, place) < .75f)
        || Patrol.Any(car => Vector2.Distance(new(car.StopsAt, car.To), place) < 2.3f);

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

    SceneCar Park(SceneCar car, float east, float south, float heading)
    {
        car.Transform.SetPose(On(east, south), Rotations.Yaw(heading));
        return Add(car);
    }

    Vector3 On(float east, float south) => _road.At(east, Site.Center.Z + south, RoadHeight);

    Pose Place(float east, float south, float lookEast, float lookSouth) => Pose.Facing(On(east, south), On(lookEast, lookSouth));
}
