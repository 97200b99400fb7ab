using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Knows that wheels belong where the front wheel is.</summary>
internal sealed class WorkshopHint : GarageHint
{
    protected override Transform? Vehicle => CarView.instance?.Transform;

    protected override Transform PlaceFor(Transform thing) =>
        thing.Get<DraggableWheel>() == null ? Vehicle! : Vehicle!.SceneObject.Child(ConstantsCars.FrontWheelName)!.Transform;
}
