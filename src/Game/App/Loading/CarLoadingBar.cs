using Engine;

namespace Game;

/// <summary>Shows how far loading has come: a car drives along the bar. It never drives back.</summary>
public sealed class CarLoadingBar(Bar bar, Rect car) : Component
{
    /// <summary>Seconds from one end to the other, so that a quick machine shows more than a flash.</summary>
    const float FullBarTime = 2;

    float _target, _speed = 1 / FullBarTime;

    /// <summary>Where the car is, from 0 to 1.</summary>
    public float T { get; private set; }

    public event Action? Moved;

    public void OnProgressUpdated(float progress) => _target = Math.Clamp(progress, _target, 1);

    /// <summary>Lets the car arrive.</summary>
    public async Task AnimateLeftParts(CancellationToken token)
    {
        OnProgressUpdated(1);
        await Wait.Until(() => T >= 1, token);
        await Wait.UnscaledSeconds(.2, token);
    }

    /// <summary>Lets the car arrive in a given time, however far it still has to go.</summary>
    public Task ArriveIn(double seconds, CancellationToken token)
    {
        (_target, _speed) = (1, (float)((1 - T) / seconds));
        return Wait.Until(() => T >= 1, token);
    }

    protected override void OnEnable() => Show();

    protected override void OnUpdate()
    {
        if (T >= _target)
            return;
        T = Math.Min(_target, T + Clock.UnscaledDelta * _speed);
        Show();
        Moved?.Invoke();
    }

    void Show()
    {
        bar.Value = T;
        bar.Text = $"{T * 100:0}%";
        car.AnchoredPosition = car.AnchoredPosition with { X = Math.Max(bar.Rect.Height, bar.Rect.Width * T) };
    }
}

partial class Kit
{
    public CarLoadingBar CarLoadingBar(Tones tones, float width = 1063)
    {
        const float height = 73;
        var bar = Bar(tones, width: width, height: height).Fill();
        var car = Photo("loading-car.png", 165).At(Corner.Left, Corner.Center, 0, 58);
        car.TakesTaps = false;
        return Make("loading", new CarLoadingBar(bar, car.Rect), width, height).With(bar, car);
    }
}
