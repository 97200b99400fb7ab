namespace Playhouse.Games.Cars;

/// <summary>A stretch of road on which the picture shows more of the sky. It begins at its origin.</summary>
internal static class WideView
{
    public static SceneObject Make(float length) => new("Wide view",
        new BoxCollider { Size = (length, 80), Offset = (length / 2, 20), IsTrigger = true },
        TriggerEventController.OfFrontWheel(
            entered: static () => Scenes.Find<CameraScale>()?.ZoomIn(),
            left: static () => Scenes.Find<CameraScale>()?.ZoomOut()));
}
