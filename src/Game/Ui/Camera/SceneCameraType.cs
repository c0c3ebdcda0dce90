namespace Game;

/// <summary>The cameras of scenes and tutorials.</summary>
public enum SceneCameraType
{
    DrivingBadGuyScene, BadGuyScene, GarbageScene, MailScene, GirlScene, MainCamera, BadFuelScene, BadFuelClosestScene,
    BadFuelClosestScene1, AgentsScene, AgentsScene1, FakeWorkersScene, FakeWorkersScene1, ArrestScene, ArrestSceneClose,
    OregonLevel2SceneClose, OregonLevel3SceneClose, CaliforniaFarCamera, CaliforniaCloseCamera, CaliforniaFarCameraFast,
    CaliforniaFarthestCamera, CaliforniaClosCameraV2, StarCityCloseCamera, MafiaFarCamera, OrdersTutorialCamera, OpeningScene,
}
