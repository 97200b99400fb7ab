namespace Playhouse.Games.Boats;

/// <summary>The raccoon at the crane's levers.</summary>
public sealed class CraneHero : MiniGameHero
{
    public const string craneMoveTag = "Move";

    /// <summary>The trigger for the ship's wish and its farewell.</summary>
    public const string CheerTag = "Cheer";

    private static readonly NameId _craneAnimatorTag = "Crane";

    protected override void OnStart() => Initialize();

    /// <param name="value">Whether the crane moves.</param>
    public void OnCraneMovement(bool value) => heroAnimator?.Set(_craneAnimatorTag, value);

    public void PlayAnimation(NameId tag) => heroAnimator?.Set(tag);
}
