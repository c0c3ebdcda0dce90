using System.Numerics;

namespace Engine;

/// <summary>
/// An effect of many specks: smoke, sparks, coins. All ranges are read at the time within the loop, and once for each
/// particle. In a node of the interface it appears between the widgets, elsewhere in the world.
/// </summary>
public sealed partial class ParticleSystem : WorldGraphic
{
    const float LongestStep = 1 / 30f;

    Particle[] _particles = new Particle[16];
    Random _random = new();
    float _time, _delay, _owed;
    int? _seed;

    /// <summary>Seconds of one loop.</summary>
    public float Duration { get; set; } = 1;
    public bool Loop { get; set; }
    public bool PlaysWhenEnabled { get; set; } = true;
    public CurveRange StartDelay { get; set; } = 0;
    public float Speed { get; set; } = 1;

    /// <summary>Particles for a second, beside the bursts.</summary>
    public CurveRange Rate { get; set; } = 0;
    public IReadOnlyList<Burst> Bursts { get; set; } = [];

    public CurveRange Lifetime { get; set; } = 1;
    public CurveRange StartSpeed { get; set; } = 1;
    public CurveRange StartSize { get; set; } = .2f;

    /// <summary>Only where the height differs from the width.</summary>
    public CurveRange? StartHeight { get; set; }

    /// <summary>In degrees, and degrees for a second.</summary>
    public CurveRange StartAngle { get; set; } = 0;
    public CurveRange Spin { get; set; } = 0;

    /// <summary>Each particle has a colour between the two.</summary>
    public (Color One, Color Other) StartColor { get; set; } = (Color.White, Color.White);

    /// <summary>In place of <see cref="StartColor"/>: each particle gets one of these.</summary>
    public IReadOnlyList<Color>? Palette { get; set; }

    /// <summary>Factors over the life of a particle.</summary>
    public CurveRange SizeOverLife { get; set; } = 1;
    public Gradient? ColorOverLife { get; set; }

    public Vector3 Gravity { get; set; }

    /// <summary>The part of its speed that a particle loses in a second.</summary>
    public float Drag { get; set; }

    public EmitterShape Shape { get; set; } = new(EmitterKind.Cone);

    /// <summary>Particles stay behind when the node moves on.</summary>
    public bool InWorldSpace { get; set; }

    /// <summary>Repeats the effect exactly.</summary>
    public int? Seed
    {
        get => _seed;
        set
        {
            _seed = value;
            _random = value is { } seed ? new(seed) : new();
        }
    }

    public int Count { get; private set; }
    public bool IsEmitting { get; private set; }

    /// <summary>True until the last particle is gone and no more will come, here and in the systems below.</summary>
    public bool IsAlive => Count > 0 || IsEmitting || Below().Any(system => system.Count > 0 || system.IsEmitting);

    public void Play()
    {
        foreach (var system in Below().Prepend(this))
            system.Begin();
    }

    /// <summary>No more particles come; those in the air live on unless they are cleared.</summary>
    public void Stop(bool clear = false)
    {
        foreach (var system in Below().Prepend(this))
        {
            system.IsEmitting = false;
            if (clear)
                system.Count = 0;
        }
    }

    /// <summary>Brings the effect further by a time.</summary>
    public void Simulate(float seconds)
    {
        for (seconds *= Speed; seconds > 0; seconds -= LongestStep)
            Advance(Math.Min(seconds, LongestStep));
    }

    /// <summary>Adds particles now, whether the system plays or not.</summary>
    public void Emit(int count)
    {
        for (var i = 0; i < count; i++)
            Add();
    }

    internal override void OnSwitched(bool on)
    {
        if (!Node.IsUi)
            base.OnSwitched(on);
        else if (on)
            Node.GetOrAdd<EffectView>();
        IsEmitting = false;
        Count = 0;
        if (on && PlaysWhenEnabled)
            Begin();
    }

    protected internal override void OnUpdate() => Simulate(Delta);

    IEnumerable<ParticleSystem> Below() => Node.All<ParticleSystem>().Where(system => system != this);

    void Begin()
    {
        IsEmitting = true;
        (_time, _owed) = (0, 0);
        _delay = StartDelay.At(0, _random.NextSingle());
    }

    void Advance(float seconds)
    {
        Move(seconds);
        if (!IsEmitting)
            return;
        var wait = Math.Min(_delay, seconds);
        _delay -= wait;
        seconds -= wait;
        while (IsEmitting && seconds > 0)
        {
            var part = Math.Min(seconds, Duration - _time);
            EmitDue(_time, _time + part);
            _time += part;
            seconds -= part;
            if (_time < Duration)
                break;
            _time = 0;
            IsEmitting = Loop && Duration > 0;
        }
    }

    void EmitDue(float from, float to)
    {
        _owed += Rate.At(from / Duration, _random.NextSingle()) * (to - from);
        Emit((int)_owed);
        _owed -= (int)_owed;
        // By number: an enumerator would be garbage in every frame.
        for (var i = 0; i < Bursts.Count; i++)
            for (var (burst, cycle) = (Bursts[i], 0); cycle < burst.Cycles; cycle++)
                if (burst.Time + cycle * burst.Interval is var at && at >= from && at < to)
                    Emit((int)MathF.Round(burst.Count.At(at / Duration, _random.NextSingle())));
    }

    void Add()
    {
        if (Count == _particles.Length)
            Array.Resize(ref _particles, Count * 2);
        var time = Duration > 0 ? _time / Duration : 0;
        var (position, direction) = Shape.Pick(_random);
        if (InWorldSpace)
        {
            position = Transform.ToWorld(position);
            direction = Vector3.Transform(direction, Transform.Rotation);
        }
        var width = Pick(StartSize);
        _particles[Count++] = new()
        {
            Position = position,
            Velocity = direction * Pick(StartSpeed),
            Size = new(width, StartHeight is { } height ? Pick(height) : width, width),
            Color = Palette?[_random.Next(Palette.Count)] ?? Color.Lerp(StartColor.One, StartColor.Other, _random.NextSingle()),
            Angle = Pick(StartAngle),
            Spin = Pick(Spin),
            Lifetime = Math.Max(Pick(Lifetime), 1e-3f),
            Blend = _random.NextSingle(),
        };

        float Pick(CurveRange range) => range.At(time, _random.NextSingle());
    }

    void Move(float seconds)
    {
        var slower = MathF.Exp(-Drag * seconds);
        for (var i = Count - 1; i >= 0; i--)
        {
            ref var particle = ref _particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Lifetime)
            {
                // The order is that of drawing: the older lie below the newer.
                Array.Copy(_particles, i + 1, _particles, i, --Count - i);
                continue;
            }
            particle.Velocity = (particle.Velocity + Gravity * seconds) * slower;
            particle.Position += particle.Velocity * seconds;
            particle.Angle += particle.Spin * seconds;
        }
    }
}
