using Engine;

namespace Game;

/// <summary>The windows of a level: <c>ui.ShowWindowByFade&lt;SettingsPopup&gt;()</c>.</summary>
public sealed class MUI(Runtime runtime, Scene scene, IEnumerable<WindowVariant> variants) : BaseUI(runtime, scene, variants)
{
    readonly HashSet<Window> _fullScreen = [];

    protected override void OnWindowLoaded(Window window)
    {
        base.OnWindowLoaded(window);
        if (!window.IsFullScreen)
            return;
        window.BaseOpened += opened => Cover(opened, true);
        window.Closing += closing => Cover(closing, false);
    }

    /// <summary>The world is back as soon as the last full screen begins to fade.</summary>
    void Cover(Window window, bool covers)
    {
        if (covers)
            _fullScreen.Add(window);
        else
            _fullScreen.Remove(window);
        if (_fullScreen.Count > 0)
            Runtime.Audio.LockWorld(this);
        else
            Runtime.Audio.UnlockWorld(this);
    }
}
