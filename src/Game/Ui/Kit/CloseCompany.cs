using System.Numerics;
using Engine;

namespace Game;

/// <summary>People from close up, as large in any window.</summary>
/// <param name="metre">Canvas units of one.</param>
/// <param name="floor">Metres from their feet up to the lower edge.</param>
/// <param name="detail">Less is enough where they have much around them.</param>
public sealed class CloseCompany(Node people, float metre, float floor, Lighting light, float detail = 1.5f) : Component
{
    const float Distance = 30;

    readonly ModelView _view = new(people) { Pitch = 2, Detail = detail, LargestDetailed = 1536, Lighting = light };

    protected override void OnCreate() => Node.Add(_view);
    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        var size = Rect.Size / metre;
        _view.Open(size, Distance);
        _view.Middle = new(0, floor + size.Y / 2, 0);
    }
}
