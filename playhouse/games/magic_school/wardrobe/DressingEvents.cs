using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>What happens in the wardrobe to the one cloth that moves, and which one that is.</summary>
public sealed class DressingEvents : SoleComponent<DressingEvents>
{
    public SceneEvent MoveDragStart { get; } = new();

    /// <summary>It comes in each frame, also while a cloth flies to the raccoon.</summary>
    public SceneEvent Move { get; } = new();

    public SceneEvent MoveDragEnd { get; } = new();

    /// <summary>The cloth that moves was worn until now.</summary>
    public SceneEvent MoveStartAppliedObject { get; } = new();

    public SceneEvent MoveTapStart { get; } = new();

    public SceneEvent MoveTapEnd { get; } = new();

    /// <summary>A cloth is let go, or has flown to the raccoon. <see cref="DropSuccess"/> or <see cref="DropFail"/> answers at once.</summary>
    public SceneEvent<(Vector3 Position, DressingDraggableCloth Cloth)> DropClothAtPosition { get; } = new();

    public SceneEvent DropSuccess { get; } = new();

    public SceneEvent DropFail { get; } = new();

    /// <summary>A cloth is back in its row.</summary>
    public SceneEvent ReturnObject { get; } = new();

    /// <summary>A row has turned, and nothing of it is in a hand.</summary>
    public SceneEvent ScrollMoveEnd { get; } = new();

    public DressingDraggableCloth? currentMovingCloth { get; private set; }

    public ClothName currentMovingClothName { get; private set; }

    public ClothType currentMovingClothType { get; private set; }

    public EmotionType currentMovingClothEmotion { get; private set; }

    protected override void OnWake() => Publish();

    public void SetCurrentMovingCloth(DressingDraggableCloth cloth)
    {
        currentMovingCloth = cloth;
        currentMovingClothName = cloth.clothName;
        currentMovingClothType = cloth.clothType;
        currentMovingClothEmotion = cloth.emotionType;
    }

    public void ResetCurrentMovingCloth()
    {
        currentMovingCloth = null;
        currentMovingClothName = ClothName.None;
        currentMovingClothType = ClothType.None;
        currentMovingClothEmotion = EmotionType.None;
    }
}
