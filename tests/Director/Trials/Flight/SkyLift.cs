using Playhouse.Games.Planes;
using Stage;

namespace Director.Trials.Flight;

/// <summary>Takes a plane to any place in the sky, on the road or in flight.</summary>
internal sealed class SkyLift : Component
{
    private const float HalfBlock = 80;
    private const float FarBack = -20 * 160;

    private static readonly float[] _heights = [-3, 4, 10, 20, 35, 50, 65, 80, 104];

    private int _height;

    private static Transform Plane => PlaneData.instance!.planeInMemory!.Transform;

    protected internal override void OnEnable()
    {
        DeveloperOverlay.AddAction(nameof(GoHigher), GoHigher);
        DeveloperOverlay.AddAction(nameof(GoOn), GoOn);
        DeveloperOverlay.AddAction(nameof(GoBack), GoBack);
    }

    protected internal override void OnDisable()
    {
        DeveloperOverlay.RemoveAction(nameof(GoHigher));
        DeveloperOverlay.RemoveAction(nameof(GoOn));
        DeveloperOverlay.RemoveAction(nameof(GoBack));
    }

    public void GoHigher() => Plane.Position = Plane.Position with { Y = _heights[++_height % _heights.Length] };

    public void GoOn() => Plane.Position += (HalfBlock, 0, 0);

    public void GoBack() => Plane.Position += (FarBack, 0, 0);
}
