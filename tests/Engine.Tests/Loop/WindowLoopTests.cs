namespace Engine.Tests;

public sealed class WindowLoopTests
{
    [Theory]
    [InlineData(0, 60)]
    [InlineData(75, 76)]
    [InlineData(119, 60)]
    [InlineData(144, 72)]
    [InlineData(165, 82.5)]
    public void The_frame_rate_fits_the_screen(int screen, double rate) => Assert.Equal(rate, WindowLoop.EvenRate(screen, wanted: 60));
}
