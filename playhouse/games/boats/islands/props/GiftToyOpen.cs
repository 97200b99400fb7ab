namespace Playhouse.Games.Boats;

/// <summary>Something that shoots a toy into the air.</summary>
public sealed class GiftToyOpen : Component
{
    /// <summary>Of loose things.</summary>
    internal Template[] _templates = [];
    internal float __giftShootForce = 100;

    /// <summary>The most that a toy is pushed aside, so that they don't all land in one place.</summary>
    internal float _spread;

    /// <summary>As long as the toy is still inside.</summary>
    internal int _insideOrder = Order;
    internal readonly SceneEvent _onGiftOpen = new();

    private const float GrowSeconds = 0.5f;
    private const float InsideSeconds = 0.2f;
    private const int Order = 1;
    private const float Depth = -1;

    private static readonly Vector3 _firstScale = (0.5f, 0.5f, 0);

    public void ShowGift()
    {
        _onGiftOpen.Raise();
        if (_templates.Length == 0)
            return;
        var gift = Chance.Pick(_templates).Make(SceneObject);
        gift.Transform.LocalPosition = Vector3.Zero;
        gift.Transform.SetParent(Transform.Parent);
        gift.Transform.Scale = _firstScale;
        gift.Transform.LocalPosition = gift.Transform.LocalPosition with { Z = Depth };
        if (gift.Get<ObjectDrag>() is not { } thing)
            return;
        thing.Get<CollectibleObjectPosition>()?.SetOnIsland(true);
        thing.ResetParent();
        thing.SetOrder(_insideOrder);
        thing.Timeout(InsideSeconds, () => ShowBeforeAll(thing));
        thing.SetScale(1, GrowSeconds);
        thing.Play();
        thing.AddForce((Chance.Range(-_spread, _spread), __giftShootForce));
        Island.opened?.CheckObjectsCount();
    }

    public void DisableThisObject() => SceneObject.Active = false;

    private static void ShowBeforeAll(ObjectDrag thing)
    {
        if (!thing.IsTouching)
            thing.SetOrder(ObjectDrag.FreeOrder);
    }
}
