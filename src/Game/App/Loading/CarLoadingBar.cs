namespace Game;

/// <summary>A car drives along the bar.</summary>
public sealed class CarLoadingBar(Bar bar, Rect car) : LoadingProgress
{
    protected override void Show()
    {
        bar.Value = T;
        bar.Text = $"{T * 100:0}%";
        car.AnchoredPosition = car.AnchoredPosition with { X = Math.Max(bar.Rect.Height, bar.Rect.Width * T) };
    }
}

partial class Kit
{
    public CarLoadingBar CarLoadingBar()
    {
        const float width = 1063, height = 73;
        var bar = Bar(Tones.Gold, width: width, height: height).Fill();
        var car = Photo("loading-car.png", 165).At(Corner.Left, Corner.Center, 0, 58);
        car.TakesTaps = false;
        return Make("loading", new CarLoadingBar(bar, car.Rect), width, height).With(bar, car);
    }
}
