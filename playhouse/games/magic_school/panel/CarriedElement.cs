namespace Playhouse.Games.MagicSchool;

/// <summary>The picture of the element that is out of the panel.</summary>
internal sealed class CarriedElement : Component
{
    internal SpriteRenderer _selectedElementSprite = null!;

    /// <summary>A potion's fill. The bottle is the object around it.</summary>
    internal SpriteRenderer _selllectedElementFill = null!;

    private Transform? _draggingElement;
    private Tween? _flight;

    /// <summary>Null while no element is out.</summary>
    public Transform? Picture => _draggingElement;

    /// <param name="alike">The picture in the panel, which has the same turn and size.</param>
    public void Show(Sprite picture, bool isPotion, Vector3 at, Transform alike)
    {
        var renderer = isPotion ? _selllectedElementFill : _selectedElementSprite;
        renderer.Sprite = picture;
        _draggingElement = isPotion ? renderer.Transform.Parent! : renderer.Transform;
        _draggingElement.Position = at;
        _draggingElement.Angles = alike.Angles;
        _draggingElement.Scale = alike.Scale;
        _draggingElement.SceneObject.Active = true;
    }

    public void Hide()
    {
        _flight?.Kill();
        if (_draggingElement != null)
            _draggingElement.SceneObject.Active = false;
        _draggingElement = null;
    }

    /// <summary>Ends at the target, even if that moves meanwhile.</summary>
    public void FlyTo(Transform target, float seconds, Action arrived, float delay = 0)
    {
        _flight?.Kill();
        var (picture, from) = (_draggingElement!, _draggingElement!.Position);
        _flight = Tweens.Between(0, 1, seconds, share => picture.Position = Calc.Lerp(from, target.Position, share).WithZ(0))
            .Ease(Ease.Linear)
            .Delay(delay)
            .OnDone(arrived);
    }
}
