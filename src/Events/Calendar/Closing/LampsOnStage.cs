using System.Numerics;

namespace Events;

/// <summary>Moves the lamps of a scene to where its picture's stage stands in the world, since lamps light what is around them there.</summary>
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
