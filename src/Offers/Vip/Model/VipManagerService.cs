using R3;

namespace Offers;

/// <summary>Somebody looks after VIPs in person: she has an address of her own, and introduces herself by letter.</summary>
public sealed class VipManagerService(BigBossController vip, MRemoteConfig remote) : IPersonalSupport
{
    public bool IsVip => vip.PurchasedTier.CurrentValue > 0;

    public string? Address => IsVip && remote.GetStringValue("vip_support_email") is { Length: > 0 } address ? address : null;
}

/// <summary>Writes the VIP manager's letter once, as soon as there is a mailbox for it.</summary>
sealed class VipManagerMailSource(BigBossController vip, IEnumerable<ILocalLetters> mailboxes, Linker level)
{
    readonly ILocalLetters? _mailbox = mailboxes.Only();

    public void OnAwake() => level.Own(vip.PurchasedTier
        .Where(tier => tier > 0 && PrefsManager.GetInt(VipKeys.VipManagerUnlocked) == 0)
        .Subscribe(_ => PrefsManager.Together(() =>
        {
            if (_mailbox?.TryAdd(new("vip_manager_welcome", "vip_manager_title", "vip_manager_letter", [])) == true)
                PrefsManager.SetInt(VipKeys.VipManagerUnlocked, 1);
        })));
}
