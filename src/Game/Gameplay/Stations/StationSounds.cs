using System.Numerics;

namespace Game;

/// <summary>What is heard from the businesses, each from its place.</summary>
public sealed class StationSounds(Scene scene, IEnumerable<SoundLibrary> sounds)
{
    const double Pause = 9, ShortestInterval = .12;

    readonly Dictionary<SoundRecipe, double> _quietUntil = [], _played = [];
    readonly SoundLibrary? _sounds = sounds.Only();

    /// <summary>Plays a sound at most once in a while, for what happens all the time on a busy level.</summary>
    public void PlayNowAndThen(SoundRecipe recipe, Vector3 place)
    {
        var now = Runtime.Current.Clock.Time;
        if (now < _quietUntil.GetValueOrDefault(recipe))
            return;
        _quietUntil[recipe] = now + Pause;
        Play(recipe, place);
    }

    /// <summary>Plays a sound. When the same one is asked for several times at once, it is heard once.</summary>
    public void Play(SoundRecipe recipe, Vector3 place)
    {
        // Without ears or speakers, no sounds are made.
        var now = Runtime.Current.Clock.RealTime;
        if (_sounds is null || !Runtime.Current.Audio.IsHeard || now - _played.GetValueOrDefault(recipe, double.NegativeInfinity) < ShortestInterval)
            return;
        _played[recipe] = now;
        var source = new AudioSource { IsInWorld = true, Near = 120, Far = 260 };
        var node = new Node(recipe.Name) { source };
        scene.Add(node);
        node.Transform.Position = place;
        Play(source, recipe).Detach();
    }

    async Task Play(AudioSource source, SoundRecipe recipe)
    {
        var sound = await _sounds!.GetAsync(recipe);
        source.Pitch = _sounds.PitchOf(recipe);
        source.PlayOnce(sound);
        await Wait.Seconds(sound.Length / source.Pitch, source.Token);
        source.Node.Destroy();
    }
}
