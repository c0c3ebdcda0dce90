using Engine;

namespace Game;

/// <summary>Lets rewards ring: each a step higher than the one before.</summary>
public sealed class RewardSounds
{
    static readonly int[] Semitones = [0, 2, 4, 7, 9, 12, 14, 16];

    readonly Runtime _game;
    readonly SoundLibrary _sounds;
    readonly AudioSource _source = new();

    public RewardSounds(Runtime game, MUI ui, SoundLibrary sounds)
    {
        (_game, _sounds) = (game, sounds);
        var node = Node.Ui("sounds");
        node.Add(_source);
        ui.Overlay.Add(node);
    }

    public void Play(SoundRecipe sound, int step = 0, float volume = 1)
    {
        if (!_game.Audio.IsHeard)
            return;
        _source.Pitch = MathF.Pow(2, Semitones[Math.Min(step, Semitones.Length - 1)] / 12f);
        _source.PlayOnce(_sounds.Get(sound), volume);
    }
}
