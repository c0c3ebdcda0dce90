using R3;

namespace Game;

/// <summary>The windows of a level: <c>ui.ShowWindowByFade&lt;SettingsPopup&gt;()</c>.</summary>
public sealed class MUI(Runtime runtime, Scene scene, IEnumerable<WindowVariant> variants) : BaseUI(runtime, scene, variants), ILeavesEarly
{
    readonly HashSet<object> _fullScreen = [];
    readonly ReactiveProperty<bool> _isWorldCovered = new();
    readonly Node _clickLocker = Node.Ui("click locker").Fill();

    /// <summary>Lies behind all windows, and gets the taps and movements that are meant for the world.</summary>
    public TouchZone WorldZone { get; } = new();

    /// <summary>Whether a window covers the whole screen, so that the world is neither seen nor heard.</summary>
    public ReadOnlyReactiveProperty<bool> IsWorldCovered => _isWorldCovered;

    /// <summary>Taps are locked until the level is ready.</summary>
    public override void Setup()
    {
        var zone = Node.Ui("world").Fill();
        zone.Add(new Image { Color = Color.Clear });
        zone.Add(WorldZone);
        Canvas.Node.Add(zone);
        base.Setup();
        _clickLocker.Add(new Image { Color = Color.Clear });
        Canvas.Node.Add(_clickLocker, new Kit().GamepadPointer());
        LockClicks();
    }

    public void LockClicks() => _clickLocker.ActiveSelf = true;
    public void UnlockClicks() => _clickLocker.ActiveSelf = false;
    public void PreDispose() => LockClicks();

    /// <summary>A commercial that a restart breaks off ends only after the level that it covers.</summary>
    public override void Dispose()
    {
        base.Dispose();
        Runtime.Audio.UnlockWorld(this);
    }

    public override void GoBack()
    {
        if (!_clickLocker.ActiveSelf)
            base.GoBack();
    }

    protected override void OnWindowLoaded(Window window)
    {
        base.OnWindowLoaded(window);
        // Whatever the player was doing with the world ends here, and a held button doesn't go on buying behind a window.
        window.BaseOpened += _ => Runtime.Pointers.Cancel();
        // After a window has opened or closed, taps rest for a moment. So one tap too many neither closes the new window nor hits what was behind the old one.
        window.BaseOpened += _ => Runtime.Pointers.LetRest();
        window.Closing += _ => Runtime.Pointers.LetRest();
        if (window is PoolableWindow)
            window.BaseOpened += CloseOtherPooled;
        window.Holder?.HidesWorld.Subscribe(hides => Cover(window.Holder, hides));
        if (!window.IsFullScreen)
            return;
        Tween? fadingIn = null;
        window.BaseOpened += opened =>
        {
            if (opened.CoverDelay > 0)
                fadingIn = Tween.After(opened.CoverDelay, () => Cover(opened, true)).Unscaled().Link(opened.Node);
            else
                Cover(opened, true);
        };
        window.Closing += closing =>
        {
            fadingIn?.Kill();
            Cover(closing, false);
        };
    }

    void CloseOtherPooled(Window opened)
    {
        foreach (var window in OpenedWindows.ToArray())
            if (window is PoolableWindow && window != opened)
                window.Close();
    }

    /// <summary>The world is back as soon as the last full screen begins to fade.</summary>
    internal void Cover(object screen, bool covers)
    {
        if (covers)
            _fullScreen.Add(screen);
        else
            _fullScreen.Remove(screen);
        _isWorldCovered.Value = _fullScreen.Count > 0;
        if (_isWorldCovered.Value)
            Runtime.Audio.LockWorld(this);
        else
            Runtime.Audio.UnlockWorld(this);
    }
}
