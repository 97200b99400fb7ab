namespace Playhouse.Games.Planes;

/// <summary>Who hangs below the plane is seen before the fountain that lifts it.</summary>
internal sealed class FoamSorting : Component
{
    /// <summary>Switched off, it is drawn where the plane is.</summary>
    internal SortingGroup _beforeFoam = null!;

    protected override void OnFrame() => _beforeFoam.Enabled = PlaneData.instance?.currentPlaneBehaviour?.IsHeldBy<WhalePlane>() == true;
}
