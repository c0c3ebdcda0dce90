namespace Game;

public sealed partial class MAnalytics : IWindowLog
{
    public void OnWindowOpened(string type, WindowOpenSource? source = null) => Send("window_opened", source switch
    {
        WindowOpenSource.AutoStart => [("id", type), ("open_source", "auto_start")],
        WindowOpenSource.AutoTrigger => [("id", type), ("open_source", "auto_trigger")],
        WindowOpenSource.Manual => [("id", type), ("open_source", "manual")],
        _ => [("id", type)],
    });
}
