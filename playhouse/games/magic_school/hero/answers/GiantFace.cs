namespace Playhouse.Games.MagicSchool;

/// <summary>While it is active, a growing raccoon's face comes to the middle of the picture, wherever the raccoon stands.</summary>
public sealed class GiantFace : Component
{
    // In sizes of its own. From the first to the second its head is drawn into the picture, from there to the third to the middle.
    private const float Grown = 1.1f;
    private const float Tall = 1.9f;
    private const float Huge = 4;

    /// <summary>Over all that hangs from the hall's ceiling.</summary>
    private const int InFront = 130;

    internal Transform _figure = null!;
    internal Transform _head = null!;

    /// <summary>The face with its ears, measured from the head's pivot.</summary>
    internal Bounds _face = Bounds.Between((-1.95f, -0.15f), (1.9f, 2.95f));

    private Vector3 _place;
    private Vector3 _size;
    private SortingGroup? _hero;
    private int _order;

    protected override void OnEnable()
    {
        (_place, _size) = (_figure.LocalPosition, _figure.Scale);
        _hero = _figure.Parent!.SceneObject.GetAbove<SortingGroup>();
        if (_hero != null)
            (_order, _hero.Order) = (_hero.Order, InFront);
    }

    protected override void OnLateFrame()
    {
        if (Camera.Main is not { } camera)
            return;
        var space = _figure.Parent!.World.YAxis.Length;
        var growth = _head.World.YAxis.Length / space / _figure.Scale.Y;
        var share = Calc.Clamp01((growth - Tall) / (Huge - Tall));
        // At the back of the hall the raccoon is smaller, but fills the picture all the same.
        var size = Calc.Lerp(1, 1 / space, share);
        (_figure.LocalPosition, _figure.Scale) = (_place * size, _size * size);
        _figure.Position += WayIntoView(camera, share) * Calc.Clamp01((growth - Grown) / (Tall - Grown));
    }

    protected override void OnDisable()
    {
        (_figure.LocalPosition, _figure.Scale) = (_place, _size);
        _hero?.Order = _order;
    }

    private Vector3 WayIntoView(Camera camera, float toMiddle)
    {
        var face = _head.World.Box(_face);
        var middle = camera.Transform.Position;
        return new(
            Way(face.Center.X - middle.X, face.Size.X / 2, camera.HalfWidth, toMiddle),
            Way(face.Center.Y - middle.Y, face.Size.Y / 2, camera.Size, toMiddle));
    }

    private static float Way(float place, float half, float room, float toMiddle)
    {
        var free = MathF.Max(0, room - half) * (1 - toMiddle);
        return Calc.Clamp(place, -free, free) - place;
    }
}
