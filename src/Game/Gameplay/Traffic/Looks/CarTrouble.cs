using System.Numerics;

namespace Game;

/// <summary>What is wrong with a car until the business that it goes to has seen to it, and how it shines when it was polished or tuned.</summary>
public sealed class CarTrouble(TrafficCar car) : Component
{
    const float Limp = 4.5f;

    ICurrentLevel _level;
    Node? _mud, _engine, _glitter;

    /// <summary>The engine burns.</summary>
    public bool IsBroken { get; private set; }

    Vector3 Bonnet => new(0, 1, .55f - car.Kind.Front);

    public void Construct(ICurrentLevel level) => _level = level;

    /// <summary>Gives the car a reason to go to a business.</summary>
    public void Begin(StationType station)
    {
        if (station == StationType.CarWash)
            Show(ref _mud, default,
                () => new("mud") { new MeshRenderer { Mesh = Mud.On(car.Kind.Model), Material = SignPainter.Material, Moves = true, CastsShadow = false } });
        else if (station == StationType.CarService)
            Break();
        else if (station == StationType.TireService)
            car.FakeCar.Limp = Limp;
    }

    public void Break()
    {
        IsBroken = true;
        Show(ref _engine, Bonnet, () => new("engine") { Fx.Fumes(), new Node("fire") { Fx.Fire() } });
    }

    public void Repair()
    {
        if (_engine is { IsActive: true })
            Fx.Play(Node, Fx.Dust(new(.8f, .2f, .6f), Color.White), Transform.ToWorld(Bonnet));
        Clear();
    }

    /// <summary>Makes the car glitter for the rest of its visit.</summary>
    public void SetTuned() => Show(ref _glitter, new(0, 1.2f, 0), () => new("glitter") { Fx.Glitter(new(car.Kind.Width, .8f, car.Kind.Front * 2)) });

    /// <summary>Called when the visit is over. A scene may hide the car before.</summary>
    internal void Forget()
    {
        Clear();
        _glitter?.ActiveSelf = false;
    }

    void Clear()
    {
        (IsBroken, car.FakeCar.Limp) = (false, 0);
        _mud?.ActiveSelf = false;
        _engine?.ActiveSelf = false;
    }

    /// <summary>Parts are made when they are first needed, and only where somebody looks.</summary>
    void Show(ref Node? part, Vector3 place, Func<Node> make)
    {
        if (!_level.Level.IsDressed)
            return;
        if (part is null)
        {
            part = make();
            foreach (var effect in part.All<ParticleSystem>())
                effect.PlaysWhenEnabled = true;
            Node.Add(part);
        }
        (part.ActiveSelf, part.Transform.LocalPosition) = (true, place);
    }
}
