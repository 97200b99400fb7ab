/*
 * Weighs a hero's animator layers by the current room: those of that room get weight 1, those of
 * the other 0, and both groups restart through HeroAnimator. HeroInScene calls it each time it
 * places a hero.
 */
namespace Playhouse.Games.Dressing;

/// <summary>Shows those of a hero's movements that belong to the room, from their beginning.</summary>
public sealed class AnimatorLayerSwitcher : Component
{
    private const float MinLayerWeight = 0;
    private const float MaxLayerWeight = 1;

    internal Animator _animator = null!;
    internal HeroAnimator _heroAnimator = null!;
    internal int[] menuLayerIds = [];
    internal int[] dressingLayerIds = [];

    public void SetupLayers()
    {
        var room = ScenesManagerDressing.instance!.CurrentSceneName;
        // In another scene weights and states stay as they were.
        if (room is not (SceneName.Menu or SceneName.Dressing))
            return;
        Begin(menuLayerIds, isSeen: room == SceneName.Menu);
        Begin(dressingLayerIds, isSeen: room == SceneName.Dressing);
    }

    private void Begin(int[] layers, bool isSeen)
    {
        foreach (var layer in layers)
        {
            _animator.Layers[layer].Weight = isSeen ? MaxLayerWeight : MinLayerWeight;
            _heroAnimator.PlayReset(layer);
        }
    }
}
