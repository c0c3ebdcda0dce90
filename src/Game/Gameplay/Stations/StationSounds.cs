using System.Numerics;
using Engine;

namespace Game;

/// <summary>What is heard from the businesses, each from its place.</summary>
public sealed class StationSounds(Scene scene, IEnumerable<SoundLibrary> sounds)
{
    const double Pause = 9;

    readonly Dictionary<SoundRecipe, double> _quietUntil = [];
    readonly SoundLibrary? _sounds = sounds.Only();

    /// <summary>For what happens all the time on a busy level, and would be noise if it were heard each time.</summary>
    public void PlayNowAndThen(SoundRecipe recipe, Vector3 place)
    {
        var now = Runtime.Current.Clock.Time;
        if (now < _quietUntil.GetValueOrDefault(recipe))
            return;
        _quietUntil[recipe] = now + Pause;
        Play(recipe, place);
    }

    public void Play(SoundRecipe recipe, Vector3 place)
    {
        // Nobody makes sounds that nobody hears.
        if (_sounds is null || !Runtime.Current.Audio.IsHeard)
            return;
        var source = new AudioSource { IsInWorld = true, Near = 120, Far = 260 };
        var node = new Node(recipe.Name) { source };
        scene.Add(node);
        node.Transform.Position = place;
        Play(source, recipe).Detach();
    }

    async Task Play(AudioSource source, SoundRecipe recipe)
    {
        var sound = await _sounds!.GetAsync(recipe);
        source.PlayOnce(sound);
        await Wait.Seconds(sound.Length, source.Token);
        source.Node.Destroy();
    }
}
