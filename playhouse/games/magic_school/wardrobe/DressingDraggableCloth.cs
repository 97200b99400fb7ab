namespace Playhouse.Games.MagicSchool;

/// <summary>A cloth of the wardrobe that is dragged or tapped onto the raccoon.</summary>
public sealed class DressingDraggableCloth : Component
{
    internal ClothName _clothName;
    internal ClothType _clothType;

    public ClothName clothName => _clothName;

    public ClothType clothType => _clothType;

    public EmotionType emotionType { get; internal set; }
}
