using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Cars;

/// <summary>Puts the child's car at the start and has the road laid; then the driver waves.</summary>
public sealed class RaceController : Component
{
    internal Transform carSpawnPoint = null!;
    internal TracksGenerator trackGenerator = null!;

    private CarWheel? _carWheel;

    protected override void OnStart() => StartCoroutine(Begin());

    private IEnumerator<Wait> Begin()
    {
        _carWheel = CarWheel.instance;
        if (_carWheel != null)
            SetUpCar(_carWheel);
        yield return Wait.NextFrame;
        if (_carWheel != null)
        {
            trackGenerator.Initialize(Welcome);
            yield break;
        }
        Log.Error("There is no car to race with: choose one in the street");
        LoadingScreen.instance?.Hide();
    }

    private void SetUpCar(CarWheel wheel)
    {
        CarManager.instance?.SetupCarComponents(wheel.SceneObject, enabled: true, isGarage: false);
        wheel.Transform.Position = carSpawnPoint.Position;
        Delay(SetWheelsOn, 2);
        wheel.SetUp();
        HeroAnimation.instance?.heroAnimator?.Reset();
    }

    /// <summary>Releases the wheels, which the garage has held.</summary>
    private void SetWheelsOn()
    {
        CarView.instance?.delay?.Kill();
        foreach (var wheel in _carWheel.Alive()?.wheels ?? [])
            wheel.Connected!.Frozen = BodyAxes.None;
    }

    private void Welcome()
    {
        HeroAnimation.instance?.PlayHello();
        UserPreferences.Instance.EndOfRace = false;
        Signals.Get<ToggleLoadingScreenSignal>().Dispatch(false);
    }
}
