using System.Numerics;

namespace Engine;

/// <summary>
/// Walks its node over the ground. Whoever sends it somewhere can rely on its arrival: where no way leads, and when it
/// takes far too long, it is put there. Switched off, it forgets its way and can be placed anywhere.
/// </summary>
public sealed class NavAgent : Component
{
    static readonly Logger Log = Logger.For<NavAgent>();

    readonly List<Vector3> _corners = [];
    readonly List<Vector3> _part = [];
    readonly Signal _arrived = new();
    int _next;
    int _walks;
    float _pace;
    Vector3 _leftAt;
    float _patience;
    float _late;
    Vector3? _aside;

    /// <summary>Metres per second.</summary>
    public float Speed { get; set; } = 1.35f;
    public float Acceleration { get; set; } = 2.7f;

    /// <summary>Degrees per second.</summary>
    public float AngularSpeed { get; set; } = 360;

    /// <summary>Asked before each step. While the answer is no, it stands and waits.</summary>
    public Func<bool>? MayStep { get; set; }

    /// <summary>Whether <see cref="MayStep"/> keeps it from walking.</summary>
    public bool IsWaiting
    {
        get;
        private set
        {
            if (field == value)
                return;
            field = value;
            WaitingChanged?.Invoke(value);
        }
    }

    public event Action<bool>? WaitingChanged;

    /// <summary>Lets somebody pass: a waiting figure goes to this place, and later walks on from there.</summary>
    public void StepAside(Vector3 place) => _aside = Runtime.Current.Ground.Nearest(place);

    /// <summary>How much faster it walks after it has had to wait, until the lost time is made up.</summary>
    public float Haste { get; set; } = 1;

    /// <summary>Whether it is walking faster to make up for lost time.</summary>
    public bool IsLate
    {
        get;
        private set
        {
            if (field == value)
                return;
            field = value;
            LateChanged?.Invoke(value);
        }
    }

    public event Action<bool>? LateChanged;

    /// <summary>Seconds of waiting that it hasn't made up for yet.</summary>
    public float Lateness => _late;

    /// <summary>The metres that it will walk in the next seconds if nothing is in its way.</summary>
    public float WalksIn(float seconds)
    {
        var pace = Hurry;
        var start = Math.Min(seconds, Math.Max(0, pace - _pace) / Acceleration);
        return _pace * start + Acceleration * start * start / 2 + pace * (seconds - start);
    }

    float Hurry => _late > 0 ? Speed * Haste : Speed;

    public bool HasPath => _next < _corners.Count;

    /// <summary>Metres left to walk.</summary>
    public float RemainingDistance
    {
        get
        {
            var distance = HasPath ? Vector3.Distance(Transform.Position, _corners[_next]) : 0;
            for (var i = _next + 1; i < _corners.Count; i++)
                distance += Vector3.Distance(_corners[i - 1], _corners[i]);
            return distance;
        }
    }

    public Vector3 Velocity => HasPath && _corners[_next] != Transform.Position
        ? Vector3.Normalize(_corners[_next] - Transform.Position) * _pace
        : Vector3.Zero;

    /// <summary>Where it walks or last walked to. Setting it starts the walk.</summary>
    public Vector3 Destination
    {
        get => _corners.Count > 0 ? _corners[^1] : Transform.Position;
        set => Start([value]);
    }

    /// <inheritdoc cref="Walk(IReadOnlyList{Vector3}, CancellationToken)"/>
    public Task Walk(Vector3 target, CancellationToken token = default) => Walk([target], token);

    /// <summary>
    /// Walks through all points without a halt and ends at the last one. A newer walk takes the place of this one, and
    /// its arrival ends both. Cancelling stops the figure.
    /// </summary>
    public async Task Walk(IReadOnlyList<Vector3> points, CancellationToken token = default)
    {
        token.ThrowIfCancellationRequested();
        var arrival = _arrived.Wait(token);
        var walk = Start(points);
        try
        {
            await arrival;
        }
        catch (OperationCanceledException) when (walk == _walks)
        {
            Stop();
            throw;
        }
    }

    /// <summary>Stands still and forgets its way. Whoever waits for its arrival goes on waiting for the next one.</summary>
    public void Stop()
    {
        _corners.Clear();
        (_next, _pace, _late, IsWaiting, IsLate) = (0, 0, 0, false, false);
    }

    protected internal override void OnUpdate()
    {
        if (!HasPath || Delta == 0)
            return;

        IsWaiting = MayStep?.Invoke() == false;
        if (IsWaiting)
        {
            (_pace, _late) = (0, _late + Delta);
            if (_aside is { } place && place - Transform.Position is var step && step != Vector3.Zero)
                Transform.Position += step * Math.Min(1, Speed * Delta / step.Length());
            return;
        }
        _aside = null;
        IsLate = Haste > 1 && _late > 0;
        var speed = Hurry;
        _late = Math.Max(0, _late - (Haste - 1) * Delta);

        // The figure slows down towards the end of its way, but never creeps.
        var brakingPace = Math.Max(MathF.Sqrt(2 * Acceleration * RemainingDistance), Speed / 10);
        _pace = Math.Min(Math.Min(_pace + Acceleration * Delta, speed), brakingPace);
        _patience -= Speed * Delta;

        Turn();
        Advance(_pace * Delta);
        if (!HasPath)
            Arrive();
        else if (_patience < 0)
        {
            Log.Warning($"{Node.Name} takes too long to {Destination} and is put there");
            Arrive();
        }
    }

    /// <summary>A hidden figure goes on when it is shown again, unless it was put elsewhere meanwhile.</summary>
    protected internal override void OnEnable()
    {
        if (Transform.Position != _leftAt)
            Stop();
    }

    protected internal override void OnDisable()
    {
        _leftAt = Transform.Position;
        if (!Enabled)
            Stop();
    }

    protected internal override void OnDestroy() => _arrived.Cancel();

    /// <summary>Returns the number of the walk.</summary>
    int Start(IReadOnlyList<Vector3> points)
    {
        var (walk, target) = (++_walks, points[^1]);
        _leftAt = Transform.Position;
        _corners.Clear();
        _corners.Add(_leftAt);
        _next = 1;
        foreach (var point in points)
        {
            if (!Runtime.Current.Ground.FindPath(_corners[^1], point, _part))
            {
                Log.Warning($"{Node.Name} finds no way to {point} and is put at {target}");
                _corners.Add(target);
                Arrive();
                return walk;
            }
            _corners.AddRange(_part[1..]);
        }
        // After the time for twice the way and a bit, at its usual speed, it is put at its destination.
        _patience = 2 * RemainingDistance + 5;
        return walk;
    }

    /// <summary>The place so many metres on its way, at most its destination.</summary>
    public Vector3 Ahead(float metres)
    {
        var place = Transform.Position;
        for (var next = _next; next < _corners.Count; next++)
        {
            var toCorner = Vector3.Distance(place, _corners[next]);
            if (toCorner > metres)
                return place + (_corners[next] - place) * (metres / toCorner);
            (place, metres) = (_corners[next], metres - toCorner);
        }
        return place;
    }

    void Advance(float distance)
    {
        var position = Transform.Position;
        for (; HasPath; _next++)
        {
            var toCorner = Vector3.Distance(position, _corners[_next]);
            if (toCorner > distance)
            {
                Transform.Position = position + (_corners[_next] - position) * (distance / toCorner);
                return;
            }
            distance -= toCorner;
            position = _corners[_next];
        }
        Transform.Position = position;
    }

    void Turn()
    {
        var direction = (_corners[_next] - Transform.Position) with { Y = 0 };
        if (direction != Vector3.Zero)
            Transform.Rotation = Transform.Rotation.TurnTowards(Rotations.Look(direction), AngularSpeed * Delta);
    }

    void Arrive()
    {
        Transform.Position = Destination;
        (_next, _pace, _late, IsWaiting, IsLate) = (_corners.Count, 0, 0, false, false);
        _arrived.Fire();
    }
}
