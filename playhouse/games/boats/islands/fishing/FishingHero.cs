/*
 * Finds the rod holder anywhere below the hero once, at start, and passes animation values on to
 * the hero's animator. Without an animator those calls do nothing.
 */
namespace Playhouse.Games.Boats;

/// <summary>The raccoon who fishes.</summary>
public sealed class FishingHero : MiniGameHero
{
    internal FishingRodPosition? fishingRodPosition { get; private set; }

    protected override void OnStart()
    {
        Initialize();
        fishingRodPosition = hero?.GetBelow<FishingRodPosition>(Search.All);
    }

    public void SetIntegerAnimation(NameId name, int value) => heroAnimator?.Set(name, value);

    public void SetTriggerAnimation(NameId name) => heroAnimator?.Set(name);

    public void RebindAnimator() => heroAnimator?.Reset();
}
