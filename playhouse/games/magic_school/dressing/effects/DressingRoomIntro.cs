using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>The rings whirl, and stop one after the other at clothes that belong together.</summary>
internal sealed class DressingRoomIntro : Component
{
    internal DressingScroll[] _rings = [];
    internal Bulbs _bulbs = null!;

    protected override void OnStart()
    {
        DressingRoom.Play("rings-spin");
        _bulbs.Ripple();
        foreach (var ring in _rings)
            Delay(() => SceneObject.BurstStars(ring.Middle.Position), ring._autoScrollData.AutoScrollDuration);
        Delay(_bulbs.Ripple, _rings[^1]._autoScrollData.AutoScrollDuration);
    }
}
