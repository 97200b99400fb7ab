namespace Playhouse.Games.Cars;

/// <summary>Slides a camera along a picture after the car, and tells all shaders where on the screen the picture's corners are.</summary>
public sealed class SetCameraViewPortVertices : Component
{
    internal Camera _camera = null!;

    private static readonly NameId _top = "_UP";
    private static readonly NameId _bottom = "_BT";

    private Transform? _carTransform;
    private Bounds _sprite;

    protected override void OnFrame()
    {
        if (_carTransform.Alive() is not { } car)
            return;
        var camera = _camera.Transform;
        var (min, max) = (_sprite.Min, _sprite.Max);
        camera.Position = camera.Position with { X = Calc.Clamp(car.Position.X, min.X, max.X) };
        Shaders.Global.SetVector(_top, Ends(max.Y));
        Shaders.Global.SetVector(_bottom, Ends(min.Y));
    }

    /// <summary>Begins, with the picture as it stands now.</summary>
    public void GetTransform() => (_sprite, _carTransform) = (Get<SpriteRenderer>()!.WorldBounds, CarWheel.instance?.Transform);

    public void SetOff() => _carTransform = null;

    /// <summary>The left and right end of an edge, in shares of the screen.</summary>
    private Vector4 Ends(float y)
    {
        var left = _camera.ToViewport((_sprite.Min.X, y, Transform.Position.Z));
        var right = _camera.ToViewport((_sprite.Max.X, y, Transform.Position.Z));
        return new Vector4(left.X, left.Y, right.X, right.Y);
    }
}
