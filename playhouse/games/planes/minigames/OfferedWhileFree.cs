namespace Playhouse.Games.Planes;

/// <summary>What it offers is there only while the plane is the child's: nobody carries it, and it neither starts nor lands.</summary>
internal sealed class OfferedWhileFree : Component
{
    internal SceneObject _offer = null!;

    protected override void OnFrame() => _offer.Active = PlaneData.instance?.currentPlaneBehaviour is { IsFree: true };
}
