namespace Playhouse.Games.Planes;

/// <summary>Takes a picture of the plane with its pilot once each time it comes, and shows it.</summary>
public abstract class Polaroid : Component
{
    /// <summary>Width and height of the picture as it is shown, in units.</summary>
    internal float _frame;

    /// <summary>How much of the world is on it, in units: a plane with all that hangs on it.</summary>
    private const float Span = 4.6f;

    private bool _canTakePhoto = true;
    private Texture? _picture;

    /// <summary>Shows the picture.</summary>
    private protected abstract SpriteRenderer Paper { get; }

    protected override void OnDestroy() => Forget();

    /// <param name="side">Width and height in pixels.</param>
    private protected void TakePhoto(int side)
    {
        if (!_canTakePhoto || Camera.Main is not { } camera)
            return;
        _canTakePhoto = false;
        _picture = new Texture(side, side) { Name = "Polaroid", IsOpaque = true };
        DrawPlane(camera, _picture);
        Paper.Sprite = new Sprite(_picture) { PixelsPerUnit = side / _frame };
    }

    private protected void Forget()
    {
        _canTakePhoto = true;
        Paper.Alive()?.Sprite = null;
        _picture?.Dispose();
        _picture = null;
    }

    /// <summary>The camera may lag behind the plane, and things may hide it. So it takes a closer look for once.</summary>
    private static void DrawPlane(Camera camera, Texture picture)
    {
        var (place, view, layers) = (camera.Transform.Position, camera.FieldOfView, camera.Layers);
        if (PlaneData.instance?.planeInMemory is { } plane)
            camera.Transform.Position = MiddleOf(plane).WithZ(place.Z);
        camera.FieldOfView = 2 * MathF.Atan(Span / 2 / -place.Z) * Calc.ToDegrees;
        camera.Layers &= ~(1 << Layers.SkyThings | 1 << Layers.SkyLife);
        camera.DrawInto(picture);
        camera.Transform.Position = place;
        camera.FieldOfView = view;
        camera.Layers = layers;
    }

    /// <summary>The middle between the plane and its pilot's face.</summary>
    private static Vector3 MiddleOf(SceneObject plane) => HeroPlanes.instance is { } pilot
        ? (plane.Transform.Position + pilot.heroFocusPoint.Position) / 2
        : plane.Transform.Position;
}
