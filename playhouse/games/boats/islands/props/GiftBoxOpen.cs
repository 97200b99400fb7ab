namespace Playhouse.Games.Boats;

/// <summary>A present that rises, opens, lets a toy out, and is gone.</summary>
public sealed class GiftBoxOpen : Component
{
    internal Template[] _templates = [];

    /// <summary>Switched on as the toy is about to come.</summary>
    internal SceneObject? _particles;

    /// <summary>The toy's order until it leaves the present.</summary>
    internal int _giftOrder;
    internal Ease _move_Ease = Ease.Linear;
    internal readonly SceneEvent _onGiftOpen = new();

    // Two seconds from the touch to the toy: a small child wouldn't wait longer.
    private const float Height = 1.6f;
    private const float RiseSeconds = 0.5f;
    private const float ParticlesDelay = 0.15f;
    private const float GiftDelay = 0.1f;
    private const float GiftHeight = 1.5f;
    private const float GiftSeconds = 0.6f;
    private const float GiftScaleAbove = 0.8f;
    private const float GiftScale = 0.6f;
    private const float ShrinkSeconds = 0.3f;

    /// <summary>The toy's speed as it leaves, to the left or to the right, so that it doesn't lie before the next present.</summary>
    private static readonly Vector2 _hop = (2, 4);

    private Sequence? _openGiftSequence;
    private Sequence? _showGiftSequence;

    /// <summary>The toy's new parent where there is no island: by default the sea's container of loose things.</summary>
    public Transform? _parent { get => field.Alive(); set; }

    /// <summary>The whole present, of which this is a part.</summary>
    private SceneObject Present => SceneObject.Parent!;

    protected override void OnWake() => _parent ??= BoatSceneController.instance?.bouyContainer;

    protected override void OnDisable()
    {
        _openGiftSequence?.Kill();
        _showGiftSequence?.Kill();
        _openGiftSequence = null;
        _showGiftSequence = null;
    }

    public void OpenGiftBox()
    {
        if (_openGiftSequence != null)
            return;
        if (Present.Get<Body>() is { } body)
        {
            body.Kind = BodyKind.Kinematic;
            body.Enabled = false;
        }
        // Its island may go while it rises.
        var above = Present.Transform.Parent!.ToLocal((Vector2)Transform.Position + (0, Height));
        _openGiftSequence = new Sequence()
            .Append(Present.Transform.MoveLocalTo(above, RiseSeconds).Ease(_move_Ease))
            .Join(Present.Transform.TurnLocalTo(0, RiseSeconds))
            .Call(_onGiftOpen.Raise)
            .Interval(ParticlesDelay)
            .Call(ShowParticles)
            .Interval(GiftDelay)
            .Call(ShowGift);
    }

    public void ShowParticles() => _particles?.Active = true;

    public void ShowGift()
    {
        if (_templates.Length == 0 || _showGiftSequence != null)
            return;
        var gift = Chance.Pick(_templates).Make(Present);
        gift.Get<CollectibleObjectPosition>()?.SetOnIsland(true);
        gift.Get<ObjectView>()?.Enabled = false;
        gift.Get<ObjectDrag>()?.SetOrder(_giftOrder);
        gift.Get<Collider>()?.Enabled = false;
        gift.Get<Body>()?.Kind = BodyKind.Kinematic;
        gift.Transform.Scale = Vector3.Zero;
        gift.Transform.LocalPosition = Transform.LocalPosition;
        _showGiftSequence = new Sequence()
            .Append(gift.Transform.MoveLocalYTo(Transform.LocalPosition.Y + GiftHeight, GiftSeconds).Ease(_move_Ease))
            .Join(gift.Transform.ScaleTo(GiftScaleAbove, GiftSeconds))
            .Append(gift.Transform.ScaleTo(GiftScale, GiftSeconds))
            .OnDone(() => LetGo(gift));
    }

    /// <summary>It lies on its island, and waits there if that has closed.</summary>
    private void LetGo(SceneObject gift)
    {
        var island = SceneObject.GetAbove<Island>();
        gift.Get<Collider>()?.Enabled = true;
        gift.Transform.SetParent(island?.objects ?? _parent);
        gift.Transform.LocalPosition = gift.Transform.LocalPosition with { Z = ObjectDrag.OnIslandZ };
        gift.Get<ObjectView>()?.Enabled = true;
        if (gift.Get<ObjectDrag>() is { } thing)
        {
            thing.SetOrder();
            thing.SetScale(1, ShrinkSeconds);
            if (island == Island.opened)
            {
                thing.Play();
                thing.rigid?.Velocity = (Chance.Half() ? _hop.X : -_hop.X, _hop.Y);
            }
            else
            {
                thing.Stop();
                if (island?.Get<IslandThings>() is { } things)
                    thing.Transform.MoveLocalYTo(things.HeightOf(thing.Transform), ShrinkSeconds);
            }
            island?.CheckObjectsCount();
        }
        Present.Transform.ScaleTo(0, ShrinkSeconds).Ease(Ease.InBack).OnDone(() => Present.Active = false);
    }
}
