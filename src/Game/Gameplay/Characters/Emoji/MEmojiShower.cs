using R3;

namespace Game;

/// <summary>Shows what people feel: those who wait too long, those who were served, and workers when something great happens.</summary>
public sealed class MEmojiShower : BaseSystem
{
    /// <summary>One face for so many who were served, and for so many waits that were too long: somebody waits at most businesses.</summary>
    const int ServedFrequency = 3, QueuedFrequency = 4;
    const float QueuedTime = 7, Standing = .3f;

    readonly ICurrentLevel _level;
    readonly Dictionary<TrafficCar, float> _waits = [];
    readonly HashSet<TrafficCar> _locked = [];
    int _served, _queued;

    public MEmojiShower(Infos infos, Linker lifetime, ICurrentLevel level) : base(infos, lifetime)
    {
        _level = level;
        Follow<TrafficCar>(
            car => car.CanSpawnNewCar.Subscribe(_ => OnServed(car)).AddTo(car.LifetimeDisposables),
            car =>
            {
                _waits.Remove(car);
                _locked.Remove(car);
            });
    }

    /// <summary>Keeps a car that a scene holds from getting impatient, for it isn't the player's fault that it waits.</summary>
    public void Lock(TrafficCar car) => _locked.Add(car);
    public void UnlockAll() => _locked.Clear();

    /// <summary>Shows the delight of a share of the idle workers, from 0 to 1.</summary>
    public void Cheer(float share)
    {
        var idle = Infos.All<EmployeeInfo>().Where(employee => employee.CharacterInfo.State.CurrentValue != CharacterState.Processing).ToList();
        for (var count = (int)MathF.Ceiling(share * idle.Count); count > 0 && idle.Count > 0; count--)
        {
            var employee = idle[Runtime.Current.Random.Range(0, idle.Count)];
            idle.Remove(employee);
            Show(AnyPleased(), employee.CharacterInfo.DialoguePoint);
        }
    }

    protected override void OnSystemEnable() => Lifetime.Own(Runtime.Current.Loop.On(Phase.Update, WatchQueues, nameof(MEmojiShower)));

    void WatchQueues()
    {
        var delta = Runtime.Current.Clock.Delta;
        var cars = Infos.All<TrafficCar>();
        for (var i = 0; i < cars.Count; i++)
        {
            var car = cars[i];
            // The first in a queue keeps the speed at which it came to the end of its road.
            var isDriving = car.CarMotionType == CarMotionType.Moving && car.CurrentSpeed > Standing;
            if (car.CurrentRoadType != TrafficRoadType.Queue || isDriving || car.MovableTransform.LocalPosition == default || _locked.Contains(car))
            {
                _waits.Remove(car);
                continue;
            }
            var wait = _waits.GetValueOrDefault(car) + delta;
            _waits[car] = wait >= QueuedTime ? 0 : wait;
            if (wait >= QueuedTime && ++_queued % QueuedFrequency == 0)
                Show(Emoji.Angry, car.MovableTransform);
        }
    }

    void OnServed(TrafficCar car)
    {
        if (++_served % ServedFrequency == 0)
            Show(AnyPleased(), car.MovableTransform);
    }

    static Sprite AnyPleased() => Emoji.Pleased[Runtime.Current.Random.Range(0, Emoji.Pleased.Count)];

    /// <summary>Not over cars and people that a scene has hidden.</summary>
    void Show(Sprite face, Transform over)
    {
        if (_level.Level.IsDressed && over.Node.IsActive && over.Position.Y > -1)
            Fx.Play(_level.Level.Node, Fx.Pop(face, 1.6f), over.Position + new System.Numerics.Vector3(0, 2.2f, 0));
    }
}
