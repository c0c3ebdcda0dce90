namespace Engine;

/// <summary>How loud something is to an ear, in LUFS: 0 is as loud as can be, and 10 less is half as loud.</summary>
/// <param name="Whole">Of all that is heard; pauses don't count.</param>
/// <param name="Loudest">Of its loudest .4 seconds.</param>
public readonly record struct Loudness(double Whole, double Loudest)
{
    const int Hop = Sound.Rate / 10, HopsInBlock = 4;
    const double Silence = -70, Pause = -10;

    /// <summary>Listens to the samples of one ear, or of both.</summary>
    public static Loudness Of(ReadOnlySpan<float> one, ReadOnlySpan<float> other = default)
    {
        var hops = new double[one.Length / Hop + HopsInBlock];
        Listen(one, hops);
        Listen(other, hops);
        var blocks = new double[hops.Length - HopsInBlock + 1];
        for (var i = 0; i < blocks.Length; i++)
            blocks[i] = hops.Skip(i).Take(HopsInBlock).Sum() / (Hop * HopsInBlock);
        // Blocks that reach beyond the end only count for sounds shorter than a block.
        var whole = blocks[..Math.Max(1, one.Length / Hop - HopsInBlock + 1)];
        var sounding = Above(Silence);
        return new(Level(Above(Level(sounding) + Pause)), Level(blocks.Max()));

        double Above(double level) => whole.Where(block => Level(block) > level).DefaultIfEmpty().Average();
    }

    static void Listen(ReadOnlySpan<float> ear, double[] hops)
    {
        var (head, rumble) = (Weight.Head(), Weight.Rumble());
        for (var i = 0; i < ear.Length; i++)
        {
            var heard = rumble.Next(head.Next(ear[i]));
            hops[i / Hop] += heard * heard;
        }
    }

    static double Level(double energy) => energy > 0 ? 10 * Math.Log10(energy) - .691 : double.NegativeInfinity;

    /// <summary>An ear hears some frequencies better than others: two filters that broadcasters agreed on.</summary>
    struct Weight(double b0, double b1, double b2, double a1, double a2)
    {
        double _one, _two;

        /// <summary>The filter for the head, which reflects high frequencies and so makes them louder at the ear.</summary>
        public static Weight Head()
        {
            const double lift = 1.5848647, knee = 1.2587209, resonance = .7071752;
            var k = Math.Tan(Math.PI * 1681.9745 / Sound.Rate);
            var a0 = 1 + k / resonance + k * k;
            return new((lift + knee * k / resonance + k * k) / a0, 2 * (k * k - lift) / a0, (lift - knee * k / resonance + k * k) / a0,
                2 * (k * k - 1) / a0, (1 - k / resonance + k * k) / a0);
        }

        public static Weight Rumble()
        {
            const double resonance = .5003270;
            var k = Math.Tan(Math.PI * 38.1354709 / Sound.Rate);
            var a0 = 1 + k / resonance + k * k;
            return new(1, -2, 1, 2 * (k * k - 1) / a0, (1 - k / resonance + k * k) / a0);
        }

        public double Next(double input)
        {
            var output = b0 * input + _one;
            _one = b1 * input - a1 * output + _two;
            _two = b2 * input - a2 * output;
            return output;
        }
    }
}
