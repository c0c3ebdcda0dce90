namespace Events;

/// <summary>The board as a box that unfolds.</summary>
sealed class BoardBox : Component
{
    /// <summary>How far the box is moved aside while it is folded, so that it is in the middle then, too.</summary>
    const float Aside = 2.5f;

    readonly Node _left = new("left") { BoardModel.Half() }, _right = new("right"), _lid = new("lid") { BoardModel.Lid() };

    /// <summary>0 is a closed box, 1 is an open board.</summary>
    public float Unfolded
    {
        set
        {
            _right.Transform.LocalRotation = Rotations.Euler(0, 0, 180 * (1 - value));
            _lid.ActiveSelf = value < 1;
            Transform.LocalPosition = Transform.LocalPosition with { X = Aside * (1 - Math.Clamp(value, 0, 1)) };
        }
    }

    /// <summary>How high it is above the ground, in metres.</summary>
    public float Lift { set => Transform.LocalPosition = Transform.LocalPosition with { Y = value }; }

    protected override void OnCreate()
    {
        var half = new Node("half") { BoardModel.Half() };
        half.Transform.LocalPosition = new(0, -BoardModel.Height, 0);
        // The lid's outside is the lower side of the open board.
        _lid.Transform.LocalRotation = Rotations.Euler(0, 0, 180);
        _right.Transform.LocalPosition = new(0, BoardModel.Height, 0);
        _left.Transform.LocalRotation = Rotations.Yaw(180);
        _right.Add(half, _lid);
        Node.Add(_left, _right);
    }
}
