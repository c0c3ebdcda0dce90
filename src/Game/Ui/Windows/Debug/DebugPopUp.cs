using Engine;

namespace Game;

/// <summary>The developers' tools of a level, which bring their own pages.</summary>
public interface IDebugMenu
{
    /// <summary>One of its actions needs the screen.</summary>
    event Action? CloseClicked;

    /// <summary>Off while the menu is open, where the same keys write into fields.</summary>
    bool HotKeysEnabled { set; }

    /// <summary>Called once; the result fills the window.</summary>
    Node Build(Kit kit);

    /// <summary>Leaves a page or a search. False where there is nothing to leave.</summary>
    bool TryGoBack();
}

/// <summary>Holds a debug menu. It comes and goes without a motion, a turn in the queue or a line in the event log.</summary>
public sealed class DebugPopUp : ModeledWindow<IDebugMenu>
{
    Node _room;
    IDebugMenu? _built;

    protected override Node Build(Kit kit) => kit.Popup("debug_title", HeaderLook.Purple, _room = Node.Ui("menu").Sized(1020, 1400));

    protected override void OnOpened()
    {
        if (_built != Model)
            _room.Holding((_built = Model).Build(new()).Fill());
        Model.HotKeysEnabled = false;
        Model.CloseClicked += Close;
    }

    protected override void OnClosed()
    {
        Model.CloseClicked -= Close;
        Model.HotKeysEnabled = true;
    }

    protected override void CloseClicked() => Close();

    internal override void GoBack()
    {
        if (!Model.TryGoBack())
            Close();
    }
}
