using Engine;

namespace Game;

/// <summary>The commercial break after a scene of the story, where it is switched on.</summary>
public sealed class TutorialSceneAds(MRemoteConfig remote, MAds ads)
{
    public void OnSceneEnded()
    {
        if (remote.GetBooleanValue(RemoteConfigNames.AdsAfterNarrative))
            ads.ShowInterstitialWithDelay("after_narrative", 0).Detach();
    }
}
