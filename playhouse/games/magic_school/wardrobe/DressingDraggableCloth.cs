namespace Playhouse.Games.MagicSchool;

/// <summary>A cloth of the wardrobe. Dragged off the raccoon and let go beside it, it shrinks to nothing.</summary>
public sealed class DressingDraggableCloth : RingCloth<DressingEvents>
{
    private const float HintSeconds = 5;

    internal ClothName _clothName;
    internal ClothType _clothType;

    private Collider _collider = null!;
    private DressingClothEmotion _emotion = null!;

    public DressingDraggableCloth() => _dragOffset = Vector3.Up;

    public ClothName clothName => _clothName;

    public ClothType clothType => _clothType;

    public EmotionType emotionType { get; internal set; }

    /// <summary>Worn, it is hidden, and the raccoon shows it.</summary>
    internal override IEnumerable<Transform> Pictures =>
        WasApplied ? HeroDressing.instance!.PicturesOf(_clothName).Select(part => part.Transform) : base.Pictures;

    internal override bool IsSad => emotionType == EmotionType.Sad;

    internal override bool IsWornByHero => HeroDressing.instance!.IsClothApplied(_clothName);

    private protected override Transform Slot => HeroDressing.instance!.GetSlotByType(_clothType)!.Transform;

    private protected override Collider PickArea => _collider;

    protected override void OnWake()
    {
        base.OnWake();
        _collider = Get<Collider>()!;
        _emotion = Get<DressingClothEmotion>() ?? SceneObject.Add(new DressingClothEmotion());
        MoveStart.Add(Signals.Get<HideTutorialSignal>().Dispatch);
    }

    public override void SetEmotion(int sadObjectsNumber)
    {
        var own = _emotion.GetRandomEmotion();
        emotionType = sadObjectsNumber != 0 ? own : EmotionType.Happy;
    }

    public override void HandleDragEnd()
    {
        base.HandleDragEnd();
        if (!GameDataPrefs.IsDressingTutorialPassed)
            Signals.Get<ShowDelayedTutorialSignal>().Dispatch(HintSeconds);
    }

    private protected override void RaiseDrop() => Events.DropClothAtPosition.Raise((Transform.Position, this));

    private protected override void DropObject(Action onGone) => ChangeScale(Vector3.Zero, Ease.InBack, WaySeconds, onGone);
}
