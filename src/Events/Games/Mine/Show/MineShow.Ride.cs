namespace Events;

// The ride of the camera down the shaft.
partial class MineShow
{
    /// <summary>The height above the ground at which the ride begins, in metres, and its speed in metres a second.</summary>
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
        // The ride goes down to the last row, so that the main reward is seen.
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

    /// <summary>Switches on the lanterns above a height.</summary>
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
