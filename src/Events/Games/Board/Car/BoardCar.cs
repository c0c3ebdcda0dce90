using System.Numerics;

namespace Events;

/// <summary>The player's toy car. It hops from stop to stop.</summary>
sealed class BoardCar(int stops) : Component
{
    const float HopSeconds = .22f, HopHeight = .75f, Size = .43f;
    const int Pink = 7;

    /// <summary>The height of a stop's upper side.</summary>
    public const float Height = .75f;

    readonly Node _body = Make();

    /// <summary>The car has landed on a stop.</summary>
    public event Action<int>? Landed;

    public int Stop { get; private set; }

    /// <summary>The car's arrival by air: 0 is high above the board, 1 is on it.</summary>
    public float Arrival
    {
        set
        {
            Transform.LocalPosition = At(Stop) + new Vector3(0, (1 - value) * 6, 0);
            Transform.LocalScale = new(.6f + .4f * value);
        }
    }

    public void Stand(int stop)
    {
        Stop = (stop % stops + stops) % stops;
        (Transform.LocalPosition, Transform.LocalRotation) = (At(Stop), BoardRoute.Heading(Stop, stops));
    }

    public Sequence Hop(int steps)
    {
        var motion = new Sequence(this);
        var start = Stop;
        for (var step = 0; step < steps; step++)
        {
            var from = start + step;
            motion.Append(Tween.Between(0, 1, HopSeconds, share => Fly(from, share)).Ease(Ease.Linear)).Call(() =>
            {
                Stand(from + 1);
                _body.PunchScale(new Vector3(.12f, -.3f, .12f) * Size, .3f, 8).Unscaled();
                Landed?.Invoke(Stop);
            });
        }
        return motion;
    }

    protected override void OnCreate() => Node.Add(_body);

    void Fly(int from, float share)
    {
        Transform.LocalPosition = Vector3.Lerp(At(from), At(from + 1), share) + new Vector3(0, 4 * HopHeight * share * (1 - share), 0);
        Transform.LocalRotation = Quaternion.Slerp(BoardRoute.Heading(from, stops), BoardRoute.Heading(from + 1, stops), share);
    }

    Vector3 At(int stop) => BoardRoute.At(stop, stops) + new Vector3(0, Height, 0);

    static Node Make()
    {
        var paint = CarPaint.All[Pink];
        var car = new Node("car") { new MeshRenderer { Mesh = Cars.Convertible.Mesh(paint), Material = SignPainter.Material, Tint = paint.Body, Settles = true } };
        car.Transform.LocalScale = new(Size);
        return car;
    }
}
