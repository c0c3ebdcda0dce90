namespace Game.Tests;

/// <summary>The screens that lie over the whole game.</summary>
static class Covers
{
    /// <summary>With a finger, so that a button below another cover can't be reached.</summary>
    public static void Tap(this GameHost game, string text)
    {
        var hand = new Hand();
        game.Runtime.Input.Source = hand;
        hand.Tap(game.Runtime.Scenes.Lasting.All<Label>().Single(label => label.Text == text)).Detach();
        game.Play(.1);
    }
}
