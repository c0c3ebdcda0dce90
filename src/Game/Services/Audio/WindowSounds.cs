using Engine;

namespace Game;

/// <summary>Lets popups and pages be heard as they come and go. The small windows at the businesses open too often for that.</summary>
sealed class WindowSounds(MUI ui, MAudio audio)
{
    public void OnAwake()
    {
        ui.WindowOpened += window => Play(window, Effects.WindowOpen);
        ui.WindowClosing += window => Play(window, Effects.WindowClose);
    }

    void Play(Window window, SoundRecipe sound)
    {
        if (window.Holder is Popup or Page)
            audio.Play(sound);
    }
}
