namespace Engine.Tests;

public sealed class PaceTests
{
    [Theory]
    // Milliseconds a frame at the usual detail, at double detail, and with a moving camera.
    [InlineData(16.7, 16.7, 16.7, 2, false)]
    [InlineData(12, 35, 18, 1, false)]
    [InlineData(30, 90, 60, 1, true)]
    public void The_machine_gets_what_it_can_afford(double plain, double detailed, double moving, int detail, bool roughly)
    {
        var pace = new Pace();
        for (var second = 0; second < 20; second++)
        {
            // A level loads and places its camera, on any machine.
            for (var hitch = 0; hitch < 4 && second is 0 or 6; hitch++)
                pace.Frame(.1f, 60, cameraMoves: true);
            for (var spent = 0d; spent < 1000;)
            {
                var cameraMoves = second is 10 or 11;
                var frame = cameraMoves ? moving : pace.Detail == 2 ? detailed : plain;
                pace.Frame((float)frame / 1000, 60, cameraMoves);
                spent += frame;
            }
        }
        Assert.Equal((detail, roughly), (pace.Detail, pace.Roughly));
    }
}
