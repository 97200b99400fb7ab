namespace Playhouse.Games.Cooking;

/// <summary>What happens about the blender.</summary>
public sealed class BarChannel : BaseChannel
{
    /// <summary>1 as an ingredient begins its jump, -1 as it lands.</summary>
    public sealed class IngredientJumpingToBlender : ASignal<int>;

    public sealed class IngredientSentToBlender : ASignal<SceneObject>;

    public sealed class PressBlender : ASignal;

    public sealed class EmptyBlenderClicked : ASignal;

    /// <summary>The jug is full, and is to swell.</summary>
    public sealed class FilledBlenderScaleSignal : ASignal;

    /// <summary>The glass is to stay where it stands.</summary>
    public sealed class ConstraintGlassDrag : ASignal;
}
