namespace Engine;

/// <summary>
/// Lies over a whole screen and leads on from it. Whoever taps too often means this screen, and not what appears when it is gone: see
/// <see cref="Pointers.LetRest"/>.
/// </summary>
public sealed class LeadOnButton : Button
{
    protected internal override void OnDisable() => Runtime.Current.Pointers.LetRest();
}
