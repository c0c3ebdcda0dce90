using System.Numerics;

namespace Events;

/// <summary>The head of one of the three raccoons in the coat. It never holds quite still.</summary>
/// <param name="lean">How the head is tilted, in degrees.</param>
sealed class RaccoonHead(Vector3 lean, float phase) : Component
{
    const float Sway = 3.5f;

    float _turn, _nod;

    /// <summary>Shakes the head, because the player can't pay.</summary>
    public void Refuse()
    {
        Calm();
        Tween.Between(0, MathF.Tau * 2, .8f, at => _turn = MathF.Sin(at) * 22, this).Delay(phase * .12f).Unscaled();
    }

    /// <summary>Nods, because the player has bought something.</summary>
    public void Nod()
    {
        Calm();
        Tween.Between(0, MathF.Tau, .5f, at => _nod = (1 - MathF.Cos(at)) * 7, this).Delay(phase * .08f).Unscaled();
    }

    /// <summary>Looks left and right, to see whether anybody is watching.</summary>
    public void LookAround()
    {
        Calm();
        Tween.Between(0, MathF.Tau, .6f, at => _turn = MathF.Sin(at) * -26, this).Unscaled();
    }

    protected override void OnDisable() => Calm();

    protected override void OnUpdate()
    {
        var time = Clock.SwayTime() + phase * 2;
        Transform.LocalRotation = Rotations.Euler(lean.X + _nod + Sway * .5f * MathF.Sin(time * 1.3f), lean.Y + _turn + Sway * MathF.Sin(time * .8f), lean.Z + Sway * .4f * MathF.Sin(time * .6f));
    }

    void Calm()
    {
        Runtime.Current.Tweens.Kill(this);
        (_turn, _nod) = (0, 0);
    }
}
