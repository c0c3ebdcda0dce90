using System.Numerics;

namespace Game;

/// <summary>A worker at his post makes room for the cars that turn beside him, and steps back when they have passed.</summary>
sealed class SideStep(EmployeeInfo employee) : Component
{
    /// <summary>Metres per second.</summary>
    const float Speed = 2;

    /// <summary>Metres from his last step at which the worker must have been led elsewhere by something else. Then he has a new post.</summary>
    const float Led = .01f;

    Lookout _lookout;
    Vector3 _post, _place;

    public void Construct(Lookout lookout) => _lookout = lookout;

    protected override void OnUpdate()
    {
        if (Vector3.Distance(Transform.Position, _place) > Led)
            _post = _place = Transform.Position;
        if (employee.CharacterInfo.State.CurrentValue == CharacterState.Walking)
            return;
        var step = _lookout.FindRoom(_post, employee.EmployeeType) - _place;
        if (step != Vector3.Zero)
            Transform.Position = _place += step * Math.Min(1, Speed * Delta / step.Length());
    }
}
