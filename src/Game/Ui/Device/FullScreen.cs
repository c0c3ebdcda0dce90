using R3;

namespace Game;

/// <summary>F11 fills the screen with the game, or makes it a window again. The machine remembers it.</summary>
sealed class FullScreen(Runtime runtime) : IDisposable
{
    IDisposable? _keys, _memory;

    static IKeyValueStore Device => PrefsManager.Device;

    internal void OnAwake()
    {
        var isFull = runtime.Display.IsFullScreen;
        isFull.Value = Device.GetBool(PrefKeys.FullScreen);
        _memory = isFull.Subscribe(isOn => Device.SetBool(PrefKeys.FullScreen, isOn));
        _keys = runtime.Loop.On(Phase.Update, Listen, nameof(FullScreen));
    }

    public void Dispose()
    {
        _keys?.Dispose();
        _memory?.Dispose();
    }

    void Listen()
    {
        if (runtime.Input.IsPressed(Key.F11))
            runtime.Display.IsFullScreen.Value = !runtime.Display.IsFullScreen.Value;
    }
}
