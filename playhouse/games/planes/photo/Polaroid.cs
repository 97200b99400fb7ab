namespace Playhouse.Games.Planes;

/// <summary>Takes a picture of the plane with its pilot once each time it comes, and shows it.</summary>
public abstract class Polaroid : Component
{
    /// <summary>Width and height of the picture as it is shown, in units.</summary>
    internal float _frame = 1.28f;

    private Texture? _picture;

    private protected bool _canTakePhoto { get; set; } = true;

    /// <summary>Shows the picture.</summary>
    private protected abstract SpriteRenderer Paper { get; }

    protected override void OnDestroy() => Forget();

    /// <param name="side">The height of what is shown, as a share of what the camera sees.</param>
    private protected void TakePhoto(int width, int height, float side)
    {
        if (!_canTakePhoto || Camera.Main is not { } camera)
            return;
        _canTakePhoto = false;
        _picture?.Dispose();
        _picture = new Texture(width, height) { Name = "Polaroid", IsOpaque = true };
        var subject = Subject(camera);
        DrawWithoutThings(camera, _picture);
        var pixels = side * height;
        Paper.Sprite = new Sprite(_picture, CropAround(subject, (width, height), pixels)) { PixelsPerUnit = pixels / _frame };
    }

    private protected void Forget()
    {
        _canTakePhoto = true;
        Paper.Alive()?.Sprite = null;
        _picture?.Dispose();
        _picture = null;
    }

    /// <summary>A square that doesn't reach outside of the picture.</summary>
    /// <param name="subject">From the picture's middle, in shares of its height.</param>
    internal static Rect CropAround(Vector2 subject, Vector2 picture, float side)
    {
        var corner = picture / 2 + subject * picture.Y - (side / 2, side / 2);
        return new Rect(Calc.Clamp(corner.X, 0, picture.X - side), Calc.Clamp(corner.Y, 0, picture.Y - side), side, side);
    }

    private static Vector2 Subject(Camera camera)
    {
        if (PlaneData.instance?.planeInMemory is not { } plane)
            return Vector2.Zero;
        var view = camera.ToView(plane.Transform.Position);
        return ((view.X - 0.5f) * camera.Aspect, view.Y - 0.5f);
    }

    /// <summary>What hangs in the sky would hide the plane, the camera itself first of all.</summary>
    private static void DrawWithoutThings(Camera camera, Texture picture)
    {
        var layers = camera.Layers;
        camera.Layers &= ~(1 << Layers.SkyThings);
        camera.DrawInto(picture);
        camera.Layers = layers;
    }
}
