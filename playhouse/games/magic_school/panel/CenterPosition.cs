namespace Playhouse.Games.MagicSchool;

/// <summary>Marks the middle of the picture's lower edge.</summary>
public sealed class CenterPosition : Component
{
    protected override void OnStart() => Transform.Position = MSMainCamera.instance!.camera.FromViewport((0.5f, 0, Camera.Nearest));
}
