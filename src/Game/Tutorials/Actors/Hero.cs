using System.Numerics;

namespace Game;

/// <summary>June, as she stands in the level. Phone, shotgun and map come to her hands with the movement that needs them.</summary>
public sealed class Hero : SceneCharacter
{
    const float DiveTime = 1.2f, RecoveryTime = 3.5f;

    /// <inheritdoc cref="SceneCharacter.Make"/>
    public static Hero Make() => Make<Hero>(DialoguePlayerType.Hero);

    /// <summary>Takes a call, or ends it.</summary>
    public void PickUpPhone(bool start) => Act(start ? "TalkOnPhone" : "Idle");

    public void ActivateMap(bool activate) => Act(activate ? "ReadMap" : "Idle");
    public void ActivateShotGun(bool activate) => Act(activate ? "ShotGunOut" : "ShotGunIn");
    public void AimShotgun(bool start) => Act(start ? "Aim" : "PutDownRifle");
    public void OpenDoor() => Act("OpenDoor");
    public void ManageView(bool isCultistHead) => ChangeInto(isCultistHead ? Cast.JuneInDisguise : Cast.June);

    /// <summary>Throws herself out of harm's way, and takes her time to get up.</summary>
    public async Task HeroDiveFall(Vector3 endPoint, CancellationToken token)
    {
        await Slide("DiveFall", endPoint, DiveTime, token);
        Act("StandUp");
        await Wait.Seconds(RecoveryTime, token);
        CharacterInfo.Rest();
    }
}
