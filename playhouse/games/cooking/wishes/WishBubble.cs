using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Hangs by the head of the guest who wishes, and shows what for.</summary>
internal sealed class WishBubble : Component
{
    internal Figure _figure = null!;

    /// <summary>Raised when the cloud was touched, with what it shows.</summary>
    internal readonly SceneEvent<CafeId> _asked = new();

    private const string Place = "wish";
    private const float Size = 0.8f;

    /// <summary>Size of the wished-for food, in units of the cloud.</summary>
    private const float PictureSize = 1.6f;

    /// <summary>Place of the cloud for each guest from the left: between the heads, and above what the room cooks in.</summary>
    private static readonly Vector2[] _places = [(-5.85f, 3.65f), (-2.3f, 3.3f), (2.3f, 3.3f), (5.75f, 3.7f)];

    private CafeId _taste;

    public static WishBubble AddTo(SceneObject root)
    {
        var drawing = root.Add(Content.Figure("wish-cloud"));
        drawing.Add(new SortingGroup { Order = CafePlaces.WishOrder });
        drawing.Active = false;
        var bubble = drawing.Add(new WishBubble { _figure = drawing.Get<Figure>()! });
        drawing.Add(new TouchReaction
        {
            _sound = Content.Sound("wish-pop"),
            _movement = Movements.Squash,
            _reaction = () => bubble._asked.Raise(bubble._taste),
        });
        return bubble;
    }

    /// <param name="guest">Index of the guest's seat, from the left.</param>
    public void Show(int guest, CafeId taste, SceneObject picture)
    {
        _taste = taste;
        Tweens.Kill(Transform);
        SceneObject.Active = true;
        // Its dots lead down to the head, which is on the other side in the right half.
        var side = _places[guest].X < 0 ? 1 : -1;
        (Transform.Position, Transform.Scale) = (_places[guest], (side, 1, 1));
        _figure.Clear(Place);
        _figure.Put(Place, picture);
        Fit(picture, side);
        Transform.Scale = Vector3.Zero;
        Transform.ScaleTo((Size * side, Size, 1), 0.45f).Ease(Ease.OutBack);
        Content.Sound("wish-pop").PlayOnce();
    }

    public void Hide()
    {
        Tweens.Kill(Transform);
        Transform.ScaleTo(Vector3.Zero, 0.2f).Ease(Ease.InQuad).OnDone(() =>
        {
            SceneObject.Active = false;
            _figure.Clear(Place);
        });
    }

    /// <summary>Bursts the cloud, because the wish has come true.</summary>
    public void Burst()
    {
        SceneObject.Parent!.BurstStars(Transform.Position);
        Content.Sound("right").PlayOnce();
    }

    /// <summary>Fills the cloud with it, and keeps it from being mirrored.</summary>
    private static void Fit(SceneObject picture, int side)
    {
        var thing = picture.Transform;
        var seen = picture.PictureBounds();
        var size = new Vector3(side, 1, 1) * (PictureSize / MathF.Max(seen.Size.X, seen.Size.Y));
        thing.LocalPosition = Vector3.Scale(thing.LocalPosition - thing.Parent!.ToLocal(seen.Center), size);
        thing.Scale = Vector3.Scale(thing.Scale, size);
    }
}
