namespace Playhouse.Games.Cars;

/// <summary>A button that is gone once it was used.</summary>
public sealed class StartButton : Component
{
    public void StartButtonFade() => Get<Animator>()?.Set("Fading", true);

    /// <summary>Called by its animation once it has faded out.</summary>
    public void Destroy() => SceneObject.Destroy();
}
