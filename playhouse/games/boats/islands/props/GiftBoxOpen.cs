namespace Playhouse.Games.Boats;

/// <summary>A present that rises, opens, lets a toy out, and is gone.</summary>
public sealed class GiftBoxOpen : Component
{
    internal Template[] _templates = [];

    /// <summary>Switched on as the toy is about to come.</summary>
    internal SceneObject? _particles;
    internal Ease _move_Ease = Ease.Linear;
    internal readonly SceneEvent _onGiftOpen = new();

    private const float Height = 3.5f;
    private const float RiseSeconds = 0.5f;
    private const float ParticlesDelay = 1;
    private const float GiftDelay = 1;
    private const float GiftHeight = 1.5f;
    private const float GiftSeconds = 1;
    private const float GiftScaleAbove = 0.8f;
    private const float GiftScale = 0.6f;

    private Sequence? _openGiftSequence;
    private Sequence? _showGiftSequence;

    /// <summary>On what the toy hangs at last: by default the sea's container of loose things.</summary>
    public Transform? _parent { get => field.Alive(); set; }

    /// <summary>The whole present, of which this is a part.</summary>
    private SceneObject Present => SceneObject.Parent!;

    protected override void OnWake() => _parent ??= BoatSceneController.instance?.bouyContainer;

    protected override void OnDisable()
    {
        _openGiftSequence?.Kill();
        _showGiftSequence?.Kill();
        (_openGiftSequence, _showGiftSequence) = (null, null);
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
        var above = (Vector2)Transform.Position + (0, Height);
        _openGiftSequence = new Sequence()
            .Append(Present.Transform.MoveTo(above, RiseSeconds).Ease(_move_Ease))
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

    private void LetGo(SceneObject gift)
    {
        gift.Get<Body>()?.Kind = BodyKind.Dynamic;
        gift.Get<Collider>()?.Enabled = true;
        gift.Transform.SetParent(Island.opened?.objects ?? _parent);
        gift.Get<ObjectDrag>()?.SetScale(1, 0.3f);
        gift.Get<ObjectView>()?.Enabled = true;
        Present.Active = false;
    }
}
