namespace Stories;

/// <summary>Places at which several scenes play.</summary>
static class Places
{
    /// <summary>The free ground before June's pumps, with the pumps in the background.</summary>
    public static Vista Foreground(this Stage stage) => new(stage, stage.Site.At(.2f, Lot.Front + 3.4f, .03f), yaw: -5);
}
