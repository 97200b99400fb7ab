namespace Playhouse.Games.Boats;

/// <summary>Something that shoots a toy into the air.</summary>
public sealed class GiftToyOpen : Component
{
    /// <summary>Of loose things.</summary>
    internal Template[] _templates = [];
    internal float __giftShootForce = 100;
    internal readonly SceneEvent _onGiftOpen = new();

    private const float GrowSeconds = 0.5f;
    private const int Order = 1;
    private const float Depth = -1;

    private static readonly Vector3 _firstScale = (0.5f, 0.5f, 0);

    public void ShowGift()
    {
        _onGiftOpen.Raise();
        if (_templates.Length == 0)
            return;
        var gift = Chance.Pick(_templates).Make(SceneObject);
        gift.Transform.SetParent(Transform.Parent);
        gift.Transform.Scale = _firstScale;
        gift.Transform.LocalPosition = gift.Transform.LocalPosition with { Z = Depth };
        if (gift.Get<ObjectDrag>() is not { } thing)
            return;
        thing.Get<CollectibleObjectPosition>()?.SetOnIsland(true);
        thing.ResetParent();
        thing.SetOrder(Order);
        thing.SetScale(1, GrowSeconds);
        thing.Play();
        thing.AddForce((0, __giftShootForce));
    }

    public void DisableThisObject() => SceneObject.Active = false;
}
