namespace Playhouse.Games.MagicSchool;

/// <summary>What happens in the wardrobe to the one cloth that moves, and which one that is.</summary>
public sealed class DressingEvents : ClothEvents<DressingEvents>
{
    public SceneEvent MoveDragStart { get; } = new();

    public SceneEvent MoveDragEnd { get; } = new();

    /// <summary>A cloth is let go, or has flown to the raccoon. <c>DropSuccess</c> or <c>DropFail</c> answers at once.</summary>
    public SceneEvent<(Vector3 Position, DressingDraggableCloth Cloth)> DropClothAtPosition { get; } = new();

    public DressingDraggableCloth? currentMovingCloth => (DressingDraggableCloth?)MovingCloth;

    public ClothName currentMovingClothName => currentMovingCloth?.clothName ?? ClothName.None;

    public ClothType currentMovingClothType => currentMovingCloth?.clothType ?? ClothType.None;

    public EmotionType currentMovingClothEmotion => currentMovingCloth?.emotionType ?? EmotionType.None;

    internal override SceneEvent DragStart => MoveDragStart;

    internal override SceneEvent DragEnd => MoveDragEnd;

    protected override void OnStart() => MSScenesManager.instance?.LoadSceneStarted.Add(ForgetClothes);
}
