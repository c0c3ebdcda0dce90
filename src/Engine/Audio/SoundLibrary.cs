using System.Collections.Concurrent;

namespace Engine;

/// <summary>How a sound is made.</summary>
/// <param name="Peak">Its highest sample, against the loudest possible. None: as it was played.</param>
public sealed record SoundRecipe(string Name, double? Peak, Func<Take> Play)
{
    /// <summary>Semitones from C to the key of a song. None: it has no tones, and is always played as it is.</summary>
    public int? Key { get; init; }

    /// <summary>How many steps of the scale it wanders about, because it is heard all day.</summary>
    public int Wanders { get; init; }

    public Sound Make() => Play().Finish(Name, Peak);
}

/// <summary>Sounds are made once, when first needed, and kept in the machine's cache until the program changes.</summary>
/// <param name="version">Differs whenever a recipe may have changed.</param>
public sealed class SoundLibrary(Runtime game, string version)
{
    static readonly int[] Semitones = [0, 2, 4, 7, 9, 12, 14, 16];

    /// <summary>Sounds climb no higher.</summary>
    public static int HighestStep => Semitones.Length - 1;

    readonly ConcurrentDictionary<string, Lazy<Sound>> _sounds = new();
    int _last;

    /// <summary>The key of the music that plays. Sounds with tones join it.</summary>
    public int Key { get; set; }

    /// <summary>How much faster a sound is to be played: in tune with the music, and not always the same.</summary>
    /// <param name="step">Of several, each rings a step higher than the one before.</param>
    public float PitchOf(SoundRecipe recipe, int step = 0)
    {
        if (recipe.Wanders > 0)
            step += _last = (_last + Random.Shared.Next(1, recipe.Wanders + 1)) % (recipe.Wanders + 1);
        return MathF.Pow(2, (Semitones[Math.Min(step, HighestStep)] + (recipe.Key is { } own ? Key - own : 0)) / 12f);
    }

    /// <summary>The sound, made in this call if it has to be: that takes milliseconds for an effect and seconds for a song.</summary>
    public Sound Get(SoundRecipe recipe) => _sounds.GetOrAdd(recipe.Name, _ => new(() => Load(recipe))).Value;

    /// <summary>The sound, made in the background if it has to be.</summary>
    public Task<Sound> GetAsync(SoundRecipe recipe) =>
        _sounds.TryGetValue(recipe.Name, out var known) && known.IsValueCreated ? Task.FromResult(known.Value) : Task.Run(() => Get(recipe));

    /// <summary>Makes sounds in the background, so that none is waited for later.</summary>
    public Task Prepare(IEnumerable<SoundRecipe> recipes) => Task.Run(() =>
    {
        foreach (var recipe in recipes)
            Get(recipe);
    });

    Sound Load(SoundRecipe recipe)
    {
        if (game.Host.Cache is not { } folder)
            return recipe.Make();
        var file = $"{recipe.Name}-{version}.wav";
        try
        {
            if (folder.Read(file) is { } kept && WaveFile.Read(recipe.Name, kept) is { } known)
                return known;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Logger.For<SoundLibrary>().Warning($"{file} can't be read: {error.Message}");
        }
        var sound = recipe.Make();
        try
        {
            foreach (var old in folder.List().Where(old => old.LastIndexOf('-') == recipe.Name.Length && old.StartsWith(recipe.Name)))
                folder.Delete(old);
            folder.Write(file, WaveFile.Write(sound));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Logger.For<SoundLibrary>().Warning($"{file} can't be kept: {error.Message}");
        }
        return sound;
    }
}
