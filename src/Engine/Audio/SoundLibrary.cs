using System.Collections.Concurrent;

namespace Engine;

/// <summary>How a sound is made.</summary>
/// <param name="Peak">Its highest sample, against the loudest possible.</param>
public sealed record SoundRecipe(string Name, double Peak, Func<Take> Play)
{
    public Sound Make() => Play().Finish(Name, Peak);
}

/// <summary>Sounds are made once, when first needed, and kept in the machine's cache until the program changes.</summary>
/// <param name="version">Differs whenever a recipe may have changed.</param>
public sealed class SoundLibrary(Runtime game, string version)
{
    readonly ConcurrentDictionary<string, Lazy<Sound>> _sounds = new();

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
