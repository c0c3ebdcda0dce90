using System.Numerics;

namespace Shared;

/// <summary>
/// Where a scene plays: its people, cars and props, and the marks that they go to. Marks are measured on a lot, towards the road and to the
/// south, so that a scene fits wherever the lot lies; those on the <see cref="Road"/> from its middle. All that is on the stage goes with the
/// scene.
/// </summary>
public class Stage : IDisposable
{
    /// <summary>Seconds that somebody takes to get out, and to button his jacket.</summary>
    const double GettingOut = 1.2;

    readonly LevelMap _map;
    readonly MCamera _camera;
    readonly List<SceneCharacter> _actors = [];
    bool _isLeaving;

    public Stage(Studio studio, Site site)
    {
        (Site, Sounds, Node, _map, _camera) = (site, studio.Sounds, new(GetType().Name), studio.Current.Level.Map, studio.Camera);
        Road = new(studio.Current.Level, site.Center);
        studio.Current.Level.Node.Add(Node);
        if (studio.Current.Level.Plan.Light.Glow >= ActorLight.Night)
            Node.Add(new ActorLight());
        Hero = Add(Hero.Make());
        Hero.Token.Register(() =>
        {
            if (!_isLeaving)
                Lost?.Invoke();
        });
    }

    public Node Node { get; }
    public Site Site { get; }
    public SceneRoad Road { get; }
    public Hero Hero { get; }
    public Girl Girl => field ??= Add(Girl.Make());

    /// <summary>All people on the stage, and those who are still to come.</summary>
    public IReadOnlyList<SceneCharacter> Actors => _actors;

    /// <summary>The stage is gone, or about to go.</summary>
    public bool IsOver => _isLeaving || !Node.Exists();

    /// <summary>Fires when something else destroys the stage in the middle of a scene.</summary>
    public event Action? Lost;

    /// <summary>The door through which people come out of the shop, and go back in.</summary>
    public Pose Door => Mark(-Site.ToRoad, -2.6f, -Site.ToRoad, 0);

    public StationSounds Sounds { get; }

    /// <summary>Adds somebody with lines of his own.</summary>
    public SceneCharacter Add(PlayerDialogueConfig voice) => Add(SceneCharacter.Make(voice));

    /// <summary>Adds somebody who has nothing to say.</summary>
    public SceneCharacter Add(PersonLook extra) => Add(SceneCharacter.MakeExtra(extra));

    /// <summary>Adds a car that waits to arrive, or to be parked.</summary>
    public SceneCar Add(CarKind kind, CarPaint paint) => Add(SceneCar.Make(Road, kind, paint));

    public T Add<T>(T part) where T : Component
    {
        Node.Add(part.Node);
        if (part is SceneCharacter person)
            _actors.Add(person);
        return part;
    }

    /// <summary>Adds an effect that waits to be played.</summary>
    public ParticleSystem Add(ParticleSystem effect, Vector3 place)
    {
        Point(place).Node.Add(effect);
        return effect;
    }

    public Node Put(Node thing, Pose place, float size = 1)
    {
        thing.Transform.SetPose(place.Position, place.Rotation);
        thing.Transform.LocalScale = new(size);
        Node.Add(thing);
        return thing;
    }

    public Pose Mark(float x, float z, float lookX, float lookZ) => Pose.Facing(Site.At(x, z), Site.At(lookX, lookZ));

    /// <summary>Where somebody waits, or comes from, beside the picture that was filmed last. In a wide window, that is further out.</summary>
    /// <param name="place">The place in an upright window.</param>
    public Pose Offstage(Pose place) => place with { Position = _camera.Beside(place.Position) };

    /// <summary>A part of the level, measured as its sights are: metres east of the road, and to the south.</summary>
    /// <param name="yaw">The direction from which the camera sees it.</param>
    public Vista Vista(float east, float south, float yaw) => new(this, new(_map.Road.X(south) + east, 0, south), yaw);

    /// <summary>Something for a camera to look at.</summary>
    public Transform Point(Vector3 place)
    {
        var point = new Node("point");
        Node.Add(point);
        point.Transform.Position = place;
        return point.Transform;
    }

    /// <inheritdoc cref="Point(Vector3)"/>
    public Transform Point(float x, float z, float height) => Point(Site.At(x, z, height));

    /// <summary>Lets people get out of a car, all at the same moment: the first on the left, the second on the right, the next behind them.</summary>
    public async Task GetOut(Transform car, CancellationToken token, params SceneCharacter[] people)
    {
        Sounds.Play(Effects.Door, car.Position);
        foreach (var (number, person) in people.Index())
        {
            person.TeleportTo(DoorOf(car, number));
            person.Act("ExitingCar");
        }
        await Wait.Seconds(GettingOut, token);
    }

    /// <summary>Sends each of them to his door of the car, and in.</summary>
    public async Task GetIn(Transform car, WalkStyle style, CancellationToken token, params SceneCharacter[] people)
    {
        await Task.WhenAll(people.Select(async (person, number) =>
        {
            await person.GoTo(DoorOf(car, number), style, token);
            await person.Vanish(token);
        }));
        Sounds.Play(Effects.Door, car.Position);
    }

    /// <summary>
    /// Lets some people walk into the shop, even after the scene has ended. The stage goes with the last of them; all others vanish at once.
    /// </summary>
    public void Leave(params SceneCharacter[] people)
    {
        _isLeaving = true;
        foreach (var other in _actors.Except(people))
            other.Hide();
        WalkOff().Detach();

        async Task WalkOff()
        {
            await Task.WhenAll(people.Where(person => person.Node.ActiveSelf).Select(async (person, place) =>
            {
                await Wait.Seconds(.7 * place, person.Token);
                await person.WalkTo(Door, person.Token);
                await person.Vanish(person.Token);
            }));
            Node.Destroy();
        }
    }

    /// <summary>A face pops up over people's heads every second, until the result is disposed or the stage is gone.</summary>
    public IDisposable Emote(Sprite face, params SceneCharacter[] people)
    {
        var loop = new Sequence().Link(Node).Forever().Call(() =>
        {
            foreach (var person in people)
                Fx.Play(Node, Fx.Pop(face, 1.3f), person.DialoguePoint.Position + Vector3.UnitY * .4f);
        }).Interval(1);
        return R3.Disposable.Create(() => loop.Kill());
    }

    /// <summary>A face pops up over people's heads twice. Ends when it is gone, so that it doesn't hang over what they say next.</summary>
    public async Task ShowFeeling(Sprite face, CancellationToken token, params SceneCharacter[] people)
    {
        using (Emote(face, people))
            await Wait.Seconds(1.9, token);
        await Wait.Seconds(.6, token);
    }

    public void Dispose()
    {
        if (_isLeaving)
            return;
        _isLeaving = true;
        if (Node.Exists())
            Node.Destroy();
    }

    /// <summary>People use the rear doors first: at a pump, something may stand beside the front ones.</summary>
    static Pose DoorOf(Transform car, int number) => Pose.Facing(car.ToWorld(new(number % 2 == 0 ? -1.5f : 1.5f, 0, .9f - number / 2 * 1.1f)), car.Position);
}
