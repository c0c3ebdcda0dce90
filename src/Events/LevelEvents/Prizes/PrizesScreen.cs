namespace Events;

/// <summary>Behind a billboard: all that its event pays, step by step and by place, before one goes there or while one is there.</summary>
public sealed partial class PrizesScreen : ModeledWindow<EventPrizes>
{
    LevelEventEntry _entry;
    Portraits _portraits;

    public override bool IsFullScreen => true;
    public override float CoverDelay => GameFrame.FadingIn;
    public override bool Temporary => true;

    void Construct(LevelEventEntry entry, Portraits portraits) => (_entry, _portraits) = (entry, portraits);

    /// <summary>The steps, or the places.</summary>
    public void Open(int tab)
    {
        (_steps.ActiveSelf, _places.ActiveSelf) = (tab == 0, tab == 1);
        foreach (var (i, sign) in _signs.Index())
            sign.IsOpen = i == tab;
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        Dress(Model);
        Open(0);
        _enter.Clicked += () => _entry.Enter(Model.Detour.Event).Detach();
        foreach (var (i, sign) in _signs.Index())
            sign.Clicked += () => Open(i);
    }
}
