namespace Art;

/// <summary>
/// The short sounds of the game, written in C from the notes c, d, e, g and a, so that they can join any song. The more often one is heard, the
/// softer and shorter it is.
/// </summary>
public static partial class Effects
{
    // How loud they are, in LUFS. Music is at -23.
    const double Hushed = -28, AllDay = -25, Busy = -21, Often = -18, Rare = -15, Daily = -12;

    /// <summary>What everybody hears in the first minute. These are made ready before all others.</summary>
    public static IEnumerable<SoundRecipe> First => [Tap, Coin, Upgrade, Collect, Build, WindowOpen, WindowClose, Unlock, Hurry, Star, Reward, Purchase];
}
