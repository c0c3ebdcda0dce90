using System.Numerics;
using R3;

namespace Game;

/// <summary>A worker whom nobody needs for a while dozes off at his resting place.</summary>
sealed class Nap(EmployeeInfo employee) : Component
{
    const float Boredom = 7;

    ParticleSystem? _snores;
    float _idle;

    protected override void OnCreate() => Own(employee.CharacterInfo.State.Subscribe(state =>
    {
        _idle = 0;
        if (state != CharacterState.Sleeping)
            _snores?.Stop();
    }));

    protected override void OnUpdate()
    {
        if (employee.CharacterInfo.State.CurrentValue != CharacterState.Idle || !employee.IsFree || (_idle += Delta) < Boredom)
            return;
        _idle = 0;
        if (Vector3.Distance(Transform.Position, employee.ChillPoint) > .5f)
            return;
        employee.CharacterInfo.Sleep();
        if (_snores is null && Runtime.Current.Display.IsWatched)
        {
            Node.Add(new Node("snores") { (_snores = Fx.Pictures(Emoji.Snore, .8f)) });
            _snores.Transform.LocalPosition = new(0, 1.3f, -.4f);
            _snores.StartSize = (.45f, .6f);
        }
        _snores?.Play();
    }
}
