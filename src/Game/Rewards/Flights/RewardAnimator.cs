using System.Numerics;

namespace Game;

/// <summary>Lets rewards fly over the screen.</summary>
public sealed class RewardAnimator(Runtime game, MUI ui, BalanceUIController panels, MAudio audio, MVibration vibration, Linker scene)
{
    /// <summary>Seconds between two rewards that are given together, so that they don't fly as one lump.</summary>
    const double BurstInterval = .14;

    double _nextBurst;
    int _flights;

    /// <summary>Something is still on its way to where the player will see it.</summary>
    public bool IsFlying => _flights > 0;

    /// <summary>Where the player sees what he has of a currency, if he does.</summary>
    public BalanceTarget? GetPanel(RewardId currency) => panels.GetBalanceElement(currency);

    /// <summary>The same for a reward, for which a panel may slide in.</summary>
    /// <inheritdoc cref="VisitingPurse.Bring"/>
    public BalanceTarget? BringPanel(RewardId currency, Func<CurrencyPanel>? make = null) => panels.BringBalanceElement(currency, make);

    /// <summary>Flies icons to a part of the screen, wherever it moves meanwhile. Ends with the last.</summary>
    /// <param name="landed">Called for each of them.</param>
    /// <param name="currency">If its panel has closed before an icon leaves, that flies to the one which the player sees now.</param>
    public async Task Fly(Sprite icon, int count, Node from, Rect target, FlyAnimationParams style, Action landed, RewardId? currency = null)
    {
        var landedIcons = 0;
        var now = game.Clock.UnscaledTime;
        var start = Math.Max(now, _nextBurst);
        _nextBurst = start + BurstInterval;
        target.Node.GetInParents<GameScreenScroll>()?.Await(target.Node);
        var icons = Node.Ui("flight");
        ui.Overlay.Add(icons);
        _flights++;
        try
        {
            await new CurrencyFlyAnimation(icons, Target, style, icon).Play(PlaceOf(from), count, start - now, Land, scene.Token);
        }
        finally
        {
            _flights--;
            icons.Destroy();
        }

        Rect Target() => !target.Node.IsActive && currency is { } shown && BringPanel(shown) is { } panel ? panel.Target : target;

        void Land()
        {
            audio.Play(Effects.Coin, landedIcons++, .6f);
            if (style.IsFelt)
                vibration.PlayVibro(HapticType.LightImpact);
            landed();
        }
    }

    /// <summary>The middle of something on the screen, whether it belongs to the interface or to the world.</summary>
    public Vector3 PlaceOf(Node node)
    {
        var canvas = ui.Canvas.Node.Require<Canvas>();
        var place = node.Transform is Rect rect ? rect.ToWorld(new(rect.Center, 0)) : node.Transform.Position;
        if (node.IsUi && node.GetInParents<Canvas>() is not { Root.InWorld: true } || game.World.MainCamera is not { } camera)
            return place;
        var pixels = camera.WorldToScreen(place);
        return new(canvas.FromScreen(new(pixels.X, pixels.Y)), 0);
    }
}
