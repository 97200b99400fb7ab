/*
 * Fits the shared ring cloth to the dressing room: its overrides supply the hero's slot, the area
 * to touch and the way a cloth falls. Waking finds or adds the two helper components, on which
 * picking, emotions and resetting then rely. Slot and IsWornByHero ask the hero held by Events, so
 * one must be set before either is read.
 */
using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>A cloth of the dressing room. Dragged off a hero and let go beside it, it falls out of the picture.</summary>
public sealed class DraggableCloth : RingCloth<DressingEvents>
{
    internal ClothName _clothName;
    internal ClothType _clothType;

    /// <summary>How far it falls.</summary>
    internal Vector3 _dropLocalOffset = (0, -18, 0);
    internal float _dropDuration = 1;

    private DraggableClothMainColliderChanger _mainCollider = null!;
    private DressingClothEmotion _dressingClothEmotion = null!;

    public DraggableCloth() => _dragOffset = (0, 0.25f, 0);

    public ClothName ClothName => _clothName;

    public ClothType ClothType => _clothType;

    public EmotionType Emotion { get; internal set; }

    public DraggableClothMainColliderChanger MainCollider => _mainCollider;

    internal override bool IsSad => Emotion == EmotionType.Sad;

    internal override bool IsWornByHero => Events.Hero!.IsClothApplied(_clothName);

    private protected override Transform Slot => Events.Hero!.GetSlotByType(_clothType)!.Transform;

    private protected override Collider PickArea => _mainCollider.MainCollider;

    private protected override string LogPrefix => $"[{nameof(DraggableCloth)}], ";

    protected override void OnWake()
    {
        base.OnWake();
        // An added changer has no areas assigned, so it uses the object's own collider both in the
        // shelf and on the hero.
        _mainCollider = Get<DraggableClothMainColliderChanger>() ?? SceneObject.Add(new DraggableClothMainColliderChanger());
        _dressingClothEmotion = Get<DressingClothEmotion>() ?? SceneObject.Add(new DressingClothEmotion());
    }

    public override void SetEmotion(int sadObjectsNumber)
    {
        var own = _dressingClothEmotion.GetRandomEmotion();
        // With a count of 0 the cloth is Happy whatever was drawn; any other count keeps the draw.
        Emotion = sadObjectsNumber != 0 ? own : EmotionType.Happy;
    }

    public override void HideObjectOnSuccess()
    {
        base.HideObjectOnSuccess();
        _mainCollider.ClothOnHero();
    }

    public override void ResetObject()
    {
        _mainCollider.ClothInShelf();
        base.ResetObject();
    }

    private protected override void RaiseDrop() => Events.DropClothAtPosition.Raise((Transform.Position, this));

    /// <summary>
    /// The offset is relative: from local (2, 3, 0) the default ends at (2, -15, 0).
    /// </summary>
    private protected override void DropObject(Action onGone) =>
        ChangeLocalPosition(Transform.LocalPosition + _dropLocalOffset, Ease.InSine, _dropDuration, onGone);

    private protected override void OnTapWhileWorn() => Signals.Get<SetHeroClickedSignal>().Dispatch();
}
