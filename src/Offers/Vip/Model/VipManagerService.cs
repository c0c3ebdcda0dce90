using R3;

namespace Offers;

/// <summary>Gives VIPs a person to write to, who introduces herself by letter.</summary>
public sealed class VipManagerService(BigBossController vip, MRemoteConfig remote) : IPersonalSupport
{
    public bool IsVip => vip.PurchasedTier.CurrentValue > 0;

    public string? Address => IsVip && remote.GetStringValue("vip_support_email") is { Length: > 0 } address ? address : null;
}

/// <summary>Writes the VIP manager's letter once, as soon as there is a mailbox for it. It brings a frame for the player's picture.</summary>
sealed class VipManagerMailSource(BigBossController vip, IEnumerable<ILocalLetters> mailboxes, Linker level) : IProfilePrizes
{
    /// <summary>The saved number of a letter with a frame. Players who got the letter before it had one get this one, too.</summary>
    const int WithFrame = 2;

    static readonly Reward Frame = new(RewardId.FrameVip, RewardType.Frame, 1);

    readonly ILocalLetters? _mailbox = mailboxes.Only();

    public IEnumerable<(RewardId Prize, string Hint)> Prizes => [(RewardId.FrameVip, "vip_frame_hint".Localized())];

    public void OnAwake() => level.Own(vip.PurchasedTier
        .Where(tier => tier > 0 && PrefsManager.GetInt(VipKeys.VipManagerUnlocked) < WithFrame)
        .Subscribe(_ => PrefsManager.Together(() =>
        {
            if (_mailbox?.TryAdd(new("vip_manager_frame", "vip_manager_title", "vip_manager_letter", [Frame])) == true)
                PrefsManager.SetInt(VipKeys.VipManagerUnlocked, WithFrame);
        })));
}
