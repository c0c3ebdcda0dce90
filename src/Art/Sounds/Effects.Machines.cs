using static Engine.Instruments;

namespace Art;

/// <summary>What the machines of the event worlds play when they pay: the first bar of their world's song.</summary>
partial class Effects
{
    public static readonly SoundRecipe ToyMachine = FirstBar("toy-machine", 126, ToyPiano, "f4 . a4 . c5 . a4 .");
    public static readonly SoundRecipe StarMachine = FirstBar("star-machine", 130, Celesta, "a4 - - - f#5 - e5 -");
    public static readonly SoundRecipe SwampMachine = FirstBar("swamp-machine", 112, Banjo, "d5 - b4 g4 a4 b4 d5 -");
    public static readonly SoundRecipe HarborMachine = FirstBar("harbor-machine", 112, MutedTrumpet, ". . a4 - d5 - f5 -");
    public static readonly SoundRecipe GemMachine = FirstBar("gem-machine", 126, Celesta, "b4 - e5 - f#5 g#5 . .");

    /// <param name="bar">Eight steps, as in a <see cref="Score"/>.</param>
    static SoundRecipe FirstBar(string name, double beatsPerMinute, Instrument instrument, string bar) => new(name, Rare, () =>
    {
        var (take, steps, step) = (new Take(2.4), bar.Split(' '), 30 / beatsPerMinute);
        for (var i = 0; i < steps.Length; i++)
            if (steps[i] is not ("." or "-"))
                take.Add(i * step, instrument(Score.Frequency(steps[i]), (1 + steps.Skip(i + 1).TakeWhile(next => next == "-").Count()) * step), .7);
        return take.Tone(100, 6000).Room(.2, .5);
    });
}
