namespace Game;

/// <summary>Where the icons of a currency land while this is on the screen.</summary>
public class BalanceTarget(RewardId currency, Rect target) : Component
{
    BalanceUIController _targets;
    ParticleSystem? _splash;

    public RewardId Currency => currency;
    public Rect Target { get; set; } = target;

    void Construct(BalanceUIController targets) => _targets = targets;

    /// <summary>An icon has landed: the panel recoils, and sparks fly.</summary>
    public void Punch()
    {
        Recoil();
        Target.Node.Add(_splash ??= new Kit().Effect(Glints.Splash()));
        _splash.Emit(3);
    }

    protected virtual void Recoil()
    {
        Runtime.Current.Tweens.Complete(Target);
        Target.PunchScale(.2f, .15f, 1).Unscaled();
    }

    protected override void OnEnable() => _targets.Add(this);
    protected override void OnDisable() => _targets.Remove(this);
}
