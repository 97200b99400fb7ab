namespace Playhouse.Games.Boats;

/// <summary>The raccoon at the crane's levers.</summary>
public sealed class CraneHero : MiniGameHero
{
    public const string craneMoveTag = "Move";

    /// <summary>The ship sets off with its load.</summary>
    public const string CheerTag = "Cheer";

    private static readonly NameId _craneAnimatorTag = "Crane";

    protected override void OnStart() => Initialize();

    /// <summary>A finger leads the crane.</summary>
    public void OnCraneMovement(bool value) => heroAnimator?.Set(_craneAnimatorTag, value);

    public void PlayAnimation(NameId tag) => heroAnimator?.Set(tag);
}
