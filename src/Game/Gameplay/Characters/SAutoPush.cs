using System.Numerics;
using R3;

namespace Game;

/// <summary>Something that the player owns and that may hurry workers along without a tap.</summary>
public interface IAutoPush
{
    /// <summary>Asked each time that a worker sets off.</summary>
    /// <param name="worker">Where he is, to show there what hurries him.</param>
    bool TryPush(Vector3 worker);
}

/// <summary>Pushes workers who set off, as often as whatever the player owns says so.</summary>
public sealed class SAutoPush : BaseSystem
{
    /// <summary>Metres within which it isn't worth a push.</summary>
    const float Near = 1;

    public SAutoPush(Infos infos, Linker lifetime, IEnumerable<IAutoPush> pushers) : base(infos, lifetime) =>
        Follow<PushableCharacterInfo>(worker => worker.CharacterInfo.SettingOff
            .Where(metres => metres > Near && pushers.Any(pusher => pusher.TryPush(worker.Transform.Position)))
            .Subscribe(_ => worker.InvokePush()).AddTo(worker.LifetimeDisposables));
}
