using Playhouse.Services;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Cars;

/// <summary>A car of the street: chosen, it is made, kept, and brought into the garage of its world.</summary>
public sealed class CarListItem : Component
{
    /// <summary>The world to which the car belongs.</summary>
    internal IslandType _type;

    /// <summary>The key of that world's garage.</summary>
    internal string? sceneName;

    /// <summary>The key of the car's template.</summary>
    internal string car = "";
    internal ContentPositionSaver _contentPositionSaver = null!;

    /// <summary>Seconds from the tap until the street goes, in which the car is seen to answer.</summary>
    internal float _farewellTime;

    /// <summary>Raised as soon as the car is chosen. Its garage opens a moment later.</summary>
    internal readonly SceneEvent _chosen = new();

    private float _chosenAt;

    public void OnClick()
    {
        if (OutDoorManager.instance is not { isClicked: false } street || GlobalSceneManager.IsChangingScenes)
            return;
        street.isClicked = true;
        _chosenAt = Clock.Time;
        _chosen.Raise();
        _contentPositionSaver.SaveTransformContentsPosition(SceneObject.Parent!.Transform);
        ReportChoice();
        UserPreferences.Instance.GarageName = _type;
        CarData.instance!.SetCarInMemoryAddress(car, OnSetInMemoryComplete, onFailed: () => street.isClicked = false);
    }

    public void OnSetInMemoryComplete() => Delay(OpenGarage, MathF.Max(0, _chosenAt + _farewellTime - Clock.Time));

    private void OpenGarage()
    {
        // The child may have gone home meanwhile.
        if (!GlobalSceneManager.IsChangingScenes)
            GlobalSceneManager.Instance.LoadScene(sceneName.GetRuntimeKey(), canHideLoadingScreen: false);
    }

    private void ReportChoice()
    {
        if (AppTrackQ7.Current is not { } track)
            return;
        track.CurrentMiniGameType = track.NameOfObject = $"{_type} {SceneObject.Parent!.Name}";
        track.SendEventWithTwoParams(ConstantsAnalyticsQ7.IndoorTapOnSubGame);
    }
}
