using System.Numerics;
using Engine;
using R3;

namespace Game;

/// <summary>Somebody on the level who can walk, work and wait.</summary>
public sealed class CharacterInfo : BaseInfo<CharacterInfo>
{
    const float TurnTime = .25f, Running = 2;

    readonly ReactiveProperty<CharacterState> _state = new();
    readonly ReactiveProperty<WalkStyle> _style = new();
    Animator _animator;
    NavAgent _agent;
    TimeScaleService _time;

    /// <summary>Metres per second, before anything speeds the person up.</summary>
    public float BaseSpeed { get; init; } = 1.35f;
    public ReactiveProperty<float> SpeedMultiplier { get; } = new(1);

    public ReadOnlyReactiveProperty<CharacterState> State => _state;
    public WalkStyle Style { get => _style.Value; set => _style.Value = value; }

    public static CharacterInfo Make(PersonLook look, float speed = 1.35f)
    {
        var character = new CharacterInfo { BaseSpeed = speed };
        var person = People.Make(look);
        person.Add(new NavAgent());
        person.Add(character);
        return character;
    }

    public void Construct(TimeScaleService time) => _time = time;

    /// <summary>Walks there, and looks at a point on arrival.</summary>
    public async Task GoTo(Vector3 place, Vector3? lookAt, CancellationToken token)
    {
        Enter(CharacterState.Walking, "Walk");
        await _agent.Walk(place, token);
        Enter(CharacterState.Idle, "Idle");
        if (lookAt is { } point)
            LookAt(point);
    }

    public void LookAt(Vector3 point) =>
        _ = this.RotateTo(Rotations.Look((point - Transform.Position) with { Y = 0 }), TurnTime).Link(Node);

    /// <summary>Begins to work with a movement that the animator knows by its trigger.</summary>
    public void Work(string movement) => Enter(CharacterState.Processing, movement);

    public void Rest() => Enter(CharacterState.Idle, "Idle");

    protected override void OnCreate()
    {
        (_animator, _agent) = (Node.Require<Animator>(), Node.Require<NavAgent>());
        _animator.SetInt("IdleRandom", Runtime.Current.Random.Range(0, 6));
        Own(Observable.CombineLatest(SpeedMultiplier, _time.TimeScale, _style, (own, time, style) => (own * time * BaseSpeed, style)).Subscribe(Walk));
    }

    void Walk((float Speed, WalkStyle Style) how)
    {
        var speed = how.Style == WalkStyle.Run ? how.Speed * Running : how.Speed;
        (_agent.Speed, _agent.Acceleration, _agent.AngularSpeed) = (speed, 4 * speed, 400 * speed);
        _animator.SetFloat("WalkSpeed", Math.Min(speed / People.WalkingSpeed, 4));
        _animator.SetBool("WalkWithRun", how.Style == WalkStyle.Run);
        _animator.SetFloat("RunningBlending", how.Style == WalkStyle.Run ? 1 : 0);
        _animator.SetBool("Carry", how.Style == WalkStyle.Carry);
    }

    void Enter(CharacterState state, string movement)
    {
        _state.Value = state;
        _animator.ResetAllTriggers();
        _animator.SetTrigger(movement);
    }
}
