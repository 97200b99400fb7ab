namespace Playhouse.Games.Planes;

/// <summary>The camera that flies along, and the plane behind the sky that feels the finger which steers.</summary>
internal static class PlaneCameraRig
{
    /// <summary>The distance from the camera to the plane.</summary>
    public const float Distance = 10;

    /// <summary>The lowest height that is ever seen.</summary>
    public const float Bottom = -6.8f;
    public const float Top = 112;

    private const float NormalView = 50;

    /// <summary>The height from which it sees the whole hangar, before it follows the plane.</summary>
    private const float Start = -2.1f;

    /// <summary>Farther than all that a finger could touch.</summary>
    private const float FarTouch = 600;

    public static SceneObject Add(SceneObject root)
    {
        var middle = (Top + Bottom) / 2;
        var bounds = root.Add("Bounds", at: (0, middle), new BoxCollider { Size = (10_000_000, Top - Bottom), Enabled = false });
        var camera = root.Add("Camera", at: (0, Start, -Distance),
            new Camera { IsPerspective = true, FieldOfView = NormalView },
            new FollowingCamera { Distance = Distance, Limits = bounds.Get<Collider>(), Damping = (0, 0) },
            new PlaneCamera
            {
                mFollowToTarget = true,
                mMinPosition = (float.MinValue, -3, -Distance),
                mMaxPosition = (float.MaxValue, 104, -Distance),
            });
        var touch = camera.Add("Far touch", at: (0, 0, FarTouch),
            new BoxCollider { Size = (FarTouch * 4, FarTouch * 4), IsTrigger = true });
        touch.Tag = ConstantsPlanes.farRaycastPlane;
        touch.Layer = Layers.FarTouch;
        root.Add("Picked layers", new PickedLayers { _layers = 1 << Layers.Planes | 1 << Layers.SkyToys | 1 << Layers.FarTouch });
        return camera;
    }
}
