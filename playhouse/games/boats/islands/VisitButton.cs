namespace Playhouse.Games.Boats;

/// <summary>A button that opens the island at which the boat is, and shows its picture. It is there while the island is in sight.</summary>
public sealed class VisitButton : Component
{
    internal Button _button = null!;

    /// <summary>The part of its drawing in whose place an island comes.</summary>
    internal SceneObject _icon = null!;

    /// <summary>The room for a picture: its corners lie on the button's rim.</summary>
    private static readonly Vector2 _room = (1.04f, 0.84f);

    /// <summary>Who or what makes the island known is drawn larger than the rest of the picture.</summary>
    private const float LandmarkSize = 1.5f;

    // An island's measures on the horizon.
    private const float HalfWidth = 3;
    private const float MiddleHeight = 1.5f;

    /// <summary>How much farther out the island may be once the button is there: it doesn't flicker at the picture's edge.</summary>
    private const float EdgeTolerance = 0.5f;

    private readonly Dictionary<OnObjectClick, SceneObject> _pictures = [];
    private OnObjectClick? _island;

    protected override void OnWake() => _button.Clicked.Add(() => _island.Alive()?.OnClick());

    protected override void OnFrame() =>
        _button.SceneObject.Active = !Island.IsNear && _island.Alive() is { } island && IsInSight(island.Transform.Position);

    public void AddPicture(OnObjectClick island)
    {
        if (island.SceneObject.GetBelow<Figure>(Search.All) is not { Data: { } drawing })
            return;
        var picture = Figure.Make(drawing);
        picture.Child("lights")?.Active = false;
        if (island.SceneObject.GetBelow<IslandLandmark>(Search.All) is { } landmark)
            landmark._picture.Make(picture).Transform.LocalPosition = landmark.Transform.LocalPosition;
        else if (island.SceneObject.GetBelow<Islander>(Search.All) is { } friend)
            AddLandmark(picture, friend, at: friend.Transform.LocalPosition);
        else if (island.SceneObject.GetBelow<PinataController>(Search.All) is { } pinata)
            AddLandmark(picture, pinata, at: pinata.Transform.Parent!.LocalPosition);
        var bounds = Bounds.Around(picture.GetAllBelow<SpriteRenderer>().Select(static part => part.WorldBounds));
        var size = MathF.Min(_room.X / bounds.Size.X, _room.Y / bounds.Size.Y);
        picture.Active = false;
        picture.Transform.Scale = Vector3.One * size;
        _icon.Get<SpriteRenderer>()?.Enabled = false;
        _icon.Add(picture, at: -size * (Vector2)bounds.Center);
        _pictures[island] = picture;
    }

    /// <summary>The boat has come to it.</summary>
    public void Offer(OnObjectClick island)
    {
        _island = island;
        foreach (var (shown, picture) in _pictures)
            picture.Active = shown == island;
    }

    /// <summary>The boat has left it, and may be at another one already.</summary>
    public void Withdraw(OnObjectClick island)
    {
        if (_island == island)
            _island = null;
    }

    private static void AddLandmark(SceneObject picture, Component landmark, Vector2 at)
    {
        var copy = Figure.Make(landmark.SceneObject.GetBelow<Figure>(Search.All)!.Data!);
        copy.Transform.Scale = Vector3.One * LandmarkSize;
        picture.Add(copy, at: at);
    }

    /// <summary>One ahead counts from its middle on, for the boat sails towards it; one behind, only while all of it is seen.</summary>
    private bool IsInSight(Vector2 island)
    {
        if (Camera.Main is not { } camera)
            return false;
        var (x, y) = island + (0, MiddleHeight) - (Vector2)camera.Transform.Position;
        var tolerance = _button.SceneObject.Active ? EdgeTolerance : 0;
        return x <= camera.HalfWidth + tolerance
            && x >= HalfWidth - camera.HalfWidth - tolerance
            && MathF.Abs(y) <= camera.Size + tolerance;
    }
}
