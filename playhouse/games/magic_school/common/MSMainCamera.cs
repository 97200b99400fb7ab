using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Keeps the place of the hall's view while the child is in another room. It sits on the main camera's object.</summary>
[HookOrder(-10)]
public sealed class MSMainCamera : SoleComponent<MSMainCamera>
{
    private const float Distance = -10;
    private const float Narrow = 4f / 3;
    private const float Wide = 7f / 3;

    private MSScenesManager _scenesManager = null!;

    public Camera camera { get; private set; } = null!;

    public Transform cameraTransform => camera.Transform;

    /// <summary>How wide the picture is, from 0 at 4:3 to 1 at 21:9.</summary>
    internal float WidthShare => Calc.InverseLerp(Narrow, Wide, camera.Aspect);

    protected override void OnWake()
    {
        Publish();
        camera = Get<Camera>()!;
    }

    protected override void OnStart()
    {
        GameDataPrefs.CameraPositionX = 0;
        _scenesManager = MSScenesManager.instance!;
        ListenUntilDestroyed(_scenesManager.LoadSceneStarted, SaveCameraMenuPosition);
        ListenUntilDestroyed(_scenesManager.LoadSceneCompleted, ResetCamera);
        ListenUntilDestroyed(_scenesManager.LoadSceneCompleted, SetupProjection);
    }

    protected override void OnQuit() => SaveCameraMenuPosition();

    /// <summary>Where the first finger touches the world; without one, the point in the picture's lower left corner.</summary>
    public Vector3 GetTouchWorldPosition() =>
        camera.ToWorld(Touches.All is [var first, ..] ? first.Position : Vector2.Zero).WithZ(0);

    public void SaveCameraMenuPosition()
    {
        if (_scenesManager.CurrentSceneName == SceneName.Menu)
            GameDataPrefs.CameraPositionX = Transform.Position.X;
    }

    public void ResetCamera()
    {
        var x = _scenesManager.CurrentSceneName == SceneName.Menu ? GameDataPrefs.CameraPositionX : 0;
        cameraTransform.Position = (x, 0, Distance);
        cameraTransform.Rotation = Quaternion.Identity;
        cameraTransform.Scale = Vector3.One;
    }

    /// <summary>Lets the camera see depth in the flight, and a flat picture in all other rooms.</summary>
    public void SetupProjection()
    {
        camera.IsPerspective = _scenesManager.CurrentSceneName == SceneName.FlightOnBroom;
        Signals.Get<SetupScrollMenuSignal>().Dispatch();
    }
}
