namespace Playhouse.Games.Cars;

/// <summary>A stretch of road on which the picture shows more of the sky. It begins at its origin.</summary>
internal static class WideView
{
    public static SceneObject Make(float length)
    {
        var stretch = new TriggerEventController { targetObject = ConstantsCars.FrontWheelName, typeCheck = TypeCheck.Name };
        stretch.colliderEnter.Add(static () => Scenes.Find<CameraScale>()?.ZoomIn());
        stretch.colliderExit.Add(static () => Scenes.Find<CameraScale>()?.ZoomOut());
        return new SceneObject("Wide view", new BoxCollider { Size = (length, 80), Offset = (length / 2, 20), IsTrigger = true }, stretch);
    }
}
