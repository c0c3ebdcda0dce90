using System.Numerics;
using Engine;

namespace Game;

/// <summary>Lets rewards fly over the screen.</summary>
public sealed class RewardAnimator(Runtime game, MUI ui, BalanceUIController panels, SoundLibrary sounds, Linker scene)
{
    /// <summary>Each icon that lands rings a step higher than the one before.</summary>
    static readonly int[] Semitones = [0, 2, 4, 7, 9, 12, 14, 16];

    readonly AudioSource _sound = new();

    /// <summary>Where the player sees what he has of a currency, if he does.</summary>
    public BalanceIncomeElement? GetPanel(RewardId currency) => panels.GetBalanceElement(currency);

    /// <summary>Flies icons to a panel. Ends with the last.</summary>
    /// <param name="landed">Called for each of them.</param>
    public async Task Fly(Sprite icon, int count, Node from, BalanceIncomeElement panel, FlyAnimationParams style, Action landed)
    {
        var landedIcons = 0;
        var icons = Node.Ui("flight");
        ui.Overlay.Add(icons);
        try
        {
            await new CurrencyFlyAnimation(icons, panel, style, icon).Play(PlaceOf(from), count, Land, scene.Token);
        }
        finally
        {
            icons.Destroy();
        }

        void Land()
        {
            panel.Punch();
            Ring(landedIcons++);
            landed();
        }
    }

    void Ring(int step)
    {
        if (!game.Audio.IsHeard)
            return;
        if (_sound.Node is null)
            ui.Overlay.Add(_sound);
        _sound.Pitch = MathF.Pow(2, Semitones[Math.Min(step, Semitones.Length - 1)] / 12f);
        _sound.PlayOnce(sounds.Get(Effects.Coin), .6f);
    }

    /// <summary>The middle of something on the screen, whether it belongs to the interface or to the world.</summary>
    Vector3 PlaceOf(Node node)
    {
        var canvas = ui.Canvas.Node.Require<Canvas>();
        var place = node.Transform is Rect rect ? rect.ToWorld(new(rect.Center, 0)) : node.Transform.Position;
        if (node.IsUi && node.GetInParents<Canvas>() is not { Root.InWorld: true } || game.World.MainCamera is not { } camera)
            return place;
        var pixels = camera.WorldToScreen(place);
        return new(canvas.FromScreen(new(pixels.X, pixels.Y)), 0);
    }
}
