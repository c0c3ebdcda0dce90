using System.Numerics;

namespace Events;

/// <summary>Lamps light the world around them, and a picture's stage stands somewhere in it: this takes them there.</summary>
sealed class LampsOnStage(ModelView view) : Component
{
    readonly Lighting _light = view.Lighting!;
    Vector3 _stage;

    protected override void OnUpdate()
    {
        var stage = view.Model.Transform.Position - view.Model.Transform.LocalPosition;
        if (stage == _stage)
            return;
        _stage = stage;
        view.Lighting = _light with { Lamps = [.. _light.Lamps.Select(lamp => lamp with { Place = lamp.Place + stage })] };
    }
}
