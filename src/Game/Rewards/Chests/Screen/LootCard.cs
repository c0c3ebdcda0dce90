using System.Numerics;

namespace Game;

/// <summary>One thing out of a chest, on a card as large as a hand.</summary>
public sealed partial class LootCard(Loot loot) : Component
{
    Node _back, _face, _amount;
    Node? _newMark;
    Bar? _duplicates;
    int _had, _has, _needs;

    public RarityLook Rarity => RarityOf(loot);
    public bool IsManager => loot.Manager is not null;
    public bool IsNew => loot.IsNew;

    public static RarityLook RarityOf(Loot loot) =>
        loot.Manager is { } manager ? ManagersVisualConfig.GetColorConfig(manager.Rarity) : RewardLooks.Of(loot.Reward).Rarity;

    void Construct(Portraits portraits, MManagersInventory managers, IManagerLevelCurve curve)
    {
        if (loot.Manager is { } config && managers.GetManagerCard(config.ID) is { IsMaxLevel: false } card)
            (_had, _has, _needs) = (Math.Max(0, card.Duplicates - loot.Reward.GetIntAmount()), card.Duplicates, curve.GetCardsToManagerUpgrade(card));
        Build(new(), portraits);
        _face.ActiveSelf = false;
    }

    public void ShowFace() => (_back.ActiveSelf, _face.ActiveSelf) = (false, true);

    /// <summary>Its back shivers, more and more.</summary>
    public Tween Tremble(float duration) => Tween.Between(0, 1, duration, way =>
    {
        _back.Transform.LocalRotation = Rotations.Euler(0, 0, MathF.Sin(way * duration * 62) * 4 * way);
        _back.Transform.LocalScale = new(1 + .12f * way);
    }).Ease(Ease.Linear);

    /// <summary>The amount is stamped on, and the manager comes nearer to his next level.</summary>
    public Sequence ShowGain()
    {
        var gain = new Sequence().Insert(0, _amount.ScaleTo(1, .25f).From(Vector3.Zero).Ease(Ease.OutBackBy(3)));
        if (_newMark is not null)
            gain.Insert(.08, _newMark.ScaleTo(1, .25f).From(Vector3.Zero).Ease(Ease.OutBackBy(3)));
        return _duplicates is null ? gain : gain.Insert(0, Tween.Between(_had, _has, .35f, ShowDuplicates));
    }

    void ShowDuplicates(float amount)
    {
        _duplicates!.Set(amount, _needs);
        _duplicates.Tones = MathF.Round(amount) >= _needs ? Tones.Green : Tones.Sky;
    }
}
