namespace Events;

// The camera's ways.
partial class MineShow
{
    /// <summary>Metres above the ground from which the ride begins, and metres a second.</summary>
    const float Above = 5, Speed = 5;

    public Task RideAsync(CancellationToken token = default)
    {
        Skip();
        var (start, end) = (_camera.Highest + Above, Home);
        foreach (var (lantern, lamp) in _stage.Lanterns)
        {
            lantern.Light(0);
            lamp.Power = 0;
        }
        var depth = _stage.Headframe.Depth;
        _camera.Height = start;
        var ride = new Sequence().Interval(.25);
        // A deep mine is shown whole: what lies at its end is worth the way.
        var bottom = _camera.Lowest;
        if (end - bottom > 3)
            ride.Append(Travel(start, bottom)).Interval(.7).Append(Travel(bottom, end));
        else
            ride.Append(Travel(start, end));
        return Act(ride.Call(() =>
        {
            LightUp(float.MinValue, .01f);
            _stage.Headframe.Depth = depth;
        }), token);
    }

    Tween Travel(float from, float to) => Tween.Between(from, to, .9f + Math.Abs(to - from) / Speed, height =>
    {
        _camera.Height = height;
        LightUp(height - 1.5f, .3f);
        if (_stage.Headframe.Depth > 0)
            _stage.Headframe.Depth = Math.Clamp(1.5f - height, .1f, Field.Rows * MineGrid.Size);
    }, Node).Ease(Ease.InOutSine);

    /// <summary>The lanterns above a height come on.</summary>
    void LightUp(float height, float seconds)
    {
        foreach (var (lantern, lamp) in _stage.Lanterns)
        {
            if (lamp.Power > 0 || lamp.Place.Y < height)
                continue;
            lamp.Power = .01f;
            Tween.Between(.01f, 1, seconds, power =>
            {
                lamp.Power = power;
                lantern.Light(power);
            }, lantern.Transform).Ease(Ease.OutBack).Unscaled();
        }
    }

    Tween Quake(float strength, float seconds) => Tween.Between(strength, 0, seconds, shake => _camera.Shake = shake, Node).Ease(Ease.InQuad);
}
