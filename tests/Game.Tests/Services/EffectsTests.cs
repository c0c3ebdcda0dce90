using System.Reflection;

namespace Game.Tests;

public sealed class EffectsTests
{
    public static TheoryData<string> Names() =>
        [.. typeof(Effects).GetFields(BindingFlags.Public | BindingFlags.Static).Select(effect => effect.Name)];

    [Theory, MemberData(nameof(Names))]
    public void Every_effect_can_be_heard_and_is_never_shrill(string name)
    {
        var file = WaveFile.Write(((SoundRecipe)typeof(Effects).GetField(name)!.GetValue(null)!).Make());
        var (all, high, filter) = (0d, 0d, new ToneFilter());
        for (var i = 44; i < file.Length; i += 4)
        {
            var sample = BitConverter.ToInt16(file, i) / (double)short.MaxValue;
            all += sample * sample;
            high += Math.Pow(filter.High(sample, 5000), 2);
        }
        Assert.True(all > 1);
        Assert.InRange(high / all, 0, .05);
    }
}
