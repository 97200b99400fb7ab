namespace Playhouse.Games.Boats;

/// <summary>Opens the island at which the boat is: a button with that island's picture on it, there while the island is seen well.</summary>
public sealed class VisitButton : Component
{
    internal Button _button = null!;

    /// <summary>The part of its drawing in whose place an island comes.</summary>
    internal SceneObject _icon = null!;

    /// <summary>Of an island's drawing. What one comes for is drawn larger than that, to be known again.</summary>
    private const float PictureSize = 0.125f;
    private const float HeroSize = 1.5f;

    // Of an island on the horizon.
    private const float HalfWidth = 3;
    private const float MiddleHeight = 1.5f;

    /// <summary>By which a button that is there already stays longer: an island at the edge doesn't make it come and go.</summary>
    private const float Patience = 0.5f;

    private static readonly Vector2 _waterLine = (0, -0.4f);

    private readonly Dictionary<OnObjectClick, SceneObject> _pictures = [];
    private OnObjectClick? _island;

    protected override void OnWake() => _button.Clicked.Add(() => _island.Alive()?.OnClick());

    protected override void OnFrame() =>
        _button.SceneObject.Active = !Island.IsNear && _island.Alive() is { } island && IsSeenWell(island.Transform.Position);

    public void AddPicture(OnObjectClick island)
    {
        if (island.SceneObject.GetBelow<Figure>(Search.All) is not { Data: { } drawing })
            return;
        var picture = Figure.Make(drawing);
        picture.Child("lights")?.Active = false;
        if (island.SceneObject.GetBelow<Islander>(Search.All) is { } friend)
            AddHero(picture, friend, at: friend.Transform.LocalPosition);
        else if (island.SceneObject.GetBelow<PinataController>(Search.All) is { } pinata)
            AddHero(picture, pinata, at: pinata.Transform.Parent!.LocalPosition);
        picture.Active = false;
        picture.Transform.Scale = Vector3.One * PictureSize;
        _icon.Get<SpriteRenderer>()?.Enabled = false;
        _icon.Add(picture, at: _waterLine);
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

    private static void AddHero(SceneObject picture, Component hero, Vector2 at)
    {
        var copy = Figure.Make(hero.SceneObject.GetBelow<Figure>(Search.All)!.Data!);
        copy.Transform.Scale = Vector3.One * HeroSize;
        picture.Add(copy, at: at);
    }

    /// <summary>Half of it is enough while it still comes, for the boat sails on. What it leaves behind is seen whole.</summary>
    private bool IsSeenWell(Vector2 island)
    {
        if (Camera.Main is not { } camera)
            return false;
        var (x, y) = island + (0, MiddleHeight) - (Vector2)camera.Transform.Position;
        var patience = _button.SceneObject.Active ? Patience : 0;
        return x <= camera.HalfWidth + patience && x >= HalfWidth - camera.HalfWidth - patience && MathF.Abs(y) <= camera.Size + patience;
    }
}
