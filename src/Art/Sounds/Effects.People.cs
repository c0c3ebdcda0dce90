using static Engine.Instruments;

namespace Art;

partial class Effects
{
    /// <summary>Both locks of a briefcase snap open.</summary>
    public static readonly SoundRecipe Investor = new("investor", Often, () => new Take(1)
        .Add(0, Latch(760), .6, -.25)
        .Add(.09, Latch(820), .6, .25)
        .Add(.2, Thump(170, 90, .16), .5)
        .Add(.24, Vibraphone(392, 0) + Vibraphone(523, 0), .5)
        .Add(.38, Vibraphone(587, 0) + Vibraphone(784, 0), .55)
        .Tone(60, 5500)
        .Room(.25, .5)) { Key = 0 };

    /// <summary>The briefcase falls shut.</summary>
    public static readonly SoundRecipe InvestorLeaves = new("investor-leaves", Often, () => new Take(.9)
        .Add(0, Thump(190, 80, .18), .8)
        .Add(.05, Latch(700), .5)
        .Add(.1, Marimba(392, 0), .45)
        .Add(.2, Marimba(294, 0), .5)
        .Room(.15, .4)) { Key = 0 };

    /// <summary>A clap and a hop: get going!</summary>
    public static readonly SoundRecipe Hurry = new("hurry", Busy, () => new Take(.4)
        .Add(0, Clap(), .8)
        .Add(.06, Marimba(523, 0), .35)
        .Add(.12, Marimba(784, 0), .5)
        .Tone(120, 8000)
        .Room(.1, .3)) { Key = 0, Wanders = 3 };

    public static readonly SoundRecipe VictorCheers = new("victor-cheers", Often, () => new Take(1)
        .Add(0, Voice(.16, t => 180 + 420 * t, 620))
        .Add(.2, Voice(.42, t => 300 + 210 * Math.Min(1, t * 6) - 90 * t, 760))
        .Add(.22, Kalimba(784, 0) + Kalimba(1047, 0), .3)
        .Room(.15, .4));

    public static readonly SoundRecipe VictorGrumbles = new("victor-grumbles", Often, () => new Take(1)
        .Add(0, Voice(.34, t => 190 - 70 * t, 480))
        .Add(.4, Voice(.5, t => 165 - 110 * t, 420), .9)
        .Room(.12, .4));

    /// <summary>A coyote who would like some of that.</summary>
    public static readonly SoundRecipe Yap = new("yap", Often, () => new Take(.6)
        .Add(0, Voice(.1, t => 420 + 2600 * t, 1100))
        .Add(.16, Voice(.2, t => 620 + 900 * Math.Min(t, .08) - 1500 * Math.Max(0, t - .08), 1250))
        .Room(.12, .3));

    static Note Latch(double tone) => Struck((1, .7, .05), (2.7, .35, .03), (4.3, .12, .02))(tone, 0);

    static Note Clap() => Noise(.09, _ => 1250, 1.4, seed: 9).Shape(t => Math.Min(1, t / .003) * Math.Exp(-t * 48));

    /// <summary>Somebody mumbles a syllable of no language: a hum that his mouth colours.</summary>
    static Note Voice(double length, Func<double, double> pitch, double mouth)
    {
        var (phase, throat, lips) = (0d, new ToneFilter(3), new ToneFilter());
        return new Note(length, t =>
        {
            phase += pitch(t) / Sound.Rate;
            var hum = 0d;
            for (var n = 1; n <= 9; n++)
                hum += Math.Sin(Math.Tau * phase * n) / n;
            return throat.Band(hum, mouth) + .4 * lips.Low(hum, 350);
        }).Shape(t => Math.Min(1, t / .03) * Math.Min(1, (length - t) / .07));
    }
}
