namespace Game;

/// <summary>The cameras of scenes and tutorials.</summary>
public enum SceneCameraType
{
    DrivingBadGuyScene, BadGuyScene, GarbageScene, MailScene, GirlScene, OldManScene, MainCamera, BadFuelScene, BadFuelClosestScene,
    BadFuelClosestScene1, AgentsScene, ExpeditionOnBoarding, ExpeditionEnding, ExpeditionManager, AgentsScene1, FakeWorkersScene,
    FakeWorkersScene1, PreArrestScene, ArrestScene, ArrestSceneClose, OregonLevel1Scene, OregonLevel1Scene1, OregonLevel2Scene,
    OregonLevel2SceneClose, OregonLevel3SceneClose, OregonLevel6MainScene, CaliforniaFarCamera, CaliforniaCloseCamera,
    CaliforniaFarCameraFast, CaliforniaFarthestCamera, CaliforniaClosCameraV2, StarCityCloseCamera, MafiaFarCamera, OrdersTutorialCamera,
    OpeningScene,
}
