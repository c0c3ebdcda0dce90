using System.Numerics;
using Engine;
using R3;

namespace Game;

/// <summary>What is wrong with a car until the business that it goes to has seen to it.</summary>
public sealed class CarTrouble : Component
{
    const float Limp = 4.5f;

    readonly TrafficCar _car;
    ICurrentLevel _level;
    Node? _mud;
    ParticleSystem? _smoke;

    public CarTrouble(TrafficCar car)
    {
        _car = car;
        car.Assigned += Begin;
        car.Relieved += End;
    }

    public void Construct(ICurrentLevel level) => _level = level;

    void Begin(StationType station)
    {
        End();
        if (!_level.Level.IsDressed)
            return;
        switch (station)
        {
            case StationType.CarWash:
                (_mud ??= Add(new MeshRenderer { Mesh = Mud.On(_car.Kind.Model), Material = SignPainter.Material, Moves = true, CastsShadow = false })).ActiveSelf = true;
                break;
            case StationType.CarService:
                if (_smoke is null)
                    Add(_smoke = Fx.Fumes()).Transform.LocalPosition = new(0, 1, .55f - _car.Kind.Front);
                _smoke.Play();
                break;
            case StationType.TireService:
                _car.FakeCar.Limp = Limp;
                break;
        }
    }

    void End()
    {
        _mud?.ActiveSelf = false;
        _smoke?.Stop();
        _car.FakeCar.Limp = 0;
    }

    Node Add(Component part)
    {
        var node = new Node("trouble") { part };
        _car.FakeCar.Body.Node.Add(node);
        return node;
    }
}
