namespace Playhouse.Games.Cooking;

/// <summary>How a wave goes down a pile.</summary>
public sealed class ScalingBehaviourData : Asset
{
    internal int _loops = 1;

    /// <summary>Seconds before each bounce.</summary>
    internal float _oncePieceScaleDuration;
    internal int _minPiecesInStackForScaling;

    public int Loops => _loops;
    public float OncePieceScaleDuration => _oncePieceScaleDuration;
    public int MinPiecesInStackForScaling => _minPiecesInStackForScaling;
}
