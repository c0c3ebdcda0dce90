using System.Numerics;
using R3;

namespace Game;

/// <summary>Somebody on the level who can walk, work and wait.</summary>
public sealed class CharacterInfo : BaseInfo<CharacterInfo>
{
    const float TurnTime = .4f, Running = 2, Solemn = .4f, Fastest = 100;

    /// <summary>How many times faster people go on after they have waited for a car.</summary>
    const float Haste = 1.8f;

    readonly ReactiveProperty<CharacterState> _state = new();
    readonly ReactiveProperty<WalkStyle> _style = new();
    readonly ReactiveProperty<bool> _isLate = new();
    readonly Subject<float> _settingOff = new();
    Animator _animator;
    NavAgent _agent;
    TimeScaleService _time;
    Lookout _lookout;
    (float Speed, WalkStyle Style, bool IsLate) _gait;
    Tween? _turn;
    ParticleSystem? _trail;

    /// <summary>Metres per second, before anything speeds the person up.</summary>
    public float BaseSpeed { get; init; } = 1.35f;
    public ReactiveProperty<float> SpeedMultiplier { get; } = new(1);

    /// <summary>Raised for a while by a tap of the player.</summary>
    public ReactiveProperty<float> TapSpeedMultiplier { get; } = new(1);

    public ReadOnlyReactiveProperty<CharacterState> State => _state;
    public WalkStyle Style { get => _style.Value; set => _style.Value = value; }

    /// <summary>Fires when a walk begins, with its length in metres.</summary>
    public Observable<float> SettingOff => _settingOff;

    /// <summary>While set, the person leaves a trail of dust.</summary>
    public bool IsRushing
    {
        set
        {
            if (value && _trail is null && Runtime.Current.Display.IsWatched)
                Node.Add(new Node("trail") { (_trail = Fx.Trail(Color.White, size: .45f)) });
            if (value)
                _trail?.Play();
            else
                _trail?.Stop();
        }
    }

    /// <summary>While false, nobody sees the figure, which stands, walks and acts all the same.</summary>
    public bool IsSeen
    {
        set
        {
            foreach (var part in Node.All<IDrawn>().OfType<Component>())
                part.Enabled = value;
        }
    }

    /// <summary>The place over the head where bubbles and emoji appear.</summary>
    public Transform DialoguePoint { get; private init; }

    /// <summary>Set while the person walks among cars, which may have to wait for him.</summary>
    internal NavAgent? Walker => MindsTraffic && _state.Value == CharacterState.Walking ? _agent : null;

    /// <summary>Whether the person lets cars pass before stepping into their way. In scenes of the story, nobody does: all go as they are told.</summary>
    public bool MindsTraffic { get; init; }

    public static CharacterInfo Make(PersonLook look, float speed = 1.35f, bool hasMoods = false, bool mindsTraffic = false)
    {
        var bubbles = new Node("dialogue point");
        bubbles.Transform.LocalPosition = new(0, hasMoods ? 2.1f : 1.9f, 0);
        var character = new CharacterInfo { BaseSpeed = speed, DialoguePoint = bubbles.Transform, MindsTraffic = mindsTraffic };
        var person = People.Make(look, hasMoods);
        person.Add(bubbles);
        person.Add(new NavAgent());
        person.Add(character);
        return character;
    }

    public void Construct(TimeScaleService time, Lookout lookout) => (_time, _lookout) = (time, lookout);

    /// <summary>Walks there, and looks at a point on arrival.</summary>
    public async Task GoTo(Vector3 place, Vector3? lookAt, CancellationToken token)
    {
        _turn?.Kill();
        Enter(CharacterState.Walking, "Walk");
        _settingOff.OnNext(Vector3.Distance(Transform.Position, place));
        await _agent.Walk(place, token);
        Enter(CharacterState.Idle, "Idle");
        if (lookAt is { } point)
            LookAt(point);
    }

    public void LookAt(Vector3 point) =>
        _turn = this.RotateTo(Rotations.Look((point - Transform.Position) with { Y = 0 }), TurnTime).Link(Node);

    /// <summary>Begins to work with a movement that the animator knows by its trigger.</summary>
    public void Work(string movement) => Enter(CharacterState.Processing, movement);

    public void Rest() => Enter(CharacterState.Idle, "Idle");

    public void Sleep() => Enter(CharacterState.Sleeping, "Sleep");

    /// <summary>Stands still. Whoever waits for the person's arrival goes on waiting, for the end of the next walk.</summary>
    public void Stop()
    {
        _agent.Stop();
        Rest();
    }

    /// <summary>Puts the person somewhere at once. From there he walks as usual.</summary>
    public void TeleportTo(Vector3 place, Quaternion rotation)
    {
        Node.ActiveSelf = true;
        _agent.Stop();
        Transform.SetPose(place, rotation);
        Style = WalkStyle.Walk;
        Rest();
    }

    /// <summary>Makes a movement that doesn't change what the person is busy with: waving, pointing, being startled.</summary>
    public void Gesture(string movement)
    {
        if (_state.Value == CharacterState.Sleeping)
            Rest();
        _animator.ResetAllTriggers();
        _animator.SetTrigger(movement);
    }

    protected override void OnCreate()
    {
        (_animator, _agent) = (Node.Require<Animator>(), Node.Require<NavAgent>());
        if (MindsTraffic)
        {
            _agent.MayStep = () => _lookout.MayStep(_agent);
            _agent.Haste = Haste;
            _agent.LateChanged += isLate => _isLate.Value = isLate;
            _agent.WaitingChanged += waits => _animator.SetTrigger(waits ? "Idle" : "Walk");
        }
        // Where nobody watches, the limbs needn't move.
        _animator.Enabled = Runtime.Current.Display.IsWatched;
        _animator.SetInt("IdleRandom", Runtime.Current.Random.Range(0, 6));
        Own(Observable.CombineLatest(SpeedMultiplier, TapSpeedMultiplier, _time.TimeScale, _style, _isLate,
            (own, tap, time, style, isLate) => (Math.Min(own * tap * time, Fastest) * BaseSpeed, style, isLate)).Subscribe(Walk));
    }

    /// <summary>Whoever was hidden has an animator that has forgotten everything.</summary>
    protected override void OnInfoEnable() => Walk(_gait);

    void Walk((float Speed, WalkStyle Style, bool IsLate) how)
    {
        _gait = how;
        var speed = how.Speed * how.Style switch { WalkStyle.Run => Running, WalkStyle.Torch => Solemn, _ => 1 };
        (_agent.Speed, _agent.Acceleration, _agent.AngularSpeed) = (speed, 4 * speed, 400 * speed);
        var step = how.Style == WalkStyle.Run ? People.RunningSpeed : People.WalkingSpeed;
        _animator.SetFloat("WalkSpeed", Math.Min((how.IsLate ? Haste : 1) * speed / step, 4));
        _animator.SetBool("WalkWithRun", how.Style == WalkStyle.Run);
        _animator.SetFloat("RunningBlending", how.Style == WalkStyle.Run ? 1 : 0);
        _animator.SetBool("Carry", how.Style == WalkStyle.Carry);
        _animator.SetBool("WalkSad", how.Style == WalkStyle.Sad);
        _animator.SetBool("WalkThoughtfully", how.Style == WalkStyle.Thoughtful);
        _animator.SetBool("WalkTorch", how.Style == WalkStyle.Torch);
    }

    void Enter(CharacterState state, string movement)
    {
        _state.Value = state;
        _animator.ResetAllTriggers();
        _animator.SetTrigger(movement);
    }
}
