namespace Playhouse.Games.Planes;

/// <summary>Shows its offer only while the child has the plane: nobody carries it, and it neither starts nor lands.</summary>
internal sealed class FreeFlightOffer : Component
{
    internal SceneObject _offer = null!;

    protected override void OnFrame() => _offer.Active = PlaneData.instance?.currentPlaneBehaviour is { IsFree: true };
}
