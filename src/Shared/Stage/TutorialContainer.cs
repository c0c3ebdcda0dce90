using System.Numerics;

namespace Shared;

/// <summary>
/// The stage of a scene: its people, props and marks. Marks are measured on a lot, towards the road and to the south, so that the
/// stage fits wherever the lot lies.
/// </summary>
public abstract class TutorialContainer : IDisposable
{
    bool _isLeaving;

    protected TutorialContainer(Studio studio, Site site)
    {
        (Site, Sounds, Node) = (site, studio.Sounds, new(GetType().Name));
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
    public Hero Hero { get; }

    /// <summary>Something else has destroyed the stage while it is being played on.</summary>
    public event Action? Lost;

    protected Site Site { get; }
    protected StationSounds Sounds { get; }

    /// <summary>Where people come out of the shop, and go back in.</summary>
    protected Pose Door => Mark(-Site.ToRoad, -2.6f, -Site.ToRoad, 0);

    /// <summary>They go into the shop, also when the scene is over meanwhile. The stage goes with the last of them.</summary>
    public void Leave(params SceneCharacter[] people)
    {
        _isLeaving = true;
        WalkOff().Detach();

        async Task WalkOff()
        {
            await Task.WhenAll(people.Select(async (person, place) =>
            {
                await Wait.Seconds(.7 * place, person.Token);
                await person.WalkTo(Door, person.Token);
                await person.Vanish(person.Token);
            }));
            Node.Destroy();
        }
    }

    /// <summary>A face pops up over somebody's head every second, until the result is disposed or the stage is gone.</summary>
    public IDisposable Emote(SceneCharacter person, Sprite face)
    {
        var loop = new Sequence().Link(Node).Forever().Interval(1)
            .Call(() => Fx.Play(Node, Fx.Pop(face, 1.3f), person.DialoguePoint.Position + Vector3.UnitY * .4f));
        return R3.Disposable.Create(() => loop.Kill());
    }

    public void Dispose()
    {
        if (_isLeaving)
            return;
        _isLeaving = true;
        if (Node.Exists())
            Node.Destroy();
    }

    protected T Add<T>(T part) where T : Component
    {
        Node.Add(part.Node);
        return part;
    }

    /// <summary>An effect that waits to be played.</summary>
    protected ParticleSystem Add(ParticleSystem effect, Vector3 place)
    {
        Point(place).Node.Add(effect);
        return effect;
    }

    /// <summary>Something for a camera to look at.</summary>
    protected Transform Point(Vector3 place)
    {
        var point = new Node("point");
        Node.Add(point);
        point.Transform.Position = place;
        return point.Transform;
    }

    protected Pose Mark(float x, float z, float lookX, float lookZ) => Pose.Facing(Site.At(x, z), Site.At(lookX, lookZ));
}
