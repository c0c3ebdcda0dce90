namespace Shared;

/// <summary>Fills the screen between two parts of a scene, while the stage behind it is changed. A car drives from one part to the next.</summary>
sealed partial class TutorialFader : ModeledWindow<TitleCard>
{
    const double DrivingTime = 2.2;

    public override bool Temporary => true;

    /// <summary>Nothing of the stage is seen any more, and there was time to read.</summary>
    public async Task ArriveAsync(CancellationToken token)
    {
        await Wait.Seconds(FadeTime, token);
        await _bar.ArriveIn(DrivingTime, token);
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _label.SetText(Model.Text);
        Show(Model.Picture());
    }
}
