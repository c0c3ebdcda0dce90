namespace Events;

/// <summary>Turns the eyes and the head towards a place on the table. Its node is below the head that it turns.</summary>
sealed class Gaze : Component
{
    const float Quickness = 8, Turn = 14;

    FaceShapes _face;
    int _left, _right;
    float _now;

    /// <summary>The place: -1 is the left edge of the table as the player sees it, 1 the right one.</summary>
    public float At { get; set; }

    protected override void OnCreate()
    {
        _face = Node.Parent!.All<FaceShapes>().First();
        (_left, _right) = (_face.IndexOf("look left"), _face.IndexOf("look right"));
    }

    protected override void OnLateUpdate()
    {
        _now = float.Lerp(_now, At, 1 - MathF.Exp(-Quickness * Delta));
        (_face[_left], _face[_right]) = (100 * Math.Max(0, -_now), 100 * Math.Max(0, _now));
        Node.Parent!.Transform.LocalRotation *= Rotations.Yaw(Turn * _now);
    }
}
