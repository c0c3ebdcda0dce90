namespace Game;

/// <summary>People from nearby. They have the same size in any window that has room for them.</summary>
/// <param name="metre">The length of a metre in canvas units.</param>
/// <param name="floor">Metres from the people's feet to the lower edge of the picture.</param>
/// <param name="detail">The sharpness of the picture. People in a lively place need less.</param>
/// <param name="width">The metres that are always seen. In a narrow window, the people are smaller for that.</param>
public sealed class CloseCompany(Node people, float metre, float floor, Lighting light, float detail = 1.5f, float width = 0) : Component
{
    const float Distance = 30;

    readonly ModelView _view = new(people) { Pitch = 2, Detail = detail, LargestDetailed = 1536, Lighting = light };

    protected override void OnCreate() => Node.Add(_view);
    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        var size = Rect.Size / metre;
        if (size.X > 0 && size.X < width)
            size *= width / size.X;
        _view.Open(size, Distance);
        _view.Middle = new(0, floor + size.Y / 2, 0);
    }
}
