namespace Playhouse.Games.Boats;

/// <summary>Something that shoots a toy into the air.</summary>
public sealed class GiftToyOpen : Component
{
    /// <summary>The loose things that it may shoot.</summary>
    internal Template[] _templates = [];
    internal float __giftShootForce = 100;

    /// <summary>The most that a toy is pushed aside, so that they don't all land in one place.</summary>
    internal float _spread;

    /// <summary>Where a toy comes out.</summary>
    internal Vector2 _mouth;
    internal readonly SceneEvent _onGiftOpen = new();

    private const float GrowSeconds = 0.5f;
    private const float Depth = -1;

    private static readonly Vector3 _firstScale = (0.5f, 0.5f, 1);

    public void ShowGift()
    {
        _onGiftOpen.Raise();
        if (_templates.Length == 0)
            return;
        var gift = Chance.Pick(_templates).Make(Transform.ToWorld(_mouth), parent: SceneObject.Parent);
        gift.Transform.Scale = _firstScale;
        gift.Transform.LocalPosition = gift.Transform.LocalPosition with { Z = Depth };
        if (gift.Get<ObjectDrag>() is not { } thing)
            return;
        thing.Get<CollectibleObjectPosition>()?.SetOnIsland(true);
        thing.ResetParent();
        thing.SetOrder();
        thing.SetScale(1, GrowSeconds);
        thing.Play();
        thing.AddForce((Chance.Range(-_spread, _spread), __giftShootForce));
        Island.opened?.CheckObjectsCount();
    }

    public void DisableThisObject() => SceneObject.Active = false;
}
