namespace Playhouse.Games.Cars;

/// <summary>A car wash that is ready to run again when the child drives back to the garage.</summary>
public sealed class CityWashCar : Component
{
    internal SceneObject animationObject = null!;
    internal SceneObject defaultObject = null!;

    protected override void OnEnable() => ListenUntilDisabled(ScenesManager.OnGarageLoad, ResetObjects);

    public void ResetObjects()
    {
        animationObject.Active = true;
        defaultObject.Active = false;
    }
}
