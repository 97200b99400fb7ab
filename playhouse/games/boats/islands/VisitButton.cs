namespace Playhouse.Games.Boats;

/// <summary>A button that opens the island in the picture, and shows its landmark. It is there while the island is in sight.</summary>
public sealed class VisitButton : Component
{
    internal Button _button = null!;

    /// <summary>The part of its drawing in whose place an island comes.</summary>
    internal SceneObject _icon = null!;

    /// <summary>The room for a picture: its corners lie on the button's rim.</summary>
    private static readonly Vector2 _room = (1.14f, 1);

    /// <summary>How far the middle of an island on the horizon is above its place.</summary>
    private const float MiddleHeight = 1.5f;

    /// <summary>How much farther out the island may be once the button is there: it doesn't flicker at the picture's edge.</summary>
    private const float EdgeTolerance = 0.5f;

    // From the picture's middle, in pixels: it keeps clear of the buttons in the corner, and of the sun and the moon.
    private const float FarthestLeft = -480;
    private const float FarthestRight = 220;

    private readonly Dictionary<OnObjectClick, SceneObject> _pictures = [];
    private OnObjectClick? _island;

    /// <summary>The one that it opens now.</summary>
    public OnObjectClick? Island => _button.SceneObject.Active ? _island.Alive() : null;

    protected override void OnWake() => _button.Clicked.Add(() => _island.Alive()?.OnClick());

    protected override void OnFrame()
    {
        var island = Boats.Island.IsNear ? null : FindInSight();
        _button.SceneObject.Active = island != null;
        if (island == null)
            return;
        if (island != _island)
            ShowPicture(island);
        StayAbove(island);
    }

    public void AddPicture(OnObjectClick island)
    {
        if (island.SceneObject.GetBelow<IslandLandmark>(Search.All) is not { } landmark)
            return;
        var picture = landmark._picture.Make();
        var bounds = picture.PictureBounds();
        var size = MathF.Min(_room.X / bounds.Size.X, _room.Y / bounds.Size.Y);
        picture.Active = false;
        picture.Transform.Scale = Vector3.One * size;
        _icon.Get<SpriteRenderer>()?.Enabled = false;
        _icon.Add(picture, at: -size * (Vector2)bounds.Center);
        _pictures[island] = picture;
    }

    private OnObjectClick? FindInSight()
    {
        foreach (var island in _pictures.Keys)
            if (island.Alive() != null && IsInSight(island.Transform.Position))
                return island;
        return null;
    }

    private bool IsInSight(Vector2 island)
    {
        if (Camera.Main is not { } camera)
            return false;
        var (x, y) = island + (0, MiddleHeight) - (Vector2)camera.Transform.Position;
        var tolerance = _button.SceneObject.Active ? EdgeTolerance : 0;
        return MathF.Abs(x) <= camera.HalfWidth + tolerance && MathF.Abs(y) <= camera.Size + tolerance;
    }

    private void ShowPicture(OnObjectClick island)
    {
        _island = island;
        foreach (var (shown, picture) in _pictures)
            picture.Active = shown == island;
    }

    private void StayAbove(OnObjectClick island)
    {
        var place = (LayoutRect)_button.Transform;
        var x = Camera.Main!.ToScreen(island.Transform.Position).X - Screen.Width / 2f;
        place.AnchoredPosition = place.AnchoredPosition with { X = Calc.Clamp(x, FarthestLeft, FarthestRight) };
    }
}
