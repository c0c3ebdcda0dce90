using R3;

namespace Game;

/// <summary>Lets popups and pages be heard as they come and go. The small windows at the businesses open too often for that.</summary>
sealed class WindowSounds(MUI ui, MAudio audio, Linker level)
{
    /// <summary>Seconds in which a window may take the place of another. Then only the new one is heard.</summary>
    const double Change = .08;

    SoundRecipe? _next;

    public void OnAwake()
    {
        level.Own(ui.WindowOpened.Subscribe(window => Play(window, Effects.WindowOpen)));
        level.Own(ui.WindowClosing.Subscribe(window => Play(window, Effects.WindowClose)));
    }

    void Play(Window window, SoundRecipe sound)
    {
        if (!window.IsOffRoad)
            return;
        if (_next is null)
            PlayNext().Detach();
        if (_next != Effects.WindowOpen)
            _next = sound;
    }

    async Task PlayNext()
    {
        await Wait.UnscaledSeconds(Change, level.Token);
        audio.Play(_next!);
        _next = null;
    }
}
