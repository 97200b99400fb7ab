namespace Playhouse.Games.Dressing;

/// <summary>A cloth that is dragged or tapped onto a hero.</summary>
public sealed class DraggableCloth : Component
{
    internal ClothName _clothName;
    internal ClothType _clothType;

    public ClothName ClothName => _clothName;

    public ClothType ClothType => _clothType;

    public EmotionType Emotion { get; internal set; }

    /// <summary>The hero wears it.</summary>
    public bool WasApplied { get; internal set; }
}
