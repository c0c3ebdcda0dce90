using System.Diagnostics;
using Engine;

namespace Tuner;

/// <summary>What an ear would say of a sound, in the game and on a small speaker.</summary>
/// <param name="Loudness">As it is heard in the game, in LUFS.</param>
/// <param name="Length">Seconds: of a song until it starts over, of an effect until it is as good as silent.</param>
/// <param name="Lost">By how much it gets softer on a speaker that plays nothing below 350 Hz, in decibels.</param>
/// <param name="Presence">What lies between 2 and 5 kHz, against the whole, in decibels.</param>
/// <param name="Air">What lies above 5 kHz.</param>
/// <param name="Work">Seconds it took to make it.</param>
sealed record Reading(SoundRecipe Recipe, double Loudness, double Length, double Lost, double Presence, double Air, double Work)
{
    /// <summary>Decibels by which music plays softer than effects.</summary>
    const double Behind = -6;

    const double SongLoudness = -23;

    /// <summary>How loud and how long effects may be: the more often one is heard, the softer and shorter.</summary>
    static readonly (double Loudness, double Longest)[] Effects = [(-30, .1), (-28, .35), (-26, .25), (-25, .15), (-20, .4), (-17, 1), (-14, 2.4), (-12, 4)];

    public static Reading Of(SoundRecipe recipe, string? folder)
    {
        var clock = Stopwatch.StartNew();
        var sound = recipe.Make();
        var work = clock.Elapsed.TotalSeconds;
        var file = WaveFile.Write(sound);
        if (folder is not null)
            File.WriteAllBytes(Path.Combine(folder, recipe.Name + ".wav"), file);
        float[] left = Ear(file, 0), right = Ear(file, 2);
        var loudness = Engine.Loudness.Of(left, right);
        return new(recipe, recipe.IsMusic ? loudness.Whole + Behind : loudness.Loudest, recipe.IsMusic ? sound.Length : Heard(left, right),
            loudness.Whole - Engine.Loudness.Of(Only(left, 350), Only(right, 350)).Whole, Share(2000, 5000), Share(5000), work);

        double Share(double from, double to = double.PositiveInfinity) =>
            10 * Math.Log10((Energy(Only(left, from, to)) + Energy(Only(right, from, to))) / (Energy(left) + Energy(right)));
    }

    public IEnumerable<string> Faults
    {
        get
        {
            if (Recipe.IsMusic)
            {
                if (Math.Abs(Loudness - SongLoudness) > 1)
                    yield return $"is not at {SongLoudness} LUFS";
                if (Recipe.Loops && Length is not (>= 100 and <= 140))
                    yield return "doesn't last two minutes";
                if (Lost > 2)
                    yield return "has no band on a small speaker";
                if (Presence < -15 || Air < -22)
                    yield return "lies under a blanket";
                if (Presence > -10 || Air > -16)
                    yield return "hisses";
                yield break;
            }
            var (_, longest) = Effects.First(row => Loudness < row.Loudness + .75 || row == Effects[^1]);
            if (Loudness > Effects[^1].Loudness + .75)
                yield return "is too loud";
            if (Lost > 6)
                yield return "nearly vanishes on a small speaker";
            if (Length > longest + .005)
                yield return $"is longer than {longest} s, for one that loud";
        }
    }

    public override string ToString() =>
        $"{Recipe.Name,-18} {Loudness,6:0.0} {Length,6:0.00} {-Lost,6:0.0} {Presence,6:0.0} {Air,6:0.0}  {Work,4:0.0}  {string.Join(", ", Faults)}".TrimEnd();

    static float[] Ear(byte[] file, int offset)
    {
        const int header = 44, frame = 4;
        var samples = new float[(file.Length - header) / frame];
        for (var i = 0; i < samples.Length; i++)
            samples[i] = BitConverter.ToInt16(file, header + i * frame + offset) / (float)short.MaxValue;
        return samples;
    }

    /// <summary>Seconds until the sound stays 30 decibels below its loudest hundredth of a second.</summary>
    static double Heard(float[] left, float[] right)
    {
        const int window = Sound.Rate / 100;
        double[] energy = [.. Enumerable.Range(0, left.Length / window).Select(i =>
            left.AsSpan(i * window, window).ToArray().Concat(right.AsSpan(i * window, window).ToArray()).Sum(sample => (double)sample * sample))];
        return (Array.FindLastIndex(energy, part => part > energy.Max() / 1000) + 1) / 100d;
    }

    /// <summary>The part of a sound between two frequencies.</summary>
    static float[] Only(float[] samples, double from, double to = double.PositiveInfinity)
    {
        var (low, high) = (new ToneFilter(), new ToneFilter());
        return [.. samples.Select(sample => (float)(double.IsFinite(to) ? high.Low(low.High(sample, from), to) : low.High(sample, from)))];
    }

    static double Energy(float[] samples)
    {
        var sum = 0d;
        foreach (var sample in samples)
            sum += (double)sample * sample;
        return sum;
    }
}
