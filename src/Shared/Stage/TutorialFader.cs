namespace Shared;

/// <summary>
/// Fills the screen with a title card between two parts of a scene, while the stage behind it is changed. A little car drives along as a clock.
/// </summary>
sealed partial class TutorialFader : ModeledWindow<TitleCard>
{
    const double DrivingTime = 2.2;

    public override bool Temporary => true;

    /// <summary>Waits until the card hides the stage, and the player has had time to read.</summary>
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
