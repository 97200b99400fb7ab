using Playhouse.Gameplay;

namespace Playhouse.Games.Cars;

/// <summary>The cars' side of the app's loading screen: while that is up, or a photo is taken, the scene's buttons are off.</summary>
public sealed class LoadingScreen : SoleComponent<LoadingScreen>
{
    internal SceneObject[] hideContent = [];

    protected override void OnWake() => Publish();

    public void Show() => throw new NotImplementedException();

    public void Hide() => throw new NotImplementedException();

    public void SetActiveAllCanvases(bool value) => throw new NotImplementedException();
}
