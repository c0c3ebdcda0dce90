namespace Engine;

/// <summary>How a change gathers and loses speed. Curves are named as animators know them.</summary>
/// <param name="at">Progress after a time of a duration, both in seconds; mostly from 0 to 1, though some overshoot.</param>
public sealed class Ease(Func<double, double, double> at)
{
    const double Overshoot = 1.70158;

    public static readonly Ease Linear = Of(x => x);

    public static readonly Ease InSine = Of(Sine), OutSine = Out(Sine), InOutSine = InOut(Sine);
    public static readonly Ease InQuad = In(2), OutQuad = Out(Power(2)), InOutQuad = InOut(Power(2));
    public static readonly Ease InCubic = In(3), OutCubic = Out(Power(3)), InOutCubic = InOut(Power(3));
    public static readonly Ease InQuart = In(4), OutQuart = Out(Power(4)), InOutQuart = InOut(Power(4));
    public static readonly Ease InQuint = In(5), OutQuint = Out(Power(5)), InOutQuint = InOut(Power(5));
    public static readonly Ease InExpo = Of(Expo), OutExpo = Out(Expo), InOutExpo = InOut(Expo);
    public static readonly Ease InCirc = Of(Circ), OutCirc = Out(Circ), InOutCirc = InOut(Circ);
    public static readonly Ease OutBounce = Out(Bounce);

    public static readonly Ease InBack = InBackBy(Overshoot), OutBack = OutBackBy(Overshoot), InOutBack = InOutBackBy(Overshoot);
    public static readonly Ease InElastic = InElasticBy(), OutElastic = OutElasticBy(), InOutElastic = InOutElasticBy();

    public float At(float time, float duration = 1) => (float)at(time, duration);
    internal double At(double time, double duration) => at(time, duration);

    /// <summary>From a curve over the share of the duration that has passed.</summary>
    public static Ease Along(Func<float, float> curve) => Of(x => curve((float)x));

    /// <summary>Drawn by two points between (0, 0) and (1, 1), as designers write it down. Heights outside of 0 to 1 overshoot.</summary>
    public static Ease Bezier(double x1, double y1, double x2, double y2) => new((time, duration) =>
    {
        if (time >= duration)
            return 1;
        // The curve only ever runs to the right, so halves close in on the place above the time.
        double low = 0, high = 1;
        for (var step = 0; step < 30; step++)
        {
            var middle = (low + high) / 2;
            if (Along(middle, x1, x2) < time / duration)
                low = middle;
            else
                high = middle;
        }
        return Along(low, y1, y2);

        static double Along(double t, double first, double second) => 3 * (1 - t) * (1 - t) * t * first + 3 * (1 - t) * t * t * second + t * t * t;
    });

    public static Ease InBackBy(double strength) => Of(Back(strength));
    public static Ease OutBackBy(double strength) => Out(Back(strength));
    public static Ease InOutBackBy(double strength) => InOut(Back(strength * 1.525));

    /// <param name="amplitude">How far it swings; less than 1 counts as 1.</param>
    /// <param name="period">Seconds of one swing; 0 takes what suits the duration.</param>
    public static Ease InElasticBy(double amplitude = 1, double period = 0) => new((time, duration) =>
        time <= 0 ? 0 : time >= duration ? 1 : -Swing(time - duration, duration, amplitude, period, .3));

    /// <inheritdoc cref="InElasticBy"/>
    public static Ease OutElasticBy(double amplitude = 1, double period = 0) => new((time, duration) =>
        time <= 0 ? 0 : time >= duration ? 1 : 1 + Swing(time, duration, amplitude, period, .3));

    /// <inheritdoc cref="InElasticBy"/>
    public static Ease InOutElasticBy(double amplitude = 1, double period = 0) => new((time, duration) =>
    {
        if (time <= 0 || time >= duration)
            return time <= 0 ? 0 : 1;
        var swing = Swing(2 * time - duration, duration, amplitude, period, .45) / 2;
        return 2 * time < duration ? -swing : 1 + swing;
    });

    /// <summary>A damped wave around the moment 0: it dies away on both sides.</summary>
    static double Swing(double time, double duration, double amplitude, double period, double defaultPeriod)
    {
        if (period == 0)
            period = duration * defaultPeriod;
        var shift = amplitude < 1 ? period / 4 : period / Math.Tau * Math.Asin(1 / amplitude);
        return Math.Max(amplitude, 1) * Math.Pow(2, -10 * Math.Abs(time) / duration) * Math.Sin((time - shift) * Math.Tau / period);
    }

    static Ease Of(Func<double, double> curve) => new((time, duration) => curve(time / duration));
    static Ease In(int power) => Of(Power(power));
    static Ease Out(Func<double, double> curve) => Of(x => 1 - curve(1 - x));
    static Ease InOut(Func<double, double> curve) => Of(x => x < .5 ? curve(2 * x) / 2 : 1 - curve(2 - 2 * x) / 2);

    static Func<double, double> Power(int power) => x => Math.Pow(x, power);
    static Func<double, double> Back(double strength) => x => x * x * ((strength + 1) * x - strength);
    static double Sine(double x) => 1 - Math.Cos(x * Math.PI / 2);
    static double Expo(double x) => x <= 0 ? 0 : Math.Pow(2, 10 * (x - 1));
    static double Circ(double x) => 1 - Math.Sqrt(Math.Max(0, 1 - x * x));

    /// <summary>A ball that jumps ever higher until it reaches the hand.</summary>
    static double Bounce(double x)
    {
        var left = 1 - x;
        var fall = left < 4 / 11d ? left : left < 8 / 11d ? left - 6 / 11d : left < 10 / 11d ? left - 9 / 11d : left - 21 / 22d;
        var height = left < 4 / 11d ? 0 : left < 8 / 11d ? .75 : left < 10 / 11d ? .9375 : .984375;
        return 1 - (121 / 16d * fall * fall + height);
    }
}
