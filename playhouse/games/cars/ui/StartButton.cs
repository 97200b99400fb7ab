namespace Playhouse.Games.Cars;

/// <summary>A button that is gone once it was used.</summary>
public sealed class StartButton : Component
{
    public void StartButtonFade() => Get<Animator>()?.Set("Fading", true);

    /// <summary>At the end of its fade.</summary>
    public void Destroy() => SceneObject.Destroy();
}
