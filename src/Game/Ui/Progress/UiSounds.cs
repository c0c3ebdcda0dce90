using Engine;

namespace Game;

/// <summary>Plays the sounds of what happens on the screen.</summary>
public sealed class UiSounds(Runtime game, MUI ui, SoundLibrary sounds)
{
    AudioSource? _source;

    public void Play(SoundRecipe sound, float volume = 1)
    {
        if (!game.Audio.IsHeard)
            return;
        if (_source is null)
        {
            var node = Node.Ui("sounds");
            node.Add(_source = new());
            ui.Overlay.Add(node);
        }
        _source.PlayOnce(sounds.Get(sound), volume);
    }
}
