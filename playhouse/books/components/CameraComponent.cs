namespace Playhouse.Books;

public sealed class CameraComponent : BaseComponent
{
    /// <summary>Draws the scene; null where another camera does.</summary>
    internal Camera? renderCamera;

    /// <summary>A finger that came down on this HUD is still there.</summary>
    internal bool isTouchDown;

    internal ScreenOrientationManager.ScreenOrientation screenOrientation;
}
