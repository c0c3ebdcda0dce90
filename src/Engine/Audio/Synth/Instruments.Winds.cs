namespace Engine;

partial class Instruments
{
    /// <summary>Somebody who whistles in no hurry. It sounds an octave higher than written.</summary>
    public static Note Whistle(double frequency, double length)
    {
        var breath = Noise(length + .14, _ => 2 * frequency, 4, 11);
        return new Note(length + .14, t =>
        {
            // Lips start below the tone, and tremble once it is held.
            var phase = Math.Tau * 2 * frequency * (t - .0016 * (1 - Math.Exp(-t / .03))) + 1.2 * Math.Min(1, t * 1.6) * Math.Sin(Math.Tau * 5.3 * t);
            return .75 * Math.Sin(phase) + .04 * Math.Sin(2 * phase) + .2 * breath.Wave(t);
        }).Shape(t => Math.Min(1, t / .05) * Math.Min(1, (length + .14 - t) / .14));
    }

    /// <summary>A mouth organ: reeds that are not quite in tune, and a hand that opens and closes.</summary>
    public static Note Harmonica(double frequency, double length) => new Note(length + .1, t =>
    {
        var bend = frequency * (t + .0012 * Math.Exp(-t / .06));
        var (one, other) = (Math.Tau * bend, Math.Tau * (bend * 1.002 + 1.3 * t));
        return (.75 + .25 * Math.Sin(Math.Tau * 4.6 * t)) * (Math.Sin(one + 1.3 * Math.Sin(one)) + .6 * Math.Sin(other + 1.3 * Math.Sin(other)));
    }).Soften(3200).Shape(t => Math.Min(1, t / .04) * Math.Min(1, (length + .1 - t) / .1));

    /// <summary>A soft clarinet.</summary>
    public static Note Clarinet(double frequency, double length) => new Note(length + .08, t =>
    {
        var phase = Math.Tau * frequency * t;
        return Math.Sin(phase + .8 * Math.Sin(2 * phase));
    }).Soften(2400).Blow(length, .035, .08);

    /// <summary>Two reeds that are not quite in tune.</summary>
    public static Note Accordion(double frequency, double length) => new Note(length + .1, t =>
    {
        var (one, other) = (Math.Tau * frequency * .9985 * t, Math.Tau * (frequency * 1.0015 + 2) * t);
        return .6 * Math.Sin(one + .9 * Math.Sin(one)) + .4 * Math.Sin(other + .9 * Math.Sin(other));
    }).Soften(2600).Blow(length, .05, .1);

    /// <summary>A small pipe organ with a slight vibrato.</summary>
    public static Note Organ(double frequency, double length) => new Note(length + .07, t =>
    {
        var phase = Math.Tau * frequency * t;
        return .7 * Math.Sin(phase + .08 * Math.Sin(Math.Tau * 6 * t)) + .25 * Math.Sin(2 * phase) + .12 * Math.Sin(4 * phase);
    }).Blow(length, .025, .07);

    /// <summary>A tuba, whose tone is brightest at its start.</summary>
    public static Note Tuba(double frequency, double length) => new Note(length + .06, t =>
    {
        var phase = Math.Tau * frequency * t;
        return Math.Sin(phase + (1.4 + 1.2 * Math.Exp(-t * 7)) * Math.Sin(phase));
    }).Soften(2000).Blow(length, .03, .06);

    /// <summary>A trumpet with a hat over its bell, which opens at the start of each note.</summary>
    public static Note MutedTrumpet(double frequency, double length)
    {
        var hat = new ToneFilter(1.6);
        return new Note(length + .07, t =>
        {
            var phase = Math.Tau * frequency * t + .35 * Math.Min(1, t * 2) * Math.Sin(Math.Tau * 5.2 * t);
            return hat.Band(Math.Sin(phase + 2.2 * Math.Sin(phase)), 900 + 1100 * Math.Min(1, t / .12));
        }).Blow(length, .03, .07);
    }

    /// <summary>An electronic tone that trembles like a voice.</summary>
    public static Note Theremin(double frequency, double length) => new Note(length + .18, t =>
    {
        var phase = Math.Tau * frequency * t + .5 * Math.Min(1, t * 2.5) * Math.Sin(Math.Tau * 5.6 * t);
        return Math.Sin(phase) + .22 * Math.Sin(2 * phase) + .07 * Math.Sin(3 * phase);
    }).Blow(length, .09, .18);

    /// <summary>A violin for folk dances, played with much vibrato.</summary>
    public static Note Fiddle(double frequency, double length) => new Note(length + .08, t =>
        Saw(frequency * t + .0035 * frequency / 100 * Math.Min(1, t * 3) * Math.Sin(Math.Tau * 5.8 * t))).Soften(3600).Blow(length, .045, .08);

    /// <summary>Three people with their mouths closed.</summary>
    public static Note Hum(double frequency, double length)
    {
        double[] voices = [.996, 1, 1.005];
        return new Note(length + .3, t =>
        {
            var sum = 0d;
            foreach (var voice in voices)
                sum += Saw(frequency * voice * t + .01 * Math.Sin(Math.Tau * 4.5 * voice * t));
            return sum / 3;
        }).Soften(900).Blow(length, .14, .3);
    }

    /// <summary>A steel tongue, and a mouth that shapes what it says.</summary>
    public static Note JewsHarp(double frequency, double length)
    {
        var mouth = new ToneFilter(5);
        return new Note(Math.Max(length, .3), t => mouth.Band(Saw(frequency * t), 600 + 1300 * Math.Abs(Math.Sin(Math.Tau * 1.7 * t + frequency))))
            .Shape(t => Math.Min(1, t / .004) * Math.Exp(-5 * t));
    }

    /// <summary>The volume of a blown note: it rises with the breath and falls after the note.</summary>
    static Note Blow(this Note note, double length, double attack, double release) =>
        note.Shape(t => Math.Min(1, t / attack) * Math.Min(1, (length + release - t) / release));
}
