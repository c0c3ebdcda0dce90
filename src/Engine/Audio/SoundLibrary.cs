namespace Engine;

/// <summary>Sounds are made once, when first needed, and kept in the machine's cache until the program changes.</summary>
/// <param name="version">Differs whenever a recipe may have changed.</param>
public sealed class SoundLibrary(Runtime game, string version)
{
    /// <summary>Bytes that sounds may take together. Those that weren't heard for the longest time go first.</summary>
    const int Room = 8_000_000;

    static readonly int[] Semitones = [0, 2, 4, 7, 9, 12, 14, 16];

    /// <summary>The highest step that <see cref="PitchOf"/> knows.</summary>
    public static int HighestStep => Semitones.Length - 1;

    /// <summary>In the order in which they were last asked for.</summary>
    readonly OrderedDictionary<string, Lazy<Sound>> _sounds = [];
    int _last;

    /// <summary>The key of the music that plays. Sounds with tones join it.</summary>
    public int Key { get; set; }

    /// <summary>What the sounds take of the machine's memory.</summary>
    public int Size
    {
        get
        {
            lock (_sounds)
                return _sounds.Values.Sum(static sound => sound.IsValueCreated ? sound.Value.Size : 0);
        }
    }

    /// <summary>How much faster a sound is to be played, so that it is in tune with the music and not always the same.</summary>
    /// <param name="step">In a row of sounds of which each is a step higher than the one before. None for a sound that stands alone.</param>
    public float PitchOf(SoundRecipe recipe, int? step = null)
    {
        if (step is null && recipe.Wanders > 0)
            step = _last = (_last + Random.Shared.Next(1, recipe.Wanders + 1)) % (recipe.Wanders + 1);
        return MathF.Pow(2, (Semitones[Math.Min(step ?? 0, HighestStep)] + (recipe.Key is { } own ? Key - own : 0)) / 12f);
    }

    /// <summary>The sound, made in this call if it has to be: that takes milliseconds for an effect and seconds for a song.</summary>
    public Sound Get(SoundRecipe recipe)
    {
        var sound = Find(recipe).Value;
        while (Size > Room && LetGo())
        {
        }
        return sound;
    }

    /// <summary>The sound, made in the background if it has to be.</summary>
    public Task<Sound> GetAsync(SoundRecipe recipe) =>
        Find(recipe) is { IsValueCreated: true } known ? Task.FromResult(known.Value) : InBackground(() => Get(recipe));

    /// <summary>Makes sounds in the background, so that none is waited for later.</summary>
    public Task Prepare(IEnumerable<SoundRecipe> recipes) => InBackground(() =>
    {
        foreach (var recipe in recipes)
            Get(recipe);
        return true;
    });

    /// <summary>On a thread that works when no other wants to: a song must cost no frame.</summary>
    static Task<T> InBackground<T>(Func<T> work) => Task.Factory.StartNew(() =>
    {
        Thread.CurrentThread.Priority = ThreadPriority.BelowNormal;
        return work();
    }, default, TaskCreationOptions.LongRunning, TaskScheduler.Default);

    Lazy<Sound> Find(SoundRecipe recipe)
    {
        lock (_sounds)
        {
            if (!_sounds.Remove(recipe.Name, out var sound))
                sound = new(() => Load(recipe));
            _sounds.Add(recipe.Name, sound);
            return sound;
        }
    }

    bool LetGo()
    {
        lock (_sounds)
            return _sounds.SkipLast(1).FirstOrDefault(static sound => sound.Value.IsValueCreated) is { Key: { } name } && _sounds.Remove(name);
    }

    Sound Load(SoundRecipe recipe)
    {
        if (game.Host.Cache is not { } folder)
            return recipe.Make();
        var file = $"{recipe.Name}-{version}.wav";
        if (Open(folder, recipe.Name, file) is { } known)
            return known;
        using var take = recipe.Record();
        try
        {
            foreach (var old in folder.List().Where(old => old.LastIndexOf('-') == recipe.Name.Length && old.StartsWith(recipe.Name)))
                folder.Delete(old);
            folder.Write(file, take.Save);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Logger.For<SoundLibrary>().Warning($"{file} can't be kept: {error.Message}");
        }
        return Open(folder, recipe.Name, file) ?? take.Finish(recipe.Name);
    }

    static Sound? Open(DataFolder folder, string name, string file)
    {
        try
        {
            return folder.Exists(file) ? WaveFile.Open(name, Path.Combine(folder.Path, file)) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Logger.For<SoundLibrary>().Warning($"{file} can't be read: {error.Message}");
            return null;
        }
    }
}
