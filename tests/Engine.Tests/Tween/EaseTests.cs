using System.Reflection;

namespace Engine.Tests;

public sealed class EaseTests
{
    public static TheoryData<string> Names() =>
        [.. typeof(Ease).GetFields(BindingFlags.Public | BindingFlags.Static).Select(ease => ease.Name)];

    static Ease Get(string name) => (Ease)typeof(Ease).GetField(name)!.GetValue(null)!;

    [Theory, MemberData(nameof(Names))]
    public void Every_ease_goes_from_start_to_end(string name)
    {
        Assert.Equal(0, Get(name).At(0), 1e-6);
        Assert.Equal(1, Get(name).At(3, 3));
    }

    [Theory]
    [InlineData(nameof(Ease.OutQuad), .5f, .75f)]
    [InlineData(nameof(Ease.InOutCubic), .25f, .0625f)]
    [InlineData(nameof(Ease.InOutCubic), .75f, .9375f)]
    [InlineData(nameof(Ease.InOutSine), .25f, .146447f)]
    [InlineData(nameof(Ease.OutBounce), .5f, .765625f)]
    [InlineData(nameof(Ease.OutElastic), .1f, 1.25f)]
    [InlineData(nameof(Ease.InOutBack), .25f, -.099682f)]
    public void Eases_have_their_known_shapes(string name, float time, float expected) =>
        Assert.Equal(expected, Get(name).At(time), 1e-5);

    [Theory]
    [InlineData(0, 0, .58, .3781f, .6846f), InlineData(.42, 0, .58, .1292f, .5f), InlineData(.25, .1, .25, .4085f, .8024f), InlineData(.2, 1.6, .4, 1.0247f, 1.1004f)]
    public void Curves_can_be_drawn_by_two_points(double x1, double y1, double x2, float quarter, float half)
    {
        var ease = Ease.Bezier(x1, y1, x2, 1);
        Assert.Equal(quarter, ease.At(.5f, 2), 1e-4);
        Assert.Equal(half, ease.At(1, 2), 1e-4);
        Assert.Equal((0, 1), (ease.At(0), ease.At(0, 0)));
    }

    [Fact]
    public void Strengths_can_be_given()
    {
        Assert.Equal(-.03125f, Ease.InBackBy(1).At(.25f), 1e-6);
        Assert.Equal(1.03125f, Ease.OutElasticBy(1, 1).At(.5f), 1e-6);
    }
}
