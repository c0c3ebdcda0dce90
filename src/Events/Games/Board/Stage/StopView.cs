using System.Numerics;

namespace Events;

/// <summary>One stop of the board, with its number.</summary>
sealed class StopView
{
    /// <summary>The distances from the car, in metres, at which the number is hidden, and at which it is fully seen.</summary>
    const float Hidden = .75f, Seen = 1.6f;

    readonly Node _model;
    BoardStop _stop;

    public StopView(BoardStop stop, Vector3 place)
    {
        (_stop, Place) = (stop, place);
        _model = new("stop") { BoardModel.Stop(stop.Color) };
        _model.Transform.LocalPosition = place + new Vector3(0, BoardModel.Height, 0);
        Number = new Kit().Value(stop.Text, Letters.Outlined(72, StopPlastic.Of(stop.Color).Line)).Sized(220, 96).At(Corner.Center);
        Tap = new Kit().TapArea().Sized(190, 180).With(Light, Number);
    }

    /// <summary>The stop's colour and value.</summary>
    public BoardStop Stop
    {
        get => _stop;
        set
        {
            if (_stop == value)
                return;
            (_stop, Number.Text) = (value, value.Text);
            Number.PunchScale(.2f, .3f, 6).Unscaled();
        }
    }

    public Node Model => _model;
    public Label Number { get; }
    public Button Tap { get; }

    /// <summary>The whole stop, for a light around it. A light goes by the scale of a node's parents, and the tap area itself is scaled by its distance.</summary>
    public Node Light { get; } = Node.Ui("light").Fill();

    public Vector3 Place { get; }
    public Vector3 Top => Place + new Vector3(0, BoardCar.Height + .01f, 0);

    /// <summary>The stop's scale, from 0 to 1.</summary>
    public float Size
    {
        get;
        set
        {
            field = value;
            _model.Transform.LocalScale = new(Math.Max(value, .001f));
        }
    } = 1;

    /// <summary>The stop gives way under the car.</summary>
    public void Sink() => _model.PunchScale(new Vector3(.07f, -.4f, .07f), .35f, 8).Unscaled();

    /// <summary>Hides the number while the car is near.</summary>
    public void MakeWay(Vector3 car)
    {
        var distance = new Vector2(car.X - Place.X, car.Z - Place.Z).Length();
        Number.Alpha = Size < 1 ? 0 : Math.Clamp((distance - Hidden) / (Seen - Hidden), 0, 1);
    }
}
