/*
 * Asks at the start whether the car is on skis, and requests the fitting template for each
 * container. Parts are sized or laid down as their requests complete.
 */
namespace Playhouse.Games.Cars;

/// <summary>Puts wheels on their platforms, or skis where the car stands on skis.</summary>
public sealed class SkiingOrWheelLoader : Component
{
    internal Loader[] loadObjects = [];

    private static readonly Vector3 _skiPlace = (0, 0.75f);

    protected override void OnStart()
    {
        // Without a car this is false, so wheels come.
        var isSkiing = CarView.instance is { isSkiingCar: true };
        foreach (var (container, wheel, skiing) in loadObjects)
            InstantiateCurrentObject(container, isSkiing ? skiing : wheel, isSkiing);
    }

    public void InstantiateCurrentObject(SceneObject container, string reference, bool isSki) =>
        Templates.Request(reference, container).Completed += made =>
        {
            if (made.Result is not { } part)
                return;
            if (!isSki)
            {
                // Applies the wheel's _scale and _yPos on any screen; its own OnStart does so only
                // on 4x3 and with _canChangeScale.
                part.Get<DraggableWheel>()!.ChangeWheelScale(canChange: true, ignoreScreenType: true);
                return;
            }
            part.Transform.LocalPosition = _skiPlace;
            WheelPlatform.LayDown(part.Transform);
        };
}
