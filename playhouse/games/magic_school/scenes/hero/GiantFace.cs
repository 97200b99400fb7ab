namespace Playhouse.Games.MagicSchool;

/// <summary>Leads the raccoon's face to the middle of the picture as he outgrows it, wherever he stands.</summary>
public sealed class GiantFace : Component
{
    // In sizes of his own. In between his head is held in the picture, then it comes to the middle.
    private const float Grown = 1.1f;
    private const float Tall = 1.9f;
    private const float Huge = 4;

    internal Transform _head = null!;
    // With ears, from the head's pivot.
    internal Bounds _face = Bounds.Between((-1.95f, -0.15f), (1.9f, 2.95f));

    private (Vector3 Place, Vector3 Size)? _home;

    protected override void OnLateFrame()
    {
        var space = Transform.Parent!.World.YAxis.Length;
        var growth = _head.World.YAxis.Length / space / Transform.Scale.Y;
        if (growth > Grown && Camera.Main is { } camera)
        {
            var home = _home ??= (Transform.LocalPosition, Transform.Scale);
            var share = Calc.Clamp01((growth - Tall) / (Huge - Tall));
            // At the back of the hall he is smaller, but fills the picture all the same.
            var size = Calc.Lerp(1, 1 / space, share);
            (Transform.LocalPosition, Transform.Scale) = (home.Place * size, home.Size * size);
            Transform.Position += WayIntoView(camera, share) * Calc.Clamp01((growth - Grown) / (Tall - Grown));
        }
        else if (_home is { } home)
        {
            (Transform.LocalPosition, Transform.Scale) = home;
            _home = null;
        }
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
